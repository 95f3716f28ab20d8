import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { onThing, type Course, type Step } from '../../gameform/course/step';
import { complete, fillUp } from '../../gameform/tools/layer';
import { SQUEEZE_SECONDS, squeeze } from './glue';
import { addTo, crush, isOfItsColour } from './jar';
import type { levelMap58 } from './map';
import { pieces } from './sizes';

/** A squirt into the middle, and the foam spreads over all of it. */
function lather(target: Node): void {
  Lite.audio?.playAudio('挤清理液');
  const foam = target.parent!.children.find(({ name, x }) => name === 'foamNode' && x === target.x)!;
  complete(foam, target.worldPosition, () => fillUp(foam));
}

/** The lid, the bottom and the pans are washed in the same way. */
const wash: readonly Step<levelMap58>[] = [
  { tool: '清理液', touches: 'target', does: lather },
  { tool: '牙刷', wipes: 'dirtyShell', along: 'foamNode' },
  { tool: '喷壶', paints: 'water', brush: 200 },
  { tool: '酒精棉', wipes: 'water', brush: 200 },
];
const washing = ['清理液', '牙刷', '喷壶', '酒精棉'];
const jars = ['../dropItemNode/left/透明容器_1', '../dropItemNode/right/透明容器_2'];

/** A broken blush compact is emptied and washed, its powder crushed and pressed anew, and all of it put together. */
export const course: Course<levelMap58> = [
  { taps: '../compact', clip: '物品吸附音效', lays: [], after: (map) => map.open() },
  { tool: '镊子', takes: pieces, into: jars, suits: isOfItsColour, does: addTo, atRelease: true, lays: ['镊子', '刷子', '棉签'] },
  { tool: '刷子', wipes: 'dust', left: 10 },
  { tool: '棉签', wipes: 'crust', left: 8, brush: 50, after: (map) => map.putJarsAway() },
  ...onThing<levelMap58>('shell', wash, washing),
  { taps: '../shell', clip: '物品吸附音效', before: (map) => map.offerTurn() },
  ...onThing<levelMap58>('outshell', wash),
  ...onThing<levelMap58>('ironPlaste', wash),
  { on: 'press', tool: '打磨机', touches: jars, does: crush, lays: ['打磨机', '印章'], before: (map) => map.bringJars() },
  { done: 'powder', times: 2 },
  { tool: '印章', touches: 'iron', before: (map) => map.putJarsAway() },
  {
    on: 'repaired',
    tool: '胶水',
    touches: ['jiao2', 'jiao'],
    does: squeeze,
    pace: SQUEEZE_SECONDS,
    lays: ['胶水'],
    before: (map) => map.layPansAside(),
  },
  { things: 'pans', onto: 'repaired/downshell', times: 2, as: { fixed: false, goesHome: false }, lays: [] },
];
