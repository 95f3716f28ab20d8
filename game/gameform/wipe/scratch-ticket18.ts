import { WipeLayer } from './wipe-layer';

/** Level 18's wipe layer: it takes no touches of its own. */
export class Scratch_ticket18 extends WipeLayer {}
