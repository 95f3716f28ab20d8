/** Where pens stand in their cup, from its middle. */
export const seats = {
  bind1: { x: 33, y: 31 },
  bind2: { x: -24, y: 39 },
  bind3: { x: 11, y: 36 },
};
