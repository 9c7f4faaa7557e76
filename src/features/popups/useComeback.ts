import { useEffect, useRef } from 'react';
import { CacheTool } from '@/core/cache/CacheTool';
import { useAppEvent } from './useAppEvent';

/** The lobby is back in its place by then. */
const SETTLED_AFTER = 850;

/**
 * For what popped up together with an advert that the member then followed: runs when the member comes back to the
 * lobby, by the home tab or by signing in.
 */
export function useComeback(show: (by: 'tab' | 'signIn') => void): void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const come = async (by: 'tab' | 'signIn') => {
    if ((await CacheTool.getData('showPop')) !== '1') return;
    clearTimeout(timer.current);
    timer.current = setTimeout(show, SETTLED_AFTER, by);
  };
  useAppEvent('homePageClick', () => void come('tab'));
  useAppEvent('loginSuccess', ({ type }) => {
    if (type !== 'autoLogin') void come('signIn');
  });
}
