/*
 * Supplies the Brazilian Portuguese texts of the red packet draw, from the remaining chances to
 * the result.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * The spaces at the edges of `doYouHave` and `number` let a count stand between them: "Você tem 3
 * chances de participar do sorteio". The `lost` pair repeats `verySorry` and `closeToWinning`, so
 * change them together.
 */
export const redPacket = {
  theRedPackHasGone: 'Os pacotes vermelhos desta rodada acabaram',
  theNextTimeOpenRedPackTime: 'Próxima abertura de pacotes vermelhos',
  doYouHave: 'Você tem ',
  number: ' chances de ',
  chanceForPrizeDrawing: 'participar do sorteio',
  congratulationsObtain: 'Parabéns! Você obteve',
  money: 'reais',
  verySorry: 'Lamentamos muito',
  closeToWinning: 'Perto de ganhar! Apenas um pouquinho!',
  congratulations: 'Parabéns!',
  toObtain: drawResult({
    lost: ['Lamentamos muito', 'Perto de ganhar! Apenas um pouquinho!'],
    won: ['Parabéns!', builder`Você obteve um pacote vermelho de ${0}!`],
    wonAbove: 'Parabéns! Você obteve',
  }),
  tryAgainLater: 'Você foi rápido demais. Aguarde um momento e tente novamente',
  none: 'Nenhuma',
};
