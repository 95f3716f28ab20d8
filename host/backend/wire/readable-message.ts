import type { ByteBuffer } from '../core/byte-buffer';
import { Exception } from '../core/exception';
import type { Codec } from './codecs';
import { MessageConsts as At, MessageDataType as Type, MessageDataTypeStrings, type DataTypeName } from './message-consts';

/** Bytes of the whole message at the buffer's position; null when it isn't all there, or none. */
export function sizeOfNext(buffer: ByteBuffer): number | null {
  if (buffer.remaining < At.HEADER_SIZE) return null;
  const record = buffer.read('Int32', buffer.position + At.HEADER_INDEX_RECORD_LENGTH);
  const body = buffer.read('Int32', buffer.position + At.HEADER_INDEX_BODY_LENGTH);
  const size = At.HEADER_SIZE + record + body;
  return record < 0 || body < 0 || size > buffer.remaining ? null : size;
}

/** A message that has come in. Its values are read as they were written: in that order, each as what it is. */
export class ReadableMessage {
  readonly isReadonly = true;
  private readonly start: number;
  private readonly bodyStart: number;
  private readonly end: number;
  private recordAt: number;
  private recordMark = -1;

  /** The buffer stands on the first byte of the message, and is shared with it. */
  constructor(private readonly buffer: ByteBuffer) {
    this.start = buffer.position;
    this.recordAt = this.start + At.HEADER_SIZE;
    this.bodyStart = this.recordAt + this.field('Int32', At.HEADER_INDEX_RECORD_LENGTH);
    this.end = Math.min(buffer.limit, this.bodyStart + this.field('Int32', At.HEADER_INDEX_BODY_LENGTH));
    buffer.position = this.bodyStart;
  }

  static parse(buffer: ByteBuffer): ReadableMessage | null {
    return sizeOfNext(buffer) === null ? null : new ReadableMessage(buffer);
  }

  /** All that are whole. What is left of one more stays unread. */
  static splitBuffer(buffer: ByteBuffer, codec: Codec): ReadableMessage[] {
    const messages: ReadableMessage[] = [];
    for (let size = sizeOfNext(buffer); size !== null; size = sizeOfNext(buffer)) {
      const message = codec.decode(buffer.slice(buffer.position, buffer.position + size));
      if (!message) break;
      buffer.position += size;
      messages.push(message);
    }
    return messages;
  }

  get type(): number {
    return this.field('Int16', At.HEADER_INDEX_TYPE);
  }
  get id(): number {
    return this.field('Int32', At.HEADER_INDEX_ID);
  }
  get requestId(): number {
    return this.field('Int32', At.HEADER_INDEX_REQUEST_ID);
  }

  readByte(): number {
    return this.next('Byte', 1, () => this.buffer.read('Int8'));
  }

  readBoolean(): boolean {
    return this.next('Boolean', 1, () => this.buffer.read('Int8') !== 0);
  }

  readShort(): number {
    return this.next('Short', 2, () => this.buffer.read('Int16'));
  }

  readInt(): number {
    return this.next('Int', 4, () => this.buffer.read('Int32'));
  }

  readInt64(): bigint {
    return this.next('Long', 8, () => this.buffer.read('BigInt64'));
  }

  readFloat(): number {
    return this.next('Float', 4, () => this.buffer.read('Float32'));
  }

  readDouble(): number {
    return this.next('Double', 8, () => this.buffer.read('Float64'));
  }

  readUTF8(): string {
    return this.next('String', this.countedSize, () => this.buffer.readText(this.buffer.read('Int32')));
  }

  readBytes(): Uint8Array<ArrayBuffer> {
    return this.next('ByteArray', this.countedSize, () => this.buffer.readBytes(this.buffer.read('Int32')));
  }

  mark(): void {
    this.buffer.mark();
    this.recordMark = this.recordAt;
  }

  /** One mark serves once. */
  resetToMark(): void {
    if (this.recordMark < 0) return;
    this.buffer.reset();
    this.recordAt = this.recordMark;
    this.recordMark = -1;
  }

  private field(kind: 'Int16' | 'Int32', at: number): number {
    return this.buffer.read(kind, this.start + at);
  }

  private readonly countedSize = (): number => {
    const count = this.buffer.read('Int32', this.buffer.position);
    return count < 0 ? Infinity : 4 + count;
  };

  /** Whoever asks for the wrong kind may ask again: nothing has moved. */
  private next<Value>(expected: DataTypeName, size: number | (() => number), read: () => Value): Value {
    if (this.recordAt >= this.bodyStart) throw new Exception('there is no more data');
    const code = this.buffer.read('Int8', this.recordAt);
    if (code !== Type[expected]) throw new Exception(`next data is ${MessageDataTypeStrings[code] ?? code},but expecting ${expected}`);
    const width = typeof size === 'number' ? size : size();
    if (this.buffer.position + width > this.end) throw new Exception('there is no more data');
    this.recordAt += 1;
    return read();
  }
}
