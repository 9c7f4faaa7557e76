export const tourist = {
  depositMsg: 'Su cuenta aún no tiene contraseña de seguridad. Créela primero.',
  withdrawMsg:
    'Lo sentimos, las cuentas de visitante no pueden hacer retiros. Por la seguridad de su cuenta, actualícela a una cuenta oficial.',
  account: 'Actualizar la cuenta',
  setting: 'Configurar',
  updateLoginPwd:
    'Lo sentimos, las cuentas de visitante no pueden cambiar la contraseña de acceso. Por la seguridad de su cuenta, actualícela a una cuenta oficial.',
  cancel: 'Cancelar',
  updateSecurityPassword:
    'Lo sentimos, las cuentas de visitante no pueden cambiar la contraseña de seguridad. Por la seguridad de su cuenta, actualícela a una cuenta oficial.',
  title: 'Recordatorio',
  warningTitle: 'Aviso de riesgo',
  successfulTitle: '¡Felicitaciones, su cuenta se actualizó con éxito!',
  riskContent:
    '\t ¡Hola! El modo visitante es solo para que los nuevos jugadores conozcan el sitio. Si usa una cuenta de visitante para depósitos, retiros u otros movimientos, o si olvida los datos de esa cuenta, el dinero no se podrá recuperar. Para proteger sus fondos, le recomendamos una de estas opciones:',
  riskSubTitle: '\t toque “Actualizar cuenta” abajo para pasar a una cuenta oficial',
  riskSubTitle0:
    '\t o toque “Copiar cuenta” abajo para copiar los datos de la cuenta de visitante y guardarlos usted mismo.',
  riskTitle: 'Copiar la cuenta',
  risk: 'Estimado',
  guest: ' Visitante',
  absent: 'No volver a mostrar hoy',
  successful: '¡Felicitaciones, su cuenta se actualizó con éxito!',
  successfulSubTitle: 'Ahora disfruta estas ventajas:',
  successfulContent: '1. Juegos sin transferencias manuales, mucho más rápido;',
  successfulContent0: '2. Reciba sus beneficios cuando y donde quiera;',
  successfulContent1: '3. Participe en más promociones.',
  close: 'Cerrar',
  jumpThirdAppTitle: 'Descargue la App y disfrute la mejor imagen',
  startApp: 'Abrir la App ahora',
  startH5: 'Jugar en H5 ahora',
  onlineService: 'Atención al cliente',
  copySuccess: 'Se copió con éxito',
};
