import {
  backOut,
  call,
  change,
  frame,
  part,
  prefab,
  random as chance,
  easeIn,
  Sprite,
  to,
  together,
  type Node,
  type Prefab,
  type SpriteFrame,
} from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

interface BubbleData {
  /** Which of its kinds. */
  type: number;
  /** 1, or -1 mirrored: neighbours look less alike. */
  random: number;
  scale?: number;
  /** There is no room for a large one. */
  isSmall?: boolean;
}

/** Puffs are small, middling or large; each begins at a part of that, and swells with every rub. */
const SIZES = [0.66, 0.95, 1.25];
const FIRST_PART = 0.7;
const GROWTH = 0.15;
/** How it goes when water hits it, in units of the screen. */
const RUN_OFF = { way: [40, 100], seconds: [0.45, 0.8], size: 0.25 } as const;

const between = ([low, high]: readonly [number, number]): number => low + (high - low) * chance();

/** A puff of foam on a layer. */
export class levelBub extends EntityLogic<BubbleData> {
  /** By type, the pictures that such a bubble may have. */
  spriteF: SpriteFrame[][] = [];
  /** By type. */
  tints: number[] = [];
  private fullSize = 1;
  private size = 1;
  private isLoose = false;

  override onShow(): void {
    const { node, LogicData } = this;
    const { type = 0, random = 1, scale = 1, isSmall = false } = LogicData ?? {};
    const looks = this.spriteF[type] ?? [];
    node.opacity = 255;
    node.stopActions();
    node.scaleX = scale * random;
    node.scaleY = scale;
    node.color = this.tints[type] ?? 0xffffff;
    node.getComponent(Sprite)!.frame = looks[Math.floor(chance() * looks.length)] ?? null;
    this.isLoose = false;
    this.fullSize = SIZES[isSmall ? 0 : Math.floor(chance() * SIZES.length)]!;
    this.grow(0, FIRST_PART);
  }

  override willHide(): void {
    this.node.getComponent(Sprite)!.frame = null;
  }

  swell(): void {
    if (this.size < 1) this.grow(this.size, Math.min(1, this.size + GROWTH));
  }

  /** Water takes it along: down the thing, out of the layer, whose mask would cut it in two. */
  runOff(thing: Node): void {
    if (this.isLoose) return;
    this.isLoose = true;
    const { node } = this;
    const layerScale = node.parent!.parent!.scale;
    node.moveInto(thing);
    node.scaleX *= layerScale;
    node.scaleY *= layerScale;
    const seconds = between(RUN_OFF.seconds);
    node.stopActions();
    node.run(
      together(
        to(seconds, { y: node.y - between(RUN_OFF.way) }, easeIn(2)),
        to(seconds, { opacity: 0 }, easeIn(5)),
        change(seconds, this.size, RUN_OFF.size, (size) => this.look(size), easeIn(2)),
      ),
      call(() => Lite.entity.hideEntity(this)),
    );
  }

  private grow(from: number, size: number): void {
    this.size = size;
    this.node.run(change(0.25, from, size, (value) => this.look(value), backOut));
  }

  /** Only its look: a level may have scaled the node. */
  private look(size: number): void {
    this.node.art.scale.set(size * this.fullSize);
  }
}

const FOAM = ['foam', 'foamLow', 'foamSmall'];

/** The looks of bubbles by type: a number is foam of that colour, a name a picture. */
export const bubbleLooks = (kinds: readonly (number | string)[]) => ({
  spriteF: kinds.map((kind) => (typeof kind === 'number' ? FOAM : [kind]).map(frame)),
  tints: kinds.map((kind) => (typeof kind === 'number' ? kind : 0xffffff)),
});

/** The entity of a level's bubbles: `bubbles('level60Bub', 0xffffff, 0xe3d2ff)` is white foam, and lilac as type 1. */
export const bubbles = (name: string, ...kinds: (number | string)[]): Prefab =>
  prefab(name, levelBub, bubbleLooks(kinds), [], { with: [part(Sprite)] });
