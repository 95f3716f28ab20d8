import { expect, it } from 'vitest';
import { poseOf } from '../items/pose';
import { openLevel, pass } from '../storage/little-level';
import { node, screen } from '../../../engine';
import { Lite } from '../../core/lite';
import { tool, toolTray } from './scene';
import { changeTools } from './tool-change';
import { ToolTray } from './tool-tray';

it('has the next tool at once, while the used one still flies off', () => {
  const map = openLevel({ things: [toolTray([node('brush', { size: [90, 90] }), node('soap', { size: [90, 90] })])] });
  Lite.myGame.currentLevelMap = map;
  const tray = map.showItemNode.children[0]!.getComponent(ToolTray)!;
  const [brush, soap] = tray.all as [(typeof tray.all)[0], (typeof tray.all)[0]];
  tray.lay(['brush']);
  const place = brush.position;
  pass(1);
  const before = map.view.children.length;
  tray.lay(['soap']);
  expect([brush.active, soap.active, soap.position]).toEqual([false, true, place]);
  expect(map.view.children.length).toBe(before + 1);
  pass(1);
  expect(map.view.children.length).toBe(before);
});

it('keeps its places on itself while it grows', () => {
  const tools = ['brush', 'soap', 'towel', 'comb'];
  const map = openLevel({ things: [toolTray(tools.map((name) => node(name, { size: [90, 90] })))] });
  Lite.myGame.currentLevelMap = map;
  const holder = map.showItemNode.children[0]!;
  const tray = holder.getComponent(ToolTray)!;
  tray.lay(['brush']);
  pass(1);
  tray.lay(tools);
  const panel = holder.need('tray');
  const spots = holder.children.filter(({ name }) => name === 'spot');
  for (let frame = 0; frame < 20; frame++) {
    expect(spots.filter((spot) => !panel.holds(poseOf(spot)))).toEqual([]);
    pass(1 / 60);
  }
});

it('keeps the light of a tool to its place', () => {
  const tools = ['a', 'b', 'c', 'd', 'e', 'f'].map((name) => tool(name, { size: [130, 130], tip: [0, 0] }));
  const map = openLevel({ things: [toolTray(tools, { columns: 3, width: 122 })] });
  const tray = map.showItemNode.children[0]!.getComponent(ToolTray)!;
  const light = tray.all[0]!.need('due');
  light.setSize(112, 112);
  tray.lay(tools.map(({ name }) => name));
  light.active = true;
  expect(Math.round(light.width * light.scale)).toBe(122);
});

it.each([-300, 300])('throws what stands at %i in a scene over the nearer edge', (x) => {
  const map = openLevel({ things: [node('ladle', { at: [x, 0], size: [90, 90] })] });
  Lite.myGame.currentLevelMap = map;
  changeTools([map.view.find('ladle')!], [], true);
  const flying = map.view.children.at(-1)!;
  pass(0.26);
  expect(flying.x * Math.sign(x)).toBeGreaterThan(screen.width / 2);
});
