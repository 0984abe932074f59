import type { LocaleTable } from '../languages';

export const nl_NL: LocaleTable = {};
