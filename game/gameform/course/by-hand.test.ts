import { expect, it } from 'vitest';
import { node, screen, touches, type Node } from '../../../engine';
import { comesOff } from '../items/comes-off';
import { isAtRest } from '../items/pose';
import { drag, pass } from '../storage/little-level';
import { listen, openCourse, use } from './little-course';

const box = (name: string, x: number, hidden = false) => node(name, { at: [x, 0], size: [50, 50], hidden });
const tapOn = (thing: { worldPosition: { x: number; y: number } }): void => {
  touches.press(1, thing.worldPosition);
  touches.lift(1, thing.worldPosition);
  pass(0.4);
};

it('opens a lid, takes crumbs away and puts jewels in their places', () => {
  const beside = [
    node('slots', {}, [box('ruby', -100, true), box('pearl', 100, true)]),
    node('jewels', { hidden: true }, [
      node('ruby', { at: [100, -250], size: [40, 40] }),
      node('pearl', { at: [-100, -250], size: [40, 40] }),
    ]),
  ];
  const course = [
    { taps: 'lid', strict: true, does: () => 1 },
    { off: 'crumb' },
    { things: 'jewels', onto: 'slots', as: { swaps: true, goesHome: false } },
  ];
  const map = openCourse({ course, parts: [box('lid', -150), box('crumb', 0), box('crumb', 100)], tools: {}, beside });
  const heard = listen('ERROR_GAME_OVER');
  const [lid, crumb, other] = map.roleNode.children as [never, never, never];
  drag(crumb, [0, 200]);
  expect(map.currentStep).toBe(0);
  // Two taps are one, and it takes its time.
  tapOn(lid);
  tapOn(lid);
  expect(map.currentStep).toBe(0);
  pass(0.4);
  expect(map.currentStep).toBe(1);
  // A plug that is pulled out again belongs to no step.
  map.onChangeItemNum({ isAdd: false, uuid: map.node.uuid, node: lid });
  drag(crumb, [0, 200]);
  drag(other, [100, 200]);
  while (map.currentStep < 2) pass(0.05);
  pass(0.25);
  const [ruby, pearl] = map.view.need('jewels').children as [Node, Node];
  // Taken and laid down while the others still come in, it would be carried off with them.
  drag(ruby, [0, 200]);
  expect([ruby.x, ruby.y]).toEqual([100, -250]);
  pass(0.5);
  drag(ruby, [-100, 0]);
  drag(pearl, [0, 200]);
  pass(0.5);
  expect(map.isSettled).toBe(false);
  drag(pearl, [100, 0]);
  expect([map.isSettled, map.view.need('slots/ruby').active, heard]).toEqual([true, true, []]);
});

it('lets a thing shake its head when it is let go beside its place', () => {
  const beside = [
    node('slots', {}, [box('shoe', -150, true)]),
    node('shelf', { size: [400, 100] }),
    node('shoes', {}, [node('shoe', { at: [0, -250], size: [40, 40] })]),
  ];
  const course = [{ things: 'shoes', onto: 'slots', area: 'shelf', as: { goesHome: false } }];
  const map = openCourse({ course, parts: [], tools: {}, beside });
  const shoe = map.view.need('shoes/shoe');
  // It has hopped, too: it is due.
  pass(1);
  for (const [place, shakes] of [
    [[0, 200], false],
    [[100, 0], true],
  ] as const) {
    drag(shoe, place);
    // By then it has come to rest.
    pass(0.4);
    expect(isAtRest(shoe)).toBe(!shakes);
  }
});

it('leaves a cover where it was let go too early, and counts its whole way', () => {
  const cover = node('cover', { size: [50, 50], with: [comesOff({ way: 90, rests: true })] });
  const map = openCourse({ course: [{ off: 'cover' }], parts: [cover], tools: {} });
  const lying = map.roleNode.need('cover');
  drag(lying, [60, 0]);
  expect([map.isSettled, lying.x]).toEqual([false, 60]);
  drag(lying, [20, 0]);
  expect([map.isSettled, lying.x]).toEqual([false, 20]);
  drag(lying, [95, 0]);
  expect(map.isSettled).toBe(true);
});

it('takes a switch that is pressed too early for a mistake, and a thing that is put away too early', () => {
  const course = [
    { tool: 'cloth', touches: 'spot' },
    { taps: 'stove', strict: true, once: true },
    { things: 'pots', onto: 'shelf', strict: true },
  ];
  const beside = [node('shelf', {}, [box('pot', -150)]), node('pots', {}, [node('pot', { at: [200, 0], size: [40, 40] })])];
  const map = openCourse({ course, parts: [box('spot', 0), box('stove', 150)], tools: { cloth: {} }, beside });
  const pot = map.view.need('pots/pot');
  // On the stove, but hardly beside the pot.
  const { x, y } = pot.worldPosition;
  touches.press(1, { x: x - 30, y }, 12);
  touches.lift(1, { x: x - 30, y });
  pass(0.5);
  expect(map.errorStep).toBe(0);
  tapOn(map.roleNode.need('stove'));
  expect([map.errorStep, map.currentStep]).toEqual([1, 0]);
  use(map.showItemNode.need('cloth'), [0, 0]);
  map.errorStep = 0;
  drag(pot, [0, 250]);
  expect(map.errorStep).toBe(0);
  pass(0.5);
  drag(pot, [-150, 0]);
  expect(map.errorStep).toBe(1);
  pass(0.5);
  tapOn(map.roleNode.need('stove'));
  pass(0.6);
  tapOn(map.roleNode.need('stove'));
  expect(map.errorStep).toBe(2);
  drag(pot, [-150, 0]);
  expect(map.isSettled).toBe(true);
});

it('leaves nothing on the floor of a lost level that was still to be put away', () => {
  const course = [{ things: 'clean', onto: 'roleNode' }];
  const map = openCourse({ course, parts: [box('sock', 0)], tools: {}, beside: [node('clean', {}, [box('sock', -300)])] });
  map.onGameOver(false);
  pass(0.9);
  expect(map.view.need('clean/sock').x).toBeLessThan(-screen.width);
});
