import type { Pictures } from '../../../art/picture';
import { glasses, milkTea } from '../../../art/kitchen/glasses';
import { rooms } from '../../../art/rooms';
import { slipPaper } from '../../gameform/kitchen/pictures/slip';
import { tableTop } from '../../gameform/storage/furniture';
import { front } from './pictures/front';
import { orderPrint, recipePrint } from './pictures/print';
import { shop } from './pictures/shop';

export default {
  kitchen: rooms['kitchen']!,
  table: tableTop(['#fbdcb6', '#eec08f', '#d99a68'], '#8a4a1e'),
  orderPaper: slipPaper(384, 310, orderPrint),
  recipePaper: slipPaper(520, 310, recipePrint),
  ...front,
  ...glasses,
  // As dark as in the cup: it has to be seen before the table.
  shaken: milkTea('#dfa66f', '#b9713f', '#9a5430'),
  ...shop,
} satisfies Pictures;
