import { backIn, call, Component, hide, sineOut, to, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver, hop } from '../../gameform/items/feedback';
import { Scoop } from '../../gameform/kitchen/jar';
import type { levelMap65 } from './map';
import { jars } from './recipes';
import { intoBowl } from './strip';

const SECONDS = { shown: 1.5, flight: 0.5 };
/** Past the right edge of the widest phone. */
const FLIGHT = 560;
const FLAG = 'endNode';
const isRoll = ({ name }: Node): boolean => name === 'roll';

/** What is in a bowl, wherever it stands. */
export function fill(bowl: Node, rolls: number, colour: number, topping: string | null): void {
  bowl.children.filter(isRoll).forEach((roll, index) => Object.assign(roll, { active: index < rolls, color: colour }));
  for (const jar of jars) bowl.need(jar.split('_')[0]!).active = jar === topping;
  bowl.need(FLAG).active = false;
}

/** The cat's bowl, in which an order is served. */
export class Bowl extends Component {
  /** Rolls in it. */
  isNum = 0;
  /** On its way to whoever has ordered it. */
  isUse = false;

  /** Empty again. */
  init(): void {
    this.isNum = 0;
    this.fill(null);
  }

  /** One more roll. */
  onState(): void {
    this.isNum += 1;
    this.fill(null);
    hop(this.node, 8);
    this.map.finish('卷');
  }

  /** What is held belongs in here. */
  beckon(): void {
    gleamOver(this.node.need('喵家碗外'));
  }

  putInItems(jar: string): void {
    const { map, node } = this;
    if (this.isUse) return;
    this.isUse = true;
    this.fill(jar);
    node.need(FLAG).active = true;
    this.beckon();
    const { mixed } = map.colours;
    this.scheduleOnce(() => this.fly(() => map.deliver(mixed, jar)), SECONDS.shown);
    map.finish(jar);
  }

  private fly(arrived: () => void): void {
    const { node } = this;
    const { x } = node;
    node.need(FLAG).active = false;
    const arrive = (): void => {
      arrived();
      this.isUse = false;
      this.init();
    };
    // After the last order no empty one comes back.
    const next = this.map.isSettled ? hide : to(SECONDS.flight, { x }, sineOut);
    node.run(to(SECONDS.flight, { x: x + FLIGHT }, backIn), call(arrive), next);
  }

  private fill(topping: string | null): void {
    fill(this.node, this.isNum, this.map.colours.mixed, topping);
  }

  private get map(): levelMap65 {
    return Lite.myGame.currentLevelMap as levelMap65;
  }
}

/** A scoop of beans. */
export class level65Tool extends Scoop<levelMap65> {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.map.bowl.beckon();
  }

  override onHoming(): void {
    const { map } = this;
    const jar = this.parentNode!.name;
    const isOver = intoBowl(this.node, map.bowl.node);
    super.onHoming();
    if (!isOver || this.isFrozen) return;
    // A bowl that is leaving belongs to the order before: one scoop too many is no mistake. Beans before all rolls are in are.
    if (!map.bowl.isUse && !(map.isOrdered(jar) && map.isTurnOf(jar))) {
      this.err();
      return;
    }
    Lite.audio?.playAudio('物品吸附音效');
    this.node.active = false;
    map.bowl.putInItems(jar);
  }
}
