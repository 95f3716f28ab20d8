import { ByteBuffer } from '../core/byte-buffer';
import { MessageEncryptor } from './message-encryptor';
import { ReadableMessage, sizeOfNext } from './readable-message';
import type { WritableMessage } from './writable-message';

/** From a message to the bytes that travel, and back. */
export interface Codec {
  encode(message: WritableMessage): ByteBuffer;
  decode(buffer: ByteBuffer): ReadableMessage | null;
}

class SimpleCodec implements Codec {
  encode(message: WritableMessage): ByteBuffer {
    return ByteBuffer.wrap(message.toArrayBuffer());
  }

  decode(buffer: ByteBuffer): ReadableMessage | null {
    return ReadableMessage.parse(buffer);
  }
}

class ScramblingCodec extends SimpleCodec {
  private readonly _encryptor = new MessageEncryptor();

  override encode(message: WritableMessage): ByteBuffer {
    return this._encryptor.encrypt(super.encode(message));
  }

  override decode(buffer: ByteBuffer): ReadableMessage | null {
    return sizeOfNext(buffer) === null ? null : super.decode(this._encryptor.decrypt(buffer));
  }
}

const codecs = { simple: SimpleCodec, method1: ScramblingCodec };
export type CodecName = keyof typeof codecs;

export const createCodec = (name: CodecName): Codec => new codecs[name]();
