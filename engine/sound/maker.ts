/** Runs beside the page: makes the samples of one recipe after the other while the game goes on. */
import type { Recipe } from './recipe';
import { render } from './render';
import { finish } from './work';

export interface Order {
  recipe: Recipe;
  take: number;
}

addEventListener('message', ({ data: { recipe, take } }: MessageEvent<Order>) => {
  const samples = finish(render(recipe, take));
  postMessage(samples, { transfer: [samples.buffer] });
});
