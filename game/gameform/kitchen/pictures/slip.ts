import type { Picture } from '../../../../art/picture';
import { oval, range, shape } from '../../../../art/shapes';
import { colour, down, gloss, lit, paint, relief, softShadow } from '../../../../art/style';

const fine = relief({ depth: 2.5 });
const pin = (x: number): string =>
  `<g ${softShadow({ y: 3, soft: 2 })}><g ${fine}>${oval(x, 24, 14, 14, lit('#ffb59c', colour.coral, colour.coralDark))}</g></g>${gloss(x - 4, 19, 4, 3)}`;

/** An order as it comes out of a printer: torn off at its lower edge, and pinned to the wall. `printed` stands on it for good. */
export function slipPaper(width: number, height: number, printed = ''): Picture {
  const teeth = Math.round((width - 24) / 20);
  const tooth = (width - 24) / teeth / 2;
  const torn = range(teeth).map(() => `l${-tooth} 9l${-tooth} -9`);
  const paper = `M20 10H${width - 20}Q${width - 12} 10 ${width - 12} 18V${height - 22}${torn.join('')}V18Q12 10 20 10Z`;
  return paint(
    width,
    height,
    `<g ${softShadow({ y: 5, soft: 5, opacity: 0.32 })}>${shape(paper, down('#ffffff', '#fff8ec'))}</g>${printed}${pin(width / 2)}`,
    1.5,
  );
}
