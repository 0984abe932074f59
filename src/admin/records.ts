// What the realm answers the console, where both must agree. Times are ISO texts.

import { parseAddress } from '../game/settings/outsideAddress';

export interface PlayerLocation {
  kind: 'overworld' | 'dungeon' | 'delve' | 'rift' | 'arena' | 'jail';
  zoneId: string;
  zone: string;
  instanceId: string | null;
  instance: string | null;
  instanceSlot: number | null;
  poiIndex: number | null;
  poi: string;
  poiDistance: number | null;
}

export interface OnlinePlayer {
  pid: number;
  name: string;
  class: string;
  level: number;
  zone: string;
  location: PlayerLocation | null;
  x: number;
  z: number;
  hp: number;
  maxHp: number;
  sessionSeconds: number;
  lastSaveSecondsAgo: number;
  accountId: number;
}

/** Whether the keeper must see to something, with what tells it. */
export interface RealmHealth {
  disk: { isWell: boolean; freeBytes: number | null };
  /** `day`: of the newest copy, if there is one. */
  copy: { isWell: boolean; day: string | null };
  tick: { isWell: boolean; worstMs: number };
}

export interface CalibrationHistogram {
  id: string;
  count: number;
  sum: number;
  min: number | null;
  max: number | null;
  /** `le`: the upper bound, inclusive. */
  buckets: { le: number; count: number }[];
  overflowCount: number;
}

export type AntibotValue = number | boolean | string | string[];

export interface AntibotField {
  id: string;
  label: string;
  group: string;
  type: 'number' | 'boolean' | 'select' | 'multi_select' | 'string';
  min?: number;
  max?: number;
  step?: number;
  options?: { value: string; label: string }[];
  help?: string;
  default: AntibotValue;
}

export function isValidAntibotValue({ type, min, max, options }: AntibotField, value: unknown): boolean {
  const isOption = (text: unknown) => !options || options.some((option) => option.value === text);
  switch (type) {
    case 'number':
      return (
        typeof value === 'number' && Number.isFinite(value) && value >= (min ?? -Infinity) && value <= (max ?? Infinity)
      );
    case 'boolean':
      return typeof value === 'boolean';
    case 'multi_select':
      return Array.isArray(value) && value.every(isOption);
    case 'select':
      return typeof value === 'string' && isOption(value);
    case 'string':
      return typeof value === 'string';
  }
}

export const MAX_RESTORED = 20;
export const MAX_BRAND_HOURS = 100;
export const GENERAL_LIMIT = { mostMessages: 1000, mostMinutes: 1440 };
export const MAX_REWARDS_BAN_HOURS = 8760;
export const MAX_REASON = 500; // characters
export const MAX_NOTE = 2000; // characters

const STREAM_HOSTS: Record<string, readonly string[]> = {
  twitch: ['twitch.tv'],
  youtube: ['youtube.com', 'youtu.be'],
  kick: ['kick.com'],
  x: ['x.com', 'twitter.com'],
};

/** Every player can open such a link, so it leads to that platform and nowhere else. */
export function isStreamerLink(platform: string, link: string): boolean {
  const url = parseAddress(link);
  if (url?.protocol !== 'https:' || url.username || url.password || url.port || link.length > 200) return false;
  return (STREAM_HOSTS[platform] ?? []).some((host) => url.hostname === host || url.hostname.endsWith(`.${host}`));
}
