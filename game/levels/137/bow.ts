import {
  backOut,
  call,
  Component,
  easeIn,
  Label,
  Particles,
  random,
  repeat,
  sineOut,
  Sprite,
  to,
  together,
  type Node,
} from '../../../engine';
import { Lite } from '../../core/lite';
import { land, throb } from '../../gameform/items/feedback';
import { showHome } from '../../gameform/items/show-home';
import { reveal } from '../../gameform/level/moves';
import { Counter } from './counter';
import { HANGS, TitleTile } from './title-tile';

const FULL = 50;
/** Seconds until the mallet calls whoever only watches, the loose tile whoever only strikes, and the mallet again with that tile on it. */
const PATIENCE = { mallet: 4, tile: 3, loaded: 1.5 };

/** Cotton is fluffed with a bow: the mallet strikes its string, and puffs fly to the gauge. */
export class Bow extends Component {
  mallet!: Node;
  /** What is put onto the mallet lies here. */
  head!: Node;
  string!: Node;
  cotton!: Node;
  lint!: Node;
  gain!: Node;
  score!: Node;
  fifty!: Node;
  /** A hundred million. */
  many!: Node;
  one!: Node;
  /** The last word of the title, for many and for one. */
  times!: Node;
  time!: Node;
  readonly counter = new Counter();
  done = (): void => {};
  private blows = 0;
  private isFlying = false;

  override onEnable(): void {
    this.node.need('hammerNode').events.on('touchstart', this.strike, this);
    this.show();
    this.schedule(this.callForBlow, PATIENCE.mallet);
  }

  private get loaded(): Node | undefined {
    return this.mallet.children.find((child) => child === this.many && child.active);
  }

  private readonly callForBlow = (): void => {
    if (!this.counter.isDone && (this.loaded || !this.counter.isEndless)) throb(this.mallet);
  };

  private readonly callForTile = (): void => {
    const { counter, many, one } = this;
    const isUpThere = many.parent === one.parent;
    if (counter.isEndless && isUpThere) showHome(many);
  };

  private strike(): void {
    const { counter, mallet, lint, string } = this;
    if (this.isFlying || counter.isDone || Lite.myGame.isLevelOver) return;
    this.schedule(this.callForBlow, PATIENCE.mallet);
    mallet.stopActions();
    mallet.angle = 0;
    mallet.run(to(0.07, { angle: 24 }, easeIn(2)), to(0.2, { angle: 0 }, backOut));
    this.blows += 1;
    Lite.audio?.playAudio(this.blows % 3 ? '弹棉花1' : '弹棉花2');
    string.stopActions();
    string.run(repeat(4, to(0.04, { scaleY: 1 }), to(0.04, { scaleY: -0.8 })), to(0.05, { scaleY: 0.5 }));
    lint.getComponent(Particles)!.burst(9);
    if (this.loaded) this.knockOut(this.loaded);
    else this.fling();
  }

  private fling(): void {
    const { x, y } = this.cotton;
    const gauge = this.node.need('gauge');
    const cb = (): void => this.arrive();
    Lite.entity.showEntity('level137Hammer', this.node, { x: x + (random() * 2 - 1) * 200, y, pos: gauge.position, cb });
  }

  private arrive(): void {
    const { counter } = this;
    const { goal, isDone } = counter;
    if (isDone) return;
    counter.add();
    this.show();
    if (counter.goal !== goal) this.change();
    if (counter.isDone) this.scheduleOnce(this.done, 0.5);
  }

  /** The title has changed its mind. */
  private change(): void {
    const { counter, fifty, many } = this;
    if (counter.isEndless) {
      Lite.audio?.playAudio('贱笑');
      fifty.active = false;
      reveal(many, 0.2);
      this.loosen();
    } else {
      many.active = false;
      this.askForOne();
    }
  }

  private askForOne(): void {
    reveal(this.one, 0.2);
    this.times.active = false;
    this.time.active = true;
  }

  /** It was put up in a hurry: one of its nails has not held. */
  private loosen(): void {
    const { head, mallet, many } = this;
    const tile = many.ensure(TitleTile);
    tile.into = mallet;
    tile.setData({ uuid: '', targetNodeArr: [head] });
    tile.then = () => {
      land(many, () => Object.assign(many, { scale: 0.62, angle: 0 }));
      // It is a heavy one now: whoever wonders what for sees it ask for a blow.
      this.schedule(this.callForBlow, PATIENCE.loaded);
    };
    many.run(to(0.5, { angle: HANGS }, backOut));
    this.schedule(this.callForTile, PATIENCE.tile);
  }

  /** What lay on the mallet flies back to where it came from, and is only worth one there. */
  private knockOut(tile: Node): void {
    const { counter, one } = this;
    this.isFlying = true;
    tile.moveInto(this.node);
    const { x, y } = this.node.toLocal(one.worldPosition);
    const arrive = (): void => {
      this.isFlying = false;
      tile.active = false;
      counter.askForOne();
      this.show();
      this.askForOne();
    };
    tile.run(together(to(1, { x, y }, sineOut), to(1, { angle: 720, scale: 0.3 })), call(arrive));
  }

  private show(): void {
    const { cotton, counter, gain, score } = this;
    const { count, goal } = counter;
    score.getComponent(Label)!.text = `${count}/${goal}`;
    gain.getComponent(Sprite)!.fillRange = count / goal;
    cotton.scale = 0.74 + 0.36 * Math.min(1, goal === FULL ? count / goal : 1);
  }
}
