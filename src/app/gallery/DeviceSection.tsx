/*
 * Turns lists of names into openers that call the device helpers directly: waking other apps,
 * saving a picture, asking for storage and playing sounds.
 */
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { saveImage } from '@/common/device/saveImage';
import { wakeUp } from '@/common/device/wakeUp';
import { MusicManager } from '@/core/sound/MusicManager';
import { soundFiles } from '@/core/sound/soundFiles';
import { Openers } from './Openers';

/**
 * The picture is carried in the code, so there is nothing to download before saving it.
 */
const PIXEL =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const apps = ['qq', 'bdwallet', 'alipay', 'wechat', 'jdwallet', 'wangwang'];
/**
 * The cast keeps the exact keys, so that `play${name}` is checked against the methods of
 * `MusicManager`: a new sound needs a method of that name.
 */
const sounds = Object.keys(soundFiles) as (keyof typeof soundFiles)[];

/** What the app asks of the device: to be tried on a real phone. */
export default function DeviceSection() {
  return (
    <>
      <Openers views={Object.fromEntries(apps.map((app) => [app, () => wakeUp(app)]))} />
      <Openers views={{ 'save picture': () => saveImage(PIXEL), 'ask for storage': requestReadPermission }} />
      <Openers
        views={Object.fromEntries(
          sounds.map((name) => [name, () => MusicManager.getInstance()[`play${name}`]()]),
        )}
      />
    </>
  );
}
