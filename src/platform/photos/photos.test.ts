import { Asset } from 'expo-media-library';
import { savePhoto } from '.';

jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() }, requestPermissionsAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: class {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    create() {}
    async write() {}
    delete() {}
  },
}));

it.each([
  ['a JPEG', [0xff, 0xd8, 0xff], 'cache/1.jpg'],
  ['a PNG', [0x89, 0x50, 0x4e], 'cache/1.png'],
])('stores %s as what it is, whatever its name says', async (_kind, bytes, uri) => {
  await savePhoto(Uint8Array.from(bytes), '1.png');
  expect(Asset.create).toHaveBeenLastCalledWith(uri);
});
