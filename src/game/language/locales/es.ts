import type { LocaleTable } from '../languages';

export const es: LocaleTable = {};
