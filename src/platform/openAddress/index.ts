import { Linking } from 'react-native';
import type { Opening } from './types';

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/**
 * What an address stands for, in the order to try it. Pages made for Android's browsers write "intent:" in place of an
 * app's scheme, which follows together with a page for phones without the app; Android itself can't read that.
 */
function targetsOf(address: string): string[] {
  const [, place, terms] = /^intent:(.*)#Intent;(.*)$/i.exec(address) ?? [];
  if (terms === undefined) return [address];
  const term = (name: string) =>
    terms
      .split(';')
      .find((text) => text.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = term('scheme');
  const page = decoded(term('S.browser_fallback_url') ?? '');
  return [...(scheme ? [`${scheme}:${place}`] : []), ...(/^https?:/i.test(page) ? [page] : [])];
}

const opens = (target: string) =>
  Linking.openURL(target).then(
    () => true,
    () => false,
  );

/** Hands an address to the phone's browser, or to the app that knows its scheme. */
export async function openAddress(address: string): Promise<Opening> {
  for (const target of targetsOf(address)) if (await opens(target)) return 'opened';
  return 'failed';
}
