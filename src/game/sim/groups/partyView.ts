// What the members of a party know of each other, however far apart they are. It is the same for all of them.
import type { KnownAbility } from '../../content/abilities/ability';
import type { AuraKind } from '../../content/abilities/auraKind';
import type { TalentRole } from '../../content/classes/talents';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { isHarmfulAura } from '../auras/auraKinds';
import { sumAuras } from '../auras/find';
import { playerMods, resolvedAbility } from '../casting/known';
import { rewindableHealth } from '../classes/kits/mageArcane';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { type MasterLoot, type PartyRecord, type RaidGroup, raidGroupOf } from './party';
import type { Readiness } from './readyCheck';

const AGGRO_RANGE = 50; // yards
const MOST_AURAS = 8;
/** What has longer to run is told in whole minutes, so that a blessing isn't news every second. */
const MINUTE = 60; // seconds

export interface PartyAuraView {
  id: string;
  kind: AuraKind;
  /** Harmful. */
  neg: boolean;
  /** Whole seconds. Absent: it doesn't run out. */
  remaining?: number;
  /** What a shield still holds, in percent of its bearer's maximum health. */
  poolPct?: number;
}
export interface PartyMemberView {
  pid: Id;
  name: string;
  cls: PlayerClass;
  level: number;
  hp: number;
  mhp: number;
  res: number;
  mres: number;
  rtype: Entity['resourceType'];
  x: number;
  z: number;
  dead: 0 | 1;
  inCombat: 0 | 1;
  group: RaidGroup;
  absorb: number;
  /** Null without a specialisation. */
  role: TalentRole | null;
  /** What a mage's Rewind would give back right now, in percent of the maximum health. */
  rewind: { pct: number };
  connected: 0 | 1;
  hasAggro: 0 | 1;
  incomingHeal: number;
  auras: PartyAuraView[];
  /** His answer while a ready check runs. */
  ready: Readiness | null;
}
export interface PartyInfoView {
  leader: Id;
  raid: boolean;
  master: MasterLoot;
  /** By marker, the creature that carries it. */
  markers: readonly (Id | null)[];
  members: PartyMemberView[];
}

/** The average of the heals being cast right now, by the id of who will get them. */
export function estimateIncomingHeals(
  entities: Iterable<Entity>,
  resolveAbility: (abilityId: string, casterId: Id) => KnownAbility | null | undefined,
): Map<Id, number> {
  const incoming = new Map<Id, number>();
  for (const { id, kind, dead, castingAbility, castTargetId } of entities) {
    if (kind !== 'player' || dead || !castingAbility || castTargetId === null) continue;
    let amount = 0;
    for (const effect of resolveAbility(castingAbility, id)?.effects ?? []) {
      if (effect.type === 'heal' || effect.type === 'chainHeal') amount += (effect.min + effect.max) / 2;
    }
    if (amount > 0) incoming.set(castTargetId, (incoming.get(castTargetId) ?? 0) + amount);
  }
  return incoming;
}

/** A stranger's heal counts as well as a member's. */
function healsOnTheirWay(ctx: WorldContext, { members }: PartyRecord): Map<Id, number> {
  const casters: Entity[] = [];
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (unit?.castingAbility && members.includes(unit.castTargetId ?? -1)) casters.push(unit);
  }
  return estimateIncomingHeals(casters, (abilityId, pid) => resolvedAbility(ctx, pid, abilityId));
}

const hunts = ({ aggroTargetId, hostile, dead }: Entity, id: Id): boolean => aggroTargetId === id && hostile && !dead;

function holdsAggro(ctx: WorldContext, { id, pos, inCombat, targetId }: Entity): boolean {
  if (!inCombat) return false;
  // Mostly it is the one he is fighting, and no search is needed.
  const foe = ctx.entities.get(targetId ?? -1);
  if (foe && hunts(foe, id)) return true;
  let hunted = false;
  ctx.grid.forEachInRadius(pos.x, pos.z, AGGRO_RANGE, (unit) => {
    hunted ||= hunts(unit, id);
  });
  return hunted;
}

function auraRow(aura: Aura, maxHp: number): PartyAuraView {
  const { id, kind, remaining, permanent, value } = aura;
  const row: PartyAuraView = { id, kind, neg: isHarmfulAura(aura) };
  if (!permanent && Number.isFinite(remaining)) {
    row.remaining = remaining > MINUTE ? Math.ceil(remaining / MINUTE) * MINUTE : Math.ceil(remaining);
  }
  if (kind === 'absorb') row.poolPct = Math.ceil((100 * value) / maxHp);
  return row;
}

/** A healer's order: what harms, then what mends or shields, then the rest. */
const rank = ({ neg, kind }: PartyAuraView): number => (neg ? 0 : kind === 'hot' || kind === 'absorb' ? 1 : 2);

function auraRows({ auras, maxHp }: Entity): PartyAuraView[] {
  return auras
    .map((aura) => auraRow(aura, maxHp))
    .sort((a, b) => rank(a) - rank(b))
    .slice(0, MOST_AURAS);
}

const bit = (flag: boolean) => (flag ? 1 : 0);
const toTenths = (yards: number) => Math.round(yards * 10) / 10;

export function buildPartyView(ctx: WorldContext, party: PartyRecord): PartyInfoView {
  const incoming = healsOnTheirWay(ctx, party);
  const answers = ctx.readyChecks.get(party.id)?.responses;
  const rowOf = (record: PlayerRecord, unit: Entity): PartyMemberView => ({
    pid: unit.id,
    name: record.name,
    cls: record.cls,
    level: unit.level,
    hp: unit.hp,
    mhp: unit.maxHp,
    res: Math.round(unit.resource),
    mres: unit.maxResource,
    rtype: unit.resourceType,
    x: toTenths(unit.pos.x),
    z: toTenths(unit.pos.z),
    dead: bit(unit.dead),
    inCombat: bit(unit.inCombat),
    group: raidGroupOf(party, unit.id),
    absorb: Math.round(sumAuras(unit, 'absorb')),
    role: playerMods(record).role,
    rewind: { pct: Math.round((100 * rewindableHealth(ctx, unit)) / unit.maxHp) },
    connected: bit(!record.connectionLost),
    hasAggro: bit(holdsAggro(ctx, unit)),
    incomingHeal: incoming.get(unit.id) ?? 0,
    auras: auraRows(unit),
    ready: answers?.get(unit.id) ?? null,
  });
  return {
    leader: party.leader,
    raid: party.raid,
    master: { ...party.lootStrategies.master },
    markers: [...party.markers],
    members: party.members.flatMap((pid) => {
      const who = ctx.resolve(pid);
      return who ? rowOf(who.meta, who.e) : [];
    }),
  };
}
