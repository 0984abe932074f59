// A realm's running world: who is let in, the order of a tick, and when characters are saved.

import { hasAdminPermission } from '../../../src/admin/rights';
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { DEFAULT_SEED, IDLE_MOB_TICK_RADIUS, type Id, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { byeReasons, type DownFrame, type HelloFrame, UNSPECTATE } from '../../../src/game/session/protocol';
import { WIRE_VERSION } from '../../../src/game/session/version';
import { chatMessages } from '../../../src/game/sim/chat/messages';
import { noteRelic } from '../../../src/game/sim/deeds/reliquary';
import { purgeMailOwner, rekeyMailOwner } from '../../../src/game/sim/economy/mailBook';
import { purgeMarketSeller, rekeyMarketSeller } from '../../../src/game/sim/economy/marketBook';
import { handOverPrizes } from '../../../src/game/sim/instances/leftPrizes';
import { settleLootRolls } from '../../../src/game/sim/loot/rolls';
import { dueTimesOf, hasDueTime, restoreDueTimes } from '../../../src/game/sim/mobs/dueTimes';
import { purgeCommissionOrders } from '../../../src/game/sim/professions/commissions';
import { withdrawVcupBet } from '../../../src/game/sim/pvp/vcup/bets';
import type { AccountCosmetics } from '../../../src/game/sim/world/playerRecord';
import { refuse } from '../../../src/game/sim/world/replies';
import { World } from '../../../src/game/sim/world/world';
import type { WorldConfig } from '../../../src/game/sim/world/worldContext';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { worldMessages } from '../../../src/game/sim/world/worldMessages';
import { Community } from '../community/community';
import { type CommunityStore, Hall } from '../community/hall';
import type { Admission, CharacterStore } from './characterStore';
import { CounterBooks } from './counterBooks';
import { EndedParties } from './endedParties';
import { enterCharacter, giveBankBonus } from './enterCharacter';
import { Faults } from './faults';
import { GuestBook } from './guestBook';
import type { Link } from './link';
import { whoMakesRoom } from './makeRoom';
import { startMetronome } from './metronome';
import { Presence } from './presence';
import { Snapshots } from './snapshots';
import { decodeHello } from './upFrames';

const DEFAULT_CAP = 200;
const CHARACTERS_OF_AN_ACCOUNT = 3;
/** Each costs a millisecond or two, also who comes back to his body, and whole households come at once. */
const NEWCOMERS_A_TICK = 10;
const TICKS_A_SECOND = Math.round(1 / TICK_SECONDS);
const SAVE_EVERY_TICKS = 30 / TICK_SECONDS;

export interface LiveRealmOptions {
  name: string;
  store: CharacterStore;
  communityStore: CommunityStore;
  /** Characters in the world at once. */
  cap?: number;
  devCommands?: boolean;
  log?: (line: string) => void;
  /** The wall clock, by which every time limit goes. */
  now?: () => number;
  /** A save or a tick has failed. The realm has stopped, and has shown nobody what it couldn't keep. */
  onFailure: (error: unknown) => void;
  /** A unit whose step fails goes, and the others play on. Absent, as in a test: it ends the tick. */
  outlivesFaults?: boolean;
  /** For tests and the bench: a rule of their own, and another world than the built-in one. */
  beforeTick?: (world: World) => void;
  admitSpeech?: WorldConfig['admitSpeech'];
  admitName?: WorldConfig['admitName'];
  onAnnouncement?: WorldConfig['onAnnouncement'];
  perfLap?: WorldConfig['perfLap'];
  onCommand?: (presence: Presence, ok: boolean) => void;
  /** One of the staff begins to watch a player. */
  onWatch?: (watcher: Presence, watched: Presence) => void;
  /** Answers what tells, from now on, whether something of all that has been said so far is still on its way out. */
  followWords?: () => () => boolean;
  /** Measures each tick; the world's own stages come by `perfLap`. */
  onTick?: { begin(): void; lap(stage: string): void; end(): void };
  /** After each tick that is kept. */
  onEvents?: (events: readonly WorldEvent[]) => void;
  config?: Partial<WorldConfig>;
  /** A greeting for another game than this realm's. Without it such a client is turned away. */
  passOn?: (link: Link, hello: HelloFrame) => void;
  /** For an account that has somebody in another realm's world. */
  cosmeticsElsewhere?: (accountId: number) => AccountCosmetics | undefined;
}

export class LiveRealm {
  readonly world: World;
  readonly community: Community;
  private readonly hall: Hall;
  private readonly books: CounterBooks;
  private readonly endedParties: EndedParties;
  private readonly guestBook: GuestBook;
  private readonly faults: Faults;
  private readonly now: () => number;
  private readonly snapshots: Snapshots;
  private readonly links = new Set<Link>();
  /** At the door, with what they have said there. */
  private readonly waiting: [link: Link, frame: unknown][] = [];
  /** Since the last tick. */
  private newcomers = 0;
  /** By character id. */
  private readonly presences = new Map<number, Presence>();
  /** Players between whom goods have passed since the last save. */
  private readonly handedOver = new Set<Id>();
  /** Speaks for this realm alone: the other one's may go out just before. */
  private areSnapshotsUnsent = () => false;
  private metronome: { stop(): void } | null = null;
  private stopped = false;

  constructor(private readonly options: LiveRealmOptions) {
    this.now = options.now ?? Date.now;
    this.faults = new Faults(this.now);
    this.world = new World({
      seed: DEFAULT_SEED,
      world: builtinWorld,
      gameProfile: 'qel-classic',
      devCommands: options.devCommands,
      admitDevCommand: (pid, line) => this.admitDevCommand(pid, line),
      riftPortals: true,
      idleMobTickRadius: IDLE_MOB_TICK_RADIUS,
      lockoutNowMs: this.now,
      onHandover: (pids) => {
        for (const pid of pids) {
          this.handedOver.add(pid);
          this.snapshots.stir(pid);
        }
      },
      goodsKeeper: {
        changed: (book, id, gone) => this.books.note(book, id, gone),
        addressee: (pid, name) => this.community.addressee(pid, name),
        guildBankOf: (pid) => this.community.guildBankOf(pid),
      },
      admitSpeech: options.admitSpeech,
      admitName: options.admitName,
      onAnnouncement: options.onAnnouncement,
      perfLap: options.perfLap,
      onChatCommand: (pid, word, text) => this.hearStaff(pid, word, text) || this.community.hearChat(pid, word, text),
      onFault: options.outlivesFaults
        ? (unit, error) => {
            // Goods have just passed, and one of two would have them twice.
            if (this.handedOver.has(unit.id)) throw error;
            this.faults.hear(unit, error);
          }
        : undefined,
      ...options.config,
    });
    restoreDueTimes(this.world.ctx, options.store.dueTimes());
    this.listCupWinners();
    this.snapshots = new Snapshots(this.world.ctx);
    const { name, communityStore, log = () => {} } = options;
    this.hall = new Hall(this.world.ctx, communityStore, name, this.now, () => this.save(() => false));
    this.community = new Community(this.hall);
    this.books = new CounterBooks(this.world.ctx);
    this.books.open(communityStore.goods, name, log);
    this.endedParties = new EndedParties(this.world.ctx, options.store);
    this.guestBook = new GuestBook(name, log);
  }

  // For the routes. A character whose unit lingers is still in the world.

  get playerCount(): number {
    return this.presences.size;
  }

  /** Those whom somebody plays at the moment. */
  get onlineCount(): number {
    return [...this.presences.values()].filter(({ leftAtMs }) => leftAtMs === null).length;
  }

  isInWorld(characterId: number): boolean {
    return this.presences.has(characterId);
  }

  hasInWorld(accountId: number): boolean {
    return this.peopleOf(accountId).length > 0;
  }

  pidOf(characterId: number): Id | undefined {
    return this.presences.get(characterId)?.pid;
  }

  accountOf(pid: Id): number | undefined {
    return this.presenceOf(pid)?.accountId;
  }

  /** From where he is played. */
  addressOf(pid: Id): string {
    return this.presenceOf(pid)?.address ?? '';
  }

  get people(): Iterable<Presence> {
    return this.presences.values();
  }

  peopleOf(accountId: number): Presence[] {
    return [...this.presences.values()].filter((presence) => presence.accountId === accountId);
  }

  /** Sends a character away at once, body and all. */
  expel(characterId: number, reason: string): void {
    this.presences.get(characterId)?.expel(reason);
  }

  /** After a change in the world: saves it and the player whom it concerns, in one transaction with what `write` does. */
  keep(write: () => void, pid?: Id): void {
    try {
      if (pid !== undefined) this.handedOver.add(pid);
      this.options.communityStore.db.transaction(() => {
        write();
        this.save(() => false);
      });
    } catch (error) {
      // The world has what the store hasn't.
      this.fail(error);
      throw error;
    }
  }

  /** Sends away whoever is connected from where nobody may be any more. */
  closeBlocked(isBlocked: (address: string) => boolean): void {
    for (const link of this.links) if (isBlocked(link.address)) link.bye(byeReasons.rejected);
  }

  /** After a change of what the account owns or has linked. Those of its characters who are here have it at once. */
  refreshAccount(accountId: number): void {
    const { cosmetics, bankBonus } = this.options.store.belongingsOf(accountId);
    this.community.restyle(accountId);
    const present = this.peopleOf(accountId);
    // Before any is told of it: they have one list between them.
    const known = present[0]?.viewer.record.accountCosmetics.weaponSkinIds ?? [];
    const found = cosmetics.weaponSkinIds.filter((id) => !known.includes(id));
    for (const { pid, viewer } of present) {
      viewer.record.accountCosmetics.weaponSkinIds = cosmetics.weaponSkinIds;
      for (const skinId of found) noteRelic(this.world.ctx, pid, 'weapon_skin', skinId);
      giveBankBonus(viewer.record, bankBonus);
      this.snapshots.stir(pid);
    }
  }

  /** Deletes a character who is out of the world: others' parcels go home. False while his guild needs him. */
  erase(id: number, name: string, remove: () => void): boolean {
    const { ctx } = this.world;
    try {
      // So that what is written with him is his alone.
      this.hall.settle();
      return this.community.release(id, () => {
        remove();
        purgeMailOwner(ctx, id, name);
        purgeMarketSeller(ctx, id, name);
        purgeCommissionOrders(ctx, id);
        this.hall.settle();
        this.listCupWinners();
      });
    } catch (error) {
      // The world has let go of what the store still has.
      this.fail(error);
      throw error;
    }
  }

  /** The same for one who gets another name: his letters and listings go with it. False when it is taken. */
  rename(id: number, before: string, after: string, write: () => boolean): boolean {
    const { ctx } = this.world;
    try {
      this.hall.settle();
      return this.options.communityStore.db.transaction(() => {
        if (!write()) return false;
        rekeyMailOwner(ctx, id, before, after);
        rekeyMarketSeller(ctx, id, before, after);
        this.hall.settle();
        this.community.renamed(id, before);
        this.listCupWinners();
        return true;
      });
    } catch (error) {
      this.fail(error);
      throw error;
    }
  }

  /** The board knows those who are away by name alone, so it is read anew when a name has gone. */
  listCupWinners(): void {
    const { winners } = this.world.ctx.vcup ?? {};
    winners?.clear();
    for (const { name, wins } of this.options.store.cupWinners()) winners?.set(name, wins);
  }

  /** Sends away the account's clients whose sign-in has ended. */
  endSockets(accountId: number, hasEnded: (tokenId: string) => boolean): void {
    for (const { holder } of this.peopleOf(accountId)) {
      if (holder && hasEnded(holder.tokenId)) holder.link.bye(byeReasons.signedOut);
    }
  }

  // Running.

  start(): void {
    this.metronome ??= startMetronome(() => this.step());
  }

  /** One tick, with all that belongs to it. */
  step(): void {
    this.newcomers = 0;
    this.greetWaiting();
    if (this.stopped) return;
    const { world, links, presences } = this;
    const nowMs = this.now();
    // Another realm's world may have been stepped in between.
    world.enter();
    const { onTick } = this.options;
    onTick?.begin();
    try {
      for (const link of links) if (!link.open) links.delete(link);
      this.letGo(nowMs);
      for (const presence of presences.values()) presence.pressKeys(nowMs);
      this.community.beat();
      this.options.beforeTick?.(world);
      onTick?.lap('arrivals');
      const events = world.tick();
      this.sendBack();
      // Before any snapshot: nobody is shown as received what a crash could take back.
      this.save((presence) => this.isDueToSave(presence));
      if (world.tickCount === 1 || events.some((event) => this.startsLongWait(event))) this.saveDueTimes();
      if (world.tickCount % TICKS_A_SECOND === 0) this.endedParties.note();
      onTick?.lap('saves');
      const isHeldUp = this.areSnapshotsUnsent();
      this.snapshots.broadcast(events, isHeldUp);
      if (!isHeldUp && this.options.followWords) this.areSnapshotsUnsent = this.options.followWords();
      onTick?.lap('snapshots');
      this.community.tellOfDeeds(events);
      this.options.onEvents?.(events);
      this.guestBook.write(nowMs, presences.size);
      onTick?.end();
    } catch (error) {
      this.fail(error);
    }
  }

  /** Nobody's save hangs on a piece of loot. */
  private settleLoot(): void {
    for (const settle of [settleLootRolls, handOverPrizes]) {
      try {
        settle(this.world.enter());
      } catch (error) {
        this.options.log?.(`Some loot could not be handed out: ${error}`);
      }
    }
  }

  /** Hands out what is being rolled for while the players can still be told who has won it. */
  settleUp(): void {
    if (this.stopped || this.world.ctx.pendingLootRolls.size === 0) return;
    this.settleLoot();
    this.step();
  }

  /** Saves everybody, or answers false. The sockets close without a reason, so that their clients come back when the realm does. */
  stop(): boolean {
    if (this.stopped) return true;
    this.halt();
    try {
      this.settleLoot();
      this.save(() => true);
      this.saveDueTimes();
      this.endedParties.note();
      return true;
    } catch (error) {
      this.options.onFailure(error);
      return false;
    }
  }

  private fail(error: unknown): void {
    this.halt();
    this.options.onFailure(error);
  }

  private halt(): void {
    this.stopped = true;
    this.metronome?.stop();
    for (const link of this.links) link.cut();
  }

  /** Whoever's step has failed leaves unsaved, and comes back as he was last saved. */
  private sendBack(): void {
    for (const [pid, error] of this.faults.takePlayers()) {
      const presence = this.presenceOf(pid);
      if (!presence) continue;
      // Also in the rest of the tick goods may have passed.
      if (this.handedOver.has(pid)) throw error;
      withdrawVcupBet(this.world.ctx, pid);
      const link = presence.holder?.link;
      if (this.faults.mayReturn(presence.characterId)) link?.cut();
      else link?.bye(byeReasons.keepsFailing);
      this.takeOut([presence]);
    }
  }

  // Saving.

  private isDueToSave({ pid, viewer, savedLevel }: Presence): boolean {
    // A prime spreads players who came one after another over the half minute.
    return (this.world.tickCount + 7 * pid) % SAVE_EVERY_TICKS === 0 || viewer.unit.level !== savedLevel;
  }

  /** Those between whom goods have passed go with every save: one of them alone would hold them twice, or not at all. */
  private save(isDue: (presence: Presence) => boolean): void {
    const due: Presence[] = [];
    for (const presence of this.presences.values()) {
      if (this.handedOver.has(presence.pid) || isDue(presence)) due.push(presence);
    }
    const { clock } = this.books;
    const goods = { clock, rows: this.books.takeRows(), ...this.hall.guildBanks.takeChanges() };
    // The clock alone is written with every round of saves, though nobody may be here.
    const hasChanged = due.length > 0 || goods.rows.length > 0 || goods.journal.length > 0;
    const hasNews = hasChanged || this.world.tickCount % SAVE_EVERY_TICKS === 0;
    if (hasNews)
      this.options.store.save(
        due.map((presence) => presence.toSave()),
        goods,
      );
    for (const presence of due) {
      presence.savedLevel = presence.viewer.unit.level;
      presence.savedAtMs = this.now();
    }
    this.handedOver.clear();
  }

  private startsLongWait(event: WorldEvent): boolean {
    const fallen = event.type === 'death' && this.world.entities.get(event.entityId);
    return !!fallen && hasDueTime(fallen);
  }

  private saveDueTimes(): void {
    this.options.store.saveDueTimes(dueTimesOf(this.world.ctx));
  }

  private letGo(nowMs: number): void {
    const leaving = [...this.presences.values()].filter((presence) => presence.isDueToLeave(nowMs));
    if (leaving.length === 0) return;
    for (const { pid } of leaving) this.world.preparePlayerLeave(pid);
    this.save((presence) => leaving.includes(presence));
    this.takeOut(leaving);
  }

  private takeOut(leaving: readonly Presence[]): void {
    for (const presence of this.presences.values())
      if (presence.watched && leaving.includes(presence.watched)) this.setWatched(presence, null);
    for (const { pid, characterId, viewer, leftAtMs } of leaving) {
      if (leftAtMs) this.endedParties.miss(viewer);
      this.guestBook.leaves(viewer.record.name);
      this.community.farewell(characterId);
      this.world.removePlayer(pid);
      this.presences.delete(characterId);
    }
  }

  // Letting in.

  /** One who stands at the door, and what he has said there. */
  receive(link: Link, frame: unknown): void {
    if (this.stopped) return void link.cut();
    this.links.add(link);
    // Whatever he says before he has been answered is lost.
    link.listener = null;
    this.waiting.push([link, frame]);
    this.greetWaiting();
  }

  private greetWaiting(): void {
    while (this.newcomers < NEWCOMERS_A_TICK) {
      const [link, frame] = this.waiting.shift() ?? [];
      if (!link) return;
      if (link.open) this.greet(link, frame);
    }
  }

  private greet(link: Link, frame: unknown): void {
    const hello = decodeHello(frame);
    if (hello && hello.profile !== this.world.ctx.gameProfile && this.options.passOn) {
      this.links.delete(link);
      this.options.passOn(link, hello);
      return;
    }
    let refusal: string | null = byeReasons.rejected;
    try {
      if (hello) refusal = this.letIn(link, hello);
    } catch (error) {
      console.error(`Character ${hello?.character} could not enter`, error);
    }
    // He was here a moment ago, and tries again until somebody leaves.
    if (refusal === byeReasons.full && hello?.resume) link.cut();
    else if (refusal) link.bye(refusal);
  }

  /** Answers the reason why not, or null. */
  private letIn(link: Link, hello: HelloFrame): string | null {
    if (hello.version !== WIRE_VERSION) return byeReasons.otherVersion;
    if (hello.profile !== this.world.ctx.gameProfile) return byeReasons.rejected;
    this.world.enter();
    const admission = this.options.store.admit(hello.token, hello.character);
    if (typeof admission === 'string') return admission;
    this.newcomers++;

    if (this.faults.keepsOut(admission.characterId)) return byeReasons.keepsFailing;
    const presence = this.presences.get(admission.characterId) ?? this.bringIn(admission);
    if (typeof presence === 'string') return presence;
    const { holder, viewer } = presence;
    if (holder && hello.resume && hello.seed !== holder.seed) return byeReasons.alreadyInWorld;
    // A page that resumes has given up its old socket, though we may not have noticed yet.
    if (hello.resume) holder?.link.cut();
    else {
      holder?.link.bye(byeReasons.takenOver);
      // A new page joins its channels itself.
      this.world.ctx.channelSubs.delete(viewer.pid);
    }

    presence.takeUp({ link, tokenId: admission.tokenId, seed: hello.seed });
    this.community.welcome(viewer, admission.accountId, admission.characterId);
    link.send(this.welcomeFor(presence, viewer.pid));
    return null;
  }

  /** `pid`: in whose place he is, which for one who watches is another's. */
  private welcomeFor({ accountId, viewer }: Presence, pid: Id): DownFrame {
    return {
      t: 'welcome',
      pid,
      realm: this.options.name,
      clockMs: this.now(),
      petSpecial: this.world.seat(pid).petSpecialCommandsSupported,
      accountAdmin: this.options.store.rightsOf(accountId),
      devCommands: this.isDeveloper(accountId),
      barLayout: viewer.record.actionBarLayout ?? null,
    };
  }

  /** `/spectate` and `/unspectate`, for staff who may act. To anybody else there are no such commands. */
  private hearStaff(pid: Id, word: string, text: string): boolean {
    if (word !== 'spectate' && word !== UNSPECTATE.slice(1)) return false;
    const watcher = this.presenceOf(pid);
    if (!watcher || !this.mayWatch(watcher)) return false;
    if (word === 'spectate') {
      const named = ({ viewer }: Presence) => viewer.record.name.toLowerCase() === text.trim().toLowerCase();
      const watched = [...this.presences.values()].find(named);
      if (!watched || watched === watcher)
        return refuse(this.world.ctx, pid, chatMessages.noSuchPlayer, { player: text }) || true;
      if (!this.mayWatch(watcher, watched)) return refuse(this.world.ctx, pid, worldMessages.cannotDoThat) || true;
      this.setWatched(watcher, watched);
      this.options.onWatch?.(watcher, watched);
    } else if (watcher.watched) this.setWatched(watcher, null);
    return true;
  }

  /** A watcher reads all that is whispered to the player he watches, so the staff are watched only by those who manage them. */
  private mayWatch({ accountId }: Presence, watched?: Presence): boolean {
    const { store } = this.options;
    const isOfStaff = watched && watched.accountId !== accountId && store.rightsOf(watched.accountId) !== null;
    const granted = store.rightsOf(accountId)?.permissions ?? [];
    return hasAdminPermission(granted, isOfStaff ? 'staff.manage' : 'moderation.act');
  }

  /** After somebody was given a role, or lost one. */
  reviewWatchers(): void {
    for (const one of this.presences.values())
      if (one.watched && !this.mayWatch(one, one.watched)) this.setWatched(one, null);
  }

  private setWatched(watcher: Presence, watched: Presence | null): void {
    const link = watcher.holder?.link;
    if (!link?.open) return;
    link.send(this.welcomeFor(watcher, (watched ?? watcher).pid));
    if (watched) link.send({ t: 'spectate', name: watched.viewer.record.name });
    watcher.watch(watched);
    // Meanwhile he was told of the other one's friends and guild instead of his own.
    if (!watched) this.community.welcome(watcher.viewer, watcher.accountId, watcher.characterId);
  }

  private bringIn(admission: Admission): Presence | string {
    const { accountId, characterId } = admission;
    const fellows = this.peopleOf(accountId);
    if (fellows.length >= CHARACTERS_OF_AN_ACCOUNT) return byeReasons.crowdedAccount;
    if (this.presences.size >= (this.options.cap ?? DEFAULT_CAP) && !this.makeRoom()) return byeReasons.full;
    // One record for all of an account who are here, or the last to be saved would undo what the others gained.
    const shared = fellows[0]?.viewer.record.accountCosmetics ?? this.options.cosmeticsElsewhere?.(accountId);
    const cosmetics = shared ?? admission.cosmetics;
    const viewer = enterCharacter(this.world, { ...admission, cosmetics });
    if (!viewer) return byeReasons.rejected;
    const presence = new Presence(accountId, characterId, viewer, this.world, this.snapshots, this.now, this.community);
    presence.onCommand = (ok) => this.options.onCommand?.(presence, ok);
    this.presences.set(characterId, presence);
    this.guestBook.comes(viewer.record.name);
    this.endedParties.welcome(viewer);
    // At once, with his first letter: should his first step fail, he is known, and isn't welcomed again.
    if (admission.saved === null) this.keep(() => {}, viewer.pid);
    return presence;
  }

  private makeRoom(): boolean {
    const nowMs = this.now();
    const gone = whoMakesRoom(this.presences.values(), nowMs);
    if (!gone) return false;
    gone.expel(byeReasons.full);
    this.keep(() => this.letGo(nowMs));
    return true;
  }

  private isDeveloper(accountId: number): boolean {
    return this.world.ctx.devCommands && this.options.store.rightsOf(accountId)?.roles.includes('admin') === true;
  }

  private admitDevCommand(pid: Id, line: string): boolean {
    const accountId = this.accountOf(pid);
    if (accountId === undefined || !this.isDeveloper(accountId)) return false;
    this.options.log?.(`Developer command of account ${accountId}: ${JSON.stringify(line)}`);
    return true;
  }

  private presenceOf(pid: Id): Presence | undefined {
    return [...this.presences.values()].find((presence) => presence.pid === pid);
  }
}
