export const PIPES = 8;
/** From one pipe to the next, while they are washed. */
export const PIPE_ROOM = 68;

/** What the scene and its drawings agree on. */
export const sizes = {
  heater: [740, 520],
  tank: [680, 140],
  pipe: [54, 310],
  stand: [720, 440],
  /** Eight pipes side by side. */
  rack: [PIPES * PIPE_ROOM, 330],
  /** The end of the tank, with its hatch, and its bottom from near. */
  end: [400, 400],
  hatch: [220, 220],
  lump: [70, 58],
  bottom: [580, 400],
} as const;
export const pipeAt = (index: number): readonly [number, number] => [-273 + index * 78, -46];
