import type { LocaleTable } from '../languages';

export const fr_CA: LocaleTable = {};
