import { backOut, call, easeIn, frame, part, prefab, Sprite, to, wait, type Node, type SpriteFrame } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

interface DropData {
  type: number;
  catJoo: Node;
}

/** Wherever it falls out, the cat gets it on its head, and keeps it for a while. */
const SECONDS = { falls: 0.5, lies: 1.6, melts: 0.6 };
const LARGE = 1.9;
/** From the cat's feet to the top of its head. */
const HEAD = 300;

/** What a bottle lets fall: it ends on the cat. */
class level41Goods extends EntityLogic<DropData> {
  /** Conditioner, and shower gel. */
  sp: SpriteFrame[] = [];

  override onShow(): void {
    const { node, LogicData } = this;
    if (!LogicData) return;
    const { type, catJoo } = LogicData;
    node.stopActions();
    Object.assign(node, { opacity: 255, scale: 1 });
    node.getComponent(Sprite)!.frame = this.sp[type] ?? null;
    node.run(
      to(SECONDS.falls, { x: catJoo.x, y: catJoo.y + HEAD * catJoo.scale, scale: LARGE }, easeIn(2)),
      to(0.15, { scaleX: LARGE * 1.4, scaleY: LARGE * 0.6 }),
      to(0.25, { scaleX: LARGE * 1.15, scaleY: LARGE * 0.85 }, backOut),
      wait(SECONDS.lies),
      to(SECONDS.melts, { opacity: 0, scaleY: LARGE * 0.4 }),
      call(() => Lite.entity.hideEntity(this)),
    );
  }
}

export const drop = prefab('level41Goods', level41Goods, { sp: [frame('milkDrop'), frame('gelDrop')] }, [], { with: [part(Sprite)] });
