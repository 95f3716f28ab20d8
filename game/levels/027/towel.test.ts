import { expect, it, vi } from 'vitest';
import { openScene, pass, press } from '../../gameform/storage/little-level';
import { levelMap27 } from './map';
import { level27 } from './scene';
import { level27TicketItem } from './towel';

// There are no pictures here, and each would be missed.
vi.spyOn(console, 'warn').mockImplementation(() => {});

it('shows what is left to wipe, also to whoever takes it while it calls', () => {
  const map = openScene(level27, levelMap27, 27);
  map.willShow({});
  map.onShow();
  pass(2.1);
  const towel = map.node.findComponent(level27TicketItem)!;
  towel.node.setSize(60, 60);
  const rings = (): number => map.ticketNode.children.filter(({ name }) => name === 'aim').length;
  towel.callBack();
  const called = rings();
  press(towel.node);
  expect([called, rings()]).toEqual([3, 3]);
});
