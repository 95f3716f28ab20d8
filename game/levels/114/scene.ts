import { figure, node, picture, type NodeSpec, type Place } from '../../../engine';
import { words } from '../../core/windows/parts';
import { blades } from '../../gameform/care/scissors';
import { levelScene } from '../../gameform/level/scene';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap114 } from './map';
import { aside, near } from './sizes';

const state = (name: string, shows: string, wiped = false): NodeSpec =>
  layer(name, shows, aside, { wiped, edge: shows === 'lather' ? 'foam' : 'clean' });
const wool = (name: string, shows: string): NodeSpec => layer(name, shows, near, { edge: 'hair' });

/** What a sheep says. */
const bleat = (at: Place): NodeSpec =>
  node('气泡', { at, hidden: true }, [
    picture('paper', { shows: 'bubble-speech', size: [210, 150], insets: [92, 52, 52, 76], anchor: [0, 0] }),
    words('baa', { at: [108, 92] }),
  ]);

/** A dirty sheep comes into the barn. It is washed, and then it gets rid of its coat. */
export const level114 = levelScene(
  114,
  levelMap114,
  { roleNode: '#sheep', front: '#front', back: '#back', shorn: '#shorn', wig: '#wig' },
  'barn',
  [
    watchingCat({ at: [-580, -270], scale: 0.5 }),
    node('sheepNode1', { id: 'sheep', at: [-110, -70], size: aside }, [
      picture('legs'),
      state('羊1ticket', 'dirty', true),
      state('羊2ticket', 'combed'),
      state('羊3ticket', 'soaked'),
      state('沐浴露ticket', 'gel'),
      state('羊4ticket', 'lather'),
      state('羊5ticket', 'clean'),
      state('羊6ticket', 'fluffy'),
      picture('sadSide', { at: [252, 58] }),
      picture('gladSide', { at: [252, 58], hidden: true }),
      bleat([206, 146]),
    ]),
    node('正羊', { id: 'front', at: [-90, -36], size: near, hidden: true }, [
      picture('bareFront'),
      wool('正羊1ticket', 'short'),
      wool('正羊2ticket', 'long'),
      picture('sadHead', { at: [0, 84] }),
      bleat([130, 120]),
    ]),
    node('反羊', { id: 'back', at: [-90, -36], size: near, hidden: true }, [
      picture('bareBack'),
      wool('反羊1ticket', 'short'),
      wool('反羊2ticket', 'long'),
      picture('tail', { at: [0, -140] }),
      picture('backOfHead', { at: [0, 84] }),
      bleat([130, 120]),
    ]),
    node('sheepNode3', { id: 'shorn', at: [-90, -36], size: near, hidden: true }, [
      picture('bareFront'),
      picture('gladHead', { at: [0, 84] }),
    ]),
    picture('wig', { id: 'wig', at: [-330, -290], hidden: true }),
    toolTray([
      tool('梳子', { size: [143, 135], held: [30, -30], tip: [-20, 20], tipSize: [80, 60] }),
      tool('花洒', { size: [113, 152], held: [34, -44], tip: [-22, 24] }),
      tool('沐浴露', { size: [133, 133], held: [0, -20], tip: [-32, 54], tipSize: [60, 60] }),
      tool('刷子', { size: [135, 100], held: [0, 16], tip: [0, -40], tipSize: [90, 40] }),
      tool('吹风机', { size: [141, 141], tip: [-66, 44] }),
      tool('剪刀', { size: [144, 144], held: [42, -42], tip: [-40, 40] }, [figure('anim', blades, { plays: 'still', hidden: true })]),
      tool('剃毛器', { size: [151, 151], held: [40, -40], tip: [-46, 46], tipSize: [50, 50] }),
    ]),
  ],
);
