// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest';
import type { GuildEvent } from '../../../game/sim/social/socialInfo';
import { find, MARKUP, openOver, textsOf } from '../testHud';
import { GuildCalendarWindow } from './calendarWindow';
import { calendarMonthGrid, typedHour } from './monthGrid';

const TODAY = '2028-02-29';
const field = (name: string) => find<HTMLInputElement>(`#cal-ev-${name}`);

function openCalendar(events: GuildEvent[], time = '23:30') {
  vi.useFakeTimers({ now: Date.parse(`${TODAY}T${time}Z`), toFake: ['Date'] });
  const world = { socialInfo: { guild: { rank: 'officer', events } }, guildEventCreate: vi.fn() };
  return { world, window: openOver(GuildCalendarWindow, world) };
}

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

it('lays a month out from Monday on, with its realm days', () => {
  const starts = (year: number, month: number) => calendarMonthGrid(year, month, TODAY, []).cells[0].iso;
  expect([starts(2028, 4), starts(2028, 9)]).toEqual(['2028-05-01', '2028-09-25']);
  const { cells } = calendarMonthGrid(2028, 2, TODAY, []);
  expect(cells.slice(0, 3)).toMatchObject([
    { isPast: true },
    { day: 29, isPast: false, isToday: true, inMonth: false },
    { inMonth: true, systemIds: ['raidCall', 'expedition'] },
  ]);
  expect(['', '24', '-3', '7.9', 'x'].map(typedHour)).toEqual([null, 23, 0, 7, 0]);
});

it.each([
  ['Pacific/Honolulu', '00:30'],
  ['Pacific/Tongatapu', '23:30'],
])('shows the same day and hours in %s, and markup as text', (zone, time) => {
  vi.stubEnv('TZ', zone);
  expect(new Date().getTimezoneOffset()).not.toBe(0);
  const event = { day: TODAY, title: MARKUP, note: MARKUP };
  openCalendar(
    [
      { ...event, id: 1, hour: 0 },
      { ...event, id: 2, hour: null },
    ],
    time,
  );
  expect(textsOf('.cal-month-title, .cal-weekday:first-child, .today .cal-daynum, .cal-day-title')).toEqual([
    'February 2028',
    'Mon',
    '29',
    'Tuesday, February 29, 2028',
  ]);
  expect(textsOf('.cal-event-when').map((when) => when.replace(/\s/, ' '))).toEqual(['All day', '12:00 AM']);
  expect([textsOf('.cal-event-note'), find('img')]).toEqual([[MARKUP, MARKUP], null]);
});

it("keeps the form over a refusal and another officer's booking, and empties all but the hour at its own", () => {
  const { world, window } = openCalendar([]);
  const typed = () => ['title', 'note', 'hour'].map((name) => field(name).value);
  [field('title').value, field('note').value, field('hour').value] = ['Crypt', 'Water', '20'];
  field('note').focus();
  find('#cal-ev-add').click();
  expect(world.guildEventCreate).toHaveBeenCalledWith(TODAY, 20, 'Crypt', 'Water');

  window.onCalendarResult('calendarFull');
  world.socialInfo.guild.events = [{ id: 1, day: TODAY, hour: 1, title: 'Theirs' }];
  window.refreshIfChanged();
  expect([textsOf('.cal-event b'), typed()]).toEqual([['Theirs'], ['Crypt', 'Water', '20']]);
  expect(document.activeElement).toBe(field('note'));
  window.onCalendarResult('created');
  expect(typed()).toEqual(['', '', '20']);
  find('[data-cal-day="2028-02-28"]').click();
  expect(field('title')).toBeNull();
});
