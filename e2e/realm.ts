import type { RealmOptions } from '../tools/realm/startRealm';
import { type TestRealm, testRealm } from '../tools/realm/testRealm';

/**
 * The built game behind a realm with data of its own, ticking by the real clock: for a story that restarts it, reads
 * its mail, or begins with characters of its choice. `GAME_DIST` names another build than `dist`.
 */
export function ownRealm(options: RealmOptions = {}): Promise<TestRealm> {
  return testRealm({ site: process.env.GAME_DIST ?? 'dist', byHand: false, standIns: true, ...options });
}
