import { to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Common } from '../../core/common/common';
import { appear } from '../../gameform/items/appear';
import { callOut, hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { reveal, vanish } from '../../gameform/level/moves';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { shortCircuit } from '../../gameform/level/short-circuit';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import { caseLidNode } from './lid';
import { CasePlug } from './plug';

/** Of the room, so that the lights are seen. */
const DARKNESS = 165;
/** Until the smoke has gone. */
const SHOCK_SECONDS = 4;
const BOOT_SECONDS = 4;

/** A computer is put together: parts into the case, the glass shut, and then the plug. */
export class levelMap10 extends StorageMap {
  caseLidNode!: Node;
  mainBoard!: Node;
  /** In the case, where mounted parts go. */
  mounted!: Node;
  plugNode!: Node;
  /** On the socket, as long as the plug would blow the fuse. */
  notYet!: Node;
  /** The room goes dark, and light runs through the case. */
  mask!: Node;
  anim!: Node;
  /** The plug came too early. */
  mIsCut = false;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_PLUG, this, (isThere) => {
      this.plugNode.active = Boolean(isThere);
      this.barSocket();
    });
    events.on(FrameworkEvent.SHORT_CUT, this, () => {
      this.mIsCut = true;
      this.onGameOver(false);
    });
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { uuid } = this.node;
    // The plug comes last.
    this.itemNumTotal += 1;
    this.mIsCut = false;
    this.plug.setData({ uuid });
    this.caseLidNode.getComponent(caseLidNode)!.setData({ uuid });
  }

  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    this.barSocket();
  }

  /** Somebody takes the plug too early. */
  callForParts(): void {
    this.left.forEach(callOut);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) this.lightUp();
    if (isWin || !this.mIsCut) super.onGameOver(isWin);
    else if (this.beginEnd(false)) this.blowFuse();
  }

  protected override get loss(): LossEnding {
    return lossWithCurtain(this);
  }

  /** The glass is in the way of parts, and open when all are in. */
  protected override remind(): void {
    const { showItemNode, plugNode } = this;
    const lid = this.caseLidNode.getComponent(caseLidNode)!;
    const hasParts = showItemNode.children.length > 0;
    if (hasParts !== lid.isOpen) lid.beckon();
    else if (hasParts) super.remind();
    else hop(plugNode.need('插头'), 12);
  }

  /** Parts sit on the mainboard, or in the case. */
  protected override kindOf({ name }: Node): ItemKind {
    const seats = this.mainBoard.children.filter((seat) => seat.name === name);
    return { item: levelPutItem, data: seats.length > 0 ? { targetNodeArr: seats } : {} };
  }

  /** What is mounted stays where it is. */
  protected override get tidied(): readonly Node[] {
    return [];
  }

  protected override get win(): WinEnding {
    return { starts: { clip: '开机音效', seconds: BOOT_SECONDS }, sparkle: null, clips: ['收纳成功'], result: 0 };
  }

  private barSocket(): void {
    const { plug, plugNode, notYet } = this;
    if (plugNode.active && !plug.isInTime) appear(notYet);
    else if (notYet.active) vanish(notYet);
  }

  private get plug(): CasePlug {
    return this.plugNode.need('插头').getComponent(CasePlug)!;
  }

  private lightUp(): void {
    reveal(this.mask, 0.3, DARKNESS);
    this.anim.active = true;
    // Glass that light falls through.
    this.caseLidNode.run(to(0.6, { opacity: 120 }));
  }

  /** Somewhere in the machine: there is power in it by now. */
  private blowFuse(): void {
    const mounted = [...this.mounted.children, ...this.mainBoard.children].filter(({ tss }) => tss);
    const [part] = Common.getRandomArrayElements(mounted, 1);
    shortCircuit(this, this.view, Common.toNodeSpaceAR(part!, this.view));
    this.callForParts();
    this.scheduleOnce(() => events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: false }), SHOCK_SECONDS);
  }
}
