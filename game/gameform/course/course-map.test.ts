import { expect, it, vi } from 'vitest';
import { node, part, picture, screen, to, touches } from '../../../engine';
import { Lite } from '../../core/lite';
import { poseOf } from '../items/pose';
import { pass } from '../storage/little-level';
import { levelBub } from '../tools/level-bub';
import { ticket } from '../tools/scene';
import type { courseMap } from './course-map';
import { allOver, listen, openCourse, use } from './little-course';

const size = [200, 100] as const;
const layer = (name: string, at: readonly [number, number] = [0, 0]) => ticket(name, { at, size }, []);
const rules = { cell: 30, brush: 30 };
const tool = (map: courseMap, name: string) => map.showItemNode.need(name);

it('lets two tools wipe one layer, each as a whole', () => {
  const course = ['brush', 'sponge'].map((tool) => ({ tool, wipes: 'dirt', cells: 90 }));
  const map = openCourse({ course, parts: [layer('dirt')], tools: { brush: {}, sponge: {} }, rules });
  use(tool(map, 'brush'), ...allOver([0, 0], size).slice(0, 6));
  expect(map.currentStep).toBe(0);
  use(tool(map, 'brush'), ...allOver([0, 0], size));
  use(tool(map, 'sponge'), [0, 0], [2, 0]);
  expect(map.currentStep).toBe(1);
  use(tool(map, 'sponge'), ...allOver([0, 0], size));
  expect([map.currentStep, map.isSettled]).toEqual([2, true]);
});

it('gleams once as soon as there is enough, though the tool is still held', () => {
  const map = openCourse({ course: [{ tool: 'hose', wipes: 'mud', cells: 90 }], parts: [layer('mud')], tools: { hose: {} }, rules });
  const shown = vi.spyOn(Lite.entity, 'showEntity');
  const gleams = () => shown.mock.calls.filter(([name]) => name === 'particle').length;
  const way = allOver([0, 0], size);
  use(tool(map, 'hose'), ...way.slice(0, 6));
  expect(gleams()).toBe(0);
  use(tool(map, 'hose'), ...way, ...way);
  expect(gleams()).toBe(1);
});

it('shows whoever only puts a tool down on its work that this wants to be rubbed', () => {
  const map = openCourse({ course: [{ tool: 'loop', wipes: 'spot', cells: 90 }], parts: [layer('spot')], tools: { loop: {} }, rules });
  const loop = tool(map, 'loop');
  const widest = (seconds: number) =>
    Math.max(
      ...Array.from({ length: seconds * 60 }, () => {
        pass(1 / 60);
        return Math.abs(poseOf(loop).x - loop.worldPosition.x);
      }),
    );
  touches.press(1, loop.worldPosition);
  touches.move(1, map.roleNode.worldPosition);
  pass(0.5);
  expect(widest(3)).toBeGreaterThan(20);
  touches.lift(1, map.roleNode.worldPosition);
});

it('clears what is wiped along with the last stroke, however much is left of it', () => {
  const course = [{ tool: 'hose', wipes: 'mud', along: 'drops', cells: 90 }];
  const map = openCourse({ course, parts: [layer('mud'), ticket('drops', { size, wiped: true }, [])], tools: { hose: {} }, rules });
  use(tool(map, 'hose'), ...allOver([0, 0], size));
  pass(2);
  expect(map.roleNode.need('drops').active).toBe(false);
});

it('takes the last of the foam along, though the next wash begins at once', () => {
  const course = ['hose', 'shower'].map((tool) => ({ tool, wipes: 'mud', along: 'drops', cells: 45 }));
  const puff = picture('puff', { at: [90, 48], with: [part(levelBub)] });
  const parts = [layer('mud'), ticket('drops', { size, wiped: true }, [puff])];
  const map = openCourse({ course, parts, tools: { hose: {}, shower: {} }, rules });
  const way = allOver([0, 0], size);
  use(tool(map, 'hose'), ...way.slice(0, Math.ceil(way.length * 0.6)));
  expect([map.currentStep, map.roleNode.need('drops/ticket_mask').children.length]).toEqual([1, 0]);
});

it('minds a tool that works out of its turn, once a drag, and forgives a layer on its way', () => {
  const course = [{ tool: 'soap', paints: 'foam', cells: 90 }, { together: [[{ tool: 'hose', wipes: 'foam', cells: 90 }]] }];
  const map = openCourse({ course, parts: [layer('foam')], tools: { soap: {}, hose: {} }, rules });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'hose'), [300, 300], [-300, 300]);
  expect(heard.length).toBe(0);
  use(tool(map, 'hose'), ...allOver([0, 0], size));
  expect(heard.length).toBe(1);
  expect(tool(map, 'hose').x).toBe(500);
});

