import type { LocaleTable } from '../languages';

export const it_IT: LocaleTable = {};
