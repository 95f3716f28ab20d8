import { Component, forever, to, wait, type Action, type Node, type Running } from '../../../engine';
import { clickQueneItem } from './click-quene-item';

const SWING: readonly Action[] = [
  to(0.3, { angle: 10 }),
  to(0.6, { angle: -10 }),
  to(0.3, { angle: 0 }),
  to(0.3, { scale: 0.8 }),
  to(0.3, { scale: 1 }),
];
const PRESS_TIME = 0.1;

/** Press feedback for a button: a click, a quick shrink, a spring back, and a pulse or swing that draws the eye. */
export class ButtonEx extends Component {
  /** Plays the click; the audio module puts its own here. */
  static click: () => void = () => {};
  static readonly mClickQuene: Record<string, clickQueneItem> = {};

  enableEffect = true;
  enableMusic = true;
  autoScale = false;
  /** Only without `autoScale`. */
  autoSwing = false;
  /** Seconds of each half of the pulse. */
  zoomTime = 1;
  scaleMax = 1;
  scaleMin = 0.8;
  clickScale = 0.7;
  private isDown = false;
  private spring: Running | null = null;
  private idle: Running | null = null;

  /** The same feedback for a node that has no button: `callback` runs at each tap. */
  static applyClickAnim(node: Node | null, callback: () => void, stopPropagation = false, once = true): void {
    if (!node) {
      console.log('缺少对象，无法绑定事件');
      return;
    }
    ButtonEx.mClickQuene[node.uuid]?.unbind();
    ButtonEx.mClickQuene[node.uuid] = new clickQueneItem(node, callback, stopPropagation, once);
  }

  override onEnable(): void {
    const { node } = this;
    this.startIdle();
    node.scale = 1;
    node.events.on('touchstart', this.press, this);
    node.events.on(['touchend', 'touchcancel'], this.release, this);
  }

  override onDisable(): void {
    const { node } = this;
    node.stopActions();
    node.scale = 1;
    this.isDown = false;
    node.events.offAll(this);
  }

  /** From a press until its release has sprung back, or was cut short by whoever stopped the node's actions. */
  private get mDownEffect(): boolean {
    return this.isDown || this.spring?.stopped === false;
  }

  private press(): void {
    if (this.mDownEffect) return;
    this.isDown = true;
    this.stopIdle();
    if (this.enableMusic) ButtonEx.click();
    if (!this.enableEffect) return;
    this.node.scale = 1;
    this.node.run(to(PRESS_TIME, { scale: this.clickScale }));
  }

  private release(): void {
    this.isDown = false;
    this.node.scale = this.clickScale;
    this.spring = this.node.run(to(PRESS_TIME, { scale: 1 }));
    this.startIdle(PRESS_TIME);
  }

  /** A pulse waits until the button has sprung back: both change its scale. */
  private startIdle(after = 0): void {
    this.stopIdle();
    const { node, zoomTime, scaleMin, scaleMax } = this;
    if (this.autoScale) this.idle = node.run(wait(after), forever(to(zoomTime, { scale: scaleMin }), to(zoomTime, { scale: scaleMax })));
    else if (this.autoSwing) this.idle = node.run(forever(...SWING));
  }

  private stopIdle(): void {
    if (this.idle) this.idle.stopped = true;
  }
}
