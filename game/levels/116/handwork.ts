import { by, easeIn, hide, sineInOut, to, together, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { follow } from '../../gameform/items/feedback';

const SECONDS = 1;

/** The knife slides under it from one end to the other, and it comes off. */
export function liftPaper(paper: Node, knife: Node): number {
  const tip = knife.need('trigger');
  const { x, y } = knife.parent!.toLocal(paper.worldPosition);
  const half = paper.width / 2;
  follow(knife, () => (knife.position = { x: x - half - tip.x, y: y - tip.y }));
  knife.run(by(SECONDS, { x: paper.width }, sineInOut));
  Lite.audio?.playAudio('刮瓜子');
  paper.run(
    to(SECONDS, { angle: 7, y: paper.y + 8 }),
    together(by(0.6, { y: -260, angle: 60 }, easeIn(2)), wait(0.3)),
    to(0.2, { opacity: 0 }),
    hide,
  );
  return SECONDS;
}
