import { calmDown, soakIn } from '../../gameform/care/skin';
import { CreamTool, PrickTool, SqueezeTool } from '../../gameform/care/skin-tools';
import { TowelTool } from '../../gameform/care/towel-tool';
import type { TrackRow } from '../../gameform/care/track-tool';
import { toolsByName } from '../../gameform/tools/tools-by-name';

/** The hand lies to the lower right of the tip, whose work stays in sight. */
const held = -230;

/** Steps 0 to 4 clean the nose, 10 to 12 heal the pimple. */
const rows: Record<string, TrackRow> = {
  毛巾_4: { works: { 0: 'ticket1' }, guards: [['ticket1', 0.5]], clip: { name: '毛巾热敷' } },
  挤痘器_2: {
    held,
    works: { 1: 'ticket2', 3: [], 11: 'ticket4' },
    along: { 1: ['ticket1'] },
    spots: { 2: '大黑头', 3: '大黑头' },
    cells: { ticket2: 88, ticket4: 45 },
    guards: [
      ['ticket2', 0.5],
      ['痘痘', 0.5],
    ],
    then: { ticket4: calmDown },
    clip: { name: '刮黑头' },
  },
  挤痘针_1: {
    held,
    works: { 2: [], 10: [] },
    spots: { 2: '大黑头', 3: '大黑头', 10: '痘痘' },
    guards: [
      ['大黑头', 0.5],
      ['痘痘', 0.25],
    ],
  },
  面签棒_3: {
    held,
    works: { 4: 'ticket6', 12: 'ticket5' },
    cells: { ticket6: 85, ticket5: 85 },
    guards: [
      ['ticket6', 0.5],
      ['ticket5', 0.5],
    ],
    then: { ticket6: soakIn('大黑头'), ticket5: soakIn('痘痘') },
    clip: { name: '涂抹保湿霜' },
  },
};

export const level16Item1 = toolsByName(rows, {}, PrickTool);
export const level16Item2 = toolsByName(rows, {}, SqueezeTool);
export const level16Item3 = toolsByName(rows, {}, CreamTool);
export const level16Item4 = toolsByName(rows, {}, TowelTool);
