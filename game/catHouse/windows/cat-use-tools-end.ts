import type { Label, Node } from '../../../engine';
import { CatToolsCfg } from '../../sheets/cat-cfg';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { PopUp } from '../../core/windows/pop-up';
import { showPicture } from '../show-picture';
import { toolPicture, toolTime } from '../tools';
import { applyTool } from './apply-tool';
import { catIn } from './cat-in';

/** A tool that still works: how long, and whether another one is to follow. */
export class catUseToolsEnd extends PopUp<{ ID: number }> {
  btnUse!: Node;
  labName!: Label;
  labDes!: Label;
  labAddTime!: Label;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnUse, this.onUse],
    ] as const;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, this, this.onTime);
  }

  override onShow(): void {
    const { ID } = this.LogicData!;
    const { name, des } = CatToolsCfg.get(ID)!;
    showPicture(catIn(this.node).bone('thing'), toolPicture(ID));
    this.labName.text = name;
    this.labDes.text = des;
    if (Lite.data.getCatToolsTimeById(ID) === undefined) this.hide();
    else this.onTime(ID);
  }

  onTime(id: number): void {
    if (id !== this.LogicData!.ID) return;
    this.labAddTime.text = `${CatToolsCfg.get(id)!.name} 生效中:${toolTime(Lite.data.getCatToolsTimeById(id) ?? 0)}`;
  }

  onUse(): void {
    const { ID } = this.LogicData!;
    if ((Lite.data.getCatToolsById(ID) ?? 0) > 0) {
      applyTool(ID, () => this.hide());
      return;
    }
    Lite.ui.showToast('道具不足，请开盲盒获得！');
    this.hide();
  }
}
