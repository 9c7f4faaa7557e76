/*
 * Supplies the Brazilian Portuguese texts of the customer service screen, some fixed and some with
 * numbered slots for device and account values.
 */
import { builder } from '../builder';

/**
 * In `appVersion` the V belongs to the text and the two slots touch, so a separator has to come
 * with the second value.
 */
export const customerService = {
  deviceInformation: 'Informações do dispositivo',
  customer: 'Suporte',
  screenCapture: 'Capturar tela',
  errorInfo:
    'Sem permissão de leitura e gravação. Ative em [Configurações]-[Permissões de aplicativos]-[Nome do aplicativo]',
  notSetService: 'Desculpe, o link do suporte não está configurado. Tente novamente mais tarde',
  account: builder`Conta de membro: ${0}`,
  loginIP: builder`IP de login: ${0} ${1}`,
  phoneModel: builder`Modelo do telefone: ${0}`,
  phoneSystemVersion: builder`Versão do sistema do telefone: ${0}`,
  appVersion: builder`Versão do APP: V${0}${1}`,
  currentTime: builder`Hora atual: ${0}`,
  ipAddress: 'Endereço IP',
  deviceModel: 'Número do dispositivo',
};
