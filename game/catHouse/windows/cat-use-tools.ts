import type { Label, Node } from '../../../engine';
import { CatToolsCfg } from '../../sheets/cat-cfg';
import { popIn } from '../../core/windows/pop-in';
import { WindowEntity } from '../../core/windows/window-entity';
import { showPicture } from '../show-picture';
import { toolPicture } from '../tool-texts';
import { applyTool } from './apply-tool';

/** What a tool does, and whether it is to be used. */
export class catUseTools extends WindowEntity<{ ID: number }> {
  view!: Node;
  btnClose1!: Node;
  btnUse!: Node;
  imgLogo!: Node;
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
    popIn(this.view);
    const { des, time } = CatToolsCfg.get(this.LogicData!.ID)!;
    showPicture(this.imgLogo, toolPicture(this.LogicData!.ID));
    this.labDes.text = des;
    this.labAddTime.text = `乖巧时间+${time}s`;
  }

  onUse(): void {
    applyTool(this.LogicData!.ID, () => this.hide());
  }
}
