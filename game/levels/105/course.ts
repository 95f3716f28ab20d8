import { oneByOne } from '../../gameform/course/step';
import { knockLoose, pull, rinse, soothe, suckUp } from './handwork';
import type { levelMap105 } from './map';

/** A mouth is rinsed, freed of tartar and of stones, healed and whitened; then the tongue comes out. */
export const course = oneByOne<levelMap105>(
  { tool: '水管', touches: '垃圾', does: rinse, atRelease: true },
  { tool: '吸管', at: '水', does: suckUp },
  { tool: '冲牙器', touches: '牙结石', stay: 0.2, does: knockLoose, atRelease: true, after: (map) => map.washAway() },
  { tool: '镊子', touches: '唾液腺结石', strokes: 3, pace: 0.4, does: pull, atRelease: true },
  { tool: '吸管', at: '水', does: suckUp, before: (map) => map.letFill() },
  { tool: '喷雾', paints: '溃疡ticket', ends: soothe },
  { tool: '美白仪', wipes: '牙齿黄ticket', left: 20, after: (map) => map.stickOut() },
  { tool: '刮舌仪', wipes: '舌头ticket', left: 20, after: (map) => map.drawBack() },
);
