import type { Course } from '../../gameform/course/step';
import type { levelMap65 } from './map';
import { goodNamed, STIRRER, YOGURT, type Recipe } from './recipes';

/** Strips into which the sheet is cut. */
export const STRIPS = 7;
/** Of one order. */
export const STEPS = 7;

/** Rolled yogurt: sauce and drink come in any order. */
const madeOf = ([sauce, drink, topping]: Recipe): Course<levelMap65> => [
  { done: YOGURT },
  { together: [[{ tool: goodNamed(sauce), paints: 'ticket1', cells: 48, brush: 60 }], [{ done: goodNamed(drink) }]] },
  { tool: STIRRER, paints: 'ticket2', cells: 55, brush: 120, after: (map) => map.cut() },
  { done: '立面铲子', after: (map) => map.showScraper(true) },
  { done: '卷', times: STRIPS, after: (map) => map.showScraper(false) },
  { done: goodNamed(topping), after: (map) => map.onOrderOver() },
];

export const courseOf = (recipes: readonly Recipe[]): Course<levelMap65> => recipes.flatMap(madeOf);
