/*
 * Measures what it takes to get into the game, in time, traffic and compiled programs, and sets it
 * against fixed budgets. Entry figures are also compared with those of the last run, kept in a
 * JSON file in the cache folder. Visits are made over a poor line and the usual one, and are
 * compared with an earlier build if one is named.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { type EntryCost, measureEntry } from '../frames';
import type { LineSpeed } from '../shapedLine';
import { type Row, row } from '../table';
import { measureVisits, USUAL_LINE, type Visit } from '../visits';

const LAST_ENTRY = '.cache/bench-entry.json';
/** How much worse than the last run an entry may be before it is called out; times wobble more than bytes. */
const SLIP = { bytes: 1.05, time: 1.3 };

const POOR_LINE: LineSpeed = { megabits: 5, delay: 100 };
/**
 * The order counts: the nth entry is matched with the nth visit that measureVisits returns.
 */
const MOST = {
  'first visit': { requests: 110, megabytes: 8 },
  'second visit': { requests: 15, megabytes: 0.1 },
};

/** `GAME_BEFORE` names the folder of an earlier build, which is visited in turn with this one. */
async function compareVisits(line: LineSpeed): Promise<Row[]> {
  const before = process.env.GAME_BEFORE ? await measureVisits(process.env.GAME_BEFORE, line) : undefined;
  const now = await measureVisits(process.env.GAME_DIST ?? 'dist', line);
  const rows = Object.entries(MOST).flatMap(([name, most], nth) => {
    const [visit, visitBefore] = [now.visits[nth], before?.visits[nth]];
    // With no earlier build the value is compared with itself, so the row shows no change.
    const compared = (what: keyof Visit, unit: string) =>
      row(`  ${what}`, visit[what], unit, visitBefore?.[what] ?? visit[what], `${unit} before`);
    return [
      row(`${name}, ${line.megabits} Mbit/s`, visit.requests, 'requests', most.requests, 'budget', 1),
      row('  what travels until the first step', visit.megabytes, 'MB', most.megabytes, 'MB budget', 1),
      compared('seconds', 's'),
      ...(before ? [compared('requests', ''), compared('megabytes', 'MB')] : []),
    ];
  });
  // Compared by identity, so the caller must pass USUAL_LINE itself; a copy with equal figures
  // would lose the last row.
  if (line !== USUAL_LINE) return rows;
  const { secondsToFarLand } = now;
  const then = before ?? now;
  return [
    ...rows,
    row('  from there until all land in sight is built', secondsToFarLand, 's', then.secondsToFarLand, 's before'),
  ];
}

export async function measure(): Promise<Row[]> {
  const now = await measureEntry();
  // Read before the file is overwritten below, or each run would be compared with itself. Only the
  // first run is, having no file yet.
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
    // The usual one last: the row of its first minutes comes next.
    ...(await Promise.all([POOR_LINE, USUAL_LINE].map(compareVisits))).flat(),
  ];
}
