import { call, change, easeIn, sineInOut, to, together, wait, type Action, type Easing, type Node } from '../../../engine';
import { rotate } from '../items/geometry';
import { poseOf, type Pose } from '../items/pose';

/** There, and back. */
const SECONDS = [0.7, 0.7] as const;
/** What has just been done is looked at from near for a moment. */
const LOOK = 0.7;
/** From one part to the next one, the whole is seen in between. */
const PAUSE = 0.25;
/** How much larger a part can become on the way. */
const MOST = 12;

/** What is seen from near has edges when it is small: it comes late and goes soon, and the whole thing is there meanwhile. */
const LATE = { near: easeIn(5), whole: easeIn(6) };
const soon =
  (late: Easing): Easing =>
  (share) =>
    1 - late(1 - share);

/** How something lies on its way: from 0, seen from afar, to 1, seen from near. */
type Path = (share: number) => Pose;

/** In its parent. */
const layOf = ({ x, y, scale, angle }: Node): Pose => ({ x, y, scale, angle });

/**
 * The view goes near to a part of a thing, and back: the thing grows out of the picture about that part, and what one sees
 * there opens in its place. A part that is turned stands upright from near. What is seen there is as large as the part is:
 * its own size says how large it has become. Both ways tell how many seconds they take.
 */
export class CloseUp {
  private readonly rest: Pose;
  private now: { near: Node; ofNear: Path; ofWhole: Path } | null = null;

  constructor(
    readonly whole: Node,
    private readonly seconds: readonly [there: number, back: number] = SECONDS,
  ) {
    this.rest = layOf(whole);
  }

  goTo(part: Node, near: Node): number {
    const { whole, rest } = this;
    const [there, back] = this.seconds;
    const after = this.now ? LOOK + back + PAUSE : 0;
    if (this.now) this.goBack();
    const open = layOf(near);
    const seen = this.seenAtRest(part, near.parent!);
    const growth = Math.min(MOST, Math.max(1.5, (near.width * near.scale) / (part.width * seen.scale)));
    // The part stays in sight while the whole turns and grows about it.
    const ofNear: Path = (share) => ({
      x: seen.x + (open.x - seen.x) * share,
      y: seen.y + (open.y - seen.y) * share,
      scale: (open.scale / growth) * (1 + (growth - 1) * share),
      angle: seen.angle + (open.angle - seen.angle) * share,
    });
    const ofWhole: Path = (share) => {
      const { x, y, angle } = ofNear(share);
      const [size, turn] = [1 + (growth - 1) * share, angle - seen.angle];
      const away = rotate({ x: (rest.x - seen.x) * size, y: (rest.y - seen.y) * size }, turn);
      return { x: x + away.x, y: y + away.y, scale: rest.scale * size, angle: rest.angle + turn };
    };
    this.now = { near, ofNear, ofWhole };
    Object.assign(near, ofNear(0));
    appear(near, ofNear, { after, seconds: there, ease: LATE.near });
    vanish(whole, ofWhole, { after, seconds: there, ease: LATE.whole });
    return after + there;
  }

  goBack(): number {
    const { whole, now } = this;
    if (!now) return 0;
    const { near, ofNear, ofWhole } = now;
    const [, seconds] = this.seconds;
    this.now = null;
    appear(whole, (share) => ofWhole(1 - share), { after: LOOK, seconds, ease: soon(LATE.whole) });
    vanish(near, (share) => ofNear(1 - share), { after: LOOK, seconds, ease: soon(LATE.near) }, ofNear(1));
    return LOOK + seconds;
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

interface Pace {
  after: number;
  seconds: number;
  ease: Easing;
}

const move = (node: Node, path: Path, seconds: number): Action =>
  change(seconds, 0, 1, (share) => void Object.assign(node, path(share)), sineInOut);

function appear(node: Node, path: Path, { after, seconds, ease }: Pace): void {
  Object.assign(node, { active: true, opacity: 0 });
  node.run(wait(after), together(move(node, path, seconds), to(seconds, { opacity: 255 }, ease)));
}

/** Out of sight it goes where it is to be found next time. */
function vanish(node: Node, path: Path, { after, seconds, ease }: Pace, next = path(1)): void {
  node.run(
    wait(after),
    together(move(node, path, seconds), to(seconds, { opacity: 0 }, ease)),
    call(() => Object.assign(node, { active: false, opacity: 255, ...next })),
  );
}
