import type { LocaleTable } from '../languages';

export const en_CA: LocaleTable = {};
