// How often anybody may call. Each route is counted by itself, so that calls of one never use up those of another.
import { type Crowd, crowdsOf } from '../households';
import { type RouteOptions, rateLimited } from './route';
import { Throttle } from './throttle';

const MINUTE_MS = 60_000;
/** Of one route, unless its row says otherwise. */
const ACCOUNT_CALLS_A_MINUTE = 120;
const OPEN_CALLS_A_MINUTE = { toRead: 300, toWrite: 20 };
/** Of all routes together, from one household. A page makes some thirty until it is in the world, and then three. */
const HOUSEHOLD_CALLS_A_MINUTE = 1200;

type Bounded = Pick<RouteOptions, 'ownLimit' | 'hourlyLimit' | 'dailyLimit'> & { method: string };

export class Bounds {
  private readonly households: Throttle;
  private readonly routes = new Map<Bounded, Throttle>();

  constructor(private readonly now: () => number) {
    this.households = new Throttle(HOUSEHOLD_CALLS_A_MINUTE, MINUTE_MS, now);
  }

  /** Whatever he wants, and whoever he says he is. */
  admitCaller(address: string): void {
    this.count(this.households, crowdsOf(address));
  }

  /** `accountId` is undefined on a route that is open to anybody. */
  admitCall(route: Bounded, address: string, accountId: number | undefined): void {
    let throttle = this.routes.get(route);
    if (!throttle) {
      const open = OPEN_CALLS_A_MINUTE[route.method === 'GET' ? 'toRead' : 'toWrite'];
      const usual = accountId === undefined ? open : ACCOUNT_CALLS_A_MINUTE;
      const { ownLimit = usual, hourlyLimit, dailyLimit } = route;
      const minutes = dailyLimit ? 24 * 60 : hourlyLimit ? 60 : 1;
      throttle = new Throttle(dailyLimit ?? hourlyLimit ?? ownLimit, minutes * MINUTE_MS, this.now);
      this.routes.set(route, throttle);
    }
    this.count(throttle, accountId === undefined ? crowdsOf(address) : `account ${accountId}`);
  }

  private count(throttle: Throttle, caller: string | readonly Crowd[]): void {
    const waitMs = throttle.take(caller);
    if (waitMs > 0) throw rateLimited(waitMs);
  }
}
