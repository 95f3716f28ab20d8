import type { Node, TouchEvent, TouchType } from '../../../engine';

/** A button, what happens when it is pressed, and which news of the finger counts as that: its first, if none is named. */
export type Press<Handler = (event: TouchEvent) => void> = readonly [button: Node | null | undefined, handler: Handler, on?: TouchType];

export function hear(presses: readonly Press[], owner: object): void {
  for (const [button, handler, on = 'touchstart'] of presses) button?.events.on(on, handler, owner);
}

export function deafen(presses: readonly Press[], owner: object): void {
  for (const [button] of presses) button?.events.offAll(owner);
}
