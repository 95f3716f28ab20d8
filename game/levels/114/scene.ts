import { figure, node, picture, type NodeSpec, type Place } from '../../../engine';
import { speechPaper, words } from '../../core/windows/parts';
import { blades } from '../../gameform/care/scissors';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap114 } from './map';
import { aside, near } from './sizes';

const state = (name: string, shows: string, wiped = false): NodeSpec =>
  layer(name, shows, aside, { wiped, edge: shows === 'lather' ? 'foam' : 'clean' });
const wool = (name: string, shows: string): NodeSpec => layer(name, shows, near, { edge: 'hair' });

/** What a sheep says. */
const bleat = (at: Place): NodeSpec =>
  node('气泡', { at, hidden: true }, [speechPaper([210, 150], { anchor: [0, 0] }), words('baa', { at: [108, 92] })]);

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
      tool('梳子', { ...grip('comb', 0.8), tipSize: [80, 60] }),
      tool('花洒', grip('shower', 0.7)),
      tool('沐浴露', { ...grip('lotion', 0.7), tipSize: [60, 60] }),
      tool('刷子', grip('scrubbingBrush', 0.78)),
      tool('吹风机', grip('hairDryer', 0.74)),
      tool('剪刀', grip('scissors', 0.76), [figure('anim', blades, { plays: 'still', hidden: true })]),
      tool('剃毛器', grip('shaver', 0.78)),
    ]),
  ],
);
