import { builder } from '../builder';

export const customerService = {
  deviceInformation: 'Información del dispositivo',
  customer: 'Atención al cliente',
  screenCapture: 'Capturar pantalla',
  errorInfo:
    'Sin permiso de lectura y escritura. Actívelo en [Ajustes]-[Permisos de aplicaciones]-[Aplicación de XX]',
  notSetService: 'Lo sentimos, no hay enlace de atención al cliente. Intente más tarde',
  account: builder`Cuenta de socio: ${0}`,
  loginIP: builder`IP de acceso: ${0} ${1}`,
  phoneModel: builder`Modelo del teléfono móvil: ${0}`,
  phoneSystemVersion: builder`Versión del Sistema del teléfono móvil: ${0}`,
  appVersion: builder`Versión del App: V${0}${1}`,
  currentTime: builder`Tiempo actual: ${0}`,
  ipAddress: 'Dirección IP',
  deviceModel: 'Número del dispositivo',
};
