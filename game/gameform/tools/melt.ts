import { hide, to, type Node } from '../../../engine';

/** Drops that something passes over are rubbed in. */
export function melt(drops: readonly Node[], isUnder: (drop: Node) => boolean): void {
  for (const drop of drops) {
    if (!drop.active || drop.opacity < 255 || !isUnder(drop)) continue;
    drop.run(to(0.3, { opacity: 0, scale: 1.7 }), hide);
  }
}
