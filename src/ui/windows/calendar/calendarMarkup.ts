import '../../../game/language/en/socialWindows';
import { GUILD_LIMITS, type GuildRank, leadsOrOfficiates } from '../../../game/content/community/guilds';
import type { RealmDayId } from '../../../game/content/community/realmDays';
import { escapeHtml, formatDate, textHtml } from '../../../game/language/format';
import type { TextKey } from '../../../game/language/translate';
import type { GuildEvent } from '../../../game/sim/social/socialInfo';
import { uiIconHtml } from '../../kit/uiIcons';
import type { DayCell } from './monthGrid';

const utc = (date: number | string, options: Intl.DateTimeFormatOptions) =>
  formatDate(new Date(date), { ...options, timeZone: 'UTC' });
const dot = (kind: 'system' | 'guild') => `<i class="cal-dot ${kind}"></i>`;

function cellHtml({ iso, day, inMonth, isToday, systemIds, guildEvents }: DayCell, selected: boolean): string {
  const classes = ['cal-cell', !inMonth && 'out', isToday && 'today', selected && 'sel'].filter(Boolean).join(' ');
  const label = textHtml('hudChrome.calendar.dayAria', {
    date: utc(iso, { dateStyle: 'long' }),
    count: systemIds.length + guildEvents.length,
  });
  return `<div role="gridcell"><button type="button" class="${classes}" data-cal-day="${iso}" data-cell data-focus-key="${iso}" aria-pressed="${selected}"
    aria-label="${label}"><span class="cal-daynum">${day}</span>
    <span class="cal-marks">${systemIds.length > 0 ? dot('system') : ''}${guildEvents.length > 0 ? dot('guild') : ''}</span></button></div>`;
}

export function monthHtml(
  { year, month, cells }: { year: number; month: number; cells: DayCell[] },
  selectedIso: string,
): string {
  const arrow = (step: number, icon: 'prev' | 'next') =>
    `<button type="button" class="x-btn" data-cal-nav="${step}" data-focus-key="${icon}"
      aria-label="${textHtml(`hudChrome.calendar.${icon}Month`)}">${uiIconHtml(icon)}</button>`;
  const weekdays = cells
    .slice(0, 7)
    .map(
      ({ iso }) => `<span class="cal-weekday" role="columnheader">${escapeHtml(utc(iso, { weekday: 'short' }))}</span>`,
    );
  const days = cells.map((cell) => cellHtml(cell, cell.iso === selectedIso));
  const rows = [weekdays, ...Array.from({ length: days.length / 7 }, (_, week) => days.slice(7 * week, 7 * week + 7))];
  return `<div class="cal-month" data-scroll>
    <div class="cal-nav">${arrow(-1, 'prev')}
      <span class="cal-month-title">${escapeHtml(utc(Date.UTC(year, month), { month: 'long', year: 'numeric' }))}</span>${arrow(1, 'next')}</div>
    <div class="cal-grid" role="grid">${rows.map((row) => `<div role="row">${row.join('')}</div>`).join('')}</div>
    <div class="cal-legend muted"><span>${dot('system')} ${textHtml('hudChrome.calendar.legendRealm')}</span>
      <span>${dot('guild')} ${textHtml('hudChrome.calendar.legendGuild')}</span><span>${textHtml('hudChrome.calendar.legendUtc')}</span></div>
  </div>`;
}

function realmDayHtml(id: RealmDayId): string {
  return `<div class="cal-event system">${dot('system')}<div><b>${textHtml(`hudChrome.calendar.days.${id}.title`)}</b>
    <div class="cal-event-note">${textHtml(`hudChrome.calendar.days.${id}.note`)}</div></div></div>`;
}

function guildEventHtml({ id, hour, title, note, createdBy }: GuildEvent, mayEdit: boolean): string {
  const when =
    hour === null
      ? textHtml('hudChrome.calendar.allDay')
      : escapeHtml(utc(Date.UTC(1970, 0, 1, hour), { hour: 'numeric', minute: '2-digit' }));
  const remove = `<button type="button" class="x-btn cal-event-del" data-cal-del="${id}" data-focus-key="delete:${id}"
    aria-label="${textHtml('hudChrome.calendar.deleteAria', { title })}">${uiIconHtml('trash')}</button>`;
  return `<div class="cal-event guild" data-cal-event="${id}">${dot('guild')}<div>
    <b>${escapeHtml(title)}</b> <span class="cal-event-when">${when}</span>
    ${note ? `<div class="cal-event-note">${escapeHtml(note)}</div>` : ''}
    ${createdBy ? `<div class="cal-event-by">${textHtml('hudChrome.calendar.bookedBy', { name: createdBy })}</div>` : ''}
    </div>${mayEdit ? remove : ''}</div>`;
}

function formHtml(): string {
  const field = (name: string, label: TextKey, limits: string, placeholder = label) =>
    `<input id="cal-ev-${name}" class="field" data-focus-key="${name}" ${limits} autocomplete="off"
      aria-label="${textHtml(label)}" placeholder="${textHtml(placeholder)}">`;
  return `<div class="cal-form"><h3 class="section">${textHtml('hudChrome.calendar.bookTitle')}</h3>
    ${field('title', 'hudChrome.calendar.titlePlaceholder', `maxlength="${GUILD_LIMITS.eventTitle}"`)}
    ${field('note', 'hudChrome.calendar.notePlaceholder', `maxlength="${GUILD_LIMITS.eventNote}"`)}
    <div><label for="cal-ev-hour" class="muted">${textHtml('hudChrome.calendar.hourLabel')}</label>
      ${field('hour', 'hudChrome.calendar.hourLabel', 'type="number" min="0" max="23"', 'hudChrome.calendar.hourAllDay')}
      <button type="button" id="cal-ev-add" class="btn btn-primary" data-focus-key="add">${textHtml('hudChrome.calendar.addButton')}</button></div>
  </div>`;
}

/** Without a rank: he is in no guild. */
export function dayPaneHtml({ iso, isPast, systemIds, guildEvents }: DayCell, rank: GuildRank | undefined): string {
  const mayEdit = rank !== undefined && leadsOrOfficiates(rank);
  const entries = [...systemIds.map(realmDayHtml), ...guildEvents.map((event) => guildEventHtml(event, mayEdit))];
  return `<h3 class="cal-day-title">${escapeHtml(utc(iso, { dateStyle: 'full' }))}</h3>
    <div class="cal-events" data-scroll>${entries.join('') || `<p class="cal-empty">${textHtml('hudChrome.calendar.noEvents')}</p>`}</div>
    ${mayEdit && !isPast ? formHtml() : ''}${rank ? '' : `<p class="cal-empty cal-form">${textHtml('hudChrome.calendar.guildOnlyNote')}</p>`}`;
}
