import type { LineBases } from './types';

/** The two addresses at which a line has its pages. */
export const lineBases: LineBases = ({ currentIP, currentHost }) => ({
  plain: `http://${currentIP}:8787`,
  secure: `https://${currentHost}:8989`,
});
