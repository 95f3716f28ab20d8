import { expect, it } from 'vitest';
import { touches, type Box } from '../../../engine';
import { onScreen, openCourse } from '../course/little-course';
import { pass } from '../storage/little-level';
import type { Coverage } from '../wipe/coverage';
import { ticket } from './scene';

const box = (width: number, height: number): Box => ({ x: -width / 2, y: -height / 2, width, height });

it.each([
  ['a small piece', box(60, 60), true, 1],
  ['a long strip that is left', box(300, 50), true, 1],
  ['a long strip that nobody has touched yet', box(300, 50), false, 0],
  ['a large piece', box(300, 200), true, 0],
])('rings %s', (_, piece, isBegun, rings) => {
  const parts = [ticket('dirt', { size: [400, 400], wiped: true }, [])];
  const map = openCourse({ course: [{ tool: 'cloth', wipes: 'dirt', left: 5 }], parts, tools: { cloth: {} } });
  map.roleNode.need('dirt').coverage = { pieces: [piece], isBegun, follow: () => {}, share: () => 0.5 } as unknown as Coverage;
  const cloth = map.showItemNode.need('cloth');
  touches.press(1, cloth.worldPosition);
  touches.move(1, onScreen([420, 0]));
  pass(0.1);
  expect(map.roleNode.children.filter(({ name }) => name === 'aim')).toHaveLength(rings);
  touches.lift(1, onScreen([420, 0]));
});
