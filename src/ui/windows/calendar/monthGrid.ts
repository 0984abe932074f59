import { isoDay, type RealmDayId, realmDaysOn } from '../../../game/content/community/realmDays';
import type { GuildEvent } from '../../../game/sim/social/socialInfo';

const CELLS = 42;
const LAST_HOUR = 23;

export interface DayCell {
  iso: string;
  day: number;
  inMonth: boolean;
  isToday: boolean;
  isPast: boolean;
  systemIds: RealmDayId[];
  guildEvents: GuildEvent[];
}

/** Six weeks from a Monday on. `month` counts from 0. */
export function calendarMonthGrid(
  year: number,
  month: number,
  todayIso: string,
  events: readonly GuildEvent[],
  table?: Parameters<typeof realmDaysOn>[1],
) {
  const ordered = events.toSorted((a, b) => (a.hour ?? -1) - (b.hour ?? -1) || a.id - b.id);
  const offset = (new Date(Date.UTC(year, month, 1)).getUTCDay() + 6) % 7;
  const cells = Array.from({ length: CELLS }, (_, index): DayCell => {
    const date = new Date(Date.UTC(year, month, 1 + index - offset));
    const iso = isoDay(date.getTime());
    return {
      iso,
      day: date.getUTCDate(),
      inMonth: date.getUTCMonth() === month,
      isToday: iso === todayIso,
      isPast: iso < todayIso,
      systemIds: realmDaysOn(iso, table),
      guildEvents: ordered.filter(({ day }) => day === iso),
    };
  });
  return { year, month, cells };
}

/** Null for an empty field: all day. */
export function typedHour(text: string): number | null {
  return text.trim() === '' ? null : Math.min(LAST_HOUR, Math.max(0, Number.parseInt(text, 10) || 0));
}
