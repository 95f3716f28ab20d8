import { Armature, backOut, by, call, repeat, shine, sineInOut, Sprite, to, wait, type MakeableClass, type Node } from '../../../engine';
import { careMap } from '../../gameform/level/care-map';
import { playLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { complete, startAfresh } from '../../gameform/tools/layer';
import type { levelToolItem } from '../../gameform/tools/level-tool-item';
import type { EntityData } from '../../script/entity/entity-logic';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import type { ItemCount } from '../../script/event/payloads';
import { Lite } from '../../script/lite';
import { level8NailsItem } from './nails-item';
import { REACH } from './paw';
import { level8PaoMoItem, level8ShavingItem } from './tools';

const kinds: Record<string, MakeableClass<levelToolItem>> = { 指甲: level8NailsItem, 剃毛刀: level8ShavingItem };

/** The cat hangs its head in from above. */
const PEEK = { height: 195, seconds: 0.2, stays: 2 };
const PAW_DOWN = -90;
const TRAY_WAY = 400;
const DULL = 0xe3cfb4;
const GLEAM_SECONDS = 1.5;
const gleam = shine({ seconds: GLEAM_SECONDS / 2, pause: 0, times: 2, strength: 0.4 });
/** Cells and brush of the hair, of each coat, and of the last one. */
const HAIR = 50;
const COAT = 100;
const LAST_COAT = 200;

/** A cat's paw is groomed: claws, hair, shampoo, water, cream. */
export class levelMap8 extends careMap {
  miaoAnim!: Node;
  override itemNumTotal = 5;

  protected override readonly effects = ['ef_mao', 'ef_paomo', 'ef_penwu', 'level8Bub'];
  protected override readonly after = {
    3: () => {
      for (const part of this.fur) part.run(to(0.5, { color: 0xffffff }));
    },
    4: () => this.rinsed(),
    5: () => this.creamed(),
  };

  protected override get win(): WinEnding {
    return { result: 3, sparkle: { on: this.roleNode, at: [-100, REACH] } };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', rest: 1 };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { roleNode } = this;
    for (const part of this.fur) part.color = DULL;
    for (const layer of ['dirt', 'foam', 'cream']) startAfresh(roleNode.child(layer)!, COAT, 130);
    startAfresh(roleNode.child('ticket1')!, HAIR);
    startAfresh(roleNode.child('ticket2')!, COAT);
    const targetNodeArr = roleNode.children.filter(({ name }) => name.includes('指甲'));
    for (const tool of this.showItemNode.children) {
      if (!tool.child('trigger')) continue;
      const kind = kinds[tool.name] ?? level8PaoMoItem;
      (tool.getComponent(kind) ?? tool.addComponent(kind)).setData({ targetNodeArr, roleNode, uuid: this.node.uuid, isRecoverPos: true, isPutOverCanMove: true });
    }
  }

  /** The tools come in, the cat says hello and holds out its paw. */
  override onShowLevelAnim(): void {
    const { view, showItemNode, roleNode, miaoAnim } = this;
    view.opacity = 255;
    view.y = 0;
    miaoAnim.opacity = 0;
    showItemNode.opacity = 0;
    roleNode.angle = PAW_DOWN;
    roleNode.opacity = 0;
    this.scheduleOnce(() => {
      showItemNode.x -= TRAY_WAY;
      showItemNode.opacity = 255;
      showItemNode.run(by(0.5, { x: TRAY_WAY }, backOut), call(() => this.peek('胜利喵', () => this.holdOut())));
    });
  }

  /** The cat does not look in when time runs short: its paw is here all along. */
  override onChangeCountdown(): void {
    if (Lite.myGame.isLevelOver) return;
    this.countdownNum -= 1;
    events.send(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    if (this.countdownNum <= 0) this.offerTime();
  }

  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    startAfresh(this.roleNode.child('ticket2')!, this.itemNumCur === 4 ? LAST_COAT : COAT);
  }

  /** The screen keeps its buttons, and the cat its tail: here the paw twitches. */
  override onErrorGameOver(): void {
    if (!this.isSettled) this.roleNode.run(repeat(3, to(0.05, { angle: 1.5 }), to(0.05, { angle: -1.5 })), to(0.05, { angle: 0 }));
    super.onErrorGameOver({ isNoShow: true });
  }

  override onAddTimeGameOver(): void {
    if (this.isSettled) return;
    events.send(FrameworkEvent.COUNTDOWN_OVER, true);
    this.onGameOver(false);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) {
      super.onGameOver(true);
      return;
    }
    if (!this.beginEnd(false)) return;
    this.peek('喵', () => {
      this.roleNode.opacity = 255;
      this.roleNode.run(wait(0.1), to(0.4, { angle: PAW_DOWN }));
      playLoss(this, this.loss);
    });
  }

  private get fur(): readonly Node[] {
    return [this.roleNode, this.roleNode.child('leg')!];
  }

  private peek(clip: string, then: () => void): void {
    const { miaoAnim } = this;
    miaoAnim.opacity = 255;
    miaoAnim.y += PEEK.height;
    miaoAnim.getComponent(Armature)?.play('newAnimation', 1);
    miaoAnim.run(by(PEEK.seconds, { y: -PEEK.height }), call(() => Lite.audio?.playAudio(clip)));
    this.scheduleOnce(() => {
      miaoAnim.opacity = 0;
      then();
    }, PEEK.seconds + PEEK.stays);
  }

  private holdOut(): void {
    const { roleNode } = this;
    roleNode.opacity = 255;
    roleNode.run(to(0.5, { angle: 0 }), call(() => this.LogicData?.cb?.()));
  }

  /** The last of the foam runs off, with the dirt that it has loosened, and the paw shines. */
  private rinsed(): void {
    for (const name of ['foam', 'dirt']) this.finish(name, (layer) => (layer.active = false));
    this.onShowCatMater();
  }

  /** Light passes over the paw, twice. */
  onShowCatMater(): void {
    const sprites = this.fur.map((part) => part.getComponent(Sprite)!);
    for (const sprite of sprites) sprite.look = gleam;
    this.scheduleOnce(() => {
      for (const sprite of sprites) sprite.look = null;
    }, GLEAM_SECONDS);
  }

  /** The cream is all over the paw, and soaks in. The cat waves. */
  private creamed(): void {
    this.roleNode.run(wait(1.2), repeat(3, to(0.16, { angle: 3 }, sineInOut), to(0.16, { angle: -3 }, sineInOut)), to(0.12, { angle: 0 }));
    this.finish('cream', (cream) => cream.run(wait(0.3), to(0.7, { opacity: 0 }, sineInOut), call(() => this.onShowCatMater())));
  }

  private finish(name: string, then: (layer: Node) => void): void {
    const layer = this.roleNode.child(name)!;
    complete(layer, layer.worldPosition, () => then(layer));
  }
}
