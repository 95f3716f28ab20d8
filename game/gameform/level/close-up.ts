import { call, easeIn, sineInOut, to, together, wait, type Easing, type Node, type Point } from '../../../engine';
import { poseOf, type Pose } from '../items/pose';

const SECONDS = 0.7;
/** What has just been done is looked at from near for a moment. */
const LOOK = 0.7;
/** From one part to the next one, the whole is seen in between. */
const PAUSE = 0.25;
/** How much larger a part can become on the way. */
const MOST = 12;

/** What is seen from near has edges when it is small: it comes late and goes soon, and the whole thing is there meanwhile. */
const LATE = { near: easeIn(3), whole: easeIn(6) };
const soon =
  (late: Easing): Easing =>
  (share) =>
    1 - late(1 - share);

/** In its parent. */
const layOf = ({ x, y, scale, angle }: Node): Pose => ({ x, y, scale, angle });

/**
 * The view goes near to a part of a thing, and back: the thing grows out of the picture about that part, and what one sees
 * there opens in its place. A part that is turned stands upright from near. What is seen there is as large as the part is:
 * its own size says how large it has become. Both ways tell how many seconds they take.
 */
export class CloseUp {
  private readonly rest: Pose;
  private now: { near: Node; open: Pose; shut: Pose } | null = null;

  constructor(readonly whole: Node) {
    this.rest = layOf(whole);
  }

  goTo(part: Node, near: Node): number {
    const { whole, rest } = this;
    const after = this.now ? LOOK + SECONDS + PAUSE : 0;
    if (this.now) this.goBack();
    const open = layOf(near);
    const seen = this.seenAtRest(part, near.parent!);
    const growth = Math.min(MOST, Math.max(1.5, (near.width * near.scale) / (part.width * seen.scale)));
    const turn = open.angle - seen.angle;
    const shut = { x: seen.x, y: seen.y, angle: seen.angle, scale: open.scale / growth };
    const away = turned({ x: (rest.x - seen.x) * growth, y: (rest.y - seen.y) * growth }, turn);
    const gone = { x: open.x + away.x, y: open.y + away.y, scale: rest.scale * growth, angle: rest.angle + turn };
    this.now = { near, open, shut };
    Object.assign(near, shut);
    appear(near, open, after, LATE.near);
    vanish(whole, gone, after, LATE.whole);
    return after + SECONDS;
  }

  goBack(): number {
    const { whole, rest, now } = this;
    if (!now) return 0;
    const { near, open, shut } = now;
    this.now = null;
    appear(whole, rest, LOOK, soon(LATE.whole));
    vanish(near, shut, LOOK, soon(LATE.near), open);
    return LOOK + SECONDS;
  }

  /** How a part lies in the view when the whole is where it belongs. */
  private seenAtRest(part: Node, view: Node): Pose {
    const { whole, rest } = this;
    const now = layOf(whole);
    Object.assign(whole, rest);
    const [seen, seenView] = [poseOf(part), poseOf(view)];
    const place = view.toLocal(seen);
    Object.assign(whole, now);
    return { ...place, scale: seen.scale / seenView.scale, angle: seen.angle - seenView.angle };
  }
}

function appear(node: Node, pose: Pose, after: number, ease: Easing): void {
  Object.assign(node, { active: true, opacity: 0 });
  node.run(wait(after), together(to(SECONDS, { ...pose }, sineInOut), to(SECONDS, { opacity: 255 }, ease)));
}

/** Out of sight it goes where it is to be found next time. */
function vanish(node: Node, pose: Pose, after: number, ease: Easing, next = pose): void {
  node.run(
    wait(after),
    together(to(SECONDS, { ...pose }, sineInOut), to(SECONDS, { opacity: 0 }, ease)),
    call(() => Object.assign(node, { active: false, opacity: 255, ...next })),
  );
}

function turned({ x, y }: Point, degrees: number): Point {
  const radians = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}
