import { call, hide, Mask, node, part, picture, to, type Node, type NodeSpec } from '../../../engine';
import { Lite } from '../../core/lite';

const LENGTH = 190;
export const SQUEEZE_SECONDS = 1;
/** The middle of the bottle, from its tip. */
const BOTTLE = { x: 40, y: 58 };

/** A line of glue that isn't there yet: the bottle runs down along it, from its upper end. */
export const glueLine = (name: string, x: number, y: number): NodeSpec =>
  node(name, { at: [x, y], size: [80, LENGTH] }, [
    picture('glueMark'),
    node('mask', { at: [0, LENGTH / 2], size: [60, 0], anchor: [0.5, 1], with: [part(Mask)] }, [
      picture('glueLine', { at: [0, -LENGTH / 2] }),
    ]),
    picture('bottle', { shows: '胶水', at: [BOTTLE.x, BOTTLE.y + LENGTH / 2], hidden: true }),
  ]);

/** Meanwhile the hand is empty: there is one bottle only. */
export function squeeze(line: Node, tool: Node): void {
  Lite.audio?.playAudio('挤胶水');
  const inHand = tool.need('look');
  const bottle = line.need('bottle');
  inHand.opacity = 0;
  bottle.active = true;
  bottle.run(
    to(SQUEEZE_SECONDS, { y: BOTTLE.y - LENGTH / 2 }),
    call(() => (inHand.opacity = 255)),
    to(0.15, { opacity: 0 }),
    hide,
  );
  line.need('mask').run(to(SQUEEZE_SECONDS, { height: LENGTH }));
}
