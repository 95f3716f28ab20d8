/** Each helps once, after a video; the names of its button, its sign and its texts. */
export const helpers = [
  { name: 'undo', button: 'btnReturn' },
  { name: 'shuffle', button: 'btnUpset' },
  { name: 'room', button: 'btnMoveOut' },
  { name: 'magnet', button: 'btnAutoSub' },
] as const;

export type Helper = (typeof helpers)[number]['name'];
