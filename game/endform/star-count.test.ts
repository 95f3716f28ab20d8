import { expect, it } from 'vitest';
import { Node, type Label } from '../../engine';
import type { gameEntry } from '../core/game-entry';
import { publishLite } from '../core/lite';
import { starsFor } from '../sheets/stars';
import { StarCount } from './star-count';

it.each([
  [0.5, 3],
  [0.25, 2],
  [0.24, 1],
  [-0.1, 1],
])('a share of %d of the time left earns %d stars', (share, stars) => {
  expect(starsFor(share)).toBe(stars);
});

function starPanel() {
  const starNode = new Node();
  for (const name of ['star1', 'star2', 'star3']) {
    const star = new Node(name);
    for (const part of ['star-unlit', 'star']) star.addChild(new Node(part));
    starNode.addChild(star);
  }
  return {
    starNode,
    labTimeStar: { text: '', node: new Node() } as Label,
    timeNode: new Node(),
    lifeNode: new Node(),
    cheers: [] as boolean[],
    cheer(isLast: boolean) {
      this.cheers.push(isLast);
    },
    schedule: () => {},
    unschedule: () => {},
  };
}

it.each([
  { name: 'as time runs down', seconds: 90, earned: 3, frame: 1 / 60 },
  { name: 'when every frame is slow', seconds: 90, earned: 3, frame: 3 },
  { name: 'without any time left', seconds: -5, earned: 1, frame: 1 / 60 },
])('all earned stars come in $name', ({ seconds, earned, frame }) => {
  publishLite({ audio: null } as gameEntry);
  const panel = starPanel();
  const count = new StarCount(panel);
  count.onSetTimeStar(seconds, earned);
  for (let time = 0; time < 30; time += frame) count.update(frame);
  expect(panel.starNode.children.filter((star) => star.child('star')!.active)).toHaveLength(earned);
  expect(panel.cheers).toEqual([false, false, true].slice(3 - earned));
});
