import { Component, type Node } from '../../../engine';
import { appear } from './appear';

/** Counts what lies on a plate or in a tray. Its children are the garnish: they appear once all is there. */
export class AreaCounter extends Component {
  maxNum = 0;
  curNum = 0;

  /** The counter of an area, empty and bare. */
  static on(area: Node): AreaCounter {
    const counter = area.getComponent(AreaCounter) ?? area.addComponent(AreaCounter);
    counter.maxNum = 0;
    counter.curNum = 0;
    for (const child of area.children) child.active = false;
    return counter;
  }

  /** One more thing belongs here. */
  onMaxNum(): void {
    this.maxNum += 1;
  }

  addNum(): void {
    this.curNum += 1;
    if (this.curNum === this.maxNum) for (const child of this.node.children) appear(child);
  }

  /** What is taken away has to come back before the rest counts as complete. */
  takeNum(): void {
    this.curNum -= 1;
  }
}
