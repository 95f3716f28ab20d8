import { localStore, type LocalStore } from './local-store';

export type StoredRecord<Entry> = Record<string, Entry>;

/** Keeps the settings apart from the plain texts that share the storage with them. */
const PREFIX = 'settings.';

/**
 * Typed values that outlive a run. Each is stored on its own, and what cannot be read counts as never written, so
 * damage under one key costs that value and no other.
 */
export class SettingsStore {
  /** Each with the text that it was read from, or was last written as. */
  private readonly records = new Map<string, { text: string; record: StoredRecord<unknown> }>();

  constructor(private readonly store: LocalStore = localStore) {}

  text(key: string, fallback = ''): string {
    return this.store.get(PREFIX + key) || fallback;
  }

  number(key: string, fallback = 0): number {
    const text = this.text(key);
    const value = Number(text);
    return text.trim() === '' || !Number.isFinite(value) ? fallback : value;
  }

  integer(key: string, fallback = 0): number {
    return Math.trunc(this.number(key, fallback));
  }

  flag(key: string, fallback = false): boolean {
    const text = this.text(key);
    return text === 'true' || (text !== 'false' && fallback);
  }

  /**
   * The live record: every reader shares it, and a change lasts once it is written. Its entries are all of one type;
   * others are dropped when it is first read.
   */
  record<Entry extends object | number | boolean>(key: string, type: EntryType<Entry>): StoredRecord<Entry> {
    const text = this.text(key);
    let known = this.records.get(key);
    if (known?.text !== text) {
      known = { text, record: parseRecord(text, type) };
      this.records.set(key, known);
    }
    return known.record as StoredRecord<Entry>;
  }

  write(key: string, value: string | number | boolean | StoredRecord<object | number | boolean>): void {
    const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
    if (typeof value === 'object') this.records.set(key, { text, record: value });
    this.store.set(PREFIX + key, text);
  }

  /** Gives the sum. */
  add(key: string, amount: number): number {
    const sum = this.integer(key) + amount;
    this.write(key, sum);
    return sum;
  }
}

type EntryType<Entry> = Entry extends number ? 'number' : Entry extends boolean ? 'boolean' : 'object';

function parseRecord(text: string, type: string): StoredRecord<unknown> {
  if (text === '') return {};
  try {
    const entries = Object.entries(JSON.parse(text) as object);
    return Object.fromEntries(entries.filter(([, entry]) => entry !== null && typeof entry === type));
  } catch {
    console.warn('[store] an unreadable record is dropped');
    return {};
  }
}

export const settings = new SettingsStore();
