import { expect, it } from 'vitest';
import { node, screen, touches, type Node } from '../../../../engine';
import { listen, openCourse, use, useSlowly } from '../../course/little-course';
import { pass } from '../../storage/little-level';

const rules = { used: [0.5, 0.5] } as const;
const bit = (name: string, x: number, y = 0) => node(name, { at: [x, y], size: [40, 40] });

it('carries one thing after the other, and takes back what is let go on the way', () => {
  const course = [{ tool: 'tongs', takes: ['bed/coal', 'bed/log'], brings: ['../grill/a', '../grill/b'] }];
  const bed = node('bed', { size: [300, 60] }, [bit('coal', -80), bit('log', 80)]);
  const beside = [node('grill', { at: [0, 250] }, [bit('a', -80), bit('b', 80)])];
  const map = openCourse({ course, parts: [bed], tools: { tongs: {} }, beside, rules });
  const tongs = map.showItemNode.need('tongs');
  const lying = () => map.roleNode.need('bed').children.length;
  use(tongs, [-80, 0], [0, 150]);
  expect(lying()).toBe(2);
  touches.press(1, tongs.worldPosition);
  for (const up of [0, 100]) touches.move(1, { x: screen.width / 2 - 80, y: screen.height / 2 + up });
  expect(lying()).toBe(1);
  // A window opens.
  touches.interrupt();
  expect(lying()).toBe(2);
  pass(0.5);
  use(tongs, [-80, 0], [-80, 250], [80, 0], [-80, 250], [80, 250]);
  expect(map.isSettled).toBe(true);
});

it.each([
  { heldUntil: undefined, taken: [2, 2] },
  { heldUntil: 'out', taken: [1, 2] },
  { heldUntil: 180, taken: [1, 2] },
  { heldUntil: 250, taken: [1, 1] },
  { heldUntil: 'letGo', taken: [1, 1] },
] as const)('takes many in one stroke, or holds each until it is $heldUntil', ({ heldUntil, taken }) => {
  const course = [{ tool: 'hook', takes: 'lint', heldUntil }];
  const bed = node('bed', { size: [300, 60] }, [bit('lint', -80), bit('lint', 80)]);
  const across = [[-80, 0], [80, 0], [80, 4]] as const; // prettier-ignore
  const aside = [[-80, 0], [0, 200], [80, 0]] as const; // prettier-ignore
  const inOneStroke = [across, aside].map((stroke) => {
    const map = openCourse({ course, parts: [bed], tools: { hook: {} }, rules });
    use(map.showItemNode.need('hook'), ...stroke);
    return 2 - map.roleNode.need('bed').children.length;
  });
  expect(inOneStroke).toEqual(taken);
});

it('throws things away before the eyes of the player, not behind the room', () => {
  const map = openCourse({ course: [{ tool: 'hook', takes: 'lint' }], parts: [bit('lint', 0)], tools: { hook: {} }, rules });
  use(map.showItemNode.need('hook'), [0, 0], [0, 200]);
  expect(map.view.need('lint').zIndex).toBe(0);
});

it('fills places in their order where that is asked for', () => {
  const course = [{ tool: 'tongs', takes: ['coal', 'log'], brings: ['left', 'right'], inOrder: true }];
  const parts = [bit('coal', -80), bit('log', 80), bit('left', -80, 200), bit('right', 80, 200)];
  const map = openCourse({ course, parts, tools: { tongs: {} }, rules });
  const tongs = map.showItemNode.need('tongs');
  use(tongs, [80, 0], [80, 200]);
  expect(['left', 'right'].map((name) => map.roleNode.need(name).lock ?? false)).toEqual([false, false]);
  use(tongs, [80, 0], [-80, 200]);
  use(tongs, [-80, 0], [80, 200]);
  expect(map.isSettled).toBe(true);
});

it('keeps in its jaws what is let go on the way, and has scooped enough when it is let go', () => {
  const course = [
    { tool: 'tongs', takes: 'coal', into: 'fire' },
    { tool: 'spoon', scoops: 'pot', into: 'bowl', times: 2, atRelease: true },
  ];
  const spoon = node('spoon', { at: [500, 0], size: [60, 60] }, [
    node('look', { size: [60, 60] }),
    node('trigger', { size: [20, 20] }),
    node('load', { hidden: true }),
  ]);
  const parts = [bit('coal', -150), bit('fire', 150), bit('pot', -150, 150), bit('bowl', 150, 150)];
  const map = openCourse({ course, parts, tools: { tongs: { keepsLoad: true }, spoon: {} }, shapes: { spoon }, rules });
  const [tongs, ladle] = ['tongs', 'spoon'].map((name) => map.showItemNode.need(name)) as [Node, Node];
  use(tongs, [-150, 0], [0, 0]);
  use(tongs, [150, 0]);
  expect(map.currentStep).toBe(1);
  touches.press(1, ladle.worldPosition);
  for (const x of [-150, 150, -150, 150]) touches.move(1, { x: screen.width / 2 + x, y: screen.height / 2 + 150 });
  expect(map.isSettled).toBe(false);
  // A window comes between: what is done is done.
  touches.interrupt();
  expect(map.isSettled).toBe(true);
});

