import { first, others } from 'chinese-letters';
import { bringLetters, frames } from '../../../engine';
import { LanguageMgr } from './language-mgr';

/** Home's are few and come at once; with all others, on a slow line, it would open later. */
const wanted = [first];

/** Only those who read Chinese wait for its letters. What has been written without them is written again. */
export function bringChinese(): void {
  if (LanguageMgr.languageType === 'ft') bring(wanted);
}

/** Whoever looks for their language finds its name written, also where the device has no Chinese. */
export const bringNameOfChinese = (): void => bring([first]);

/** For a level that shows Chinese to everybody. */
export const bringChineseToAll = (): void => bring([first, others]);

function bring(files: readonly string[]): void {
  for (const file of files) {
    void bringLetters(file).then((areNew) => {
      if (!areNew) return;
      frames.writeAgain();
      LanguageMgr.refresh();
    });
  }
}

/** Once home stands. */
export function bringAllChinese(): void {
  wanted.push(others);
  bringChinese();
}
