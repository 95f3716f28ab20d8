import type { SoundName } from '../../../art/sounds';

/** How the cat tries each new piece: an animation, and what is heard of it. */
export const tryouts: Readonly<Record<number, { plays: string; sound?: SoundName }>> = {
  1001: { plays: 'chi' },
  1002: { plays: 'rides', sound: '汽车喇叭声' },
  1003: { plays: 'proud' },
  1004: { plays: 'shui', sound: '呼噜' },
  1005: { plays: 'kaixin1' },
};
