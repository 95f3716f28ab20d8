const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Two digits at least. */
export function formatNumber(value: number): string {
  return String(value).padStart(2, '0');
}

/** The day as 2024/03/07: the stamp of everything that happens once a day. */
export function formatTime(date: Date): string {
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(formatNumber).join('/');
}

/** Whole seconds as 01:05; empty from an hour on. */
export function secondToDate(seconds: number): string {
  return minutesAndSeconds(seconds, ':');
}

export function millisecondToDate(milliseconds: number): string {
  return secondToDate(milliseconds / 1000);
}

/** As 01a05: the fonts of the countdowns draw their separator under the letter a. */
export function secondToDate3(seconds: number): string {
  return minutesAndSeconds(isNumber(seconds) ? Math.floor(seconds) : seconds, 'a');
}

export function secondToDate2(seconds: number): { minute: string; second: string } {
  const [minute = '', second = ''] = (secondToDate(seconds) || '00:00').split(':');
  return { minute, second };
}

/** As 00:01:05; empty from a day on. */
export function secondToDate1(seconds: number): string {
  if (!isNumber(seconds)) return '00:00:00';
  if (seconds >= DAY) return '';
  const parts = [seconds / HOUR, (seconds % HOUR) / MINUTE, seconds % MINUTE];
  return parts.map((part) => formatNumber(Math.floor(part))).join(':');
}

function minutesAndSeconds(seconds: number, separator: string): string {
  if (!isNumber(seconds)) return `00${separator}00`;
  if (seconds >= HOUR) return '';
  return formatNumber(Math.floor(seconds / MINUTE)) + separator + formatNumber(seconds % MINUTE);
}

function isNumber(value: unknown): value is number {
  return typeof value === 'number' && !Number.isNaN(value);
}
