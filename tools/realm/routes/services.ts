import type { Mail } from '../mail';
import type { RealmSettings } from '../settings';
import type { Store } from '../store/store';
import type { LiveRealm } from '../wire/liveRealm';
import type { Presence } from './presence';
import type { Throttle } from './throttle';

/** What a route may use. */
export interface Services {
  settings: RealmSettings;
  store: Store;
  live: LiveRealm;
  mail: Mail;
  presence: Presence;
  /** Wrong passwords and codes, by account and address. */
  failures: Throttle;
  /** Published cards, by account. The world stands still while one is written. */
  uploads: Throttle;
  /** The realm's wall clock, in milliseconds. */
  now(): number;
  /** A path as a link for a letter. Never made from a request's headers, which are the sender's to choose. */
  link(path: string): string;
  log(line: string): void;
}
