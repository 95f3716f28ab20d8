import { expect, it } from 'vitest';
import { Lite } from '../../core/lite';
import { box, drag, openLevel } from './little-level';

it('is won when everything is in its place, the rubbish is gone and only scenery is left', () => {
  const map = openLevel({
    things: [box('cup', [-300, 0]), box('cup', [-300, -200]), box('plant', [-300, 200])],
    places: [box('cup', [0, 0]), box('cup', [200, 0])],
    rubbish: [box('peel', [300, -200])],
    kinds: () => ({ plant: null }),
    canBeWon: true,
  });
  const [one, other] = map.showItemNode.children;
  drag(map.dropItemNode.children[0]!, [660, 0]);
  drag(one!, [200, 0]);
  drag(other!, [200, 0]);
  expect(Lite.myGame.isLevelOver).toBe(false);
  drag(other!, [0, 0]);
  expect([map.itemNumCur, Lite.myGame.isLevelOver]).toEqual([3, true]);
});
