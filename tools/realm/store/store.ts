// All that a realm keeps: one SQLite file, and a class for each of its concerns.

import { join } from 'node:path';
import { Accounts } from './accounts';
import { Boards } from './boards';
import { BugReports } from './bugReports';
import { Cards } from './cards';
import { Characters } from './characters';
import { Database } from './database';
import { StoredDueTimes } from './dueTimes';
import { Goods } from './goods';
import { Guilds } from './guilds';
import { migrate } from './migrations';
import { People } from './people';
import { PerfReports } from './perfReports';
import { PlayerReports } from './playerReports';
import { Profiles } from './profiles';
import { SecondFactors } from './secondFactors';
import { Tokens } from './tokens';

export const databasePath = (folder: string): string => join(folder, 'realm.sqlite');

/** `now` is the realm's wall clock, in milliseconds. */
export function openStore(folder: string, now: () => number) {
  const db = new Database(databasePath(folder));
  try {
    // What is committed outlives a killed process. Waiting for the disk as well would hold up a tick at every trade.
    db.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL');
    migrate(db);
  } catch (error) {
    db.close();
    throw error;
  }
  return {
    db,
    accounts: new Accounts(db, now),
    tokens: new Tokens(db, now),
    secondFactors: new SecondFactors(db, now),
    characters: new Characters(db, now),
    people: new People(db),
    guilds: new Guilds(db, now),
    goods: new Goods(db, now),
    profiles: new Profiles(db, now),
    boards: new Boards(db),
    cards: new Cards(db, now),
    bugReports: new BugReports(db, now),
    playerReports: new PlayerReports(db, now),
    perfReports: new PerfReports(db, now),
    dueTimes: new StoredDueTimes(db, now),
  };
}

export type Store = ReturnType<typeof openStore>;
