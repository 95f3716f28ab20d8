import { afterEach, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { soundClip } from './clip';
import { Sound } from './sound';

const pop = soundClip('pop', { parts: [{ tone: 'sine', hz: 440, length: 0.5 }] });

afterEach(() => void vi.restoreAllMocks());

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

it('starts long music with its beginning, and goes on in the whole of it from the same place', async () => {
  // Made by the page itself, a little in each frame: a worker may be done with all of it before the first touch is.
  const { Worker } = globalThis;
  Reflect.deleteProperty(globalThis, 'Worker');
  const started = vi.spyOn(AudioBufferSourceNode.prototype, 'start');
  const sound = new Sound();
  const hear = (times: number) =>
    vi.waitFor(
      () => {
        sound.update(1 / 60);
        expect(started).toHaveBeenCalledTimes(times);
      },
      { timeout: 20_000, interval: 1 },
    );
  sound.playMusic(pop);
  await userEvent.click(document.body);
  await hear(1);
  started.mockClear();
  const tune = { loop: 30, vary: 0, parts: [{ notes: 'C4 '.repeat(60), beat: 0.5, on: { bell: 3, hz: 440, ring: 0.4 } }] };
  sound.playMusic(soundClip('tune', tune));
  await hear(2);
  globalThis.Worker = Worker;
  const [first, whole] = started.mock.contexts as AudioBufferSourceNode[];
  expect([first!.buffer!.duration, first!.loop, whole!.buffer!.duration, whole!.loop]).toEqual([5, false, 30, true]);
  const [beginsAt, goesOnAt] = started.mock.calls.map(([, from]) => from!);
  expect(goesOnAt).toBeGreaterThan(beginsAt!);
});
