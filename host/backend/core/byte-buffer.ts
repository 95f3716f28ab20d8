import { Exception } from './exception';

const WIDTHS = { Int8: 1, Int16: 2, Int32: 4, BigInt64: 8, Float32: 4, Float64: 8 } as const;
type Kind = keyof typeof WIDTHS;
type ValueOf<K extends Kind> = K extends 'BigInt64' ? bigint : number;
const LEAST = 64;

/** Bytes with a place at which to go on. All numbers have their highest byte first. */
export class ByteBuffer {
  position = 0;
  private marked = 0;
  private view: DataView<ArrayBuffer>;

  private constructor(
    private storage: Uint8Array<ArrayBuffer>,
    public limit: number,
    private readonly grows: boolean,
  ) {
    this.view = viewOf(storage);
  }

  static allocate(size: number): ByteBuffer {
    return new ByteBuffer(new Uint8Array(size), size, false);
  }

  /** It becomes as long as what is written into it. */
  static growable(): ByteBuffer {
    return new ByteBuffer(new Uint8Array(LEAST), 0, true);
  }

  static wrap(bytes: Uint8Array<ArrayBuffer>): ByteBuffer {
    return new ByteBuffer(bytes, bytes.length, false);
  }

  static concat(buffers: readonly ByteBuffer[]): ByteBuffer {
    const whole = ByteBuffer.allocate(buffers.reduce((sum, { remaining }) => sum + remaining, 0));
    for (const buffer of buffers) whole.append(buffer.bytes);
    whole.position = 0;
    return whole;
  }

  get remaining(): number {
    return this.limit - this.position;
  }

  /** What lies between position and limit, in the same storage. */
  get bytes(): Uint8Array<ArrayBuffer> {
    return this.storage.subarray(this.position, this.limit);
  }

  /** At the position, which moves on, or anywhere else. */
  read<K extends Kind>(kind: K, at?: number): ValueOf<K> {
    const start = at ?? this.position;
    if (start < 0 || start + WIDTHS[kind] > this.limit) throw new Exception('there is no more data');
    if (at === undefined) this.position += WIDTHS[kind];
    return this.view[`get${kind}`](start) as ValueOf<K>;
  }

  write<K extends Kind>(kind: K, value: ValueOf<K>, at?: number): void {
    const start = at ?? this.position;
    this.reach(start + WIDTHS[kind]);
    (this.view[`set${kind}`] as (place: number, value: ValueOf<K>) => void).call(this.view, start, value);
    if (at === undefined) this.position += WIDTHS[kind];
  }

  /** A text is written as UTF-8. The answer is the number of bytes. */
  append(content: Uint8Array | string, at?: number): number {
    const bytes = typeof content === 'string' ? new TextEncoder().encode(content) : content;
    const start = at ?? this.position;
    this.reach(start + bytes.length);
    this.storage.set(bytes, start);
    if (at === undefined) this.position += bytes.length;
    return bytes.length;
  }

  /** A copy of so many bytes. */
  readBytes(count: number): Uint8Array<ArrayBuffer> {
    if (count < 0 || count > this.remaining) throw new Exception('there is no more data');
    this.position += count;
    return this.storage.slice(this.position - count, this.position);
  }

  /** With a first character that others would take for a mark of the byte order. */
  readText(count: number): string {
    return new TextDecoder('utf-8', { ignoreBOM: true }).decode(this.readBytes(count));
  }

  /** A part of it, in the same storage. */
  slice(start: number, end: number): ByteBuffer {
    return ByteBuffer.wrap(this.storage.subarray(start, end));
  }

  copy(): ByteBuffer {
    const copy = new ByteBuffer(this.storage.slice(), this.limit, this.grows);
    copy.position = this.position;
    return copy;
  }

  /** From writing to reading. */
  flip(): this {
    this.limit = this.position;
    this.position = 0;
    return this;
  }

  mark(): void {
    this.marked = this.position;
  }

  reset(): void {
    this.position = this.marked;
  }

  private reach(end: number): void {
    if (end <= this.limit) return;
    if (!this.grows) throw new Exception('there is no more room');
    if (end > this.storage.length) {
      const larger = new Uint8Array(Math.max(end, this.storage.length * 2));
      larger.set(this.storage);
      this.storage = larger;
      this.view = viewOf(larger);
    }
    this.limit = end;
  }
}

export type IByteBuffer = ByteBuffer;

const viewOf = ({ buffer, byteOffset, byteLength }: Uint8Array<ArrayBuffer>): DataView<ArrayBuffer> =>
  new DataView(buffer, byteOffset, byteLength);
