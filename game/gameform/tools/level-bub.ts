import { backOut, change, frame, part, prefab, random as chance, Sprite, type Prefab, type SpriteFrame } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';

interface BubbleData {
  /** Which of its pictures. */
  type: number;
  /** 1, or -1 upside down: neighbours look less alike, turned as each is. */
  random: number;
  scale?: number;
}

const FIRST_SIZE = 0.7;
const GROWTH = 0.15;

/** A puff of foam on a layer. It swells with every rub until it is as large as drawn. */
export class levelBub extends EntityLogic<BubbleData> {
  spriteF: SpriteFrame[] = [];
  private size = 1;

  override onShow(): void {
    const { node, LogicData } = this;
    const { type = 0, random = 1, scale = 1 } = LogicData ?? {};
    node.opacity = 255;
    node.stopActions();
    node.scaleX = scale;
    node.scaleY = scale * random;
    node.getComponent(Sprite)!.frame = this.spriteF[type] ?? null;
    node.art.angle = chance() * 360;
    this.grow(0, FIRST_SIZE);
  }

  override willHide(): void {
    this.node.getComponent(Sprite)!.frame = null;
  }

  swell(): void {
    if (this.size < 1) this.grow(this.size, Math.min(1, this.size + GROWTH));
  }

  /** Only its look: a level may have scaled the node. */
  private grow(from: number, size: number): void {
    this.size = size;
    this.node.run(change(0.25, from, size, (value) => this.node.art.scale.set(value), backOut));
  }
}

/** The entity of a level's bubbles, with a picture for each type. */
export const bubbles = (name: string, ...pictures: string[]): Prefab =>
  prefab(name, levelBub, { spriteF: pictures.map(frame) }, [], { with: [part(Sprite)] });
