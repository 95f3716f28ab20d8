import { expect, it, vi } from 'vitest';
import { touches } from '../touch/touches';
import { soundClip } from './clip';
import { Hand } from './hand';
import type { Recipe } from './recipe';
import { Sound } from './sound';
import { Turns } from './turns';

const second = soundClip('second', { parts: [{ tone: 'sine', hz: 440, length: 1 }] });

it('ends an effect when its time has passed in the game, on a silent device as well', () => {
  const sound = new Sound();
  const onEnd = vi.fn();
  const once = sound.playEffect(second, { onEnd });
  const loop = sound.playEffect(second, { loop: true, onEnd });
  sound.update(0.6);
  expect(sound.isPlaying(once)).toBe(true);
  sound.update(0.6);
  expect(onEnd.mock.calls).toEqual([[once]]);
  expect([sound.isPlaying(once), sound.isPlaying(loop)]).toEqual([false, true]);
});

it('calls nobody back for an effect that was stopped, even by one that ended in the same frame', () => {
  const sound = new Sound();
  const onEnd = vi.fn();
  sound.playEffect(second, { onEnd: () => sound.stopEffect(last) });
  const last = sound.playEffect(second, { onEnd });
  sound.update(2);
  sound.update(2);
  expect(onEnd).not.toHaveBeenCalled();
});

it('plays an effect that starts itself again once for each long frame', () => {
  const sound = new Sound();
  const again = vi.fn(() => void sound.playEffect(second, { onEnd: again }));
  again();
  sound.update(5);
  sound.update(5);
  expect(again).toHaveBeenCalledTimes(3);
});

it('keeps one music at a time, which can pause and go on', () => {
  const sound = new Sound();
  const first = sound.playMusic(second);
  const next = sound.playMusic(second, false);
  expect([sound.isPlaying(first), sound.isPlaying(next), sound.musicState]).toEqual([false, true, 'playing']);
  sound.pauseMusic();
  sound.update(5);
  expect(sound.musicState).toBe('paused');
  sound.resumeMusic();
  sound.update(0.5);
  expect(sound.musicState).toBe('playing');
  sound.update(0.6);
  expect(sound.musicState).toBe('stopped');
  sound.pauseMusic();
  expect(sound.musicState).toBe('stopped');
});

it('climbs from take to take, begins anew after a rest, and keeps the last one for an end', () => {
  const scale: Recipe = { parts: second.recipe.parts, takes: [[], [], [], [], [], []], inTurn: 3 };
  const turns = new Turns();
  const climb = Array.from({ length: 8 }, (_, i) => turns.next(scale, 2 * i));
  expect(climb).toEqual([0, 1, 2, 3, 4, 2, 3, 4]);
  expect(turns.next(scale, 20)).toBe(0);
  expect(turns.end(scale)).toBe(5);
  expect(turns.next(scale, 21)).toBe(0);
});

it('hears a finger the better the faster it is, and not at all when it rests', () => {
  const hand = new Hand();
  vi.spyOn(touches, 'areHeld', 'get').mockReturnValue(true);
  const rub = (step: number): number => {
    for (let frame = 0; frame < 60; frame++) {
      touches.way += step;
      hand.update(1 / 60);
    }
    return hand.loudness;
  };
  const [slow, fast, resting] = [rub(3), rub(30), rub(0)];
  expect(slow).toBeGreaterThan(0.2);
  expect(slow).toBeLessThan(0.6);
  expect([fast, resting]).toEqual([1, 0]);
});
