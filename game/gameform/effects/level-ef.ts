import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';

/** On the root of every particle effect, so that it can be shown by name: upright, in its own size, where it is wanted. */
export class levelEf extends EntityLogic {
  /** Whoever showed it before may have put it elsewhere, turned it or made it larger. */
  override willShow(data?: EntityData): void {
    this.node.position = { x: 0, y: 0 };
    this.node.scale = 1;
    super.willShow(data);
  }

  override onShow(): void {
    this.node.angle = 0;
  }
}
