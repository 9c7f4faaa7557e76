import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomValues } from '@/platform/random';
import { settings } from '@/platform/settings';
import { base64ToBytes, bytesToBase64 } from './base64';

const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;
const MARKER = utf8ToBytes('Salted__');
const HEAD_LENGTH = MARKER.length + SALT_LENGTH;

/** Key and start value as `openssl enc -md md5` derives them: what older versions stored must stay readable. */
function cipherFor(salt: Uint8Array) {
  const { cipherPassphrase } = settings;
  if (!cipherPassphrase) throw new Error('EXPO_PUBLIC_CIPHER_PASSPHRASE is not set');
  const secret = concatBytes(utf8ToBytes(cipherPassphrase), salt);
  let block = new Uint8Array();
  let derived = new Uint8Array();
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    block = md5(concatBytes(block, secret));
    derived = concatBytes(derived, block);
  }
  return cbc(derived.subarray(0, KEY_LENGTH), derived.subarray(KEY_LENGTH));
}

/** Encrypts what the device keeps of a member's secrets. Without a passphrase it fails: nothing is kept then. */
const AES = {
  encode(text: string): string {
    const salt = getRandomValues(new Uint8Array(SALT_LENGTH));
    return bytesToBase64(concatBytes(MARKER, salt, cipherFor(salt).encrypt(utf8ToBytes(text))));
  },

  /** Throws on a text that wasn't encrypted with this build's passphrase. */
  decode(text: string): string {
    const bytes = base64ToBytes(text);
    if (!MARKER.every((byte, index) => bytes[index] === byte)) throw new Error('not an encrypted text');
    const plain = cipherFor(bytes.subarray(MARKER.length, HEAD_LENGTH)).decrypt(bytes.subarray(HEAD_LENGTH));
    return new TextDecoder('utf-8', { fatal: true }).decode(plain);
  },

  /** null when it can't be encrypted. */
  encodeObject(value: unknown): string | null {
    try {
      return AES.encode(JSON.stringify(value));
    } catch {
      return null;
    }
  },

  /** null when nothing can be read from the text. */
  decodeObject<Value = unknown>(text: string): Value | null {
    try {
      return JSON.parse(AES.decode(text)) as Value;
    } catch {
      return null;
    }
  },
};

/** Base64 of UTF-8 text, as the server sends its notices. */
const Base64 = {
  encode: (text: string): string => bytesToBase64(utf8ToBytes(text)),
  decode: (text: string): string => new TextDecoder().decode(base64ToBytes(text)),
};

export const CryptoTool = { AES, Base64 };
