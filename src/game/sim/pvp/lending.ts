// A match borrows a character and gives him back as he was: where he stood, with his wounds, cooldowns, sickness, pet and
// level. Until then he is also saved like that, so that neither a crash nor a restart keeps what the match has lent him.
import { isInstanceSpace } from '../../content/instances/space';
import type { Id } from '../../content/shared/constants';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { removeAuras } from '../auras/applyAura';
import { isForm } from '../auras/auraKinds';
import { stopCast } from '../casting/advanceCast';
import { rescaleAbilityCharges } from '../casting/cooldowns';
import { setComboPoints } from '../casting/cost';
import { tickClass } from '../classes/classHooks';
import { LONG_AGO } from '../combat/engagement';
import { type CombatSnapshot, combatSnapshotOf, restoreCombatSnapshot } from '../combat/snapshots';
import { applySicknessAura, auraOutlivesDeath, isSickness } from '../combat/spirit';
import { recalcPlayer } from '../combat/stats';
import { cancelTrade } from '../economy/trade';
import { dungeonOf, instanceAt } from '../instances/copies';
import { leaveDelve } from '../instances/delves/entering';
import { delveRunForPlayer } from '../instances/delves/run';
import { leaveDungeonInstance, placeBeforeDoor } from '../instances/doors';
import { leaveRift } from '../instances/rifts/entering';
import { riftRunAt } from '../instances/rifts/run';
import { dropFromThreat } from '../mobs/threat';
import { type Footing, placeOnFooting } from '../movement/ground';
import { petOf } from '../pets/pets';
import { bringPetsAlong, type PersistedPetRecord, persistedPetOf, restorePersistedPet } from '../pets/savedPet';
import { raiseFallenPet, removePersistentPet } from '../pets/summoning';
import { forceDismount } from '../riding/mounts';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { loseDuel } from './duels';
import { leaveOtherQueues } from './queues';

export interface ReturnPoint extends Footing {
  facing: number;
}

/** What a match of any kind keeps of its fighters. */
export interface HeldBack {
  returns: Map<Id, ReturnPoint>;
  preMatchPools: Map<Id, CombatSnapshot>;
  preMatchPets: Map<Id, PersistedPetRecord | null>;
}

/** What is kept of him by the match that has borrowed him. Undefined: he is in none. */
export const heldBackOf = (ctx: WorldContext, pid: Id): HeldBack | undefined => ctx.lentFighters.get(pid);

/** Whoever fights was called from wherever he was: out of his queues, off his horse, and out of the depths. */
export function borrowFighter(ctx: WorldContext, held: HeldBack, unit: Entity): void {
  const { id } = unit;
  leaveOtherQueues(ctx, id);
  loseDuel(ctx, id);
  cancelTrade(ctx, id);
  stopCast(ctx, unit);
  forceDismount(unit);
  callToLife(ctx, unit);
  leadOutside(ctx, unit);
  // In his own shape, so that the resource that is kept is his class's.
  removeAuras(ctx, unit, ({ kind }) => isForm(kind));
  ctx.lentFighters.set(id, held);
  held.returns.set(id, { ...unit.pos, facing: unit.facing });
  held.preMatchPools.set(id, combatSnapshotOf(unit));
  held.preMatchPets.set(id, persistedPetOf(ctx, unit));
}

/** Who has died while he waited fights all the same, and comes back alive. */
function callToLife(ctx: WorldContext, unit: Entity): void {
  if (!unit.dead) return;
  const record = ctx.players.get(unit.id);
  if (record) ctx.ghostInstanceBindings.delete(characterKey(record));
  riseAgain(unit);
  unit.hp = 1;
}

function riseAgain(unit: Entity): void {
  unit.dead = unit.ghost = false;
  unit.corpsePos = null;
  unit.corpseTimer = 0;
  unit.corpseInstanceId = null;
}

/** He will come back before the door of whatever dungeon, delve or rift he was in. */
export function leadOutside(ctx: WorldContext, unit: Entity): void {
  if (!isInstanceSpace(unit.pos.x)) return;
  const copy = instanceAt(ctx, unit.pos);
  if (delveRunForPlayer(ctx, unit.id)) leaveDelve(ctx, unit.id);
  else if (riftRunAt(ctx, unit.pos)) leaveRift(ctx, unit.id);
  else if (copy && !leaveDungeonInstance(ctx, unit.id)) {
    // A closed boss room holds those who walk, not those who are called.
    const { x, z, facing } = placeBeforeDoor(ctx, dungeonOf(copy));
    sendFighter(ctx, unit, { x, z }, facing);
  }
}

/** `rested`: he has left by himself, and isn't given back his wounds and cooldowns. */
export function returnFighter(ctx: WorldContext, held: HeldBack, unit: Entity, rested = false): void {
  const home = held.returns.get(unit.id);
  const pools = held.preMatchPools.get(unit.id);
  forgetFighter(ctx, unit.id);
  if (!home || !pools) return;
  riseAgain(unit);
  readyArenaFighter(ctx, unit, { clearPrep: true });
  const pet = petOf(ctx, unit.id);
  if (pet) removePersistentPet(ctx, pet);
  sendFighter(ctx, unit, home, home.facing);
  if (!rested) {
    restoreCombatSnapshot(ctx, unit, pools);
    // He may have changed his talents meanwhile.
    rescaleAbilityCharges(unit, ctx.players.get(unit.id)?.known ?? []);
  } else if (pools.sickness) applySicknessAura(ctx, unit, pools.sickness.kind, pools.sickness.remaining);
  restorePersistedPet(ctx, unit, held.preMatchPets.get(unit.id) ?? null);
  held.returns.delete(unit.id);
  ctx.emit({ type: 'respawn', pid: unit.id });
}

/** For one who is gone from the world. */
export function forgetFighter(ctx: WorldContext, pid: Id): void {
  ctx.lentFighters.delete(pid);
}

export function sendFighter(ctx: WorldContext, unit: Entity, to: Footing, facing: number): void {
  placeOnFooting(ctx, unit, to);
  unit.facing = unit.prevFacing = facing;
  dropFromThreat(ctx, unit.id);
  bringPetsAlong(ctx, unit);
}

/** How a fighter is saved: as he will come back. Null for who is in no match. */
export function beforeMatch(ctx: WorldContext, { entityId: pid, fiestaRestore }: PlayerRecord) {
  const held = heldBackOf(ctx, pid);
  const home = held?.returns.get(pid);
  const pools = held?.preMatchPools.get(pid);
  return home && pools ? { level: fiestaRestore?.level ?? ctx.entities.get(pid)?.level ?? 1, home, pools } : null;
}

export function petToSave(ctx: WorldContext, owner: Entity): PersistedPetRecord | null {
  const held = heldBackOf(ctx, owner.id);
  return held ? (held.preMatchPets.get(owner.id) ?? null) : persistedPetOf(ctx, owner);
}

export interface Readying {
  /** Also what he had prepared: buffs, cooldowns, charges. */
  clearPrep?: boolean;
  keepValidTargetPids?: readonly Id[];
}

/** Whole, rested and with empty hands. His pet with him. */
export function readyArenaFighter(
  ctx: WorldContext,
  unit: Entity,
  { clearPrep, keepValidTargetPids }: Readying = {},
): void {
  const record = ctx.players.get(unit.id);
  if (!record) return;
  riseAgain(unit);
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