it.each(['touched', 'laid'] as const)('blames nobody who only lifts a tool, however near to the work it lies (%s)', (misuse) => {
  const course = ['soap', 'hose'].map((tool) => ({ tool, wipes: tool === 'soap' ? 'foam' : 'mud', cells: 90 }));
  const tools = { soap: {}, hose: { misuse } };
  const map = openCourse({ course, parts: [layer('foam'), layer('mud', [480, -100])], tools, rules });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'hose'), [480, -100]);
  expect(heard.length).toBe(0);
  use(tool(map, 'hose'), [400, -100]);
  expect(heard.length).toBe(1);
});

it('minds a wrong tool at the edge of a large layer, and the water that falls on it', () => {
  const course = ['soap', 'hose', 'shower'].map((tool) => ({ tool, wipes: 'mud', cells: 90 }));
  const parts = [ticket('mud', { size, scale: 2 }, [])];
  const map = openCourse({ course, parts, tools: { soap: {}, hose: {}, shower: { reach: [0, -200] } }, rules });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'hose'), [230, 0]);
  use(tool(map, 'shower'), [0, 310]);
  expect(heard.length).toBe(0);
  use(tool(map, 'hose'), [190, 0]);
  use(tool(map, 'shower'), [0, 250]);
  expect(heard.length).toBe(2);
});

it('finishes what looks done to whoever takes the next tool', () => {
  const course = [
    { tool: 'soap', paints: 'foam', cells: 90 },
    { tool: 'hose', wipes: 'foam', cells: 90 },
  ];
  const map = openCourse({ course, parts: [layer('foam')], tools: { soap: {}, hose: {} }, rules });
  const heard = listen('ERROR_GAME_OVER');
  const way = allOver([0, 0], size);
  use(tool(map, 'soap'), ...way.slice(0, Math.ceil(way.length * 0.9)));
  expect(map.currentStep).toBe(0);
  use(tool(map, 'hose'), ...way);
  expect([map.currentStep, heard.length]).toEqual([2, 0]);
});

it('leaves a layer that has only just been painted to the tool that wipes it', () => {
  const course = [
    { tool: 'soap', paints: 'foam', cells: 90 },
    { tool: 'sponge', wipes: 'foam', cells: 90 },
    { tool: 'hose', wipes: 'foam', cells: 90 },
  ];
  const map = openCourse({ course, parts: [layer('foam')], tools: { soap: {}, sponge: {}, hose: {} }, rules });
  use(tool(map, 'soap'), ...allOver([0, 0], size));
  use(tool(map, 'hose'));
  expect(map.currentStep).toBe(1);
});

it('lets a tool linger where it has just done its work, until another one is due and used', () => {
  const course = [
    { tool: 'sponge', wipes: 'mud', cells: 90 },
    { tool: 'towel', wipes: 'drops', cells: 90 },
    { tool: 'sponge', paints: 'wax', cells: 90 },
  ];
  const parts = [layer('mud'), layer('drops', [0, 200]), layer('wax')];
  const map = openCourse({ course, parts, tools: { sponge: {}, towel: {} }, rules });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'sponge'), ...allOver([0, 0], size));
  use(tool(map, 'sponge'), ...allOver([0, 0], size));
  use(tool(map, 'towel'), [480, -100]);
  use(tool(map, 'sponge'), ...allOver([0, 0], size));
  expect([map.currentStep, heard.length]).toEqual([1, 0]);
  use(tool(map, 'towel'), [0, 200], [2, 200]);
  use(tool(map, 'sponge'), ...allOver([0, 0], size));
  expect([map.currentStep, heard.length]).toEqual([1, 1]);
});

it('forgives a little work before its turn, but no tool that comes back when another one is at work', () => {
  const course = [
    { tool: 'hose', wipes: 'mud', cells: 90 },
    { tool: 'knife', wipes: 'horn', cells: 90 },
  ];
  const parts = [layer('mud'), layer('horn')];
  const map = openCourse({ course, parts, tools: { hose: {}, knife: {} }, rules: { ...rules, misuse: 'worked' } });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'knife'), [95, 45], [95, 60]);
  expect(heard.length).toBe(0);
  use(tool(map, 'knife'), ...allOver([0, 0], size));
  expect(heard.length).toBe(1);
  use(tool(map, 'hose'), ...allOver([0, 0], size));
  expect([map.currentStep, heard.length]).toEqual([1, 1]);
  use(tool(map, 'hose'), [400, 300]);
  use(tool(map, 'knife'), [95, 45]);
  expect(heard.length).toBe(1);
  use(tool(map, 'hose'), [0, 0], [20, 0]);
  expect(heard.length).toBe(2);
});

