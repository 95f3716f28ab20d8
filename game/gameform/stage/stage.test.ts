import { Texture } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { advance, frames, instantiate, node, part, prefab, scenes, SpriteFrame, touches, type Node, type Point } from '../../../engine';
import { events } from '../../core/event/events';
import { publishLite } from '../../core/lite';
import { ticket, tool } from '../tools/scene';
import { toolsByName } from '../tools/tools-by-name';
import { levelStageMap } from './stage-map';
import { levelStageToolItem } from './stage-tool-item';
import { TearDown1 } from './tear-down';

/** Measured by cells: pixels need a screen. */
const goal = { cells: 90 };
const Tool = toolsByName(
  { scraper_1: { works: { 0: 'ice', 1: 'ice' }, goal }, towel_2: { works: { 2: 'dust' }, goal } },
  {},
  levelStageToolItem,
);

/** Ice is scraped off and a box taken out, in either order; then dust is wiped off. */
class Fridge extends levelStageMap {
  override readonly stepEvent = 'Next_Step_1';
  protected override readonly steps = { 2: () => this.lay('towel_2', 'scraper_1') };
  wrong = 0;

  override onErrorGameOver(): void {
    this.wrong += 1;
  }

  begin(): void {
    this.willShow({});
    this.countTo(1, 'TEAR_DOWN', () => this.nextStep());
    for (const layer of this.washItem.children) layer.pixelsLen = 1;
    this.workOn(this.washItem, { ice: 30, dust: 30 });
    this.equip(Tool);
  }
}

const layer = (name: string) => ticket(name, { size: [200, 100], wiped: true }, []);
const scene = prefab(
  'level',
  Fridge,
  { view: '#view', showItemNode: '#tools', washItem: '#wash', posListNode: '#places', areaNode: '#box', endNode: '#box' },
  [
    node('view', { id: 'view' }, [
      node('wash', { id: 'wash' }, [layer('dust'), layer('ice')]),
      node('places', { id: 'places' }, [node('place', { at: [500, 200] }), node('place', { at: [500, 0] })]),
      node('tools', { id: 'tools' }, [
        tool('scraper_1', { at: [500, 200], size: [60, 60], tip: [0, 0] }),
        tool('towel_2', { at: [500, 0], size: [60, 60], tip: [0, 0] }),
      ]),
      node('box', { id: 'box', at: [0, 300], size: [80, 80], with: [part(TearDown1)] }, [node('dirt')]),
    ]),
  ],
);

for (const name of ['toolSpotChosen', 'glow', 'scraper_1', 'towel_2']) frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));

let map: Fridge;
const find = (name: string): Node => map.node.find(name)!;
const pass = (seconds: number) => {
  for (let time = 0; time < seconds; time += 1 / 60) advance(1 / 60);
};
function drag(name: string, ...points: Point[]): void {
  touches.press(1, find(name).worldPosition);
  for (const point of points) touches.move(1, point);
  touches.lift(1, points.at(-1) ?? find(name).worldPosition);
  pass(0.1);
}
const everywhere = [-45, -15, 15, 45].flatMap((y) => [
  { x: -110, y },
  { x: 110, y },
  { x: 111, y },
]);

beforeEach(() => {
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  const entity = { showEntity: () => null, hideAllEntity: () => {} };
  publishLite({ myGame: { isLevelOver: false, view_scale: 1 }, audio: null, entity } as never);
  const root = instantiate(scene);
  scenes.root.addChild(root);
  map = root.getComponent(Fridge)!;
  map.begin();
});

it('counts a finished layer once, though its step waits for something else', () => {
  drag('scraper_1', ...everywhere);
  drag('scraper_1', ...everywhere);
  expect([map.curNextStep, map.wrong]).toEqual([1, 0]);
  events.send('TEAR_DOWN', {});
  expect(map.curNextStep).toBe(2);
});

it('waits for what was taken back, and hears no other level', () => {
  for (const report of [{ isAdd: false }, {}, { uuid: 'another' }]) events.send('TEAR_DOWN', report);
  expect(map.curNextStep).toBe(0);
  events.send('TEAR_DOWN', {});
  events.send('TEAR_DOWN', {});
  expect(map.curNextStep).toBe(1);
});

it('minds a tool that is moved out of its turn, but neither a tap nor the tool that has just worked', () => {
  drag('towel_2', { x: 505, y: 5 });
  expect(map.wrong).toBe(0);
  drag('towel_2', ...everywhere);
  expect(map.wrong).toBe(1);
  events.send('TEAR_DOWN', {});
  drag('scraper_1', ...everywhere);
  drag('scraper_1', ...everywhere);
  expect([map.curNextStep, map.wrong]).toEqual([2, 1]);
});

it('lays a tool that was just let go into its column of the tray', () => {
  events.send('TEAR_DOWN', {});
  drag('scraper_1', ...everywhere);
  expect(['scraper_1', 'towel_2'].map((name) => find(name).position)).toEqual([
    { x: 500, y: 0 },
    { x: 500, y: 200 },
  ]);
});

it('takes a part off with one tap, and puts it back where it was, clean', () => {
  const box = find('box');
  const { position } = box;
  drag('box');
  expect(map.curNextStep).toBe(0);
  box.getComponent(TearDown1)!.onTearDown();
  drag('box');
  drag('box');
  pass(1);
  expect([map.curNextStep, box.active]).toEqual([1, false]);
  box.getComponent(TearDown1)!.onInstall();
  pass(0.5);
  expect([box.active, box.position, box.scale, box.child('dirt')!.active]).toEqual([true, position, 1, false]);
});
