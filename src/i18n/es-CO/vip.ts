import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

export const vip = {
  title: 'Beneficios VIP',
  levelPrivilege: 'Privilegios del nivel',
  vipDetail: 'Detalles VIP',
  success: '¡Se cobró con éxito!',
  totalDepositAmount: 'Total depositado',
  totalEffectiveAmount: 'Total de apuestas válidas',
  targetDeposit: 'Meta de depósito',
  targetEffectiveStake: 'Meta de apuestas válidas',
  levelRewards: 'Premios del nivel',
  toBet: 'Ir a apostar',
  complete: 'Completado',
  privilege: {
    initGrad: 'Su recorrido VIP acaba de empezar. Estamos calculando sus beneficios.',
    maxGrad: '¡Increíble! ¡Alcanzó el nivel VIP más alto!',
    todayDepositedAndBet: dayProgress({
      both: builder`Hoy se depositó ${0}，ya cumplió con la apuesta válida ${1}`,
      deposit: builder`Hoy se depositó ${0}`,
      bets: builder`Ya completó la apuesta válida de hoy ${0}`,
    }),
    currentGradReward: builder`Estimado ${0} jugador，ahora puede disfrutar este beneficio`,
    nextGradReward: builder`suba de nivel ${0}，y podrá disfrutar los siguientes beneficios`,
    vip_promotion: 'Bono por subir de nivel',
    vip_weekly: 'Bono semanal',
    vip_monthly: 'Bono mensual',
    continueDeposit: builder`Siga depositando ${0}，y podrá subir su nivel al ${1}`,
    continueBet: builder`siga realizando apuestas válidas ${0}，y podrá subir su nivel al ${1}`,
    continueDepositAndBet: builder`siga depositando ${0}，y realizando apuestas válidas ${1}，para poder subir su nivel al ${2}`,
    currentVip: builder`nivel de este socio ${0}`,
    10: 'Cobre ahora',
    30: 'Evaluando a toda prisa',
    40: 'Cobrado',
    50: 'No se ha logrado cobrar',
    canClaim: 'Por cobrar',
  },
};
