/** A browser has no native side; asking for it warns at every animation. */
export const useNativeDriver = false;
