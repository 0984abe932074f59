export { english as en_CA } from '../en';
