// What lasts of a player's unit. Leaving and coming back cures nothing and resets no cooldown.
import { zoneAt } from '../../content/activeWorld';
import { classDefs } from '../../content/classes/classDefs';
import { delveDefAt, dungeonAtX } from '../../content/instances/space';
import { type ModularAppearance, sanitizeAppearance } from '../../content/models/appearance';
import { clamp } from '../../content/shared/formulas';
import type { Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { isRecord } from '../../content/shared/records';
import { currentWaterLevel } from '../../content/terrain/water';
import { distanceToZone } from '../../content/zones/zoneDef';
import { EXHAUSTION_IDS, EXHAUSTIONS, type Exhaustion, exhaustionsOf } from '../auras/exhaustion';
import { grantState } from '../auras/states';
import { rescaleAbilityCharges } from '../casting/cooldowns';
import { type CooldownSnapshot, restoreCooldownSnapshot, snapshotCooldowns } from '../combat/snapshots';
import { applySicknessAura, type SicknessKind, sicknessOf } from '../combat/spirit';
import { type DungeonInstance, instanceAt } from '../instances/copies';
import { beforeKeeper, delvePlaceHolding } from '../instances/delves/entering';
import { placeBeforeDoor } from '../instances/doors';
import { followCarriedBody } from '../instances/ghosts';
import { instanceMessages } from '../instances/messages';
import { type RiftInstance, riftRunAt } from '../instances/rifts/run';
import { placeOnGround } from '../movement/ground';
import { findSafePos } from '../movement/paths';
import { beforeMatch } from '../pvp/lending';
import { characterKey } from '../world/characterKey';
import type { AbilityCharge, Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import {
  amount,
  anyNumber,
  type Decisions,
  flag,
  isKey,
  key,
  listOf,
  mended,
  oneOf,
  optional,
  orNull,
  plain,
  roundSeconds,
  shape,
  wholeBetween,
} from './keepers';

/** How far out to sea a swimmer still belongs to the world. */
const OFFSHORE = 200; // yards
const DRY = 0.3; // yards above the water

interface Death {
  ghost: boolean;
  /** A ghost's body, unless it went with the dungeon that it lay in. */
  corpse?: Point;
}

export interface SavedUnit {
  level: number;
  pos: Point;
  /** Where he was before he went into a rift, or a script led him into a dungeon: either may be gone when he comes back. */
  wayOut?: Point;
  facing: number;
  hp: number;
  /** The resource of his class, whatever shape he was in. */
  resource: number;
  death: Death | null;
  sickness: { kind: SicknessKind; remaining: number } | null;
  exhaustions: Exhaustion[];
  cooldowns?: CooldownSnapshot;
  appearance: ModularAppearance | null;
  helmHidden: boolean;
  weaponStowed: boolean;
  /** The chat's. A page that finds its realm restarted doesn't join them anew. */
  channels: string[];
}

const place = { x: anyNumber, z: anyNumber };

export const keptUnit: Decisions<SavedUnit> = {
  // How far one can come, the rules of the game say.
  level: wholeBetween(1, Number.MAX_SAFE_INTEGER),
  pos: shape<Point>(place),
  wayOut: optional(shape<Point>(place)),
  facing: anyNumber,
  hp: amount,
  resource: amount,
  death: orNull(
    shape<Death>({
      ghost: flag,
      corpse: optional(shape<Point>(place)),
    }),
  ),
  sickness: orNull(
    shape<NonNullable<SavedUnit['sickness']>>({ kind: oneOf(['resurrection', 'unstuck']), remaining: amount }),
  ),
  exhaustions: listOf(shape<Exhaustion>({ id: oneOf(EXHAUSTION_IDS), remaining: amount })),
  // Its entries are checked as they are restored.
  cooldowns: plain(isRecord),
  appearance: orNull(mended(plain<ModularAppearance>(isRecord), sanitizeAppearance)),
  helmHidden: flag,
  weaponStowed: flag,
  channels: listOf(key),
};

export function describeUnit(ctx: WorldContext, unit: Entity, record: PlayerRecord): SavedUnit {
  const { corpsePos, modularAppearance } = unit;
  const corpse = corpsePos ? { x: corpsePos.x, z: corpsePos.z } : undefined;
  const potionLeft = roundSeconds(unit.potionCooldownUntil - ctx.time);
  const choices = {
    exhaustions: exhaustionsOf(unit),
    appearance: modularAppearance && sanitizeAppearance(modularAppearance),
    helmHidden: unit.helmHidden,
    weaponStowed: unit.weaponStowed,
    channels: [...(ctx.channelSubs.get(unit.id) ?? [])],
  };
  const lent = beforeMatch(ctx, record);
  if (lent) {
    const { level, home, pools } = lent;
    return {
      level,
      pos: home,
      facing: home.facing,
      hp: pools.hp,
      resource: pools.resource,
      death: null,
      sickness: pools.sickness ?? null,
      cooldowns: snapshotCooldowns(pools.cooldowns, potionLeft, 0, pools.abilityCharges) ?? undefined,
      ...choices,
    };
  }
  return {
    level: unit.level,
    pos: unit.pos,
    wayOut: riftRunAt(ctx, unit.pos)?.returnPos ?? scriptedWayOut(ctx, unit),
    facing: unit.facing,
    hp: unit.hp,
    resource: isInForm(unit, record) ? unit.savedMana : unit.resource,
    death: unit.dead ? { ghost: unit.ghost, corpse } : null,
    sickness: sicknessOf(unit),
    cooldowns: snapshotCooldowns(unit.cooldowns, potionLeft, 0, unit.abilityCharges) ?? undefined,
    ...choices,
  };
}

/** Whoever casts by mana, and has another bar while he is a beast. The second game gives mana to every class. */
const isInForm = ({ resourceType }: Entity, { cls }: PlayerRecord): boolean =>
  resourceType !== 'mana' && classDefs[cls].resourceType === 'mana';

/** Where he stood before a script led him in. */
function scriptedWayOut(ctx: WorldContext, { id, pos }: Entity): Point | undefined {
  const way = instanceAt(ctx, pos)?.scriptedReturnPositions.get(id);
  return way && { x: way.x, z: way.z };
}

/** The copy that a saved place lies in, if it still is the one that he was in. */
function copyHolding(ctx: WorldContext, record: PlayerRecord, at: Point): DungeonInstance | null {
  const copy = instanceAt(ctx, at);
  return copy?.enteredBy.has(characterKey(record)) ? copy : null;
}

/** The same for a rift, whose run takes him back. */
function riftHolding(ctx: WorldContext, record: PlayerRecord, at: Point): RiftInstance | null {
  const run = riftRunAt(ctx, at);
  if (!run?.enteredBy.has(characterKey(record))) return null;
  run.memberIds.add(record.entityId);
  return run;
}

/** What was inside a dungeon that has forgotten him is now before its door. */
function inOpenWorld(ctx: WorldContext, at: Point | undefined): Point | undefined {
  const dungeon = at && dungeonAtX(at.x);
  const delve = at && delveDefAt(at.x);
  const point = delve ? beforeKeeper(ctx, delve) : dungeon ? placeBeforeDoor(ctx, dungeon) : at;
  return point && distanceToZone(zoneAt(point.x, point.z), point.x, point.z) <= OFFSHORE ? point : undefined;
}

function restorePlace(
  ctx: WorldContext,
  unit: Entity,
  record: PlayerRecord,
  { pos, wayOut, facing = 0 }: Partial<SavedUnit>,
): void {
  const isThere = pos && (copyHolding(ctx, record, pos) ?? riftHolding(ctx, record, pos));
  const inDelve = pos && delvePlaceHolding(ctx, record, pos);
  const from = isThere ? pos : (inDelve ?? inOpenWorld(ctx, wayOut ?? pos) ?? ctx.worldContent.playerStart);
  // The coast and the houses may have moved since the save.
  const { x, z } = findSafePos(ctx, from.x, from.z, currentWaterLevel() + DRY, MOVEMENT.bodyRadius);
  placeOnGround(ctx, unit, x, z);
  const isRunOver = pos && !isThere && !inDelve && !wayOut && (dungeonAtX(pos.x) ?? delveDefAt(pos.x));
  if (isRunOver) ctx.notice(unit.id, instanceMessages.allReset);
  // Only once: who could wake again and again would slip past any guard by logging out.
  const key = characterKey(record);
  if (!ctx.wakings.has(key)) ctx.wakings.set(key, { x, z, at: ctx.time });
  unit.facing = facing;
  unit.prevFacing = facing;
}

function restoreCooldowns(ctx: WorldContext, unit: Entity, record: PlayerRecord, saved?: CooldownSnapshot): void {
  const charges = new Map<string, AbilityCharge>();
  const abilityInfo = (id: string) => {
    const known = record.known.find(({ def }) => def.id === id);
    return known && { maxCharges: 1 + known.bonusCharges, cooldown: known.cooldown };
  };
  unit.cooldowns.clear();
  unit.potionCooldownUntil = restoreCooldownSnapshot(saved, unit.cooldowns, ctx.time, charges, abilityInfo, isKey);
  unit.potionCdRemaining = Math.max(0, unit.potionCooldownUntil - ctx.time);
  unit.firebottleCdRemaining = Math.max(0, (record.firebottleReadyAt ?? 0) - ctx.time);
  unit.abilityCharges = charges.size > 0 ? charges : undefined;
  // A save made during a match has the charges of the build with which he entered it.
  rescaleAbilityCharges(unit, record.known);
}

function restoreExhaustions(ctx: WorldContext, unit: Entity, saved: readonly Exhaustion[] = []): void {
  for (const { id, remaining } of saved) {
    const exhaustion = EXHAUSTIONS[id];
    if (remaining > 0) grantState(ctx, unit, { ...exhaustion, duration: Math.min(remaining, exhaustion.duration) });
  }
}

function restoreDeath(
  ctx: WorldContext,
  unit: Entity,
  record: PlayerRecord,
  { ghost, corpse }: Death,
  wayOut: Point | undefined,
): void {
  unit.dead = true;
  unit.ghost = ghost;
  if (!ghost) unit.hp = 0;
  if (!ghost || !corpse) return;
  const copy = copyHolding(ctx, record, corpse);
  // A script's room has no door before which it could lie: it goes where its spirit wakes.
  const lies = copy || riftHolding(ctx, record, corpse) ? corpse : (inOpenWorld(ctx, corpse) ?? wayOut);
  if (!lies) return;
  unit.corpseInstanceId = copy?.exitId ?? null;
  unit.corpsePos = ctx.groundPos(lies.x, lies.z);
}

/** A spirit whose party has gone deeper into the rift wakes there, beside its body. */
function besideItsBody(ctx: WorldContext, record: PlayerRecord, saved: Partial<SavedUnit>): Partial<SavedUnit> {
  const { pos, death } = saved;
  const body = pos && death?.ghost ? followCarriedBody(ctx, record, pos) : null;
  if (!body || !death) return saved;
  return { ...saved, pos: body, death: { ...death, corpse: death.corpse && { ...death.corpse, ...body } } };
}

/** Onto a unit whose level and stats are in place. */
export function restoreUnit(ctx: WorldContext, unit: Entity, record: PlayerRecord, kept: Partial<SavedUnit>): void {
  const saved = besideItsBody(ctx, record, kept);
  restorePlace(ctx, unit, record, saved);
  restoreCooldowns(ctx, unit, record, saved.cooldowns);
  if (saved.sickness) applySicknessAura(ctx, unit, saved.sickness.kind, saved.sickness.remaining);
  restoreExhaustions(ctx, unit, saved.exhaustions);
  unit.hp = clamp(saved.hp ?? unit.maxHp, 1, unit.maxHp);
  unit.resource = Math.min(saved.resource ?? unit.resource, unit.maxResource);
  if (saved.death) restoreDeath(ctx, unit, record, saved.death, saved.wayOut);
  unit.modularAppearance = saved.appearance ?? null;
  unit.helmHidden = saved.helmHidden ?? false;
  unit.weaponStowed = saved.weaponStowed ?? false;
  if (saved.channels?.length) ctx.channelSubs.set(unit.id, new Set(saved.channels));
}
