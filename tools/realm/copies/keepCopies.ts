// While a realm runs: a copy of its data each day, and a word to the keeper when the disk runs short.
import { type ChildProcess, fork } from 'node:child_process';
import { rmSync, statSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { RESERVE_BYTES, type Room } from '../store/room';
import { databasePath } from '../store/store';
import { copiesFolder, copiesOf, dayOf } from './copies';

const MINUTE_MS = 60_000;
/** From one look whether a copy is due to the next. A realm that is soon gone makes none. */
const COPY_LOOK_MS = 10 * MINUTE_MS;
const KEPT_COPIES = 5;
/** Free space that a copy leaves, so that it never takes what players may still use. */
const LEFT_FREE_BYTES = 2 * RESERVE_BYTES;

const inMegabytes = (bytes: number): string => `${Math.ceil(bytes / 1024 / 1024)} MB`;

export interface Copying {
  data: string;
  room: Room;
  now: () => number;
  log: (line: string) => void;
}

function sizeOf(data: string): number {
  const files = [databasePath(data), `${databasePath(data)}-wal`];
  return files.reduce((sum, file) => sum + (statSync(file, { throwIfNoEntry: false })?.size ?? 0), 0);
}

function drop(data: string, day: string): void {
  rmSync(join(copiesFolder(data), day), { recursive: true, force: true });
}

/** Lets old copies go until so much is free, but never the newest. Answers the bytes that are missing all the same. */
export function makeWay({ data, room }: Pick<Copying, 'data' | 'room'>, wanted: number): number {
  const missing = () => wanted - room.freeBytes();
  for (const day of copiesOf(data).slice(0, -1)) {
    if (missing() <= 0) break;
    drop(data, day);
  }
  return Math.max(0, missing());
}

/** Answers how to stop. */
export function keepCopies(options: Copying): () => void {
  const { data, now, log } = options;
  let child: ChildProcess | null = null;
  let isShort = false;
  /** The day on which the keeper has been told that there is none. */
  let missedOn = '';

  function watchRoom(): void {
    const wasShort = isShort;
    isShort = makeWay(options, RESERVE_BYTES) > 0;
    if (isShort === wasShort) return;
    log(
      isShort
        ? `The disk that holds ${data} has less than ${inMegabytes(RESERVE_BYTES)} left. Until there is more, players can add nothing new. Whoever plays is still saved.`
        : 'There is room on the disk again, and players can add to the realm as before.',
    );
  }

  function miss(today: string, why: string): void {
    if (missedOn !== today) log(`There is no copy of today's data. ${why}`);
    missedOn = today;
  }

  function copy(): void {
    const today = dayOf(now());
    if (child || copiesOf(data).includes(today)) return;
    const missing = makeWay(options, sizeOf(data) + LEFT_FREE_BYTES);
    if (missing > 0) {
      miss(today, `It needs ${inMegabytes(missing)} more of free space.`);
      return;
    }
    const order = ['copy', '--data', data];
    child = fork(new URL('../cli.ts', import.meta.url), order, { execArgv: ['--import', 'tsx'] });
    // The worlds go first.
    if (child.pid) setPriority(child.pid, constants.priority.PRIORITY_LOW);
    child.once('error', (error) => miss(today, error.message));
    child.once('close', (code) => {
      child = null;
      if (code === 0) for (const day of copiesOf(data).slice(0, -KEPT_COPIES)) drop(data, day);
      else if (code !== null) miss(today, 'What is above says why.');
    });
  }

  watchRoom();
  const timers = [setInterval(watchRoom, MINUTE_MS), setInterval(copy, COPY_LOOK_MS)];
  return () => {
    for (const timer of timers) clearInterval(timer);
    child?.kill();
  };
}
