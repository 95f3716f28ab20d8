import { expect, it, vi } from 'vitest';
import { node } from '../../../engine';
import { box, letGo, openLevel, pass, press } from '../../gameform/storage/little-level';
import { level35Item9 } from './hydrant';

it('keeps how far it was turned while nobody holds it, and opens once', () => {
  const map = openLevel({ things: [box('hydrant', [0, 0], [node('tap'), node('arrows')])], kinds: () => ({ hydrant: null }) });
  const hydrant = map.showItemNode.need('hydrant');
  const opened = vi.fn();
  Object.assign(hydrant.addComponent(level35Item9), { tap: hydrant.need('tap'), arrows: hydrant.need('arrows'), opened });
  const turn = (seconds: number): void => {
    press(hydrant);
    pass(seconds);
    letGo([0, 0]);
  };
  turn(0.8);
  pass(5);
  expect(opened).not.toHaveBeenCalled();
  turn(0.8);
  pass(5);
  expect(opened).toHaveBeenCalledOnce();
});
