// Where we stand: `npm run bench`, or one group of it: `npm run bench rules`. Every figure has its reference from the same run.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { serveGame } from '../../e2e/site';
import { type EntryCost, measureEntry, measureScenes } from './frames';
import { measureGroundChunk } from './groundChunks';
import { formatTable, missesAim, type Row } from './table';
import { measureBuiltinWorld, measureCrowd, measureEmptyWorld, measureMemory } from './worldTicks';

const LAST_ENTRY = '.cache/bench-entry.json';
/** How much worse than the last run an entry may be before it is called out; times wobble more than bytes. */
const SLIP = { bytes: 1.05, time: 1.3 };

const row = (what: string, value: number, unit: string, reference: number, against: string, aim?: number): Row => ({
  what,
  value,
  unit,
  reference,
  against,
  aim,
});

function rules(): Row[] {
  const tick = (what: string, ms: number, aim?: number) =>
    row(`world tick, ${what}`, ms, 'ms', 50, 'ms a tick may take', aim);
  const memory = measureMemory();
  const ground = measureGroundChunk();
  return [
    tick('empty world', measureEmptyWorld().mean),
    tick('built-in world, one player', measureBuiltinWorld().mean, 0.02),
    tick('200 players, 1,000 creatures', measureCrowd().mean, 0.3),
    row('memory after 100,000 ticks', memory.afterMb, 'MB', memory.beforeMb, 'MB before', 1.1),
    row('ground chunk', ground.chunkMs, 'ms', ground.heightsMs, 'ms for its bare heights', 2),
  ];
}

async function frames(): Promise<Row[]> {
  const { bare, town, fight } = await measureScenes();
  return [
    row('bare frame, outside the render call', bare.outside, 'ms', bare.renderCall, 'ms in it'),
    row('town frame, outside the render call', town.outside, 'ms', town.renderCall, 'ms in it', 1),
    row('  the same', town.outside, 'ms', 3, 'ms budget', 1),
    row('  colour pass', town.calls, 'draw calls', 350, 'budget', 1),
    row('  colour pass', town.triangles, 'triangles', 600_000, 'budget', 1),
    row('  shadows', town.shadowCalls, 'draw calls', 350, 'budget', 1),
    row('  shadows', town.shadowTriangles, 'triangles', 600_000, 'budget', 1),
    row('fight of 60, outside the render call', fight.outside, 'ms', 6, 'ms budget', 1),
    row('  characters', fight.characters, 'ms', 2, 'ms budget', 1),
    row('  HUD', fight.hud, 'ms', 1.5, 'ms budget', 1),
  ];
}

async function entry(): Promise<Row[]> {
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

const groups: Record<string, () => Row[] | Promise<Row[]>> = { rules, frames, entry };
const asked = Object.keys(groups).filter((name) => process.argv.length === 2 || process.argv.includes(name));
const stop = asked.some((name) => name !== 'rules') ? await serveGame({ rebuild: true }) : null;
const rows: Row[] = [];
try {
  for (const name of asked) rows.push(...(await groups[name]()));
} finally {
  await stop?.();
}
console.log(formatTable(rows));
process.exitCode = rows.some(missesAim) ? 1 : 0;
