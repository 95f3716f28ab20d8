import { Sprite as Quad, type Matrix } from 'pixi.js';
import type { SpriteFrame } from '../assets/sprite-frame';
import { random } from '../time/random';
import { courseAt, draw, oneOf, type Emission } from './emission';

const POINT = [0, 0] as const;
const WHITE = 0xffffff;
const RADIANS = Math.PI / 180;

/** One particle, used again and again. Its space is that of the screen: y points down. */
export class Speck {
  readonly quad = new Quad();
  alive = false;
  private age = 0;
  private life = 1;
  private speedX = 0;
  private speedY = 0;
  private spin = 0;
  private size = 1;

  constructor() {
    this.quad.anchor.set(0.5);
    this.quad.visible = false;
  }

  /** `place` carries the emitter's space into that of the particles. */
  begin(emission: Emission, frame: SpriteFrame, place: Matrix): void {
    const { life = 1, speed = 0, angle = 90, spread = 0, area = POINT, size = 1, turn = 0, spin = 0, tint = WHITE } = emission;
    const direction = (angle + (random() * 2 - 1) * spread) * RADIANS;
    const pace = draw(speed);
    const x = Math.cos(direction) * pace;
    const y = -Math.sin(direction) * pace;
    const left = (random() - 0.5) * area[0];
    const top = (random() - 0.5) * area[1];
    this.alive = true;
    this.age = 0;
    this.life = draw(life);
    this.speedX = place.a * x + place.c * y;
    this.speedY = place.b * x + place.d * y;
    this.spin = draw(spin) * -RADIANS;
    this.size = (draw(size) * Math.hypot(place.a, place.b)) / frame.density;
    this.quad.texture = frame.texture;
    this.quad.position.set(place.a * left + place.c * top + place.tx, place.b * left + place.d * top + place.ty);
    this.quad.rotation = draw(turn) * -RADIANS + Math.atan2(place.b, place.a);
    this.quad.tint = oneOf(tint);
    this.quad.visible = true;
    this.move(emission, 0);
  }

  move({ gravity = 0, drag = 0, scale = 1, opacity = 1, faces = false }: Emission, dt: number): void {
    const { quad } = this;
    this.age += dt;
    if (this.age >= this.life) {
      this.end();
      return;
    }
    const part = this.age / this.life;
    if (drag > 0) {
      const kept = (1 - drag) ** dt;
      this.speedX *= kept;
      this.speedY *= kept;
    }
    this.speedY += gravity * dt;
    quad.x += this.speedX * dt;
    quad.y += this.speedY * dt;
    if (faces) quad.rotation = Math.atan2(this.speedY, this.speedX) - Math.PI / 2;
    else quad.rotation += this.spin * dt;
    quad.scale.set(courseAt(scale, part) * this.size);
    quad.alpha = courseAt(opacity, part);
  }

  end(): void {
    this.alive = false;
    this.quad.visible = false;
  }
}
