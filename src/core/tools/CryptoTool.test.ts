/*
 * Checks the encryption of stored secrets against fixed texts in the openssl format, then its
 * round trips, its failures and the Base64 helpers. The passphrase lives in shared settings and is
 * read at each call, so a test can change it midway.
 */
import { settings } from '@/platform/settings';
import { CryptoTool } from './CryptoTool';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

const { AES, Base64 } = CryptoTool;
const passphrase = `0123456789abcdef!"#$%&()*+,-./:;<=>?@[]^_{|}~ABCDEFGHIJKLMNOPQRSTU'V`;

// One test below replaces the passphrase and empties it; the others need this one.
beforeEach(() => {
  settings.cipherPassphrase = passphrase;
});

// The line breaks within and after the Base64 must not disturb the reading.
it('reads what openssl enc -aes-256-cbc -md md5 -a -salt wrote', () => {
  expect(AES.decode('U2FsdGVkX1+7KfSZzgdK/tzzPG+XZ1WrCmk3DHYy0eo=\n')).toBe('密码 p@ss');
  const long = `U2FsdGVkX19sJFe80R2mLf14Ji4IjC8amFAz5mhKZCNjICtbLy1IhIWKtbcpizwt
g4gpqh3dTYXUisgbY1+sbw/pmaRki8GrSvBUv7sxT2nKSahRgPKRxoul3IOAUomz
dsCezfvXAzgrLPWx7MFe7Q==
`;
  const password = 'a long secret, longer than one line of sixty-four characters of Base64 text';
  expect(AES.decodeObject(long)).toEqual({ password });
});

// A fresh salt changes both key and start value; decoding finds the salt in the text itself.
it('encrypts the same text differently each time', () => {
  const texts = [AES.encode('密码'), AES.encode('密码')];
  expect(texts[0]).not.toBe(texts[1]);
  expect(texts.map(AES.decode)).toEqual(['密码', '密码']);
});

it('gives nothing away under another passphrase, and encrypts nothing without one', () => {
  const text = AES.encodeObject({ pin: 1234 }) ?? '';
  expect(AES.decodeObject(text)).toEqual({ pin: 1234 });
  settings.cipherPassphrase = 'another';
  expect(AES.decodeObject(text)).toBeNull();
  settings.cipherPassphrase = '';
  // The plain call throws, while the object form turns the same error into null.
  expect(() => AES.encode('secret')).toThrow('EXPO_PUBLIC_CIPHER_PASSPHRASE');
  expect(AES.encodeObject({ pin: 1234 })).toBeNull();
});

it('writes and reads Base64 of any text, however long', () => {
  expect(Base64.encode('站点 é')).toBe('56uZ54K5IMOp');
  expect(Base64.decode('56uZ54K5IMOp')).toBe('站点 é');
  // 100,000 characters make 300,000 bytes, too many to hand over as the arguments of a single
  // call.
  const notice = '公告'.repeat(50_000);
  expect(Base64.decode(Base64.encode(notice))).toBe(notice);
});
