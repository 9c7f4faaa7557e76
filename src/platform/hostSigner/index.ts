import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { NativeModules } from 'react-native';
import { settings } from '../settings';

export interface SignedHost {
  host: string;
  sig?: string;
}

/** Makes the host name that a site's gateway accepts on a bare address, with its signature. */
export const HostSigner = {
  signature({ host }: { host: string }): SignedHost {
    const shell = NativeModules.HostSigner as { signature(host: string): SignedHost } | undefined;
    if (shell) return shell.signature(host);
    if (!settings.hostSignKey) return { host };
    return { host, sig: bytesToHex(hmac(sha256, utf8ToBytes(settings.hostSignKey), utf8ToBytes(host))) };
  },
};
