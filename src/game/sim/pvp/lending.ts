// A match borrows a character and gives him back as he was: where he stood, with his wounds, cooldowns, sickness, pet and
// level. Until then he is also saved like that, so that neither a crash nor a restart keeps what the match has lent him.
import type { Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { removeAuras } from '../auras/applyAura';
import { isForm } from '../auras/auraKinds';
import { stopCast } from '../casting/advanceCast';
import { setComboPoints } from '../casting/cost';
import { tickClass } from '../classes/classHooks';
import { LONG_AGO } from '../combat/engagement';
import { type CombatSnapshot, combatSnapshotOf, restoreCombatSnapshot } from '../combat/snapshots';
import { auraOutlivesDeath, isSickness } from '../combat/spirit';
import { recalcPlayer } from '../combat/stats';
import { cancelTrade } from '../economy/trade';
import { leaveDungeonFinder } from '../finder/queue';
import { dropFromThreat } from '../mobs/threat';
import { placeOnGround } from '../movement/ground';
import { petOf } from '../pets/pets';
import { bringPetsAlong, type PersistedPetRecord, persistedPetOf, restorePersistedPet } from '../pets/savedPet';
import { raiseFallenPet, removePersistentPet } from '../pets/summoning';
import { forceDismount } from '../riding/mounts';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { loseDuel } from './duels';

export interface ReturnPoint extends Point {
  facing: number;
}

/** What a match of any kind keeps of its fighters. */
export interface HeldBack {
  returns: Map<Id, ReturnPoint>;
  preMatchPools: Map<Id, CombatSnapshot>;
  preMatchPets: Map<Id, PersistedPetRecord | null>;
}

export function borrowFighter(ctx: WorldContext, held: HeldBack, unit: Entity): void {
  const { id, facing } = unit;
  loseDuel(ctx, id);
  cancelTrade(ctx, id);
  leaveDungeonFinder(ctx, id);
  stopCast(ctx, unit);
  forceDismount(unit);
  // In his own shape, so that the resource that is kept is his class's.
  removeAuras(ctx, unit, ({ kind }) => isForm(kind));
  held.returns.set(id, { x: unit.pos.x, z: unit.pos.z, facing });
  held.preMatchPools.set(id, combatSnapshotOf(unit));
  held.preMatchPets.set(id, persistedPetOf(ctx, unit));
}

export function returnFighter(ctx: WorldContext, held: HeldBack, unit: Entity): void {
  const home = held.returns.get(unit.id);
  const pools = held.preMatchPools.get(unit.id);
  if (!home || !pools) return;
  unit.dead = unit.ghost = false;
  readyFighter(ctx, unit, { clearPrep: true });
  const pet = petOf(ctx, unit.id);
  if (pet) removePersistentPet(ctx, pet);
  sendFighter(ctx, unit, home, home.facing);
  restoreCombatSnapshot(ctx, unit, pools);
  restorePersistedPet(ctx, unit, held.preMatchPets.get(unit.id) ?? null);
  ctx.emit({ type: 'respawn', pid: unit.id });
}

export function sendFighter(ctx: WorldContext, unit: Entity, { x, z }: Point, facing: number): void {
  placeOnGround(ctx, unit, x, z);
  unit.facing = unit.prevFacing = facing;
  dropFromThreat(ctx, unit.id);
  bringPetsAlong(ctx, unit);
}

/** How a fighter is saved: as he will come back. Null for who is in no match. */
export function beforeMatch(ctx: WorldContext, { entityId: pid, fiestaRestore }: PlayerRecord) {
  const held: HeldBack | undefined = ctx.arenaMatches.get(pid);
  const home = held?.returns.get(pid);
  const pools = held?.preMatchPools.get(pid);
  return home && pools ? { level: fiestaRestore?.level ?? ctx.entities.get(pid)?.level ?? 1, home, pools } : null;
}

export function petToSave(ctx: WorldContext, owner: Entity): PersistedPetRecord | null {
  const held: HeldBack | undefined = ctx.arenaMatches.get(owner.id);
  return held ? (held.preMatchPets.get(owner.id) ?? null) : persistedPetOf(ctx, owner);
}

export interface Readying {
  /** Also what he had prepared: buffs, cooldowns, charges. */
  clearPrep?: boolean;
  keepValidTargetPids?: readonly Id[];
}

/** Whole, rested and with empty hands. His pet with him. */
export function readyFighter(ctx: WorldContext, unit: Entity, { clearPrep, keepValidTargetPids }: Readying = {}): void {
  const record = ctx.players.get(unit.id);
  if (!record) return;
  unit.dead = unit.ghost = false;
  stopCast(ctx, unit);
  if (clearPrep) {
    removeAuras(ctx, unit, (aura) => !auraOutlivesDeath(aura) || isSickness(aura));
    unit.cooldowns.clear();
    unit.abilityCharges = undefined;
    unit.ccDr.clear();
  }
  recalcPlayer(ctx, unit);
  unit.hp = unit.maxHp;
  unit.resource = unit.resourceType === 'rage' ? 0 : unit.maxResource;
  if (!keepValidTargetPids?.includes(unit.targetId ?? -1)) unit.targetId = null;
  Object.assign(unit, {
    autoAttack: false,
    queuedOnSwing: null,
    queuedCastAbility: null,
    queuedCastAim: null,
    gcdRemaining: 0,
    swingTimer: 0,
    chargeTargetId: null,
    leap: undefined,
    followTargetId: null,
    combatTimer: LONG_AGO,
    inCombat: false,
    sitting: false,
    eating: null,
    drinking: null,
  });
  unit.chargePath.length = 0;
  record.moveInput = emptyMoveInput();
  setComboPoints(ctx, unit, 0);
  tickClass(ctx, unit, record);
  const pet = petOf(ctx, unit.id);
  if (pet?.dead) raiseFallenPet(ctx, unit, pet, 1);
  else if (pet) pet.hp = pet.maxHp;
}
