import { settings } from '@/platform/settings';

export const settingPage = {
  setUp: 'Ajustes',
  aboutUs: 'Sobre nosotros',
  registrationTerms: 'Términos de registro',
  logOut: 'Cerrar sesión',
  knocks: 'Bloqueo con patrón',
  voice: 'Sonido',
  push: 'Notificaciones',
  checkVersion: 'Verificar versión',
  alreadyNew: 'Esta es la última versión:',
  findNewUseVersion: 'Descubrir la nueva versión:',
  durnavoAboutUs: 'Sobre DURNAVO',
  durnavoContent1:
    'DURNAVO es un gran casino en línea en rápido crecimiento y muy querido por los jugadores. Reúne casino en vivo, tragamonedas, loterías, juegos de cartas, juegos de pesca, deportes y e-sports.',
  durnavoContent2:
    'DURNAVO trabaja con reconocidos proveedores de juegos para ofrecerle la mejor experiencia y cumple estrictamente las normas de su licencia de juego, para que todo juego sea justo.',
  durnavoContent3:
    'DURNAVO actúa con honestidad y pone al cliente en primer lugar. Nuestra misión es ofrecer a cada socio un entorno de entretenimiento seguro, práctico y agradable.',
  durnavoVerify: settings.licenceEn,
};
