import { ownTexts } from './ownTexts';
import type { PageName, SharedTexts, SignOfLife } from './types';

export const hasOtherTabs = true;

const inStore = (store: Storage): SharedTexts => ({
  get: (key) => store.getItem(key),
  set(key, value) {
    try {
      store.setItem(key, value);
    } catch {
      // Full.
    }
  },
  remove: (key) => store.removeItem(key),
  keys: () => Object.keys(store),
  watch(onChange, onLeave) {
    const hear = ({ key, newValue }: StorageEvent) => onChange(key, newValue);
    // A page that is come back to has heard nothing meanwhile.
    const comeBack = () => onChange(null, null);
    addEventListener('storage', hear);
    addEventListener('pageshow', comeBack);
    // Unlike `beforeunload` it comes on phones too, and only when the page really goes.
    addEventListener('pagehide', onLeave);
    return () => {
      removeEventListener('storage', hear);
      removeEventListener('pageshow', comeBack);
      removeEventListener('pagehide', onLeave);
    };
  },
});

function browserTexts(): SharedTexts {
  try {
    return inStore(localStorage);
  } catch {
    return ownTexts();
  }
}

export const sharedTexts = browserTexts();

const PAGE = 'page';

function nameOfPage(): PageName {
  const own = String(Date.now() + Math.random());
  try {
    const last = sessionStorage.getItem(PAGE) ?? '';
    sessionStorage.setItem(PAGE, own);
    return { own, last };
  } catch {
    return { own, last: '' };
  }
}

/** A copy of a tab takes the other's for its last page: whoever is still there has to say so. */
export const pageName = nameOfPage();

const LOCK = 'page:';

/** Gives back the lock that this page holds: with one, browsers would load the page anew on the way back. */
let unlock: (() => void) | undefined;

export const signOfLife: SignOfLife = {
  give() {
    if (unlock) return;
    const end = new Promise<void>((resolve) => {
      unlock = resolve;
    });
    // Pages without a safe line have no locks, and some browsers refuse them.
    void navigator.locks?.request(`${LOCK}${pageName.own}`, () => end).catch(() => undefined);
  },
  end() {
    unlock?.();
    unlock = undefined;
  },
  async pages() {
    try {
      const { held = [], pending = [] } = await navigator.locks.query();
      return [...held, ...pending].flatMap(({ name }) =>
        name?.startsWith(LOCK) ? [name.slice(LOCK.length)] : [],
      );
    } catch {
      return undefined;
    }
  },
};
