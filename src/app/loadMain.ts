import { i18n, loadLanguage } from '@/core/i18n/i18n';
import { inTime } from '@/core/inTime';

const TEXTS_PATIENCE = 10_000;

/** All that the main stack needs before it can show anything. */
export async function loadMain() {
  // Texts that don't arrive leave the fallback's, or keys; that is no reason to show nothing.
  const texts = inTime(loadLanguage(i18n.language), TEXTS_PATIENCE).catch(() => undefined);
  const screen = await import('./MainScreen');
  import('./ErrorPage').catch(() => undefined);
  await texts;
  return screen;
}
