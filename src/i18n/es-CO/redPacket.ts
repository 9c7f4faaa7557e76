import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

export const redPacket = {
  theRedPackHasGone: 'Los bonos de esta ronda se agotaron',
  theNextTimeOpenRedPackTime: 'Próxima apertura de bonos',
  doYouHave: 'Puede jugar ',
  number: ' veces ',
  chanceForPrizeDrawing: 'el sorteo de bonos',
  congratulationsObtain: 'Felicitaciones, usted ha obtenido',
  money: 'yuanes',
  verySorry: '¡Qué lástima',
  closeToWinning: 'estaba a punto de ganar el premio!',
  congratulations: 'Felicitaciones',
  toObtain: drawResult({
    lost: ['¡Qué lástima', 'estaba a punto de ganar el premio!'],
    won: ['Felicitaciones', builder`¡usted ha obtenido un bono de ${0}! `],
    wonAbove: 'Felicitaciones, usted ha obtenido',
  }),
  tryAgainLater: 'Va demasiado rápido. Espere un momento e intente de nuevo',
  none: 'Ninguna',
};
