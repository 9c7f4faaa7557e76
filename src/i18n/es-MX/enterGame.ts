import { enterGame as colombian } from '../es-CO/enterGame';

export const enterGame = {
  ...colombian,
  gameRatioTip: { ...colombian.gameRatioTip, content: 'Este juego implica conversión de divisas.' },
};
