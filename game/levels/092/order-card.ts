import { Component, type Node } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import { turnOver } from '../../gameform/level/changes';
import { fade, reveal } from '../../gameform/level/moves';

const SHOWN = 3;
/** Nobody has looked at it for so long. */
const FORGOTTEN = 9;

/** What a customer wants, on a card that soon turns over. A tap turns it back for a moment. */
export class OrderCard extends Component {
  front!: Node;
  back!: Node;

  override onLoad(): void {
    this.back.events.on('touchstart', this.turnUp, this);
  }

  write(meat: number): void {
    for (const [index, sign] of this.front.children.entries()) {
      sign.need('signMeat').active = index < meat;
      sign.need('signGreens').active = index >= meat;
    }
    this.unscheduleAll();
    this.back.active = false;
    reveal(this.front, 0.3);
    this.scheduleOnce(this.turnDown, SHOWN);
  }

  putAway(): void {
    this.unscheduleAll();
    for (const side of [this.front, this.back]) if (side.active) fade(side, 0.3);
  }

  private readonly turnDown = (): void => {
    turnOver(this.front, this.back);
    this.schedule(this.remind, FORGOTTEN);
  };

  private turnUp(): void {
    this.unscheduleAll();
    turnOver(this.back, this.front);
    this.scheduleOnce(this.turnDown, SHOWN);
  }

  private readonly remind = (): void => hop(this.back, 12);
}
