import { beforeEach, expect, it, vi } from 'vitest';
import { Node, scenes, touches } from '../../../engine';
import type { gameEntry } from '../game-entry';
import { publishLite } from '../lite';
import { frames } from '../../../tests/frames';
import { UIScrollSelectNew, type ScrollReport } from './ui-scroll-select-new';

const { SCROLL_START, SCROLL_ING, SCROLL_END } = UIScrollSelectNew.EventTypeNew;

let reports: Pick<ScrollReport, 'type' | 'index' | 'nameIndex'>[] = [];

function wheelOf(count: number, options: Partial<UIScrollSelectNew> = {}): UIScrollSelectNew {
  const node = new Node('wheel');
  const content = new Node('content');
  content.setSize(200, 600);
  for (let i = 0; i < count; i++) content.addChild(new Node(`part${i}`));
  node.addChild(content);
  const wheel = node.addComponent(UIScrollSelectNew);
  const tell = ({ type, index, nameIndex }: ScrollReport) => reports.push({ type, index, nameIndex });
  Object.assign(wheel, { content, selectEvents: [tell], ...options });
  scenes.root.addChild(node);
  frames(1);
  reports = [];
  return wheel;
}

const heights = (wheel: UIScrollSelectNew) => wheel.childs.map((item) => item.y);

/** Pulls by `speed` units in each of `count` frames and lifts. */
function swipe(speed: number, count: number): void {
  touches.press(1, { x: 0, y: 0 });
  for (let frame = 1; frame <= count; frame++) {
    touches.move(1, { x: 0, y: frame * speed });
    frames(1);
  }
  touches.lift(1, { x: 0, y: count * speed });
}

beforeEach(() => {
  touches.setRoot(scenes.root);
  scenes.root.destroyChildren();
});

it.each([
  [5, 2, [-200, -100, 0, 100, 200]],
  [4, 0, [0, 100, 200, -100]],
  [3, 99, [100, -100, 0]],
])('lays %i items out around number %i, the shorter way round', (count, index, expected) => {
  const wheel = wheelOf(count);
  wheel.onLoadOK(index);
  expect(heights(wheel)).toEqual(expected);
});

it('shrinks items with their distance, and never plays two sliding sounds at once', () => {
  const playAudio = vi.fn((_clip: string, _loop: boolean, _onEnd: () => void) => 7);
  publishLite({ audio: { playAudio } } as unknown as gameEntry);
  const wheel = wheelOf(5, { minScale: 0.5, slideSound: 'slide' });
  wheel._checkChildX(wheel.childs[1]!, 50);
  expect(wheel.childs.map((item) => item.scale)).toEqual([1, 0.75, 0.5, 0.5, 0.5]);
  wheel.scrollToRight();
  frames(60);
  expect(playAudio.mock.calls).toEqual([['slide', false, expect.any(Function)]]);
  playAudio.mock.calls[0]![2]();
  wheel.scrollToRight();
  frames(60);
  expect(playAudio).toHaveBeenCalledTimes(2);
});

// At 300 units per second a frame moves 5, so the target lands exactly on 0; with two items it also passes the seam.
it.each([
  [5, 'scrollToRight', 1],
  [5, 'scrollToLeft', 4],
  [2, 'scrollToRight', 1],
  [2, 'scrollToLeft', 1],
] as const)('steps a wheel of %i by %s and rests exactly', (count, step, index) => {
  const wheel = wheelOf(count);
  wheel[step]();
  frames(19);
  expect(wheel.isTestX).toBe(true);
  frames(2);
  expect(reports).toEqual([SCROLL_START, SCROLL_END].map((type) => ({ type, index, nameIndex: `part${index}` })));
  expect(wheel.childs[index]!.y).toBeCloseTo(0, 10);
});

it('makes a full turn when it is sent to the item in its centre, and refuses one that is not there', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const wheel = wheelOf(4);
  wheel.scrollTo(0);
  frames(60);
  expect(wheel.isTestX).toBe(true);
  frames(21);
  expect([wheel.isTestX, wheel.childs[0]!.y]).toEqual([false, 0]);
  reports = [];
  wheel.scrollTo(4);
  expect(reports).toEqual([]);
  expect(error).toHaveBeenCalledWith('wheel->移动超出边界面');
  error.mockRestore();
});

it.each([
  ['follows a slow finger and falls back', 1, 30, 0],
  ['goes on to the nearest item', 1, 60, 4],
  ['glides on to the next item when it is flicked', 20, 5, 3],
])('%s', (_, speed, count, index) => {
  const wheel = wheelOf(5);
  swipe(speed, count);
  expect(wheel.childs[0]!.y).toBeCloseTo(speed * count);
  frames(90);
  expect(wheel.currentIndex).toBe(index);
  expect(wheel.childs[index]!.y).toBeCloseTo(0, 10);
  expect(reports.map(({ type }) => type)).toEqual([SCROLL_ING, SCROLL_START, SCROLL_END]);
});

it('closes the gap when an item has left, and says what is in the centre now', () => {
  const wheel = wheelOf(3);
  touches.press(1, { x: 0, y: 0 });
  wheel.childs[2]!.destroy();
  wheel.onLoadOK(2);
  expect([wheel.isTouching, wheel.currentIndex, heights(wheel)]).toEqual([false, 1, [-100, 0]]);
  expect(reports).toEqual([{ type: SCROLL_END, index: 1, nameIndex: 'part1' }]);
});
