import { to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { centreIn } from '../../gameform/items/fits';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { levelMap50 } from './map';
import { inside } from './sizes';

const COOKED = { color: 0xffffff };
const COOKING_SECONDS = 9;
/** So many of them lie in the wok. */
const ROOM = 10;

/** Something for the wok. Before its turn it goes back to where it was. */
export class level50ItemPC extends levelPutItem<levelMap50> {
  override fits = centreIn();
  override goesHome = true;
  /** What the recipe calls it. */
  step = '配菜';

  protected override isReady(): boolean {
    return this.map.onAddStep(this.step);
  }

  /** The wok shows it from now on. */
  protected override settleIn(_wok: Node): void {
    this.isPutOver = true;
    this.node.active = false;
    Lite.audio?.playAudio('物品吸附音效');
    this.map.cooking.add(this.node.name);
  }
}

/** A crayfish: it finds room in the wok, and turns red. */
export class level50ItemPut extends level50ItemPC {
  override step = '小龙虾';

  protected override settleIn(_wok: Node): void {
    const { node } = this;
    const { contents } = this.map.cooking;
    Lite.audio?.playAudio('物品吸附音效');
    const before = contents.children.filter(({ name }) => name === node.name).length;
    node.moveInto(contents);
    // Each a golden angle on from the one before it, farther and farther out.
    const [turn, far] = [before * 2.4, Math.sqrt((before + 0.4) / ROOM)];
    const y = Math.sin(turn) * far * inside.half[1] * 0.6 + 12;
    Object.assign(node, { x: Math.cos(turn) * far * inside.half[0] * 0.8, y, zIndex: 1 - y / 1000 });
    this.isPutOver = true;
    this.isStuck = true;
    node.run(to(COOKING_SECONDS, COOKED));
    this.map.cooking.countCrayfish(before + 1);
  }
}
