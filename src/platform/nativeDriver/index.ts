/** Whether animations run beside the script thread. */
export const useNativeDriver = true;
