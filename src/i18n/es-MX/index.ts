import { esCO } from '../es-CO';
import { deposit } from './deposit';
import { enterGame } from './enterGame';
import { securityCenter } from './securityCenter';

export const esMX = { ...esCO, local: { ...esCO.local, deposit, enterGame, securityCenter } };
