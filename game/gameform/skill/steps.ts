import type { Step } from '../course/step';
import type { levelSkillMap } from './skill-map';

/*
 * How the course of such a level begins and ends. Between them stand its workbenches, one for each part that is cleaned:
 * `onThing('clean1', […])`.
 */

/** All parts are pulled out. */
export const takeApart: Step<levelSkillMap> = { event: 'TEAR_DOWN', timesIn: (map) => map.machineParts.length, lays: [] };

/** The machine is back, and all parts go into it again. */
export const putTogether: Step<levelSkillMap> = {
  on: 'machine',
  event: 'ON_INSTALL',
  timesIn: (map) => map.machineParts.length,
  lays: [],
  swaps: true,
  before: (map) => map.onSetPut(),
};
