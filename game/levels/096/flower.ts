import { Component, forever, to } from '../../../engine';

const TURN = 720;
const shrinks = [to(0.4, { scale: 0.7 }), to(0.4, { scale: 0.5 })];

/** A paper flower that the wind turns one way, then the other. */
export class level96Hua extends Component {
  override onEnable(): void {
    this.node.run(forever(to(5, { angle: TURN }), ...shrinks, to(5, { angle: 0 }), ...shrinks));
  }

  override onDisable(): void {
    this.node.stopActions();
  }
}
