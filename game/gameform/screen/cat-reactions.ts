import { Armature, backIn, call, hide, screen, Stretch, to, wait, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';

const TAIL = { from: 260, to: 510, seconds: 0.6 };
/** It turns about a place this far below the middle of the screen. */
export const TAIL_ROOT = 420;
/** In seconds; the level's own cat is on its way up first. */
export const LOOK_IN = { leap: 0.2, moves: 0.2, stays: 2 };
/** From the middle of the screen, between the clock and the way home: hidden above the edge, and hanging down. */
export const HANGS = { x: -260, above: 375, down: 170, mouth: 270 };
/** Where it shows its mood: below the way home, or beside that where a tablet has room above the level. */
export const MOOD_AT = { below: { left: 30, top: 140 }, beside: { left: 130, top: 0 } };
const HAS_ROOM_ABOVE = 0.85;

/** When the tail, on its way over the screen, comes to a point of the world. */
export function tailReaches({ x, y }: Point, towards: 'left' | 'right'): number {
  const aside = (x - screen.width / 2) * (towards === 'left' ? 1 : -1);
  const angle = (Math.atan2(y - screen.height / 2 + TAIL_ROOT, aside) * 180) / Math.PI;
  return (Math.max(0, angle + 360 - TAIL.from) / (TAIL.to - TAIL.from)) * TAIL.seconds;
}

/** How the cat takes part: its tail sweeps over a lost level, it looks in when time runs short, it shows its mood. */
export class CatReactions {
  constructor(
    private readonly tail: Node,
    private readonly miao: Node,
    private readonly emotion: Node,
  ) {}

  hideAll(): void {
    for (const node of [this.tail, this.miao, this.emotion]) node.active = false;
  }

  /** The tail moves the way that the things leave. */
  sweep(towards: 'left' | 'right'): void {
    const { tail } = this;
    tail.parent!.scaleX = towards === 'left' ? 1 : -1;
    tail.active = true;
    tail.stopActions();
    tail.angle = TAIL.from;
    tail.run(to(TAIL.seconds, { angle: TAIL.to }), hide);
  }

  lookIn(): void {
    const { miao } = this;
    miao.active = true;
    miao.stopActions();
    miao.y = HANGS.above;
    miao.run(
      wait(LOOK_IN.leap),
      call(() => miao.findComponent(Armature)?.play('newAnimation', 1)),
      to(LOOK_IN.moves, { y: HANGS.down }),
      call(() => Lite.audio?.playAudio('喵')),
      wait(LOOK_IN.stays),
      hide,
    );
  }

  /** The level is won, and wants its cat back. */
  lookAway(): void {
    this.miao.stopActions();
    this.miao.run(to(LOOK_IN.moves, { y: HANGS.above }), hide);
  }

  showEmotion(isHappy: boolean): void {
    const { emotion } = this;
    if (!isHappy) Lite.audio?.playAudio('喵');
    const edges = emotion.getComponent(Stretch)!;
    Object.assign(edges, screen.narrowness < HAS_ROOM_ABOVE ? MOOD_AT.beside : MOOD_AT.below);
    edges.fit();
    emotion.active = true;
    emotion.child('imgErro')!.active = !isHappy;
    emotion.child('生气')!.active = !isHappy;
    emotion.child('高兴')!.active = isHappy;
    emotion.stopActions();
    emotion.angle = 0;
    emotion.scale = 0;
    const tilt = [to(0.1, { angle: 10 }), to(0.2, { angle: -10 }), to(0.1, { angle: 0 })];
    emotion.run(to(0.2, { scale: 1 }), ...tilt, ...tilt, wait(0.35), to(0.15, { scale: 0 }, backIn), hide);
  }
}
