import type { LocaleTable } from '../languages';

export const pl_PL: LocaleTable = {};
