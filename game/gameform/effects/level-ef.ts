import { EntityLogic } from '../../core/entity/entity-logic';

/** On the root of every particle effect, so that it can be shown by name. Tools may have turned it before. */
export class levelEf extends EntityLogic {
  override onShow(): void {
    this.node.angle = 0;
  }
}
