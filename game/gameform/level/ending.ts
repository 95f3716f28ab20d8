import { by, screen, wait, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';
import type { levelMap } from './level-map';

/** How a care, cleaning or repair level shows that it is won. */
export interface WinEnding {
  /** Seconds until the result. */
  result: number;
  /** The gleam over the finished work. */
  sparkle?: { on?: Node; at?: readonly [x: number, y: number] };
  /** A picture that appears, and after how long. */
  picture?: { node: Node; after: number };
  clip?: string;
}

/** What is swept off the screen when it is lost. */
export interface LossEnding {
  sweeps: readonly (Node | null)[];
  towards: 'left' | 'right';
  /** Beyond the width of the screen. */
  margin?: number;
  seconds?: number;
  /** Seconds between the sweep and the curtain. */
  rest?: number;
}

export function playWin(map: levelMap, { result, sparkle = {}, picture, clip = '变干净' }: WinEnding): void {
  const [x, y] = sparkle.at ?? [0, 0];
  Lite.entity.showEntity('ef_ganjing', sparkle.on ?? map.node, { x, y });
  Lite.audio?.playAudio(clip);
  if (picture) map.scheduleOnce(() => (picture.node.active = true), picture.after);
  map.scheduleOnce(() => events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: true }), result);
}

export function playLoss(map: levelMap, { sweeps, towards, margin = 0, seconds = 0.4, rest = 0 }: LossEnding): void {
  Lite.audio?.playAudio('清扫');
  const way = screen.width / map.view.scale + margin;
  const x = towards === 'left' ? -way : way;
  for (const node of sweeps) {
    if (!node) continue;
    node.active = true;
    node.run(wait(0.1), by(seconds, { x }));
  }
  const cb = () => {
    Lite.audio?.playAudio('收纳失败');
    events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: false });
  };
  // By a timer of the map: the end must come also where there was nothing to sweep.
  map.scheduleOnce(() => Lite.ui.pushUIForm('transitionForm', { type: 2, cb }, null, Bundles.homeform), 0.1 + seconds + rest);
}
