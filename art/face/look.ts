import { lit, relief } from '../style';

/** What somebody looks like. Whatever is left out is that of a young woman. */
export interface Look {
  skin?: keyof typeof skins;
  age?: 'child' | 'young' | 'grown' | 'old';
  shape?: 'round' | 'oval' | 'heart' | 'square';
  eyes?: keyof typeof eyeColours;
  lashes?: 'none' | 'short' | 'long';
  brows?: 'thin' | 'fine' | 'full' | 'bushy';
  lips?: keyof typeof lipColours;
}

export interface Skin {
  /** From the light to the shade. */
  tones: readonly [light: string, middle: string, shade: string];
  neck: string;
  /** Creases, nostrils, the edge of a lid. */
  line: string;
  blush: string;
  lips: string;
  rim: string;
}

export const skins = {
  fair: { tones: ['#fff3e8', '#ffdfc8', '#f9bfa0'], neck: '#f9c6a6', line: '#c9775a', blush: '#ff8585', lips: '#ee8a86', rim: '#fffaf2 0.6' },
  warm: { tones: ['#ffeedd', '#ffd7b8', '#f6b48e'], neck: '#f6bb95', line: '#c06e4a', blush: '#ff7f74', lips: '#e97d76', rim: '#fff6e8 0.6' },
  tan: { tones: ['#f9d9b6', '#eebb90', '#d79468'], neck: '#d99c70', line: '#9c5a38', blush: '#ef6a55', lips: '#cf6c5f', rim: '#ffeccf 0.5' },
  brown: { tones: ['#d9a27a', '#bd8159', '#98603d'], neck: '#9f6845', line: '#673722', blush: '#d8553f', lips: '#a9504a', rim: '#f3cda6 0.4' },
  dark: { tones: ['#a97553', '#875639', '#643a26'], neck: '#6c412c', line: '#3f2013', blush: '#c04a3c', lips: '#8a3f3e', rim: '#e0ad86 0.35' },
} satisfies Record<string, Skin>;

/** Dark at the top, where the lid shades it, and bright below. */
export const eyeColours = {
  brown: ['#3f1d12', '#7a4526', '#d09050'],
  hazel: ['#3f2a12', '#80602a', '#d8b860'],
  green: ['#1d3f24', '#3f8048', '#a8d878'],
  blue: ['#17395e', '#2f78b4', '#96d8f4'],
  grey: ['#2f3844', '#64788a', '#c0d4dc'],
  teal: ['#14525c', '#23919a', '#a6efd8'],
  black: ['#1c0d0a', '#3a1e16', '#8a5436'],
} satisfies Record<string, readonly [string, string, string]>;

/** The upper lip, and the lower one from its top to its bottom. */
export const lipColours = {
  bare: null,
  pink: ['#f0837f', '#f79b95', '#ffb4aa'],
  red: ['#dc3350', '#ee4560', '#ff7080'],
  coral: ['#ee6a56', '#f8826c', '#ffa48c'],
  berry: ['#a83a66', '#c04a7a', '#e07a9c'],
} satisfies Record<string, readonly [string, string, string] | null>;

export const skinOf = ({ skin = 'warm' }: Look): Skin => skins[skin];
export const fillOf = (look: Look): string => lit(...skinOf(look).tones);
export const volumeOf = (look: Look, depth = 7): string => relief({ depth, light: skinOf(look).rim, dark: `${skinOf(look).line} 0.34` });
