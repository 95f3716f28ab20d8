import { Node, Sprite } from '../../../engine';
import { poseOf } from './pose';

/**
 * The pictures of a thing, as they are seen now, on a node of their own in `parent`: they can still go away when the thing
 * itself is gone, and nobody who counts things or looks for them notices.
 */
export function likeness(thing: Node, parent: Node): Node {
  const copy = copyOf(thing);
  const { x, y, angle, scale } = poseOf(thing);
  const around = poseOf(parent);
  parent.addChild(copy);
  // What is mirrored stays so.
  const larger = scale / around.scale / (thing.scale || 1);
  const [scaleX, scaleY] = [thing.scaleX * larger, thing.scaleY * larger];
  Object.assign(copy, { position: parent.toLocal({ x, y }), angle: angle - around.angle, scaleX, scaleY });
  return copy;
}

function copyOf(thing: Node): Node {
  const copy = new Node();
  const { position, angle, scaleX, scaleY, opacity, color, zIndex, anchorX, anchorY, width, height } = thing;
  const sprite = thing.getComponent(Sprite);
  if (sprite?.frame && sprite.enabled) {
    const { sizeMode, insets, type, frame } = sprite;
    Object.assign(copy.addComponent(Sprite), { sizeMode, insets, type, frame });
  }
  copy.setSize(width, height);
  copy.setAnchor(anchorX, anchorY);
  Object.assign(copy, { position, angle, scaleX, scaleY, opacity, color, zIndex });
  for (const child of thing.children) if (child.active) copy.addChild(copyOf(child));
  return copy;
}
