import type { LineBases } from './types';

/** A browser's pages come from where its calls go: other ports and plain http may be closed to it. */
export const lineBases: LineBases = ({ currentPreUrl }) => {
  const base = currentPreUrl.replace(/\/$/, '');
  return { plain: base, secure: base };
};
