// The calendar's days. All of them are UTC, written as "2030-01-31", which sorts as text.

const [SUNDAY, WEDNESDAY, FRIDAY, SATURDAY] = [0, 3, 5, 6];

/** Days worth gathering for. They invite, and change nothing in the game. */
export const realmDays = {
  raidCall: { weekday: WEDNESDAY },
  arenaClash: { weekday: FRIDAY },
  marketDay: { weekday: SATURDAY },
  fishingContest: { weekday: SUNDAY },
  expedition: { dayOfMonth: 1 },
  moongate: { dayOfMonth: 15 },
} satisfies Record<string, Recurrence>;

export type Recurrence = { weekday?: number; dayOfMonth?: number };
export type RealmDayId = keyof typeof realmDays;

export const isoDay = (ms: number): string => new Date(ms).toISOString().slice(0, 10);

/** The 30th of February has the shape of a date too, and would be read as a day in March. */
export function isRealDay(iso: string): boolean {
  const ms = /^\d{4}-\d\d-\d\d$/.test(iso) ? Date.parse(iso) : Number.NaN;
  return !Number.isNaN(ms) && isoDay(ms) === iso;
}

export function realmDaysOn(iso: string, table: Partial<Record<RealmDayId, Recurrence>> = realmDays): RealmDayId[] {
  const date = new Date(iso);
  const falls = ({ weekday, dayOfMonth }: Recurrence) =>
    weekday === date.getUTCDay() || dayOfMonth === date.getUTCDate();
  return Object.entries(table).flatMap(([id, rule]) => (falls(rule) ? [id as RealmDayId] : []));
}
