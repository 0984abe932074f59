// What the player has chosen for the list of his target's auras. Each choice is stored under a key of its own.
import { clamp } from '../../game/content/shared/numbers';
import { read, write } from '../../game/settings/storage';

export const FILTERS = ['all', 'debuffs', 'buffs'] as const;
export const ROWS = { min: 3, max: 12, usual: 6 };
export const OPACITY = { min: 30, max: 100, usual: 90 }; // per cent

export interface Choices {
  filter: (typeof FILTERS)[number];
  visible: boolean;
  rows: number;
  sources: boolean;
  opacity: number;
}

function storedNumber(name: 'rows' | 'opacity', { min, max, usual }: typeof ROWS): number {
  const stored = Number.parseInt(read(`qel_target_auras_${name}`) ?? '', 10);
  return Number.isFinite(stored) ? clamp(stored, min, max) : usual;
}

export function readChoices(): Choices {
  return {
    filter: FILTERS.find((filter) => filter === read('qel_target_auras_filter')) ?? 'all',
    visible: read('qel_target_auras_visible') === '1',
    rows: storedNumber('rows', ROWS),
    sources: read('qel_target_auras_sources') === '1',
    opacity: storedNumber('opacity', OPACITY),
  };
}

export function storeChoice<Name extends keyof Choices>(name: Name, value: Choices[Name]): void {
  write(`qel_target_auras_${name}`, String(typeof value === 'boolean' ? Number(value) : value));
}
