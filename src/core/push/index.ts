import { CorvoTunnel } from './CorvoTunnel';
import { CorvoWebSocket } from './CorvoWebSocket';
import { CorvoWebSocketContext } from './CorvoWebSocketContext';

export { CloseType, MessageType, type PushMessage, RemindType } from './types';
export { CorvoTunnel, CorvoWebSocket, CorvoWebSocketContext };

// Scripts beside the app's bundle have no other way to them.
Object.assign(globalThis, { CorvoTunnel, CorvoWebSocket, CorvoWebSocketContext });
