import type { LocaleTable } from '../languages';

export const zh_CN: LocaleTable = {};
