import { backOut, by, call, Component } from '../../../engine';
import { courseMap } from '../course/course-map';
import { playLoss } from '../level/ending';
import type { Visitor } from './visitor';

const TRAY_SECONDS = 0.5;

/** What a patient holds out to be cared for. */
export abstract class Limb extends Component {
  abstract hide(): void;
  abstract holdOut(then: () => void): void;
  abstract turnAway(): void;
  /** The wrong tool touched it. */
  abstract twitch(): void;
}

/**
 * A patient comes by: the tools lie ready, it says hello and holds out what has to be cared for. When nobody could help, it
 * complains and turns away.
 */
export abstract class patientMap extends courseMap {
  visitor!: Visitor;
  limb!: Limb;
  /** What the patient says. */
  protected abstract readonly voice: { hello: string; farewell: string };
  /** Over which the tray comes in: a negative way leads to the left. */
  protected readonly trayWay: number = 400;

  override onShowLevelAnim(): void {
    const { view, showItemNode, limb, trayWay } = this;
    view.opacity = 255;
    view.y = this.restsAtHeight;
    this.visitor.node.opacity = 0;
    showItemNode.opacity = 0;
    limb.hide();
    this.isGreeting = true;
    const begin = () =>
      limb.holdOut(() => {
        this.isGreeting = false;
        this.onHeldOut();
        this.LogicData?.cb?.();
      });
    this.scheduleOnce(() => {
      showItemNode.x -= trayWay;
      showItemNode.opacity = 255;
      showItemNode.run(
        by(TRAY_SECONDS, { x: trayWay }, backOut),
        call(() => this.visitor.lookIn(this.voice.hello, begin)),
      );
    });
  }

  /** The care can begin. */
  protected onHeldOut(): void {}

  /** Nobody looks in when time runs short: the patient is here all along. */
  protected override callCat(): void {}

  /** The screen keeps its buttons, and the cat its tail: here the patient says it all. */
  override onErrorGameOver(): void {
    if (!this.isSettled) this.limb.twitch();
    super.onErrorGameOver({ isNoShow: true });
  }

  override onAddTimeGameOver(): void {
    if (!this.isSettled) this.lose(true);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) {
      super.onGameOver(true);
      return;
    }
    if (!this.beginEnd(false)) return;
    this.visitor.lookIn(this.voice.farewell, () => {
      this.limb.turnAway();
      playLoss(this, this.loss);
    });
  }
}
