import type { LocaleTable } from '../languages';

export const da_DK: LocaleTable = {};
