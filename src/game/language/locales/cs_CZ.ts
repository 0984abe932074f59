import type { LocaleTable } from '../languages';

export const cs_CZ: LocaleTable = {};
