import { Component, type Node } from '../../../engine';
import { seenOver } from './geometry';

/** A lid or a door: things whose row says that they go `behind` it are kept out while it is shut. */
export class Cover extends Component {
  isOpen = false;
}

export function shutBefore(thing: Node, covers: readonly Node[]): Node | undefined {
  return covers.find((cover) => !cover.getComponent(Cover)!.isOpen && seenOver(thing, cover));
}
