import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

export const lineDetection = {
  experience: 'Entrar ahora',
  retry: 'Reintentar',
  checkDetail: 'Ver detalles',
  close: 'Cerrar',
  checking: liveVoice(
    'está consiguiendo línea para usted, aguarde un momento…',
    'la señorita ya está en camino...',
  ),
  checkingSuccess: liveVoice(
    'Línea detectada con éxito, ya está entrando…',
    'la señorita ya está por llegar...',
  ),
  checkedLoading: 'Línea detectada con éxito, cargando...',
  loading: 'Cargando...',
  entering: liveVoice('ingresando…', 'la señorita está ingresando...'),
  skip: builder`saltar después de ${0} `,
  error: {
    network: {
      title: 'No hay conexión de red',
      message: 'No se pudo conectar a la red. ¡Revise su conexión e intente de nuevo!',
    },
    line: {
      title: 'No se pudo obtener la línea',
      message: 'No se pudo obtener una línea. ¡Revise su conexión e intente de nuevo!',
    },
    host: {
      title: 'No se pudo conectar al servidor',
      message: faultReport(
        builder`Existe un error desconocido, contáctese con el Servicio de Atención al Cliente, y proporcione las siguientes informaciones:\n en este momento ip:${0}\n versión N°:v${1}`,
        'no se pudo conectar',
      ),
    },
  },
  guestEnter: 'Ahora está en modo visitante. Le recomendamos pasar a una ',
  formalAccount: 'cuenta oficial',
};
