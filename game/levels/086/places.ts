/** The face of the fan is a circle of this radius; its middle is the middle of all that is painted on it. */
export const RADIUS = 166;
export const size = [RADIUS * 2, RADIUS * 2] as const;

/** Little hooks along the lower rim. Whatever hangs there hangs where the player wants it. */
export const hooks = [-64, -38, 0, 38, 64].map((angle) => {
  const turn = (angle * Math.PI) / 180;
  return [Math.sin(turn) * 199, -Math.cos(turn) * 199] as const;
});
