import { to, type Node, type Point, type TouchEvent } from '../../../engine';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { showPicture } from '../../gameform/level/changes';
import { kinds } from './kinds';
import { isCovered, type Tile } from './tiles';

interface BoxData {
  tile: Tile;
  onTap: (tile: Tile, at: Point) => void;
}

const SHADE = 0xb2adc9;
const PRESSED = { seconds: 0.08, scale: 1.07 };

const inShade = (colour: number): number =>
  [16, 8, 0].reduce((sum, shift) => sum + (Math.round((((colour >> shift) & 255) * ((SHADE >> shift) & 255)) / 255) << shift), 0);

/** A tile on the screen. Covered ones lie in the shade. */
export class level96Box extends EntityLogic<BoxData> {
  face!: Node;
  thing!: Node;
  private isDark = false;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    const { events } = this.node;
    events.on('touchstart', () => this.swell(PRESSED.scale), this);
    events.on('touchcancel', () => this.swell(1), this);
    events.on('touchend', this.tap, this);
    this.isDark = isCovered(this.tile);
    this.dress();
  }

  get tile(): Tile {
    return this.LogicData!.tile;
  }

  /** Shows its kind, which a shuffle may have changed. */
  dress(): void {
    showPicture(this.thing, `thing${this.tile.kind}`);
    [this.face.color, this.thing.color] = this.colours;
  }

  /** The light comes back when the last one is gone that lay over it. */
  light(): void {
    const isDark = isCovered(this.tile);
    if (isDark === this.isDark) return;
    this.isDark = isDark;
    const [face, thing] = this.colours;
    this.face.run(to(0.2, { color: face }));
    this.thing.run(to(0.2, { color: thing }));
  }

  private get colours(): [number, number] {
    const { tint } = kinds[this.tile.kind]!;
    return this.isDark ? [inShade(tint), SHADE] : [tint, 0xffffff];
  }

  private tap(event: TouchEvent): void {
    this.swell(1);
    this.LogicData!.onTap(this.tile, event.location);
  }

  private swell(scale: number): void {
    for (const part of [this.face, this.thing]) part.run(to(PRESSED.seconds, { scale }));
  }
}
