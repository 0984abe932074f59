// Store, holdings and daily contest, joined, with what they do by themselves every second.
import { DailyRewards } from '../rewards/dailyRewards';
import type { Services } from '../routes/services';
import { CardStandIn } from '../standIns/card';
import { ChainStandIn } from '../standIns/chain';
import { Holdings } from './holdings';
import type { CardProvider, Chain } from './outside';
import { Till } from './till';

const BEAT_MS = 1000;

export type Books = Pick<Services, 'holdings' | 'dailyRewards' | 'money'> & {
  /** Takes in what outside services have to tell, and closes the day that is over. Never fails. */
  beat(): Promise<void>;
};

/** The same service, with word of each call. */
function heard<Service extends object>(service: Service, onCall: () => void): Service {
  return new Proxy(service, {
    get(target, name) {
      const member: unknown = Reflect.get(target, name);
      if (typeof member !== 'function') return member;
      return (...given: unknown[]) => {
        onCall();
        return member.apply(target, given);
      };
    },
  });
}

export function openBooks({ settings, store, realms, usage, now, log }: Omit<Services, keyof Books>): Books {
  const card = new CardStandIn(store.db, now);
  const chain = settings.standIns ? new ChainStandIn(store.db, now) : null;
  const askedChain = chain && heard<Chain>(chain, () => usage.note('wallet'));
  const askedCard = heard<CardProvider>(card, () => usage.note('sorvium'));
  const holdings = new Holdings(askedChain, now);
  const dailyRewards = new DailyRewards({ store, chain: askedChain, holdings, now, log });
  const onSkinOwned = (accountId: number) => realms.refreshAccount(accountId);
  const onPaid = (accountId: number) => refreshHolding({ store, realms, holdings }, accountId, true);
  const till = askedChain && new Till({ store, card: askedCard, chain: askedChain, now, onSkinOwned, onPaid });

  async function beat(): Promise<void> {
    try {
      if (till) {
        card.tellPayments((id, usdCents) => till.cardPaid(id, usdCents));
        await till.lookForPayments();
      }
      dailyRewards.closeDays();
    } catch (error) {
      log(`The store's books: ${error}`);
    }
  }
  return { holdings, dailyRewards, money: chain && till && { till, card, chain }, beat };
}

/** At once, and every second until the answer is called, which waits for the last beat. */
export function keepBeating(beat: () => Promise<void>): () => Promise<void> {
  let last = Promise.resolve();
  let isBusy = false;
  const next = () => {
    if (isBusy) return;
    isBusy = true;
    last = beat().finally(() => {
      isBusy = false;
    });
  };
  next();
  const timer = setInterval(next, BEAT_MS);
  return () => {
    clearInterval(timer);
    return last;
  };
}

/** Reads what the account's wallet holds, for the badge that others see. */
export async function refreshHolding(
  { store, realms, holdings }: Pick<Services, 'store' | 'realms' | 'holdings'>,
  accountId: number,
  fresh = false,
): Promise<void> {
  const address = store.wallets.linkedTo(accountId);
  const balance = address && (await holdings.qelOf(address, fresh));
  const holderBalance = balance || 0;
  if (store.profiles.of(accountId).holderBalance === holderBalance) return;
  store.profiles.change(accountId, { holderBalance });
  realms.restyle(accountId);
}
