import { anyOf, call, frame, part, prefab, Sprite, to, type SpriteFrame } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

const FALL = 400;

/** A crumb of hard skin that the scraper throws off. */
class level53Skin extends EntityLogic {
  spri: SpriteFrame[] = [];

  override onShow(): void {
    const { node, spri } = this;
    node.getComponent(Sprite)!.frame = anyOf(spri);
    node.stopActions();
    Object.assign(node, { opacity: 255, angle: 0, scale: 0.5 });
    node.run(
      to(2, { opacity: 0, y: node.y - FALL, angle: 360 }),
      call(() => Lite.entity.hideEntity(this)),
    );
  }
}

export const flake = prefab('level53Skin', level53Skin, { spri: [frame('flake1'), frame('flake2'), frame('flake3')] }, [], {
  with: [part(Sprite)],
});
