import type { SoundName } from '../../art/sounds';
import { formatNumber } from '../core/common/time-texts';

export const toolPicture = (id: number): string => `texture/catTools${id - 10000}`;

/** As 04:59. Twelve tools make an hour, and more minutes than that count on. */
export const toolTime = (seconds: number): string => `${formatNumber(Math.floor(seconds / 60))}:${formatNumber(seconds % 60)}`;

const SOUNDS: Readonly<Record<number, SoundName>> = { 10001: '橡皮小鸭', 10002: '剃毛' };
/** Of each stroke. */
export const toolSound = (id: number): SoundName => SOUNDS[id]!;
