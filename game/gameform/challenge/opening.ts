import { call, Component, hide, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { fade } from '../level/moves';

const APART = 1000;
const OPEN_SECONDS = 0.5;

/** Counts down before a closed cover, which then opens to both sides. */
export class Opening extends Component {
  /** A picture for each second, the first one on top of the count. */
  count!: Node;
  /** What lies on the cover and goes when it opens. */
  notes!: Node;
  leftPicture!: Node;
  rightPicture!: Node;

  /** `opening` runs when the count is over, `open` half a second later. */
  begin(opening: () => void, open: () => void): void {
    const pictures = this.count.children;
    this.show(0);
    for (let second = 1; second < pictures.length; second++) this.scheduleOnce(() => this.show(second), second);
    this.scheduleOnce(() => {
      opening();
      this.part(open);
    }, pictures.length);
  }

  private show(second: number): void {
    this.count.children.forEach((picture, index) => (picture.active = index === second));
    Lite.audio?.playAudio('倒计时1');
  }

  private part(open: () => void): void {
    Lite.audio?.playAudioMusic('答题bgm');
    Lite.audio?.playAudio('倒计时2');
    for (const node of [this.count, this.notes]) fade(node, 0.2);
    this.leftPicture.run(to(OPEN_SECONDS, { x: this.leftPicture.x - APART }));
    this.rightPicture.run(to(OPEN_SECONDS, { x: this.rightPicture.x + APART }));
    this.node.run(to(OPEN_SECONDS, {}), call(open), hide);
  }
}
