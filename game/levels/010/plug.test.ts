import { expect, it, vi } from 'vitest';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { openScene, pass } from '../../gameform/storage/little-level';
import { levelMap10 } from './map';
import { level10 } from './scene';

// There are no pictures here, and each would be missed.
vi.spyOn(console, 'warn').mockImplementation(() => {});

it('bars the socket until the plug may go in', () => {
  const map = openScene(level10, levelMap10, 10);
  map.willShow({});
  map.onShow();
  pass(1.1);
  events.send(FrameworkEvent.SHOW_PLUG, true);
  map.itemNumCur = 5;
  const barred = [map.notYet.active];
  for (const isAdd of [true, true, false, true]) {
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd, uuid: map.node.uuid });
    barred.push(map.notYet.active);
  }
  expect(barred).toEqual([true, true, false, true, false]);
});
