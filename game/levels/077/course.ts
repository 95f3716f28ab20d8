import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { onThing, type Course } from '../../gameform/course/step';
import { land } from '../../gameform/items/feedback';
import type { levelMap77 } from './map';

/** With every stroke it comes off a little more. */
const loosen = (bark: Node): void => land(bark, () => Object.assign(bark, { angle: bark.angle + 7, y: bark.y + 6 }));

/** Powder is scraped off fragrant wood, pressed into a burner's ash, and lit. */
export const course: Course<levelMap77> = [
  {
    tool: 'knife',
    touches: ['皮1', '皮2', '皮3'],
    pace: 0.5,
    strokes: 3,
    during: loosen,
    atRelease: true,
    does: (bark, _knife, map) => map.scrape(bark),
    after: (map) => map.clearTable(),
  },
  ...onThing<levelMap77>(
    '猫',
    [
      { tool: 'shaozi', paints: 'ticket2', along: 'ticket1', covers: 'ticket1' },
      { tool: 'gaizi', wipes: 'ticket2', brush: 110 },
      { tool: 'chuzi', wipes: 'ticket4' },
      { tool: 'dayin', at: 'mouldPlace', does: (place, mould, map) => map.putOn(place, mould) },
      // Over the burner both are wrong before the mould stands there.
      { tool: 'xiao', fills: 'mouldPlace/dayin/ticket2', guards: 'anfang', does: () => void Lite.audio?.playAudio('物品吸附音效') },
      {
        tool: 'dao',
        paints: 'mouldPlace/dayin/ticket5',
        along: 'mouldPlace/dayin/ticket2',
        guards: 'anfang',
        after: ({ pattern }) => (pattern.active = true),
      },
      { off: 'mouldPlace/dayin', before: ({ lifts }) => (lifts.active = true) },
      { tool: 'gunzi', touches: 'anfang', does: (_start, _match, map) => map.burn() },
      { tool: 'lugai', at: 'lidPlace', does: (place, lid, map) => map.putOn(place, lid) },
    ],
    ['shaozi', 'gaizi', 'chuzi', 'dayin', 'xiao', 'dao', 'gunzi', 'lugai'],
  ),
];
