import { backOut, by, random, screen, sineInOut, Sprite, to, wait, type Animated, type Node, type Place } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';
import { tailReaches } from '../screen/cat-reactions';
import { Watcher } from '../tools/watching-cat';
import { tellJoke, type Joke } from './joke';
import type { levelMap } from './level-map';
import { enter, fade, leave, reveal, type Side } from './moves';

/** Something that happens at the win. */
export interface Moment {
  /** Seconds after the win. */
  after?: number;
  /** These appear, or fade away, where they are. */
  shows?: Node | readonly Node[];
  fades?: Node | readonly Node[];
  /** These leave the screen over an edge, the lower one unless told, or come in over it. */
  leaves?: Node | readonly Node[];
  enters?: Node | readonly Node[];
  over?: Side;
  /** This goes to another place or size; hidden things are shown. */
  moves?: Node;
  to?: Animated;
  clip?: string;
  /** What is the level's own, in the words of `moves.ts`, `changes.ts` and `open-into.ts`. */
  does?: () => void;
}

/** How a level shows that it is won: a small scene, in which the cat has the last word. */
export interface WinEnding {
  /** What appears, moves and is heard. */
  scene?: readonly Moment[];
  /** What the level's cat does: one joke, large and in front. */
  cat?: Joke;
  /** A machine starts first, for so many seconds. It is heard without the music; whoever plays without sound doesn't wait for it. */
  starts?: { clip: string; seconds: number };
  /** Seconds until the gleam and the melody: some scenes want to be seen first. */
  after?: number;
  /** Seconds from there until the result. */
  result?: number;
  /** The gleam over the finished work; null for none. */
  sparkle?: { on?: Node; at?: Place } | null;
  clips?: readonly string[];
}

/** What is swept off the screen when it is lost. */
export interface LossEnding {
  sweeps: readonly (Node | null)[];
  towards: 'left' | 'right';
  /** Beyond the width of the screen. */
  margin?: number;
  seconds?: number;
  /** Seconds between the sweep and the result. */
  rest?: number;
  /** Whether a curtain closes before the result. */
  curtain?: boolean;
}

/** As storage levels end, and all that say nothing else. */
export const usualWin: WinEnding = { sparkle: null, clips: ['收纳成功'] };
export const usualLoss = ({ showItemNode, dropItemNode }: levelMap): LossEnding => ({
  sweeps: [showItemNode, dropItemNode],
  towards: 'right',
  margin: 200,
  rest: 1,
  curtain: false,
});

/** The same, with a curtain before the result. */
export const lossWithCurtain = (map: levelMap): LossEnding => ({ ...usualLoss(map), margin: 0, curtain: true });

/** These slide off to the right, if they are there, and a curtain closes. */
export const sweptAside = (...things: readonly (Node | null)[]): LossEnding => ({
  sweeps: things.filter((thing) => thing?.active),
  towards: 'right',
  margin: 200,
  seconds: 0.6,
  rest: 1,
});

export function playWin(map: levelMap, { scene = [], cat, starts, after = 0, ...ending }: WinEnding): void {
  const delay = starts && Lite.audio?.isMute ? 0 : (starts?.seconds ?? after);
  for (const moment of scene) map.scheduleOnce(() => play(moment), moment.after ?? 0);
  const ofLevel = cat && map.node.findComponent(Watcher);
  if (ofLevel) tellJoke(ofLevel.node, map.view, cat);
  if (starts) {
    Lite.audio?.stopMusic();
    Lite.audio?.playAudio(starts.clip);
  }
  map.scheduleOnce(() => {
    if (starts) Lite.audio?.playAudioMusic('bgm');
    showWin(map, ending);
  }, delay);
}

function play({ shows = [], fades = [], leaves = [], enters = [], over = 'bottom', moves, to: place = {}, clip, does }: Moment): void {
  for (const node of [shows].flat()) {
    if (node.awake) console.error(`[level] the ending shows "${node.name}", which was there before`);
    reveal(node, 0.4);
  }
  for (const node of [fades].flat()) fade(node, 0.4);
  for (const node of [leaves].flat()) leave(node, over, { seconds: 0.6 });
  for (const node of [enters].flat()) enter(node, over, { seconds: 0.6 });
  if (moves) {
    // What is seen from near would overshoot by half of what it is in the end.
    const isFarther = (place.scale ?? Infinity) < moves.scale / 2;
    moves.active = true;
    moves.run(to(0.6, place, isFarther ? sineInOut : backOut));
  }
  if (clip) Lite.audio?.playAudio(clip);
  does?.();
}

function showWin(map: levelMap, { result = 3, sparkle = {}, clips = ['变干净'] }: Omit<WinEnding, 'scene' | 'cat'>): void {
  if (sparkle) {
    const [x, y] = sparkle.at ?? [0, 0];
    Lite.entity.showEntity('ef_ganjing', sparkle.on ?? map.node, { x, y });
  }
  for (const clip of clips) Lite.audio?.playAudio(clip);
  map.scheduleOnce(() => events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: true }), result);
}

/** The tail takes things one by one as it comes to them, and a tray with all that lies on it. */
function thingsOf(holder: Node): readonly Node[] {
  const isTray = holder.child('tray') !== null || holder.getComponent(Sprite) !== null;
  return isTray ? [holder] : holder.children.filter(({ active }) => active);
}

export function playLoss(map: levelMap, { sweeps, towards, margin = 0, seconds = 0.4, rest = 0, curtain = true }: LossEnding): void {
  Lite.audio?.playAudio('清扫');
  const way = screen.width / map.view.scale + margin;
  const x = towards === 'left' ? -way : way;
  let last = 0.1 + rest;
  for (const node of sweeps) {
    if (!node) continue;
    node.active = true;
    for (const thing of thingsOf(node)) {
      const [up, spin] = thing === node ? [0, 0] : [60 + random() * 160, (random() * 2 - 1) * 240];
      const reached = tailReaches((thing.child('tray') ?? thing).worldPosition, towards);
      last = Math.max(last, reached);
      thing.run(wait(reached), by(seconds, { x, y: up, angle: spin }));
    }
  }
  const cb = () => {
    Lite.audio?.playAudio('收纳失败');
    events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: false });
  };
  // By a timer of the map: the end must come also where there was nothing to sweep.
  map.scheduleOnce(() => (curtain ? Lite.ui.pushUIForm('transitionForm', { type: 2, cb }, null, Bundles.homeform) : cb()), last + seconds);
}
