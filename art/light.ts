import type { Picture } from './picture';
import { blur, down, glow, paint } from './style';
import { many, oval, range, shape } from './shapes';

/** Warm light with rays, behind whatever has become beautiful. */
export const halo: Picture = paint(720, 720, oval(360, 360, 350, 350, glow('#fff3c0 0.95', '#ffe08a 0.5', '#ffe08a 0')) +
  `<g transform="translate(360 360)" ${blur(3)}>${many(range(12), (index) => shape('M-14 0L-40 -350H40L14 0Z', down('#fff6d0 0', '#fff6d0 0.75'), `transform="rotate(${index * 30})"`))}</g>`, 0.6);
