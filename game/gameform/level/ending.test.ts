import { expect, it } from 'vitest';
import { node, prefab, puppet, screen, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { openScene, pass } from '../storage/little-level';
import { StorageMap } from '../storage/storage-map';
import { watchingCat } from '../tools/watching-cat';
import type { WinEnding } from './ending';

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

it('plays its scene and the joke of the cat, in front of all, before the result comes', () => {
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
