import { many, stroke } from '../../../../art/shapes';

const dots = (y: number, width: number): string => stroke(`M34 ${y}H${width - 34}`, 4, '#eccfae', 'stroke-dasharray="2 12"');

/** Between the lines of an order. */
export const orderPrint = dots(98, 384) + dots(192, 384);

/** From one step to the next: four above, four below. */
export const recipePrint =
  dots(166, 520) +
  many([104, 234], (y) => many([140, 260, 380], (x) => stroke(`M${x - 5} ${y - 9}L${x + 5} ${y}L${x - 5} ${y + 9}`, 6, '#f2a58a')));
