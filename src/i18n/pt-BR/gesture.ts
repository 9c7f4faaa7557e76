/*
 * Gives the Brazilian Portuguese texts for drawing, confirming and resetting an unlock pattern,
 * and for the login password check that goes with it.
 */
import { builder } from '../builder';

/**
 * The minimum of four points and the wait of 30 seconds are fixed words here, not slots, so a
 * change to either limit must be made in these texts too. The tries left are slots: 4 in
 * `restGestureTimes` reads "Restam 4 tentativas".
 */
export const gesture = {
  cleanGesture: 'Apagar padrão de desbloqueio',
  drawGesture: 'Desenhe o padrão de desbloqueio',
  forgetGesture: 'Esqueceu o padrão?',
  password: 'Senha de login',
  passwordPlaceholder: 'Digite a senha de login',
  verifyPassword: 'Verificar senha de login',
  passwordTips:
    'Digite a senha de login para verificação. O padrão só pode ser redefinido com a conta que o criou',
  nextStep: 'Próximo',
  forgetPassword: 'Esqueceu a senha?',
  toastPasswordRequired: 'Digite a senha de login',
  toastReLogin: 'Suas tentativas acabaram. Faça login novamente',
  toastCustomerError: 'Erro de rede ou link do suporte não configurado',
  setGesture: 'Desenhe o novo padrão',
  setGestureTitle: 'Definir padrão de desbloqueio',
  confirmGesture: 'Confirme o padrão',
  toastPointsRequired: 'Selecione pelo menos quatro pontos',
  toastSetSuccess: 'Padrão definido com sucesso',
  toastPasswordNoMatch: 'Os padrões não são iguais. Defina novamente',
  toastLaterTry: 'Padrão incorreto. Aguarde 30 segundos e tente novamente',
  onlineService: 'Suporte online',
  restGestureTimes: builder`Padrão incorreto. Restam ${0} tentativas`,
  restLoginTimes: builder`Senha de login incorreta. Restam ${0} tentativas`,
};
