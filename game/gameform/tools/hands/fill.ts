import { Sprite, type Node } from '../../../../engine';
import type { Step } from '../../course/step';
import { isHeldOver, Pouring, type Pour } from '../../kitchen/pouring';
import { streamIn } from '../../kitchen/stream';
import { rise } from '../../level/changes';
import { fade, reveal } from '../../level/moves';
import type { Pours } from '../tool-row';
import type { WorkTool } from '../work-tool';
import type { Hand } from './hand';

const CLIPS = { liquid: '倒茶', powder: '倒粉状', paste: '挤奶油', pieces: '物品吸附音效' } as const;

/** Brought to its place the tool does the rest by itself: a bottle pours, a pump pumps, a stamp comes down. */
export class Fill implements Hand {
  isBusy = false;
  private readonly pouring: Pouring;

  constructor(private readonly tool: WorkTool) {
    this.pouring = new Pouring(tool, tool.tip, streamIn(tool.map.view));
  }

  goals(step: Step): readonly Node[] {
    return this.tool.unfinished(step);
  }

  work(step: Step): void {
    const { tool } = this;
    const place = this.isBusy ? undefined : this.goals(step).find((one) => isHeldOver(tool.tip, tool.node.need('look'), one));
    if (!place) return;
    this.isBusy = true;
    const end = (): void => this.end(step, place);
    const pour = this.pourInto(place);
    const seconds = step.fills ? pour.seconds.reduce((sum, one) => sum + one) : (step.does?.(place, tool.node, tool.map) ?? 0);
    tool.map.keepBusy(seconds);
    if (step.fills) this.pouring.begin(pour, (flows) => this.flow(place, flows), end);
    else tool.scheduleOnce(() => this.isBusy && end(), seconds);
  }

  judge(): void {}

  stop(): void {
    this.isBusy = false;
    this.pouring.stop();
  }

  /** It comes to light there, and what could be seen of it here is gone. */
  private flow(place: Node, seconds: number): void {
    const load = this.tool.node.find('load');
    if (place.getComponent(Sprite)?.type === 'filled') rise(place, seconds);
    else reveal(place, seconds);
    if (load) fade(load, seconds);
  }

  private pourInto(place: Node): Pour {
    const { flow = 'liquid', ...own }: Pours = this.tool.row.pours ?? { colour: 0xffffff };
    return { tilt: 70, drop: 70, seconds: [0.3, 1, 0.3], over: place, into: place, flow, clip: CLIPS[flow], ...own };
  }

  private end(step: Step, place: Node): void {
    this.isBusy = false;
    this.tool.map.keepBusy(0);
    this.tool.finish(step, place, step.fills ? step.does?.(place, this.tool.node, this.tool.map) : 0);
    this.tool.onTouchEnd();
  }
}
