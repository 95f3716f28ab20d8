import type { Label, Node } from '../../../engine';
import { CatToolsCfg } from '../../sheets/cat-cfg';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { showPicture } from '../show-picture';
import { toolPicture } from '../tools';

/** One tool in the bar, and how many there are. */
export class catToolsItem extends EntityLogic<{ ID: number }> {
  imgSelect!: Node;
  imgLogo!: Node;
  labName!: Label;
  labNum!: Label;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.node.events.on('touchstart', this.onClick, this);
    events.on(FrameworkEvent.CAT_TOOLS_CHANGE, this, this.onCount);
    events.on(FrameworkEvent.CLICK_CAT_TOOLS, this, this.onSelect);
  }

  override willHide(): void {
    this.node.events.off('touchstart', this.onClick, this);
    events.offAll(this);
  }

  override onShow(): void {
    const { ID } = this.LogicData!;
    this.imgSelect.active = false;
    showPicture(this.imgLogo, toolPicture(ID));
    this.labName.text = CatToolsCfg.get(ID)!.name;
    this.labNum.text = `x${Lite.data.getCatToolsById(ID)}`;
  }

  onClick(): void {
    events.send(FrameworkEvent.CLICK_CAT_TOOLS, this.LogicData!.ID);
  }

  onSelect(id: number): void {
    this.imgSelect.active = id === this.LogicData!.ID;
  }

  onCount(id: number): void {
    if (id !== this.LogicData!.ID) return;
    const count = Lite.data.getCatToolsById(id) ?? 0;
    if (count > 0) this.labNum.text = `x${count}`;
    else Lite.entity.hideEntity(this);
  }
}
