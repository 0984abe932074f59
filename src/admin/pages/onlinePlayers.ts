// Who is in the world, sorted, searched and paged in the page itself.

import { zoneLabel } from '../kit/labels';
import { lookupAdminText } from '../language/adminText';
import type { OnlinePlayer, PlayerLocation } from '../records';
import { formatInteger } from '../session/format';

export interface LocationDescription {
  primary: string;
  secondary: string;
  details: string[];
}

const coordinates = (x: number, z: number): string => `${Math.round(x)}, ${Math.round(z)}`;

export function describeLocation(
  location: PlayerLocation | null,
  x: number,
  z: number,
  zone: string | null,
): LocationDescription {
  const coords = coordinates(x, z);
  const last = lookupAdminText('location.coordinates', { value: coords });
  if (!location) return { primary: zone ? zoneLabel(zone) : coords, secondary: coords, details: [last] };
  const { kind, instanceSlot, poiIndex, poiDistance } = location;
  const zoneName = location.zone || zoneLabel(location.zoneId);
  const instance = location.instance;
  const poi = kind === 'overworld' && poiIndex !== null ? location.poi : null;
  const details = [
    lookupAdminText('location.type', { value: lookupAdminText(`location.kind.${kind}`) }),
    lookupAdminText('location.zone', { value: zoneName }),
    instance && lookupAdminText('location.instance', { value: instance }),
    instanceSlot !== null && lookupAdminText('location.slot', { value: instanceSlot }),
    poi && lookupAdminText('location.nearest', { value: poi }),
    poiDistance !== null && lookupAdminText('location.distance', { value: formatInteger(poiDistance) }),
    last,
  ].filter((line): line is string => Boolean(line));
  return { primary: poi || instance || zoneName, secondary: coords, details };
}

export interface PlayerLabels {
  class: (id: string) => string;
  zone: (id: string) => string;
}

const healthShare = ({ hp, maxHp }: OnlinePlayer): number => (maxHp > 0 ? hp / maxHp : 0);

export function compareOnlinePlayers(
  column: string,
  a: OnlinePlayer,
  b: OnlinePlayer,
  labels: PlayerLabels,
  locale: string,
): number {
  const words = (one: string, other: string) =>
    one.localeCompare(other, locale, { sensitivity: 'base', numeric: true });
  switch (column) {
    case 'class':
      return words(labels.class(a.class), labels.class(b.class));
    case 'zone':
      return words(labels.zone(a.zone), labels.zone(b.zone));
    case 'level':
      return a.level - b.level;
    case 'session':
      return a.sessionSeconds - b.sessionSeconds;
    case 'lastSave':
      return a.lastSaveSecondsAgo - b.lastSaveSecondsAgo;
    case 'account':
      return a.accountId - b.accountId;
    case 'hp':
      return healthShare(a) - healthShare(b);
    default:
      return words(a.name, b.name);
  }
}

export interface OnlineQuery {
  query: string;
  sort?: string;
  dir?: 'asc' | 'desc';
  page?: number;
  limit?: number;
  locale: string;
  labels: PlayerLabels;
}

export function matchesOnlineQuery(player: OnlinePlayer, query: string, labels: PlayerLabels): boolean {
  const sought = query.trim().toLowerCase();
  const fields = [player.name, labels.class(player.class), labels.zone(player.zone), player.location?.instance ?? ''];
  return fields.some((field) => field.toLowerCase().includes(sought));
}

export function queryOnlinePlayers(players: readonly OnlinePlayer[], options: OnlineQuery) {
  const { query, sort = 'name', dir = 'asc', page = 1, limit: wanted = 25, locale, labels } = options;
  const limit = Math.max(1, wanted);
  const sign = dir === 'asc' ? 1 : -1;
  const found = players
    .filter((player) => matchesOnlineQuery(player, query, labels))
    .sort((a, b) => sign * compareOnlinePlayers(sort, a, b, labels, locale) || a.pid - b.pid);
  const pages = Math.max(1, Math.ceil(found.length / limit));
  const shown = Math.min(pages, Math.max(1, Math.trunc(page)));
  return { rows: found.slice((shown - 1) * limit, shown * limit), total: found.length, page: shown, limit };
}
