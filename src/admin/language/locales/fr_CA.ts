export { fr_FR as fr_CA } from './fr_FR';
