import { expect, it } from 'vitest';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { drag, letGo, moveTo, openScene, pass, press } from '../../gameform/storage/little-level';
import { levelMap65 } from './map';
import { drawOrders, jars, numberOf, SCRAPER, STIRRER, YOGURT } from './recipes';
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

it('minds beans that nobody has ordered, but not one scoop too many for a bowl that is on its way', () => {
  const map = open();
  Object.assign(map, { orderList: [0, 1, 2] });
  let mistakes = 0;
  events.on(FrameworkEvent.ERROR_GAME_OVER, map, () => (mistakes += 1));
  const { x, y } = map.view.toLocal(map.bowl.node.worldPosition);
  const bringRainbow = () => {
    drag(map.showItemNode.need('彩虹豆_10'), [x, y + 100]);
    pass(0.5);
    return mistakes;
  };
  map.bowl.isUse = true;
  expect(bringRainbow()).toBe(0);
  map.bowl.isUse = false;
  expect(bringRainbow()).toBe(1);
});

it('minds what was ordered as long as the rolls are missing, and sends it back', () => {
  const map = open();
  Object.assign(map, { orderList: [0, 1, 2] });
  let mistakes = 0;
  events.on(FrameworkEvent.ERROR_GAME_OVER, map, () => (mistakes += 1));
  const { x, y } = map.view.toLocal(map.bowl.node.worldPosition);
  const ordered = jars.find((jar) => map.orderData.includes(numberOf(jar)))!;
  drag(map.showItemNode.need(ordered), [x, y + 100]);
  pass(0.5);
  expect([mistakes, map.bowl.isUse]).toEqual([1, false]);
});
