import { Exception } from '../core/exception';
import { ListenersList } from '../core/listeners-list';
import { Log } from '../core/log';
import type { CodecName } from '../wire/codecs';
import type { ReadableMessage } from '../wire/readable-message';
import { WritableMessage } from '../wire/writable-message';
import { ConnectionState, type AbstractConnection, type ConnectionHandler } from './abstract-connection';
import type { InetEndpointCandidate } from './endpoint';
import { HttpConnection, type HttpOptions } from './http-connection';
import { rangeOf, type MessageHandler } from './message-handler';
import { WebsocketConnection, type WebsocketOptions } from './websocket-connection';

export interface ManagerListener {
  onConnectionManagerOpen(manager: ConnectionManager): void;
  onConnectionManagerMessage(manager: ConnectionManager, message: ReadableMessage): void;
  onConnectionManagerError(manager: ConnectionManager, error: unknown): void;
  onConnectionManagerClose(manager: ConnectionManager, code: number, reason: string): void;
}

interface Waiter {
  requestId: number;
  done(reply: ReadableMessage): void;
  failed(error: Exception): void;
}

/** Asks, and finds out whose answer has come. Messages are handed out in `timeUpdate` only, never while one comes in. */
export class ConnectionManager implements ConnectionHandler {
  private readonly log = Log.getLogger('ConnectionManager');
  private readonly _codecName: CodecName = 'method1';
  private readonly _listeners = new ListenersList<ManagerListener>();
  private readonly _messageHandlers = new Map<string, MessageHandler>();
  private _requestIdNext = 0;
  private _receivedMessages: ReadableMessage[] = [];
  private _responseWaiters: Waiter[] = [];
  private _conn: AbstractConnection | null = null;

  get connection(): AbstractConnection | null {
    return this._conn;
  }
  get connected(): boolean {
    return this._conn?.connected ?? false;
  }
  get rtt(): number {
    return this._conn?.rtt ?? 0;
  }

  async connect(endpoint: InetEndpointCandidate, options?: HttpOptions & WebsocketOptions): Promise<void> {
    if (this.connected) throw new Exception('conn is connected');
    const connection = this.makeConnection(endpoint.type, options);
    this.close();
    this.flush();
    this._conn = connection;
    await connection.connect(endpoint);
    if (this._conn !== connection) throw new Exception('conn is closed');
  }

  /** Nobody will answer what was asked before. */
  close(): void {
    const { _conn: connection } = this;
    connection?.close();
    if (this._conn !== connection) return;
    this._conn = null;
    this._receivedMessages = [];
    this.failWaiters();
  }

  send(message: WritableMessage): void {
    this._conn?.send(message);
  }

  sendAndWait(message: WritableMessage): Promise<ReadableMessage> {
    this.send(message);
    return new Promise((done, failed) => this._responseWaiters.push({ requestId: message.requestId, done, failed }));
  }

  createWritableMessage(type: number, id: number): WritableMessage {
    return new WritableMessage(type, id, this.nextRequestId());
  }

  nextRequestId(): number {
    return ++this._requestIdNext;
  }

  flush(): void {
    this._requestIdNext = 0;
  }

  registerMessageHandler(handler: MessageHandler): void {
    this._messageHandlers.set(keyOf(handler.type, handler.range), handler);
  }

  removeMessageHandler({ type, range }: MessageHandler): void {
    this._messageHandlers.delete(keyOf(type, range));
  }

  addListener(listener: ManagerListener): void {
    this._listeners.add(listener);
  }

  removeListener(listener: ManagerListener): void {
    this._listeners.remove(listener);
  }

  /** Whoever takes a message may close the connection, and what else has come goes with it. */
  timeUpdate(): void {
    const { _conn: connection, _receivedMessages: messages } = this;
    this._receivedMessages = [];
    for (const message of messages) if (this._conn === connection) this.process(message);
    if ((this._conn?.state ?? ConnectionState.Closed) === ConnectionState.Closed) this.failWaiters();
  }

  /** A connection that has been replaced tells nothing. */
  onConnectionOpen(connection: AbstractConnection): void {
    if (this._conn === connection) this.tell((listener) => listener.onConnectionManagerOpen(this));
    else connection.close();
  }

  onConnectionMessage(connection: AbstractConnection, messages: readonly ReadableMessage[]): void {
    if (this._conn === connection) for (const message of messages) this._receivedMessages.push(message);
  }

  onConnectionError(connection: AbstractConnection, error: unknown): void {
    if (this._conn === connection) this.tell((listener) => listener.onConnectionManagerError(this, error));
  }

  onConnectionClose(connection: AbstractConnection, code: number, reason: string): void {
    if (this._conn === connection) this.tell((listener) => listener.onConnectionManagerClose(this, code, reason));
  }

  private makeConnection(type: string, options?: HttpOptions & WebsocketOptions): AbstractConnection {
    if (type === 'Http') return new HttpConnection(this, this._codecName, options);
    if (type === 'WebSocket') return new WebsocketConnection(this, this._codecName, options);
    throw new Exception(`unknown connection type ${type}`);
  }

  private failWaiters(): void {
    for (const { failed } of this._responseWaiters.splice(0)) failed(new Exception('conn is closed'));
  }

  private process(message: ReadableMessage): void {
    const { type, id, requestId } = message;
    try {
      const waiter = requestId > 0 ? this._responseWaiters.findIndex((one) => one.requestId === requestId) : -1;
      const handler = this._messageHandlers.get(keyOf(type, rangeOf(id)));
      if (waiter >= 0) this._responseWaiters.splice(waiter, 1)[0]!.done(message);
      else if (handler) handler.processMessage(message);
      else {
        this.log.info(`message [${type}/${id}] have no handler setup`);
        this.tell((listener) => listener.onConnectionManagerMessage(this, message));
      }
    } catch (error) {
      this.log.error(`processReceivedMessage fail,message is [${type}/${id}] err=`, error);
    }
  }

  private tell(what: (listener: ManagerListener) => void): void {
    this._listeners.call(what, (error) => this.log.error('a listener failed', error));
  }
}

const keyOf = (type: number, range: number): string => `${type}/${range}`;
