import { Keys, type Node, type TouchEvent } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import type { WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { fade, reveal, vanish } from '../../gameform/level/moves';
import { HandsOffStage } from './hands-off-stage';
import type { Runner } from './runner';
import { Stage } from './stage';

const LEFT = ['a', 'ArrowLeft'];
const RIGHT = ['d', 'ArrowRight'];
const JUMP = ['j', 'w', 'Space', 'ArrowUp'];
const SAYS = 2.4;
/** Its bubble, from the feet of a cat that is as large as in the first stages. */
const OVER = { x: -20, y: 150 };

/** A cat runs through three unfair stages. */
export class levelMap73 extends levelMap {
  runner!: Runner;
  /** Both arrows: a thumb can slide from one to the other. */
  pad!: Node;
  jumpButton!: Node;
  stages: Node[] = [];
  /** What the cat says when it sees a stage for the first time. */
  bubble!: Node;
  /** Thumbs. */
  protected override readonly fingers = 2;
  private readonly keys = new Set<string>();

  override willShow(data?: EntityData): void {
    super.willShow(data);
    const { pad, jumpButton } = this;
    pad.events.on(['touchstart', 'touchmove'], this.steer, this);
    pad.events.on(['touchend', 'touchcancel'], this.halt, this);
    jumpButton.events.on('touchstart', this.jump, this);
    Object.assign(this.node.ensure(Keys), { pressed: this.press, released: this.release });
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.itemNumCur = 0;
    this.itemNumTotal = this.stages.length;
    Lite.audio?.playAudioMusic('73bgm');
    for (const stage of this.stages) this.stageOn(stage).done = () => this.next();
    this.open();
  }

  protected override get win(): WinEnding {
    return { scene: [{ after: 0.1, moves: this.runner.node, to: { x: 0, scale: 2.3 } }], result: 4 };
  }

  private get stage(): Stage {
    return this.stageOn(this.stages[this.itemNumCur]!);
  }

  private stageOn(node: Node): Stage {
    return node.getComponent(Stage)!;
  }

  private next(): void {
    if (this.isSettled) return;
    Lite.audio?.playAudio('成功通关');
    if (this.itemNumCur + 1 < this.itemNumTotal) {
      this.stage.behindCurtain(() => {
        this.itemNumCur += 1;
        this.open();
      });
      return;
    }
    this.itemNumCur += 1;
    for (const button of [this.pad, this.jumpButton]) fade(button, 0.3);
    this.onGameOver(true);
  }

  private open(): void {
    const { bubble, itemNumCur, runner, stages } = this;
    for (const [index, node] of stages.entries()) node.active = index === itemNumCur;
    for (const [index, room] of this.node.children.slice(0, stages.length).entries()) room.active = index === itemNumCur;
    runner.go(0);
    this.stage.begin();
    for (const words of bubble.children) if (words.name !== 'paper') words.active = words.name === `hello-${itemNumCur}`;
    const { begins, catScale } = this.stage;
    bubble.position = { x: begins[0] + OVER.x, y: begins[1] + OVER.y * catScale };
    // A jump may have cut short how it faded.
    bubble.stopActions();
    reveal(bubble, 0.2);
    this.scheduleOnce(this.hush, SAYS);
  }

  private readonly hush = (): void => fade(this.bubble, 0.4);

  private steer({ location }: TouchEvent): void {
    this.runner.go(this.pad.toLocal(location).x < 0 ? -1 : 1);
  }
  private halt(): void {
    this.runner.go(0);
  }
  private jump(): void {
    // It must not hide what the cat meets up there.
    this.unschedule(this.hush);
    vanish(this.bubble);
    this.runner.jump();
  }

  private readonly press = (key: string): void => {
    const { stage } = this;
    if (this.isSettled) return;
    this.keys.add(key);
    if (stage instanceof HandsOffStage) stage.touched();
    else if (JUMP.includes(key)) this.jump();
    else this.followKeys();
  };

  private readonly release = (key: string): void => {
    this.keys.delete(key);
    if (!this.isSettled && !(this.stage instanceof HandsOffStage)) this.followKeys();
  };

  private followKeys(): void {
    const isHeld = (keys: readonly string[]): boolean => keys.some((key) => this.keys.has(key));
    this.runner.go(isHeld(RIGHT) ? 1 : isHeld(LEFT) ? -1 : 0);
  }
}
