/** Whoever wants to hear of something. One that fails keeps it from nobody else. */
export class ListenersList<Listener extends object> {
  private listeners: readonly Listener[] = [];

  add(listener: Listener): void {
    this.listeners = [...this.listeners, listener];
  }

  remove(listener: Listener): void {
    this.listeners = this.listeners.filter((one) => one !== listener);
  }

  call(tell: (listener: Listener) => void, failed: (error: unknown) => void): void {
    for (const listener of this.listeners) {
      try {
        tell(listener);
      } catch (error) {
        failed(error);
      }
    }
  }
}
