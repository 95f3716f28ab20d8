import { expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { soundClip } from './clip';
import { Sound } from './sound';

const pop = soundClip('pop', { parts: [{ tone: 'sine', hz: 440, length: 0.5 }] });

it('waits for a touch, then plays the music asked for before it, and of many equal effects only a few', async () => {
  const started = vi.spyOn(AudioBufferSourceNode.prototype, 'start');
  const sound = new Sound();
  sound.playMusic(pop);
  for (let frame = 0; frame < 60; frame++) sound.update(1 / 60);
  expect(started).not.toHaveBeenCalled();

  await userEvent.click(document.body);
  await vi.waitFor(() => {
    sound.update(1 / 60);
    expect(started).toHaveBeenCalledTimes(1);
  }, 20_000);
  for (let i = 0; i < 20; i++) sound.playEffect(pop);
  sound.update(1 / 60);
  expect(started).toHaveBeenCalledTimes(5);
});
