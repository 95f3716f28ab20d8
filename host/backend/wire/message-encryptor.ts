import { random } from '../../../engine/time/random';
import type { ByteBuffer } from '../core/byte-buffer';
import { MessageConsts as At } from './message-consts';

const LENGTH = At.ENCRYPT_ATTACHMENT_LENGTH;

/** Scrambles the body of a message. The key travels with it, so this hides nothing: the backend speaks it. */
export class MessageEncryptor {
  encrypt(buffer: ByteBuffer): ByteBuffer {
    const key = this.generateKey(new Uint8Array(LENGTH));
    const start = At.HEADER_SIZE + buffer.read('Int32', At.HEADER_INDEX_RECORD_LENGTH);
    const body = buffer.slice(start, buffer.limit).bytes;
    body.forEach((byte, index) => (body[index] = this.encryptByte(byte, key, index % LENGTH)));
    buffer.write('Int8', 1, At.HEADER_INDEX_ENCRYPT_TYPE);
    buffer.append(key, At.HEADER_INDEX_ENCRYPT_ATTACHMENT);
    return buffer;
  }

  /** In place: the same bytes must not come here twice. */
  decrypt(buffer: ByteBuffer): ByteBuffer {
    const { position } = buffer;
    if (buffer.read('Int8', position + At.HEADER_INDEX_ENCRYPT_TYPE) !== 1) return buffer;
    const keyAt = position + At.HEADER_INDEX_ENCRYPT_ATTACHMENT;
    const key = buffer.slice(keyAt, keyAt + LENGTH).bytes;
    const start = position + At.HEADER_SIZE + buffer.read('Int32', position + At.HEADER_INDEX_RECORD_LENGTH);
    const body = buffer.slice(start, start + buffer.read('Int32', position + At.HEADER_INDEX_BODY_LENGTH)).bytes;
    body.forEach((byte, index) => (body[index] = this.decryptByte(byte, key, index % LENGTH)));
    return buffer;
  }

  /** Fills the given one. */
  generateKey(key: Uint8Array): Uint8Array {
    key.forEach((_, index) => (key[index] = Math.floor(127 * random())));
    return key;
  }

  encryptByte(byte: number, key: Uint8Array, at: number): number {
    return ((byte ^ key[at]!) + shift(key, at)) & 255;
  }

  decryptByte(byte: number, key: Uint8Array, at: number): number {
    return ((byte - shift(key, at)) & 255) ^ key[at]!;
  }
}

/** The neighbours of a key byte, the last of which stands beside the first. */
const shift = (key: Uint8Array, at: number): number => key[(at + LENGTH - 1) % LENGTH]! - key[(at + 1) % LENGTH]!;
