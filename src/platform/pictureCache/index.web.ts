/** A browser looks after what it keeps by itself, and tells nobody how much that is. */
export const pictureCache = {
  size: async (): Promise<number> => 0,
  async clear(): Promise<void> {},
};
