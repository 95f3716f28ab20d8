import { expect, it } from 'vitest';
import { node } from '../../../engine';
import { openCourse } from '../../gameform/course/little-course';
import { pass } from '../../gameform/storage/little-level';
import { SlenderTool } from './slender-tool';

it('shines only when it may touch the nose on its way to the pimple', () => {
  const nose = ['towel', 'needle'].map((tool) => ({ tool, done: `nose ${tool}` }));
  const pimple = ['needle', 'loop'].map((tool) => ({ tool, done: `pimple ${tool}` }));
  const map = openCourse({
    course: [{ together: [nose, pimple] }],
    parts: [node('spot')],
    tools: { towel: {}, needle: { is: SlenderTool }, loop: { is: SlenderTool } },
    rules: { lit: true },
  });
  const lit = (): string[] => {
    pass(0.5);
    return map.showItemNode.children.filter((tool) => tool.child('due')?.active).map(({ name }) => name);
  };
  expect(lit()).toEqual(['towel']);
  map.finish('nose towel');
  expect(lit()).toEqual(['needle']);
  map.finish('pimple needle');
  expect(lit()).toEqual(['needle']);
  map.finish('nose needle');
  expect(lit()).toEqual(['loop']);
});
