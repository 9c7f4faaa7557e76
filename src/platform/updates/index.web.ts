/** A browser always loads the newest build. */
export async function installedUpdateLabel(): Promise<string | undefined> {
  return undefined;
}

export async function checkHotUpdate(): Promise<void> {}
