import type { PlainText } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { words } from './word-texts';

const NUMBERS = [{ ft: '兩個字' }, { ft: '三個字' }];

/** Whoever can read finds the word by its picture alone; all others see how it is written. */
export const texts = bilingual(
  Object.fromEntries(words.map(({ ft, en }, number) => [`word${number}`, { en: `${ft}\n${en}`, ft: NUMBERS[ft.length - 2]!.ft }])),
  { size: 34, color: '#7a4a2a', maxWidth: 146 },
);

/** Of the grid. */
export const letters: PlainText = { text: words.map(({ ft }) => ft).join(''), size: 42, color: '#6b4630' };
