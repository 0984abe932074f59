// What the player's group has dealt and healed, fight by fight. It counts whether a meter is open or not.
import type { Id, PlayerClass } from '../../game/content/shared/constants';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import { unitName } from '../frames/unitWords';

export const IDLE_SECONDS = 5;
export const KEPT_FIGHTS = 10;

export type MeteredWorld = Pick<GameWorld, 'playerId' | 'player' | 'entities' | 'partyInfo'>;

export interface AbilityEntry {
  petName: string | null;
  /** In English, as the world says it; null for a plain swing. */
  ability: string | null;
  amount: number;
}

export interface Member {
  pid: Id;
  name: string;
  cls: PlayerClass | null;
}

export interface MemberTally extends Member {
  dmg: number;
  heal: number;
  /** Empty in the total, which would otherwise remember every creature ever hit. */
  dmgByMob: Map<Id, number>;
  dmgByAbility: Map<string, AbilityEntry>;
  healByAbility: Map<string, AbilityEntry>;
}

export interface Encounter {
  /** Milliseconds of the page's clock. */
  startedAt: number;
  /** Seconds. */
  duration: number;
  tallies: Map<Id, MemberTally>;
  /** The one with the most health of all that were hit. It gives the fight its name. */
  mainMob: Pick<Entity, 'id' | 'name' | 'templateId' | 'maxHp'> | null;
}

const newEncounter = (startedAt: number, duration: number): Encounter => ({
  startedAt,
  duration,
  tallies: new Map(),
  mainMob: null,
});

const secondsBetween = (from: number, to: number) => Math.max(1, (to - from) / 1000);

/** The member of the group that a unit is or belongs to. */
export function memberIdBehind(world: MeteredWorld, id: Id): Id | null {
  const pid = world.entities.get(id)?.ownerId ?? id;
  if (pid === world.playerId) return pid;
  return world.partyInfo?.members.some((member) => member.pid === pid) ? pid : null;
}

export function memberOf(world: MeteredWorld, pid: Id): Member {
  const listed = world.partyInfo?.members.find((member) => member.pid === pid);
  const name = listed?.name ?? world.entities.get(pid)?.name ?? `#${pid}`;
  return { pid, name, cls: listed?.cls ?? (pid === world.playerId ? (world.player.templateId as PlayerClass) : null) };
}

function book(entries: Map<string, AbilityEntry>, { petName, ability, amount }: AbilityEntry): void {
  const key = `${petName ?? ''}\n${ability ?? ''}`;
  const entry = entries.get(key);
  if (entry) entry.amount += amount;
  else entries.set(key, { petName, ability, amount });
}

export class EncounterTally {
  current: Encounter | null = null;
  /** Newest first. */
  readonly history: Encounter[] = [];
  /** Its duration is that of the fights that have ended. */
  readonly allTime = newEncounter(0, 0);
  private lastActivity = 0;
  /** The pets of this fight. A guardian may be gone before its last bolt is seen to land. */
  private readonly pets = new Map<Id, Entity>();

  constructor(private readonly world: MeteredWorld) {}

  onEvent(event: WorldEvent, now: number): void {
    if (event.type !== 'damage' && (event.type !== 'heal2' || event.cueOnly)) return;
    const { world } = this;
    const { sourceId, targetId, ability, amount } = event;
    const source = world.entities.get(sourceId) ?? this.pets.get(sourceId);
    const pid = memberIdBehind(world, source?.ownerId ?? sourceId);
    if (pid === null && memberIdBehind(world, targetId) === null) return;
    this.current ??= newEncounter(now, 1);
    this.lastActivity = now;
    if (pid === null || amount <= 0) return;

    const pet = pid === sourceId ? undefined : source;
    if (pet) this.pets.set(sourceId, pet);
    const entry = { petName: pet ? unitName(pet) : null, ability, amount };
    const target = world.entities.get(targetId);
    if (event.type === 'heal2') this.countHealing(this.current, pid, entry);
    else if (event.kind === 'hit' && target?.kind === 'mob') this.countDamage(this.current, pid, entry, target);
  }

  update(now: number): void {
    if (!this.current) return;
    this.current.duration = secondsBetween(this.current.startedAt, now);
    if (now - this.lastActivity >= IDLE_SECONDS * 1000 && !this.isGroupHunted()) this.endEncounter();
  }

  endEncounter(): void {
    const ended = this.current;
    this.current = null;
    this.pets.clear();
    if (!ended?.tallies.size) return;
    ended.duration = secondsBetween(ended.startedAt, this.lastActivity);
    this.allTime.duration += ended.duration;
    if (this.history.unshift(ended) > KEPT_FIGHTS) this.history.pop();
  }

  private isGroupHunted(): boolean {
    for (const { kind, dead, aggroTargetId } of this.world.entities.values()) {
      if (kind !== 'mob' || dead || aggroTargetId === null) continue;
      if (memberIdBehind(this.world, aggroTargetId) !== null) return true;
    }
    return false;
  }

  private countDamage(fight: Encounter, pid: Id, entry: AbilityEntry, { id, name, templateId, maxHp }: Entity): void {
    const ofFight = this.tally(fight, pid);
    for (const tally of [ofFight, this.tally(this.allTime, pid)]) {
      tally.dmg += entry.amount;
      book(tally.dmgByAbility, entry);
    }
    ofFight.dmgByMob.set(id, (ofFight.dmgByMob.get(id) ?? 0) + entry.amount);
    if (maxHp > (fight.mainMob?.maxHp ?? 0)) fight.mainMob = { id, name, templateId, maxHp };
  }

  private countHealing(fight: Encounter, pid: Id, entry: AbilityEntry): void {
    for (const tally of [this.tally(fight, pid), this.tally(this.allTime, pid)]) {
      tally.heal += entry.amount;
      book(tally.healByAbility, entry);
    }
  }

  /** Who comes back after a lost connection has a new id, and keeps his row. */
  private tally({ tallies }: Encounter, pid: Id): MemberTally {
    const known = tallies.get(pid);
    if (known) return known;
    const member = memberOf(this.world, pid);
    const former = [...tallies.values()].find(
      (other) => other.name === member.name && memberIdBehind(this.world, other.pid) === null,
    );
    if (former) tallies.delete(former.pid);
    const tally = former
      ? { ...former, pid, cls: member.cls ?? former.cls }
      : { ...member, dmg: 0, heal: 0, dmgByMob: new Map(), dmgByAbility: new Map(), healByAbility: new Map() };
    tallies.set(pid, tally);
    return tally;
  }
}
