import type { Label, Node } from '../../../engine';
import { PopUp } from '../../core/windows/pop-up';
import { LevelCfg } from '../../sheets/level-cfg';
import { TIME_LEFT_FOR } from '../../sheets/stars';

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
    const secondsFor = (stars: 1 | 2 | 3) => String(Math.ceil(row.countdownTime * TIME_LEFT_FOR[stars]));
    this.labTime3.text = secondsFor(3);
    this.labTime2.text = secondsFor(2);
    this.labTime1.text = secondsFor(1);
  }
}
