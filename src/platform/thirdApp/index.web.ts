import type { ThirdApps } from './types';

const PATIENCE = 1500;

export const thirdApps: ThirdApps = {
  system: /iP(hone|ad|od)/.test(navigator.userAgent) ? 'ios' : 'android',
  ownName: document.title,
  /** A browser doesn't tell whether an app took the link: the page going to the background does. */
  async open(link) {
    // A desk has no such apps, and its browser would complain about the link. Scripts are no apps anywhere.
    if (!matchMedia('(pointer: coarse)').matches || /^\s*(javascript|data|vbscript):/i.test(link))
      return false;
    location.href = link;
    await new Promise((done) => setTimeout(done, PATIENCE));
    return document.hidden;
  },
};
