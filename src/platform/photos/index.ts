import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Puts a picture into the phone's photo library; rejects when it won't go in. */
export async function savePhoto(picture: Uint8Array, name: string): Promise<void> {
  // Pictures of the screen come as PNG by name and JPEG by content. The library goes by the name.
  const isJpeg = picture[0] === 0xff && picture[1] === 0xd8;
  const file = new File(Paths.cache, isJpeg ? name.replace(/\.\w+$/, '.jpg') : name);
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
