import type { LocaleTable } from '../languages';

export const de_DE: LocaleTable = {};
