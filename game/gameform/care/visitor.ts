import { Armature, by, call, Component } from '../../../engine';
import { Lite } from '../../core/lite';

const HEIGHT = 195;
const DROP_SECONDS = 0.2;
const STAY_SECONDS = 2;

/** A patient hangs its head in from above, says what it thinks and is gone. */
export class Visitor extends Component {
  lookIn(clip: string, then: () => void): void {
    const { node } = this;
    node.opacity = 255;
    node.y += HEIGHT;
    this.getComponent(Armature)!.play('newAnimation', 1);
    node.run(
      by(DROP_SECONDS, { y: -HEIGHT }),
      call(() => Lite.audio?.playAudio(clip)),
    );
    this.scheduleOnce(() => {
      node.opacity = 0;
      then();
    }, DROP_SECONDS + STAY_SECONDS);
  }
}
