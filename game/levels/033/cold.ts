import { call, Component, forever, random, to, wait } from '../../../engine';
import { reveal } from '../../gameform/level/moves';

const FALL = { way: 330, seconds: 2.4 };

/** The fridge runs: its light comes on, and it snows a little. */
export class Cold extends Component {
  override onEnable(): void {
    reveal(this.node, 0.5);
    for (const flake of this.node.children.filter(({ name }) => name === 'flake')) {
      const { y } = flake;
      const begin = (): void => void Object.assign(flake, { y, angle: 0, opacity: 230 });
      flake.run(wait(random() * FALL.seconds), forever(call(begin), to(FALL.seconds, { y: y - FALL.way, angle: 120, opacity: 0 })));
    }
  }
}
