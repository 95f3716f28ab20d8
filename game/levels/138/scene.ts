import { picture } from '../../../engine';
import { dressingTable } from '../../gameform/care/dressing-table/scene';
import { levelMap138 } from './map';

/** Granny's dressing table, and who waits behind the door. */
export const level138 = dressingTable('level138', levelMap138, 'dressingRoom', [
  picture('grandpa', { at: [346, -44], scale: 0.84, hidden: true }),
]);
