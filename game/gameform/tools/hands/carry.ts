import { by, hide, to, together, type Node, type Point } from '../../../../engine';
import { Lite } from '../../../core/lite';
import type { Step } from '../../course/step';
import { fallInto } from '../../items/fall';
import { follow, gleamOver, hop, land, refuse, settle } from '../../items/feedback';
import { poseOf } from '../../items/pose';
import { Blows } from '../blows';
import { nearestTo } from '../contact';
import type { WorkTool } from '../work-tool';
import type { Hand } from './hand';
import { Haste } from './haste';

/** How far a thing still flies that was taken out. */
const FLIES = 70;
/** How high a thing hops that was missed. */
const STIRS = 14;

/** Tweezers, tongs, hooks, nets: one thing at a time is taken, and brought to a free place, into a vessel, or just out of its bed. */
export class Carry implements Hand {
  private load: Node | null = null;
  private bed: Node | null = null;
  private hasTold = false;
  private readonly haste = new Haste();
  private readonly blows = new Blows();
  private takenAt: Point = { x: 0, y: 0 };
  private lay = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, zIndex: 0 };

  constructor(private readonly tool: WorkTool) {}

  goals(step: Step): readonly Node[] {
    const { load } = this;
    return load ? this.placesIn(step).filter((place) => step.suits?.(load, place) ?? true) : this.tool.unfinished(step);
  }

  work(step: Step): void {
    const { tool, load } = this;
    const isAt = (thing: Node) => (step.isRipe?.(thing) ?? true) && tool.meets(thing, tool.rules.used, step.share);
    if (!load) {
      // Among things of several kinds only that is meant where the hand slows down.
      if (step.suits && this.haste.passes(tool.tip.worldPosition)) return;
      const ripe = nearestTo(tool.tip.worldPosition, tool.unfinished(step).filter(isAt));
      if (ripe && this.loosens(step, ripe)) this.take(step, ripe);
      return;
    }
    if (!goesSomewhere(step)) {
      const isAtNext = tool.unfinished(step).some((thing) => thing !== load && isAt(thing));
      if (this.isAway(step, isAtNext)) this.throwAway(step, load);
      else if (isAtNext) this.tellFull(load);
      return;
    }
    const isReached = (one: Node): boolean => tool.meets(one, tool.rules.used);
    const place = this.goals(step).find(isReached);
    if (place) this.put(step, load, place);
    else if (this.placesIn(step).some(isReached)) {
      // It doesn't belong there.
      this.putBack(load);
      tool.err();
    }
  }

  /** What is let go at the rim of its place still gets there; what has not arrived goes back to where it lay. */
  judge(step: Step): void {
    const { load, tool } = this;
    if (!load) {
      this.stir(step);
      return;
    }
    if (!goesSomewhere(step)) {
      this.throwAway(step, load);
      return;
    }
    const near = this.goals(step).find((one) => tool.meets(one, tool.rules.near));
    if (near) this.put(step, load, near);
    else if (!tool.row.keepsLoad) this.putBack(load);
  }

  stop(): void {
    if (this.load) this.putBack(this.load);
  }

  /** There is no room for another one. */
  private tellFull(load: Node): void {
    if (!this.hasTold) refuse(load);
    this.hasTold = true;
  }

  /** Let go with the finger on a thing, and the tip beside it: it can be taken, but not like that. */
  private stir(step: Step): void {
    const { finger, unfinished } = this.tool;
    const missed = unfinished(step).find((thing) => thing.awake && thing.holds(finger));
    if (missed) hop(missed, STIRS);
  }

  private isAway({ heldUntil }: Step, isAtNext: boolean): boolean {
    const { tool, takenAt, bed } = this;
    const { x, y } = tool.tip.worldPosition;
    if (typeof heldUntil === 'number') return Math.hypot(x - takenAt.x, y - takenAt.y) >= heldUntil;
    // Whoever has to carry it out sees the tip cross the border.
    const isOut = !tool.meets(bed!, heldUntil ? [0, 0.5] : tool.rules.used);
    return heldUntil ? isOut && heldUntil === 'out' : isAtNext || isOut;
  }

  private placesIn(step: Step): readonly Node[] {
    const { brings = [], into = [], inOrder = false } = step;
    const free = this.tool.map.parts.named(step, [brings, into].flat(2)).filter(({ lock }) => !lock);
    return inOrder ? free.slice(0, 1) : free;
  }

  /** What sits fast only shakes before the last of several strokes. */
  private loosens({ strokes = 1, pace = 0 }: Step, thing: Node): boolean {
    if (!this.blows.isDue(pace)) return false;
    if (this.blows.strike(thing) >= strokes) return true;
    if (this.tool.row.grips) Lite.audio?.playAudio(this.tool.row.grips);
    refuse(thing);
    return false;
  }

  private take(step: Step, thing: Node): void {
    const { tool } = this;
    const { x, y, angle, scaleX, scaleY, zIndex } = thing;
    Lite.audio?.playAudio(step.clip ?? tool.row.grips ?? '物品吸附音效');
    this.hasTold = false;
    this.load = thing;
    this.bed = thing.parent;
    this.takenAt = tool.tip.worldPosition;
    this.lay = { x, y, angle, scaleX, scaleY, zIndex };
    thing.stopActions();
    follow(thing, () => {
      const { carried, tip } = tool;
      moveAsItIs(thing, carried);
      Object.assign(thing, { position: carried === tip ? { x: 0, y: 0 } : tip.position, zIndex: -1 });
    });
    step.grabs?.(thing, tool.map);
    tool.showWay();
  }

  private putBack(thing: Node): void {
    this.load = null;
    land(thing, () => {
      thing.moveInto(this.bed!);
      Object.assign(thing, this.lay);
    });
  }

  private put(step: Step, thing: Node, place: Node): void {
    const isVessel = this.tool.map.parts.named(step, step.into).includes(place);
    if (step.does) step.does(thing, place, this.tool.map);
    else if (isVessel) fallInto(thing, place, () => {});
    else if (!place.active) this.appear(thing, place);
    else {
      place.lock = true;
      land(thing, () => {
        thing.moveInto(place);
        Object.assign(thing, { ...this.lay, x: 0, y: 0, angle: 0, zIndex: 0 });
      });
      gleamOver(thing);
    }
    if (!isVessel) place.lock = true;
    Lite.audio?.playAudio('物品吸附音效');
    this.done(step, thing);
  }

  /** Its place has a picture of its own for it. */
  private appear(thing: Node, place: Node): void {
    thing.active = false;
    place.active = true;
    settle(place, thing.worldPosition);
    gleamOver(place);
  }

  private throwAway(step: Step, thing: Node): void {
    const { view } = this.tool.map;
    const { angle } = poseOf(thing);
    moveAsItIs(thing, view);
    // In the tool it lay behind that: here it would be behind everything.
    Object.assign(thing, { angle: angle - poseOf(view).angle, zIndex: 0 });
    if (step.does) step.does(thing, this.tool.node, this.tool.map);
    else thing.run(together(by(0.5, { ...this.onwards(thing), angle: 40 }), to(0.5, { opacity: 0 })), hide);
    this.done(step, thing);
  }

  /** Away from where it lay. */
  private onwards({ x, y, parent }: Node): Point {
    const bed = parent!.toLocal(this.bed!.worldPosition);
    const far = FLIES / Math.max(1, Math.hypot(x - bed.x, y - bed.y));
    return { x: (x - bed.x) * far, y: (y - bed.y) * far };
  }

  private done(step: Step, thing: Node): void {
    this.load = null;
    this.tool.finish(step, thing);
    this.tool.showWay();
  }
}

/** As large as before, and what is mirrored stays so. */
function moveAsItIs(thing: Node, parent: Node): void {
  const grown = poseOf(thing.parent!).scale / poseOf(parent).scale;
  thing.moveInto(parent);
  thing.scaleX *= grown;
  thing.scaleY *= grown;
}

const goesSomewhere = ({ brings, into }: Step): boolean => (brings ?? into) !== undefined;
