import { by, hide, random, to, together, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Course } from '../../gameform/course/step';
import { draw } from './ear-hole';
import { lookFor } from '../../gameform/tools/look-for';
import { within } from '../../gameform/items/fits';
import type { levelMap61 } from './map';
import { lumps } from './places';

const GRIP_SECONDS = 0.2;

/** It would have liked to stay. */
function pluck(fluff: Node, tweezers: Node): void {
  Lite.audio?.playAudio('镊子夹');
  lookFor(GRIP_SECONDS, tweezers, 'tweezersShut', 'tweezers');
  lookFor(1, fluff, 'fluffOut', 'fluff');
  const angle = random() < 0.5 ? 15 : -15;
  fluff.run(to(0.1, { scale: 1.2, angle }), together(by(0.6, { x: -angle * 3, y: 70, angle: angle * 3 }), to(0.6, { opacity: 0 })), hide);
}

const velvet = [null, '工具_0', null];

const care: Course<levelMap61> = [
  { tool: '工具_1', touches: 'earHole', does: draw },
  { tool: '工具_2', wipes: 'ticket1', left: 16, brush: 70 },
  { tool: '工具_3', wipes: 'ticket2', left: 16, brush: 90 },
  { taps: '../outer', before: ({ lens }) => (lens.active = true), after: ({ lens }) => (lens.active = false) },
  {
    on: 'inner',
    tool: '工具_6',
    takes: lumps.map((_, index) => `rubbishNode/lump${index + 1}`),
    share: 0.9,
    lays: ['工具_6', '工具_7', '工具_5'],
  },
  { tool: '工具_7', wipes: 'ticket4', left: 8, brush: 100 },
  { tool: '工具_5', wipes: 'ticket5', left: 8, brush: 120 },
];

/** An ear is cleaned outside and inside. Who lives in it may be taken out at any time, but before the jewellery comes back. */
export const course: Course<levelMap61> = [
  { things: 'jewels', onto: '工具_0', lays: velvet },
  {
    together: [
      care,
      [{ on: 'outer', tool: '工具_4', touches: 'fluff', does: pluck, atRelease: true, lays: ['工具_1', '工具_2', '工具_3', '工具_4'] }],
    ],
  },
  { things: '工具_0', onto: 'worn', as: { fits: within(150) }, lays: velvet },
];
