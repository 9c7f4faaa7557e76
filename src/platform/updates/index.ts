import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

/** The label of the installed script update, such as "v12"; nothing while the app runs as it was shipped. */
export async function installedUpdateLabel(): Promise<string | undefined> {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return undefined;
  return (Updates.manifest as { metadata?: { label?: string } }).metadata?.label;
}

/** Loads newer scripts, where there are any, for the next start of the app. */
export async function checkHotUpdate(): Promise<void> {
  if (!Updates.isEnabled) return;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) await Updates.fetchUpdateAsync();
}

/** An app has all its code with it. */
export async function startNewBuild(): Promise<void> {}

/** Runs all of the app's code from the beginning. */
export async function startAnew(): Promise<void> {
  await reloadAppAsync();
}
