import { expect, it } from 'vitest';
import { Progress } from './progress';
import type { Course } from './step';

const names = (steps: readonly { tool?: string }[]) => steps.map(({ tool }) => tool);

it('goes on step by step, also where one step stands in the course twice', () => {
  const rinse = { tool: 'hose' };
  const progress = new Progress([{ tool: 'soap' }, rinse, { tool: 'brush', times: 2 }, rinse]);
  const heard: unknown[] = [];
  while (progress.due[0]) {
    heard.push(progress.due[0].tool);
    progress.count(progress.due[0]);
  }
  expect(heard).toEqual(['soap', 'hose', 'brush', 'brush', 'hose']);
  expect(progress.done).toBe(4);
});

it('keeps what comes before its turn, and lets go of what is taken back', () => {
  const progress = new Progress([{ tool: 'screwdriver' }, { done: 'opened', times: 2 }, { tool: 'brush' }]);
  const [screws, parts] = progress.steps;
  progress.count(parts!);
  progress.count(parts!);
  progress.count(parts!, -1);
  expect(names(progress.count(screws!))).toEqual(['screwdriver']);
  expect(progress.due).toEqual([parts]);
  expect(progress.count(parts!)).toEqual([parts]);
  expect(names(progress.due)).toEqual(['brush']);
});

it('has a step of every course due that runs beside others, and goes on when all are done', () => {
  const course: Course = [{ tool: 'towel' }, { together: [[{ tool: 'needle' }, { tool: 'swab' }], [{ tool: 'file' }]] }, { tool: 'cream' }];
  const progress = new Progress(course);
  progress.count(progress.due[0]!);
  expect(names(progress.due)).toEqual(['needle', 'file']);
  progress.count(progress.due[1]!);
  expect(names(progress.due)).toEqual(['needle']);
  progress.count(progress.due[0]!);
  progress.count(progress.due[0]!);
  expect(names(progress.due)).toEqual(['cream']);
});
