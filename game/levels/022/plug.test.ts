import { expect, it } from 'vitest';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { openScene, pass } from '../../gameform/storage/little-level';
import { GlassDoor } from './door';
import { plugItemNode22 } from './goods';
import { levelMap22 } from './map';
import { level22 } from './scene';

/** A packed cabinet, and whether each of its plug-ins wins or loses. */
function open() {
  const map = openScene(level22, levelMap22, 22);
  map.willShow({});
  map.onShow();
  pass(1.1);
  map.itemNumCur = map.itemNumTotal;
  let result: boolean | null = null;
  events.on(FrameworkEvent.GAME_LEVEL_END, map, (isWin) => (result = isWin));
  const [door] = map.doors.map((node) => node.getComponent(GlassDoor)!);
  const plug = (isAdd: boolean): void =>
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd, uuid: map.node.uuid, ...(isAdd && { isPlug: true }) });
  return { map, door: door!, plug, result: () => result };
}

it('hums once everything is in and its doors are shut, even while one still swings', () => {
  const { door, plug, result } = open();
  door.turn();
  pass(0.6);
  door.turn();
  plug(true);
  expect(result()).toBe(true);
});

it.each([
  ['a door stands open', true, 0],
  ['something is missing', false, 1],
])('blows its fuse when %s', (_, opens, missing) => {
  const { map, door, result } = open();
  map.itemNumCur -= missing;
  if (opens) door.turn();
  const push = () => map.node.findComponent(plugItemNode22)!['settleIn'](map.plugNode.need('插头2'));
  push();
  pass(1.1);
  expect(result()).toBe(false);
});

it('forgives a plug that is pulled out and comes back in time', () => {
  const { door, plug, result } = open();
  door.turn();
  plug(true);
  pass(0.3);
  door.turn();
  plug(false);
  plug(true);
  pass(1.1);
  expect(result()).toBe(true);
});
