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
  /** The longest stretch first: whoever has used up a day isn't told to wait for a minute. */
  private readonly routes = new Map<Bounded, Throttle[]>();

  constructor(private readonly now: () => number) {
    this.households = new Throttle(HOUSEHOLD_CALLS_A_MINUTE, MINUTE_MS, now);
  }

  /** Whatever he wants, and whoever he says he is. */
  admitCaller(address: string): void {
    this.count([this.households], crowdsOf(address));
  }

  /** `accountId` is undefined on a route that is open to anybody. */
  admitCall(route: Bounded, address: string, accountId: number | undefined): void {
    let throttles = this.routes.get(route);
    if (!throttles) {
      const open = OPEN_CALLS_A_MINUTE[route.method === 'GET' ? 'toRead' : 'toWrite'];
      const usual = accountId === undefined ? open : ACCOUNT_CALLS_A_MINUTE;
      const limits = [
        [route.dailyLimit, 24 * 60],
        [route.hourlyLimit, 60],
        [route.ownLimit ?? usual, 1],
      ] as const;
      throttles = limits.flatMap(([most, minutes]) => (most ? new Throttle(most, minutes * MINUTE_MS, this.now) : []));
      this.routes.set(route, throttles);
    }
    this.count(throttles, accountId === undefined ? crowdsOf(address) : `account ${accountId}`);
  }

  /** What one of them refuses uses up none of the others. */
  private count(throttles: readonly Throttle[], caller: string | readonly Crowd[]): void {
    for (const [index, throttle] of throttles.entries()) {
      const waitMs = throttle.take(caller);
      if (waitMs === 0) continue;
      for (const counted of throttles.slice(0, index)) counted.giveBack(caller);
      throw rateLimited(waitMs);
    }
  }
}
