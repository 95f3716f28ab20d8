/** How the maker's games and their backend talk to each other. */
export { AbstractConnection, ConnectionState } from './links/abstract-connection';
export { ConnectionManager } from './links/connection-manager';
export { InetEndpoint, InetEndpointCandidate } from './links/endpoint';
export { HttpConnection } from './links/http-connection';
export { MessageHandler } from './links/message-handler';
export { WebsocketConnection } from './links/websocket-connection';
export { MessageConsts, MessageDataType, MessageDataTypeStrings } from './wire/message-consts';
export { ReadableMessage } from './wire/readable-message';
export { WritableMessage } from './wire/writable-message';
