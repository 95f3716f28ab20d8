/** The bundles that are named by their role. Levels have bundles of their own: see `levelBundle`. */
export const Bundles = {
  ad: 'ad',
  homeform: 'homeform',
  catHouse: 'catHouse',
  gameform: 'gameform',
  endform: 'endform',
  shopform: 'shopform',
  mistouch: 'mistouch',
  tryform: 'tryform',
  nativeform: 'nativeform',
  finishform: 'finishform',
  boxform: 'boxform',
  appbox: 'appbox',
} as const;

/** From this level on, a level's scripts come in a bundle of their own. */
export const FIRST_SCRIPT_LEVEL = 41;

export const levelBundle = (level: number | string): string => `l${level}`;
export const scriptBundle = (level: number | string): string => `s${level}`;
