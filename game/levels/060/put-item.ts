import { levelSwapItem } from '../../gameform/items/level-swap-item';

/** The clean dress, on its way to the hanger. */
export class level60PutItem extends levelSwapItem {}
