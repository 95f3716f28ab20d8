import { frames, Sprite, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';
import { events } from '../../core/event/events';
import { hop } from '../items/feedback';
import { melt } from './melt';
import { StepItem, type StepData, type StepItemRow } from './step-item';

declare module '../../../engine/scene/node' {
  interface NodeValues {
    /** Of a brush: the name of the colour on its tip. */
    step?: string;
  }
}

export interface StepToolRow extends StepItemRow {
  /** Its colours lie in the box of its name. Each of its layers is named after the one that it needs. */
  picks?: boolean;
  /** Has no layer: it only has to pass over this part. */
  passes?: string;
  /** Drops of this name are rubbed in where it goes. */
  melts?: string;
}

/** Paints or wipes the layers of its step. Some are dipped into a colour first. */
export abstract class StepTool extends StepItem {
  protected abstract override readonly row: StepToolRow & { works: Record<number, string> };
  private boxNode: Node | null = null;

  override setData(data: StepData): void {
    super.setData(data);
    this.boxNode = data.boxNode;
  }

  override onItemMove(event: TouchEvent): void {
    const { picks, melts } = this.row;
    if (picks && this.isDue && !this.node.step && this.guarded().some((layer) => this.meets(layer))) {
      this.err();
      return;
    }
    super.onItemMove(event);
    if (melts && this.isHeld) melt(this.named(melts), (drop) => this.meets(drop));
    if (picks && this.isHeld) this.onPigment();
  }

  /** Takes the colour that its tip is dipped into. */
  protected onPigment(): void {
    const { node } = this;
    const tip = this.tip.worldPosition;
    const colour = this.colours.find((one) => one.name !== node.step && one.holds(tip));
    if (!colour) return;
    node.step = colour.name;
    // A quick hand crosses several colours: it gets the last one, with one sound.
    if (this.isTimely()) Lite.audio?.playAudio('刮黑头');
    const logo = node.child('logo')!;
    logo.active = true;
    logo.getComponent(Sprite)!.frame = frames.get(`texture/${node.name}头${colour.name}`, levelBundle(Lite.myGame.currentLevelId));
    this.showWay();
  }

  protected override get goals(): readonly Node[] {
    if (this.row.passes) return this.guarded();
    const unfinished = super.goals.filter((layer) => !layer.isOver);
    const paintable = unfinished.filter((layer) => this.takes(layer));
    if (paintable.length > 0) return paintable;
    return this.colours.filter(({ name }) => unfinished.some((layer) => layer.name.includes(name))).slice(0, 1);
  }

  /** On a palette a light is hard to see: the colour jumps as well. */
  protected override showWay(): void {
    super.showWay();
    for (const goal of this.goals) if (this.colours.includes(goal)) hop(goal, 14);
  }

  protected override guarded(): readonly Node[] {
    const { passes } = this.row;
    return passes ? this.named(passes) : super.guarded();
  }

  protected override work(step: number): void {
    super.work(step);
    if (this.row.passes) this.node.isOver ||= this.guarded().some((part) => this.meets(part));
  }

  /** Its colour has to be the right one. */
  protected override reaches(layer: Node): boolean {
    return super.reaches(layer) && this.takes(layer);
  }

  protected override judge(step: number): void {
    if (!this.row.passes) super.judge(step);
    else if (this.isDue && this.node.isOver) this.report();
  }

  protected override report(): void {
    events.send('LEVEL_76_TICKET_STEP_CHANGE', undefined);
  }

  /** Whether the layer needs what is on the tip. */
  private takes(layer: Node): boolean {
    return !this.row.picks || (this.node.step !== undefined && layer.name.includes(this.node.step));
  }

  private get colours(): readonly Node[] {
    const box = this.boxNode?.child(this.node.name);
    return (box?.children ?? []).filter(({ name }) => this.targets.some((layer) => layer.name.includes(name)));
  }
}