it('empties a ladle that is held still as soon as there is room, but never ladles by itself', () => {
  let isRoomy = false;
  const course = [{ tool: 'ladle', scoops: 'pot', into: 'jar', times: 2, isRipe: () => isRoomy }];
  const ladle = node('ladle', { at: [500, 0], size: [60, 60] }, [
    node('look', { size: [60, 60] }),
    node('trigger', { size: [20, 20] }),
    node('load', { hidden: true }),
  ]);
  const map = openCourse({ course, parts: [bit('pot', -25), bit('jar', 25)], tools: { ladle: {} }, shapes: { ladle }, rules });
  const load = map.showItemNode.need('ladle/load');
  touches.press(1, load.worldPosition);
  for (const x of [-30, 0]) touches.move(1, { x: screen.width / 2 + x, y: screen.height / 2 });
  pass(0.5);
  expect(load.active).toBe(true);
  isRoomy = true;
  pass(0.5);
  expect([load.active, map.isSettled]).toEqual([false, false]);
  touches.lift(1, load.worldPosition);
});

it('takes lumps out of their bed, and knows which jar is whose', () => {
  const course = [
    { tool: 'hook', takes: 'bed/lint' },
    {
      tool: 'hook',
      takes: ['red', 'blue'],
      into: ['redJar', 'blueJar'],
      suits: (thing: { name: string }, jar: { name: string }) => jar.name.startsWith(thing.name),
    },
  ];
  const parts = [
    node('bed', { size: [100, 60] }, [bit('lint', 0)]),
    bit('red', -100, 100),
    bit('blue', 100, 100),
    bit('redJar', -150, -100),
    bit('blueJar', 150, -100),
  ];
  const map = openCourse({ course, parts, tools: { hook: {} }, rules });
  const heard = listen('ERROR_GAME_OVER');
  const hook = map.showItemNode.need('hook');
  use(hook, [0, 0], [0, 200]);
  expect(map.currentStep).toBe(1);
  useSlowly(hook, [-100, 100], [150, -100]);
  expect([heard.length, map.isSettled]).toEqual([1, false]);
  useSlowly(hook, [-100, 100], [-150, -100], [100, 100], [150, -100]);
  expect(map.isSettled).toBe(true);
});

it('lends its pad to the finger, which takes things along, while the tool stays where it lies', () => {
  const bed = node('bed', { size: [100, 60] }, [bit('lint', 0)]);
  const roll = node('roll', { at: [500, 0], size: [80, 80] }, [
    node('look', { size: [80, 80] }),
    node('trigger', { size: [20, 20] }),
    node('pad', { at: [0, 30], size: [30, 30] }),
  ]);
  const course = [{ tool: 'roll', takes: 'bed/lint' }];
  const map = openCourse({ course, parts: [bed], tools: { roll: { draws: 'pad' } }, shapes: { roll }, rules });
  const [lint, pad] = [bed.name, 'roll/pad'].map((name) => map.view.find(name)!) as [Node, Node];
  const taken = lint.children[0]!;
  touches.press(1, pad.worldPosition);
  for (const x of [100, 0, 40]) touches.move(1, { x: screen.width / 2 + x, y: screen.height / 2 });
  expect([pad.worldPosition.x, taken.worldPosition.x, pad.parent!.worldPosition.x].map((x) => Math.round(x - screen.width / 2))).toEqual([
    40, 40, 500,
  ]);
  touches.lift(1, { x: screen.width / 2 + 40, y: screen.height / 2 });
  pass(0.5);
  expect([pad.position, map.isSettled]).toEqual([{ x: 0, y: 30 }, true]);
});

it('pours by itself, only in its turn, and nothing else counts meanwhile', () => {
  const course = [
    { tool: 'oil', fills: 'pot/oil' },
    { tool: 'soup', fills: 'pot/soup' },
  ];
  const inside = (name: string) => node(name, { size: [120, 60], hidden: true });
  const pot = node('pot', { size: [160, 100] }, [inside('oil'), inside('soup')]);
  const row = { pours: { colour: 0, seconds: [0.5, 1, 0.3] } } as const;
  const map = openCourse({ course, parts: [pot], tools: { oil: row, soup: row }, rules });
  const heard = listen('ERROR_GAME_OVER');
  const [oil, soup] = ['oil', 'soup'].map((name) => map.showItemNode.need(name)) as [Node, Node];
  use(soup, [0, 0]);
  expect([heard.length, map.currentStep]).toEqual([1, 0]);
  // Let go too early, it goes on; the next one may be on its way already.
  use(oil, [0, 0]);
  use(soup, [0, 0]);
  expect([heard.length, map.currentStep]).toEqual([1, 0]);
  pass(2);
  expect([map.currentStep, map.roleNode.need('pot/oil').active]).toEqual([1, true]);
  touches.press(1, soup.worldPosition);
  touches.move(1, { x: screen.width / 2, y: screen.height / 2 });
  // A call comes: it pours on where it is.
  touches.interrupt();
  expect(soup.worldPosition.x).toBeLessThan(screen.width / 2 + 200);
  pass(2);
  expect(map.isSettled).toBe(true);
});

