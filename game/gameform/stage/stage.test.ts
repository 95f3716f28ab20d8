import { expect, it } from 'vitest';
import { node, part } from '../../../engine';
import { openCourse, use } from '../course/little-course';
import { pass } from '../storage/little-level';
import { TearDown1 } from './tear-down';

it('takes a part off with one tap, and puts it back where it was, clean', () => {
  const box = node('box', { at: [0, 100], size: [80, 80], with: [part(TearDown1)] }, [node('dirt')]);
  const map = openCourse({ course: [{ event: 'TEAR_DOWN' }, { event: 'ON_INSTALL' }, {}], parts: [box], tools: {} });
  const thing = map.roleNode.need('box');
  const { position } = thing;
  use(thing);
  expect(map.currentStep).toBe(0);
  thing.getComponent(TearDown1)!.onTearDown();
  use(thing);
  use(thing);
  pass(1);
  expect([map.currentStep, thing.active]).toEqual([1, false]);
  thing.getComponent(TearDown1)!.onInstall();
  pass(0.5);
  expect([map.currentStep, thing.active, thing.position, thing.scale, thing.need('dirt').active]).toEqual([2, true, position, 1, false]);
});
