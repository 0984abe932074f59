// The bank slots that an account has earned for each of its characters outside of the game.
import type { BankBonusSource } from '../../../src/game/sim/world/playerRecord';
import type { Store } from './store';

const SLOTS_EACH = 2;
const COUNTED_RECRUITS = 5;

/** `offersDiscord`: this realm lets an account be linked to one there. What it doesn't offer isn't listed. */
export function bankBonusOf(
  { accounts, profiles, cards, wallets }: Pick<Store, 'accounts' | 'profiles' | 'cards' | 'wallets'>,
  accountId: number,
  offersDiscord: boolean,
): BankBonusSource[] {
  const once = (id: string, earned: boolean) => ({ id, slots: earned ? SLOTS_EACH : 0, maxSlots: SLOTS_EACH });
  const count = Math.min(cards.recruitsOf(accountId), COUNTED_RECRUITS);
  const recruits = { slots: count * SLOTS_EACH, maxSlots: COUNTED_RECRUITS * SLOTS_EACH, count, cap: COUNTED_RECRUITS };
  return [
    once('email', accounts.hasConfirmedEmail(accountId)),
    ...(offersDiscord ? [once('discord', profiles.of(accountId).discordName !== null)] : []),
    once('wallet', wallets.linkedTo(accountId) !== null),
    { id: 'referrals', ...recruits },
  ];
}
