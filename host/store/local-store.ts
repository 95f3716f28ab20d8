export type TextStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/**
 * Texts that outlive a run. A storage that is full or blocked costs nothing but that: the game goes on with what it
 * holds in memory.
 */
export class LocalStore {
  private readonly texts = new Map<string, string>();

  constructor(private readonly storage: TextStorage | null = browserStorage()) {}

  /** The empty text when there is none. */
  get(key: string): string {
    let text = this.texts.get(key);
    if (text === undefined) {
      text = this.read(key);
      this.texts.set(key, text);
    }
    return text;
  }

  set(key: string, text: string): void {
    this.texts.set(key, text);
    try {
      this.storage?.setItem(key, text);
    } catch (error) {
      console.warn(`[store] "${key}" is not kept`, error);
    }
  }

  /**
   * Another tab has changed it: what is held here would undo that with the next write. Without a key the browser's data
   * were cleared, and what is held here is all that the running game has left.
   */
  forget(key: string | null): void {
    if (key !== null) this.texts.delete(key);
  }

  /** 0 when there is none, or when it is no number. */
  getNumber(key: string): number {
    return Number(this.get(key)) || 0;
  }

  private read(key: string): string {
    try {
      return this.storage?.getItem(key) ?? '';
    } catch (error) {
      console.warn(`[store] "${key}" cannot be read`, error);
      return '';
    }
  }
}

/** A browser may forbid even the look at it. */
function browserStorage(): TextStorage | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

export const localStore = new LocalStore();
globalThis.addEventListener?.('storage', ({ key }) => localStore.forget(key));
