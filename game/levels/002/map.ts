import { Label } from '../../../engine';
import { Common } from '../../core/common/common';
import { StorageMap } from '../../gameform/storage/storage-map';

/** The clock on the wall shows the time that is left, and says so when all is tidy. */
export class levelMap2 extends StorageMap {
  labCountdown!: Label;

  override onShowCountdown(): void {
    super.onShowCountdown();
    this.showTime();
  }

  override onChangeCountdown(): void {
    super.onChangeCountdown();
    this.showTime();
  }

  protected override showTidy(): void {
    super.showTidy();
    this.say('收纳成功！');
  }

  private showTime(): void {
    const { minute, second } = Common.secondToDate2(this.countdownNum);
    this.say('');
    this.labCountdown.text = `${minute}  ${second}`;
  }

  /** In place of the time. */
  private say(words: string): void {
    const { labCountdown } = this;
    const said = labCountdown.node.need('labOver');
    labCountdown.text = '';
    labCountdown.node.need('引号').active = words === '';
    said.active = words !== '';
    said.getComponent(Label)!.text = words;
  }
}
