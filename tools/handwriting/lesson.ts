import { anyOf, boxAround, random, type Point } from '../../engine';
import { someone } from './hand';
import type { Reader } from './reader';
import { styles } from './styles';

/** Units from one digit to the next. */
const GAP = 60;

/**
 * Somebody, who writes each digit in one way, answers `count` times, and writes anew what was not understood: returns
 * that, as "12 → 72".
 */
export function lesson(reader: Reader, count: number): string[] {
  const hand = someone();
  const ways = Object.values(styles).map((digitStyles) => anyOf(Object.values(digitStyles)));
  const misread: string[] = [];
  for (let answer = 0; answer < count; answer++) {
    const wanted = String(Math.floor(random() * (random() < 0.6 ? 10 : 82)));
    let heard = '';
    let isDone = false;
    reader.hears = (digit) => {
      heard += digit;
      if (heard.length < wanted.length) return;
      if (heard === wanted) {
        isDone = true;
        reader.wipe();
      } else {
        misread.push(`${wanted} → ${heard}`);
        heard = '';
      }
    };
    for (let tries = 0; tries < 4 && !isDone; tries++) {
      heard = '';
      const before = misread.length;
      reader.draw(inRow([...wanted].map((digit) => hand(ways[Number(digit)]!))));
      if (!isDone) reader.wait();
      if (!isDone && misread.length === before) misread.push(`${wanted} → ${heard || 'nothing'}`);
      if (!isDone) reader.wipe();
    }
  }
  return misread;
}

function inRow(digits: Point[][][]): Point[][] {
  let right = 0;
  return digits.flatMap((strokes) => {
    const { x: left, width } = boxAround(strokes.flat());
    const shift = right - left;
    right += width + GAP;
    return strokes.map((stroke) => stroke.map(({ x, y }) => ({ x: x + shift, y })));
  });
}
