import { ByteBuffer } from '../core/byte-buffer';
import { MessageConsts as At, MessageDataType as Type } from './message-consts';

/** A message on its way out: a header, the kinds of its values, and the values. */
export class WritableMessage {
  readonly isReadonly = false;
  private readonly header = ByteBuffer.allocate(At.HEADER_SIZE);
  private readonly record = ByteBuffer.growable();
  private readonly body = ByteBuffer.growable();

  constructor(
    readonly type: number,
    readonly id: number,
    readonly requestId: number,
  ) {
    const { header } = this;
    header.append(At.TAGS, 0);
    header.write('Int16', type, At.HEADER_INDEX_TYPE);
    header.write('Int32', id, At.HEADER_INDEX_ID);
    header.write('Int32', requestId, At.HEADER_INDEX_REQUEST_ID);
  }

  get byteLength(): number {
    return At.HEADER_SIZE + this.record.position + this.body.position;
  }

  writeByte(value: number): void {
    this.writeRecord(Type.Byte);
    this.body.write('Int8', value);
  }

  writeBoolean(value: boolean): void {
    this.writeRecord(Type.Boolean);
    this.body.write('Int8', value ? 1 : 0);
  }

  writeShort(value: number): void {
    this.writeRecord(Type.Short);
    this.body.write('Int16', value);
  }

  writeInt(value: number): void {
    this.writeRecord(Type.Int);
    this.body.write('Int32', value);
  }

  writeInt64(value: bigint): void {
    this.writeRecord(Type.Long);
    this.body.write('BigInt64', value);
  }

  writeFloat(value: number): void {
    this.writeRecord(Type.Float);
    this.body.write('Float32', value);
  }

  writeDouble(value: number): void {
    this.writeRecord(Type.Double);
    this.body.write('Float64', value);
  }

  writeUTF8(text: string): void {
    this.writeRecord(Type.String);
    this.writeCounted(text);
  }

  writeBytes(bytes: Uint8Array, begin = 0, end = bytes.length): void {
    this.writeRecord(Type.ByteArray);
    this.writeCounted(bytes.subarray(begin, end));
  }

  writeRecord(code: number): void {
    this.record.write('Int8', code);
  }

  setEncryptInfo(encryptType: number, keyBytes: Uint8Array): void {
    this.header.write('Int8', encryptType, At.HEADER_INDEX_ENCRYPT_TYPE);
    this.header.append(keyBytes, At.HEADER_INDEX_ENCRYPT_ATTACHMENT);
  }

  toArrayBuffer(): Uint8Array<ArrayBuffer> {
    const [record, body] = [this.record.copy().flip(), this.body.copy().flip()];
    const whole = ByteBuffer.concat([this.header, record, body]);
    whole.write('Int32', record.limit, At.HEADER_INDEX_RECORD_LENGTH);
    whole.write('Int32', body.limit, At.HEADER_INDEX_BODY_LENGTH);
    return whole.bytes;
  }

  /** Behind the number of its bytes. */
  private writeCounted(content: Uint8Array | string): void {
    const start = this.body.position;
    this.body.write('Int32', 0);
    this.body.write('Int32', this.body.append(content), start);
  }
}
