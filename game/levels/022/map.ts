import { backOut, to, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { appear } from '../../gameform/items/appear';
import { callOut, hop } from '../../gameform/items/feedback';
import { playLoss, lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal, vanish } from '../../gameform/level/moves';
import { shortCircuit } from '../../gameform/level/short-circuit';
import { StorageMap } from '../../gameform/storage/storage-map';
import { GlassDoor } from './door';
import { plugItemNode22 } from './goods';

/** A bad plug is found out after a moment; the smoke takes longer. */
const SECONDS = { shock: 1, smoke: 4 };

/** The socket, while the plug is in the hand. */
const SOCKET = { ready: 0x8dffb0, not: 0xb3a2b0, usual: 0xffffff };
const WARN_SECONDS = 0.8;

/** From beyond the left edge of every screen. */
const PLUG_WAY = 420;

/** A cabinet that keeps damp out: packed, shut and plugged in, it hums. */
export class levelMap22 extends StorageMap {
  plugNode!: Node;
  plugBtnNode!: Node;
  /** The same button in its colour. */
  plugDue!: Node;
  /** Beside the socket, while the plug is in the hand too early. */
  notYet!: Node;
  /** With its three doors and their buttons, in the same order. */
  doors: Node[] = [];
  buttons: Node[] = [];
  /** The power is on, so a loss is a short circuit. */
  _isCut = false;
  private plugPlace = 0;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this._isCut = false;
    this.plugPlace = this.plugNode.x;
    this.plugNode.x -= PLUG_WAY;
    this.plug.getComponent(plugItemNode22)!.setData({ uuid: this.node.uuid });
  }

  /** The plug and its socket come in; that may be too early. */
  onBtnPlug(): void {
    if (this.isSettled) return;
    this.plugBtnNode.active = false;
    this.plugNode.run(to(0.5, { x: this.plugPlace }, backOut));
    if (!this.isReady) this.scheduleOnce(() => this.remind(), 0.6);
  }

  /** The button for the plug wakes as soon as everything is in and shut. */
  showPower(): void {
    const { isReady, plugDue } = this;
    if (isReady === plugDue.active) return;
    if (!isReady) {
      vanish(plugDue);
      return;
    }
    reveal(plugDue, 0.3);
    this.remind();
  }

  /** While the plug is in the hand, its socket is barred and what is open or loose calls, or all is well. */
  showWhetherReady(isHeld: boolean): void {
    const { isReady, notYet } = this;
    this.socket.color = isHeld ? SOCKET[isReady ? 'ready' : 'not'] : SOCKET.usual;
    this.unschedule(this.warn);
    if (!isHeld || isReady) {
      if (notYet.active) vanish(notYet);
      return;
    }
    appear(notYet);
    this.warn();
    this.schedule(this.warn, WARN_SECONDS);
  }

  private readonly warn = (): void => {
    const { doors, buttons, left } = this;
    for (const [index, door] of doors.entries()) if (!door.getComponent(GlassDoor)!.isShut) callOut(buttons[index]!);
    left.forEach(callOut);
  };

  /** That all is in its place doesn't win: only the plug ends it. */
  override onChangeItemNum(payload: ItemCount): void {
    if (!this.isOwnCount(payload)) return;
    this.itemNumCur += payload.isAdd ? 1 : -1;
    if (!payload['isPlug']) {
      this.showPower();
      return;
    }
    this._isCut = true;
    if (this.itemNumCur === this.itemNumTotal + 1 && this.openDoor < 0) {
      // Glass that light falls through.
      for (const door of this.doors) door.run(to(0.6, { opacity: 110 }));
      this.showTidy();
      this.onGameOver(true);
      return;
    }
    events.send(FrameworkEvent.SHOW_MIAO_ANIM);
    // Whoever loses sees why.
    this.notYet.active = true;
    this.warn();
    this.schedule(this.warn, WARN_SECONDS);
    this.endOffers();
    this.scheduleOnce(() => this.onGameOver(false), SECONDS.shock);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin || !this._isCut) super.onGameOver(isWin);
    else if (this.beginEnd(false)) this.blowFuse();
  }

  protected override get win(): WinEnding {
    return { sparkle: null, clips: ['变干净', '收纳成功', '烘干机'] };
  }

  protected override get loss(): LossEnding {
    return lossWithCurtain(this);
  }

  protected override get tidied(): readonly Node[] {
    return this.doors[0]!.parent!.need('inside').children;
  }

  /** A door for those who find all shut, the things, and then what is left to do. */
  protected override remind(): void {
    if (this.isSettled) return;
    const isPacked = this.itemNumCur === this.itemNumTotal;
    const { isReady, openDoor } = this;
    if (isReady) hop(this.plugBtnNode.active ? this.plugBtnNode : this.plug, 12);
    else if (isPacked) hop(this.buttons[openDoor]!, 12);
    else if (openDoor < 0) hop(this.buttons[Common.randomNumBoth(0, 2)]!, 12);
    else super.remind();
  }

  private get isReady(): boolean {
    return this.itemNumCur === this.itemNumTotal && this.openDoor < 0;
  }

  private get plug(): Node {
    return this.plugNode.need('插头');
  }

  private get socket(): Node {
    return this.plugNode.need('插头2');
  }

  /** Its number, or -1. */
  private get openDoor(): number {
    return this.doors.findIndex((door) => !door.getComponent(GlassDoor)!.isShut);
  }

  private blowFuse(): void {
    shortCircuit(this, this.view, Common.toNodeSpaceAR(this.socket, this.view));
    this.scheduleOnce(() => {
      events.send(FrameworkEvent.COUNTDOWN_OVER);
      playLoss(this, this.loss);
    }, SECONDS.smoke);
  }
}
