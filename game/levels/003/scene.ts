import { Armature, figure, frame, Layout, node, part, picture, prefab, Sprite } from '../../../engine';
import { cat } from '../../../art/puppets';
import { Backdrop } from '../../core/widgets/backdrop';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { bubbleItem } from './bubble-item';
import { sunlight } from './figures';
import { guide } from './guide';
import { levelMap3 } from './map';

/** Where the vase stands, and how the flowers lean in it. */
const vase = [-338, -58] as const;
const flowers = [
  { name: 'tulip', at: [-410, 112], leans: 21, lies: [266, -92], lieLeans: 20 },
  { name: 'sunflower', at: [-266, 112], leans: -21, lies: [350, -62], lieLeans: 3 },
] as const;
const hung = [76, 92] as const;
const parcel = [412, -190] as const;

/** A parcel has come: flowers for the vase, and a picture for the nail in the wall. */
export const level3 = prefab(
  'level3',
  levelMap3,
  {
    view: '#view',
    hideItemNode: '#hideItemNode',
    showItemNode: '#showItemNode',
    dropItemNode: '#dropItemNode',
    areaNode: '#area',
    bottleNode: '#bottle',
    bubbleNode: '#bubbles',
    cat: '#watcher',
  },
  [
    picture('room', { with: [part(Backdrop)] }),
    node('view', { id: 'view', with: [part(guide, { shade: '#shade', panel: '#bubbles' })] }, [
      node('area', { id: 'area', at: [-240, 100], size: [900, 420] }),
      picture('portrait-slot', { at: hung }),
      figure('lightAnim', sunlight, { at: [hung[0], hung[1] - 20], plays: 'light2', hidden: true }),
      picture('nail', { at: [hung[0], hung[1] + 142] }),
      node('otherNode', {}, [
        picture('sideboard', { at: [-320, -182] }),
        node('bottle', { id: 'bottle', at: vase }, [
          picture('vase-back', { at: [0, 164], z: -4 }),
          picture('blossom', { at: [0, 168], z: -3 }),
          ...flowers.map(({ name, at, leans }) => picture(`${name}-slot`, { at: [at[0] - vase[0], at[1] - vase[1]], angle: leans, z: -2 })),
          picture('vase-front', { at: [0, 86] }),
        ]),
      ]),
      picture('parcel-back', { id: 'parcel', at: parcel }),
      // What it really waits for is the empty box.
      gladCat({
        id: 'watcher',
        at: [84, -318],
        scale: 0.62,
        with: [leaps('#parcel', { at: [0, -30], plays: 'happy', after: 0, inside: true })],
      }),
      node('hideItemNode', { id: 'hideItemNode' }, [
        ...flowers.map(({ name, at, leans }) => picture(name, { at, angle: leans })),
        picture('bubble1', { shows: 'portrait', at: hung }),
      ]),
      node('dropItemNode', { id: 'dropItemNode' }),
      node('showItemNode', { id: 'showItemNode' }, [
        picture('bubble1', { shows: 'portrait', at: [460, -92], angle: -5 }, [picture('泡泡纸', { shows: 'wrap', at: [0, -18] })]),
        ...flowers.map(({ name, lies, lieLeans }) => picture(name, { at: lies, angle: lieLeans })),
      ]),
      picture('parcel-front', { at: parcel }),
      node('shade', { id: 'shade', hidden: true, with: [part(Sprite)] }),
      node('bubbleNode', { id: 'bubbles' }, [
        picture('mask', { shows: 'white', size: [2400, 1500], color: 0x4a2618 }),
        figure('cat', cat, { at: [-380, 0], scale: 0.55, plays: 'idle' }),
        picture('layout', {
          shows: 'sheet',
          at: [0, -46],
          size: [1216, 532],
          insets: [44, 44, 44, 44],
          with: [part(Layout, { kind: 'grid', columns: 15, padding: [38, 32, 38, 32] })],
        }),
      ]),
    ]),
  ],
  { size: [1334, 750] },
);

export const bubblePrefab = prefab(
  'bubbleItem',
  bubbleItem,
  {
    showNode: '#full',
    hideNode: '#popped',
    anim: '#burst',
    full: ['dome1', 'dome2', 'dome3'].map(frame),
    popped: ['popped1', 'popped2', 'popped3', 'popped4'].map(frame),
  },
  [
    node('full', { id: 'full', with: [part(Sprite)] }),
    node('popped', { id: 'popped', with: [part(Sprite)] }),
    node('burst', { id: 'burst', hidden: true, with: [part(Armature)] }),
  ],
  { size: [76, 76] },
);
