import { Armature, Component, later, type Node } from '../../../engine';

/** How far pupils turn, in units of the face. */
const GLANCE = { x: 7, y: 6, distance: 260 };
const CLOSED_AFTER = 0.2;

/** How a doll shows what happens to it. Whom it takes in really is inside: its looks hang in the holder's. */
export class dollLook extends Component {
  private isOpen = false;

  hold(): void {
    this.play('held');
  }

  land(): void {
    this.isOpen = false;
    this.play('lands');
  }

  /** Over a smaller doll it opens, beside it closes again. */
  open(isOpen: boolean): void {
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    this.inside.active = isOpen;
    this.play(isOpen ? 'opens' : 'held');
  }

  takeIn(guest: dollLook): void {
    this.inside.addChild(guest.node);
    this.inside.active = true;
    this.isOpen = false;
    this.play('closes');
    later(CLOSED_AFTER, () => {
      if (this.isValid && !this.isOpen) this.inside.active = false;
    });
  }

  rejoice(): void {
    this.figure.play('closes', Infinity);
  }

  letOut(guest: dollLook, home: Node): void {
    home.addChild(guest.node);
    guest.land();
  }

  /** Follows something with its eyes; without it, looks ahead. */
  lookAt(thing: Node | null): void {
    const pupils = this.figure.bone('pupils');
    const way = thing ? this.node.toLocal(thing.worldPosition) : { x: 0, y: 0 };
    const part = (distance: number) => Math.max(-1, Math.min(1, distance / GLANCE.distance));
    pupils.position = { x: part(way.x) * GLANCE.x, y: part(way.y) * GLANCE.y };
  }

  private get figure(): Armature {
    return this.getComponent(Armature)!;
  }

  private get inside(): Node {
    return this.figure.bone('inside');
  }

  private play(name: string): void {
    this.figure.play(name);
  }
}
