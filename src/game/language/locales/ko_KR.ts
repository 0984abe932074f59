import type { LocaleTable } from '../languages';

export const ko_KR: LocaleTable = {};
