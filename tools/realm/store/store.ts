// All that a realm keeps: one SQLite file, and a class for each of its concerns.

import { join } from 'node:path';
import { Accounts } from './accounts';
import { Addresses } from './addresses';
import { AdminHistory } from './adminHistory';
import { Boards } from './boards';
import { BugReports } from './bugReports';
import { Cards } from './cards';
import { Characters } from './characters';
import { ChatFilter } from './chatFilter';
import { Database } from './database';
import { DetectionVersions } from './detectionVersions';
import { Directory } from './directory';
import { StoredDueTimes } from './dueTimes';
import { Files } from './files';
import { Goods } from './goods';
import { Guilds } from './guilds';
import { Maps } from './maps';
import { migrate } from './migrations';
import { Observations } from './observations';
import { People } from './people';
import { PerfReports } from './perfReports';
import { PlayerReports } from './playerReports';
import { Profiles } from './profiles';
import { Rewards } from './rewards';
import { Room } from './room';
import { SecondFactors } from './secondFactors';
import { Sorvium } from './sorvium';
import { Standings } from './standing';
import { Tokens } from './tokens';
import { Wallets } from './wallets';

/** A commit may find another connection waiting for a disk that is busy, and must outlast it: the realm stops when one fails. */
const STALLED_DISK_MS = 60_000;

export const databasePath = (folder: string): string => join(folder, 'realm.sqlite');

/** `now` is the realm's wall clock, in milliseconds. */
export function openStore(folder: string, now: () => number) {
  const db = new Database(databasePath(folder), STALLED_DISK_MS);
  try {
    // What is committed outlives a killed process. Waiting for the disk as well would hold up a tick at every trade.
    db.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL');
    // `Checkpoints` alone carries the log over, and goes by the length of its file.
    db.exec('PRAGMA wal_autocheckpoint = 0; PRAGMA journal_size_limit = 0');
    migrate(db, folder);
  } catch (error) {
    db.close();
    throw error;
  }
  const sorvium = new Sorvium(db, now);
  const addresses = new Addresses(db, now);
  const guilds = new Guilds(db, now);
  const room = new Room(db, folder, now, addresses);
  return {
    db,
    files: new Files(db, folder, room),
    room,
    accounts: new Accounts(db, now, sorvium, room),
    tokens: new Tokens(db, now),
    secondFactors: new SecondFactors(db, now),
    characters: new Characters(db, now, room),
    people: new People(db),
    guilds,
    goods: new Goods(db, now, room, guilds),
    profiles: new Profiles(db, now),
    boards: new Boards(db),
    cards: new Cards(db, now, room),
    bugReports: new BugReports(db, now, room),
    playerReports: new PlayerReports(db, now, room),
    perfReports: new PerfReports(db, now, room),
    dueTimes: new StoredDueTimes(db, now),
    sorvium,
    wallets: new Wallets(db, now),
    rewards: new Rewards(db, now),
    standings: new Standings(db),
    adminHistory: new AdminHistory(db, now),
    addresses,
    chatFilter: new ChatFilter(db, now, room),
    directory: new Directory(db),
    maps: new Maps(db, now, room),
    observations: new Observations(db, now, room),
    detectionVersions: new DetectionVersions(db, now),
  };
}

export type Store = ReturnType<typeof openStore>;
