const noService = 'Lo sentimos, no hay enlace de atención al cliente. Intente más tarde';

export const error = {
  onlineService: 'Atención al cliente',
  returnIndex: 'Volver al inicio',
  errorToast:
    'Lo sentimos, se agotó el tiempo de carga. Vuelva a la página anterior o actualice e intente de nuevo',
  303: { errorToast: 'Falla de red. Reinicie la aplicación' },
  309: { errorToast: 'Visita prohibida' },
  310: { errorToast: 'Visita prohibida' },
  400: { errorToast: 'Parámetros de solicitud incorrectos' },
  404: {
    errorToast: 'La dirección solicitada no existe',
    pageDoesNotExist: 'Lo sentimos, no se encontró la página',
    contactCustomerService: 'Vuelva al inicio e intente de nuevo',
  },
  500: { errorToast: 'Falla del servicio' },
  502: { errorToast: 'Falla de red. Cambie de red o actualice la página e intente de nuevo' },
  603: { errorToast: 'Falla de red. Cambie de red o actualice la página e intente de nuevo' },
  605: {
    blockingAccess: 'Acceso prohibido en su región 605',
    unableService: 'Su región está fuera de nuestra área de servicio. ¡Por el momento no podemos atenderle!',
    ipAddress: 'Dirección IP: ',
  },
  606: {
    kickedOut: 'Ha sido desconectado...',
    forcedPlayContactService:
      'Es posible que su cuenta haya iniciado sesión en otro lugar o que haya estado inactiva mucho tiempo, por eso fue desconectado. Si tiene dudas, contacte a nuestro servicio de atención al cliente.',
    onlineService: 'Atención al cliente',
    notSetService: noService,
  },
  607: {
    errorToast: 'Envío repetido',
    suspendAccess: 'Sitio en mantenimiento, acceso suspendido',
    systemUpgradeCustomerService:
      '¡Lo sentimos! El sistema se está actualizando y el acceso está suspendido por un tiempo. ¡Volveremos pronto! Si tiene dudas, contacte a nuestro servicio de atención al cliente.',
    notSetService: noService,
    onlineService: 'Atención al cliente',
  },
  801: {
    errorToast: 'Se agotó el tiempo de conexión',
    title: 'Lo sentimos, se agotó el tiempo de carga',
    content: 'Toque para reintentar',
    btnTxt: 'Reintentar',
  },
};
