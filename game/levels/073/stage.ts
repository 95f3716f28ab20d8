import { call, Component, hide, to, type Node, type Place } from '../../../engine';
import type { Runner } from './runner';

const BLINK = 0.5;

/** One of the stages: it sets its traps, and sets them again whenever the cat has walked into one. */
export abstract class Stage extends Component {
  runner!: Runner;
  /** Hides the moment in which all begins anew. */
  curtain!: Node;
  begins: Place = [0, 0];
  catScale = 1;
  done: () => void = () => {};

  begin(): void {
    this.unscheduleAll();
    for (const stone of this.node.children.filter(({ name }) => name === 'stone')) stone.destroy();
    this.runner.appear(this, this.begins, this.catScale);
    this.reset();
  }

  restart(): void {
    this.behindCurtain(() => this.begin());
  }

  behindCurtain(change: () => void): void {
    const { curtain } = this;
    Object.assign(curtain, { active: true, opacity: 0 });
    curtain.run(to(BLINK, { opacity: 255 }), call(change), to(BLINK, { opacity: 0 }), hide);
  }

  /** As nobody has touched it yet. */
  protected abstract reset(): void;
  jumped(): void {}
  met(_enemy: Node): void {}
  triggered(_count: number): void {}
}
