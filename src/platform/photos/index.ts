import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Puts a picture into the phone's photo library; rejects when it won't go in. */
export async function savePhoto(picture: Uint8Array, name: string): Promise<void> {
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  try {
    await file.write(picture);
    // Where the answer matters, saving fails by itself.
    await requestPermissionsAsync(true);
    await Asset.create(file.uri);
  } finally {
    file.delete();
  }
}
