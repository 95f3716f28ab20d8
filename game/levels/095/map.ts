import type { Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { BEFORE_CAT } from '../../gameform/level/joke';
import { course } from './course';
import { tools } from './tools';

export class levelMap95 extends courseMap {
  /** Full of paste. */
  pot!: Node;
  /** Of the worn leather. */
  cracks!: Node;
  /** The clasp, polished. */
  gleaming!: Node;
  sign!: Node;
  override readonly course = course;
  override readonly toolRows = tools;

  protected override get win(): WinEnding {
    const { showItemNode, gleaming, roleNode, sign, view } = this;
    const polished = [gleaming, view.need('bag/newHandle')];
    // The cat jumps in from above: then the front of the bag is before it.
    const closeOver = (): void => [roleNode, gleaming].forEach((front) => (front.zIndex = BEFORE_CAT));
    return {
      scene: [
        { leaves: showItemNode, over: 'right', shows: polished },
        { after: 1, shows: sign },
        { after: 1.1, does: closeOver },
      ],
      cat: { plays: 'peeksOut', onto: roleNode, at: [0, 96], scale: 0.82 },
      result: 4,
    };
  }
}
