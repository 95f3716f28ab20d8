import type { Label, Node } from '../../../engine';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { UIForms } from '../../core/ui/ui-forms';
import { showPicture } from '../show-picture';
import { toolPicture, toolTime } from '../tools';

/** A tool that works, and how long it still does. */
export class useCatToolsItem extends EntityLogic<{ ID: number }> {
  imgLogo!: Node;
  labTime!: Label;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.node.events.on('touchstart', this.onClick, this);
    events.on(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, this, this.onTime);
  }

  override willHide(): void {
    this.node.events.off('touchstart', this.onClick, this);
    events.offAll(this);
  }

  override onShow(): void {
    const { ID } = this.LogicData!;
    showPicture(this.imgLogo, toolPicture(ID));
    this.labTime.text = toolTime(Lite.data.getCatToolsTimeById(ID) ?? 0);
  }

  onTime(id: number): void {
    if (id !== this.LogicData!.ID) return;
    const seconds = Lite.data.getCatToolsTimeById(id) ?? 0;
    if (seconds > 0) this.labTime.text = toolTime(seconds);
    else Lite.entity.hideEntity(this);
  }

  onClick(): void {
    const house = Lite.ui.getUIForm(UIForms.catHouse);
    if (house) Lite.entity.showEntity('catUseToolsEnd', house.node, this.LogicData);
  }
}
