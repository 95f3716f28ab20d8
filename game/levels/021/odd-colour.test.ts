import { beforeEach, expect, it, vi } from 'vitest';
import { Label, type Node } from '../../../engine';
import { platform, VIDEO_STATUS } from '../../../host/platform';
import { EntityModule } from '../../core/entity/entity-module';
import { Lite } from '../../core/lite';
import { openScene, pass } from '../../gameform/storage/little-level';
import { besides, type Colour } from './colour';
import { levelMap21 } from './map';
import { level21, square } from './scene';
import { level21Item } from './square';

let map: levelMap21;
let stars: number[];

const squares = (): level21Item[] => map.panelContent.children.map((node: Node) => node.getComponent(level21Item)!);
const touch = (isOdd: boolean) =>
  map.panelContent.events.emit(
    'onToch',
    squares().find(({ isUse }) => isUse === isOdd),
  );

const choose = (isOdd: boolean) => {
  pass(0.4);
  touch(isOdd);
};

// There are no pictures here, and no letters but digits.
vi.spyOn(console, 'warn').mockImplementation(() => {});
Label.translate = (text) => (/^[\d/]*$/.test(text) ? text : '');

beforeEach(() => {
  map = openScene(level21, levelMap21, 21);
  stars = [];
  const entity = new EntityModule();
  entity.addPrefab('level21Item', square);
  Object.assign(Lite, { entity });
  Object.assign(Lite.myGame, { stopRecoder: () => {} });
  Object.assign(Lite.data, {
    getNextLevel: () => undefined,
    openNextLevel: () => {},
    setLevelStar: (_level: number, earned: number) => stars.push(earned),
  });
  map.willShow();
  map.onShow();
  pass(5.1);
});

it.each<[Colour, number, Colour]>([
  [[0, 0, 0], 22, [22, 0, 0]],
  [[10, 127, 20], 18, [10, 145, 20]],
  [[10, 20, 128], 15, [10, 20, 113]],
  [[200, 200, 90], 13, [187, 200, 90]],
])('puts another colour beside %o', (common, difference, other) => {
  expect(besides(common, difference)).toEqual(other);
});

it('grows from nine squares to fifteen, and tells how well it was done', () => {
  const sizes = new Set<number>();
  for (let question = 0; question < 40; question++) {
    sizes.add(squares().length);
    if (question === 20) {
      choose(false);
      pass(1.1);
    }
    choose(true);
  }
  expect([...sizes]).toEqual([9, 12, 15]);
  expect(stars).toEqual([2]);
  const report = map.levelOverNode.node;
  expect(['scoreNum', 'peopleNum'].map((name) => report.find(name)!.getComponent(Label)!.text)).toEqual(['90', '90']);
  expect(map.towerNode.children.filter(({ active }) => active)).toHaveLength(2);
});

it('takes the second tap of a quick finger for no answer to the next question', () => {
  choose(true);
  touch(false);
  expect([map.curLevel.text, map.answerSelf]).toEqual(['1', expect.anything()]);
});

it('takes a life for a question that runs out, and stands still while it offers to go on or a video plays', () => {
  platform.isVideoPlaying = true;
  pass(16);
  expect(map.levelReviveNode.active).toBe(false);
  platform.isVideoPlaying = false;
  pass(16);
  expect([map.levelReviveNode.active, map.answerSelf]).toEqual([true, null]);
  pass(10);
  expect(map.answerSelf).toBeNull();
  vi.spyOn(platform, 'showVideo').mockImplementation((done) => done(VIDEO_STATUS.END));
  map.reviveBtn.events.emit('touchend');
  expect(map.answerSelf).not.toBeNull();
  expect(map.curLevel.text).toBe('0');
});
