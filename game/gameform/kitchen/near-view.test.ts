import { expect, it } from 'vitest';
import { Node, scenes, touches } from '../../../engine';
import { publishLite } from '../../core/lite';
import type { gameEntry } from '../../core/game-entry';
import { NearView } from './near-view';

it('stays near until a finger comes down elsewhere, and can be fetched again', () => {
  publishLite({ audio: null } as unknown as gameEntry);
  touches.setRoot(scenes.root);
  const [level, card] = [new Node('level'), new Node('card')];
  level.setSize(2000, 2000);
  card.setSize(300, 200);
  Object.assign(card, { x: 200, y: 500, scale: 0.5 });
  scenes.root.addChild(level);
  level.addChild(card);
  Object.assign(card.addComponent(NearView), { level, near: { x: 200, y: 400 }, size: 1.2 });
  const tap = (x: number, y: number): number[] => {
    touches.press(1, { x, y });
    touches.lift(1, { x, y });
    return [card.y, card.scale];
  };
  expect([tap(200, 500), tap(60, 300), tap(600, 300), tap(200, 500)]).toEqual([
    [400, 1.2],
    [400, 1.2],
    [500, 0.5],
    [400, 1.2],
  ]);
});
