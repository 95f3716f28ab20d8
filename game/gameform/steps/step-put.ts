import { forever, sineInOut, to, type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { gleamOver, settle } from '../items/feedback';
import { StepItem, type StepData, type StepItemRow } from './step-item';

export interface StepPutRow extends StepItemRow {
  /** A bottle: it lets out a drop wherever it passes a place. Otherwise it is a pair, and each release places a piece. */
  drips?: boolean;
  sound?: string;
}

/** What belongs in a free place shimmers there as long as it is carried. */
const SHADE = { dark: 170, pale: 60, seconds: 0.5 };

interface Rest {
  place: Point;
  scale: number;
}

/**
 * Fills places with drops or pieces. The pieces of a pair are its children "logo1" and "logo2": the first one goes with
 * the finger, the other one stays on the tray until it is the last.
 */
export abstract class StepPut extends StepItem {
  protected abstract override readonly row: StepPutRow & { works: Record<number, string> };
  private piece: Node | null = null;
  private other: Node | null = null;
  private pieceAtRest: Rest = { place: { x: 0, y: 0 }, scale: 1 };

  override setData(data: StepData): void {
    const { node } = this;
    this.piece = node.child('logo1');
    this.other = node.child('logo2');
    if (this.piece) this.pieceAtRest = { place: this.piece.position, scale: this.piece.scale };
    super.setData(data);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isHeld || !this.piece) return;
    this.other?.moveInto(this.parentNode!);
    this.piece.position = this.tip.position;
    this.piece.scale = 1;
  }

  override onItemMove(_event: TouchEvent): void {
    if (!this.row.drips) return;
    const place = this.free.find((one) => this.meets(one));
    if (!place) return;
    if (this.isDue) this.fill(place);
    else this.err();
  }

  protected override showWay(): void {
    for (const place of this.free) {
      if (place.active) continue;
      place.stopActions();
      place.active = true;
      place.opacity = SHADE.pale;
      place.run(forever(to(SHADE.seconds, { opacity: SHADE.dark }, sineInOut), to(SHADE.seconds, { opacity: SHADE.pale }, sineInOut)));
    }
  }

  protected override rest(): void {
    super.rest();
    for (const place of this.free) place.active = false;
    if (!this.piece) return;
    const { place, scale } = this.pieceAtRest;
    // The last one lies in the middle.
    this.piece.position = this.other?.active ? place : { x: 0, y: place.y };
    this.piece.scale = scale;
  }

  protected override judge(step: number): void {
    if (!this.row.drips) this.place();
    else if (this.isDue && this.layersOf(step).length === 0) this.report();
  }

  /** Those that are still empty. */
  protected override layersOf(step: number): readonly Node[] {
    return super.layersOf(step).filter(({ lock }) => !lock);
  }

  protected override report(): void {
    events.send('LEVEL_76_STEP_CHANGE', { putName: this.node.name });
  }

  private get free(): readonly Node[] {
    return this.targets.filter(({ lock }) => !lock);
  }

  private place(): void {
    const places = this.targets.filter((place) => this.meets(place));
    if (places.length > 0 && !this.isDue) {
      this.err();
      return;
    }
    const free = places.find(({ lock }) => !lock);
    if (!free) return;
    this.fill(free);
    this.report();
    if (this.other?.active) this.other.active = false;
    else this.node.active = false;
    this.rest();
  }

  /** It glides there from the hand. */
  private fill(place: Node): void {
    Lite.audio?.playAudio(this.row.sound ?? '物品吸附音效');
    place.lock = true;
    place.active = true;
    place.stopActions();
    place.opacity = 255;
    settle(place, this.tip.worldPosition);
    gleamOver(place);
  }
}
