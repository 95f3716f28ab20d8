import { call, frame, part, prefab, Sprite, to, type Node, type SpriteFrame } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

interface DropData {
  type: number;
  catJoo: Node;
}

/** Units a second: it is thick. */
const SPEED = 100;
/** Seconds after which it is gone, wherever it is. */
const LONGEST = 5;
/** From the cat's feet to the top of its head. */
const HEAD = 300;

/** What a bottle lets fall: it ends on the cat. */
export class level41Goods extends EntityLogic<DropData> {
  /** Conditioner, and shower gel. */
  sp: SpriteFrame[] = [];

  override onShow(): void {
    const { node, LogicData } = this;
    if (!LogicData) return;
    const { type, catJoo } = LogicData;
    const way = Math.max(0, node.y - (catJoo.y + HEAD * catJoo.scale));
    const seconds = Math.min(LONGEST, way / SPEED);
    node.stopActions();
    node.opacity = 255;
    node.getComponent(Sprite)!.frame = this.sp[type] ?? null;
    node.run(
      to(seconds, { y: node.y - seconds * SPEED }),
      to(1, { opacity: 0, scaleX: 1.6, scaleY: 0.4 }),
      call(() => Lite.entity.hideEntity(this)),
    );
  }

  override willHide(): void {
    this.node.stopActions();
    this.node.scale = 1;
  }
}

export const drop = prefab('level41Goods', level41Goods, { sp: [frame('milkDrop'), frame('gelDrop')] }, [], { with: [part(Sprite)] });
