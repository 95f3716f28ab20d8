import type { TouchEvent, TouchType } from '../touch/touch-event';

type Handler = (payload: never) => void;
/** What handlers of the engine's own events get; others are a matter between those who send and hear them. */
type Payloads = Record<TouchType | 'touchpass', TouchEvent> & Record<'animationloop' | 'animationend', string>;
type HandlerOf<Event extends string> = (payload: Event extends keyof Payloads ? Payloads[Event] : never) => void;

interface Listener {
  handler: Handler;
  owner: object | undefined;
  removed: boolean;
}

/** Touches and messages of one node. The same event, handler and owner bind once. */
export class NodeEvents {
  private listeners: Map<string, Listener[]> | null = null;

  on<Event extends string>(event: Event, handler: HandlerOf<Event>, owner?: object): void {
    this.listeners ??= new Map();
    const list = this.listeners.get(event) ?? [];
    if (list.some((one) => one.handler === handler && one.owner === owner)) return;
    // A new list for each change: a walk over the old one is not disturbed.
    this.listeners.set(event, [...list, { handler, owner, removed: false }]);
  }

  /** Without a handler, all of that event (and owner). */
  off(event: string, handler?: Handler, owner?: object): void {
    const list = this.listeners?.get(event);
    if (!list) return;
    const goes = (one: Listener) => (!handler || one.handler === handler) && (!owner || one.owner === owner);
    for (const one of list) if (goes(one)) one.removed = true;
    const left = list.filter((one) => !one.removed);
    if (left.length > 0) this.listeners!.set(event, left);
    else this.listeners!.delete(event);
  }

  has(event: string): boolean {
    return this.listeners?.has(event) ?? false;
  }

  emit(event: string, payload?: unknown): void {
    const list = this.listeners?.get(event);
    if (!list) return;
    for (const one of list) {
      if (one.removed) continue;
      try {
        one.handler.call(one.owner, payload as never);
      } catch (error) {
        console.error(`handler of "${event}" failed`, error);
      }
    }
  }

  clear(): void {
    for (const list of this.listeners?.values() ?? []) for (const one of list) one.removed = true;
    this.listeners = null;
  }
}
