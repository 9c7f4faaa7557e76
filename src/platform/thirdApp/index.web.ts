import type { ThirdApps } from './types';

const PATIENCE = 1500;

/** Scripts are no apps anywhere. A browser also runs those whose name is broken up by tabs and new lines. */
function isForApp(link: string): boolean {
  try {
    return !/^(javascript|data|vbscript):$/.test(new URL(link).protocol);
  } catch {
    return false;
  }
}

export const thirdApps: ThirdApps = {
  system: /iP(hone|ad|od)/.test(navigator.userAgent) ? 'ios' : 'android',
  ownName: document.title,
  /** A browser doesn't tell whether an app took the link: the page going to the background does. */
  async open(link) {
    // A desk has no such apps, and its browser would complain about the link.
    if (!matchMedia('(pointer: coarse)').matches || !isForApp(link)) return false;
    location.href = link;
    await new Promise((done) => setTimeout(done, PATIENCE));
    return document.hidden;
  },
};
