import { call, forever, to, type Node } from '../../../engine';
import { appear } from '../../gameform/items/appear';
import { celebrate } from '../../gameform/storage/celebrate';
import { StorageMap } from '../../gameform/storage/storage-map';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

const TURN = { seconds: 0.5, angle: -90 };
const CALL = { seconds: 0.45, scale: 1.16 };

/** A barbecue: once all the food lies ready, the player lights the grill. */
export class levelMap45 extends StorageMap {
  /** The plates in their order: a piece of food ends in the number of its own. */
  detectNode!: Node;
  /** The knob of the grill. */
  bakewareBtn!: Node;
  heatNode!: Node;
  smokeNode!: Node;
  /** The table is laid when the grill is hot. */
  settingsNode!: Node;
  /** From the first moment at which everything lay ready. */
  private canLight = false;

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.audio?.playAudioMusic('bgm');
  }

  /** The last piece does not win yet: it calls for the knob. */
  protected override onAllDone(): void {
    if (this.canLight) return;
    this.canLight = true;
    const { bakewareBtn } = this;
    bakewareBtn.events.on('touchstart', this.openBakeware, this);
    bakewareBtn.child('halo')!.active = true;
    bakewareBtn.run(forever(to(CALL.seconds, { scale: CALL.scale }), to(CALL.seconds, { scale: 1 })));
  }

  /** One turn lights the grill, and nothing can be lost any more. */
  openBakeware(): void {
    if (this.isSettled) return;
    const { bakewareBtn } = this;
    this.decide();
    Lite.audio?.playClickEffect();
    bakewareBtn.events.off('touchstart', this.openBakeware, this);
    bakewareBtn.stopActions();
    bakewareBtn.child('halo')!.active = false;
    bakewareBtn.run(
      to(TURN.seconds, { angle: TURN.angle, scale: 1 }),
      call(() => this.light()),
    );
  }

  private light(): void {
    const { heatNode, smokeNode, settingsNode } = this;
    Lite.audio?.playAudio('烧烤');
    Object.assign(heatNode, { active: true, opacity: 0 });
    heatNode.run(forever(to(0.4, { opacity: 255 }), to(0.4, { opacity: 215 })));
    smokeNode.active = true;
    settingsNode.children.forEach((setting, index) => appear(setting, 0.3 + index * 0.15));
    this.view.child('emptyPlaces')!.active = false;
    celebrate(this.tidied, this.view);
    this.onGameOver(true);
  }
}
