// Wrong passwords and codes. They are counted where they come from and for the account that they are about, or whoever
// can call from many places would have as many tries.
import { crowdsOf } from '../../households';
import { saltOf } from '../../store/passwords';
import type { Store } from '../../store/store';
import { Throttle } from '../throttle';

const QUARTER_HOUR_MS = 15 * 60_000;
const DAY_MS = 24 * 60 * 60_000;
const OF_A_HOUSEHOLD = 5; // of each kind in a quarter of an hour, about one account
/** In a day, about one account, from all households in which its owner isn't at home. Of a million codes three are right. */
const OF_ALL = { password: 100, code: 20 };
type Guess = keyof typeof OF_ALL;

export class Guesses {
  private readonly households: Throttle;
  private readonly accounts: Record<Guess, Throttle>;

  constructor(
    private readonly store: Store,
    now: () => number,
  ) {
    this.households = new Throttle(OF_A_HOUSEHOLD, QUARTER_HOUR_MS, now);
    this.accounts = {
      password: new Throttle(OF_ALL.password, DAY_MS, now),
      code: new Throttle(OF_ALL.code, DAY_MS, now),
    };
  }

  /**
   * Counts a wrong one in advance, or guesses sent all at once would all be tried. Answers how to take it back; null when
   * there have been too many.
   */
  begin(guess: Guess, username: string, address: string): (() => void) | null {
    const account = this.store.accounts.byName(username);
    const isHome = account !== undefined && this.store.addresses.isHomeOf(account.id, address);
    // A new password is counted anew, or who has just been given one would stay shut out. It buys nobody further codes.
    const about = guess === 'password' ? `password ${saltOf(account?.passwordHash)}` : guess;
    const crowds = crowdsOf(address, `${username.toLowerCase()} ${about}`);
    // Where the owner has signed in before no stranger can lock him out, be it a neighbour in his network.
    const here = isHome ? crowds.slice(0, 1) : crowds;
    if (this.households.take(here) > 0) return null;
    // But a thief may have signed in there as well, while the password was all that it took.
    const counted = isHome ? guess === 'code' && here : account !== undefined && `${account.id} ${about}`;
    if (counted && this.accounts[guess].take(counted) > 0) return null;
    return () => {
      this.households.giveBack(here);
      if (counted) this.accounts[guess].giveBack(counted);
    };
  }
}
