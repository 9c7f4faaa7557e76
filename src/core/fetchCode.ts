import { startNewBuild } from '@/platform/updates';

const arrived = new WeakMap<() => Promise<unknown>, unknown>();

/** Fetches code that the start left for later. Where a newer build has replaced it, the app starts that one. */
export async function fetchCode<File>(load: () => Promise<File>): Promise<File> {
  try {
    const file = await load();
    arrived.set(load, file);
    return file;
  } catch (reason) {
    startNewBuild().catch(() => undefined);
    throw reason;
  }
}

/** What has been fetched before: whoever draws it needn't wait, not even for a moment. */
export const codeAtHand = <File>(load: () => Promise<File>) => arrived.get(load) as File | undefined;
