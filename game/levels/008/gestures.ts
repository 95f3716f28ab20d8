import { call, repeat, shine, sineInOut, Sprite, to, wait, type Node } from '../../../engine';
import { Limb } from '../../gameform/care/patient-map';
import { twitch } from '../../gameform/level/moves';

const DOWN = -90;
const DIRTY = 0xe3cfb4;
const GLEAM_SECONDS = 1.5;
const gleam = shine({ seconds: GLEAM_SECONDS / 2, pause: 0, times: 2, strength: 0.4 });

/** What the paw does and how its fur looks. It turns about its elbow. */
export class Gestures extends Limb {
  hide(): void {
    this.node.angle = DOWN;
    this.node.opacity = 0;
    for (const part of this.fur) part.color = DIRTY;
  }

  holdOut(then: () => void): void {
    this.node.opacity = 255;
    this.node.run(to(0.5, { angle: 0 }), call(then));
  }

  turnAway(): void {
    this.node.opacity = 255;
    this.node.run(wait(0.1), to(0.4, { angle: DOWN }));
  }

  twitch(): void {
    twitch(this.node);
  }

  wave(): void {
    this.node.run(repeat(3, to(0.16, { angle: 3 }, sineInOut), to(0.16, { angle: -3 }, sineInOut)), to(0.12, { angle: 0 }));
  }

  brighten(): void {
    for (const part of this.fur) part.run(to(0.5, { color: 0xffffff }));
  }

  /** Light passes over it, twice. */
  gleam(): void {
    const sprites = this.fur.map((part) => part.getComponent(Sprite)!);
    for (const sprite of sprites) sprite.look = gleam;
    this.scheduleOnce(() => {
      for (const sprite of sprites) sprite.look = null;
    }, GLEAM_SECONDS);
  }

  private get fur(): readonly Node[] {
    return [this.node, this.node.child('leg')!];
  }
}
