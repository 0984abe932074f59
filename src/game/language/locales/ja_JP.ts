import type { LocaleTable } from '../languages';

export const ja_JP: LocaleTable = {};
