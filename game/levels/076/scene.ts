import { dressingTable } from '../../gameform/care/dressing-table/scene';
import { levelMap76 } from './map';

export const level76 = dressingTable('level76', levelMap76, 'parlour');
