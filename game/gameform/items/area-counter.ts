import { Component } from '../../../engine';
import { appear } from './appear';

/** Counts what lies on a plate or in a tray. Its children are the garnish: they appear once all is there. */
export class AreaCounter extends Component {
  /** So many things belong here; each of them says so. */
  maxNum = 0;
  curNum = 0;

  override onLoad(): void {
    for (const child of this.node.children) child.active = false;
  }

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
