import type { LocaleTable } from '../languages';

export const vi_VN: LocaleTable = {};
