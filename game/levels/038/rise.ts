import { change, Sprite, type Node } from '../../../engine';

/** What is poured in rises from the bottom of its glass. */
export function rise(liquid: Node, seconds: number): void {
  const sprite = liquid.getComponent(Sprite)!;
  Object.assign(liquid, { active: true, opacity: 255 });
  liquid.run(change(seconds, 0, 1, (part) => (sprite.fillRange = part)));
}
