import type { LocaleTable } from '../languages';

export const ru_RU: LocaleTable = {};
