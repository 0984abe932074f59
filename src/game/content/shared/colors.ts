import type { ItemQuality } from '../items/item';
import type { School } from './constants';

export const SCHOOL_COLORS: Record<School, number> = {
  physical: 0xe8dcc8,
  holy: 0xffe39a,
  fire: 0xff7a2a,
  nature: 0x7fe06a,
  frost: 0x7fd4ff,
  shadow: 0x9a5df0,
  arcane: 0xc48bff,
};

export const itemQualityColors: Record<ItemQuality, string> = {
  poor: '#9d9d9d',
  common: '#ffffff',
  uncommon: '#1eff00',
  rare: '#0070dd',
  epic: '#a335ee',
  legendary: '#ff8000',
};

/** Colours of the lines that the world writes into the chat log. */
export const LOG_COLORS = {
  notice: '#ffd100',
  info: '#aaf',
  system: '#ffe27a',
  say: '#f0ebd8',
  yell: '#ff6f5c',
  emote: '#ff8040',
  whisper: '#ff9fe0',
  party: '#8fb7ff',
  battleground: '#ffb14a',
  guild: '#63d88b',
  officer: '#46b07a',
  general: '#e9c9a0',
  world: '#d9b8ff',
  lfg: '#9fe0d8',
  realm: '#ffc98a',
  mechanic: '#ff9933',
  fatigue: '#f96',
  travel: '#b9f',
  danger: '#ff6666',
  frenzy: '#ff8c00',
  poison: '#9acd32',
} as const;

/** 0xff8000 as `#ff8000`. */
export const cssColor = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;
