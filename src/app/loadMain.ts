import { i18n, loadLanguage } from '@/core/i18n/i18n';

/** All that the main stack needs before it can show anything. */
export async function loadMain() {
  // Texts that don't arrive leave the fallback's, or keys; that is no reason to show nothing.
  const texts = loadLanguage(i18n.language).catch(() => undefined);
  const screen = await import('./MainScreen');
  await texts;
  return screen;
}
