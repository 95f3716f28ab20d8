import { forever, frames, Node, sineInOut, Sprite, to } from '../../../engine';
import { Lite } from '../../core/lite';
import { poseOf } from '../items/pose';
import { pointOut } from './guide';

/** The rings' own size: places are ringed loosely. */
const LOOSE = 1.25;
const LEAST = 84;
/** What is larger is lit up instead. */
const MOST = 200;

/** Shows where the held tool works: golden rings around small places, until it gets there, and a light over large ones. */
export class Aims {
  private readonly rings = new Map<Node, Node>();

  show(places: readonly Node[]): void {
    this.clear();
    for (const place of places) {
      if (Math.max(place.width, place.height) * place.scale * enlargedBy(place) > MOST) pointOut(place);
      else this.rings.set(place, ringAround(place));
    }
  }

  get isEmpty(): boolean {
    return this.rings.size === 0;
  }

  drop(isReached: (place: Node) => boolean): void {
    for (const [place, ring] of this.rings) {
      if (!isReached(place)) continue;
      ring.destroy();
      this.rings.delete(place);
    }
  }

  clear(): void {
    this.drop(() => true);
  }
}

/** A face may be seen from near, and with it all that lies on it. */
const enlargedBy = ({ parent }: Node): number => poseOf(parent!).scale / Lite.myGame.view_scale;

function ringAround(place: Node): Node {
  const { parent, position, width, height, scale } = place;
  const least = LEAST / enlargedBy(place);
  const ring = new Node('aim');
  const sprite = ring.addComponent(Sprite);
  sprite.sizeMode = 'custom';
  sprite.frame = frames.get('aim', '');
  ring.setSize(Math.max(least, width * scale * LOOSE), Math.max(least, height * scale * LOOSE));
  ring.position = position;
  parent!.addChild(ring);
  ring.run(forever(to(0.4, { scale: 1.08 }, sineInOut), to(0.4, { scale: 1 }, sineInOut)));
  return ring;
}
