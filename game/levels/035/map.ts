import { anyOf, type Node } from '../../../engine';
import { hush, loop, playOn } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { carpetMap, washRules } from '../../gameform/carpet/carpet-map';
import { carpetTools } from '../../gameform/carpet/carpet-tools';
import { hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { enter, vanish } from '../../gameform/level/moves';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { bath } from './sizes';
import { tools } from './tools';
import { level35PumpingItem } from './water';

/** How high the water stands: at first, and after a rinse. */
const HEIGHT = { first: 0.62, rinsed: 0.5 };
const SECONDS = { rinse: 0.4, runOff: 1, pump: 2.5, refill: 3.5, look: 2.2 };
const CALL = { every: 3, height: 12 };

export class levelMap35 extends carpetMap {
  /** Clean water. */
  shimizuNode!: Node;
  hydrantNode!: Node;
  /** Where the hose of the pump ends. */
  pipeNode!: Node;
  endItemNode!: Node;
  override readonly course = course;
  override readonly toolRows = { ...carpetTools, ...tools };
  /** Three rows that fill the pool: no cell is a sliver along its edge, where no thumb would look for it. */
  protected override readonly ownRules = { ...washRules, cell: 147 };

  /** Somebody has waited for this longer than the player. */
  protected override get win(): WinEnding {
    const { hydrantNode, endItemNode, roleNode } = this;
    return {
      scene: [
        { leaves: hydrantNode, over: 'right' },
        { after: 0.5, shows: endItemNode },
      ],
      cat: { plays: 'floats', onto: roleNode, at: bath, scale: 0.72, after: 0 },
      clips: ['变干净', '收纳成功'],
      sparkle: { at: [-50, -84] },
      after: 1.5,
    };
  }

  /** The hydrant comes when all else is gone. */
  protected override get loss(): LossEnding {
    const { hydrantNode } = this;
    return hydrantNode.active ? { ...super.loss, sweeps: [hydrantNode] } : super.loss;
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const piece of this.dropItemNode!.children) piece.getComponent(levelPutItem)!.setData({ uuid: this.node.uuid });
    this.sewage.stand(HEIGHT.first);
    this.schedule(this.callOut, CALL.every);
  }

  /** Nothing clogs the drain any more. */
  empty(): void {
    this.unschedule(this.callOut);
    this.sewage.flow(0, SECONDS.runOff);
  }

  protected override onRinse(percent: number): void {
    // What is still to be rinsed must be seen through it.
    this.water.opacity = Math.min(this.murk, 40 + percent);
    this.sewage.flow((HEIGHT.rinsed * percent) / 100, SECONDS.rinse);
  }

  /** The first water still runs off by itself. */
  protected override onRinsed(): void {
    if (!this.progress.due.some(({ tool }) => tool === '抽水泵_8')) this.empty();
  }

  pumpOut(): void {
    loop(this.node, '抽水泵');
    Lite.entity.showEntity('choushuibeng', this.pipeNode, {});
    this.sewage.flow(0, SECONDS.pump, () => {
      const place = this.roleNode.need('pumpingPosNode');
      vanish(place, 0.3);
      place.lock = false;
      this.stopWater();
      this.finish('sewageNode');
    });
  }

  bringHydrant(): void {
    enter(this.hydrantNode, 'right', { seconds: 0.6 });
  }

  /** The tap is open: nothing is left to do but to look on. */
  refill(): void {
    this.finish('消防栓_9');
  }

  protected override onAllDone(): void {
    this.decide();
    playOn(this.node, '注水');
    Lite.entity.showEntity('level35Jet', this.hydrantNode.need('trigger1'), {});
    this.shimizuNode.getComponent(level35PumpingItem)!.flow(1, SECONDS.refill, () => {
      this.stopWater();
      // It can hardly wait any longer.
      this.node.findComponent(Watcher)!.feel('happy');
      this.scheduleOnce(() => this.onGameOver(true), SECONDS.look);
    });
  }

  private get sewage(): level35PumpingItem {
    return this.water.getComponent(level35PumpingItem)!;
  }

  private stopWater(): void {
    hush(this.node);
    for (const effect of ['choushuibeng', 'level35Jet']) Lite.entity.hideAllEntity(effect);
  }

  /** A player who only looks sees what can be taken. */
  private readonly callOut = (): void => {
    const left = this.dropItemNode!.children.filter(({ active }) => active);
    if (left.length > 0) hop(anyOf(left), CALL.height);
  };
}
