import { forever, frames, Node, sineInOut, Sprite, to } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';

/** The rings' own size: places are ringed loosely. */
const LOOSE = 1.25;
const LEAST = 84;

/** Golden rings around the places where the held tool works, until it gets there. */
export class Aims {
  private readonly rings = new Map<Node, Node>();

  show(places: readonly Node[]): void {
    this.clear();
    for (const place of places) this.rings.set(place, ringAround(place));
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

function ringAround({ parent, position, width, height, scale }: Node): Node {
  const ring = new Node('aim');
  const sprite = ring.addComponent(Sprite);
  sprite.sizeMode = 'custom';
  sprite.frame = frames.get('aim', levelBundle(Lite.myGame.currentLevelId));
  ring.setSize(Math.max(LEAST, width * scale * LOOSE), Math.max(LEAST, height * scale * LOOSE));
  ring.position = position;
  parent!.addChild(ring);
  ring.run(forever(to(0.4, { scale: 1.08 }, sineInOut), to(0.4, { scale: 1 }, sineInOut)));
  return ring;
}
