import { Armature, bezierTo, make, Node, picture, sineInOut, to, together, type Place, type Point } from '../../../engine';
import { propOf } from '../../../art/puppets';
import { Lite } from '../../core/lite';
import { poseOf } from '../items/pose';

/** What the cat takes for its joke. */
export interface Prop {
  thing: Node;
  /** A bone of the cat: the gesture knows where it wants things, unless told. */
  on?: string;
  at?: Place;
  scale?: number;
  angle?: number;
}

/** What the cat does when a level is won, for all to see. */
export interface Joke {
  /** A gesture of its puppet: `art/puppets/cat-jokes.ts` has many. */
  plays: string;
  with?: Node | Prop;
  /** Where it goes for that, on the view: to the front unless told. */
  at?: Place;
  scale?: number;
  /** It jumps onto this; `at` is then from the middle of that, and it keeps its size. */
  onto?: Node;
  /** Not before everything else, but where it was drawn: between the back and the front of what it jumps into. */
  inside?: boolean;
  clip?: string;
  /** Seconds after the win. */
  after?: number;
}

/** As the last thing has settled. A leap and a joke of a second and a half later, the result comes. */
const START = 0.7;
const LEAP = { seconds: 0.45, height: 210 };
const TAKE = { seconds: 0.45, height: 110 };
const IN_ARMS = 190;
/** Before everything else that lies in the view. */
const FRONT = 60;
/** The `zIndex` of what lies before even that cat: a bowl behind which it sits, arms around it. */
export const BEFORE_CAT = FRONT + 1;
const LARGE = 0.84;
/** Of a cat of that size, within the design's height and width. */
const STAGE = { x: 500, y: -335 };

/** In an arch, to a place on something. */
export function leapOnto(cat: Node, onto: Node, [x, y]: Place, scale = cat.scale): void {
  leapTo(cat, cat.parent!.toLocal(onto.toWorld({ x, y })), scale);
}

function leapTo(cat: Node, seat: Point, scale: number): void {
  const top = Math.max(seat.y, cat.y) + LEAP.height * cat.scale;
  const arch = bezierTo(LEAP.seconds, [{ x: cat.x, y: top }, { x: seat.x, y: top }, seat]);
  cat.run(together(arch, to(LEAP.seconds, { scale }, sineInOut)));
}

export function tellJoke(cat: Node, view: Node, joke: Joke): void {
  const { after = START } = joke;
  cat.getComponent(Armature)!.scheduleOnce(() => tell(cat, view, joke), after);
}

function tell(cat: Node, view: Node, { plays, with: prop, at, scale, onto, inside, clip }: Joke): void {
  const figure = cat.getComponent(Armature)!;
  if (!inside) comeForward(cat, view);
  if (onto) leapOnto(cat, onto, at ?? [0, 0], scale);
  else {
    const [x, y] = at ?? [Math.max(-STAGE.x, Math.min(STAGE.x, cat.x)), STAGE.y];
    leapTo(cat, { x, y }, scale ?? Math.max(LARGE, cat.scale));
  }
  const { on, brings, stands } = propOf[plays as keyof typeof propOf] ?? { on: 'held' };
  if (prop) take(figure, on, prop instanceof Node ? { thing: prop } : prop, stands);
  else if (brings) figure.bone(on).addChild(make(picture(brings), 'gameform'));
  figure.scheduleOnce(() => {
    if (clip) Lite.audio?.playAudio(clip);
    figure.play(plays);
  }, LEAP.seconds);
}

/** Out of whatever it sat in, without a jump. */
function comeForward(cat: Node, view: Node): void {
  const scale = poseOf(cat).scale / poseOf(view).scale;
  cat.moveInto(view);
  Object.assign(cat, { scale, zIndex: FRONT });
}

/** It gets something while the level still runs, and keeps it. */
export const handTo = (cat: Node, prop: Prop): void => take(cat.getComponent(Armature)!, 'held', prop);

/** As large as the cat can hold it, for all to see. */
const handy = ({ width, height }: Node): number => Math.min(1.6, IN_ARMS / Math.max(width, height, 1));

/** The thing flies up, over all others, and comes down where the cat wants it. */
function take(figure: Armature, usual: string, { thing, on = usual, at, scale = handy(thing), angle = 0 }: Prop, stands = false): void {
  const [x, y] = at ?? [0, stands ? (thing.height * scale) / 2 : 0];
  const bone = figure.bone(on);
  const seen = poseOf(thing).scale;
  thing.moveInto(bone);
  Object.assign(thing, { active: true, zIndex: 1, scale: seen / poseOf(bone).scale });
  const top = Math.max(thing.y, y) + TAKE.height;
  const flight = bezierTo(
    TAKE.seconds,
    [
      { x: thing.x, y: top },
      { x, y: top },
      { x, y },
    ],
    sineInOut,
  );
  thing.run(together(flight, to(TAKE.seconds, { scale, angle }, sineInOut)));
}
