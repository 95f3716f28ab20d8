import { beforeEach, expect, it, vi } from 'vitest';
import { sound } from '../../../engine';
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

it('plays the music of the screen that is open', () => {
  const [home, level] = ['homeform', 'gameform'].map((bundle, i) => {
    const clip = soundClip('bgm', { parts: [{ tone: 'sine', hz: 440 + i, ring: 0.1 }] });
    AudioModule.addAudio(clip, bundle);
    return clip;
  });
  const play = vi.spyOn(sound, 'playMusic');
  for (const isInLevel of [false, true]) {
    publishLite({ myGame: { currentLevelId: 1 }, ui: { hasUIForm: () => isInLevel } } as unknown as gameEntry);
    audio.playAudioMusic('bgm');
  }
  expect(play.mock.calls.map(([clip]) => clip)).toEqual([home, level]);
});
