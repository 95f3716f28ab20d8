import { expect, it } from 'vitest';
import { Node, scenes, ScrollView } from '../../../engine';
import { frames } from '../../../tests/frames';
import { list_optimize } from './list-optimize';

it('hides what lies far outside the window, and what has come only once something moves', () => {
  const [window, content] = [new Node('window'), new Node('content')];
  window.setSize(400, 100);
  content.setSize(2000, 100);
  window.addChild(content);
  const add = (x: number): Node => {
    const card = new Node('card');
    card.setSize(10, 10);
    card.x = x;
    content.addChild(card);
    return card;
  };
  const list = Object.assign(window.addComponent(ScrollView), { content, direction: 'horizontal' });
  scenes.root.addChild(window);
  list.fraction = 0.5;
  // Beside the window, whose edges are 200 away: up to 150 on the left and 50 on the right.
  const cards = [-360, -340, 0, 240, 260].map(add);
  window.addComponent(list_optimize);
  const seen = (): number[] => cards.map(({ opacity }) => opacity);
  frames(1);
  expect(seen()).toEqual([255, 255, 255, 255, 255]);
  list.fraction = 0.5;
  frames(1);
  expect(seen()).toEqual([0, 255, 255, 255, 0]);
  const late = add(900);
  frames(1);
  expect(late.opacity).toBe(255);
  cards[2]!.destroy();
  frames(1);
  expect(late.opacity).toBe(0);
});
