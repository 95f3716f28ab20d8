import { beforeEach, expect, it, vi } from 'vitest';
import { soundClip } from '../../../engine/sound/clip';
import { settings } from '../../../host/store/settings-store';
import type { gameEntry } from '../game-entry';
import { publishLite } from '../lite';
import { AudioModule } from './audio-module';

let audio: AudioModule;

beforeEach(() => {
  publishLite({ myGame: { currentLevelId: 1 } } as unknown as gameEntry);
  AudioModule.addAudio(soundClip('喵', { parts: [{ tone: 'sine', hz: 440, ring: 0.1 }] }), 'gameform');
  audio = new AudioModule();
});

it('lets nobody wait for a sound that is muted', () => {
  const onEnd = vi.fn();
  expect(audio.playAudio('喵', false, onEnd)).toEqual(expect.any(Number));
  expect(onEnd).not.toHaveBeenCalled();
  audio.isMute = true;
  expect(audio.playAudio('喵', false, onEnd)).toBeUndefined();
  expect(onEnd.mock.calls).toEqual([[null]]);
});

it.each([
  { stored: 0.25, volume: 0.25 },
  { stored: 900, volume: 1 },
])('starts at volume $volume when $stored is stored', ({ stored, volume }) => {
  settings.write('volumeSound', stored);
  audio.getSave();
  expect(audio.volumeSound).toBe(volume);
});
