import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { openShell } from '@/core/navigation/openShell';

interface Store {
  /** Loads again what the server writes in the member's language; false when some of it did not come. */
  changeLangDoFn: () => Promise<boolean | undefined>;
  setLanguage: (code: string) => void;
}

const step = createStep();

/** Lets the app speak another language, and begins at the lobby in it. `language` is as the server writes it. */
export async function changeLanguage(
  language: string,
  { changeLangDoFn, setLanguage }: Store,
): Promise<void> {
  const code = language.replace('_', '-');
  // What the server writes in a language, it writes in the one that is kept.
  void CacheTool.set('lang', code);
  void CacheTool.set('languageSelect', code);
  if (!(await step(async () => ((await changeLangDoFn()) ? { kind: 'done' } : undefined)))) return;
  setLanguage(code);
  openShell();
}
