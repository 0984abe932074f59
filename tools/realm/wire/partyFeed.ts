// A party's view is built and written once for all its members, five times a second.
import { partyNews } from '../../../src/game/session/partyWire';
import { type PartyRecord, partyOf } from '../../../src/game/sim/groups/party';
import { buildPartyView, type PartyInfoView } from '../../../src/game/sim/groups/partyView';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { Stream } from './snapshots';

const PARTY_NEWS_TICKS = 4;

interface Edition {
  tick: number;
  /** When it was last known to be good enough: one look is enough for all members. */
  seenAtTick: number;
  view: PartyInfoView;
  /** The JSON of what has changed since the edition before, or an empty text. */
  news: string;
}

function hasMembersOf({ members }: PartyInfoView, party: PartyRecord): boolean {
  return members.length === party.members.length && members.every(({ pid }, place) => pid === party.members[place]);
}

export class PartyFeed {
  private readonly editions = new WeakMap<PartyRecord, Edition>();

  constructor(private readonly ctx: WorldContext) {}

  /** In every tick, for every stream. */
  tell(stream: Stream): void {
    const party = partyOf(this.ctx, stream.viewer.pid);
    const followed = stream.party;
    stream.party = party;
    if (!party) {
      if (followed) stream.parts.party = 'null';
      return;
    }
    const { tick, view, news } = this.editionOf(party);
    if (party !== followed) stream.parts.party = JSON.stringify(partyNews(view, null));
    else if (tick === this.ctx.tickCount) stream.parts.party = news;
  }

  private editionOf(party: PartyRecord): Edition {
    const { tickCount } = this.ctx;
    const last = this.editions.get(party);
    if (last?.seenAtTick === tickCount) return last;
    // Who comes or goes is news at once: a newcomer must not be shown a party without himself.
    if (last && tickCount - last.tick < PARTY_NEWS_TICKS && hasMembersOf(last.view, party)) {
      last.seenAtTick = tickCount;
      return last;
    }
    const view = buildPartyView(this.ctx, party);
    const news = partyNews(view, last?.view ?? null);
    const edition = { tick: tickCount, seenAtTick: tickCount, view, news: news ? JSON.stringify(news) : '' };
    this.editions.set(party, edition);
    return edition;
  }
}
