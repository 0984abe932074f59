import type { LocaleTable } from '../../languages';

export const table: LocaleTable = {};
