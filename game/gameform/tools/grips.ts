import type { Place } from '../../../engine';

interface Grip {
  size: Place;
  held?: Place;
  tip: Place;
  tipSize?: Place;
}

/** Where a hand holds what is drawn in art/props, and where that works: from the middle of the picture, y up. */
export const grips = {
  brushBig: { size: [183, 183], held: [51, -51], tip: [-52, 52] },
  brushSmall: { size: [154, 154], held: [46, -46], tip: [-59, 59], tipSize: [54, 54] },
  brushFan: { size: [194, 194], held: [57, -57], tip: [-46, 46], tipSize: [95, 95] },
  smallBrush: { size: [180, 180], held: [50, -50], tip: [-55, 55], tipSize: [63, 63] },
  scrubbingBrush: { size: [173, 128], held: [0, 20], tip: [0, -50], tipSize: [115, 51] },
  comb: { size: [179, 169], held: [38, -38], tip: [-22, 22], tipSize: [100, 100] },
  sprayBottle: { size: [124, 224], held: [9, -49], tip: [-155, 79] },
  sponge: { size: [170, 170], held: [40, -40], tip: [-13, 13], tipSize: [100, 100] },
  cloth: { size: [178, 164], held: [30, -17], tip: [-12, 0], tipSize: [113, 88] },
  towel: { size: [192, 114], tip: [0, 0] },
  nailClipper: { size: [203, 180], held: [48, -46], tip: [-82, 71] },
  shaver: { size: [193, 193], held: [51, -51], tip: [-59, 59], tipSize: [64, 64] },
  tweezers: { size: [178, 178], held: [50, -50], tip: [-72, 72] },
  swab: { size: [167, 167], held: [45, -45], tip: [-65, 65] },
  cottonPad: { size: [136, 136], held: [36, -36], tip: [0, 0], tipSize: [83, 83] },
  needle: { size: [160, 160], held: [45, -45], tip: [-66, 66] },
  tube: { size: [142, 197], held: [17, 50], tip: [-30, -88] },
  dropper: { size: [112, 179], held: [19, 47], tip: [-37, -81] },
  lotion: { size: [190, 190], held: [0, -32], tip: [-46, 77], tipSize: [97, 97] },
  lipstick: { size: [160, 160], held: [21, -54], tip: [-22, 60] },
  eyebrowPencil: { size: [156, 156], held: [46, -46], tip: [-70, 70], tipSize: [27, 27] },
  scissors: { size: [190, 190], held: [55, -55], tip: [-52, 52] },
  scraper: { size: [184, 184], held: [50, -50], tip: [-58, 58], tipSize: [75, 75] },
  hook: { size: [176, 176], held: [50, -50], tip: [-59, 56] },
  tape: { size: [158, 149], tip: [0, 0] },
  torch: { size: [196, 196], held: [60, -60], tip: [-64, 64] },
  washerGun: { size: [179, 246], held: [37, -29], tip: [-183, 86] },
  shower: { size: [162, 217], held: [48, -65], tip: [-32, 35] },
  hairDryer: { size: [191, 191], tip: [-90, 59] },
  grinder: { size: [222, 222], held: [52, -52], tip: [-51, 51], tipSize: [97, 97] },
  polisher: { size: [222, 222], held: [56, -56], tip: [-44, 44], tipSize: [88, 88] },
  vacuumNozzle: { size: [224, 224], held: [65, -65], tip: [-50, 50], tipSize: [132, 132] },
} satisfies Record<string, Grip>;

/** For `tool`, when its picture is that prop at this scale. */
export function grip(prop: keyof typeof grips, scale: number): Grip {
  const at = ([x, y]: Place): Place => [Math.round(x * scale), Math.round(y * scale)];
  const { size, held, tip, tipSize }: Grip = grips[prop];
  return { size: at(size), held: held && at(held), tip: at(tip), tipSize: tipSize && at(tipSize) };
}
