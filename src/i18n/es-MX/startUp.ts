export { startUp } from '../es-CO/startUp';
