import type { ReactNode } from 'react';
import { Layer } from '@/platform/topLayer';
import { useShownEntries } from './useShownEntries';

/** Holds the pages: while a dialog is open, screen readers find only that. */
export function BelowDialogs({ children }: { children: ReactNode }) {
  const { dialog } = useShownEntries();
  return (
    <Layer isCovered={dialog >= 0} style={{ flex: 1 }}>
      {children}
    </Layer>
  );
}