it('minds the next tool as long as one can see that something is left for the one before', () => {
  const course = [
    { tool: 'glue', paints: 'seam', cells: 90 },
    { tool: 'brush', paints: 'paint', cells: 90 },
  ];
  const map = openCourse({ course, parts: [layer('seam'), layer('paint')], tools: { glue: {}, brush: {} }, rules });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'glue'), ...allOver([0, 0], size).slice(0, 11));
  use(tool(map, 'brush'), [0, 0], [40, 0]);
  expect([map.currentStep, heard.length]).toEqual([0, 1]);
});

it('counts what is done early when its turn comes, and what was taken back not at all', () => {
  const course = [
    { placed: 'drawer', times: 2 },
    { tool: 'scraper', wipes: 'ice', cells: 90, early: () => true },
    { tool: 'towel', wipes: 'dust', cells: 90 },
  ] as const;
  const parts = [layer('ice'), layer('dust', [0, 200])];
  const map = openCourse({ course, parts, tools: { scraper: {}, towel: {} }, rules: { ...rules, misuse: 'moved' } });
  const heard = listen('ERROR_GAME_OVER');
  const tell = (isAdd: boolean) => map.onChangeItemNum({ isAdd, uuid: map.node.uuid, node: { name: 'drawer' } as never });
  use(tool(map, 'towel'), [0, 300]);
  expect(heard.length).toBe(1);
  use(tool(map, 'scraper'), ...allOver([0, 0], size));
  use(tool(map, 'scraper'), ...allOver([0, 0], size));
  expect([map.currentStep, heard.length]).toEqual([0, 1]);
  [true, false, true].forEach(tell);
  expect(map.currentStep).toBe(0);
  tell(true);
  expect(map.currentStep).toBe(2);
});

it('lets a tool be due in one course while it is wrong in the other', () => {
  const spot = (name: string, x: number) => node(name, { at: [x, 0], size: [40, 40] });
  const course = [
    {
      together: [
        [
          { tool: 'towel', wipes: 'nose', cells: 90 },
          { tool: 'needle', touches: 'blackhead' },
        ],
        [{ tool: 'needle', touches: 'pimple' }],
      ],
    },
  ];
  const parts = [layer('nose', [0, 200]), spot('blackhead', -150), spot('blackhead', -100), spot('pimple', 150)];
  const map = openCourse({ course, parts, tools: { towel: {}, needle: {} }, rules: { ...rules, used: [0.5, 0.5] } });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'needle'), [150, 0], [300, 300]);
  expect([map.currentStep, heard.length]).toEqual([1, 0]);
  use(tool(map, 'needle'), [-150, 0]);
  expect([map.currentStep, heard.length]).toEqual([1, 1]);
  use(tool(map, 'towel'), ...allOver([0, 200], size));
  use(tool(map, 'needle'), [-150, 0], [-100, 0]);
  expect(map.isSettled).toBe(true);
});

it('minds where a thing is laid, not where it is held', () => {
  const place = (name: string, x: number) => node(name, { at: [x, 0], size: [40, 40] });
  const course = [
    { tool: 'net', touches: 'bed' },
    { tool: 'cover', touches: 'quilt' },
  ];
  const map = openCourse({ course, parts: [place('bed', -150), place('quilt', 150)], tools: { net: {}, cover: { misuse: 'laid' } } });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'cover'), [150, 0], [300, 300]);
  expect(heard.length).toBe(0);
  use(tool(map, 'cover'), [150, 0]);
  expect(heard.length).toBe(1);
});

it('lets a tool work where it comes back to after the courses that run beside each other', () => {
  const again = { tool: 'brush', wipes: 'dirt', cells: 90 };
  const map = openCourse({ course: [{ together: [[again]] }, again], parts: [layer('dirt')], tools: { brush: {} }, rules });
  const heard = listen('ERROR_GAME_OVER');
  use(tool(map, 'brush'), ...allOver([0, 0], size));
  expect([map.currentStep, heard.length]).toEqual([1, 0]);
});

it('loosens with every stroke, and takes off with the last', () => {
  const course = [{ tool: 'spade', touches: ['clod', 'sod'], strokes: 2, pace: 0.1 }];
  const parts = [node('clod', { at: [-100, 0], size: [40, 40] }), node('sod', { at: [100, 0], size: [40, 40] })];
  const map = openCourse({ course, parts, tools: { spade: {} } });
  const [clod, sod] = [map.roleNode.need('clod'), map.roleNode.need('sod')];
  const spade = map.showItemNode.need('spade');
  const strike = (x: number) => {
    pass(0.2);
    use(spade, [x, 0]);
  };
  strike(-100);
  strike(100);
  strike(100);
  expect([clod.active, sod.active, map.isSettled]).toEqual([true, false, false]);
  strike(-100);
  expect(map.isSettled).toBe(true);
});

