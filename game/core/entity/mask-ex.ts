import { EntityLogic } from './entity-logic';

/** The dark layer behind a window: it only lies there and swallows touches. */
export class MaskEx extends EntityLogic {}
