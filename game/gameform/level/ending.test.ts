import { expect, it } from 'vitest';
import { node, prefab, puppet, screen, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { openScene, pass } from '../storage/little-level';
import { StorageMap } from '../storage/storage-map';
import { watchingCat } from '../tools/watching-cat';
import { playWin, type WinEnding } from './ending';

const still = { seconds: 1, bones: {} };
const cat = puppet({
  bones: { head: { pivot: [0, 0] }, worn: { on: 'head', pivot: [0, 50] } },
  animations: { idle: still, waving: still, wears: still },
});

class Evening extends StorageMap {
  hat!: Node;
  moon!: Node;
  protected override get win(): WinEnding {
    return { scene: [{ after: 0.5, shows: this.moon }], cat: { plays: 'wears', with: this.hat } };
  }
}

const openEvening = (): Evening => {
  const scene = prefab(
    'level',
    Evening,
    { view: '#view', showItemNode: '#show', hideItemNode: '#hide', dropItemNode: '#drop', hat: '#hat', moon: '#moon' },
    [
      node('view', {}, [
        node('corner', { scale: 0.5 }, [watchingCat({ at: [-400, 0] }, cat)]),
        node('hat', { at: [300, 0], size: [50, 50] }),
        node('moon', { hidden: true }),
        ...['show', 'hide', 'drop'].map((name) => node(name)),
      ]),
    ],
    { size: [screen.width, screen.height] },
  );
  const map = openScene(scene, Evening);
  map.willShow({});
  map.onShow();
  pass(1.1);
  return map;
};

it('plays its scene and the joke of the cat, in front of all, before the result comes', () => {
  const map = openEvening();
  let isOver = false;
  events.on(FrameworkEvent.GAME_STATE_OVER, map, () => void (isOver = true));
  const figure = map.view.find('cat')!;
  map.onGameOver(true);
  pass(0.9);
  expect([map.moon.active, map.hat.isBelow(figure), map.view.children.at(-1)]).toEqual([true, true, figure]);
  pass(2);
  expect([figure.scale > 0.5, isOver]).toEqual([true, false]);
  pass(0.2);
  expect(isOver).toBe(true);
});

it('goes away from what was seen from near without becoming smaller than it stays', () => {
  const map = openEvening();
  map.moon.scale = 4;
  playWin(map, { scene: [{ moves: map.moon, to: { scale: 1 } }] });
  let smallest = Infinity;
  for (let frames = 0; frames < 60; frames++) {
    pass(1 / 60);
    smallest = Math.min(smallest, map.moon.scale);
  }
  expect([smallest, map.moon.scale]).toEqual([1, 1]);
});
