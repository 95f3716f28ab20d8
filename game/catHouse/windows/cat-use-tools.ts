import type { Label, Node } from '../../../engine';
import { CatToolsCfg } from '../../sheets/cat-cfg';
import { PopUp } from '../../core/windows/pop-up';
import { showPicture } from '../show-picture';
import { toolPicture } from '../tools';
import { applyTool } from './apply-tool';
import { catIn } from './cat-in';

/** What a tool does, and whether it is to be used. */
export class catUseTools extends PopUp<{ ID: number }> {
  btnClose1!: Node;
  btnUse!: Node;
  labDes!: Label;
  labAddTime!: Label;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnClose1, () => this.hide()],
      [this.btnUse, this.onUse],
    ] as const;
  }

  override onShow(): void {
    const { des, time } = CatToolsCfg.get(this.LogicData!.ID)!;
    showPicture(catIn(this.node).bone('thing'), toolPicture(this.LogicData!.ID));
    this.labDes.text = des;
    this.labAddTime.text = `乖巧时间+${time}s`;
  }

  onUse(): void {
    applyTool(this.LogicData!.ID, () => this.hide());
  }
}
