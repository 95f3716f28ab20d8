import { anyOf, call, random, sineInOut, Sprite, to, together, type Point, type SpriteFrame } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

interface PuffData extends Point {
  /** Where it flies. */
  pos: Point;
  /** It has arrived. */
  cb(): void;
}

/** A bit of cotton that the string has flung into the air. */
export class level137Hammer extends EntityLogic<PuffData> {
  spriArr: SpriteFrame[] = [];

  override onShow(): void {
    const { LogicData, node, spriArr } = this;
    const { cb, pos } = LogicData!;
    node.getComponent(Sprite)!.frame = anyOf(spriArr);
    Object.assign(node, { scale: 0.6, angle: 0, opacity: 255 });
    node.stopActions();
    const arrive = (): void => {
      cb();
      Lite.entity.hideEntity(this);
    };
    node.run(together(to(1, { ...pos, scale: 1 }, sineInOut), to(1, { angle: random() * 360 - 180 })), call(arrive));
  }
}
