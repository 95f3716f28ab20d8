import { to, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { callOut, follow } from '../../gameform/items/feedback';
import { isHeldOver } from '../../gameform/kitchen/pouring';
import { PouringItem } from '../../gameform/kitchen/pouring-item';
import { isNear } from '../../gameform/tools/contact';
import { levelToolItem } from '../../gameform/tools/level-tool-item';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap32 } from './map';
import { goodsRecipe } from './recipe';

/** Seconds after a package has come to the bowl. */
const POUR = { turn: 0.2, flows: 0.15, joined: 0.3, ends: 0.8 };
/** From then until it is home and calls for its next measure. */
const HOME = 0.6;
const CLIPS = { liquid: '倒茶', powder: '倒粉状', paste: '挤奶油', pieces: '物品吸附音效' } as const;
/** Where packages are emptied, from the middle of what is in the bowl: poured out aslant, or squeezed from above. */
const PLACES = { pours: { x: -100, y: 100 }, squeezes: { x: 0, y: 200 } };

/** Where the flame licks at the bar, from its middle. */
const FLAMED = { x: 40, y: 20 };

/** An ingredient: each time it is brought to the bowl it gives one measure, and goes home. */
export class Package extends PouringItem<levelMap32> {
  override onTouchStart(event: TouchEvent): void {
    if (this.isPouring) return;
    super.onTouchStart(event);
    // Its nozzle is at the top.
    if (this.isHeld && this.node.name === '奶油') follow(this.node, () => (this.node.angle = 180));
  }

  override onItemMove(): void {
    const { map, mTriggerNode, node } = this;
    if (isHeldOver(mTriggerNode, node.need('look'), map.bowl)) this.pour();
  }

  protected override stopFlow(): void {
    this.map.stream.stop();
    this.showCap(true);
  }

  /** Either nobody needs it any more, or it says that it isn't enough yet. */
  protected override poured(): void {
    const { node, map } = this;
    if (map.mix.isDone(node.name)) node.run(to(0.4, { opacity: 120 }));
    else if (map.mix.next === node.name) this.scheduleOnce(() => !this.isHeld && callOut(node), HOME);
  }

  private pour(): void {
    const { node, map } = this;
    const { flow, colour } = goodsRecipe[node.name]!;
    const squeezes = flow === 'paste';
    this.showCap(false);
    this.pourAt(map.bowl, squeezes ? PLACES.squeezes : PLACES.pours, POUR.ends);
    if (!squeezes) node.run(to(POUR.turn, { angle: -90 }));
    Lite.audio?.playAudio(CLIPS[flow]);
    this.scheduleOnce(() => this.isPouring && map.stream.begin(flow, colour, this.mTriggerNode, map.bowl), POUR.flows);
    this.scheduleOnce(() => map.onJoinGoods(node.name), POUR.joined);
  }

  private showCap(isOn: boolean): void {
    const cap = this.node.child('盖子');
    if (cap) cap.active = isOn;
  }
}

/** It may stir at any time, and does its work once all is in the bowl. */
export class Whisk extends levelToolItem<levelMap32> {
  /** It has been in the bowl since it was lifted. */
  private hasStirred = false;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.hasStirred = false;
  }

  override onItemMove(): void {
    const { map, mTriggerNode } = this;
    const isIn = isNear(mTriggerNode, map.bowl, 0.5, 0.5);
    this.hasStirred ||= isIn;
    const stirs = isIn && map.mix.share > 0;
    map.showStirring(stirs);
    if (stirs) loop(this.node, '搅拌');
    else hush(this.node);
  }

  override onHoming(): void {
    super.onHoming();
    if (this.hasStirred) this.map.onStir();
  }

  protected override rest(): void {
    super.rest();
    this.levelMap?.showStirring(false);
  }
}

/** Once its flame has met the frost it stays there, until it is let go. */
export class Torch extends WorkTool {
  override onTouchMove(event: TouchEvent): void {
    if (this.isThere) return;
    super.onTouchMove(event);
    if (this.isThere) follow(this.node, () => this.aim());
  }

  private get isThere(): boolean {
    return this.due.some((step) => this.unfinished(step).length === 0);
  }

  private aim(): void {
    const { node, tip } = this;
    const [bar] = this.map.named('雪糕');
    const [from, to] = [tip.worldPosition, bar!.toWorld(FLAMED)].map((place) => node.parent!.toLocal(place));
    node.position = { x: node.x + to!.x - from!.x, y: node.y + to!.y - from!.y };
  }
}
