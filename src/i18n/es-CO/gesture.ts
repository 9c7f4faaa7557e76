import { builder } from '../builder';

export const gesture = {
  cleanGesture: 'Borrar el patrón de desbloqueo',
  drawGesture: 'Dibuje el patrón de desbloqueo',
  forgetGesture: '¿Olvidó el patrón?',
  password: 'Contraseña de acceso',
  passwordPlaceholder: 'Ingrese la contraseña de acceso',
  verifyPassword: 'Verificar contraseña de acceso',
  passwordTips:
    'Ingrese la contraseña de acceso para la verificación. El patrón solo se puede restablecer con la cuenta que lo creó',
  nextStep: 'Siguiente',
  forgetPassword: '¿Olvidó la contraseña?',
  toastPasswordRequired: 'Ingrese la contraseña de acceso',
  toastReLogin: 'Se agotaron los intentos. Inicie sesión de nuevo',
  toastCustomerError: 'Falla de red o enlace de atención al cliente sin configurar',
  setGesture: 'Dibuje el nuevo patrón',
  setGestureTitle: 'Crear patrón de desbloqueo',
  confirmGesture: 'Confirme el patrón',
  toastPointsRequired: 'Seleccione al menos 4 puntos',
  toastSetSuccess: 'El patrón se creó con éxito',
  toastPasswordNoMatch: 'Los patrones no coinciden. Créelo de nuevo',
  toastLaterTry: 'Patrón equivocado. Espere 30 segundos e intente de nuevo',
  onlineService: 'Atención al cliente',
  restGestureTimes: builder`movimiento equivocado, aún le queda ${0} oportunidades`,
  restLoginTimes: builder`contraseña equivocada para iniciar la sesión, aún le queda ${0} intentos`,
};
