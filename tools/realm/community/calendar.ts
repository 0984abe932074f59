// A guild's calendar. Its answers are codes, since the window has to know which it was.
import { DAY_MS, GUILD_LIMITS, leadsOrOfficiates } from '../../../src/game/content/community/guilds';
import { isoDay, isRealDay } from '../../../src/game/content/community/realmDays';
import { admitSpeech } from '../../../src/game/sim/chat/speech';
import type { CalendarResult, GuildEvent } from '../../../src/game/sim/social/socialInfo';
import { plainText } from './guilds';
import type { Hall } from './hall';
import type { Resident } from './resident';

const PAST_EVENTS_KEPT_MS = 60 * DAY_MS;

type Change = (guildId: number) => CalendarResult | null;

/** Null: he has been told already why it came to nothing. */
function keep(hall: Hall, { pid, guildId, rank }: Resident, change: Change): boolean {
  const code = guildId === null ? 'notInGuild' : leadsOrOfficiates(rank) ? change(guildId) : 'notOfficer';
  if (code) hall.ctx.emit({ type: 'calendarResult', pid, code });
  return code === 'created' || code === 'removed';
}

function isBookable({ day, hour, title, note = '' }: Omit<GuildEvent, 'id'>, nowMs: number): boolean {
  const inAYear = new Date(nowMs).setUTCFullYear(new Date(nowMs).getUTCFullYear() + 1);
  if (!isRealDay(day) || day < isoDay(nowMs) || day > isoDay(inAYear)) return false;
  if (hour !== null && !(Number.isInteger(hour) && hour >= 0 && hour < 24)) return false;
  return title !== '' && title.length <= GUILD_LIMITS.eventTitle && note.length <= GUILD_LIMITS.eventNote;
}

export function guildEventCreate(
  hall: Hall,
  asker: Resident,
  day: string,
  hour: number | null,
  title: string,
  note: string,
): boolean {
  return keep(hall, asker, (guildId) => {
    const written = { day, hour, title: plainText(title), note: plainText(note) };
    if (!isBookable(written, hall.now())) return 'badInput';
    const { guilds } = hall.store;
    guilds.forgetEventsBefore(guildId, isoDay(hall.now() - PAST_EVENTS_KEPT_MS));
    const coming = guilds.events(guildId).filter((booked) => booked.day >= isoDay(hall.now()));
    if (coming.length >= GUILD_LIMITS.comingEvents) return 'calendarFull';
    const heading = admitSpeech(hall.ctx, asker.pid, 'guild', written.title);
    const words = heading && written.note && admitSpeech(hall.ctx, asker.pid, 'guild', written.note);
    if (heading === null || words === null) return null;
    const event = { ...written, title: heading, note: words };
    const id = guilds.book(guildId, event, asker.id);
    hall.tellGuild(guildId, { booked: { id, ...event, createdBy: asker.record.name } });
    return 'created';
  });
}

export function guildEventRemove(hall: Hall, asker: Resident, eventId: number): boolean {
  return keep(hall, asker, (guildId) => {
    if (!hall.store.guilds.cancel(guildId, eventId)) return 'eventGone';
    hall.tellGuild(guildId, { cancelled: eventId });
    return 'removed';
  });
}
