/*
 * Supplies the Brazilian Portuguese texts of the VIP page: totals and targets, the privileges of a
 * level, what is still needed for the next one, and the state of a reward.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * The meaning of a slot depends on the text. The level is slot 1 in `continueDeposit` and
 * `continueBet` but slot 2 in `continueDepositAndBet`, where 100, 50 and VIP3 ask for a deposit of
 * 100 and bets of 50 to reach VIP3. Likewise the bets are slot 1 in `both` and slot 0 in `bets`.
 * The keys 10 to 50 label reward states: claim now, under review, received and refused.
 */
export const vip = {
  title: 'Benefícios VIP',
  levelPrivilege: 'Privilégios do nível',
  vipDetail: 'Detalhes VIP',
  success: 'Solicitado com sucesso!',
  totalDepositAmount: 'Total depositado',
  totalEffectiveAmount: 'Total de apostas válidas',
  targetDeposit: 'Meta de depósito',
  targetEffectiveStake: 'Meta de apostas válidas',
  levelRewards: 'Prêmios do nível',
  toBet: 'Apostar',
  complete: 'Concluído',
  privilege: {
    initGrad: 'Sua jornada VIP está só começando. Estamos calculando seus benefícios.',
    maxGrad: 'Incrível! Você alcançou o nível VIP mais alto!',
    todayDepositedAndBet: dayProgress({
      both: builder`Depósito de hoje: ${0}, Apostas válidas concluídas: ${1}`,
      deposit: builder`Depósito de hoje: ${0}`,
      bets: builder`Apostas válidas concluídas de hoje: ${0}`,
    }),
    currentGradReward: builder`Prezado jogador ${0}, esses são seus privilégios atuais`,
    nextGradReward: builder`Ao alcançar o nível ${0}, você desfrutará dos seguintes privilégios`,
    vip_promotion: 'Bônus de subida de nível',
    vip_weekly: 'Bônus semanal',
    vip_monthly: 'Bônus mensal',
    continueDeposit: builder`Faça mais depósitos no valor de ${0} para avançar para o nível ${1}`,
    continueBet: builder`Continue apostando ${0} para avançar para o nível ${1}`,
    continueDepositAndBet: builder`Faça mais depósitos no valor de ${0} e aposte ${1} para avançar para o nível ${2}`,
    currentVip: builder`Nível VIP atual: ${0}`,
    10: 'Solicitar Agora',
    30: 'Em análise',
    40: 'Já recebido',
    50: 'Solicitação negada',
    canClaim: 'Disponível',
  },
};
