import {
  frame,
  label,
  node,
  part,
  picture,
  prefab,
  the,
  Label,
  Layout,
  Mask,
  Particles,
  ScrollView,
  Sprite,
  Stretch,
  type Emission,
  type NodeSpec,
} from '../../../engine';
import { digits } from '../../resources/fonts';
import { Backdrop } from '../../core/widgets/backdrop';
import { ButtonEx } from '../../core/widgets/button-ex';
import { FitView } from '../../core/widgets/fit-view';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { iconButton, panel, words } from '../../core/windows/parts';
import { catHouse } from '../house/cat-house';
import { Door } from '../house/door';
import { MoveNode } from '../house/move-node';
import { boxes, spots } from '../places';

const EDGE = 10;
const slots = Object.entries(spots);

const piece = ([slot, { at }]: (typeof slots)[number]): NodeSpec => node(slot, { at, anchor: [0.5, 0], with: [part(Sprite)] });
const breathing = part(ButtonEx, { autoScale: true, scaleMin: 0.94, scaleMax: 1.04, zoomTime: 0.8, clickScale: 0.85 });
const addButton = ([slot, { button }]: (typeof slots)[number]): NodeSpec => picture(slot, { shows: 'add', at: button, with: [breathing] });
/** What is missing can be made out already. */
const shade = ([slot, { at, piece: id }]: (typeof slots)[number]): NodeSpec =>
  picture(slot, { shows: `texture/build${id}`, at, anchor: [0.5, 0], opacity: 70 });

const box = (at: readonly [number, number]): NodeSpec =>
  picture('box', { shows: 'texture/blindBox1', at, hidden: true, with: [part(ButtonEx, { clickScale: 0.9 })] }, [
    picture('balloons', { at: [0, 116], scale: 0.85 }),
  ]);

/** Specks of dust in the sun, fireflies in the garden. */
const motes: Emission = {
  shows: 'glow',
  rate: 2.5,
  life: [5, 8],
  speed: [8, 22],
  angle: 90,
  spread: 180,
  area: [1500, 460],
  size: [0.08, 0.2],
  opacity: [0, 0.9, 0.3, 0.9, 0],
  tint: [0xfff3b0, 0xffffff],
};

/** Everything that stands on the floor: measured from the lower edge, so that it stays there where it shrinks. */
const room = node('view', { at: [0, -375], with: [part(FitView)] }, [
  node('missing', { id: 'missing' }, slots.map(shade)),
  node('goodsNode', { id: 'goods' }, slots.map(piece)),
  node('blindBoxNode', { id: 'boxes', with: [part(MoveNode)] }, boxes.map(box)),
  node('btnNode', { id: 'buttons' }, slots.map(addButton)),
  node('catNode', { id: 'cat' }),
]);

/** The whole plate is the title: a tap on it tells again what the mood is good for. */
const title = panel('titleNode', [400, 132], { id: 'title', with: [part(Stretch, { top: EDGE })] }, [
  picture('imgMood', { id: 'mood', shows: 'texture/mood3002', at: [-126, 0] }),
  words('title-house', { at: [56, 26] }),
  label('labGoods', { id: 'goodsNum', text: '0', font: digits, fontSize: 44, anchor: [1, 0.5], at: [50, -20] }),
  label('full', { text: '/100', font: digits, fontSize: 44, anchor: [0, 0.5], at: [50, -20] }),
  label('labAddGoods', { id: 'gain', text: '+30', fontSize: 44, color: 0xf2675c, outline: 8, at: [262, -70], hidden: true }),
]);

const hint = panel('tips', [600, 128], { id: 'tips', with: [part(Stretch, { top: EDGE + 128 })] }, [
  words('当猫咪满意度达到100时， 收纳关卡中将不会有猫咪打扰。'),
]);

const handle = node('btnShowTools', { id: 'handle', size: [112, 112], at: [-146, 0], with: [part(ButtonEx)] }, [
  picture('show', { shows: 'button-round' }, [picture('texture/catTools1', { scale: 0.42 })]),
  picture('hide', { shows: 'button-right' }),
]);
// As large as the room, and out beside its buttons: nothing that can be pressed lies under it.
const bar = node('toolsSc', { id: 'bar', with: [part(Stretch, { right: 0, bottom: 0 }), part(FitView)] }, [
  panel('face', [220, 380], { at: [100, 287], with: [part(StopPropagation), part(ScrollView, { content: '#tools' })] }, [
    // Where tools have their place, also when there are none.
    ...[108, -56].map((y) => picture('toolSpot', { at: [-8, y], scale: 1.08 })),
    node('window', { size: [200, 336], with: [part(Mask)] }, [
      node('toolsContent', { id: 'tools', size: [200, 0], anchor: [0.5, 1], with: [part(Layout, { kind: 'column', fits: true })] }),
    ]),
    handle,
  ]),
]);

const running = node('toolsItemNode', {
  id: 'running',
  size: [170, 0],
  anchor: [0.5, 1],
  with: [part(Layout, { kind: 'column', gap: -12, fits: true }), part(Stretch, { right: EDGE + 102, top: EDGE })],
});

export const catHousePrefab = prefab(
  'catHouse',
  catHouse,
  {
    titleNode: '#title',
    imgMood: '#mood',
    labGoods: the(Label, '#goodsNum'),
    labAddGoods: the(Label, '#gain'),
    btnNode: '#buttons',
    goodsNode: '#goods',
    missing: '#missing',
    catNode: '#cat',
    btnClose: '#btnClose',
    tips: '#tips',
    btnStone: '#btnStone',
    bg: '#bg',
    blindBoxNode: '#boxes',
    toolsSc: '#bar',
    toolsContent: '#tools',
    btnShowTools: '#handle',
    toolsItemNode: '#running',
    door: the(Door, '#door'),
  },
  [
    node('door', { id: 'door', with: [part(Door), part(Mask, { kind: 'picture', picture: frame('door') })] }, [
      picture('bg', { id: 'bg', shows: 'bg/bg1', with: [part(Backdrop)] }),
      node('motes', { at: [0, 60], with: [part(Particles, { emits: motes })] }),
      room,
      picture('btnClose', { id: 'btnClose', shows: 'button-left', with: [part(ButtonEx), part(Stretch, { left: EDGE, top: EDGE })] }),
      iconButton('btnStone', 'theme', { id: 'btnStone', with: [part(Stretch, { right: EDGE, top: EDGE })] }),
      running,
      hint,
      title,
      bar,
    ]),
  ],
  { with: [part(Stretch), part(StopPropagation)] },
);
