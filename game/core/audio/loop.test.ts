import { beforeEach, expect, it } from 'vitest';
import { Node, scenes } from '../../../engine';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import type { gameEntry } from '../game-entry';
import { publishLite } from '../lite';
import type { AudioModule } from './audio-module';
import { hush, loop, playOn } from './loop';

const heard = new Map<number, string>();
let node: Node;

beforeEach(() => {
  heard.clear();
  let id = 0;
  const playAudio = (clip: string) => (heard.set(++id, clip), id);
  const audio = { playAudio, stopSound: (one: number) => heard.delete(one) } as unknown as AudioModule;
  publishLite({ audio } as gameEntry);
  node = new Node('tap');
  scenes.root.addChild(node);
});

it('loops once however often it is asked for, beside other sounds of the node', () => {
  loop(node, '放水');
  loop(node, '放水');
  playOn(node, '滴');
  expect([...heard.values()]).toEqual(['放水', '滴']);
  hush(node, '放水');
  expect([...heard.values()]).toEqual(['滴']);
});

it.each([
  { end: 'its node sleeps', does: () => (node.active = false) },
  { end: 'the level ends', does: () => events.send(FrameworkEvent.GAME_LEVEL_END, false) },
  { end: 'the result comes', does: () => events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: true }) },
])('falls silent when $end', ({ does }) => {
  loop(node, '放水');
  does();
  expect(heard.size).toBe(0);
});
