import { backOut, to, toAndFro, type Label, type Node } from '../../engine';
import { Common } from '../core/common/common';
import { Lite } from '../core/lite';

interface StarPanel {
  starNode: Node;
  timeNode: Node;
  labTimeStar: Label;
  lifeNode: Node;
  /** Called for each star that comes in. */
  cheer(isLast: boolean): void;
  schedule(callback: () => void, interval: number): void;
  unschedule(callback: () => void): void;
}

/** The time left runs down this much faster than it was played. */
const SPEED = 20;
/** Until the panel with the stars has come in. */
const ENTRANCE_SECONDS = 0.6;
const APPEAR_SECONDS = 0.2;
const PAUSE_SECONDS = 0.5;
/** Whoever leaves early should know that there is more to come. */
const SWELL = { scale: 1.12, seconds: 0.4 };

/** Brings the earned stars in, one after the other, while the time left runs down or the lives light up. */
export class StarCount {
  private mTimeStarNum = 0;
  private startTime = 0;
  private mIsStartTimeStar = false;
  private pause = 0;
  private mShowStarNum = 0;
  private mCurTotalShowStarNum = 0;

  constructor(private readonly panel: StarPanel) {}

  onSetTimeStar(seconds: number, earned: number): void {
    this.begin(this.panel.timeNode, earned);
    this.startTime = Math.max(0, seconds);
    this.mTimeStarNum = this.startTime;
    this.showTime(this.startTime);
    this.mIsStartTimeStar = true;
  }

  onSetLifeStar(earned: number): void {
    const { lifeNode } = this.panel;
    this.begin(lifeNode, earned);
    for (const life of lifeNode.children) life.active = false;
    this.panel.schedule(this.onLifeStar, 0.5);
  }

  stop(): void {
    this.mIsStartTimeStar = false;
    this.panel.unschedule(this.onLifeStar);
  }

  update(dt: number): void {
    if (!this.mIsStartTimeStar) return;
    if (this.pause > 0) {
      this.pause -= dt;
      return;
    }
    this.mTimeStarNum = Math.max(0, this.mTimeStarNum - SPEED * dt);
    this.showTime(this.mTimeStarNum);
    // At or below its bound, not inside a range: one slow frame must not jump over an earned star.
    if (this.mShowStarNum < this.mCurTotalShowStarNum && this.mTimeStarNum <= this.boundOfNextStar) {
      this.showStar();
      this.pause = APPEAR_SECONDS + PAUSE_SECONDS;
    } else if (this.mTimeStarNum === 0) {
      this.mIsStartTimeStar = false;
      // What stays to be read is what was earned, not the end of the count: it comes in anew.
      this.showTime(this.startTime);
      appear(this.panel.labTimeStar.node);
    }
  }

  private showTime(seconds: number): void {
    this.panel.labTimeStar.text = Common.secondToDate3(seconds);
  }

  /** The first star comes at once, the second at half the time, the third at the end. */
  private get boundOfNextStar(): number {
    return [this.startTime, this.startTime / 2, 0][this.mShowStarNum]!;
  }

  private begin(shown: Node, earned: number): void {
    const { starNode, timeNode, lifeNode } = this.panel;
    this.stop();
    this.pause = ENTRANCE_SECONDS;
    this.mShowStarNum = 0;
    this.mCurTotalShowStarNum = earned;
    for (const star of starNode.children) star.child('star')!.active = false;
    this.callNext();
    timeNode.active = shown === timeNode;
    lifeNode.active = shown === lifeNode;
  }

  private readonly onLifeStar = (): void => {
    this.showStar();
    const life = this.panel.lifeNode.child(`star${this.mShowStarNum}`);
    if (life) appear(life);
    if (this.mShowStarNum >= Math.min(3, this.mCurTotalShowStarNum)) this.panel.unschedule(this.onLifeStar);
  };

  private showStar(): void {
    this.mShowStarNum += 1;
    const isLast = this.mShowStarNum >= this.mCurTotalShowStarNum;
    Lite.audio?.playAudio('星星');
    if (isLast) Lite.audio?.endScale();
    appear(this.panel.starNode.child(`star${this.mShowStarNum}`)!.child('star')!);
    this.callNext();
    this.panel.cheer(isLast);
  }

  /** The place of the star that comes next swells until it is there. */
  private callNext(): void {
    this.panel.starNode.children.forEach((star, index) => {
      const place = star.child('star-unlit')!;
      place.stopActions();
      place.scale = 1;
      const isNext = index === this.mShowStarNum && index < this.mCurTotalShowStarNum;
      if (isNext) place.run(toAndFro(SWELL.seconds, { scale: SWELL.scale }, { scale: 1 }));
    });
  }
}

function appear(star: Node): void {
  star.active = true;
  star.scale = 0;
  star.stopActions();
  star.run(to(APPEAR_SECONDS, { scale: 1 }, backOut));
}
