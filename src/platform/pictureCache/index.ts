import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Where Android's and the iPhone's loaders keep the pictures that they have fetched. */
const FOLDERS = ['image_manager_disk_cache', 'com.hackemist.SDImageCache'];

/** The pictures that were shown before, which the phone keeps to show them faster. */
export const pictureCache = {
  /** In bytes. */
  size: async (): Promise<number> =>
    FOLDERS.reduce((sum, name) => sum + (new Directory(Paths.cache, name).size ?? 0), 0),

  async clear(): Promise<void> {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
