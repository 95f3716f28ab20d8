import type { Node, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { toolsByName } from '../../gameform/tools/tools-by-name';
import { WorkTool } from '../../gameform/tools/work-tool';
import { isOnPaw, size } from './outline';

/** Used on the paw when its boxes overlap. */
const rules = { near: [0.5, 0.5], used: [0.5, 0.5] } as const;

/** Whatever it does, it does on the paw, whose box is that of the hair. */
abstract class PawTool extends WorkTool {
  protected override guarded(): readonly Node[] {
    return this.named('ticket1');
  }
}

/** The step in which the paw comes clean. */
const RINSE = 3;

/** Bottles and tubes are turned over in the hand. "ticket2" has nothing to show: it only measures what they do. */
abstract class CoatTool extends PawTool {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isHeld) this.node.scaleY = -this.initScale;
  }

  protected override report(step: number): void {
    if (step === RINSE) events.send(FrameworkEvent.SHOW_CAT_MATERIAL);
    super.report(step);
  }

  protected override finish(layer: Node): void {
    layer.isOver = true;
  }

  /** No foam in the air beside the paw. */
  protected override rubs(): boolean {
    const { x, y } = this.named('foam')[0]!.toLocal(this.tip.worldPosition);
    return isOnPaw(x + size[0] / 2, size[1] / 2 - y);
  }
}

export const level8ShavingItem = toolsByName(
  {
    剃毛刀: {
      works: { 1: 'ticket1' },
      held: -135,
      goal: { cells: 90 },
      atRest: ['look'],
      inHand: ['anim'],
      clip: { name: '剃毛' },
      effect: { name: 'ef_mao', angle: 135, onlyNear: true },
    },
  },
  rules,
  PawTool,
);

export const level8PaoMoItem = toolsByName(
  {
    香波: {
      works: { 2: 'ticket2' },
      held: 135,
      goal: { cells: 50 },
      clip: { name: '泡沫清洁' },
      effect: { name: 'ef_paomo', onlyNear: true },
      foam: { name: 'level8Bub', on: 'foam' },
    },
    喷雾: {
      works: { 3: 'ticket2' },
      along: { 3: ['foam', 'dirt'] },
      held: 135,
      goal: { cells: 50 },
      clip: { name: '喷雾' },
      effect: { name: 'ef_penwu', at: [38, 8], onlyNear: true },
    },
    护脚膏: {
      works: { 4: 'ticket2' },
      along: { 4: ['cream'] },
      held: 135,
      goal: { cells: 50 },
      atRest: ['盖子'],
      clip: { name: '护脚膏' },
    },
  },
  rules,
  CoatTool,
);
