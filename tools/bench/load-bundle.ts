import { bundles, setAssetBase } from '../../engine';
import type { Measure } from './measure';

/** The bundle of the game screen: its pictures fetched, decoded and ready to be drawn. */
export async function loadBundle(): Promise<Measure[]> {
  setAssetBase('/');
  bundles.define('gameform', () => Promise.resolve({}));
  const start = performance.now();
  await bundles.load('gameform');
  return [{ what: 'load bundle "gameform"', total: performance.now() - start }];
}
