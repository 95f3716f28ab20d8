import { call, part, prefab, random, Sprite, to, together, wait, type Prefab } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { showPicture } from '../level/changes';

interface SnipData {
  /** 1 is a lock, 2 a crumb. */
  type: number;
}

const KINDS = 3;
const FALL = { from: 100, to: 120 };

const among = (count: number): number => Math.floor(random() * count);

/** On its way to the floor. */
class Snip extends EntityLogic<SnipData> {
  override onShow(): void {
    const { node, LogicData } = this;
    const kind = (LogicData?.type === 1 ? 1 : 1 + KINDS) + among(KINDS);
    showPicture(node, `texture/碎胡子${kind}`);
    node.opacity = 255;
    node.angle = among(360);
    const fall = to(1, { y: node.y - FALL.from - among(FALL.to - FALL.from), angle: node.angle + 200 });
    node.run(
      together(fall, wait(0.5)),
      call(() => Lite.entity.hideEntity(this)),
    );
    this.scheduleOnce(() => node.run(to(0.5, { opacity: 50 })), 0.5);
  }
}

/** Hair that is cut off, by the name that the level calls it: `sheds` in a tool's row. Its pictures are `snipPictures`. */
export const snips = (name: string): Prefab => prefab(name, Snip, {}, [], { with: [part(Sprite)] });