it('waits for the last of several things that run by themselves', () => {
  const spots = [-60, 60].map((x) => node('crab', { at: [x, 0], size: [40, 40] }));
  const map = openCourse({ course: [{ tool: 'scissors', touches: 'crab', does: () => 1 }], parts: spots, tools: { scissors: {} } });
  use(tool(map, 'scissors'), [-60, 0]);
  pass(0.7);
  use(tool(map, 'scissors'), [60, 0]);
  pass(0.5);
  expect([map.isWaiting, map.isSettled]).toEqual([true, false]);
  pass(0.6);
  expect(map.isSettled).toBe(true);
});

it('leaves a heavy tool where it was let go, and never out of reach', () => {
  const map = openCourse({ course: [{ tool: 'seal', at: 'paper' }], parts: [layer('paper')], tools: { seal: { staysPut: true } } });
  const seal = tool(map, 'seal');
  use(seal, [300, 200]);
  expect([seal.x, seal.y]).toEqual([300, 200]);
  use(seal, [900, 200]);
  expect(seal.worldPosition.x).toBeLessThan(screen.width);
});

it('is won before its last thing has run by itself', () => {
  const course = [{ tool: 'pump', touches: 'tank', does: (_: unknown, __: unknown, map: courseMap) => map.endAfter(1) }];
  const map = openCourse({ course, parts: [node('tank', { size: [40, 40] })], tools: { pump: {} } });
  use(tool(map, 'pump'), [0, 0]);
  expect([map.isSettled, Lite.myGame.isLevelOver]).toEqual([true, false]);
  pass(1.1);
  expect(Lite.myGame.isLevelOver).toBe(true);
});

it('shows the next tool to whoever has erred or hesitates', () => {
  const course = [{ tool: 'soap', paints: 'foam', cells: 90 }];
  const map = openCourse({ course, parts: [layer('foam')], tools: { soap: {} }, rules });
  const isLit = () => tool(map, 'soap').need('due').active;
  touches.press(1, { x: 5, y: 5 });
  touches.lift(1, { x: 5, y: 5 });
  pass(1);
  expect(isLit()).toBe(false);
  map.onErrorGameOver();
  pass(0.5);
  expect(isLit()).toBe(true);
});

it('lets a tool lie in its light only when it is home', () => {
  const map = openCourse({
    course: [{ tool: 'brush', wipes: 'dirt' }],
    parts: [layer('dirt')],
    tools: { brush: {} },
    rules: { ...rules, lit: true },
  });
  const brush = tool(map, 'brush');
  const isLit = () => brush.need('due').active;
  pass(0.4);
  touches.press(1, brush.worldPosition);
  pass(0.15);
  touches.lift(1, brush.worldPosition);
  pass(0.2);
  expect(isLit()).toBe(false);
  pass(0.2);
  expect(isLit()).toBe(true);
});

it('moves a tool in the hand that has just lain in the light', () => {
  const tools = { brush: { moves: to(1, { angle: 90 }) } };
  const map = openCourse({ course: [{ tool: 'brush', wipes: 'dirt' }], parts: [layer('dirt')], tools, rules: { ...rules, lit: true } });
  const brush = tool(map, 'brush');
  touches.press(1, brush.worldPosition);
  pass(0.5);
  expect(brush.need('look').angle).toBeCloseTo(45, 0);
  touches.lift(1, brush.worldPosition);
});

it('brings back a thing on which something is left to do', () => {
  const course = [
    {
      together: [
        [
          { tool: 'towel', wipes: 'dust', cells: 90 },
          { on: 'cellar', done: 'locked' },
        ],
        [{ on: 'roleNode', tool: 'needle', touches: 'spot' }],
      ],
    },
  ] as const;
  const parts = [layer('dust'), node('spot', { at: [0, 200], size: [40, 40] })];
  const map = openCourse({ course, parts, tools: { towel: {}, needle: {} }, rules, beside: [node('cellar', {}, [node('wine')])] });
  const house = map.roleNode;
  use(tool(map, 'towel'), ...allOver([0, 0], size));
  expect(map.roleNode.name).toBe('cellar');
  map.finish('locked');
  expect([map.roleNode, map.isSettled]).toEqual([house, false]);
  pass(2);
  use(tool(map, 'needle'), [0, 200]);
  expect(map.isSettled).toBe(true);
});
