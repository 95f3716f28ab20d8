import { expect, it } from 'vitest';
import { node, part, the } from '../../../engine';
import { UIScrollSelectNew } from '../../core/selector/ui-scroll-select-new';
import { levelMap } from '../../gameform/level/level-map';
import { levelScene } from '../../gameform/level/scene';
import { letGo, moveTo, openScene, pass, press } from '../../gameform/storage/little-level';
import { level39ItemPut } from './items';

/** So near to the edge of the screen that a part touches it. */
const X = 640;

/** Three parts that all want to be thrown away, the first of them in the middle. */
function open() {
  const item = part(level39ItemPut, { wheel: the(UIScrollSelectNew, '#scollNode'), phone: '#phone', isDrop: true });
  const scene = levelScene(39, levelMap, {}, 'study', [
    node('phone', { at: [-300, 0] }),
    node('scollNode', { at: [X, 0], with: [part(UIScrollSelectNew, { content: '#showItemNode', deltaX: 150 })] }, [
      node(
        'showItemNode',
        { size: [200, 600] },
        ['one', 'two', 'three'].map((name) => node(name, { size: [100, 100], with: [item] })),
      ),
    ]),
  ]);
  const map = openScene(scene, levelMap, 39);
  map.willShow({});
  pass(0.1);
  const wheel = map.view.need('scollNode').getComponent(UIScrollSelectNew)!;
  return { parts: [...map.showItemNode.children], middle: () => wheel.childs[wheel.currentIndex]!.name, left: () => wheel.childs.length };
}

it.each([
  ['brings the part that is tapped to the middle, and throws nothing away', [X, 150], 'two'],
  ['goes on where a swipe has sent it, not back to the part that the swipe began on', [X, -150], 'three'],
] as const)('%s', (_, end, expected) => {
  const { parts, middle, left } = open();
  press(parts[1]!);
  moveTo(end);
  pass(0.5);
  letGo(end);
  pass(2);
  expect([middle(), left()]).toEqual([expected, 3]);
});

it('gives only the part in the middle', () => {
  const { parts, left } = open();
  press(parts[0]!);
  letGo([X, 0]);
  pass(1);
  expect([parts[0]!.active, left()]).toEqual([false, 2]);
});
