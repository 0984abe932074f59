// Friends and guilds, as the running realm meets them: people come and go, send commands, and are told the news.
import { communityTiers, developerTiers, holderTiers, tierFor } from '../../../src/game/content/community/tiers';
import { deedTable } from '../../../src/game/content/deeds/deedTable';
import type { InventoryEntry } from '../../../src/game/content/items/item';
import { LOG_COLORS } from '../../../src/game/content/shared/colors';
import { type Id, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { own } from '../../../src/game/content/shared/records';
import type { Addressee, GuildBankAccess, GuildBankState } from '../../../src/game/sim/economy/keeper';
import { hasBlocked } from '../../../src/game/sim/social/shunning';
import type { ArgsOf, CommandName, DecodedCommand } from '../../../src/game/sim/world/commands';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { Throttle } from '../routes/throttle';
import { type Profile, streamerLinksOf } from '../store/profiles';
import { isDueForLook } from '../wire/ledger';
import { guildEventCreate, guildEventRemove } from './calendar';
import { chatCommands } from './chatCommands';
import * as friends from './friends';
import * as guilds from './guilds';
import type { Hall } from './hall';
import { OFFLINE, type Resident, whereaboutsOf } from './resident';

const PASS_ON_EVERY_TICKS = 1 / TICK_SECONDS;
/** Each is a write to the store and a line for up to a hundred others, so they go at the pace of the chat. */
const COMMANDS = { most: 60, windowMs: 30_000 };

type Rule<Args extends unknown[]> = (hall: Hall, asker: Resident, ...args: Args) => boolean;

/** The commands that a `World` refuses, and a realm takes. */
const rules: { [Name in CommandName]?: Rule<ArgsOf<Name>> } = {
  friendAdd: friends.friendAdd,
  friendAccept: friends.friendAccept,
  friendDecline: friends.friendDecline,
  friendRemove: friends.friendRemove,
  ignoreAdd: (hall, asker, name) => friends.shun(hall, asker, 'ignored', name),
  ignoreRemove: (hall, asker, name) => friends.stopShunning(hall, asker, 'ignored', name),
  blockAdd: (hall, asker, name) => friends.shun(hall, asker, 'blocked', name),
  blockRemove: (hall, asker, name) => friends.stopShunning(hall, asker, 'blocked', name),
  guildCreate: guilds.guildCreate,
  guildInvite: guilds.guildInvite,
  guildAccept: guilds.guildAccept,
  guildDecline: guilds.guildDecline,
  guildPromote: guilds.guildPromote,
  guildDemote: guilds.guildDemote,
  guildTransfer: guilds.guildTransfer,
  guildKick: guilds.guildKick,
  guildLeave: guilds.guildLeave,
  guildDisband: guilds.guildDisband,
  guildSetMotd: guilds.guildSetMotd,
  guildEventCreate,
  guildEventRemove,
};

/** What is left out costs nothing on the wire. */
function wear(unit: Entity, profile: Profile): void {
  const { discordName, githubLogin, mergedPrs, holderBalance } = profile;
  const inCommunity = discordName !== null;
  unit.discordName = discordName ?? undefined;
  unit.discordAvatar = (inCommunity && profile.discordAvatar) || undefined;
  unit.discordRole = (inCommunity && profile.discordRole) || undefined;
  unit.discordJoined = (inCommunity && profile.discordJoined) || undefined;
  unit.discordTier = inCommunity ? tierFor(communityTiers, profile.lifetimePoints) : undefined;
  unit.githubLogin = githubLogin ?? undefined;
  unit.devMergedPrs = (githubLogin && mergedPrs) || undefined;
  unit.devTier = tierFor(developerTiers, unit.devMergedPrs ?? 0) || undefined;
  unit.holderBalance = holderBalance || undefined;
  unit.holderTier = tierFor(holderTiers, holderBalance) || undefined;
  unit.aiAccount = profile.isAi === 1 || undefined;
  unit.streamerLinks = profile.isStreamer ? streamerLinksOf(profile) : undefined;
}

export class Community {
  private readonly pace: Throttle;

  constructor(private readonly hall: Hall) {
    this.pace = new Throttle(COMMANDS.most, COMMANDS.windowMs, hall.now);
  }

  /** Of those in the world, how many have linked a Discord account. */
  get linkedCount(): number {
    const linked = [...this.hall.residents.values()].filter(({ unit }) => unit.discordName !== undefined);
    return new Set(linked.map(({ accountId }) => accountId)).size;
  }

  /** A client has taken up this character. If he was in the world already, nobody else hears of it. */
  welcome(viewer: Viewer, accountId: number, id: number): void {
    const { hall } = this;
    const known = hall.residents.get(id);
    const resident = known ?? this.moveIn(viewer, accountId, id);
    hall.tellAll(resident);
    if (known) return;
    if (resident.guildId !== null) guilds.replaceBannedLeader(hall, resident.guildId);
    hall.passOn(resident, whereaboutsOf(viewer, hall.now()));
    this.tellFriends(resident, 'friendOnline');
    friends.recallRequests(hall, resident);
    const text = hall.store.guilds.of(id)?.motd;
    if (text) hall.say(resident, 'billboard', { text }, LOG_COLORS.guild);
  }

  /** His unit has left the world. */
  farewell(id: number): void {
    const { hall } = this;
    const resident = hall.residents.get(id);
    if (!resident) return;
    hall.residents.delete(id);
    hall.invitations.endAllOf(id);
    hall.passOn(resident, { ...whereaboutsOf(resident, hall.now()), ...OFFLINE });
    this.tellFriends(resident, 'friendOffline');
  }

  /** Just before a tick. Each has his own turn, so that no tick bears the news of all. */
  beat(): void {
    const { hall } = this;
    const tick = hall.ctx.tickCount + 1;
    for (const resident of hall.residents.values()) {
      const { pid, shown } = resident;
      if ((tick + pid) % PASS_ON_EVERY_TICKS === 0) hall.passOn(resident, whereaboutsOf(resident, shown.lastLogin));
      if (isDueForLook(pid, tick)) hall.sendUnsent(resident);
    }
  }

  /** His friends and his guild, each once, hear of a deed that gives him something to wear. */
  tellOfDeeds(events: readonly WorldEvent[]): void {
    const { residents, ctx, store } = this.hall;
    for (const event of events) {
      if (event.type !== 'deedUnlocked' || event.retro || !own(deedTable, event.deedId)?.reward) continue;
      const hero = residents.get(ctx.players.get(event.pid ?? -1)?.characterId ?? 0);
      if (!hero || store.profiles.of(hero.accountId).tellsDeeds === 0) continue;
      const { name } = deedTable[event.deedId];
      for (const other of residents.values()) {
        const isMate = hero.guildId !== null && other.guildId === hero.guildId;
        if (other !== hero && (isMate || hero.friendIds.has(other.id)) && !hasBlocked(ctx, other.pid, hero.pid))
          this.hall.say(other, 'deedEarned', { player: hero.record.name, deed: name }, LOG_COLORS.guild);
      }
    }
  }

  /** Whether it went through; undefined for a command that is the world's. */
  obey(id: number, { name, args }: DecodedCommand): boolean | undefined {
    const asker = this.hall.residents.get(id);
    const rule = rules[name] as Rule<unknown[]> | undefined;
    if (!asker || !rule) return undefined;
    return this.pace.take(String(id)) > 0 ? this.hall.refuse(asker, 'tooHasty') : rule(this.hall, asker, ...args);
  }

  /** Whether the word after the slash is one of the realm's. */
  hearChat(pid: Id, word: string, text: string): boolean {
    const { hall } = this;
    const command = own(chatCommands, word);
    const asker = hall.residents.get(hall.ctx.players.get(pid)?.characterId ?? 0);
    if (!command || !asker) return false;
    command(hall, asker, text);
    return true;
  }

  /** Of any character here or away. Null also where he has blocked the sender, who is not to know. */
  addressee(senderPid: Id, typed: string): Addressee | null {
    const { store, realm, ctx } = this.hall;
    const senderId = ctx.players.get(senderPid)?.characterId;
    const person = typed.includes('\0') ? undefined : store.people.named(realm, typed);
    if (!person || senderId === undefined || store.people.has(person.id, 'blocked', senderId)) return null;
    const isStranger = !store.people.areAcquainted(person.id, senderId);
    return { key: String(person.id), name: person.name, isStranger };
  }

  // For the staff.

  guildBank(guildId: number): GuildBankState {
    return this.hall.guildBanks.of(guildId);
  }

  purgeBankSlot(guildId: number, slot: number, itemId: string): InventoryEntry | undefined {
    return this.hall.guildBanks.purge(guildId, slot, itemId);
  }

  /** Who had him by his old name hears of the new one. */
  renamed(id: number, before: string): void {
    const { hall } = this;
    hall.tellLists(...hall.store.people.whoList(id));
    const guildId = hall.store.people.byId(id)?.guildId;
    if (!guildId) return;
    hall.tellGuild(guildId, { left: before });
    hall.tellOfMember(id);
  }

  /** After a change of its name. */
  retellGuild(guildId: number): void {
    for (const { id } of this.hall.inGuild(guildId)) this.hall.tellOwnGuild(id);
  }

  guildBankOf(pid: Id): GuildBankAccess | null {
    const { residents, guildBanks, ctx } = this.hall;
    const resident = residents.get(ctx.players.get(pid)?.characterId ?? 0);
    return resident ? guildBanks.accessOf(resident) : null;
  }

  /** After a change of the account's profile. */
  restyle(accountId: number): void {
    const { residents, store } = this.hall;
    const profile = store.profiles.of(accountId);
    for (const resident of residents.values()) if (resident.accountId === accountId) wear(resident.unit, profile);
  }

  /**
   * Calls `erase` for a character who is offline, and takes him off everybody's lists. Not while he leads others, or his
   * guild's bank holds something, which would go with it.
   */
  release(id: number, erase: () => void): boolean {
    const { hall } = this;
    const { db, people, guilds: storedGuilds } = hall.store;
    if (storedGuilds.leadsOthers(id)) return false;
    const { guildId, rank, name } = people.byId(id) ?? {};
    if (guildId && rank === 'leader' && !hall.guildBanks.isEmpty(guildId)) return false;
    const concerned = people.whoList(id);
    db.transaction(() => {
      if (guildId && rank === 'leader') {
        storedGuilds.disband(guildId);
        hall.guildBanks.forget(guildId);
      }
      erase();
    });
    hall.tellLists(...concerned);
    if (guildId) hall.tellGuild(guildId, { left: name });
    return true;
  }

  private moveIn(viewer: Viewer, accountId: number, id: number): Resident {
    const { ctx, pid, record, unit } = viewer;
    // Field by field, so that all residents have one shape: each is asked about all others.
    const resident: Resident = {
      ctx,
      pid,
      record,
      unit,
      id,
      accountId,
      guildId: null,
      rank: 'member',
      friendIds: new Set(),
      // As the others have him: from the store, which may be behind.
      shown: { ...OFFLINE, level: 0, activeTitle: record.activeTitle, lastLogin: null },
      told: {},
      unsent: new Map(),
      invitation: null,
    };
    this.hall.residents.set(id, resident);
    wear(unit, this.hall.store.profiles.of(accountId));
    return resident;
  }

  private tellFriends({ friendIds, record }: Resident, message: 'friendOnline' | 'friendOffline'): void {
    for (const id of friendIds) this.hall.say(this.hall.residents.get(id), message, { player: record.name });
  }
}
