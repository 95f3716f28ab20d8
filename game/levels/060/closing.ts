import { node, picture, type NodeSpec } from '../../../engine';
import { ribbon } from '../../core/windows/parts';

/** The middle of the dress on its hanger, and of the one that was just ironed. */
export const hung = [270, -88] as const;
const ironed = [-330, -40] as const;

/** From the ironing board into the wardrobe: its free place shows the dress's shape. */
export const closing: NodeSpec = node('qunzi', { id: 'qunzi', hidden: true }, [
  picture('ironingBoard', { at: [ironed[0], -36] }),
  picture('wardrobe', { at: [hung[0], -24] }),
  node('area', { id: 'area', at: [hung[0], -24], size: [620, 680] }),
  picture('hanger', { at: [hung[0], 190] }),
  picture('place', { shows: 'dress', at: hung, color: 0x8a5a3a, opacity: 110 }),
  picture('衣服New', { shows: 'dress', at: hung, hidden: true }),
  picture('bow', { at: [hung[0], hung[1] + 40], hidden: true }),
  picture('衣服', { shows: 'dress', at: ironed }),
]);

/** Comes over the finished work. */
export const endPicture: NodeSpec = node('imgEnd', { id: 'imgEnd', hidden: true, at: [0, 292] }, [ribbon('good-as-new', [520, 130])]);
