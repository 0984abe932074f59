// The realms of this process, one for each game. Only the classic one always runs from the start: the second begins with the
// first player who greets it, unless whoever starts them reaches them all, so that no player's coming stops the others' world.
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { profileClassOf } from '../../src/game/content/shared/profileClasses';
import { refusals } from '../../src/game/session/api/refusals';
import { byeReasons, type HelloFrame } from '../../src/game/session/protocol';
import { WIRE_VERSION } from '../../src/game/session/version';
import type { AccountCosmetics } from '../../src/game/sim/world/playerRecord';
import type { GameProfile } from '../../src/game/sim/world/worldContext';
import type { Link } from './wire/link';
import type { LiveRealm } from './wire/liveRealm';
import type { Presence } from './wire/presence';

export interface RealmName {
  profile: GameProfile;
  name: string;
}

export class Realms {
  private readonly running = new Map<string, LiveRealm>();
  private readonly opening = new Map<string, Promise<LiveRealm>>();

  /** `open` builds the world of a realm, and answers it running. */
  constructor(
    readonly names: readonly RealmName[],
    private readonly open: (realm: RealmName) => Promise<LiveRealm>,
    private readonly log: (line: string) => void,
  ) {}

  /** For the one that the process begins with. */
  add(name: string, live: LiveRealm): void {
    this.running.set(name, live);
  }

  /** It has stopped, and the next greeting begins it anew. */
  forget(name: string): void {
    this.running.delete(name);
  }

  named(name: string): RealmName | undefined {
    return this.names.find((realm) => realm.name === name);
  }

  /** The class by which players know a character there. */
  classOn(realm: string, cls: PlayerClass): string {
    return profileClassOf(cls, this.named(realm)?.profile ?? '');
  }

  ofProfile(profile: string): RealmName | undefined {
    return this.names.find((realm) => realm.profile === profile);
  }

  /** Undefined for one that nobody has greeted yet. */
  at(name: string): LiveRealm | undefined {
    return this.running.get(name);
  }

  /** Begins with it if need be. Rejects when its world can't be built; the others run on. */
  reach(name: string): Promise<LiveRealm> {
    const live = this.running.get(name);
    if (live) return Promise.resolve(live);
    const realm = this.named(name);
    if (!realm) return Promise.reject(new Error(`There is no realm ${name}`));
    let opening = this.opening.get(name);
    if (!opening) {
      opening = this.open(realm)
        .then((opened) => {
          this.running.set(name, opened);
          return opened;
        })
        .catch((error) => {
          this.log(`The realm ${name} could not be opened: ${error}`);
          throw error;
        })
        .finally(() => this.opening.delete(name));
      this.opening.set(name, opening);
    }
    return opening;
  }

  /** What can't be built now is tried again by the first who greets it. */
  async reachAll(): Promise<void> {
    await Promise.allSettled(this.names.map(({ name }) => this.reach(name)));
  }

  /** Once what is being opened has been opened. */
  async settled(): Promise<void> {
    await Promise.allSettled(this.opening.values());
  }

  /** A greeting that is meant for another realm than the one at the door. */
  async pass(link: Link, hello: HelloFrame, refusalOf: (realm: RealmName) => string | null): Promise<void> {
    const realm = this.ofProfile(hello.profile);
    // Nobody sets a world going who couldn't enter it.
    const refusal = !realm
      ? byeReasons.rejected
      : hello.version !== WIRE_VERSION
        ? byeReasons.otherVersion
        : refusalOf(realm);
    if (!realm || refusal) return link.bye(refusal ?? byeReasons.rejected);
    try {
      const live = await this.reach(realm.name);
      if (link.open) live.receive(link, hello);
    } catch {
      link.bye(refusals.realmUnavailable);
    }
  }

  // Across all of them: a character is in one world at most, but an account may be in several.

  get all(): LiveRealm[] {
    return [...this.running.values()];
  }

  /** The world that a character is in just now. */
  holding(characterId: number): LiveRealm | undefined {
    return this.all.find((live) => live.isInWorld(characterId));
  }

  isInWorld(characterId: number): boolean {
    return this.holding(characterId) !== undefined;
  }

  hasInWorld(accountId: number): boolean {
    return this.all.some((live) => live.hasInWorld(accountId));
  }

  get playerCount(): number {
    return this.all.reduce((sum, live) => sum + live.playerCount, 0);
  }

  get onlineCount(): number {
    return this.all.reduce((sum, live) => sum + live.onlineCount, 0);
  }

  get people(): Presence[] {
    return this.all.flatMap((live) => [...live.people]);
  }

  /** The one record that all of an account share who are in any world. */
  cosmeticsOf(accountId: number): AccountCosmetics | undefined {
    return this.all.flatMap((live) => live.peopleOf(accountId)).at(0)?.viewer.record.accountCosmetics;
  }

  refreshAccount(accountId: number): void {
    for (const live of this.all) live.refreshAccount(accountId);
  }

  restyle(accountId: number): void {
    for (const live of this.all) live.community.restyle(accountId);
  }

  endSockets(accountId: number, hasEnded: (tokenId: string) => boolean): void {
    for (const live of this.all) live.endSockets(accountId, hasEnded);
  }

  reviewWatchers(): void {
    for (const live of this.all) live.reviewWatchers();
  }

  closeBlocked(isBlocked: (address: string) => boolean): void {
    for (const live of this.all) live.closeBlocked(isBlocked);
  }

  /** All of an account's characters, body and all. */
  expelAccount(accountId: number, reason: string): void {
    for (const live of this.all) {
      for (const { characterId } of live.peopleOf(accountId)) live.expel(characterId, reason);
      live.listCupWinners();
    }
  }
}
