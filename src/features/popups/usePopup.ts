import { useEffect, useState } from 'react';
import { popupHost } from './popupHost';
import type { PopupName } from './popupRules';

/** Asks for a pop-up's turn for as long as it is wanted; true while it has it. */
export function usePopup(name: PopupName, isWanted: boolean): boolean {
  const [hasTurn, setTurn] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const release = popupHost.want(name, setTurn);
    return () => {
      release();
      setTurn(false);
    };
  }, [name, isWanted]);
  return isWanted && hasTurn;
}
