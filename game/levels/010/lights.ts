import { by, Component, easeIn, forever, to, wait } from '../../../engine';
import { lightUp } from '../../gameform/level/changes';

const COLOURS = [0x7fe8ff, 0xb79aff, 0xff9ed2, 0xffe08a, 0x9df5c4];
/** It takes a computer a moment to wake. */
const SCREEN_AFTER = 1;

/** On what shows the machine running: its fans get going, light of all colours runs around it, and the screen wakes. */
export class Lights extends Component {
  override onEnable(): void {
    lightUp(this.node.children.filter(({ name }) => name !== 'screenOn'));
    for (const [index, light] of this.node.children.entries()) {
      if (light.name === 'screenOn') {
        light.opacity = 0;
        light.run(wait(SCREEN_AFTER), to(0.3, { opacity: 255 }));
        continue;
      }
      light.run(forever(...COLOURS.map((_, turn) => to(0.45, { color: COLOURS[(index + turn) % COLOURS.length] }))));
      if (light.name === 'fan') light.run(by(1, { angle: -400 }, easeIn(2)), forever(by(1, { angle: -800 })));
    }
  }
}
