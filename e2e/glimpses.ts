import type { BrowserContext, Page } from 'playwright-core';

type Noted = typeof globalThis & { glimpses: { text: string; isAwaited?: boolean }[] };

/** Runs in the page. */
function noteTexts(): void {
  if (window !== top) return;
  const noted = globalThis as Noted;
  noted.glimpses = [];
  const last = new WeakMap<Element, string>();
  const note = (root: Node) => {
    const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    for (let node = root instanceof Text ? root : texts.nextNode(); node; node = texts.nextNode()) {
      const place = node.parentElement;
      const text = place?.textContent;
      if (!place || !text || last.get(place) === text) continue;
      last.set(place, text);
      noted.glimpses.push({ text });
    }
  };
  new MutationObserver((changes) => {
    for (const { target, type, addedNodes } of changes) {
      for (const node of type === 'characterData' ? [target] : addedNodes) note(node);
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/** Has a phone's pages keep in mind what they have shown. */
export const noteTextsOf = (phone: BrowserContext): Promise<unknown> => phone.addInitScript(noteTexts);

/**
 * Waits for a text that stays for a second or so, as a toast does: on a busy machine it may be gone before anybody
 * looks. What has been waited for once must come up again. Then waits until the toast is gone: it takes the press that
 * is meant for what lies below, and the next toast would be lost.
 */
export async function glimpse(page: Page, wanted: string): Promise<void> {
  await page.waitForFunction((part) => {
    const found = (globalThis as Noted).glimpses.filter(
      ({ text, isAwaited }) => !isAwaited && text.includes(part),
    );
    for (const one of found) one.isAwaited = true;
    return found.length > 0;
  }, wanted);
  await page.getByRole('alert').filter({ hasText: wanted }).last().waitFor({ state: 'detached' });
}

/** How often a text has come up since the page was opened. */
export const timesShown = (page: Page, wanted: string): Promise<number> =>
  page.evaluate(
    (part) => (globalThis as Noted).glimpses.filter(({ text }) => text.includes(part)).length,
    wanted,
  );
