import { to } from '../../../engine';
import { healPimple } from '../../gameform/care/pimple';
import { isOpen, open, soakIn, squeeze } from '../../gameform/care/skin';
import type { Course } from '../../gameform/course/step';
import type { levelMap16 } from './map';

const nose: Course<levelMap16> = [
  {
    tool: '毛巾_4',
    puts: 'ticket1',
    lays: ['面签棒_3', '挤痘器_2', '挤痘针_1', '毛巾_4'],
    after: (map) => (map.layer('ticket1').active = true),
  },
  { tool: '挤痘器_2', wipes: 'ticket2', cells: 88, along: 'ticket1' },
  { tool: '挤痘针_1', touches: '大黑头', does: open },
  // What is open may be pressed out while the rest waits for the needle: one plug at a time.
  {
    tool: '挤痘器_2',
    touches: '大黑头',
    does: squeeze,
    guards: 'ticket2',
    isRipe: isOpen,
    pace: 0.01,
    atRelease: true,
    early: () => true,
    harmless: ['挤痘针_1'],
  },
  {
    tool: '面签棒_3',
    paints: 'ticket6',
    cells: 85,
    brush: 40,
    ends: soakIn('大黑头'),
    after: (map) => map.layer('ticket3').run(to(1, { opacity: 0 })),
  },
];

const pimple: Course<levelMap16> = healPimple({
  needle: '挤痘针_1',
  extractor: '挤痘器_2',
  swab: '面签棒_3',
  swelling: 'ticket4',
  dab: 'ticket5',
});

/** A nose is freed from its blackheads and a pimple healed, in whichever order. */
export const course: Course<levelMap16> = [{ together: [nose, pimple] }];
