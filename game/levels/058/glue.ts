import { Mask, node, part, picture, to, type Node, type NodeSpec } from '../../../engine';
import { Lite } from '../../core/lite';

const LENGTH = 190;
const SECONDS = 1;

/** A line of glue that isn't there yet: it runs down from its upper end. */
export const glueLine = (name: string, x: number, y: number): NodeSpec =>
  node(name, { at: [x, y], size: [80, LENGTH] }, [
    picture('glueMark'),
    node('mask', { at: [0, LENGTH / 2], size: [60, 0], anchor: [0.5, 1], with: [part(Mask)] }, [
      picture('glueLine', { at: [0, -LENGTH / 2] }),
    ]),
  ]);

export function squeeze(line: Node): void {
  Lite.audio?.playAudio('挤胶水');
  line.need('mask').run(to(SECONDS, { height: LENGTH }));
}
