import { Component, type Node } from '../../../engine';
import { promotionHost } from '../promotion-host';

/** Holds a node back for as many seconds as the host's settings say. */
export class DelayShow extends Component {
  delayNode!: Node;

  override onEnable(): void {
    this.delayNode.active = false;
    promotionHost.remoteSettings(({ delayShow }) => {
      const seconds = Number(delayShow) || 0;
      if (seconds > 0) this.scheduleOnce(this.show, seconds);
      else this.show();
    });
  }

  private readonly show = (): void => {
    this.delayNode.active = true;
  };
}
