import type { LocaleTable } from '../languages';

export const id_ID: LocaleTable = {};
