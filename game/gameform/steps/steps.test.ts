import { Texture } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { advance, frames, instantiate, node, picture, prefab, scenes, SpriteFrame, touches, type Node, type Point } from '../../../engine';
import config from '../../resources/data/cfg.json';
import { publishLite } from '../../core/lite';
import { SheetManager, type SheetFile } from '../../sheets/sheet-manager';
import { ticket, tool } from '../tools/scene';
import { levelItemDoop } from './item-doop';
import { pair } from './pair';
import { stepItems } from './step-item';
import { levelStepMap } from './step-map';
import { StepPut, type StepPutRow } from './step-put';
import { StepTool, type StepToolRow } from './step-tool';

const puts: Record<string, StepPutRow> = { bottle: { drips: true }, pads: {} };
/** Measured by cells: pixels need a screen. */
const tools: Record<string, StepToolRow> = { brush: { picks: true, goal: { cells: 90 } } };

/** Drops are rubbed in, pads are put on, two colours are painted, and a band comes off. */
class Face extends levelStepMap {
  protected override readonly steps = [
    { tool: 'bottle', puts: 'drop' },
    { works: 'cream' },
    { tool: 'pads', puts: 'pad', times: 2 },
    { tool: 'brush', works: ['colour1', 'colour2'] },
  ];
  protected override readonly putItem = stepItems(puts, StepPut);
  protected override readonly layerTool = stepItems(tools, StepTool);
  protected override readonly togetherUntil = 3;
  protected override readonly drops = ['drop'];
  protected override readonly entering = { 4: () => this.band.addComponent(levelItemDoop).setData({ uuid: this.node.uuid }) };
  band!: Node;
  ending: boolean | null = null;

  override onGameOver(isWin: boolean): void {
    this.ending = isWin;
  }
}

const layer = (name: string, y: number) => ticket(name, { at: [0, y], size: [160, 160] }, []);
const place = (name: string, x: number, y = 0) => node(name, { at: [x, y], size: [60, 60], hidden: true });
const scene = prefab(
  'level',
  Face,
  { view: '#view', showItemNode: '#view', tools: '#tools', boxNode: '#boxes', roleNode: '#face', band: '#band' },
  [
    node('view', { id: 'view' }, [
      node('face', { id: 'face' }, [
        node('band', { id: 'band', size: [160, 160] }),
        place('drop', -50),
        place('drop', 50),
        place('pad', -100, 300),
        place('pad', 100, 300),
        layer('colour1', -200),
        layer('colour2', -400),
        layer('cream', 0),
      ]),
      node('boxes', { id: 'boxes' }, [
        node('brush', { at: [400, 400] }, [node('1', { size: [50, 50] }), node('2', { at: [0, 100], size: [50, 50] })]),
      ]),
      node('tools', { id: 'tools' }, [
        tool('bottle', { at: [500, 0], size: [60, 60], tip: [0, 0] }),
        pair('pads', 'pad', { at: [600, 0], size: [60, 60], small: 1 }),
        tool('brush', { at: [700, 0], size: [60, 60], tip: [0, 0] }, [picture('logo', { shows: 'brush', hidden: true })]),
      ]),
    ]),
  ],
);

for (const name of ['toolSpotChosen', 'ring', 'glow', 'bottle', 'pad', 'brush', 'texture/brush头1', 'texture/brush头2'])
  frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));

let map: Face;
const find = (name: string): Node => map.node.find(name)!;
const pass = (seconds: number) => {
  for (let time = 0; time < seconds; time += 1 / 60) advance(1 / 60);
};

/** Each point is where the tool's tip goes. */
function use(name: string, ...points: (readonly [x: number, y: number])[]): void {
  const held = map.tools.child(name) ?? find(name);
  const tip = held.child('trigger')?.position ?? { x: 0, y: 0 };
  const route = points.map(([x, y]): Point => ({ x: x - tip.x, y: y - tip.y }));
  touches.press(1, held.worldPosition);
  for (const point of route) touches.move(1, point);
  touches.lift(1, route.at(-1) ?? held.worldPosition);
  pass(0.5);
}

/** From edge to edge over a layer at this height. */
const allOver = (middle: number) =>
  [-60, -20, 20, 60].flatMap(
    (row) =>
      [
        [-90, middle + row],
        [90, middle + row],
        [91, middle + row],
      ] as const,
  );

beforeEach(() => {
  SheetManager.use(config as unknown as SheetFile);
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  const entity = { showEntity: () => null, hideAllEntity: () => {} };
  publishLite({
    myGame: { currentLevelId: 76, isLevelOver: false, view_scale: 1 },
    data: { getIsCatMoodMax: () => true },
    ui: { getUIForm: () => null },
    audio: null,
    entity,
  } as never);
  const root = instantiate(scene);
  scenes.root.addChild(root);
  map = root.getComponent(Face)!;
  for (const part of find('face').children) part.pixelsLen = 1;
  map.willShow({});
  map.onShow({});
  pass(1.2);
  map.view.y = 0;
});

it('goes through its table, and only by what is due', () => {
  use('bottle', [-50, 0]);
  expect(map.step).toBe(0);
  use('bottle', [50, 0]);
  use('bottle', [50, 0]);
  expect(map.step).toBe(1);

  use('cream', [-50, 0], ...allOver(0));
  expect(map.step).toBe(2);
  expect(find('drop').active).toBe(false);

  use('pads', [-100, 300]);
  use('pads', [-100, 300]);
  expect([map.step, map.putStepObj['pads']!.curStep]).toEqual([2, 1]);
  use('pads', [100, 300]);
  expect([map.step, map.errorStep, find('pads').active, find('tools/brush').active]).toEqual([3, 0, false, true]);

  // Only the layer of the colour on the brush is painted, and the first one waits.
  use('brush', [400, 500], ...allOver(-200), ...allOver(-400));
  expect([find('colour1').isOver, find('colour2').isOver, map.step]).toEqual([undefined, true, 3]);
  use('brush', [400, 400], ...allOver(-200));
  expect(map.step).toBe(4);

  // The cream, which lies over it, lets the finger through.
  use('band');
  use('band');
  expect([map.ending, map.itemNumCur, map.errorStep]).toEqual([true, 1, 0]);
});

it.each<[what: string, tool: string, step: number, at: readonly [number, number]]>([
  ['a piece over its place', 'pads', 0, [100, 300]],
  ['a bottle over an empty place', 'bottle', 2, [50, 0]],
  ['a brush over its layer', 'brush', 2, [0, -200]],
  ['a brush without a colour', 'brush', 3, [0, -200]],
])('counts %s as one wrong action when it is not its turn', (_what, name, step, at) => {
  map.step = step;
  map.tools.child(name)!.active = true;
  use(name, [at[0] + 10, at[1]], at, at);
  expect([map.errorStep, map.step, find('pad').active]).toEqual([1, step, false]);
});
