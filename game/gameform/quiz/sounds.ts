import type { SoundName } from '../../../art/sounds';

export const quizSounds: readonly SoundName[] = ['答题bgm', '倒计时1', '倒计时2', '翻书', '铅笔'];
