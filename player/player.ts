import { seedRandom } from '../engine';
import { card } from './card';
import * as clock from './clock';
import { effectSheet } from './effect-sheet';
import * as eyes from './eyes';
import * as finger from './finger';
import { take } from './do-step';
import { follow } from './follow';
import * as levels from './levels';
import { moment, pointAt } from './moments';

/** Plays the game as a person does: with a finger, a clock and eyes. */
export const player = { ...clock, ...eyes, ...finger, ...levels, follow, take, moment, pointAt, card, seedRandom, effectSheet };

export type Player = typeof player;

/** How a level is won, or lost: `win` and `lose` of its play.ts. Without a `lose`, time runs out. */
export type Play = (player: Player) => Promise<void>;
