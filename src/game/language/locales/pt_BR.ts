import type { LocaleTable } from '../languages';

export const pt_BR: LocaleTable = {};
