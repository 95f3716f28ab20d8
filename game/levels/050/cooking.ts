import { clock, Component, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { leave, reveal } from '../../gameform/level/moves';
import { level50ItemTL } from './items';
import type { levelMap50 } from './map';

/** Two taps on the switch in so many milliseconds are one. */
const SWITCH_PAUSE = 500;
const REMINDER = 2;

/** The stove: everything that is done there in the order of the recipe. */
export class level50Map2 extends Component {
  /** The wok, and what is in it. */
  guoNode!: Node;
  contents!: Node;
  openFireNode!: Node;
  fireNode!: Node;
  /** Bottles, what goes with it, crayfish, and the lid. */
  tiaoLiaoNode!: Node;
  peiCaiNode!: Node;
  xiaNode!: Node;
  gaiNode!: Node;
  stoveNode!: Node;
  /** The finished dish. */
  servedNode!: Node;
  private mFireTime = -SWITCH_PAUSE;

  begin(uuid: string): void {
    this.openFireNode.events.on('touchend', this.onFire, this);
    const targetNodeArr = [this.guoNode.need('opening')];
    for (const thing of [...this.peiCaiNode.children, ...this.xiaNode.children, this.gaiNode])
      thing.getComponent(levelPutItem)?.setData({ targetNodeArr, uuid });
    this.schedule(this.remind, REMINDER);
  }

  /** The switch. Out of its turn it stays as it is. */
  onFire(): void {
    const now = clock.now();
    if (this.map.isSettled || now - this.mFireTime < SWITCH_PAUSE) return;
    this.mFireTime = now;
    const isBurning = this.fireNode.active;
    if (!this.map.onAddStep(isBurning ? '关火' : '开火')) return;
    Lite.audio?.playAudio(isBurning ? '燃气灶关' : '燃气灶');
    this.fireNode.active = !isBurning;
    this.openFireNode.need('打火').active = isBurning;
    this.openFireNode.need('关火').active = !isBurning;
    if (isBurning) hush(this.node);
  }

  /** Shows in the wok what was just put into it. */
  add(name: string): void {
    if (name === '锅盖') this.guoNode.need('锅盖').active = true;
    else reveal(this.contents.need(name), 0.3);
  }

  sizzle(): void {
    loop(this.node, '烹饪');
  }

  /** All of them are in the wok. */
  putAway(things: 'xiaNode' | 'peiCaiNode'): void {
    leave(this[things], 'right', { seconds: 0.5 });
  }

  bringLid(): void {
    reveal(this.gaiNode, 0.4);
  }

  steam(): void {
    this.guoNode.need('reqi').active = true;
  }

  serve(): void {
    for (const node of [this.stoveNode, this.fireNode, this.guoNode, this.tiaoLiaoNode, this.openFireNode]) node.active = false;
    this.servedNode.active = true;
  }

  private get map(): levelMap50 {
    return Lite.myGame.currentLevelMap as levelMap50;
  }

  /** The switch calls when it is due, everything else only for those who hesitate. */
  private readonly remind = (): void => {
    const { map } = this;
    if (map.isSettled) return;
    if (map.isTurnOf('开火') || map.isTurnOf('关火')) hop(this.openFireNode, 12);
    else if (map.showsNext) for (const thing of this.dueThings) hop(thing, 14);
  };

  private get dueThings(): readonly Node[] {
    const { map } = this;
    if (map.isTurnOf('小龙虾')) return this.xiaNode.children.slice(-1);
    if (map.isTurnOf('配菜')) return this.peiCaiNode.children.filter(({ active }) => active);
    if (map.isTurnOf('锅盖')) return [this.gaiNode];
    return this.tiaoLiaoNode.children.filter((bottle) => {
      const item = bottle.getComponent(level50ItemTL);
      return item && !item.isEmpty && map.isTurnOf(item.step);
    });
  }
}
