// Stands between who speaks and who listens: the muted, the too eager, and words that nobody is to read.
import type { Id } from '../../../src/game/content/shared/constants';
import { chatMessages } from '../../../src/game/sim/chat/messages';
import { groupMemberIds } from '../../../src/game/sim/groups/party';
import { refuse } from '../../../src/game/sim/world/replies';
import type { ChatChannel } from '../../../src/game/sim/world/worldEvent';
import { crowdsOf } from '../households';
import { Allowance, Throttle } from '../routes/throttle';
import type { Store } from '../store/store';
import type { LiveRealm } from '../wire/liveRealm';
import { createFinder } from './wordFilter';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
/** By how often his lines have been stopped, this time included. */
const STRIKE_MUTES_MS = [0, 10 * MINUTE_MS, HOUR_MS, 24 * HOUR_MS];

/** Of all characters of a household, where strangers hear them. Twenty friends can each greet, and wave, at the same moment. */
const HOUSEHOLD_LINES = { atOnce: 40, aSecond: 8 };
const HEARD_BY_STRANGERS: Record<Exclude<ChatChannel, 'whisper'>, boolean> = {
  say: true,
  yell: true,
  emote: true,
  general: true,
  world: true,
  lfg: true,
  realm: true,
  battleground: true,
  party: false,
  guild: false,
  officer: false,
};

/** Rounded up, so that who comes back then may speak. */
export function timeLeft(ms: number): string {
  const minutes = Math.ceil(ms / MINUTE_MS);
  if (minutes < 120) return minutes === 1 ? '1 minute' : `${minutes} minutes`;
  return minutes < 48 * 60 ? `${Math.ceil(minutes / 60)} hours` : `${Math.ceil(minutes / 1440)} days`;
}

interface WardenOptions {
  store: Store;
  now: () => number;
}

export class Warden {
  private findMasked = createFinder([]);
  private findStopped = createFinder([]);
  /** Of accounts with a limit of their own, by that limit. */
  private readonly general = new Map<number, { limit: string; lines: Throttle }>();
  private readonly households: Allowance;

  constructor(private readonly options: WardenOptions) {
    this.households = new Allowance(HOUSEHOLD_LINES.atOnce, HOUSEHOLD_LINES.aSecond, options.now);
    this.readWords();
  }

  /** After a change of the lists. */
  readWords(): void {
    const words = this.options.store.chatFilter.words();
    const of = (wanted: string) => words.filter(({ list }) => list === wanted).map(({ word }) => word);
    this.findMasked = createFinder(of('masked'));
    this.findStopped = createFinder(of('stopped'));
  }

  allowsName(name: string): boolean {
    return this.findStopped(name.replaceAll('_', ' ')).length === 0;
  }

  /** No words: only numbers, as of a die, which the muted may throw too. */
  admitSpeech(live: LiveRealm, pid: Id, channel: ChatChannel, words: string, toPid?: Id): string | null {
    const { store, now } = this.options;
    const { ctx } = live.world;
    const accountId = live.accountOf(pid);
    if (accountId === undefined) return words;
    const { mutedUntil, strikes, generalMessages, generalMinutes } = store.standings.of(accountId);
    const hush = (sentence: string, ms = 0): null => {
      refuse(ctx, pid, sentence, { time: timeLeft(ms) });
      return null;
    };
    if (words && mutedUntil !== null && mutedUntil > now()) return hush(chatMessages.muted, mutedUntil - now());

    const [stopped] = this.findStopped(words);
    if (stopped) {
      // The staff is under the filter, but can't be muted.
      const isStaff = store.accounts.rightsOf(accountId) !== null;
      const muteMs = isStaff ? 0 : STRIKE_MUTES_MS[Math.min(strikes, STRIKE_MUTES_MS.length - 1)];
      store.db.transaction(() => {
        const mute = muteMs > 0 && { mutedUntil: now() + muteMs, muteReason: `Chat filter: ${stopped.word}` };
        store.standings.change(accountId, { strikes: strikes + 1, ...mute });
        const action = muteMs > 0 ? 'muted' : 'warned';
        const incident = { channel, term: stopped.word, action, muteSeconds: muteMs / 1000, message: words };
        store.chatFilter.note(accountId, incident);
      });
      return muteMs > 0 ? hush(chatMessages.stoppedAndMuted, muteMs) : hush(chatMessages.stopped);
    }

    if (channel === 'general' && generalMessages !== null && generalMinutes !== null) {
      const waitMs = this.linesInGeneral(accountId, generalMessages, generalMinutes).take('');
      if (waitMs > 0) return hush(chatMessages.generalLimit, waitMs);
    }
    if (this.reachesStrangers(live, pid, channel, toPid) && !this.households.take(crowdsOf(live.addressOf(pid))))
      return hush(chatMessages.tooFast);
    return this.mask(words);
  }

  private reachesStrangers({ world }: LiveRealm, pid: Id, channel: ChatChannel, toPid?: Id): boolean {
    if (channel !== 'whisper') return HEARD_BY_STRANGERS[channel];
    const { ctx } = world;
    if (toPid === undefined || groupMemberIds(ctx, pid).includes(toPid)) return false;
    const [id = 0, otherId = 0] = [pid, toPid].map((each) => ctx.players.get(each)?.characterId);
    return !this.options.store.people.areAcquainted(id, otherId);
  }

  private linesInGeneral(accountId: number, messages: number, minutes: number): Throttle {
    const limit = `${messages}/${minutes}`;
    let counted = this.general.get(accountId);
    if (counted?.limit !== limit) {
      counted = { limit, lines: new Throttle(messages, minutes * MINUTE_MS, this.options.now) };
      this.general.set(accountId, counted);
    }
    return counted.lines;
  }

  private mask(words: string): string {
    return this.findMasked(words).reduceRight(
      (text, { start, end }) => text.slice(0, start) + '*'.repeat(end - start) + text.slice(end),
      words,
    );
  }
}
