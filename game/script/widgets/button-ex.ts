import { call, Component, forever, sequence, to, type Running } from '../../../engine';

/** Press feedback for a button: a click, a quick shrink, a spring back, and a pulse or swing that draws the eye. */
export class ButtonEx extends Component {
  /** Plays the click; the audio module puts its own here. */
  static click: () => void = () => {};

  enableEffect = true;
  enableMusic = true;
  autoScale = false;
  autoSwing = false;
  zoomTime = 1;
  scaleMax = 1;
  scaleMin = 0.8;
  clickScale = 0.7;
  private mDownEffect = false;
  private idle: Running | null = null;

  override onEnable(): void {
    const { node } = this;
    this.startIdle();
    node.scale = 1;
    node.events.on('touchstart', this.press, this);
    node.events.on('touchend', this.release, this);
    node.events.on('touchcancel', this.release, this);
  }

  override onDisable(): void {
    const { node } = this;
    node.stopActions();
    node.scale = 1;
    this.mDownEffect = false;
    for (const type of ['touchstart', 'touchend', 'touchcancel']) node.events.off(type, undefined, this);
  }

  private press(): void {
    if (this.mDownEffect) return;
    this.mDownEffect = true;
    if (this.enableMusic) ButtonEx.click();
    if (!this.enableEffect) return;
    this.node.scale = 1;
    this.node.run(to(0.1, { scale: this.clickScale }));
  }

  private release(): void {
    this.startIdle();
    this.node.scale = this.clickScale;
    this.node.run(to(0.1, { scale: 1 }), call(() => (this.mDownEffect = false)));
  }

  private startIdle(): void {
    if (this.idle) this.idle.stopped = true;
    const { node, zoomTime, scaleMin, scaleMax } = this;
    if (this.autoScale) this.idle = node.run(forever(to(zoomTime, { scale: scaleMin }), to(zoomTime, { scale: scaleMax })));
    else if (this.autoSwing) this.idle = node.run(forever(swing));
  }
}

const swing = sequence(to(0.3, { angle: 10 }), to(0.6, { angle: -10 }), to(0.3, { angle: 0 }), to(0.3, { scale: 0.8 }), to(0.3, { scale: 1 }));
