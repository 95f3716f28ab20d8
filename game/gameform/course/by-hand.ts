import { clock, Sprite, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { ComesOff } from '../items/comes-off';
import { levelPutItem } from '../items/level-put-item';
import { enter, leave, type Side } from '../level/moves';
import { LoosePart } from '../machine/loose-part';
import type { courseMap } from './course-map';
import type { Step } from './step';

/** Two taps within so many milliseconds are one; whoever has to tap several times may be quick, and no slow one is a mistake. */
const DOUBLE_TAP = { once: 350, often: 160, early: 500 };

/** Milliseconds before it rests: what comes in only sways from then on. */
const NEARLY_THERE = 500;

/** The steps of a course that need no tool: something is tapped, comes off, or is put where it belongs. */
export class ByHand {
  private lastTap = 0;
  private readonly stepOf = new Map<Node, Step>();
  /** On which things have come in. */
  private readonly trays = new Map<Step, Node>();

  constructor(private readonly map: courseMap) {}

  /** Taps are heard from the start: some are mistakes. */
  listen(): void {
    const { progress, parts } = this.map;
    const switches = new Set(progress.steps.filter(({ taps }) => taps).flatMap((step) => parts.of(step)));
    for (const node of switches) node.events.on('touchstart', (event) => this.onTap(node, event), this.map);
    for (const step of progress.steps) {
      // Whoever just misses a tool beside it hasn't meant it.
      if (step.taps && step.strict) for (const node of parts.of(step)) node.isBackground = true;
      if (step.off) for (const part of parts.of(step)) part.events.on('touchstart', () => this.onPart(step), this.map);
      if (step.things && step.strict) this.bringThings(step);
      for (const thing of this.thingsOf(step))
        if (thing.getComponent(levelPutItem)) thing.events.on('touchend', () => this.onThing(step, thing), this.map);
    }
  }

  /** What is still held by something shows by what. */
  private onPart(step: Step): void {
    const { progress, isSettled } = this.map;
    if (!isSettled && !progress.isDone(step) && !progress.due.includes(step)) this.map.callForDue();
  }

  /** Let go before its turn, a thing goes home, and what comes first shows. */
  private onThing(step: Step, thing: Node): void {
    const { progress, isSettled } = this.map;
    const isDue = progress.due.includes(step) && this.next(step).includes(thing);
    if (!isSettled && !isDue && this.left(step).includes(thing)) this.map.callForDue();
  }

  begin(step: Step): void {
    if (step.off) this.letComeOff(step);
    if (step.things && !step.strict) this.bringThings(step);
  }

  /** The step for which a thing came in. */
  stepFor(thing: Node | undefined): Step | undefined {
    return thing && this.stepOf.get(thing);
  }

  thingsOf({ things }: Step): readonly Node[] {
    return things ? this.map.view.find(things)!.children : [];
  }

  /** What is left to do. */
  left(step: Step): readonly Node[] {
    if (step.things) return this.thingsOf(step).filter(({ active, tss }) => active && !tss?.isPutOver);
    const { parts, progress } = this.map;
    return parts.of(step).filter((part) => !progress.isFinished(step, part));
  }

  /** What can be done next: some have to wait for another. */
  next(step: Step): readonly Node[] {
    return this.left(step).filter((thing) => !(step.things ?? step.off) || (thing.getComponent(levelPutItem)?.isNext ?? true));
  }

  private onTap(node: Node, event: TouchEvent): void {
    event.stopPropagation();
    const { map } = this;
    const now = clock.now();
    const isOver = (step: Step): boolean => !step.once && map.progress.isDone(step);
    const isFor = (step: Step): boolean => step.taps !== undefined && map.parts.of(step).includes(node) && !isOver(step);
    const due = map.progress.due.find(isFor);
    const isOften = due && (due.times ?? map.parts.of(due).length) > 1;
    const pace = due ? (isOften ? 'often' : 'once') : 'early';
    if (map.isSettled || map.isWaiting || now - this.lastTap < DOUBLE_TAP[pace]) return;
    this.lastTap = now;
    if (due) this.tapped(due, node);
    else if (map.progress.steps.find(isFor)?.strict) map.onErrorGameOver();
    else if (map.progress.steps.some(isFor)) map.callForDue();
  }

  private tapped(step: Step, node: Node): void {
    if (this.map.progress.isFinished(step, node)) return;
    Lite.audio?.playAudio(step.clip ?? 'btnClick');
    const seconds = step.does?.(node, node, this.map);
    if (step.times === undefined) this.finish(step, node, seconds);
    else this.map.waitFor(seconds, () => this.map.report(step, node.worldPosition));
  }

  private letComeOff(step: Step): void {
    for (const part of this.map.parts.of(step)) removable(part).begin(() => this.finish(step, part, step.does?.(part, part, this.map)));
  }

  private finish(step: Step, part: Node, seconds: number | void): void {
    const { map } = this;
    map.progress.finish(step, part);
    const isLast = this.left(step).length === 0;
    map.waitFor(seconds, () => isLast && map.report(step, part.worldPosition));
  }

  /** On its place before its turn it is a mistake. */
  private isTurnOf(step: Step): boolean {
    const isDue = this.map.progress.due.includes(step);
    if (!isDue) this.map.onErrorGameOver();
    return isDue;
  }

  /** They come in, and each knows its places. */
  private bringThings(step: Step): void {
    const { view, hideItemNode, node } = this.map;
    const places = (step.onto ? view.find(step.onto)! : hideItemNode)?.children ?? [];
    const areaNode = step.area ? view.find(step.area) : null;
    const things = [...this.thingsOf(step)];
    for (const thing of things) {
      this.stepOf.set(thing, step);
      const item = thing.getComponent(levelPutItem) ?? Object.assign(thing.addComponent(levelPutItem), { goesHome: true });
      Object.assign(item, { fixed: true, refuses: true, ...step.as });
      if (step.strict) item.when = () => this.isTurnOf(step);
      item.setData({ areaNode, uuid: node.uuid, targetNodeArr: places.filter(({ name }) => name === thing.name) });
    }
    const holder = things[0]?.parent;
    if (holder) this.bringIn(step, holder);
  }

  private bringIn(step: Step, holder: Node): void {
    let { restsAt } = this.map;
    if (!holder.active) {
      this.trays.set(step, holder);
      // With the thing that they belong to, where that is on its way.
      const after = Math.max(0, (restsAt - clock.now()) / 1000 - 1);
      restsAt = clock.now() + (after + 1) * 1000;
      enter(holder, sideOf(holder), { after });
    }
    // What is taken before and laid down would go along with what is still coming in.
    holder.touchLimit = () => clock.now() > restsAt - NEARLY_THERE;
  }

  /** Once all things are where they belong, their tray leaves. */
  end(step: Step): void {
    const tray = this.trays.get(step);
    if (tray?.getComponent(Sprite)) leave(tray, sideOf(tray), { seconds: 0.6 });
  }
}

/** It is gone then, or lies about. */
export const removable = (part: Node): ComesOff | LoosePart => part.getComponent(LoosePart) ?? part.ensure(ComesOff);

const sideOf = (tray: Node): Side => (tray.x < 0 ? 'left' : 'right');
