/** How many steps are done when something new begins. */
export const STEPS = {
  /** All parts are in, and what is none is out. */
  full: 11,
  closed: 12,
  /** The card is in. */
  starts: 13,
  /** The new phone is out of the way of the old one. */
  uncovered: 14,
  answered: 15,
};
