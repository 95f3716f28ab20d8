import { bezierTo, by, call, Mask, node, part, picture, to, together, wait, type Node, type NodeSpec, type Place } from '../../../engine';
import { Lite } from '../../core/lite';
import { fade } from '../../gameform/level/moves';

/** How the thread comes down to the hole. */
const START = { x: -200, y: 200 };
const WAY = [START, { x: -200, y: 0 }, { x: -80, y: 0 }];
const SECONDS = { comes: 1.2, slips: 2, cleaned: 2.2 };

/** A pierced ear wants to be cleaned too: a thread slips through the hole and takes along what was in there. */
export function draw(hole: Node): void {
  const thread = hole.need('before').need('earLine');
  Object.assign(thread, { active: true, position: START, angle: -90 });
  thread.run(
    together(to(SECONDS.comes, { angle: 0 }), bezierTo(SECONDS.comes, WAY)),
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
