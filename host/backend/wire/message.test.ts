import { expect, it } from 'vitest';
import { ByteBuffer } from '../core/byte-buffer';
import { createCodec } from './codecs';
import { MessageEncryptor } from './message-encryptor';
import { ReadableMessage } from './readable-message';
import { WritableMessage } from './writable-message';

const bytesOf = (hex: string): Uint8Array<ArrayBuffer> => new Uint8Array(Buffer.from(hex.replaceAll(' ', ''), 'hex'));
const hexOf = (bytes: Uint8Array): string => Buffer.from(bytes).toString('hex');
const zeros = (count: number): string => '00'.repeat(count);

const head = `717a ${zeros(8)} 00000003 0000000b 0007 00002711`;
const plain = `${head} ${zeros(17)} 00000001 ${zeros(19)} 040802 00000005 00000002c3a9 01`;
const scrambled = `${head} ${zeros(8)} 01 0102030405060708 00000001 ${zeros(19)} 040802 070001ff03040510c8a900`;

function write(): WritableMessage {
  const message = new WritableMessage(7, 10001, 1);
  message.writeInt(5);
  message.writeUTF8('é');
  message.writeBoolean(true);
  return message;
}

const valuesOf = (message: ReadableMessage | null): unknown[] => [message?.readInt(), message?.readUTF8(), message?.readBoolean()];

it('writes what the backend reads, byte for byte, and reads what it writes', () => {
  expect(hexOf(write().toArrayBuffer())).toBe(hexOf(bytesOf(plain)));
  const encryptor = new MessageEncryptor();
  encryptor.generateKey = () => bytesOf('0102030405060708');
  expect(hexOf(encryptor.encrypt(ByteBuffer.wrap(bytesOf(plain))).bytes)).toBe(hexOf(bytesOf(scrambled)));
  for (const hex of [plain, scrambled])
    expect(valuesOf(createCodec('method1').decode(ByteBuffer.wrap(bytesOf(hex))))).toEqual([5, 'é', true]);
});

it('keeps every kind of value, and tells what comes next when another is asked for', () => {
  const message = new WritableMessage(-1, 2, 0);
  message.writeByte(-3);
  message.writeShort(40000);
  message.writeInt64(-(2n ** 40n));
  message.writeFloat(0.5);
  message.writeDouble(0.1);
  message.writeBytes(new Uint8Array([1, 2, 3, 4]), 1, 3);
  message.writeUTF8('');
  const got = createCodec('method1').decode(createCodec('method1').encode(message))!;
  expect(() => got.readInt()).toThrow('next data is Byte,but expecting Int');
  expect([got.readByte(), got.readShort(), got.readInt64(), got.readFloat(), got.readDouble()]).toEqual([
    -3,
    -25536,
    -(2n ** 40n),
    0.5,
    0.1,
  ]);
  got.mark();
  expect(got.readBytes()).toEqual(new Uint8Array([2, 3]));
  got.resetToMark();
  expect([hexOf(got.readBytes()), got.readUTF8(), got.type, got.id]).toEqual(['0203', '', -1, 2]);
  expect(() => got.readUTF8()).toThrow('there is no more data');
});

it('takes the whole messages out of what has come, and nothing that its lengths make up', () => {
  const whole = bytesOf(plain);
  const split = (bytes: Uint8Array<ArrayBuffer>): [number, number] => {
    const buffer = ByteBuffer.wrap(bytes);
    return [ReadableMessage.splitBuffer(buffer, createCodec('method1')).length, buffer.position];
  };
  expect(split(new Uint8Array([...whole, ...bytesOf(scrambled), ...whole.slice(0, 70)]))).toEqual([2, 156]);
  const negative = whole.slice();
  new DataView(negative.buffer).setInt32(14, -67);
  expect(split(negative)).toEqual([0, 0]);
  const tooLong = whole.slice();
  new DataView(tooLong.buffer).setInt32(71, 400);
  const message = new ReadableMessage(ByteBuffer.wrap(tooLong));
  message.readInt();
  expect(() => message.readUTF8()).toThrow('there is no more data');
});
