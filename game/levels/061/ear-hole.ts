import { by, call, Mask, node, part, picture, sineOut, to, wait, type Node, type NodeSpec, type Place } from '../../../engine';
import { Lite } from '../../core/lite';
import { fade } from '../../gameform/level/moves';

/** From beside the hole the thread comes up to it. */
const START = -200;
const RIM = -80;
const SECONDS = { comes: 0.4, slips: 1.4, cleaned: 1.1 };

/** A pierced ear wants to be cleaned too: a thread slips through the hole and takes along what was in there. */
export function draw(hole: Node): void {
  const thread = hole.need('before').need('earLine');
  Object.assign(thread, { active: true, position: { x: START, y: 0 }, opacity: 0 });
  thread.run(
    to(SECONDS.comes, { x: RIM, opacity: 255 }, sineOut),
    call(() => Lite.audio?.playAudio('涂抹保湿霜')),
    by(SECONDS.slips, { x: 250 }),
  );
  hole.run(
    wait(SECONDS.cleaned),
    call(() => fade(hole)),
  );
}

/** The thread comes from the side of its case, and nothing of it shows beyond the hole. */
export const earHole = (at: Place): NodeSpec =>
  node('earHole', { at, size: [76, 76] }, [
    picture('grit'),
    node('before', { size: [420, 460], anchor: [1, 0.5], scale: [-1, 1], with: [part(Mask)] }, [picture('earLine', { hidden: true })]),
  ]);
