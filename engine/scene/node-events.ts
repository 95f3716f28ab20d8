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

  on<Event extends string>(events: Event | readonly Event[], handler: HandlerOf<Event>, owner?: object): void {
    this.listeners ??= new Map();
    for (const event of [events].flat()) {
      const list = this.listeners.get(event) ?? [];
      if (list.some((one) => one.handler === handler && one.owner === owner)) continue;
      // A new list for each change: a walk over the old one is not disturbed.
      this.listeners.set(event, [...list, { handler, owner, removed: false }]);
    }
  }

  off(event: string, handler: Handler, owner?: object): void {
    this.remove(event, (one) => one.handler === handler && one.owner === owner);
  }

  /** Whatever this owner listens to here. */
  offAll(owner: object): void {
    for (const event of this.listeners?.keys() ?? []) this.remove(event, (one) => one.owner === owner);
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

  private remove(event: string, goes: (listener: Listener) => boolean): void {
    const list = this.listeners?.get(event);
    if (!list) return;
    for (const one of list) if (goes(one)) one.removed = true;
    const left = list.filter((one) => !one.removed);
    if (left.length > 0) this.listeners!.set(event, left);
    else this.listeners!.delete(event);
  }
}
