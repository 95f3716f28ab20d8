import { expect, it } from 'vitest';
import { node, touches, type Place } from '../../../engine';
import { allOver, listen, openCourse, use, useSlowly } from '../course/little-course';
import { onScreen, pass } from '../storage/little-level';
import { ticket, tool } from './scene';

const layer = (name: string, y: number) => ticket(name, { at: [0, y], size: [160, 160] }, []);
const pot = (name: string, x: number) => node(name, { at: [x, 0], size: [60, 60] });
/** The tip lies nearly as far from the finger as one pot from the next. */
const brush = tool('brush', { at: [500, 200], size: [60, 60], tip: [-70, 0], tipSize: [30, 30] });

/** The first layer is red, the next one blue, and a wrong colour a mistake. */
function paintings() {
  const course = [
    { tool: 'brush', dips: 'red', paints: 'one', cells: 90 },
    { tool: 'brush', dips: 'blue', paints: 'two', cells: 90 },
  ];
  const parts = [layer('one', -300), layer('two', 300), pot('blue', 280), pot('red', 370)];
  const map = openCourse({ course, parts, tools: { brush: { needsColour: true } }, shapes: { brush }, rules: { brush: 50 } });
  const paint = (y: number) => use(map.showItemNode.need('brush'), ...allOver([70, y], [160, 160]));
  const dip = (...places: Place[]) => useSlowly(map.showItemNode.need('brush'), ...places);
  return { map, paint, dip, heard: listen('ERROR_GAME_OVER') };
}

it('takes the colour under the finger, though the tip touches the next one', () => {
  const { map, paint, dip, heard } = paintings();
  dip([372, 0]);
  paint(-300);
  expect([map.currentStep, heard.length]).toEqual([1, 0]);
});

it('takes the colour under the tip, though the finger touches the next one', () => {
  const { map, paint, dip, heard } = paintings();
  dip([445, 0]);
  paint(-300);
  dip([353, 8]);
  paint(300);
  expect([map.isSettled, heard.length]).toEqual([true, 0]);
});

it('keeps its colour while a slow thumb takes it past the next one', () => {
  const { map, heard } = paintings();
  const held = map.showItemNode.need('brush');
  touches.press(1, held.worldPosition);
  for (let x = 445; x > 70; x -= 12) {
    touches.move(1, onScreen([x, 0]));
    pass(1 / 60);
  }
  for (const place of allOver([70, -300], [160, 160])) touches.move(1, onScreen(place));
  touches.lift(1, onScreen([70, -300]));
  expect([map.currentStep, heard.length]).toEqual([1, 0]);
});

it('takes the next colour however quickly it comes by, once the last one is used up', () => {
  const { map, paint, dip, heard } = paintings();
  dip([445, 0]);
  paint(-300);
  use(map.showItemNode.need('brush'), [350, 0], ...allOver([70, 300], [160, 160]));
  expect([map.isSettled, heard.length]).toEqual([true, 0]);
});
