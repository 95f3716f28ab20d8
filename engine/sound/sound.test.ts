import { expect, it, vi } from 'vitest';
import { soundClip } from './clip';
import { Sound } from './sound';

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
