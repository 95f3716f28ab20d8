import { MessageConsts } from '../wire/message-consts';
import type { ReadableMessage } from '../wire/readable-message';

/** Ten thousand ids of a type belong together. */
export const rangeOf = (id: number): number => Math.trunc(id / MessageConsts.RANGE_SIZE);

/** Takes all messages of a type whose ids lie in the range of the given one. */
export abstract class MessageHandler {
  readonly range: number;

  constructor(
    readonly type: number,
    idBase: number,
  ) {
    this.range = rangeOf(idBase);
  }

  abstract processMessage(message: ReadableMessage): void;
}
