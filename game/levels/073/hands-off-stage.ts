import { to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { fade } from '../../gameform/level/moves';
import { Stage } from './stage';

/** When the next temptation comes, and when the cat goes by itself. */
const TEMPTS = { start: 5, prize: 6.3, lost: 6.3 };
const MEAL = { eats: 1.5, then: 1 };

/** Everything on the screen wants to be tapped. Whoever can leave it alone has won. */
export class HandsOffStage extends Stage {
  title!: Node;
  popUps!: Node;
  bowl!: Node;
  fish!: Node;
  /** Lies over everything, the buttons too. */
  glass!: Node;
  private isOver = false;

  override onLoad(): void {
    this.glass.events.on('touchstart', this.touched, this);
  }

  protected override reset(): void {
    const { title, bowl, fish } = this;
    for (const thing of [title, bowl, fish]) Object.assign(thing, { active: true, opacity: 255 });
    this.glass.active = true;
    this.runner.rest();
    this.tempt('start');
    this.scheduleOnce(() => {
      fade(title, 0.4);
      this.tempt('prize');
    }, TEMPTS.start);
    this.scheduleOnce(() => this.walk(), TEMPTS.start + TEMPTS.prize);
  }

  /** By a finger or a key. */
  readonly touched = (): void => {
    const { runner } = this;
    if (runner.isHit || !runner.node.active || this.isOver) return;
    this.unscheduleAll();
    this.tempt(null);
    runner.rest();
    runner.callStone();
  };

  override triggered(count: number): void {
    const { runner, bowl, fish } = this;
    runner.rest();
    runner.does('chi');
    Lite.audio?.playAudio('吃');
    this.scheduleOnce(() => {
      fade(count === 1 ? bowl : fish, 0.2);
      if (count === 1) this.faint();
      else this.rejoice();
    }, MEAL.eats);
  }

  /** Too much, too fast: it only sleeps. */
  private faint(): void {
    Lite.audio?.playAudio('吃东西猫叫');
    this.runner.does('shui');
    this.scheduleOnce(() => this.tempt('lost'), MEAL.then);
    this.scheduleOnce(() => this.walk(), MEAL.then + TEMPTS.lost);
  }

  private rejoice(): void {
    this.isOver = true;
    this.runner.does('kaixin1');
    this.scheduleOnce(() => this.done(), MEAL.then);
  }

  private walk(): void {
    this.tempt(null);
    this.runner.isBusy = false;
    this.runner.go(1);
  }

  private tempt(name: string | null): void {
    for (const one of this.popUps.children) {
      one.stopActions();
      one.active = one.name === name;
      if (one.active) {
        one.scale = 0.5;
        one.run(to(0.2, { scale: 1.1 }), to(0.1, { scale: 1 }));
      }
    }
  }
}
