/*
 * Makes a page believe that it was hidden and comes back hours later.
 */
import type { Page } from 'playwright-core';

/** Another app covers this one for so many hours. */
export const sleep = (page: Page, hours: number) =>
  page.evaluate((away) => {
    const look = (value: string) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    look('hidden');
    // Kept beforehand: the new clock would otherwise call itself without end.
    const { now } = Date;
    Date.now = () => now() + away;
    look('visible');
  }, hours * 3_600_000);
