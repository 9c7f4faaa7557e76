import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
const MARK = 'Not everybody can use this: ';

/** Runs in the page. What a screen is known by, it hasn't shown before: only then is it looked at. */
function watchScreens([source, mark]: readonly [string, string]): void {
  if (window !== top) return;
  // The pages of the bar at the bottom have no heading: their tab tells them apart.
  const SIGNS = '[role=dialog], [role=heading], [role=tab][aria-selected=true], input';
  const seen = new Set<string>();
  const look = () => {
    const signs = [...document.querySelectorAll<HTMLElement>(SIGNS)];
    const shown = signs.filter((sign) => sign.checkVisibility());
    const name = shown.map((sign) => sign.ariaLabel || sign.textContent).join();
    if (seen.has(name)) return;
    seen.add(name);
    const page = window as unknown as { axe?: typeof import('axe-core') };
    // Not before it is needed: many pages are left without a press. The site lets no text be run otherwise.
    if (!page.axe) {
      const script = document.createElement('script');
      script.textContent = source;
      document.head.append(script);
      script.remove();
    }
    // Without what would have to be loaded first it is done at once, before the press changes the screen.
    // Contrast is held in every look by the tests of the theme; here, a page that still moves would be taken for faint.
    const rules = { 'color-contrast': { enabled: false } };
    const options = { iframes: false, preload: false, resultTypes: ['violations' as const], rules };
    page.axe?.run(document, options, (fault, { violations } = { violations: [] } as never) => {
      if (fault) console.error(mark + fault);
      for (const { id, impact, nodes } of violations) {
        if (impact !== 'critical' && impact !== 'serious') continue;
        for (const { html } of nodes) console.error(`${mark}${id} on "${name}": ${html.slice(0, 300)}`);
      }
    });
  };
  // Not for a finger, which may be about to draw something over the screen.
  addEventListener('pointerdown', ({ pointerType }) => pointerType === 'mouse' && look(), true);
  addEventListener('lookAtScreen', look);
}

/** Has each new screen looked at when something on it is pressed. */
export const watchScreensOf = (page: Page): Promise<unknown> =>
  page.addInitScript(watchScreens, [axe, MARK] as const);

/** Has the screen that shows now looked at. */
export async function lookAtScreen(page: Page): Promise<void> {
  // A page that is on its way elsewhere has no screen.
  await page.evaluate(() => dispatchEvent(new Event('lookAtScreen'))).catch(() => undefined);
}

/** What a message of the page's console says of people who can't use it, if it does. */
export const barrierIn = (message: string): string | undefined =>
  message.startsWith(MARK) ? message.slice(MARK.length) : undefined;
