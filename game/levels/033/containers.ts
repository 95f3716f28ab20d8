import { by, call, to, wait, type Node, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { AreaCounter } from '../../gameform/items/area-counter';
import { Cover } from '../../gameform/items/cover';
import { nudge } from '../../gameform/items/feedback';
import { seenOver } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { shut } from '../../gameform/level/changes';
import { fade } from '../../gameform/level/moves';
import type { levelMap33 } from './map';

/** Where things are let go that belong in a box or a drawer. */
abstract class Container extends AreaCounter {
  get isFillUp(): boolean {
    return this.curNum === this.maxNum;
  }

  protected get map(): levelMap33 {
    return Lite.myGame.currentLevelMap as levelMap33;
  }

  /** It is there for good, and not seen any more once that is shut. */
  protected get content(): readonly Node[] {
    return this.map.showItemNode.children.filter((thing) => thing.getComponent(levelPutItem)?.anywhereOn === this.node);
  }
}

/** An open box. Once it is full it is shut, and belongs in the fridge itself. */
export class level33Box extends Container {
  tray!: Node;
  /** The same box with its lid on, among the loose things. */
  targetNode!: Node;

  override addNum(): void {
    super.addNum();
    if (!this.isFillUp) return;
    const { tray, targetNode } = this;
    targetNode.position = tray.position;
    shut([tray, ...this.content], targetNode);
    Lite.audio?.playAudio('盒子关上');
  }
}

/** A drawer slips a little the way that a tap would move it, and back. */
export const callForTap = (front: Node): void => nudge(front, 0, front.getComponent(Cover)!.isOpen ? 30 : -30);

/** Food for a drawer: let go before that is pulled out, it stays where it is. */
export class DrawerFood extends levelPutItem {
  private get shutFront(): Node | undefined {
    return this.behind.find((front) => !front.getComponent(Cover)!.isOpen);
  }

  /** One sees at once where it belongs, and that it can't go in yet. */
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.shutFront && !this.isFrozen) callForTap(this.shutFront);
  }

  override onHoming(): void {
    const { shutFront } = this;
    if (!shutFront) {
      super.onHoming();
      return;
    }
    if (seenOver(this.node, shutFront)) callForTap(shutFront);
    this.missed();
  }
}

const PULL = { way: 50, seconds: 0.3 };
/** Of the front's pictures. */
const LOOK = { shut: 1, open: 2 };

/** A drawer: a tap pulls it out, and once it is full another one shuts it for good. */
export class level33Drawer extends Container {
  front!: Node;
  /** What one sees of it when it is out. */
  drawerBoxNode!: Node;
  state: 'unopened' | 'open' | 'done' = 'unopened';
  /** On its way. */
  isInvalid = false;

  override onLoad(): void {
    super.onLoad();
    this.front.events.on('touchstart', this.onAddPrice, this);
  }

  get wantsTap(): boolean {
    return this.state === 'open' && this.isFillUp;
  }

  onAddPrice(): void {
    if (this.isInvalid || this.map.isSettled) return;
    if (this.state === 'unopened') this.open();
    else if (this.wantsTap) this.shut();
  }

  private open(): void {
    this.state = 'open';
    this.drawerBoxNode.active = true;
    this.drawerBoxNode.opacity = 0;
    this.pull(-PULL.way, 255);
    this.front.getComponent(UIToggle)!.setToggle(LOOK.open);
  }

  private shut(): void {
    this.state = 'done';
    for (const thing of this.content) {
      thing.touchShape = () => false;
      fade(thing, PULL.seconds);
      thing.run(by(PULL.seconds, { y: PULL.way }));
    }
    this.pull(PULL.way, 0);
    this.front.getComponent(UIToggle)!.setToggle(LOOK.shut);
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: true, uuid: this.map.node.uuid });
  }

  private pull(y: number, opacity: number): void {
    const { front, drawerBoxNode } = this;
    const { seconds } = PULL;
    this.isInvalid = true;
    Lite.audio?.playAudio('滑动的音效');
    front.getComponent(Cover)!.isOpen = this.state === 'open';
    front.run(by(seconds, { y }));
    drawerBoxNode.run(by(seconds, { y }));
    drawerBoxNode.run(to(seconds, { opacity }));
    this.node.run(
      wait(seconds),
      call(() => (this.isInvalid = false)),
    );
  }
}
