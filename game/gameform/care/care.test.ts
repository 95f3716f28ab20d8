import { Texture } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { advance, frames, instantiate, node, Node, prefab, scenes, SpriteFrame, touches, type NodeSpec } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { publishLite } from '../../core/lite';
import { startAfresh } from '../tools/layer';
import { ticket, tool } from '../tools/scene';
import { toolsByName } from '../tools/tools-by-name';
import { PrickTool, SqueezeTool } from './skin-tools';
import { blackhead, pimple } from './spots';
import { TowelTool } from './towel-tool';
import { trackMap } from './track-map';
import type { TrackRow } from './track-tool';

const rows: Record<string, TrackRow> = {
  towel: { works: { 0: 'nose' }, guards: [['nose', 0.5]], clip: { name: 'steam' } },
  needle: {
    works: { 1: [], 10: [] },
    spots: { 1: '大黑头', 10: '痘痘' },
    guards: [
      ['大黑头', 0.5],
      ['痘痘', 0.25],
    ],
  },
  extractor: {
    works: { 2: [], 11: 'sore' },
    spots: { 1: '大黑头', 2: '大黑头' },
    guards: [
      ['nose', 0.5],
      ['痘痘', 0.5],
    ],
  },
};
const kinds = { towel: TowelTool, needle: PrickTool, extractor: SqueezeTool };
const names = Object.keys(kinds) as (keyof typeof kinds)[];

class Level extends trackMap {
  override readonly tracks = ['nose', 'chin'];
  override itemNumTotal = 99;
  protected readonly win = { result: 0 };
  protected readonly loss = { sweeps: [], towards: 'left' as const };
}
class Stage extends EntityLogic {}

const NOSE = { x: 0, y: 0 };
const CHIN = { x: 0, y: -300 };
const ASIDE = { x: 0, y: 400 };
const at = ({ x, y }: { x: number; y: number }) => [x, y] as const;
const sized = (spec: NodeSpec): NodeSpec => ({ ...spec, options: { ...spec.options, size: [100, 100] } });
const scene = prefab('stage', Stage, {}, [
  ticket('nose', { at: at(NOSE), size: [200, 100], wiped: true }, []),
  blackhead([-60, 0], 1),
  blackhead([60, 0], 1),
  sized(pimple(at(CHIN))),
  ...names.map((name, index) =>
    tool(name, { at: [500, index * 150], size: [60, 60], tip: [0, 0] }, name === 'towel' ? [node('anim')] : []),
  ),
]);
frames.add('l16', new SpriteFrame('aim', Texture.WHITE, 1, 1));
for (const name of ['toolSpotChosen', 'glow', 'opened', 'pore', 'rim', 'head', '痘痘', '油脂1', '油脂2', ...names])
  frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));

let level: Level;
let face: Node;
let heard: string[];

function pass(seconds: number): void {
  for (let frame = 0; frame < seconds * 60; frame++) advance(1 / 60);
}

function drag(name: string, ...points: { x: number; y: number }[]): void {
  touches.press(1, face.child(name)!.worldPosition);
  for (const point of points) touches.move(1, point);
  touches.lift(1, points.at(-1)!);
  pass(0.1);
}

const BLACKHEADS = [
  { x: -60, y: 0 },
  { x: 60, y: 0 },
];

beforeEach(() => {
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  const myGame = { isLevelOver: false, view_scale: 1, currentLevelId: 16, currentLevelMap: null as unknown };
  publishLite({ myGame, audio: null, entity: { showEntity: () => null } } as never);
  face = instantiate(scene);
  const view = new Node('view');
  scenes.root.addChild(face);
  scenes.root.addChild(view);
  level = new Node('level').addComponent(Level);
  Object.assign(level, { view, done: [0, 0] });
  myGame.currentLevelMap = level;
  startAfresh(face.child('nose')!, 20);
  for (const name of names)
    face
      .child(name)!
      .addComponent(toolsByName(rows, {}, kinds[name]))
      .setData({ roleNode: face, uuid: level.node.uuid });
  heard = [];
  events.offAll(names);
  events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, names, (count) => {
    heard.push(String(count['step']));
    level.onChangeItemNum(count);
  });
  events.on(FrameworkEvent.ERROR_GAME_OVER, names, () => heard.push('wrong'));
});

it('lets a tool be due on one track while it is wrong on the other', () => {
  drag('needle', CHIN, ASIDE);
  drag('needle', NOSE, BLACKHEADS[0]!, BLACKHEADS[1]!);
  expect([heard, level.openSteps]).toEqual([
    ['chin', 'wrong'],
    [0, 11],
  ]);
});

it('leaves a towel on the face, deaf to touches, until it has done its work', () => {
  drag('towel', NOSE);
  pass(2);
  drag('towel', ASIDE);
  expect([heard, face.child('towel')!.x]).toEqual([[], 0]);
  pass(2);
  expect([heard, face.child('towel')!.x]).toEqual([['nose'], 500]);
  drag('towel', NOSE);
  expect(heard).toEqual(['nose', 'wrong']);
});

it('presses out what is open while the rest waits for the needle, and counts at the end', () => {
  drag('towel', NOSE);
  pass(4.1);
  drag('needle', BLACKHEADS[0]!);
  drag('extractor', BLACKHEADS[0]!, BLACKHEADS[1]!);
  drag('needle', BLACKHEADS[0]!, BLACKHEADS[1]!);
  drag('extractor', ASIDE);
  expect(heard).toEqual(['nose', 'nose']);
  drag('extractor', BLACKHEADS[1]!);
  expect(heard).toEqual(['nose', 'nose', 'nose']);
});
