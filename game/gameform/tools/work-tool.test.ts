import { Texture } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { advance, frames, instantiate, Node, prefab, scenes, SpriteFrame, touches, type Point } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { publishLite } from '../../core/lite';
import { startAfresh } from './layer';
import { ticket, tool } from './scene';
import { toolsByName } from './tools-by-name';

class Stage extends EntityLogic {}
const level = { view: new Node(), currentStep: 0, isDecided: false, isSettled: false };
/** Measured by cells: pixels need a screen. */
const Tool = toolsByName({ brush: { works: { 0: 'dirt' }, goal: { cells: 90 }, clip: { name: 'rub' } }, soap: { works: { 1: 'dirt' } } });
const stage = prefab('stage', Stage, {}, [
  ticket('dirt', { at: [0, 0], size: [200, 100], wiped: true }, []),
  tool('brush', { at: [500, 0], size: [60, 60], tip: [0, 0] }),
  tool('soap', { at: [600, 0], size: [60, 60], tip: [0, 0] }),
]);

for (const name of ['toolSpotChosen', 'glow', 'brush', 'soap']) frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));

let heard: string[];
let loops: number;
let root: Node;

function drag(name: string, ...points: Point[]): void {
  touches.press(1, root.child(name)!.worldPosition);
  for (const point of points) touches.move(1, point);
  touches.lift(1, points.at(-1)!);
  advance(1 / 60);
}
const rows = [-45, -15, 15, 45].flatMap((y) => [
  { x: -110, y },
  { x: 110, y },
  { x: 111, y },
]);
const home = (name: string) => [root.child(name)!.x, root.child(name)!.parent === root];

beforeEach(() => {
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  Object.assign(level, { view: new Node('view'), currentStep: 0, isDecided: false });
  loops = 0;
  const audio = { playAudio: (_name: string, isLoop: boolean) => (isLoop ? (loops += 1) : undefined), stopSound: () => (loops -= 1) };
  publishLite({ myGame: { currentLevelMap: level, isLevelOver: false, view_scale: 1 }, audio } as never);
  root = instantiate(stage);
  scenes.root.addChild(root);
  scenes.root.addChild(level.view);
  startAfresh(root.child('dirt')!, 30);
  for (const name of ['brush', 'soap']) root.child(name)!.addComponent(Tool).setData({ roleNode: root, uuid: 'level' });
  heard = [];
  events.offAll(level);
  events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, level, ({ step }) => {
    heard.push(`step ${String(step)}`);
    level.currentStep += 1;
  });
  events.on(FrameworkEvent.ERROR_GAME_OVER, level, () => heard.push('wrong'));
});

it('reports its step once, when it is let go with enough done', () => {
  drag('brush', ...rows.slice(0, 6));
  expect(heard).toEqual([]);
  drag('brush', ...rows);
  expect(heard).toEqual(['step 0']);
  expect(home('brush')).toEqual([500, true]);
});

it('costs one wrong action a drag when it is not its turn, wherever the finger goes on', () => {
  drag('soap', ...rows);
  expect(heard).toEqual(['wrong']);
  expect(home('soap')).toEqual([600, true]);
});

it('goes home and falls silent when it is hidden in the hand, and does nothing in a decided level', () => {
  touches.press(1, root.child('brush')!.worldPosition);
  touches.move(1, { x: 0, y: 0 });
  expect(loops).toBe(1);
  level.view.active = false;
  expect([...home('brush'), loops]).toEqual([500, true, 0]);
  touches.lift(1, { x: 0, y: 0 });
  level.view.active = true;
  level.isDecided = true;
  drag('brush', ...rows);
  expect(heard).toEqual([]);
});
