import { node, part, picture, prefab, Sprite, type NodeSpec } from '../../../engine';
import { videoMark, words } from '../../core/windows/parts';
import { levelSelectItem } from '../levels/level-select-item';
import { levelSelectItemShow } from '../levels/level-select-item-show';

/** The frame is drawn for 246 × 266 units and shown larger. */
const GROWN = 1.18;
/** A little more than its hole, which rounds the corners. */
const PHOTO = [264, 181] as const;
const PHOTO_Y = 53;

const star = (name: string, x: number): NodeSpec =>
  picture(name, { shows: 'star-small-unlit', at: [x, 0] }, [picture('show', { shows: 'star-small-lit' })]);

export const levelCard = prefab(
  'levelSelectItem',
  levelSelectItem,
  { imgIcon: '#icon', imgName: '#name', imgVideo: '#video', lockVideoNode: '#lockVideo', starNode: '#stars', soonNode: '#soon' },
  [
    picture('imgIcon', { id: 'icon', shows: 'card-unseen', size: PHOTO, at: [0, PHOTO_Y] }),
    node('imgVideo', { id: 'video', at: [0, PHOTO_Y] }, [
      picture('shade', { shows: 'white', size: PHOTO, color: 0x5a3220, opacity: 70 }),
      picture('lock', { at: [0, 6] }),
      videoMark('mark', { at: [92, -56], scale: 0.8 }),
    ]),
    picture('card', { scale: GROWN }),
    node('imgName', { id: 'name', at: [0, -70], with: [part(Sprite)] }),
    // As high as a fingertip, although the stars are not.
    node('starNode', { id: 'stars', size: [230, 88], at: [0, -126] }, [star('star1', -52), star('star2', 0), star('star3', 52)]),
    words('levelSelect/imgName999', { id: 'soon', at: [0, -126], scale: 0.8, hidden: true }),
    videoMark('lockVideoNode', { id: 'lockVideo', at: [0, -126] }),
  ],
  { size: [290, 314] },
);

/** One paw of the trail below the cards. */
export const levelMark = prefab(
  'levelSelectItemShow',
  levelSelectItemShow,
  {},
  [picture('paw-unlit'), picture('select', { shows: 'paw-lit' })],
  { size: [85, 60] },
);
