import { figure, frame, handler, node, part, picture, Sprite, the, type NodeSpec } from '../../../engine';
import { cat } from '../../../art/puppets';
import { UIScrollSelectNew } from '../../core/selector/ui-scroll-select-new';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { gladCat } from '../../gameform/storage/glad-cat';
import { CardItem, level39ItemDropPhone1, level39ItemPut } from './items';
import { levelMap39 } from './map';
import { CARD, fitting, parts } from './parts';
import { WheelWindow } from './wheel-window';

/** Between two parts on the wheel. */
const STEP = 150;

/** The places themselves are never seen, only measured. */
const places = node('hideItemNode', { id: 'hideItemNode' }, [
  ...fitting.map(({ name, shows, place }) => picture(name, { shows, at: place })),
  picture('手机背'),
]);
const outlines = node('outlines', {}, [
  ...fitting.map(({ name, shows, place, isLarge }) => picture(name, { shows: `${shows}-slot`, at: place, scale: isLarge ? 2 : 1 })),
  picture('手机背', { id: 'rim', shows: 'rim', opacity: 130 }),
]);

const paw = [
  [-62, 10, 24],
  [-22, 48, 8],
  [22, 48, -8],
  [62, 10, -24],
] as const;
const screen = picture('手机亮', {}, [
  node('paw', { at: [0, 130] }, [...paw.map(([x, y, angle]) => picture('toe', { at: [x, y], angle })), picture('heel', { at: [0, -22] })]),
]);
const greeting = node('des', {}, [
  figure('selfie', cat, { at: [-6, -222], scale: 0.66, plays: 'waving' }),
  words('hello', { at: [0, 30] }),
]);

const phone = picture('手机', { id: 'phone', at: [132, 0] }, [
  picture('logo', { at: [0, 20] }),
  places,
  // Many a place is on the board that was put in first.
  outlines,
  screen,
  node('animNode', {}, [
    greeting,
    picture('hand1', { shows: 'hand', at: [-123, -299] }),
    picture('hand2', { shows: 'hand', at: [94, -299], scale: [-1, 1] }),
  ]),
]);

const loose = parts.map(({ name, shows, place, isLarge = false, after }): NodeSpec => {
  const item = part(name === CARD ? CardItem : level39ItemPut, {
    wheel: the(UIScrollSelectNew, '#scollNode'),
    phone: '#phone',
    into: '#hideItemNode',
    after: after!.map((one) => `#${parts.find((other) => other.name === one)!.shows}` as const),
    isLarge,
    isDrop: !place,
  });
  return picture(name, { id: shows, shows, with: [item] });
});

const wheel = node(
  'scollNode',
  {
    id: 'scollNode',
    at: [512, -62],
    with: [
      part(UIScrollSelectNew, {
        content: '#showItemNode',
        deltaX: STEP,
        minScale: 0.75,
        scrollSpeed: 700,
        selectEvents: [handler('#root', levelMap39, 'onUIScrollSelect')],
        btnLeft: '#turnDown',
        btnRight: '#turnUp',
        slideSound: '滑动的音效',
      }),
    ],
  },
  [
    picture('drum'),
    node(
      'showItemNode',
      { id: 'showItemNode', size: [226, 430], with: [part(WheelWindow, { wheel: the(UIScrollSelectNew, '#scollNode') })] },
      loose,
    ),
    picture('turnUp', { id: 'turnUp', at: [0, 244] }),
    picture('turnDown', { id: 'turnDown', shows: 'turnUp', at: [0, -244], angle: 180 }),
  ],
);

/** A repair mat with an open phone, a wheel of parts, and a cat that knows them all. */
export const level39 = levelScene(
  39,
  levelMap39,
  {
    roleNode: '#phone',
    phone: '#phone',
    desNode: '#desNode',
    scollNode: '#scollNode',
    backCover: '#backCover',
    catNode: '#cat',
    catPhone: '#catPhone',
    biscuit: '#biscuit',
    front: frame('屏幕正黑'),
  },
  'study',
  [
    picture('mat', { at: [4, -48], z: -5 }),
    gladCat({ id: 'cat', at: [-508, -300], scale: 0.62 }),
    picture('catPhone', { id: 'catPhone', shows: 'tinyPhone', at: [-640, -300], hidden: true }),
    picture('biscuit', { id: 'biscuit', at: [900, -60], hidden: true }),
    picture('desNode', { id: 'desNode', shows: 'bubble', at: [-506, 76], hidden: true }, [
      node('imgTitle', { at: [0, 76], with: [part(Sprite)] }),
      words('imgDes', { at: [0, -34] }),
    ]),
    // The clock hangs over the upper edge.
    node('bench', { at: [0, -30] }, [phone]),
    wheel,
    node('coverNode', { at: [-186, -30] }, [
      picture('手机背', {
        id: 'backCover',
        angle: 5,
        hidden: true,
        with: [part(level39ItemDropPhone1, { rim: '#rim', into: '#hideItemNode' })],
      }),
    ]),
  ],
);
