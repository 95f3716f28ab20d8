import { ScrollView, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { ListScreen } from './list-screen';

/** The order in which the groups stand. */
const GROUPS = [6, 4, 2, 5, 1, 3];

/** A picker of level groups. */
export class modelWindow extends ListScreen<object> {
  scroll!: Node;
  layout!: Node;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnCatHouse, this.onShowCatHouse],
      [this.btnAddPower, this.onAddPower, 'touchend'],
    ] as const;
  }

  override willHide(): void {
    super.willHide();
    Lite.entity.hideAllEntity('modelItem');
  }

  override onShow(): void {
    this.startLampAndCat();
    for (const type of GROUPS) Lite.entity.showEntity('modelItem', this.layout, { type });
    this.onShowNewCat();
    this.scroll.getComponent(ScrollView)!.scrollTo(0, 0.1);
  }

  onClose(): void {
    this.behindCurtain(() => this.hide());
  }

  protected override get dialogFolder(): string {
    return 'texture';
  }
}
