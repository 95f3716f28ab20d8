/** Runs beside the page: makes the samples of one recipe after the other while the game goes on. */
import { render, type Order } from './render';
import { finish } from './work';

addEventListener('message', ({ data }: MessageEvent<Order>) => {
  const samples = finish(render(data));
  postMessage(samples, { transfer: [samples.buffer] });
});
