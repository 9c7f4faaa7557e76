import { securityCenter as colombian } from '../es-CO/securityCenter';

// Mexican cards are bound without papers.
const { idCardType, idCard, enterIdCard, email, enterEmail, ...securityCenter } = colombian;

export { securityCenter };
