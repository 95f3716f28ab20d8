import { expect, it } from 'vitest';
import { node, picture } from '../../../engine';
import { allOver, listen, openCourse, use } from '../course/little-course';
import type { Course } from '../course/step';
import { pass } from '../storage/little-level';
import { ticket, tool } from '../tools/scene';
import { DipTool } from './dip-tool';
import { levelItemDoop } from './item-doop';
import { pair } from './pair';
import { PutTool, type PutRow } from './put-tool';
import { levelStepMap } from './step-map';

class Face extends levelStepMap {
  override readonly course: Course = [];
  protected override readonly drops = ['drop'];
  override onShow(): void {
    this.tools = this.showItemNode;
    this.boxNode = this.view.need('boxes');
    super.onShow();
  }
}

const layer = (name: string, y: number) => ticket(name, { at: [0, y], size: [160, 160] }, []);
const place = (name: string, x: number, y: number) => node(name, { at: [x, y], size: [60, 60], hidden: true });
const parts = [
  node('band', { size: [160, 160] }),
  place('drop', -50, 0),
  place('drop', 50, 0),
  place('pad', -100, 250),
  place('pad', 100, 250),
  layer('colour1', -200),
  layer('colour2', 200),
  layer('cream', 0),
];
const tools: Record<string, PutRow> = { bottle: { is: PutTool, drips: true }, pads: { is: PutTool }, brush: { is: DipTool } };
const shapes = {
  pads: pair('pads', 'pad', { at: [600, 100], size: [60, 60], small: 1 }),
  brush: tool('brush', { at: [600, 200], size: [60, 60], tip: [0, 0] }, [picture('logo', { shows: 'brush', hidden: true })]),
};
const palette = node('brush', { at: [300, 0] }, [node('1', { size: [50, 50] }), node('2', { at: [0, 100], size: [50, 50] })]);
const beside = [node('boxes', {}, [palette])];

/** The pieces of a pair go above the finger. */
const under = (x: number, y: number) => [x + 16, y - 66] as const;

it('goes through drops, rubbing, pieces and colours to what is taken off, and only by what is due', () => {
  const course: Course<Face> = [
    { tool: 'bottle', puts: 'drop', lays: ['bottle', 'pads'] },
    { paints: 'cream' },
    { tool: 'pads', puts: 'pad' },
    { tool: 'brush', paints: ['colour1', 'colour2'], cells: 90, swaps: true },
    { placed: 'band' },
  ];
  const map = openCourse<Face>({ course, parts, tools, shapes, beside, rules: { brush: 50 } }, Face);
  const heard = listen('ERROR_GAME_OVER');
  const [bottle, pads, brush] = ['bottle', 'pads', 'brush'].map((name) => map.tools.need(name)) as [never, never, never];
  use(bottle, [-50, 0]);
  expect(map.step).toBe(0);
  use(bottle, [50, 0]);
  expect(map.step).toBe(1);

  use(map.roleNode.need('cream'), [-50, 0], ...allOver([0, 0], [160, 160]));
  pass(0.5);
  expect([map.step, map.roleNode.need('drop').active]).toEqual([2, false]);

  use(pads, under(-100, 250));
  use(pads, under(-100, 250));
  expect(map.step).toBe(2);
  use(pads, under(100, 250));
  expect([map.step, heard.length, map.tools.need('pads').active, map.tools.need('brush').active]).toEqual([3, 0, false, true]);

  // Only the layer of the colour on the brush is painted, and the other one waits.
  const [one, two] = map.parts.of(map.progress.due[0]!) as [never, never];
  use(brush, [300, 100], ...allOver([0, -200], [160, 160]), ...allOver([0, 200], [160, 160]));
  const isFinished = (part: object) => map.progress.isFinished(map.progress.due[0]!, part);
  expect([isFinished(one), isFinished(two)]).toEqual([false, true]);
  // Let go in a colour, it takes that.
  use(brush, [300, 0]);
  use(brush, ...allOver([0, -200], [160, 160]));
  expect([map.step, heard.length]).toEqual([4, 0]);

  const band = map.roleNode.need('band');
  band.ensure(levelItemDoop).setData({ uuid: map.node.uuid });
  // The cream, which lies over it, lets the finger through.
  use(band);
  expect([map.step, map.isSettled]).toEqual([5, true]);
});

it.each([
  ['a piece over its place', 'pads', under(100, 250)],
  ['a brush without a colour', 'brush', [0, -200] as const],
])('counts %s as one wrong action when it is not its turn', (_what, name, at) => {
  const course: Course<Face> = [
    { tool: 'bottle', puts: 'drop', lays: Object.keys(tools) },
    { tool: 'pads', puts: 'pad' },
    { tool: 'brush', paints: 'colour1' },
  ];
  const map = openCourse<Face>({ course, parts, tools, shapes, beside }, Face);
  const heard = listen('ERROR_GAME_OVER');
  use(map.tools.need(name), [at[0] + 10, at[1]], at, at);
  expect([heard.length, map.step, map.roleNode.need('pad').active]).toEqual([1, 0, false]);
});

it('fills places of several names from one box, which may be tried before its turn', () => {
  const course: Course<Face> = [{ placed: 'band' }, { tool: 'plasters', puts: ['left', 'right'] }];
  const spots = [place('left', -100, 200), place('right', 100, 200)].map((spot) => ({ ...spot, options: { ...spot.options, angle: 60 } }));
  // The finger's last move may be the one that turns the piece.
  const row: PutRow = { is: PutTool, misuse: 'never', draws: 'trigger', leans: true };
  const map = openCourse<Face>({ course, parts: [node('band'), ...spots], tools: { plasters: row }, beside }, Face);
  const heard = listen('ERROR_GAME_OVER');
  const box = map.tools.need('plasters');
  use(box, [-100, 200]);
  expect([heard.length, map.roleNode.need('left').active]).toEqual([0, false]);
  map.onChangeItemNum({ isAdd: true, uuid: map.node.uuid, node: map.roleNode.need('band') });
  use(box, [-100, 200]);
  expect([map.step, box.active]).toEqual([1, true]);
  use(box, [100, 200]);
  expect([map.step, box.active, map.isSettled]).toEqual([2, false, true]);
});
