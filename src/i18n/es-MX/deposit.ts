import { auditAlert, deposit as colombian } from '../es-CO/deposit';

const { withdrawal } = colombian;

export const deposit = {
  ...colombian,
  withdrawal: {
    ...withdrawal,
    WithdrawalCenter: { ...withdrawal.WithdrawalCenter, auditAlertHtmlMsg: auditAlert('¡Le recordamos!') },
    WithdrawalCountedList: {
      ...withdrawal.WithdrawalCountedList,
      auditDepositMsg1: 'Puntos de auditoría de depósito:',
      auditMsg: ' Si se alcanza la cantidad de apuesta efectiva de ',
      auditFavorableMsg1: 'Puntos de auditoría de promoción: ',
    },
  },
};
