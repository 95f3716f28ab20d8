import { ByteBuffer } from '../core/byte-buffer';
import { Exception } from '../core/exception';
import { httpClient } from '../core/http-client';
import { Log } from '../core/log';
import type { CodecName } from '../wire/codecs';
import { ReadableMessage } from '../wire/readable-message';
import type { WritableMessage } from '../wire/writable-message';
import { AbstractConnection, CLOSED_HERE, ConnectionState, type ConnectionHandler } from './abstract-connection';
import type { InetEndpointCandidate } from './endpoint';

export interface HttpOptions {
  sendDelay?: number;
  touchDelay?: number;
  sendMaxByteCount?: number;
}

/** Takes messages to the server every second or so, and brings back what waits there: a "touch". */
export class HttpConnection extends AbstractConnection {
  protected readonly log = Log.getLogger('HttpConnection');
  private readonly _interval = 1000;
  private readonly _sendDelay: number;
  private readonly _touchDelay: number;
  private readonly _sendMaxByteCount: number;
  private _lastSendTime = 0;
  private _pendingBuffers: WritableMessage[] = [];
  private _connectionId = '';
  private _url = '';
  private isOpening = false;
  private _timeoutId: ReturnType<typeof setInterval> | undefined;

  constructor(handler: ConnectionHandler, codec: CodecName, { sendDelay, touchDelay, sendMaxByteCount }: HttpOptions = {}) {
    super('Http', handler, codec);
    this._sendDelay = sendDelay || 1000;
    this._touchDelay = touchDelay || 5000;
    this._sendMaxByteCount = sendMaxByteCount || 131072;
  }

  async connect(address: string | InetEndpointCandidate): Promise<void> {
    if (this.connected || this.isOpening) throw new Exception('http conn is connected');
    this._url = typeof address === 'string' ? address : urlOf(address);
    this.isOpening = true;
    const opening = httpClient.post(this.rawUrl('open'), { responseType: 'json' }).finally(() => (this.isOpening = false));
    try {
      const { status, statusText, response } = await opening;
      if (status !== 200) throw new Exception(`status=${status},message=${statusText}`);
      const id = (response as { id?: unknown } | null)?.id;
      if (typeof id !== 'string' && typeof id !== 'number') throw new Exception('the server gave no connection id');
      this._connectionId = String(id);
    } catch (error) {
      this.log.error('not opened', error);
      this.state = ConnectionState.Closed;
      this.handler.onConnectionError(this, error);
      throw error;
    }
    this.state = ConnectionState.Connected;
    this._lastSendTime = Date.now();
    this._timeoutId = setInterval(() => this.decide(), this._interval);
    this.handler.onConnectionOpen(this);
  }

  send(message: WritableMessage): void {
    this._pendingBuffers.push(message);
  }

  close(): void {
    if (!this.connected) return;
    clearInterval(this._timeoutId);
    const params = { id: this._connectionId };
    httpClient.post(this.rawUrl('close'), { responseType: 'json', params }).catch((error) => this.log.error('not signed off', error));
    this._connectionId = '';
    this.state = ConnectionState.Closed;
    this.handler.onConnectionClose(this, CLOSED_HERE, '');
  }

  rawUrl(name: 'open' | 'touch' | 'close'): string {
    return `${this._url}/${name}`;
  }

  private decide(): void {
    const since = Date.now() - this._lastSendTime;
    if (since <= this._touchDelay && (this._pendingBuffers.length === 0 || since <= this._sendDelay)) return;
    this.flush();
    this._lastSendTime = Date.now();
  }

  private flush(): void {
    do {
      const batch = this.nextBatch();
      if (batch) void this.touch(batch);
    } while (this.connected && this._pendingBuffers.length > 0);
  }

  /** As many as one touch can carry. One that is too large for any is dropped, and ends the connection. */
  private nextBatch(): WritableMessage[] | null {
    const most = this._sendMaxByteCount;
    let size = 0;
    const isFull = ({ byteLength }: WritableMessage): boolean => (size += byteLength) > most;
    const end = this._pendingBuffers.findIndex(isFull);
    if (end !== 0) return this._pendingBuffers.splice(0, end < 0 ? Infinity : end);
    this._pendingBuffers.shift();
    this.fail(new Exception(`message too large(size is ${size}) to send,please change maxByteCountPerTouch(${most}) config`));
    return null;
  }

  /** What answers after the connection has ended is for nobody. */
  private async touch(batch: readonly WritableMessage[]): Promise<void> {
    const id = this._connectionId;
    const isOver = (): boolean => !this.connected || this._connectionId !== id;
    try {
      const body = ByteBuffer.concat(batch.map((message) => this._codec.encode(message))).bytes;
      const answer = await httpClient.post(this.rawUrl('touch'), { responseType: 'arraybuffer', body, params: { id } });
      if (isOver()) return;
      const { status, statusText, response } = answer;
      if (status !== 200) throw new Exception(`touch response error,xhr.status=${status},statusText=${statusText}`);
      this.take(ByteBuffer.wrap(new Uint8Array(response as ArrayBuffer)));
    } catch (error) {
      if (!isOver()) this.fail(error);
    }
  }

  private take(answer: ByteBuffer): void {
    if (answer.remaining < 4) return;
    const hasMore = answer.read('Int32') > 0;
    this.handler.onConnectionMessage(this, ReadableMessage.splitBuffer(answer, this._codec));
    if (answer.remaining > 0) throw new Exception('the answer cannot be read to its end');
    if (hasMore && this.connected) void this.touch([]);
  }

  private fail(error: unknown): void {
    this.handler.onConnectionError(this, error);
    this.close();
  }
}

const urlOf = ({ data, hostname, port }: InetEndpointCandidate): string =>
  `${data['https'] === true ? 'https' : 'http'}://${hostname}:${port}`;