it('scoops, stirs, dips and stays', () => {
  const course = [
    { tool: 'spoon', scoops: 'pot', into: 'bowl', times: 2 },
    { tool: 'spoon', stirs: 'bowl', way: 600, from: 'raw', becomes: 'done' },
    { tool: 'brush', dips: 'paint', touches: 'spot', stay: 0.5 },
  ];
  const parts = [
    bit('pot', -150),
    bit('bowl', 150),
    bit('raw', 0, 100),
    node('done', { hidden: true }),
    bit('paint', 0, -150),
    bit('spot', 0, 150),
  ];
  const spoon = node('spoon', { at: [500, 0], size: [60, 60] }, [
    node('look', { size: [60, 60] }),
    node('trigger', { size: [20, 20] }),
    node('load', { hidden: true }),
  ]);
  const map = openCourse({ course, parts, tools: { spoon: {}, brush: {} }, shapes: { spoon }, rules });
  const [ladle, brush] = ['spoon', 'brush'].map((name) => map.showItemNode.need(name)) as [never, never];
  use(ladle, [-150, 0], [150, 0]);
  use(ladle, [150, 0], [-150, 0], [150, 0]);
  expect(map.currentStep).toBe(1);
  use(ladle, ...Array.from({ length: 40 }, (_, index) => [140 + (index % 2) * 18, 0] as const));
  expect([map.currentStep, map.roleNode.need('done').active]).toEqual([2, true]);
  // A dry brush does nothing, however long it stays.
  use(brush, [0, 150]);
  expect(map.currentStep).toBe(2);
  use(brush, [0, -150], [0, 150]);
  expect(map.isSettled).toBe(false);
});

it('may come back to where it was emptied, though another tool works there now', () => {
  const course = [
    { tool: 'spoon', scoops: 'pot', into: 'bowl', times: 1 },
    { tool: 'press', at: 'bowl' },
  ];
  const spoon = node('spoon', { at: [500, 0], size: [60, 60] }, [
    node('look', { size: [60, 60] }),
    node('trigger', { size: [20, 20] }),
    node('load', { hidden: true }),
  ]);
  const parts = [bit('pot', -150), bit('bowl', 150)];
  const map = openCourse({ course, parts, tools: { spoon: {}, press: {} }, shapes: { spoon }, rules: { ...rules, spares: 'all' } });
  const heard = listen('ERROR_GAME_OVER');
  const [ladle, press] = ['spoon', 'press'].map((name) => map.showItemNode.need(name)) as [never, never];
  use(press, [150, 0]);
  use(ladle, [-150, 0], [150, 0]);
  use(ladle, [150, 0]);
  expect([heard.length, map.currentStep]).toEqual([1, 1]);
});

it('touches what lies under the finger, when a tool is let go with its tip beside it', () => {
  const pin = node('pin', { at: [500, 0], size: [80, 80] }, [node('trigger', { at: [-60, 60], size: [10, 10] })]);
  const course = [{ tool: 'pin', touches: ['near', 'far'] }];
  const map = openCourse({ course, parts: [bit('near', 0), bit('far', 150)], tools: { pin: {} }, shapes: { pin }, rules });
  use(map.showItemNode.need('pin'), [150, 0], [0, 0]);
  expect(['near', 'far'].map((name) => map.roleNode.need(name).active)).toEqual([false, true]);
  use(map.showItemNode.need('pin'), [150, 0]);
  expect(map.isSettled).toBe(true);
});

it('has stirred enough when little is missing as it is let go', () => {
  const course = [{ tool: 'spoon', stirs: 'pot', way: 1000 }];
  const map = openCourse({ course, parts: [node('pot', { size: [400, 400] })], tools: { spoon: {} }, rules });
  const stir = (...ways: number[]) => use(map.showItemNode.need('spoon'), ...ways.map((x) => [x, 0] as const));
  stir(0, 100, 0, 100);
  expect(map.isSettled).toBe(false);
  stir(0, 100, 0, 100, 0, 100);
  expect(map.isSettled).toBe(true);
});
