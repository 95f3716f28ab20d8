import { within } from '../../gameform/items/fits';
import { onThing, type Course } from '../../gameform/course/step';
import { enter } from '../../gameform/level/moves';
import type { levelMap77 } from './map';

const brought = { swaps: true, fits: within(120) };

/** Powder is scraped off fragrant wood, pressed into a burner's ash, and lit. */
export const course: Course<levelMap77> = [
  {
    tool: 'knife',
    touches: ['皮1', '皮2', '皮3'],
    pace: 0.3,
    strokes: 3,
    does: (bark, _knife, map) => map.scrape(bark),
    after: (map) => map.clearTable(),
  },
  ...onThing<levelMap77>(
    '猫',
    [
      { tool: 'shaozi', paints: 'ticket2', along: 'ticket1', covers: 'ticket1' },
      { tool: 'gaizi', wipes: 'ticket2', brush: 110 },
      { tool: 'chuzi', wipes: 'ticket4' },
      { things: 'mould', onto: 'mouldPlace', as: brought, lays: [] },
      { tool: 'xiao', fills: 'mouldPlace/dayin/ticket2', lays: ['xiao', 'dao', 'gunzi'] },
      {
        tool: 'dao',
        paints: 'mouldPlace/dayin/ticket5',
        along: 'mouldPlace/dayin/ticket2',
        after: ({ pattern }) => (pattern.active = true),
      },
      { off: 'mouldPlace/dayin' },
      { tool: 'gunzi', touches: 'anfang', does: (_start, _match, map) => map.burn() },
      { things: 'lid', onto: 'lidPlace', as: brought, lays: [], before: ({ lid }) => enter(lid, 'right') },
    ],
    ['shaozi', 'gaizi', 'chuzi'],
  ),
];
