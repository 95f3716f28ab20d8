/** What the scene and its drawings agree on. Places are from the middle of the machine, y up. */
export const sizes = {
  machine: [780, 540],
  /** Both lids, and both tubs under them. */
  top: [604, 324],
  leftLid: [316, 320],
  rightLid: [252, 320],
  panel: [256, 322],
  spinLid: [196, 196],
  pulsator: [226, 226],
  basket: [206, 206],
  cap: [76, 76],
  screw: [46, 46],
} as const;
export const topAt = [18, 2] as const;
export const left = [-125, 2] as const;
export const right = [194, 2] as const;
export const tubs = { left: 146, right: 116 } as const;
