import { startNewBuild } from '@/platform/updates';

/** Fetches code that the start left for later. Where a newer build has replaced it, the app starts that one. */
export async function fetchCode<File>(load: () => Promise<File>): Promise<File> {
  try {
    return await load();
  } catch (reason) {
    startNewBuild().catch(() => undefined);
    throw reason;
  }
}
