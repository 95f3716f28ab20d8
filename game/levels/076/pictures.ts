import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { atDressingTable } from '../../gameform/care/dressing-table/pictures';

export default {
  parlour: rooms['beautyParlour']!,
  ...atDressingTable({ shape: 'round', hair: 'waves', lashes: 'none' }, { lid: ['#ff8fa2', '#f9748e'], corner: '#a2519c', shut: ['#f9748e', '#ff9aa4', '#ffb4a8'] }),
} satisfies Pictures;
