import { node, part, picture, Armature, Sprite, type NodeOptions, type NodeSpec } from '../../../engine';
import { homeCat } from '../../../art/puppets/home-cat';
import { shakeNode } from '../../core/widgets/shake-node';
import { iconButton } from '../../core/windows/parts';

/** The living cat; it sits on the node's place. */
export const livingCat = (options: NodeOptions): NodeSpec =>
  node('cat', { ...options, with: [part(Armature, { puppet: homeCat, plays: 'idle' })] });

/** What the cat says. The bubble's tail points to the lower left; mirrored, to the lower right. */
export const catDialog = ({ mirrored = false, ...options }: NodeOptions & { mirrored?: boolean }): NodeSpec =>
  node('imgCatDialog', { ...options, id: 'imgCatDialog', hidden: true }, [
    picture('bubble', { shows: 'bubble-speech', size: [300, 164], insets: [92, 52, 52, 76], scale: [mirrored ? -1 : 1, 1] }),
    node('words', { at: [0, 14], with: [part(Sprite)] }),
  ]);

/** The way to the cat's own house; it tells when there is something new. */
export const catHouseButton = (): NodeSpec =>
  iconButton('btnCatHouse', 'cat-house', { id: 'btnCatHouse' }, [
    picture('new', { shows: 'new-mark', at: [34, 34], with: [part(shakeNode)] }),
  ]);
