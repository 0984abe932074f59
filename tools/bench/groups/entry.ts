import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { type EntryCost, measureEntry } from '../frames';
import { type Row, row } from '../table';

const LAST_ENTRY = '.cache/bench-entry.json';
/** How much worse than the last run an entry may be before it is called out; times wobble more than bytes. */
const SLIP = { bytes: 1.05, time: 1.3 };

export const needsPage = true;

export async function measure(): Promise<Row[]> {
  const now = await measureEntry();
  const last: EntryCost = existsSync(LAST_ENTRY) ? JSON.parse(readFileSync(LAST_ENTRY, 'utf8')) : now;
  mkdirSync('.cache', { recursive: true });
  writeFileSync(LAST_ENTRY, JSON.stringify(now));
  return [
    row('start page', now.startPageMb, 'MB', last.startPageMb, 'MB last run', SLIP.bytes),
    row('start page and first zone', now.firstZoneMb, 'MB', last.firstZoneMb, 'MB last run', SLIP.bytes),
    row('  the same', now.firstZoneMb, 'MB', 25, 'MB budget', 1),
    row(
      'opening the page to the first step',
      now.secondsToFirstStep,
      's',
      last.secondsToFirstStep,
      's last run',
      SLIP.time,
    ),
    row('  the same', now.secondsToFirstStep, 's', 10, 's budget', 1),
    row('  compiled for it', now.programs, 'programs', 50, 'budget', 1),
  ];
}
