interface Listener {
  readonly owner: object;
  readonly handler: (payload: never) => void;
  removed: boolean;
}

/** An event whose payload may be missing is sent by its name alone. */
type PayloadArgument<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

/**
 * Synchronous: a sender goes on only after every listener has run, and levels rely on it.
 * Handlers run with their owner as `this`, so methods are handed over as they are.
 */
export class EventBus<Events extends object> {
  /** A list is never changed, only replaced, so a send may walk the one that it began with. */
  private readonly listeners = new Map<keyof Events, readonly Listener[]>();

  on<Name extends keyof Events, Owner extends object>(
    event: Name,
    owner: Owner,
    handler: (this: Owner, payload: Events[Name]) => void,
  ): void {
    const known = this.listeners.get(event) ?? [];
    if (known.some((listener) => listener.owner === owner && listener.handler === handler)) return;
    this.listeners.set(event, [...known, { owner, handler, removed: false }]);
  }

  off(event: keyof Events, owner: object): void {
    const left: Listener[] = [];
    for (const listener of this.listeners.get(event) ?? []) {
      if (listener.owner === owner) listener.removed = true;
      else left.push(listener);
    }
    this.listeners.set(event, left);
  }

  /** Ends everything that an owner listens to. */
  offAll(owner: object): void {
    for (const [event, list] of this.listeners) if (list.some((listener) => listener.owner === owner)) this.off(event, owner);
  }

  send<Name extends keyof Events>(event: Name, ...[payload]: PayloadArgument<Events[Name]>): void {
    for (const listener of this.listeners.get(event) ?? []) {
      if (listener.removed) continue;
      if (isAlive(listener.owner)) this.run(event, listener, payload);
      else this.off(event, listener.owner);
    }
  }

  private run(event: keyof Events, { owner, handler }: Listener, payload: unknown): void {
    try {
      handler.call(owner, payload as never);
    } catch (error) {
      console.error(`[events] a listener of "${String(event)}" failed`, error);
    }
  }
}

/** Nodes and components say themselves when they are destroyed; any other owner lives until it takes itself off. */
function isAlive(owner: { isValid?: boolean; node?: { isValid?: boolean } | null }): boolean {
  return owner.isValid !== false && owner.node?.isValid !== false;
}
