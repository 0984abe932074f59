import type { Brands } from '../admin/brands';
import type { Detective } from '../admin/detective';
import type { TickMeter } from '../admin/tickMeter';
import type { Usage } from '../admin/usage';
import type { Warden } from '../admin/warden';
import type { BodyDesk } from '../bodies/bodyDesk';
import type { Mail } from '../mail';
import type { Holdings } from '../money/holdings';
import type { Till } from '../money/till';
import type { Realms } from '../realms';
import type { DailyRewards } from '../rewards/dailyRewards';
import type { RealmSettings } from '../settings';
import type { CardStandIn } from '../standIns/card';
import type { ChainStandIn } from '../standIns/chain';
import type { CommunityServerStandIn } from '../standIns/communityServer';
import type { Store } from '../store/store';
import type { OpenPages } from './openPages';
import type { Guesses } from './signingIn/guesses';

/** What a route may use. */
export interface Services {
  settings: RealmSettings;
  store: Store;
  realms: Realms;
  mail: Mail;
  openPages: OpenPages;
  holdings: Holdings;
  dailyRewards: DailyRewards;
  /** Null without stand-ins: nothing is sold, and none of the routes that look here exists. */
  money: { till: Till; card: CardStandIn; chain: ChainStandIn } | null;
  /** Null without stand-ins: what is announced stays in the game. */
  communityServer: CommunityServerStandIn | null;
  warden: Warden;
  brands: Brands;
  detective: Detective;
  tickMeter: TickMeter;
  usage: Usage;
  guesses: Guesses;
  bodies: BodyDesk;
  /** The realm's wall clock, in milliseconds. */
  now(): number;
  /** A path as a link for a letter. Never made from a request's headers, which are the sender's to choose. */
  link(path: string): string;
  log(line: string): void;
}
