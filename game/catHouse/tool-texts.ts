import { formatNumber } from '../core/common/time-texts';

export const toolPicture = (id: number): string => `texture/catTools${id - 10000}`;

/** As 04:59. Twelve tools make an hour, and more minutes than that count on. */
export const toolTime = (seconds: number): string => `${formatNumber(Math.floor(seconds / 60))}:${formatNumber(seconds % 60)}`;
