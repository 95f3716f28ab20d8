import type { Label, Node } from '../../../engine';
import { PopUp } from '../../core/windows/pop-up';
import { LevelCfg } from '../../sheets/level-cfg';

/** What each star of a level takes. */
export class starWindow extends PopUp<{ level: number }> {
  view!: Node;
  starNode!: Node;
  liveNode!: Node;
  labTime1!: Label;
  labTime2!: Label;
  labTime3!: Label;

  protected presses() {
    return [[this.btnClose, () => this.hide()]] as const;
  }

  override onShow(): void {
    const row = LevelCfg.get(this.LogicData!.level);
    const isByTime = row?.starType === 1;
    this.starNode.active = isByTime;
    this.liveNode.active = !isByTime;
    if (!row || !isByTime) return;
    this.labTime3.text = String(Math.ceil(row.countdownTime / 2));
    this.labTime2.text = String(Math.ceil(row.countdownTime / 4));
    this.labTime1.text = '0';
  }
}
