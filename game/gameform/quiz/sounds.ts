import { pick } from '../../../art/sounds';

export const quizSounds = pick('答题bgm', '倒计时1', '倒计时2', '翻书', '铅笔');
