import { actions, backOut, bezierTo, by, hide, repeat, sineInOut, sineOut, to, together, wait, type Node } from '../../../engine';
import { platform } from '../../../host/platform';
import { shakeEffect } from '../../core/common/nodes';
import { Lite } from '../../core/lite';
import { comeOver } from '../../gameform/tools/come-over';
import type { levelMap122 } from './map';

const GROUND = -214;
/** A blow, and how long the hammer needs for it. */
const BLOW = { lifts: 0.2, hits: 0.1, rests: 0.2 };

/** It leaps off, lies there for a moment, and is gone. */
function fall(rock: Node): void {
  const aside = rock.x < 0 ? -1 : 1;
  const lands = { x: rock.x * 1.25 + aside * 40, y: Math.min(rock.y, GROUND) };
  const arc = [{ x: rock.x + aside * 30, y: rock.y + 70 }, { x: lands.x, y: rock.y + 50 }, lands];
  rock.zIndex = 1;
  rock.run(
    together(bezierTo(0.6, arc), by(0.6, { angle: -aside * (60 + (Math.abs(rock.x) % 70)) })),
    wait(0.4),
    to(0.4, { opacity: 0 }),
    hide,
  );
}

/** The whole stone jumps, and so does the screen. Of two blows only the first is felt. */
function blow(map: levelMap122, hammer: Node, stone: Node, after: number, then = (): void => {}): void {
  hammer.run(wait(after), to(BLOW.lifts, { angle: -50 }, sineOut), to(BLOW.hits, { angle: 24 }), to(BLOW.rests, { angle: 0 }, backOut));
  map.scheduleOnce(
    () => {
      Lite.audio?.playAudio('打铁');
      if (after === 0 && Lite.data.getVibrateSetting()) platform.vibrateShort();
      shakeEffect();
      Lite.entity.showEntity('level122Dust', stone.parent!, { x: stone.x, y: stone.y });
      stone.run(to(0.08, { scale: 1.05 }), to(0.1, { scale: 1 }, backOut));
      then();
    },
    after + BLOW.lifts + BLOW.hits,
  );
}

const strike = BLOW.lifts + BLOW.hits + BLOW.rests;
/** So far over the middle of a stone the hammer is held. */
const ABOVE = [0, 30] as const;

/** One blow, and the shell bursts. */
export function burst(shell: Node, hammer: Node, map: levelMap122): number {
  comeOver(hammer, shell.worldPosition, ABOVE);
  blow(map, hammer, shell, 0, () => shell.children.forEach(fall));
  return strike;
}

/** Two, and the core is in pieces. */
export function crack(core: Node, hammer: Node, map: levelMap122): number {
  const { pieces } = map;
  comeOver(hammer, core.worldPosition, ABOVE);
  blow(map, hammer, core, 0);
  blow(map, hammer, core, strike, () => {
    core.active = false;
    pieces.active = true;
    for (const piece of pieces.children) piece.run(by(0.1, { x: piece.x * 0.03, y: 3 }, sineOut));
  });
  return strike * 2;
}

/** What sits tight only wobbles at first, and falls the next time. */
export function knock(spot: Node): void {
  Lite.audio?.playAudio('铲');
  if (spot.name !== 'tight') {
    fall(spot);
    return;
  }
  const rock = spot.parent!;
  const { angle } = rock;
  spot.active = false;
  rock.run(repeat(2, to(0.06, { angle: angle + 10 }, sineInOut), to(0.06, { angle: angle - 10 }, sineInOut)), to(0.06, { angle }));
}

export const isLoose = (spot: Node): boolean => !spot.child('tight')?.active && !actions.isRunning(spot);
