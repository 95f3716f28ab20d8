import { DESIGN, display } from '../../engine';
import { busyLevel } from './busy-level';
import { loadBundle } from './load-bundle';
import type { Measure } from './measure';
import { readLayer } from './read-layer';
import { wipe } from './wipe';

/** All that is measured, in the order in which it is printed. */
const measures: (() => Promise<Measure[]> | Measure[])[] = [wipe, readLayer, busyLevel, loadBundle];

declare global {
  interface Window {
    measureAll: () => Promise<Measure[]>;
  }
}

window.measureAll = async () => {
  await display.open(document.querySelector('canvas')!, 0xfff1d6);
  display.fit(DESIGN.width, DESIGN.height);
  const results: Measure[] = [];
  for (const measure of measures) results.push(...(await measure()));
  return results;
};
