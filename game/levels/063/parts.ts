import type { StrewnPart } from '../../gameform/machine/strewn';
import { hole, knob } from './sizes';

/** From the back to the front. */
export const parts: readonly StrewnPart[] = [
  { name: '主板2', shows: 'board2', at: [-136, 74], heldBy: ['显示器'] },
  { name: '主板3', shows: 'board3', at: [14, 74], heldBy: ['显示器'] },
  { name: '主板4', shows: 'board4', at: [-62, -44], heldBy: ['显示器'] },
  { name: '显示器', shows: 'tube', at: hole.at, dirt: 'tubeGrime', heldBy: ['外壳'], after: ['主板2', '主板3', '主板4'] },
  { name: '主板1', shows: 'board1', at: [165, 72], heldBy: ['外壳'] },
  { name: '喇叭', shows: 'speaker', at: [165, -90], size: [122, 122], dirt: 'speakerGrime', heldBy: ['外壳'] },
  {
    name: '外壳',
    shows: 'front',
    at: [0, 0],
    dirt: 'frontGrime',
    heldBy: ['开关', '按钮'],
    after: ['显示器', '喇叭', '主板1'],
  },
  { name: '按钮', shows: 'button', at: [165, 2], after: ['外壳'] },
  { name: '开关', shows: 'switch', at: knob, after: ['外壳'] },
];
