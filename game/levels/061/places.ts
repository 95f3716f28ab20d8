/** Places on the outer ear, from its middle, y up. */
export const canal = [-32, -22] as const;

/** Pierced ones, from the top down to the lobe. */
export const holes = [
  [34, 204],
  [146, 96],
  [138, 2],
  [-14, -170],
] as const;

/** On the ear, and on the velvet on which they lie meanwhile. */
export const jewels = [
  { shows: 'star', worn: [34, 204], lies: [0, 172] },
  { shows: 'chain', worn: [154, 49], lies: [-6, 0] },
  { shows: 'drop', worn: [-14, -214], lies: [0, -172] },
] as const;

/** Inside the ear, from the middle of what one sees of it. */
export const snail = { at: [-20, -224], size: [190, 130] } as const;

/** Its outline, from its middle. Whoever only brushes past it doesn't wake it. */
export const snailOutline = [
  [-92, -62],
  [-94, -20],
  [-62, -8],
  [-50, 34],
  [-8, 64],
  [44, 52],
  [68, 8],
  [92, -40],
  [90, -62],
].map(([x, y]) => ({ x: x! * 0.85, y: y! * 0.85 }));

/** Of the birds that live there. */
export const hues = ['yellow', 'blue', 'coral'] as const;
export type Hue = (typeof hues)[number];

/** Lumps of wax, each in its puddle. */
export const lumps = [
  [-360, -64],
  [50, -40],
  [290, -72],
] as const;

/** On the screen: the head of the cat, the nose of the girl, the rim of her ear. */
export const perches = [
  { at: [-470, -96], looks: 'left', cat: [-470, -335] },
  { at: [-354, -4], looks: 'right' },
  { at: [196, 170], looks: 'left' },
] as const;
