import { createContext, useContext } from 'react';

interface DrawerHandle {
  toggleRightDrawer: () => void;
  closeRightDrawer: () => void;
}

const nothing = () => undefined;

/** Filled in by the shell, whose menu it is. */
export const RightDrawerContext = createContext<DrawerHandle>({
  toggleRightDrawer: nothing,
  closeRightDrawer: nothing,
});

/** Opens and closes the member's menu, from any screen inside the shell. */
export const useRightDrawer = () => useContext(RightDrawerContext);
