import type { AdminTable } from '../adminText';
import { es } from './es';

export const es_ES: AdminTable = {
  ...es,
  'detail.addNote': 'Añadir la nota',
  'chatFilter.add': 'Añadir',
};
