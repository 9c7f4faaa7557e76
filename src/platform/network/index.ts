import { addNetworkStateListener, getIpAddressAsync, getNetworkStateAsync } from 'expo-network';

/** Calls back once, as soon as the device has a connection; gives the function that stops waiting. */
export function onceConnected(callback: () => void): () => void {
  let waiting = true;
  const connected = (state: { isConnected?: boolean }) => {
    if (!waiting || !state.isConnected) return;
    stop();
    callback();
  };
  const subscription = addNetworkStateListener(connected);
  const stop = () => {
    waiting = false;
    subscription.remove();
  };
  getNetworkStateAsync().then(connected, () => undefined);
  return stop;
}

/** The device's address in its own network; "" without one. */
export async function ownAddress(): Promise<string> {
  const address = await getIpAddressAsync().catch(() => '');
  return address === '0.0.0.0' ? '' : address;
}
