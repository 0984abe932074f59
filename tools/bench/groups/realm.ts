/*
 * Puts the realm under several loads and lists its ticks, traffic, memory and slowest answers
 * beside what each may take. The measurements await one another, so that no two of them compete
 * for the machine. The three scenes share `rowsOf`, and the vale's load supplies further rows for
 * its start, its sign-ins and its clients.
 */
import { measureBoards } from '../realmBoards';
import { measureConsole } from '../realmConsole';
import { measureComingAndGoing, measureRealm, type RealmLoad, scenes } from '../realmLoad';
import { measureStrangers } from '../realmStrangers';
import { type Row, row } from '../table';

/**
 * Spread into `row` as the reference and its unit, so both stay together.
 */
const TICK = [50, 'ms a tick may take'] as const;

function rowsOf(who: string, load: RealmLoad, medianMs: number, kilobytesASecond: number): Row[] {
  // The aim is a share of the 50 ms: an allowed median of 15 ms becomes 0.3.
  return [
    row(`realm tick, ${who}`, load.median, 'ms', ...TICK, medianMs / 50),
    row('  with all input and commands, mean', load.busy, 'ms', ...TICK),
    row('  down, each client', load.kilobytesASecond, 'kB/s', kilobytesASecond, 'kB/s allowed', 1),
  ];
}

export async function measure(): Promise<Row[]> {
  const memory = await measureComingAndGoing();
  const friends = await measureRealm(scenes.friends);
  const vale = await measureRealm(scenes.vale);
  const crowd = await measureRealm(scenes.crowd);
  const boards = Object.entries(await measureBoards());
  // Just the first pair is read, so the order of that list matters, and an empty one would throw
  // here. The same goes for the strangers below.
  const [[page, heldMs]] = await measureConsole();
  const [[request, strangerMs]] = await measureStrangers();
  return [
    ...rowsOf('5 hunting together', friends, 3, 10),
    ...rowsOf("180 in parties over the vale's camps, 20 at its market", vale, 15, 40),
    row('  longer start for 20,000 letters, 2,400 listings', vale.stockedStart, 'ms', 2000, 'ms allowed', 1),
    row('  99 % of ticks, while 10 sign in', vale.p99, 'ms', ...TICK, 1),
    row('  a client parses and applies, 95 %', vale.parseAndApplyP95, 'ms', 1, 'ms allowed', 1),
    ...rowsOf('200 players, 1,000 creatures', crowd, 35, 150),
    row('realm memory after 2,000 entries', memory.afterMb, 'MB', memory.beforeMb, 'MB before', 1.1),
    ...boards.map(([board, ms]) => row(`${board} board of 10,000, slowest page`, ms, 'ms', 10, 'ms allowed', 1)),
    row(`the console's slowest request, ${page}`, heldMs, 'ms', 25, 'ms allowed', 1),
    row(`a stranger's worst request, ${request}`, strangerMs, 'ms', 25, 'ms allowed', 1),
  ];
}
