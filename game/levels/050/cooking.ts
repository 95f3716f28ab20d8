import { Component, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { leave, reveal, vanish } from '../../gameform/level/moves';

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
  /** In its order, what is due and what is done. */
  recipeNode!: Node;

  begin(uuid: string): void {
    const targetNodeArr = [this.guoNode.need('opening')];
    for (const thing of [...this.peiCaiNode.children, ...this.xiaNode.children, this.gaiNode])
      thing.getComponent(levelPutItem)?.setData({ targetNodeArr, uuid });
  }

  switchFire(): void {
    const isBurning = this.fireNode.active;
    Lite.audio?.playAudio(isBurning ? '燃气灶关' : '燃气灶');
    if (isBurning) vanish(this.fireNode);
    else reveal(this.fireNode, 0.2);
    this.openFireNode.need('打火').active = isBurning;
    this.openFireNode.need('关火').active = !isBurning;
    if (isBurning) hush(this.node);
  }

  /** The recipe has come to this. It never goes back, though the stove is put out with the same knob. */
  showStep(name: string): void {
    const lines = this.recipeNode.children;
    const at = lines.findIndex((line) => line.name === name);
    if (at < 0 || lines[at]!.need('tick').active) return;
    for (const [index, line] of lines.entries()) {
      line.need('now').active = index === at;
      line.need('look').opacity = index < at ? 120 : 255;
      line.need('tick').active = index < at;
    }
  }

  /** It is in the wok: what the step still takes stands out on the recipe. */
  crossOff(step: string, name: string): void {
    this.recipeNode.need(`${step}/look/${name}`).opacity = 70;
  }

  /** One more crayfish is in the wok: the three on the recipe stand for all of them. */
  countCrayfish(inWok: number): void {
    const all = inWok + this.crayfishLeft.length;
    const three = this.recipeNode.need('小龙虾/look').children;
    for (const one of three.slice(0, Math.floor((inWok / all) * three.length))) one.opacity = 70;
  }

  private get crayfishLeft(): readonly Node[] {
    return this.xiaNode.children.filter(({ name }) => name === '小龙虾');
  }

  /** Shows in the wok what was just put into it. */
  add(name: string): void {
    if (name === '锅盖') this.guoNode.need('锅盖').active = true;
    else {
      reveal(this.contents.need(name), 0.3);
      this.crossOff('配菜', name);
    }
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
    for (const node of [this.stoveNode, this.fireNode, this.guoNode, this.tiaoLiaoNode, this.openFireNode, this.recipeNode])
      node.active = false;
    this.servedNode.active = true;
  }

  /** What waits for its turn without being a tool. */
  dueThings(name = ''): readonly Node[] {
    if (name === '小龙虾') return this.crayfishLeft;
    if (name === '配菜') return this.peiCaiNode.children.filter(({ active }) => active);
    return name === '锅盖' ? [this.gaiNode] : [];
  }
}
