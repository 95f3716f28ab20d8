import { call, easeIn, screen, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../lite';
import { Native } from '../native/native';
import { UIForm, type FormData } from './ui-form';

export interface TransitionData {
  /** 1: a panel slides over the screen. Any other: bars grow until it is covered. */
  type: number;
  /** Runs once, while the screen is covered. */
  cb?: () => void;
  ID?: number;
}

const ABOVE_FORMS = 9998;
const SLIDE = { from: 375, over: -375, gone: -1125, seconds: 0.5 };
const BARS = { apart: 0.3, seconds: 0.6 };

/** The curtain between two screens. */
export class transitionForm extends UIForm<TransitionData> {
  animNode1!: Node;
  animNode2!: Node;

  override onShow(data?: FormData): void {
    this.node.zIndex = ABOVE_FORMS;
    this.animNode1.active = false;
    this.animNode2.active = false;
    if ((data as TransitionData | null)?.type === 1) this.slide();
    else this.growBars();
    Native.HideIconAd();
  }

  private slide(): void {
    const panel = this.animNode1;
    panel.active = true;
    panel.stopActions();
    panel.position = { x: 0, y: SLIDE.from };
    panel.run(
      to(SLIDE.seconds, { x: 0, y: SLIDE.over }, sineOut),
      call(() => this.change()),
      to(SLIDE.seconds, { x: 0, y: SLIDE.gone }, easeIn(2)),
      call(() => this.close()),
    );
  }

  private growBars(): void {
    const { animNode2 } = this;
    const bars = animNode2.children;
    animNode2.active = true;
    animNode2.scaleX = screen.width / animNode2.width;
    bars.forEach((bar, index) => {
      bar.scaleY = 0;
      bar.stopActions();
      bar.run(wait(BARS.apart * index), to(BARS.seconds, { scaleY: 1 }, sineOut));
    });
    this.scheduleOnce(
      () => {
        this.change();
        this.close();
      },
      BARS.apart * (bars.length - 1) + BARS.seconds,
    );
  }

  /** A fault behind the curtain must not leave it closed. */
  private change(): void {
    try {
      this.FormData?.cb?.();
    } catch (error) {
      console.error('[transition] what it covered failed', error);
    }
  }

  private close(): void {
    Lite.ui.hideInstance(this);
  }
}
