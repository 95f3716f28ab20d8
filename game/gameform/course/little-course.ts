import { Texture } from 'pixi.js';
import {
  frames,
  node,
  prefab,
  screen,
  SpriteFrame,
  touches,
  type MakeableClass,
  type Node,
  type NodeSpec,
  type Place,
} from '../../../engine';
import { events } from '../../core/event/events';
import { onScreen, openScene, pass } from '../storage/little-level';
import { tool } from '../tools/scene';
import type { ToolRows, ToolRules } from '../tools/tool-row';
import { courseMap } from './course-map';
import type { Course } from './step';

/** For tests: a level with a course, its tools far to the right, and a finger. Places are seen from the middle of the screen. */
interface LittleCourse {
  course: Course;
  /** What lies on the thing that is worked on. */
  parts: readonly NodeSpec[];
  tools: ToolRows;
  rules?: Partial<ToolRules>;
  /** Tools that are no plain ones. */
  shapes?: Readonly<Record<string, NodeSpec>>;
  beside?: readonly NodeSpec[];
}

/** Every picture that a test's scene names. */
const anyPicture = (specs: readonly NodeSpec[]): void => {
  for (const { name, draws, children } of specs) {
    if (draws?.kind === 'picture') frames.add('', new SpriteFrame(draws.options.shows ?? name, Texture.WHITE, 1, 1));
    anyPicture(children);
  }
};
for (const name of ['glow', 'aim']) frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));

export function openCourse<Root extends courseMap = courseMap>(
  { course, parts, tools, rules = {}, shapes = {}, beside = [] }: LittleCourse,
  kind: MakeableClass<courseMap> = class extends courseMap {
    override readonly course: Course = [];
  },
): Root {
  const names = Object.keys(tools);
  const lies = (name: string, index: number) => shapes[name] ?? tool(name, { at: [500, index * 100 - 200], size: [60, 60], tip: [0, 0] });
  const children = [
    node('view', { id: 'view' }, [node('roleNode', { size: [400, 400] }, parts), node('showItemNode', {}, names.map(lies)), ...beside]),
  ];
  anyPicture(children);
  const refs = { view: '#view', roleNode: '#roleNode', showItemNode: '#showItemNode' } as const;
  const map = openScene(prefab('level', kind, refs as never, children, { size: [screen.width, screen.height] }), kind, 16) as Root;
  // Pixels need a screen.
  const measured = (node: Node): void => {
    node.pixelsLen = 1;
    node.children.forEach(measured);
  };
  measured(map.roleNode);
  Object.assign(map, { course, toolRows: tools, ownRules: { ...map['ownRules'], ...rules } });
  map.willShow({});
  map.onShow({});
  pass(1.1);
  return map;
}

/** Takes something and moves its middle along these places. */
export function use(thing: Node, ...places: readonly Place[]): void {
  touches.press(1, thing.worldPosition);
  for (const place of places) touches.move(1, onScreen(place));
  touches.lift(1, places.length > 0 ? onScreen(places.at(-1)!) : thing.worldPosition);
  pass(0.1);
}

/** The same, and it rests at each place. */
export function useSlowly(thing: Node, ...places: readonly Place[]): void {
  touches.press(1, thing.worldPosition);
  for (const place of places) {
    touches.move(1, onScreen(place));
    pass(0.2);
  }
  touches.lift(1, onScreen(places.at(-1)!));
  pass(0.1);
}

/** From edge to edge over a layer of this size, past its end. */
export const allOver = ([x, y]: Place, [width, height]: Place): Place[] =>
  Array.from({ length: Math.ceil(height / 25) + 1 }, (_, row) => {
    const up = y - height / 2 + row * 25;
    return [[x - width / 2 - 10, up] as const, [x + width / 2 + 10, up] as const, [x + width / 2 + 11, up] as const];
  }).flat();

/** All that is sent under these names from now on. */
export function listen(...names: Parameters<typeof events.on>[0][]): string[] {
  const heard: string[] = [];
  events.offAll(listen);
  for (const name of names) events.on(name, listen, () => void heard.push(String(name)));
  return heard;
}
