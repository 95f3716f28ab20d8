/** A place for what a next game decides by itself. */
export default class GameLogic {}
