import { expect, it } from 'vitest';
import type { Node } from '../../../engine';
import { openCourse, use } from '../course/little-course';
import { pass } from '../storage/little-level';
import { cleaned, fitted, type Fitting } from './fittings';
import type { LoosePart } from './loose-part';
import { partsOf, strewn, type StrewnPart } from './strewn';

it('takes fittings off by tap and by pull, and puts them back clean, from the inside', () => {
  const fittings: readonly Fitting[] = [
    { name: 'wheel', shows: 'wheel', at: [0, 0], size: [60, 60], dirt: 'mud', waits: [-300, 0] },
    {
      name: 'screw',
      shows: 'screw',
      at: [100, 0],
      size: [30, 30],
      off: { by: 'tap', goes: 'turns' },
      waits: [-300, 100],
      after: ['wheel'],
    },
  ];
  const course = [{ off: ['wheel', 'screw'] }, { things: 'clean', onto: 'roleNode' }];
  const map = openCourse({ course, parts: fitted(fittings), tools: {}, beside: [cleaned('clean', fittings)] });
  const [wheel, screw] = map.roleNode.children as [Node, Node];
  use(screw);
  use(wheel, [20, 0], [100, 0]);
  pass(1.5);
  expect([map.currentStep, wheel.active, screw.active]).toEqual([1, false, false]);
  const [cleanWheel, cleanScrew] = map.view.need('clean').children as [Node, Node];
  use(cleanScrew, [100, 0]);
  pass(0.5);
  expect([screw.active, Math.round(cleanScrew.y)]).toEqual([false, 100]);
  use(cleanWheel, [0, 0]);
  use(cleanScrew, [100, 0]);
  expect([wheel.need('dirt').active, wheel.x, screw.angle, map.isSettled]).toEqual([false, 0, 0, true]);
});

it('sends a part back to its tray that lies where another one goes in', () => {
  const fittings: readonly Fitting[] = [
    { name: 'pipes', shows: 'pipes', at: [0, 0], size: [60, 60], waits: [-300, 0], small: 0.5 },
    { name: 'fan', shows: 'fan', at: [0, 0], size: [80, 80], waits: [-300, 100], small: 0.5, after: ['pipes'] },
  ];
  const course = [{ things: 'clean', onto: 'roleNode', as: { goesHome: false } }];
  const map = openCourse({ course, parts: fitted(fittings), tools: {}, beside: [cleaned('clean', fittings)] });
  pass(1.5);
  const clean = map.view.need('clean');
  const [pipes, fan] = [clean.need('pipes'), clean.need('fan')];
  use(fan, [0, 0]);
  expect([fan.x, fan.y, fan.scale]).toEqual([0, 0, 0.5]);
  use(pipes, [0, 0]);
  pass(0.5);
  expect([fan.x, fan.y, fan.scale]).toEqual([-300, 100, 0.5]);
});

it('sends a part back to its tray that is let go on one like it', () => {
  const screw = (x: number, y: number): Fitting => ({ name: 'screw', shows: 'screw', at: [x, 0], size: [60, 60], waits: [-300, y] });
  const fittings = [screw(0, 0), screw(300, 100)];
  const course = [{ things: 'clean', onto: 'roleNode', as: { goesHome: false } }];
  const map = openCourse({ course, parts: fitted(fittings), tools: {}, beside: [cleaned('clean', fittings)] });
  pass(1.5);
  const [first, second] = map.view.need('clean').children as [Node, Node];
  use(first, [0, 0]);
  use(second, [0, 0]);
  pass(0.5);
  expect([first.active, second.active, second.x, second.y]).toEqual([false, true, -300, 100]);
});

it('lets parts lie about and takes them back from there, each counted once', () => {
  // A box with a wheel in it, which a lid holds.
  const inner: StrewnPart = { name: 'wheel', shows: 'wheel', at: [40, 0], size: [60, 60], heldBy: ['lid'] };
  const rows: readonly StrewnPart[] = [
    { name: 'box', shows: 'box', at: [0, 0], size: [160, 160], after: ['wheel'], parts: [inner] },
    { name: 'lid', shows: 'lid', at: [0, -60], size: [40, 40], dirt: 'mud' },
  ];
  const course = [{ off: partsOf(rows) }, { done: 'washed' }, { things: 'parts', times: 3 }];
  const map = openCourse({ course, parts: strewn(rows), tools: {} });
  const [box, wheel, lid] = partsOf(rows).map((path) => map.roleNode.need(path)) as [Node, Node, Node];
  const isOut = () => [box, lid, wheel].map((part) => (part.tss as LoosePart).isOut);
  const next = () => map.byHand.next(map.dueHere[0]!);
  expect(next()).toEqual([box, lid]);

  // Held by the lid, it takes its box along.
  use(wheel, [-160, 0]);
  expect([box.x, ...isOut()]).toEqual([-200, true, false, false]);
  use(lid, [0, -75]);
  expect(isOut()[1]).toBe(false);
  use(lid, [0, -90]);
  expect(next()).toEqual([wheel]);
  use(wheel, [200, 200]);
  expect(map.currentStep).toBe(1);

  map.finish('washed');
  expect([lid.need('dirt').active, next().includes(box)]).toEqual([false, false]);
  use(lid, [0, -60]);
  use(box, [0, 0]);
  const place = map.roleNode.need('inPlace/box');
  expect([place.active, map.isSettled]).toEqual([false, false]);
  use(wheel, [50, 10]);
  // It lay there already, and follows by itself.
  pass(0.5);
  expect([place.active, box.active, map.isSettled]).toEqual([true, false, true]);
});

it('hides no part that can be taken under one that lies about', () => {
  const rows: readonly StrewnPart[] = [
    { name: 'board', shows: 'board', at: [0, 0], size: [20, 20], heldBy: ['tube'] },
    { name: 'tube', shows: 'tube', at: [0, 0], size: [120, 120], heldBy: ['front'] },
    { name: 'front', shows: 'front', at: [0, 0], size: [200, 200] },
  ];
  const map = openCourse({ course: [{ off: partsOf(rows) }, { done: 'washed' }], parts: strewn(rows), tools: {} });
  const holder = map.roleNode.need('parts');
  const pull = (name: string): string[] => {
    use(holder.need(name), [60, 0]);
    return holder.children.map((part) => part.name);
  };
  expect([pull('front'), pull('tube')]).toEqual([
    ['board', 'front', 'tube'],
    ['front', 'tube', 'board'],
  ]);
});
