/** What things of this level go by: all but the towel are plain ones with rules. */
export {
  levelPutItem as level27BindItem,
  levelPutItem as level27DropItem,
  levelPutItem as level27PutItem,
} from '../../gameform/items/level-put-item';
export { level27TicketItem } from './towel';
