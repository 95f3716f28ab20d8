import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { oneByOne, type Course, type Step } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import { showWay } from '../../gameform/items/show-home';
import { enter, leave, reveal } from '../../gameform/level/moves';
import type { levelMap98 } from './map';

/** What she wears goes into a case of its own, which comes and leaves with that, and is seen in it for a moment. */
const putsAway = (worn: string, into: string, reach: number): Step<levelMap98> => ({
  things: worn,
  onto: into,
  as: { swaps: true, fits: within(reach) },
  lays: [],
  before: (map) => enter(map.caseOf(into), 'right', { seconds: 0.5, after: 0.5 }),
  after: (map) => leave(map.caseOf(into), 'right', { seconds: 0.4, after: 0.4 }),
});

const dab = (drop: Node): void => {
  Lite.audio?.playAudio('挤粉底液');
  reveal(drop, 0.2);
};

/** A shade of it slides off her head: there is no case yet to say that she wants to be rid of it. */
const comesOffThere = (worn: Node): void => {
  const { x, y } = worn.worldPosition;
  showWay(worn, { x: x + 330, y });
};

/** An opera singer becomes herself again. */
export const course: Course<levelMap98> = [
  putsAway('凤冠', '木架', 150),
  putsAway('绒花', '妆花', 260),
  { ...putsAway('头面', '头饰架', 110), after: (map) => map.comeNear() },
  { off: '发层2', beckons: comesOffThere },
  { off: '头发', beckons: comesOffThere, after: (map) => map.showOwnHair() },
  ...oneByOne<levelMap98>({ tool: '发箍', puts: '发箍', after: (map) => map.shutEyes() }),
  putsAway('睫毛', '睫毛盒', 120),
  ...oneByOne<levelMap98>(
    { tool: '棉签', wipes: '眼影3ticket', left: 5 },
    { tool: '卸妆巾', wipes: '眼影2ticket', along: '口红ticket', left: 5 },
    {
      tool: '刮片1',
      dips: '../面霜',
      touches: '面霜水滴',
      does: dab,
      atRelease: true,
      before: ({ jar }) => enter(jar, 'bottom', { seconds: 0.5 }),
      after: ({ jar }) => leave(jar, 'bottom', { seconds: 0.5 }),
    },
    { tool: '刮片', paints: '神仙水ticket', along: '面霜ticket', shown: 95, after: (map) => map.becomeHerself() },
  ),
  { off: '发箍', beckons: comesOffThere, lays: [] },
];
