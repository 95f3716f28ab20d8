import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { WebSocket as Socket, WebSocketServer } from 'ws';
import type { ReadableMessage } from '../wire/readable-message';
import { ConnectionManager, type ManagerListener } from './connection-manager';
import { InetEndpoint } from './endpoint';
import { MessageHandler } from './message-handler';

/** A server that knows nothing but the format: it reads the header, unscrambles the body and answers with the same values. */
const HEAD = 64;
const sizeOf = (bytes: Buffer): number => HEAD + bytes.readInt32BE(10) + bytes.readInt32BE(14);

function* messagesIn(bytes: Buffer): Generator<Buffer> {
  for (let rest = bytes; rest.length >= HEAD; rest = rest.subarray(sizeOf(rest))) yield Buffer.from(rest.subarray(0, sizeOf(rest)));
}

function plain(message: Buffer): Buffer {
  const key = message.subarray(33, 41);
  for (let at = HEAD + message.readInt32BE(10), k = 0; at < message.length; at++, k = (k + 1) % 8) {
    message[at] = ((message[at]! + key[(k + 1) % 8]! - key[(k + 7) % 8]!) & 255) ^ key[k]!;
  }
  message[32] = 0;
  return message;
}

const reply = (request: Buffer, id = request.readInt32BE(20)): Buffer => {
  const answer = Buffer.from(request);
  answer.writeInt32BE(id, 20);
  return answer;
};

let server: Server;
let answer: (request: IncomingMessage, response: ServerResponse, body: Buffer) => void;
let asked: string[];
let told: string[];
let manager: ConnectionManager;

const listener: ManagerListener = {
  onConnectionManagerOpen: () => told.push('open'),
  onConnectionManagerMessage: (_, { type, id }) => told.push(`message ${type}/${id}`),
  onConnectionManagerError: (_, error) => told.push(`error ${error}`),
  onConnectionManagerClose: (_, code, reason) => told.push(`close ${code} ${reason}`),
};

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
  vi.stubGlobal('WebSocket', Socket);
  [asked, told] = [[], []];
  server = createServer((request, response) => {
    const parts: Buffer[] = [];
    request.on('data', (part: Buffer) => parts.push(part));
    request.on('end', () => {
      asked.push(request.url!);
      answer(request, response, Buffer.concat(parts));
    });
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  manager = new ConnectionManager();
  manager.addListener(listener);
});

afterEach(() => {
  manager.close();
  server.closeAllConnections();
  server.close();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const endpoint = (type: string): InetEndpoint =>
  InetEndpoint.from({ type, hostname: '127.0.0.1', port: (server.address() as AddressInfo).port });

/** The network takes its own time, whatever the clock says. */
const until = async (isSo: () => boolean): Promise<void> => {
  while (!isSo()) await new Promise((go) => setTimeout(go, 2));
};

it('asks over HTTP, and hands each answer to whom it belongs when it is asked to', async () => {
  answer = ({ url }, response, body) => {
    if (url === '/open') response.end(JSON.stringify({ id: 'a b' }));
    else if (url!.startsWith('/touch')) {
      const [first, ...others] = [...messagesIn(body)].map(plain);
      const more = Buffer.alloc(4);
      more.writeInt32BE(first && others.length === 0 ? 1 : 0);
      response.end(Buffer.concat([more, ...(first ? [reply(first), reply(first, 30001)] : [])]));
    } else response.end();
  };
  await manager.connect(endpoint('Http'));
  const handled: number[] = [];
  class Mine extends MessageHandler {
    override processMessage(message: ReadableMessage): void {
      handled.push(message.id, message.readInt());
    }
  }
  manager.registerMessageHandler(new Mine(7, 35000));
  const question = manager.createWritableMessage(7, 10001);
  question.writeInt(42);
  const reading = manager.sendAndWait(question);
  vi.advanceTimersByTime(2000);
  await until(() => asked.length === 3);
  expect(asked).toEqual(['/open', '/touch?id=a+b', '/touch?id=a+b']);
  expect(handled).toEqual([]);
  manager.timeUpdate();
  expect((await reading).readInt()).toBe(42);
  expect(handled).toEqual([30001, 42]);
  expect(told).toEqual(['open']);
  // Nothing more waits there: it leaves the server alone until the next time.
  await new Promise((go) => setTimeout(go, 20));
  expect(asked).toHaveLength(3);
});

it('closes when the server refuses, fails what still waits, and begins anew', async () => {
  let isDown = false;
  answer = ({ url }, response) => {
    response.statusCode = isDown ? 503 : 200;
    response.end(url === '/open' ? '{"id":1}' : '');
  };
  await manager.connect(endpoint('Http'));
  const isLost = expect(manager.sendAndWait(manager.createWritableMessage(7, 1))).rejects.toThrow('conn is closed');
  isDown = true;
  vi.advanceTimersByTime(2000);
  await until(() => told.length === 3);
  expect(told).toEqual(['open', expect.stringContaining('xhr.status=503'), 'close 4500 ']);
  await expect(manager.connect(endpoint('Http'))).rejects.toThrow('status=503');
  await isLost;
  isDown = false;
  await manager.connect(endpoint('Http'));
  expect(manager.createWritableMessage(7, 1).requestId).toBe(1);
});

it.each(['Http', 'WebSocket'])('lets nobody wait for a link by %s that is not there, or is closed while it opens', async (type) => {
  answer = (_, response) => void response.end('{"id":1}');
  const isLost = expect(manager.sendAndWait(manager.createWritableMessage(7, 1))).rejects.toThrow('conn is closed');
  manager.timeUpdate();
  await isLost;
  const fails = expect(manager.connect(endpoint(type))).rejects.toThrow();
  manager.close();
  await fails;
  expect(manager.connected).toBe(false);
});

it('drops a message that no touch can carry, and ends there', async () => {
  answer = (_, response) => void response.end('{"id":1}');
  await manager.connect(endpoint('Http'), { sendMaxByteCount: 100 });
  const large = manager.createWritableMessage(7, 1);
  large.writeBytes(new Uint8Array(100));
  manager.send(large);
  vi.advanceTimersByTime(2000);
  expect(told).toEqual(['open', expect.stringContaining('message too large(size is 169)'), 'close 4500 ']);
});

it('speaks over a socket, finds out how far the server is, and that it has gone', async () => {
  const sockets = new WebSocketServer({ server, path: '/websocket' });
  let isSilent = false;
  const pings: number[] = [];
  sockets.on('connection', (socket) =>
    socket.on('message', (data: Buffer) => {
      const message = plain(data);
      if (message.readInt16BE(18) === 30000) pings.push(message.readInt32BE(65));
      if (!isSilent) socket.send(reply(message));
    }),
  );
  await manager.connect(endpoint('WebSocket'));
  const question = manager.createWritableMessage(7, 1);
  question.writeUTF8('喵');
  const reading = manager.sendAndWait(question);
  vi.advanceTimersByTime(20);
  const connection = manager.connection as unknown as { rtt: number };
  await until(() => connection.rtt === 20);
  await until(() => (manager.timeUpdate(), manager['_responseWaiters'].length === 0));
  expect((await reading).readUTF8()).toBe('喵');
  isSilent = true;
  vi.advanceTimersByTime(21_000);
  await until(() => pings.length >= 6);
  expect(pings.slice(0, 3)).toEqual([1, 2, 3]);
  expect(told).toEqual(['open', 'close 3000 connection timeout']);
  sockets.close();
});
