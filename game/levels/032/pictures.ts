import { furniture } from '../../../art/furniture';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { tableTop } from '../../gameform/storage/furniture';
import { freezing } from './pictures/freezing';
import { packages } from './pictures/packages';
import { weighing } from './pictures/weighing';

export default {
  kitchen: rooms['kitchen']!,
  table: tableTop(['#fbdcb6', '#eec08f', '#d99a68'], '#8a4a1e'),
  platter: furniture['platter']!,
  ...packages,
  ...weighing,
  ...freezing,
} satisfies Pictures;
