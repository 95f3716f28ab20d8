import { Component } from '../../../engine';

/** What places an entity when it is shown; most carry values of their own beside it. */
export interface EntityPlace {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

export type EntityData = object | null | undefined;

/**
 * The root component of everything that is shown by name and reused: level maps, windows, effects. What must be fresh
 * at every show is set in `willShow` or `onShow`.
 */
export class EntityLogic<Data extends object = object> extends Component {
  /** The name under which it is shown. */
  poolName = '';
  /** Its z-order among its siblings. */
  id?: number;
  /** A window that lies over a screen, and goes with it. */
  readonly isPopUp: boolean = false;
  private data: Data | null = null;

  get LogicData(): Data | null {
    return this.data;
  }
  set LogicData(data: Data | null) {
    this.data = data;
  }

  willShow(data?: EntityData): void {
    this.data = (data ?? null) as Data | null;
    const { node } = this;
    const { x, y, width, height } = (data ?? {}) as EntityPlace;
    if (typeof x === 'number') node.x = x;
    if (typeof y === 'number') node.y = y;
    if (typeof width === 'number') node.width = width;
    if (typeof height === 'number') node.height = height;
  }

  onShow(_data?: EntityData): void {}
  onFwUpdate(_dt: number): void {}
  willHide(_data?: EntityData): void {}
  onHide(_data?: EntityData): void {}
  /** An entity that is seen to leave calls `done` when it has. For everyone else it is gone already. */
  hideAnim(done: () => void): void {
    done();
  }

  onCollision(): void {}
  unuse(): void {}
  reuse(): void {}
  pause(): void {}
  resume(): void {}
}
