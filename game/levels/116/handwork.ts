import { by, easeIn, hide, sineInOut, to, together, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { comeOver } from '../../gameform/tools/come-over';

const SECONDS = 1;

/** The knife slides under it from one end to the other, and it comes off. */
export function liftPaper(paper: Node, knife: Node): number {
  comeOver(knife, paper.worldPosition, [-paper.width / 2, 0]);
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
