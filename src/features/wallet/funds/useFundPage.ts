/*
 * Joins the store, the progress and the `FundHelper` of a fund page into one value.
 */
import { useMemo, useState } from 'react';
import { useShownPage } from '../saving/useShownPage';
import type { FundProps } from './FundContext';
import { atFirst, FundHelper } from './FundHelper';

/** Loads a fund page whenever it comes to show. Gives what its parts share. */
export function useFundPage(store: FundProps['store']) {
  const { history, savingIndex, searchHandlingFunds } = store;
  const [progress, setProgress] = useState(atFirst);
  // Made once per mounted page: a new helper would forget which jobs are under way.
  const [helper] = useState(() => new FundHelper(setProgress, history.isFocused));
  useShownPage({
    page: 1,
    index: savingIndex,
    history,
    // Neither request waits for the other.
    load: () => {
      void searchHandlingFunds();
      void helper.getWithdrawalInfo();
    },
  });
  return useMemo(() => ({ ...store, ...progress, helper }), [store, progress, helper]);
}
