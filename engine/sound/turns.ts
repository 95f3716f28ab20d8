import type { Recipe } from './recipe';
import { takesOf } from './takes';

/** Past the highest step it goes back by so many, and climbs on from there. */
const BACK = 3;

/** Of clips whose takes follow one another: which one is due. */
export class Turns {
  private readonly last = new Map<Recipe, { take: number; at: number }>();

  /** `at` is in seconds. */
  next(recipe: Recipe, at: number): number {
    const end = takesOf(recipe) - 1;
    const last = this.last.get(recipe);
    const step = last && at - last.at <= recipe.inTurn! ? last.take + 1 : 0;
    const take = step < end ? step : Math.max(0, end - BACK);
    this.last.set(recipe, { take, at });
    return take;
  }

  /** The take that is kept for an end. After it they begin anew. */
  end(recipe: Recipe): number {
    this.last.delete(recipe);
    return takesOf(recipe) - 1;
  }
}
