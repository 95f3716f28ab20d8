const LONGEST_FRAME_MS = 167;
const USUAL_FRAME_MS = 16.67;

/** The way made in one frame. After a pause the first frame counts as a usual one, so nothing jumps. */
export function convertSpeedByDelta(perSecond: number, frameMs: number): number {
  return (perSecond * (frameMs > LONGEST_FRAME_MS ? USUAL_FRAME_MS : frameMs)) / 1000;
}

export const convertRotationByDelta = convertSpeedByDelta;
