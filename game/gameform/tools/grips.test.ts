import { expect, it } from 'vitest';
import { props } from '../../../art/props';
import { grips } from './grips';

it.each(Object.entries(grips))('knows the size of %s as it is drawn', (name, { size }) => {
  const { width, height } = props[name]!;
  expect(size).toEqual([width, height]);
});
