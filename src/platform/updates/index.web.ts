/** A browser always loads the newest build. */
export async function installedUpdateLabel(): Promise<string | undefined> {
  return undefined;
}

export async function checkHotUpdate(): Promise<void> {}

/**
 * For code that can't be had: the site may have a newer build by now, without the files that this page still names.
 * The page then starts anew, once for each build. Rejects while there is no network.
 */
export async function startNewBuild(): Promise<void> {
  const served = await (await fetch(location.pathname, { cache: 'no-store' })).text();
  const scripts = [...served.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, address]) => address);
  const own = [...document.scripts].map((script) => script.getAttribute('src') ?? undefined);
  const build = scripts.join();
  // The window's name outlasts the new start, also where the browser refuses to keep anything for the site.
  if (scripts.every((address) => own.includes(address)) || window.name === build) return;
  window.name = build;
  location.reload();
}

export async function startAnew(): Promise<void> {
  location.reload();
}
