/** Where pens stand in their cup, from its middle. */
export const seats = {
  bind1: { x: 25, y: 33 },
  bind2: { x: -24, y: 39 },
  bind3: { x: 2, y: 36 },
};
