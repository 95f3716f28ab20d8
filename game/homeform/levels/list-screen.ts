import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';
import { WindowEntity } from '../../core/windows/window-entity';
import { openCatHouse } from '../home/cat-house-door';
import { showCatDialog } from '../home/cat-dialog';
import { bobLamp } from '../home/lamp';

/** What the level list and the group picker share: lamp, cat, power button and cat house. */
export abstract class ListScreen<Data extends object> extends WindowEntity<Data> {
  btnCatHouse!: Node;
  imgCatDialog!: Node;
  btnAddPower!: Node;
  lampNode!: Node;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.setHomeAwake(false);
    events.on(FrameworkEvent.HAS_NEW_CAT_CHANGE, this, this.onShowNewCat);
  }

  override willHide(): void {
    super.willHide();
    this.setHomeAwake(true);
    this.unschedule(this.onLampAnim);
    this.unschedule(this.onShowCatDialog);
  }

  onAddPower(): void {
    bobLamp(this.lampNode, 1);
    Lite.entity.showEntity('powerWindow', this.node, { type: 2 });
  }

  onShowCatHouse(): void {
    openCatHouse(this);
  }

  onShowNewCat(): void {
    this.btnCatHouse.child('new')!.active = Lite.data.getHasNewCat();
  }

  protected startLampAndCat(): void {
    this.schedule(this.onLampAnim, 10);
    this.onShowCatDialog();
    this.schedule(this.onShowCatDialog, 6);
  }

  /** Runs `change` while the curtain covers the screen. */
  protected behindCurtain(change: () => void): void {
    Lite.ui.pushUIForm('transitionForm', { type: 1, cb: change }, null, Bundles.homeform);
  }

  /** The pictures of what the cat says; the group picker has them in one version only. */
  protected get dialogFolder(): string | undefined {
    return undefined;
  }

  /** The home screen lies behind: covered as a whole, it need not be drawn. */
  private setHomeAwake(isAwake: boolean): void {
    const home = this.node.parent?.child('stage');
    if (home) home.active = isAwake;
  }

  private readonly onLampAnim = (): void => bobLamp(this.lampNode, 2);
  private readonly onShowCatDialog = (): void => showCatDialog(this.imgCatDialog, this.dialogFolder);
}
