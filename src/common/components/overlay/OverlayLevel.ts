import { createContext, useContext } from 'react';
import { toastOn } from '@/core/overlay/AppToast';
import type { DialogLevel } from '@/core/overlay/overlayHost';

/** Whether a component belongs to the gesture lock: what it opens and says comes above the lock, too. */
export const OverlayLevelContext = createContext<DialogLevel>('dialog');

export const useOverlayLevel = (): DialogLevel => useContext(OverlayLevelContext);
export const useToast = () => toastOn(useOverlayLevel());
