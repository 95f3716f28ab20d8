import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import type { courseMap } from '../course/course-map';
import type { Step } from '../course/step';
import { gleamOver, settle } from '../items/feedback';
import { poseOf } from '../items/pose';
import { nearestTo } from '../tools/contact';
import { shimmer } from '../tools/guide';
import type { RowData } from '../tools/row-tool';
import type { ToolRow } from '../tools/tool-row';
import { WorkTool } from '../tools/work-tool';

export interface PutRow extends ToolRow {
  /** A bottle: it lets out a drop wherever it passes a place. Otherwise it is a pair, and each release places a piece. */
  drips?: boolean;
  /** Over a place it turns as that is turned. */
  leans?: boolean;
  sound?: string;
}

/**
 * Fills the places of its step (`puts`) with drops or pieces. The pieces of a pair are its children "logo1" and "logo2": the
 * first one goes with the finger, the other one stays on the tray until it is the last.
 */
export class PutTool<Level extends courseMap = courseMap> extends WorkTool<Level, PutRow> {
  private piece: Node | null = null;
  private other: Node | null = null;
  private pieceAtRest = { place: { x: 0, y: 0 }, scale: 1 };
  /** Where it was let go: a piece that was drawn from the tray is back there before anything is judged. */
  private letGo = { places: [] as readonly Node[], at: { x: 0, y: 0 } };

  override setData(data: RowData): void {
    const { node } = this;
    this.piece = node.child('logo1');
    this.other = node.child('logo2');
    if (this.piece) this.pieceAtRest = { place: this.piece.position, scale: this.piece.scale };
    super.setData(data);
    // A piece over its place is the wrong one when it is let go there, unless its row says otherwise.
    if (!this.row.drips && !this.row.misuse && this.rules.misuse !== 'never') this.rules = { ...this.rules, misuse: 'laid' };
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isHeld || !this.piece) return;
    this.other?.moveInto(this.parentNode!);
    this.piece.position = this.tip.position;
    this.piece.scale = this.scaleInPlace(this.piece);
  }

  /** On a face that is far away a thing is smaller. */
  private scaleInPlace({ width }: Node): number {
    const [place] = this.free;
    const { scale, parent } = this.node;
    return place ? Math.abs((poseOf(place).scale * place.width) / (poseOf(parent!).scale * scale * width)) : 1;
  }

  override onItemMove(event: TouchEvent): void {
    const [place] = this.reachedPlaces;
    if (this.row.leans) this.carried.angle = place?.angle ?? 0;
    if (!this.row.drips) {
      if (this.due.length === 0) super.onItemMove(event);
      return;
    }
    if (!place) return;
    const step = this.due.find((one) => this.unfinished(one).includes(place));
    if (step) this.fill(step, place);
    else this.err();
  }

  /** Only where it may go now: before its turn that would be a trap. */
  override showWay(): void {
    const due = this.due.flatMap(this.unfinished);
    for (const place of this.free) {
      if (place.active || !due.includes(place)) continue;
      place.active = true;
      shimmer(place);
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

  protected override judge(step: Step): void {
    if (!this.row.drips) this.place(step);
    if (this.unfinished(step).length === 0) this.report(step);
  }

  override onHoming(): void {
    const places = this.reachedPlaces;
    // Whoever looks at the finger, and not at the piece above it, means the same place.
    const { worldPosition: finger } = this.node;
    const meant = places.length > 0 ? places : this.free.filter((place) => place.holds(finger));
    this.letGo = { places: meant, at: this.tip.worldPosition };
    super.onHoming();
  }

  override get fillsOneByOne(): boolean {
    return !this.row.drips;
  }

  /** What is in its place may have to be put there again later. */
  private get free(): readonly Node[] {
    // Also asked when it is held while the level goes.
    if (!this.levelMap) return [];
    return this.steps.flatMap((step) => this.unfinished(step)).filter(({ lock }) => !lock);
  }

  private get reachedPlaces(): readonly Node[] {
    return this.free.filter((place) => this.meets(place, this.rules.used));
  }

  private place(step: Step): void {
    const { places, at } = this.letGo;
    const nearest = nearestTo(
      at,
      this.unfinished(step).filter((place) => places.includes(place)),
    );
    if (!nearest) return;
    this.fill(step, nearest, at);
    if (this.other?.active) this.other.active = false;
    else if (this.unfinished(step).length === 0 && !this.row.lasts) this.node.active = false;
    this.rest();
  }

  /** It glides there from the hand. */
  protected fill(step: Step, place: Node, from = this.tip.worldPosition): void {
    Lite.audio?.playAudio(this.row.sound ?? '物品吸附音效');
    this.map.progress.finish(step, place);
    place.lock = true;
    place.active = true;
    place.stopActions();
    place.opacity = 255;
    settle(place, from);
    gleamOver(place);
  }
}
