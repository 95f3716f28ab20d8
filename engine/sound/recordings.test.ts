import { beforeEach, expect, it, vi } from 'vitest';
import { soundClip } from './clip';
import { Recordings } from './recordings';

const clip = soundClip('short', { parts: [{ tone: 'sine', hz: 440, length: 0.01 }] });
let recordings: Recordings;

beforeEach(() => {
  vi.stubGlobal(
    'AudioBuffer',
    class {
      copyToChannel(): void {}
    },
  );
  recordings = new Recordings();
});

const isMade = (): boolean => {
  for (let frame = 0; frame < 100; frame++) recordings.work();
  return recordings.find(clip, 0) !== null;
};

it('forgets a sound with the last of those that it was prepared for, and makes it again when it is played', () => {
  recordings.prepare([clip]);
  recordings.prepare([clip]);
  expect(isMade()).toBe(true);
  recordings.release([clip]);
  expect(isMade()).toBe(true);
  recordings.release([clip]);
  expect(isMade()).toBe(false);
  expect(isMade()).toBe(true);
});
