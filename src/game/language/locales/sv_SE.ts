import type { LocaleTable } from '../languages';

export const sv_SE: LocaleTable = {};
