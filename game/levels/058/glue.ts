import { call, Mask, node, part, picture, to, type Node, type NodeSpec, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { settle } from '../../gameform/items/feedback';
import { fade } from '../../gameform/level/moves';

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

/** The bottle leaves the hand for that, and comes back into it: there is one only. */
export function squeeze(line: Node, tool: Node): void {
  Lite.audio?.playAudio('挤胶水');
  const inHand = tool.need('look');
  const bottle = line.need('bottle');
  const end = (): void => {
    tool.opacity = 255;
    // After the second line its tray has gone.
    if (!tool.awake) {
      fade(bottle, 0.15);
      return;
    }
    bottle.active = false;
    const [{ x, y }, from, to] = [tool, bottle, inHand].map(({ worldPosition }) => worldPosition) as [Point, Point, Point];
    settle(tool, { x: x + from.x - to.x, y: y + from.y - to.y });
  };
  tool.opacity = 0;
  bottle.active = true;
  settle(bottle, inHand.worldPosition);
  bottle.run(to(SQUEEZE_SECONDS, { y: BOTTLE.y - LENGTH / 2 }), call(end));
  line.need('mask').run(to(SQUEEZE_SECONDS, { height: LENGTH }));
}
