import type { Logger } from '../core/log';
import { createCodec, type Codec, type CodecName } from '../wire/codecs';
import type { ReadableMessage } from '../wire/readable-message';
import type { WritableMessage } from '../wire/writable-message';
import type { InetEndpointCandidate } from './endpoint';

export enum ConnectionState {
  Connecting = 0,
  Connected = 1,
  Closed = 2,
}

/** How the game itself ends a connection. */
export const CLOSED_HERE = 4500;

/** Hears what happens to a connection. */
export interface ConnectionHandler {
  onConnectionOpen(connection: AbstractConnection): void;
  onConnectionMessage(connection: AbstractConnection, messages: readonly ReadableMessage[]): void;
  onConnectionError(connection: AbstractConnection, error: unknown): void;
  onConnectionClose(connection: AbstractConnection, code: number, reason: string): void;
}

/** A link to one of the backend's servers. */
export abstract class AbstractConnection {
  state = ConnectionState.Connecting;
  rtt = 0;
  protected abstract readonly log: Logger;
  protected readonly _codec: Codec;

  constructor(
    readonly type: 'Http' | 'WebSocket',
    readonly handler: ConnectionHandler,
    codec: CodecName,
  ) {
    this._codec = createCodec(codec);
  }

  get connected(): boolean {
    return this.state === ConnectionState.Connected;
  }

  setRTT(milliseconds: number): void {
    this.rtt = milliseconds;
  }

  /** A text is the whole address. */
  abstract connect(address: string | InetEndpointCandidate): Promise<void>;
  abstract send(message: WritableMessage): void;
  abstract close(): void;
}
