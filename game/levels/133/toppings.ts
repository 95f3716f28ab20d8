import { Component, make, Node, picture, random, type Point, type TouchEvent } from '../../../engine';
import { platform } from '../../../host/platform';
import { Lite } from '../../core/lite';
import { flyFrom, hop } from '../../gameform/items/feedback';
import { half } from './sizes';

/** A piece lies so far from the pancake's edge. */
const INSIDE = 0.72;

/** Dishes of toppings. One is chosen, and each tap on the pancake brings some of it there; it can be drawn there as well. */
export class Toppings extends Component {
  /** Lies around the dish that is chosen. */
  ring!: Node;
  /** Where the finger taps, and what lies there by then. */
  pancake!: Node;
  pieces!: Node;
  bundle = '';
  added: (name: string) => void = () => {};
  private chosen: Node | null = null;
  /** What the finger draws along. */
  private carried: Node | null = null;
  private isOpen = false;

  override onLoad(): void {
    for (const dish of this.dishes) {
      dish.events.on('touchstart', () => this.choose(dish), this);
      dish.events.on('touchmove', this.carry, this);
      dish.events.on(['touchend', 'touchcancel'], this.bring, this);
    }
    this.pancake.events.on('touchend', this.add, this);
  }

  get dishes(): readonly Node[] {
    return this.node.children.filter((one) => one !== this.ring && one !== this.carried);
  }

  open(): void {
    this.isOpen = true;
    this.pancake.active = true;
  }

  close(): void {
    this.isOpen = false;
    this.pancake.active = false;
    this.ring.active = false;
    this.chosen = null;
  }

  private choose(dish: Node): void {
    if (!this.isOpen) return;
    this.chosen = dish;
    Object.assign(this.ring, { active: true, position: dish.position });
    hop(dish, 10);
    Lite.audio?.playAudio('拖动音效');
    if (Lite.data.getVibrateSetting()) platform.vibrateShort();
  }

  private carry({ location }: TouchEvent): void {
    const { chosen, node } = this;
    if (!this.isOpen || !chosen) return;
    if (!this.carried) node.addChild((this.carried = this.some(chosen)));
    this.carried.position = node.toLocal(location);
  }

  private bring(event: TouchEvent): void {
    this.add(event);
    this.carried?.destroy();
    this.carried = null;
  }

  private some({ name }: Node): Node {
    return make(picture(name), this.bundle);
  }

  private add({ location }: TouchEvent): void {
    const { carried, chosen, pancake, pieces } = this;
    if (!this.isOpen || !chosen) return;
    const place = pancake.toLocal(location);
    const away = Math.hypot(place.x / half[0], place.y / half[1]);
    if (away > 1.15) return;
    const { x, y } = pieces.toLocal(pancake.toWorld(away > INSIDE ? scaled(place, INSIDE / away) : place));
    const piece = this.some(chosen);
    pieces.addChild(piece);
    Object.assign(piece, { position: { x, y }, angle: random() * 40 - 20 });
    if (!carried) flyFrom(piece, chosen.worldPosition, 90, 0.3);
    Lite.audio?.playAudio('点点点');
    this.added(chosen.name);
  }
}

const scaled = ({ x, y }: Point, by: number): Point => ({ x: x * by, y: y * by });
