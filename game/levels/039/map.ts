import { Armature, backOut, hide, screen, sineInOut, Sprite, to, wait, type Node, type SpriteFrame } from '../../../engine';
import type { EntityData, EntityLogic } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { UIScrollSelectNew, type ScrollReport } from '../../core/selector/ui-scroll-select-new';
import { Words } from '../../core/widgets/words';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver, land, settle } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { showPicture, turnOver } from '../../gameform/level/changes';
import { fade, reveal, vanish } from '../../gameform/level/moves';
import { course } from './course';
import { level39ItemDropPhone, level39ItemPut } from './items';
import { CARD } from './parts';

const BACK = '手机背';
/** What the cat says when the old phone rings. */
const CALL = '39';
const HAND_SECONDS = 3;
const HANDS = { hand1: { from: -335, to: -123 }, hand2: { from: 285, to: 94 } };
/** A toe of the paw appears with each note. */
const NOTE = { first: 0.3, each: 0.2 };

export class levelMap39 extends courseMap {
  declare hideItemNode: Node;
  phone!: Node;
  /** What the cat says of the part in the middle of the wheel. */
  desNode!: Node;
  scollNode!: Node;
  backCover!: Node;
  catNode!: Node;
  /** With this, the cat calls. */
  catPhone!: Node;
  /** What it was thrown away for comes back. */
  biscuit!: Node;
  front!: SpriteFrame;
  mShowPhone: EntityLogic | null = null;
  private pieces: readonly Node[] = [];

  override readonly course = course;

  protected override get win(): WinEnding {
    return { cat: { plays: 'feasts', with: this.biscuit } };
  }
  protected override get loss(): LossEnding {
    const { scollNode, phone, backCover, mShowPhone, dropItemNode } = this;
    const sweeps = [scollNode, phone, backCover, mShowPhone?.node ?? null, dropItemNode];
    return { sweeps: sweeps.filter((node) => node?.awake), towards: 'right', rest: 1 };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.LEVEL_39_CHANGE_UI, this, () => vanish(this.desNode));
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.entity.hideAllEntity('level39Phone', true);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { hideItemNode, showItemNode, backCover, phone } = this;
    const { uuid } = this.node;
    this.pieces = [...showItemNode.children];
    hideItemNode.active = true;
    hideItemNode.children.forEach((place, index) => Object.assign(place, { active: false, zIndex: index }));
    this.pieces.forEach((part, index) => part.getComponent(level39ItemPut)!.onChangeInitZindex(index));
    for (const part of [...this.pieces, backCover])
      Object.assign(part.getComponent(levelPutItem)!, { fixed: true }).setData({
        targetNodeArr: hideItemNode.children.filter(({ name }) => name === part.name),
        uuid,
      });
    for (const name of ['animNode', '手机亮']) phone.need(name).active = false;
    this.showPlaces();
  }

  /** The wheel turns, or has come to rest. */
  onUIScrollSelect({ type, nameIndex }: ScrollReport): void {
    vanish(this.desNode);
    // While the lid is due, nobody should be told to take the card.
    if (type === UIScrollSelectNew.EventTypeNew.SCROLL_END && !this.isTurnOf(BACK)) this.explain(nameIndex);
  }

  override onChangeItemNum(report: ItemCount): void {
    super.onChangeItemNum(report);
    this.showPlaces();
  }

  /** It tells of the parts all the time. */
  protected override get busyCat(): Node {
    return this.catNode;
  }

  /** The cat speaks where it would cheer. */
  protected override readonly rejoice = (): void => {};

  override onGameOver(isWin: boolean): void {
    vanish(this.desNode);
    super.onGameOver(isWin);
  }

  private explain(name: string): void {
    const { desNode } = this;
    showPicture(desNode.need('imgTitle'), `title${name}`);
    desNode.need('imgDes').getComponent(Words)!.text = `des${name}`;
    if (!desNode.active) reveal(desNode, 0.15);
  }

  /** Only where something can go now: what others stand on comes first. */
  private showPlaces(): void {
    const isPlaced = ({ tss }: Node): boolean => tss?.isPutOver ?? false;
    for (const place of this.phone.need('outlines').children) {
      const part = this.pieces.find(({ name }) => name === place.name);
      const isFree = [BACK, CARD].includes(place.name)
        ? this.isTurnOf(place.name)
        : part !== undefined && !isPlaced(part) && part.getComponent(level39ItemPut)!.after.every(isPlaced);
      if (!isFree) place.active = false;
      else if (!place.active) reveal(place, 0.2, place.opacity);
    }
  }

  bringBackCover(): void {
    const { backCover, desNode } = this;
    vanish(desNode);
    backCover.active = true;
    settle(backCover, { x: backCover.worldPosition.x, y: -screen.height / 2 });
  }

  close(): void {
    const { phone, hideItemNode, front } = this;
    const show = (): void => {
      hideItemNode.active = false;
      phone.getComponent(Sprite)!.frame = front;
      phone.need('logo').active = false;
    };
    turnOver(phone, show);
    this.explain(CARD);
  }

  boot(): void {
    const { phone } = this;
    const [lit, scene] = [phone.need('手机亮'), phone.need('animNode')];
    land(phone, () => (phone.position = { x: 0, y: 0 }), 0.6);
    fade(this.scollNode, 0.4);
    vanish(this.desNode);
    Lite.audio?.playAudio('手机开机');
    reveal(lit, 0.8);
    lit.need('paw').children.forEach((toe, index) => {
      const { scale } = toe;
      toe.scale = 0;
      toe.run(wait(NOTE.first + NOTE.each * index), to(0.3, { scale }, backOut));
    });
    scene.active = true;
    const greeting = scene.need('des');
    greeting.opacity = 0;
    greeting.run(to(HAND_SECONDS, { opacity: 255 }));
    for (const [name, way] of Object.entries(HANDS)) {
      const hand = scene.need(name);
      hand.x = way.from;
      hand.run(to(HAND_SECONDS, { x: way.to }, sineInOut));
    }
    this.scheduleOnce(() => this.ring(), HAND_SECONDS + 0.5);
  }

  private ring(): void {
    if (this.isSettled) return;
    const { phone, catNode, catPhone } = this;
    const { uuid } = this.node;
    // The hands let go of it, and wave good-bye.
    for (const [name, way] of Object.entries(HANDS)) phone.need(`animNode/${name}`).run(to(0.5, { x: way.from * 1.2, opacity: 0 }), hide);
    phone.ensure(level39ItemDropPhone).setData({ uuid });
    this.mShowPhone = Lite.entity.showEntity('level39Phone', phone.parent!, { x: phone.x, y: phone.y, uuid });
    this.explain(CALL);
    catPhone.active = true;
    land(catPhone, () => {
      catPhone.moveInto(catNode.getComponent(Armature)!.bone('head'));
      Object.assign(catPhone, { position: { x: 84, y: 34 }, angle: -14, scale: 1 });
    });
  }

  uncover(): void {
    vanish(this.desNode);
    if (this.mShowPhone) gleamOver(this.mShowPhone.node.need('oldPhone'));
  }
}
