import type { LocaleTable } from '../languages';

export const es_ES: LocaleTable = {};
