import { call, Component, forever, make, picture, sineInOut, Sprite, to, toAndFro, wait, type Node, type Running } from '../../../engine';
import { likeness } from '../items/likeness';
import { isPaintedOn } from './layer';
import { levelBub } from './level-bub';

/*
 * Shows without words which tool is due and where it works. Only pictures move: whoever counts or measures finds
 * everything where it belongs.
 */

/** On the light below a tool: as long as that shines, the tool breathes. */
export class Beckon extends Component {
  /** How wide it may be: on a tray it would cover the tools beside its own, or stand out over the edge. */
  room = Infinity;
  private full = 0;
  private breath: Running | null = null;

  override onEnable(): void {
    const { node, room } = this;
    const tool = node.parent!;
    this.full ||= node.scale;
    node.scale = Math.min(this.full, room / (node.width * tool.scale));
    // Between a glass and its front lies what is in it: that would not swell with them.
    const look = tool.child('front') ? null : tool.child('look');
    this.breath = look && look.run(forever(to(0.45, { scale: 1.12 }, sineInOut), to(0.45, { scale: 1 }, sineInOut), wait(0.5)));
  }

  /** Only the breath ends: a hand that has taken the tool may be moving it already. */
  override onDisable(): void {
    if (!this.breath?.node.isValid) return;
    this.breath.stopped = true;
    this.breath.node.scale = 1;
  }
}

/** What fills the screen needs less light. */
const LARGE = 420;

/** A soft light over the place where the held tool works. */
export function pointOut(place: Node): void {
  const { parent, x, y, scale } = place;
  // What is mirrored is no smaller.
  const [width, height] = [Math.abs(place.width * scale), Math.abs(place.height * scale)];
  const light = make(picture('light', { shows: 'glow', at: [x, y], size: [width * 1.4, height * 1.4], opacity: 0 }));
  parent!.addChild(light);
  light.run(
    to(0.25, { opacity: Math.max(width, height) > LARGE ? 70 : 160 }),
    to(0.5, { opacity: 0 }),
    call(() => light.destroy()),
  );
}

/** How much there is to see of it then. */
const SHADE = { coming: 0.4, going: 0.6 };
const SECONDS = { there: 0.35, back: 0.55 };

/** What is left of a large layer: what is to be wiped off fades for a moment, and what is to be painted shows where it is missing. */
export function glimmer(layer: Node): void {
  const pictures = layer.need('ticket_mask').children.filter((one) => one.getComponent(Sprite) && !one.getComponent(levelBub));
  if (pictures.length === 0) pointOut(layer);
  for (const picture of pictures) (isPaintedOn(layer) ? foreshadow : waver)(picture, layer);
}

function foreshadow(picture: Node, layer: Node): void {
  const shade = likeness(picture, layer);
  const { opacity } = shade;
  shade.opacity = 0;
  shade.run(
    to(SECONDS.there, { opacity: opacity * SHADE.coming }, sineInOut),
    to(SECONDS.back, { opacity: 0 }, sineInOut),
    call(() => shade.destroy()),
  );
}

/** Whose opacity is not their own now. */
const wavering = new WeakSet<Node>();

function waver(picture: Node): void {
  if (wavering.has(picture)) return;
  const { opacity } = picture;
  wavering.add(picture);
  picture.run(
    to(SECONDS.there, { opacity: opacity * SHADE.going }, sineInOut),
    to(SECONDS.back, { opacity }, sineInOut),
    call(() => wavering.delete(picture)),
  );
}

const SHIMMER = { dark: 170, pale: 60, seconds: 0.5 };

/** What belongs in a free place shimmers there as long as it is carried. */
export function shimmer(shade: Node): void {
  const { dark, pale, seconds } = SHIMMER;
  shade.stopActions();
  shade.opacity = pale;
  shade.run(toAndFro(seconds, { opacity: dark }, { opacity: pale }));
}
