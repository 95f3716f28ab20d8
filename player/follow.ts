import type { Node } from '../engine';
import type { courseMap } from '../game/gameform/course/course-map';
import type { Step } from '../game/gameform/course/step';
import { PutTool } from '../game/gameform/steps/put-tool';
import { RowTool } from '../game/gameform/tools/row-tool';
import { wait, waitUntil } from './clock';
import { look, middleOf, touchPoint, type Thing } from './eyes';
import { lift, press, slide, sweep, workOn } from './finger';
import { level } from './levels';
import { moment } from './moments';

export interface FollowOptions {
  /** Steps that the hint shows: all of them, unless told. */
  shows?: (step: Step, done: number) => boolean;
  /** Ends before this step. */
  until?: (step: Step) => boolean;
  /** Seconds after each step: something may have to come into place. */
  rest?: number;
}

/** What comes in waits for a moment first. */
const STILL_FRAMES = 26;

const running = (): courseMap => level() as courseMap;

/**
 * Does what a level's course asks for, step by step: sweeps tools over their layers, touches spots, fills places. Stops
 * before a step that no tool does (a tap, a thing that is put away), which a play does itself, and at the end.
 */
export async function follow({ shows = () => true, until = () => false, rest = 0.2 }: FollowOptions = {}): Promise<void> {
  for (let done = -1; !running().isSettled;) {
    const map = running();
    const [step] = map.dueHere;
    if (!step?.tool || until(step)) return;
    if (map.progress.done === done) throw new Error(`step ${done} (${step.tool}) doesn't end`);
    done = map.progress.done;
    await doStep(map, step, shows(step, done) ? moment : () => {});
    await wait(rest);
  }
}

async function doStep(map: courseMap, step: Step, halfway: () => void): Promise<void> {
  const tool = [...map.showItemNode.children, ...map.view.children].find(({ name }) => name === step.tool) ?? look(step.tool!);
  const places = map.parts.of(step);
  await settled(tool, places[0]);
  if (step.touches || step.puts) {
    const rounds = tool.getComponent(PutTool)?.fillsOneByOne ? places.map((place) => [place]) : [places];
    for (const [round, goals] of rounds.entries()) {
      const moveTip = await take(tool);
      for (const [index, place] of goals.entries()) {
        await moveTip(place);
        if (step.pace) await wait(step.pace);
        if (round + index === Math.floor((places.length - 1) / 2)) halfway();
      }
      await lift();
    }
    return;
  }
  const brush = step.brush ?? map.rules.brush;
  for (const [index, layer] of places.entries())
    await sweep(tool, layer, { rows: Math.min(50, brush * 0.6 * layer.scale), halfway: index === 0 ? halfway : undefined });
}

/** Until the tool lies ready and the thing stands before it: both may still be on their way. */
async function settled(tool: Node, place: Node | undefined): Promise<void> {
  let last = '';
  let since = 0;
  await waitUntil(`"${tool.name}" to lie ready`, () => {
    const now = JSON.stringify([tool.worldPosition, place?.worldPosition]);
    since = now === last ? since + 1 : 0;
    last = now;
    return since > STILL_FRAMES && touchPoint(tool) !== null;
  });
}

/** Lifts a tool. The answer moves its tip, not the finger, to the middle of a thing. */
export async function take(thing: Thing): Promise<(place: Thing) => Promise<void>> {
  const tool = look(thing);
  const finger = middleOf(tool);
  await press(finger);
  await slide({ x: finger.x - 2, y: finger.y + 2 });
  const tip = tool.getComponent(RowTool)?.workPoint ?? middleOf(tool);
  return (place) => {
    const goal = middleOf(look(place));
    workOn(look(place));
    return slide({ x: goal.x - tip.x + finger.x, y: goal.y - tip.y + finger.y });
  };
}
