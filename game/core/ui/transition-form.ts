import {
  backOut,
  bundles,
  call,
  display,
  easeIn,
  screen,
  sineOut,
  to,
  together,
  wait,
  type Action,
  type Label,
  type Node,
} from '../../../engine';
import { levelNames } from '../../sheets/names';
import { LanguageMgr } from '../language/language-mgr';
import { Lite } from '../lite';
import { Native } from '../native/native';
import { Bundles, levelBundle } from '../resource/bundle-names';
import { UIForm, type FormData } from './ui-form';

export interface TransitionData {
  /** 1: a panel slides over the screen. Any other: bars grow until it is covered. */
  type: number;
  /** Runs once, while the screen is covered. */
  cb?: () => void;
  /** The level that it leads into: the bars say its name. */
  ID?: number;
}

const ABOVE_FORMS = 9998;
const SLIDE = { from: 375, over: -375, gone: -1125, seconds: 0.5 };
const BARS = { apart: 0.3, seconds: 0.6 };
/** The way back up, while the new screen is already there. */
const OPENING = { apart: 0.06, seconds: 0.36 };
/** The middle of the screen is covered by then. */
const SIGN_AFTER = 0.62;
const PATIENCE = 6;

/** On a slow line a quick player waits behind the closed curtain for what lies there, home or a list, but not for ever. */
const picturesAreIn: Action = () => {
  let left = PATIENCE;
  const goOn = (): void => void (left = 0);
  bundles.loadRest(['resources', Bundles.homeform]).then(goOn, goOn);
  return (dt) => (left <= 0 ? dt : ((left -= dt), null));
};

/** The curtain between two screens. */
export class transitionForm extends UIForm<TransitionData> {
  animNode1!: Node;
  animNode2!: Node;
  /** A paw and the level's name, before the bars. */
  sign!: Node;
  labName!: Label;

  override onShow(data?: FormData): void {
    this.node.zIndex = ABOVE_FORMS;
    this.animNode1.active = false;
    this.animNode2.active = false;
    this.sign.active = false;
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
      picturesAreIn,
      to(SLIDE.seconds, { x: 0, y: SLIDE.gone }, easeIn(2)),
      call(() => this.close()),
    );
  }

  private growBars(): void {
    const level = this.FormData?.ID;
    if (level) display.warmUp(levelBundle(level));
    const { animNode2 } = this;
    const bars = animNode2.children;
    animNode2.active = true;
    animNode2.scaleX = screen.width / animNode2.width;
    bars.forEach((bar, index) => {
      bar.scaleY = 0;
      bar.stopActions();
      bar.run(wait(BARS.apart * index), to(BARS.seconds, { scaleY: 1 }, sineOut));
    });
    this.showSign();
    this.scheduleOnce(
      () => {
        this.change();
        this.close();
      },
      BARS.apart * (bars.length - 1) + BARS.seconds,
    );
  }

  private showSign(): void {
    const { sign } = this;
    this.labName.text = levelNames[this.FormData?.ID ?? 0]?.[LanguageMgr.languageType] ?? '';
    sign.active = true;
    sign.stopActions();
    sign.scale = 0;
    sign.opacity = 255;
    sign.run(wait(SIGN_AFTER), to(0.25, { scale: 1 }, backOut));
  }

  /** The screen that was changed behind the bars comes to light below them. */
  override hideAnim(done: () => void): void {
    const { animNode2, sign } = this;
    if (!animNode2.active) {
      done();
      return;
    }
    const bars = animNode2.children;
    bars.forEach((bar, index) => {
      bar.stopActions();
      bar.run(wait(OPENING.apart * index), to(OPENING.seconds, { scaleY: 0 }, easeIn(2)));
    });
    sign.stopActions();
    sign.run(
      together(to(0.2, { opacity: 0 }), to(0.2, { scale: 1.25 })),
      wait(OPENING.apart * (bars.length - 1) + OPENING.seconds - 0.2),
      call(done),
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
