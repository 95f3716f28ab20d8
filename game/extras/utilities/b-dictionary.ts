import { Common } from '../../core/common/common';

/** Values by key. Whole numbers come first, by size; the other keys follow in the order in which they were first set. */
export class BDictionary<Value> {
  private _items: Record<string, Value> = Object.create(null) as Record<string, Value>;
  private _size = 0;

  get size(): number {
    return this._size;
  }

  set(key: string | number, value: Value): void {
    if (!this.has(key)) this._size += 1;
    this._items[key] = value;
  }

  get(key: string | number): Value | undefined {
    return this._items[key];
  }

  has(key: string | number): boolean {
    return key in this._items;
  }

  remove(key: string | number): boolean {
    if (!this.has(key)) return false;
    delete this._items[key];
    this._size -= 1;
    return true;
  }

  clear(): void {
    this._items = Object.create(null) as Record<string, Value>;
    this._size = 0;
  }

  /** Until one visit answers with true. What a visit removes is not visited any more. */
  forEach(visitor: (key: string, value: Value) => unknown): void {
    for (const key of this.keys()) if (this.has(key) && visitor(key, this._items[key]!)) return;
  }

  keys(): string[] {
    return Object.keys(this._items);
  }

  values(): Value[] {
    return Object.values(this._items);
  }

  filter(test: (value: Value) => boolean): Value[] {
    return this.values().filter(test);
  }

  clone(): BDictionary<Value> {
    return this.copyWith((value) => value);
  }

  depthClone(): BDictionary<Value> {
    return this.copyWith((value) => Common.cloneObject(value));
  }

  private copyWith(copy: (value: Value) => Value): BDictionary<Value> {
    const dictionary = new BDictionary<Value>();
    this.forEach((key, value) => dictionary.set(key, copy(value)));
    return dictionary;
  }
}
