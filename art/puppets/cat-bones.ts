/**
 * How the cat is put together. The game loads this file, so it holds names and numbers only; they come from the
 * drawing, and a test holds them to it. The whole cat sits on (0, 0).
 */
export const catBones = {
  shadow: { pivot: [0, 0], shows: 'cat-shadow', middle: [0, 4] },
  cat: { pivot: [0, 0] },
  tail1: { on: 'cat', pivot: [50, 26], shows: 'cat-tail1', middle: [92, 41] },
  tail2: { on: 'tail1', pivot: [124, 41], shows: 'cat-tail2', middle: [126, 68] },
  tail3: { on: 'tail2', pivot: [134, 92], shows: 'cat-tail3', middle: [143, 109] },
  body: { on: 'cat', pivot: [0, 5], shows: 'cat-body', middle: [0, 75] },
  pawLeft: { on: 'cat', pivot: [-25, 96], shows: 'cat-pawLeft', middle: [-24, 52] },
  pawRight: { on: 'cat', pivot: [25, 96], shows: 'cat-pawRight', middle: [24, 52] },
  /** What bends when the feet stay. */
  bust: { on: 'cat', pivot: [0, 5] },
  chest: { on: 'bust', pivot: [0, 125], shows: 'cat-chest', middle: [0, 97] },
  collar: { on: 'bust', pivot: [0, 125], shows: 'cat-collar', middle: [0, 117] },
  bell: { on: 'collar', pivot: [0, 108], shows: 'cat-bell', middle: [0, 94] },
  head: { on: 'bust', pivot: [0, 135], shows: 'cat-head', middle: [0, 205] },
  earLeft: { on: 'head', pivot: [-62, 256], shows: 'cat-earLeft', middle: [-61, 269] },
  earRight: { on: 'head', pivot: [62, 256], shows: 'cat-earRight', middle: [61, 269] },
  whiskersLeft: { on: 'head', pivot: [-84, 162], shows: 'cat-whiskersLeft', middle: [-104, 161] },
  whiskersRight: { on: 'head', pivot: [84, 162], shows: 'cat-whiskersRight', middle: [104, 161] },
  cheeks: { on: 'head', pivot: [0, 170], shows: 'cat-cheeks', middle: [0, 170] },
  muzzle: { on: 'head', pivot: [0, 160], shows: 'cat-muzzle', middle: [0, 156] },
  eyes: { on: 'head', pivot: [0, 199], shows: 'cat-eyes-open', middle: [0, 199] },
  pupils: { on: 'eyes', pivot: [0, 199], shows: 'cat-pupils', middle: [0, 199] },
  mouth: { on: 'head', pivot: [0, 158], shows: 'cat-mouth-smile', middle: [0, 148] },
  /** What it has on its head, in its arms, in its right paw and before its feet. */
  worn: { on: 'head', pivot: [0, 262] },
  held: { on: 'bust', pivot: [0, 74] },
  /** Both paws again, before the face. */
  otherPaw: { on: 'bust', pivot: [-25, 96], middle: [-24, 52] },
  lickedPaw: { on: 'bust', pivot: [25, 96], middle: [24, 52] },
  inPaw: { on: 'lickedPaw', pivot: [22, 16] },
  before: { pivot: [0, 40] },
} as const;
