import { repeat, to, type Node, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap68 } from './map';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    LEVEL_68_GEAR_CHANGE: number;
  }
}

const GEARS = 3;

/** "ticket2" takes the second gear, or a higher one. */
const gearFor = ({ name }: Node): number => Number(name.split('t').at(-1));

/** The cleaner on the carpet: the more it sucks, the more comes off. */
export class level68Item2 extends WorkTool {
  private mGear = 1;

  override start(): void {
    this.button.events.on('touchstart', this.onClickBtn, this);
    this.gear = 1;
  }

  get gear(): number {
    return this.mGear;
  }
  set gear(gear: number) {
    this.mGear = gear;
    for (const display of ['logo1', 'logo2'])
      for (const mark of this.node.need(`${display}/look`).children) if (Number(mark.name)) mark.active = Number(mark.name) === gear;
    events.send('LEVEL_68_GEAR_CHANGE', gear);
  }

  /** Pressing it doesn't lift the cleaner. */
  private onClickBtn(event: TouchEvent): void {
    event.stopPropagation();
    if (this.isFrozen) return;
    Lite.audio?.playAudio('风扇开关');
    this.gear = (this.gear % GEARS) + 1;
    this.button.run(to(0.06, { scale: 0.84 }), to(0.12, { scale: 1 }));
    this.askForPower();
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isHeld) (this.map as levelMap68).scare(true);
  }

  override onHoming(): void {
    super.onHoming();
    (this.map as levelMap68).scare(false);
    this.askForPower();
  }

  /** What is left wants more power: then its button lies in the light, and not the cleaner. */
  private askForPower(): void {
    this.node.need('logo1/power').active = this.isWeak;
  }

  private get isWeak(): boolean {
    const { goals } = this;
    return goals.length > 0 && !goals.some((layer) => this.reaches(layer));
  }

  protected override get isNext(): boolean {
    return super.isNext && !this.isWeak;
  }

  /** Here the gears are changed. */
  showButton(): void {
    this.button.run(repeat(4, to(0.16, { scale: 1.3 }), to(0.16, { scale: 1 })));
  }

  override reaches(layer: Node): boolean {
    return gearFor(layer) <= this.gear;
  }

  private get button(): Node {
    return this.node.need('logo1/look/按钮');
  }
}
