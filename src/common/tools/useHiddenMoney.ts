import { useEffect, useSyncExternalStore } from 'react';
import { CacheTool } from '@/core/cache/CacheTool';

let isHidden = false;
const listeners = new Set<() => void>();

function show(hidden: boolean): void {
  isHidden = hidden;
  for (const listener of [...listeners]) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const toggle = () => {
  show(!isHidden);
  void CacheTool.set('isHiddenMoney', isHidden ? 'true' : 'false');
};

/** Whether the member wants balances hidden, and the way to change that for every screen at once. */
export function useHiddenMoney(): [isHidden: boolean, toggle: () => void] {
  // Afresh for each screen that opens: a logout forgets the choice.
  useEffect(() => {
    void CacheTool.getData('isHiddenMoney').then((stored) => show(String(stored) === 'true'));
  }, []);
  return [useSyncExternalStore(subscribe, () => isHidden), toggle];
}

/** What stands in a balance's place. */
export const HIDDEN_MONEY = '********';
