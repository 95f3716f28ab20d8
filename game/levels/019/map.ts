import { Armature, call, sineInOut, sineOut, to, toAndFro, wait, type Node, type Point } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { callOut } from '../../gameform/items/feedback';
import { fade } from '../../gameform/level/moves';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import { level19Item, markItem } from './brush';

/** How near the tip has to come to a stroke. */
const NEAR = 50;
const FADE_SECONDS = 1;
/** After the picture has come alive. */
const MEOW = 4.1;

/** A picture of a cat is put together and finished with a brush, and what is painted comes alive. */
export class levelMap19 extends StorageMap {
  /** The strokes, and how faintly they are sketched before. */
  markNode!: Node;
  sketchNode!: Node;
  /** The living picture lies under the painted one. */
  finallyNode!: Node;
  catNode!: Node;
  hairballNode!: Node;
  butterflyNode!: Node;
  endPosNode!: Node;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.itemNumTotal += this.strokes.length;
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.audio?.playAudioMusic('bgm');
  }

  override onChangeItemNum(payload: ItemCount): void {
    if (!this.isOwnCount(payload)) return;
    const couldPaint = this.canPaint;
    this.itemNumCur += payload.isAdd ? 1 : -1;
    if (this.canPaint !== couldPaint) this.sketch(this.canPaint);
    if (this.itemNumCur === this.itemNumTotal) this.onGameSuccess();
  }

  /** First the picture has to be put together. Whatever is painted counts as well: a piece that is lifted later stops nobody. */
  get canPaint(): boolean {
    return this.itemNumCur >= this.itemNumTotal - this.strokes.length;
  }

  paint(tip: Point): void {
    if (!this.canPaint) return;
    const { x, y } = this.markNode.toLocal(tip);
    for (const [index, stroke] of this.strokes.entries()) {
      const { node, isMark } = stroke;
      if (isMark || Math.hypot(node.x - x, node.y - y) >= NEAR) continue;
      this.sketchNode.children[index]!.active = false;
      stroke.ink(() => this.onChangeItemNum({ isAdd: true, uuid: this.node.uuid, node }));
    }
  }

  protected override kindOf(thing: Node): ItemKind | null {
    return thing.getComponent(level19Item) ? null : super.kindOf(thing);
  }

  private get strokes(): markItem[] {
    return this.markNode.children.map((mark) => mark.getComponent(markItem)!);
  }

  private get brush(): level19Item {
    return this.view.find('画笔')!.getComponent(level19Item)!;
  }

  /** Where the brush is missing shows as long as it may paint. */
  private sketch(isShown: boolean): void {
    const { sketchNode, brush } = this;
    sketchNode.active = isShown;
    sketchNode.stopActions();
    if (!isShown) return;
    sketchNode.run(toAndFro(0.7, { opacity: 90 }, { opacity: 255 }));
    callOut(brush.node);
  }

  /** Decided with the last stroke, and won when the cat has played. */
  private onGameSuccess(): void {
    this.decide();
    this.brush.layDown(this.endPosNode.position);
    this.view.need('emptyPlaces').active = false;
    this.finallyNode.active = true;
    for (const layer of [this.showItemNode, this.markNode]) fade(layer, FADE_SECONDS);
    this.scheduleOnce(() => this.comeAlive(), FADE_SECONDS);
  }

  private comeAlive(): void {
    const { catNode, hairballNode, butterflyNode } = this;
    const { x } = hairballNode;
    catNode.getComponent(Armature)!.play('bats');
    butterflyNode.run(toAndFro(0.14, { scaleX: 0.45 }, { scaleX: 1 }));
    butterflyNode.run(to(1.6, { x: -100, y: 176, angle: -20 }, sineInOut), to(2, { x: -174, y: 96, angle: 14 }, sineInOut));
    const squash = (scaleY: number) => [to(0.4, { scaleY }, sineInOut), to(0.4, { scaleY: 1 }, sineInOut)];
    hairballNode.run(
      wait(0.4),
      ...squash(0.9),
      wait(0.2),
      ...squash(0.9),
      call(() => this.onGameOver(true)),
      wait(0.2),
      to(0.4, { scaleY: 0.85 }),
      to(0.05, { scaleY: 1, x: x + 20, angle: 15 }, sineOut),
    );
    this.scheduleOnce(() => Lite.audio?.playAudio('喵'), MEOW);
  }
}
