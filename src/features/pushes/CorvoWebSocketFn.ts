import { CacheTool } from '@/core/cache/CacheTool';
import { pushesAreBack } from '@/core/comeBack';
import { LMSiteInfo } from '@/core/line/currentLine';
import { CloseType, CorvoWebSocket } from '@/core/push';
import { session } from '@/core/session';
import { device } from '@/platform/device';
import { alwaysRequestFn } from '@/store/actions/sessionActions';
import { currentStore } from '@/store/currentStore';
import { takeFrame } from './takeFrame';

const PATH = '/quelvar/websocket/mobile-api';

let socket: CorvoWebSocket | undefined;

function close(): void {
  socket?.dispose();
  socket = undefined;
}

/** The server takes the token as it is, not URL-encoded. */
function addressFor(userToken: string): string {
  const { currentHttpType, currentIP, currentPort } = LMSiteInfo();
  const scheme = currentHttpType === 'https' ? 'wss' : 'ws';
  return `${scheme}://${currentIP}:${currentPort}${PATH}?userToken=${userToken}`;
}

/**
 * Opens the socket over which the site tells the member's app what happens. It stays until the session ends.
 * Resolves to false when there is one already, or nobody to open it for.
 */
export async function CorvoWebSocketFn(): Promise<boolean> {
  const sameMember = session.mark();
  await device.ready;
  const userToken = await CacheTool.getData('userToken');
  if (socket || !userToken || !sameMember()) return false;

  const { currentHost, currentPort } = LMSiteInfo();
  const opened = CorvoWebSocket.getInstance(addressFor(userToken));
  opened.configOptions({
    maxRetries: true,
    host: currentHost,
    port: Number(currentPort),
    headers: { 'User-Agent': `app_${device.platform}` },
    debug: __DEV__,
  });
  // One frame after the other: some effects wait for the device's store.
  let frames = Promise.resolve();
  opened.on('message', (context) => {
    frames = frames.then(() => takeFrame(context, sameMember));
  });
  opened.on('open', (_, isAgain) => {
    if (isAgain) pushesAreBack();
  });
  opened.on('close', (type) => {
    // The site hangs up on a member who has signed in elsewhere. Its answer to any call ends the session, and
    // tells the member why.
    if (type === CloseType.ForceClose) void currentStore().dispatch(alwaysRequestFn());
  });
  socket = opened;
  session.keep(close);
  opened.connect();
  return true;
}
