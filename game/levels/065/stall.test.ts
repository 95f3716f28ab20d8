import { expect, it } from 'vitest';
import { letGo, moveTo, openScene, pass, press } from '../../gameform/storage/little-level';
import { levelMap65 } from './map';
import { drawOrders, SCRAPER, STIRRER, YOGURT } from './recipes';
import { level65 } from './scene';
import { level65PutItem1 } from './strip';

function open(): levelMap65 {
  const map = openScene(level65, levelMap65, 65);
  map.willShow({});
  map.onShow();
  pass(1.1);
  return map;
}

it('takes three different orders', () => {
  for (let times = 0; times < 50; times++) expect(new Set(drawOrders()).size).toBe(3);
});

it('minds what comes to the plate out of its turn, and what nobody has ordered', () => {
  const map = open();
  Object.assign(map, { orderList: [0, 1, 2] });
  const wrong = () => [YOGURT, '调料勺_1', '调料勺_2', '酒酿_6', STIRRER].filter((name) => map.isWrong(name));
  expect(wrong()).toEqual(['调料勺_1', '调料勺_2', '酒酿_6', STIRRER]);
  map.lastTool = YOGURT;
  map.finish(YOGURT);
  expect(wrong()).toEqual(['调料勺_2', STIRRER]);
});

it('rolls a strip with one stroke upwards, however quick, and hardly with one downwards', () => {
  const map = open();
  map.showScraper(true);
  const [first, second] = map.yogurtCubes.children.map((strip) => Object.assign(strip, { active: true }));
  const scraper = map.showItemNode.need(SCRAPER);
  const stroke = (x: number, from: number, to: number): void => {
    press(scraper);
    const { x: dx, y: dy } = scraper.need('trigger').position;
    for (const y of [from, to]) moveTo([x - dx, y - dy]);
    letGo([x - dx, to - dy]);
    pass(0.5);
  };
  const { x, y } = map.view.toLocal(first!.worldPosition);
  stroke(x, y - 130, y + 130);
  stroke(x + second!.x - first!.x, y + 130, y - 130);
  expect([first, second].map((strip) => strip!.getComponent(level65PutItem1)!.id)).toEqual([3, 1]);
});
