// What the community's rules work with: the store, those who are here, and the ways of telling them.
import { LOG_COLORS } from '../../../src/game/content/shared/colors';
import type { TextValues } from '../../../src/game/content/shared/placeholders';
import { Askings } from '../../../src/game/sim/social/askings';
import { socialMessages } from '../../../src/game/sim/social/messages';
import type { Friend, GuildMember, SocialNews, Whereabouts } from '../../../src/game/sim/social/socialInfo';
import { logLine, refuse } from '../../../src/game/sim/world/replies';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { Person } from '../store/people';
import type { Store } from '../store/store';
import { GuildBanks } from './guildBanks';
import { type Lists, OFFLINE, type Resident } from './resident';

export type CommunityStore = Pick<Store, 'db' | 'people' | 'guilds' | 'profiles' | 'goods'>;
export type Message = keyof typeof socialMessages;

const idsOf = (people: Person[]) => new Set(people.map(({ id }) => id));

export class Hall {
  /** By character id. */
  readonly residents = new Map<number, Resident>();
  readonly guildBanks: GuildBanks;
  /** To guilds, and to be friends. By character id. */
  readonly invitations = new Askings<number>(() => this.now() / 1000);
  readonly requests = new Askings<number>(() => this.now() / 1000);

  /** `settle` saves at once whatever has changed hands. */
  constructor(
    readonly ctx: WorldContext,
    readonly store: CommunityStore,
    readonly realm: string,
    readonly now: () => number,
    readonly settle: () => void,
  ) {
    this.guildBanks = new GuildBanks(store.goods);
  }

  // Sentences.

  refuse({ pid }: Resident, message: Message, values?: TextValues): false {
    return refuse(this.ctx, pid, socialMessages[message], values);
  }

  /** Nothing for somebody who is offline. */
  say(to: Resident | undefined, message: Message, values?: TextValues, color: string = LOG_COLORS.info): true {
    if (to) logLine(this.ctx, to.pid, color, socialMessages[message], values);
    return true;
  }

  sayToGuild(guildId: number, message: Message, values: TextValues): true {
    for (const mate of this.inGuild(guildId)) this.say(mate, message, values, LOG_COLORS.guild);
    return true;
  }

  // Who is meant.

  /** Anybody of this realm but the asker, online or not. If there is none, the asker has been told. */
  other(asker: Resident, typed: string): Person | undefined {
    const player = typed.trim();
    const person = player.includes('\0') ? undefined : this.store.people.named(this.realm, player);
    if (person && person.id !== asker.id) return person;
    this.refuse(asker, person ? 'notYourself' : 'noSuchCharacter', { player });
    return undefined;
  }

  inGuild(guildId: number): Resident[] {
    return [...this.residents.values()].filter((resident) => resident.guildId === guildId);
  }

  // News. Each of these comes after a change in the store, and passes by whoever is offline.

  /** Reads the lists of these characters anew, and sends those that differ. */
  tellLists(...ids: number[]): void {
    for (const id of ids) {
      const resident = this.residents.get(id);
      const parts = resident && this.changedLists(resident);
      if (parts && Object.keys(parts).length > 0) this.tell(resident, { parts });
    }
  }

  /** For a client that knows nothing yet. */
  tellAll(resident: Resident): void {
    for (const list of Object.keys(resident.told) as (keyof Lists)[]) delete resident.told[list];
    this.tell(resident, { parts: { ...this.changedLists(resident), guild: this.takeUpGuild(resident) } });
  }

  /** He has joined a guild, or is out of it. */
  tellOwnGuild(id: number): void {
    const resident = this.residents.get(id);
    if (resident) this.tell(resident, { parts: { guild: this.takeUpGuild(resident) } });
  }

  /** To his guild: he is new, or has another rank. */
  tellOfMember(id: number): void {
    const person = this.store.people.byId(id);
    if (!person?.guildId) return;
    const member = this.asMember(person);
    for (const mate of this.inGuild(person.guildId)) {
      if (mate.id === id) mate.rank = person.rank;
      this.tell(mate, mate.id === id ? { member, guild: { rank: person.rank } } : { member });
    }
  }

  tellGuild(guildId: number, news: SocialNews): void {
    for (const mate of this.inGuild(guildId)) this.tell(mate, news);
  }

  /** To his friends and his guild, each of whom gets it with all other such news at his next turn. */
  passOn(resident: Resident, now: Whereabouts): void {
    const { guildId, friendIds, shown, record } = resident;
    const changed = Object.entries(now).filter(([field, value]) => value !== shown[field as keyof Whereabouts]);
    if (changed.length === 0) return;
    resident.shown = now;
    const change = Object.fromEntries(changed);
    for (const { id, unsent, guildId: theirs } of this.residents.values()) {
      if ((guildId === null || theirs !== guildId) && !friendIds.has(id)) continue;
      const waiting = unsent.get(record.name);
      unsent.set(record.name, waiting ? { ...waiting, ...change } : change);
    }
  }

  sendUnsent(resident: Resident): void {
    if (resident.unsent.size > 0) this.tell(resident, {});
  }

  /** What has been waiting goes first: sent later, it could undo what is newer. */
  private tell({ pid, unsent }: Resident, news: SocialNews): void {
    const people = Array.from(unsent, ([name, change]) => ({ name, ...change }));
    unsent.clear();
    if (people.length > 0) this.ctx.emit({ type: 'socialNews', pid, people });
    if (Object.keys(news).length > 0) this.ctx.emit({ type: 'socialNews', pid, ...news });
  }

  private changedLists(resident: Resident): Partial<Lists> {
    const [friends, asking, ignored, blocked] = (['friend', 'request', 'ignored', 'blocked'] as const).map((tie) =>
      this.store.people.tiedTo(resident.id, tie),
    );
    resident.friendIds = idsOf(friends);
    resident.record.shunned = { ignored: idsOf(ignored), blocked: idsOf(blocked) };
    const lists: Partial<Lists> = {
      friends: friends.map((person) => this.asFriend(person)),
      friendRequests: asking.map(({ name, cls, level }) => ({ name, cls, level })),
      ignored: ignored.map(({ name }) => ({ name })),
      blocked: blocked.map(({ name }) => ({ name })),
    };
    for (const list of Object.keys(lists) as (keyof Lists)[]) {
      const names = lists[list]?.map(({ name }) => name).join();
      if (names === resident.told[list]) delete lists[list];
      resident.told[list] = names;
    }
    return lists;
  }

  /** Brings him and his tag in line with the store, and answers his guild as he is to see it. */
  private takeUpGuild(resident: Resident) {
    const { people, guilds } = this.store;
    const guild = guilds.of(resident.id);
    resident.guildId = guild?.id ?? null;
    resident.rank = (guild && people.byId(resident.id)?.rank) ?? 'member';
    resident.unit.guild = guild?.name ?? '';
    if (!guild) return null;
    const { id, ...texts } = guild;
    const members = guilds.members(id).map((person) => this.asMember(person));
    return { ...texts, rank: resident.rank, members, events: guilds.events(id) };
  }

  private asFriend({ id, name, cls, level, activeTitle, lastLogin }: Person): Friend {
    return { name, cls, ...(this.residents.get(id)?.shown ?? { ...OFFLINE, level, activeTitle, lastLogin }) };
  }

  private asMember(person: Person): GuildMember {
    return { ...this.asFriend(person), rank: person.rank, joinedAt: person.joinedAt };
  }
}
