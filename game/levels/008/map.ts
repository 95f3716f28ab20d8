import { backOut, by, call, sineInOut, to, wait } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { playLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { complete } from '../../gameform/tools/layer';
import { course } from './course';
import type { Gestures } from './gestures';
import { REACH } from './paw';
import { tools } from './tools';
import type { Visitor } from './visitor';

const TRAY_WAY = 400;

export class levelMap8 extends courseMap {
  visitor!: Visitor;
  gestures!: Gestures;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { cell: 100, brush: 130, near: [0.5, 0.5], used: [0.5, 0.5] } as const;

  protected override get win(): WinEnding {
    return { result: 3, sparkle: { on: this.roleNode, at: [-100, REACH] } };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', rest: 1 };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_CAT_MATERIAL, this, this.onShowCatMater);
  }

  /** The tools come in, the cat says hello and holds out its paw. */
  override onShowLevelAnim(): void {
    const { view, showItemNode, gestures } = this;
    view.opacity = 255;
    view.y = 0;
    this.visitor.node.opacity = 0;
    showItemNode.opacity = 0;
    gestures.hide();
    const begin = () => gestures.holdOut(() => this.LogicData?.cb?.());
    this.scheduleOnce(() => {
      showItemNode.x -= TRAY_WAY;
      showItemNode.opacity = 255;
      showItemNode.run(
        by(0.5, { x: TRAY_WAY }, backOut),
        call(() => this.visitor.lookIn('胜利喵', begin)),
      );
    });
  }

  /** The cat doesn't look in when time runs short: it is here all along. */
  override onChangeCountdown(): void {
    if (Lite.myGame.isLevelOver) return;
    this.countdownNum -= 1;
    events.send(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    if (this.countdownNum <= 0) this.offerTime();
  }

  /** The screen keeps its buttons, and the cat its tail: here the paw says it all. */
  override onErrorGameOver(): void {
    if (!this.isSettled) this.gestures.twitch();
    super.onErrorGameOver({ isNoShow: true });
  }

  /** The fur is clean, and shines. */
  onShowCatMater(): void {
    this.gestures.gleam();
  }

  override onAddTimeGameOver(): void {
    if (this.isSettled) return;
    events.send(FrameworkEvent.COUNTDOWN_OVER, true);
    this.onGameOver(false);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) {
      super.onGameOver(true);
      return;
    }
    if (!this.beginEnd(false)) return;
    this.visitor.lookIn('喵', () => {
      this.gestures.turnAway();
      playLoss(this, this.loss);
    });
  }

  /** The cream is all over the paw, and soaks in. */
  creamed(): void {
    const cream = this.roleNode.need('cream');
    const soaked = () => {
      this.gestures.gleam();
      this.gestures.wave();
    };
    complete(cream, cream.worldPosition, () => cream.run(wait(0.3), to(0.7, { opacity: 0 }, sineInOut), call(soaked)));
  }
}
