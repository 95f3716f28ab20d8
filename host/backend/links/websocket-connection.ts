import { ByteBuffer } from '../core/byte-buffer';
import { Exception } from '../core/exception';
import { Log } from '../core/log';
import type { CodecName } from '../wire/codecs';
import { ReadableMessage } from '../wire/readable-message';
import { WritableMessage } from '../wire/writable-message';
import { AbstractConnection, CLOSED_HERE, ConnectionState, type ConnectionHandler } from './abstract-connection';
import type { InetEndpointCandidate } from './endpoint';

export interface WebsocketOptions {
  path?: string;
  protocols?: string | string[];
}

const PING = { type: 30000, id: 2 };
const TIMED_OUT = 3000;

/** Sends each message at once, and asks every few seconds whether the server is still there. */
export class WebsocketConnection extends AbstractConnection {
  protected readonly log = Log.getLogger('WebsocketConnection');
  private readonly _touchDelay = 3000;
  private readonly closeTimeoutMillis = 15000;
  private readonly _path: string;
  private readonly _protocols: string | string[] | undefined;
  private _sendPingTime = 0;
  private _lastPingId = 0;
  private _lastPingSuccessTime = Date.now();
  private _ws: WebSocket | null = null;
  private pinging: ReturnType<typeof setInterval> | undefined;

  constructor(handler: ConnectionHandler, codec: CodecName, { path, protocols }: WebsocketOptions = {}) {
    super('WebSocket', handler, codec);
    this._path = path || 'websocket';
    this._protocols = protocols;
  }

  /** What an earlier socket still says is not heard. */
  connect(address: string | InetEndpointCandidate): Promise<void> {
    return new Promise((done, failed) => {
      // An address that is none makes no socket.
      this.state = ConnectionState.Closed;
      clearInterval(this.pinging);
      const ws = new WebSocket(typeof address === 'string' ? address : this.urlOf(address), this._protocols);
      ws.binaryType = 'arraybuffer';
      this._ws = ws;
      this.state = ConnectionState.Connecting;
      const patience = setTimeout(() => ws.close(), 30_000);
      ws.onerror = () => failed(new Exception('ws error: it does not open'));
      ws.onclose = () => {
        clearTimeout(patience);
        failed(new Exception('ws error: it has closed'));
        if (this._ws === ws) this.state = ConnectionState.Closed;
      };
      ws.onopen = () => {
        clearTimeout(patience);
        if (this._ws !== ws) return;
        this.listen(ws);
        done();
      };
    });
  }

  send(message: WritableMessage): void {
    const { _ws: ws } = this;
    if (ws?.readyState === WebSocket.CONNECTING) ws.addEventListener('open', () => this.send(message));
    else if (ws?.readyState === WebSocket.OPEN) ws.send(this._codec.encode(message).bytes);
  }

  sendPing(): number {
    this._lastPingId += 1;
    const ping = new WritableMessage(PING.type, PING.id, 0);
    ping.writeInt(this._lastPingId);
    this.send(ping);
    this._sendPingTime = Date.now();
    return this._lastPingId;
  }

  handlePing(answer: ReadableMessage): void {
    const now = Date.now();
    this._lastPingSuccessTime = now;
    if (answer.readInt() === this._lastPingId) this.setRTT(now - this._sendPingTime);
  }

  close(): void {
    this.close0(CLOSED_HERE);
  }

  /** The server always hears the same code. */
  close0(code: number, reason?: string): void {
    const { _ws: ws } = this;
    if (this.state === ConnectionState.Closed) return;
    clearInterval(this.pinging);
    this._lastPingId = 0;
    this._sendPingTime = 0;
    this.state = ConnectionState.Closed;
    this._ws = null;
    if (ws && ws.readyState <= WebSocket.OPEN) ws.close(CLOSED_HERE, reason || 'close');
    this.handler.onConnectionClose(this, code, reason || 'close');
  }

  private listen(ws: WebSocket): void {
    const ifCurrent =
      <Event>(does: (event: Event) => void) =>
      (event: Event): void => {
        if (this._ws === ws) does(event);
      };
    ws.onmessage = ifCurrent(({ data }) => this.take(data));
    ws.onerror = ifCurrent((event) => {
      this.handler.onConnectionError(this, new Exception(`ws error: ${event.type}`));
      this.close();
    });
    ws.onclose = ifCurrent(({ code, reason }) => this.close0(code, reason));
    this.state = ConnectionState.Connected;
    this._lastPingSuccessTime = Date.now();
    this.handler.onConnectionOpen(this);
    if (this._ws !== ws) return;
    this.keepAlive();
    this.pinging = setInterval(() => this.keepAlive(), this._touchDelay);
  }

  private keepAlive(): void {
    this.sendPing();
    if (Date.now() - this._lastPingSuccessTime > this.closeTimeoutMillis) this.close0(TIMED_OUT, 'connection timeout');
  }

  private take(data: unknown): void {
    if (!(data instanceof ArrayBuffer)) return;
    let messages = ReadableMessage.splitBuffer(ByteBuffer.wrap(new Uint8Array(data)), this._codec);
    const answers = messages.filter(({ type, id }) => type === PING.type && id === PING.id);
    for (const answer of answers) {
      try {
        this.handlePing(answer);
      } catch (error) {
        this.log.error('a ping answer without a number', error);
      }
    }
    if (answers.length > 0) messages = messages.filter(({ type }) => type !== PING.type);
    if (messages.length > 0) this.handler.onConnectionMessage(this, messages);
  }

  private urlOf({ data, hostname, port }: InetEndpointCandidate): string {
    return `${data['ssl'] === true ? 'wss' : 'ws'}://${hostname}:${port}/${this._path}`;
  }
}
