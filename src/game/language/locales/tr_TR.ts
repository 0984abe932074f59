import type { LocaleTable } from '../languages';

export const tr_TR: LocaleTable = {};
