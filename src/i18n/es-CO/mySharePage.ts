import { builder } from '../builder';
import { shareRule } from '../builders/shareRule';

export const mySharePage = {
  rewardRule: 'Reglas de premios',
  shareRecord: 'Registro de recomendaciones',
  friendsShare: 'Recomendar amigos',
  numberFriendsShare: 'Amigos que recomendé',
  people: 'personas',
  myShareReward: 'Mis premios por recomendar',
  myRewardTimes: 'Número de premios',
  time: 'veces',
  myShareDividend: 'Mis dividendos por recomendar',
  yuan: 'yuanes',
  yourExclusiveLink: 'Su enlace de recomendación exclusivo',
  copyThroughWeChatQQSendFriends: '¡Cópielo y compártalo en sus redes sociales!',
  activityIntroduced: 'Presentación de la promoción',
  copy: 'Copiar',
  mutualRewards: 'Premio mutuo',
  sharedReward: shareRule(
    builder`Recomiende amigos: cuando se hayan registrado, depositado al menos ${0} y hecho apuestas válidas de al menos ${1}, usted podrá obtener un premio de ${2}`,
    builder`Recomiende amigos: cuando se hayan registrado y depositado al menos ${0}, usted podrá obtener un premio de ${2}`,
  ),
  shareDividend: 'Dividendos por recomendar',
  bonusEffectiveDividendRatio:
    ' Dividendo = apuestas válidas de los amigos recomendados × tasa de dividendos',
  shareNumberValidBettingFriends: 'Amigos recomendados con apuestas válidas',
  dividendSharingRatio: 'Tasa de dividendos',
  above: builder`Arriba del ${0}`,
  registrationTime: 'Fecha de registro',
  searchLabel: 'Fecha de registro:',
  quicklyChoose: 'Rápido',
  friendsAccount: 'Cuenta del amigo',
  status: 'Estado',
  referralBonuses: 'Premio por referidos',
  notDate: 'No hay registros',
};
