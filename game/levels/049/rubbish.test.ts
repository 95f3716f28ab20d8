import { expect, it } from 'vitest';
import { box, drag, openLevel } from '../../gameform/storage/little-level';
import { level49PutItem } from './rubbish';

it('goes home when it is taken out before its time: the bin would bury it', () => {
  const map = openLevel({
    things: [box('crust', [-300, 0])],
    places: [],
    kinds: () => ({ crust: { item: level49PutItem } }),
  });
  const crust = map.showItemNode.child('crust')!;
  drag(crust, [200, 0]);
  expect(Math.round(crust.x)).toBe(-300);
});
