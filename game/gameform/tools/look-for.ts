import { frames, later, Sprite, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';

/** A tool, or another thing, shows another picture of its level for a moment, and then the usual one again: it snips, grips, is startled. */
export function lookFor(seconds: number, tool: Node, picture: string, usual: string): void {
  show(tool, picture);
  later(seconds, () => tool.isValid && show(tool, usual));
}

function show(tool: Node, picture: string): void {
  const frame = frames.get(picture, levelBundle(Lite.myGame.currentLevelId));
  if (frame) (tool.child('look') ?? tool).getComponent(Sprite)!.frame = frame;
}
