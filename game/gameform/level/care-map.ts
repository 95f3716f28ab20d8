import type { EntityData } from '../../script/entity/entity-logic';
import { Lite } from '../../script/lite';
import { playLoss, playWin, type LossEnding, type WinEnding } from './ending';
import { levelMap } from './level-map';

/** A level of tools and steps: its endings are data, and what its tools have shown goes when it is left. */
export abstract class careMap extends levelMap {
  /** Entities that this level's tools show, by name. */
  protected readonly effects: readonly string[] = [];

  protected abstract get win(): WinEnding;
  protected abstract get loss(): LossEnding;

  override willHide(data?: EntityData): void {
    super.willHide(data);
    for (const name of ['ef_ganjing', ...this.effects]) Lite.entity.hideAllEntity(name);
    this.unscheduleAll();
  }

  override onGameOver(isWin: boolean): void {
    if (!this.beginEnd(isWin)) return;
    if (isWin) playWin(this, this.win);
    else playLoss(this, this.loss);
  }
}
