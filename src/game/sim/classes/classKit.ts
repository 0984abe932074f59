import type { KnownAbility } from '../../content/abilities/ability';
import type { TalentMods } from '../../content/classes/talents';
import type { School } from '../../content/shared/constants';
import type { Cast } from '../casting/cast';
import type { GroundEffect } from '../casting/groundEffects';
import type { DamageOptions } from '../combat/damage';
import type { MeleeOutcome, WeaponHit } from '../combat/melee';
import type { RangedProfile } from '../combat/projectiles';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

/** What is special to a class, as answers to the shared rules. `unit` is always the player of that class. */
export interface ClassKit {
  /** Parries or blocks what comes from the front. */
  guardsFront?: boolean;
  fightsFromAfar?: boolean;
  /** Abilities that a second press switches off, besides shapes and stealth. */
  toggles?: readonly string[];
  /** Using one of these starts the cooldown of all. */
  sharedCooldown?: readonly string[];

  // One cast, in the order of these hooks.
  /** The ability under the player's present states. Changes nothing: bars and tooltips ask it too. */
  adjust?(ctx: WorldContext, unit: Entity, known: KnownAbility, mods: TalentMods): KnownAbility;
  /** True when the press ended something, and so casts nothing. */
  takesRecast?(ctx: WorldContext, unit: Entity, abilityId: string): boolean;
  waives?(unit: Entity, abilityId: string, gate: 'health' | 'behind'): boolean;
  /** Which of his class's own means he lacks: a currency, a pet. Bars ask it too. */
  shortage?(unit: Entity, known: KnownAbility): string | null;
  /** True while his states wait to make that ability stronger: its button lights up. */
  primes?(unit: Entity, abilityId: string): boolean;
  refusal?(ctx: WorldContext, cast: Cast): string | null;
  /** The cast is certain: time to spend the states that feed it. */
  beforeCast?(ctx: WorldContext, cast: Cast): void;
  onPaid?(ctx: WorldContext, cast: Cast): void;
  critBonus?(ctx: WorldContext, cast: Cast, target: Entity): number;
  hitMult?(ctx: WorldContext, cast: Cast, target: Entity): number;
  onHit?(ctx: WorldContext, cast: Cast, target: Entity, damage: number, crit: boolean): void;
  /** `whole` includes what the target had no room for. */
  onHeal?(ctx: WorldContext, cast: Cast, target: Entity, whole: number, restored: number): void;
  /** All effects have landed: at once, at a projectile's arrival, or with each tick of a channel. */
  afterImpact?(ctx: WorldContext, cast: Cast): void;
  /** Once for each cast, when it leaves the hand. */
  afterCast?(ctx: WorldContext, cast: Cast): void;
  /** A cast bar has begun to run. */
  onCastBar?(ctx: WorldContext, cast: Cast, seconds: number): void;
  onChannelEnd?(ctx: WorldContext, cast: Cast, completed: boolean): void;
  onGroundPulse?(ctx: WorldContext, unit: Entity, effect: GroundEffect, hits: number): void;

  // Attacking
  /** His bow, or the wand in his hand. */
  rangedWeapon?(unit: Entity): RangedProfile | null;
  /** True while he may not swing or shoot. */
  holdsBack?(ctx: WorldContext, unit: Entity): boolean;
  onWeaponHit?(ctx: WorldContext, unit: Entity, target: Entity, hit: WeaponHit): void;
  onChargeEnd?(ctx: WorldContext, unit: Entity, target: Entity | undefined, arrived: boolean): void;
  /** A blow of his or his companions' has taken health, and its victim hasn't fallen yet: time to mark, not to strike. */
  onWounding?(ctx: WorldContext, unit: Entity, target: Entity, damage: number): void;
  /** Any damage by him or his companions. */
  onDamageDealt?(ctx: WorldContext, unit: Entity, target: Entity, damage: number, options: DamageOptions): void;
  onKill?(ctx: WorldContext, unit: Entity): void;

  // Being attacked
  onDefended?(ctx: WorldContext, unit: Entity, outcome: MeleeOutcome): void;
  damageTakenMult?(ctx: WorldContext, unit: Entity, amount: number, school: School, source: Entity | null): number;
  /** From 0 to 1: how much less a blow delays his casts. */
  steadiness?(unit: Entity): number;
  resistsInterrupt?(ctx: WorldContext, unit: Entity): boolean;
  savesFromDeath?(ctx: WorldContext, unit: Entity): boolean;

  // His auras, on whomever they are.
  /** True when it took the place of the ordinary tick. */
  onAuraTick?(ctx: WorldContext, unit: Entity, aura: Aura, bearer: Entity): boolean;
  onAuraEnded?(ctx: WorldContext, unit: Entity, aura: Aura, bearer: Entity): void;
  onShieldConsumed?(ctx: WorldContext, unit: Entity, shield: Aura, bearer: Entity, attacker: Entity | null): void;
  onHealEcho?(ctx: WorldContext, unit: Entity, echo: Aura, bearer: Entity): void;
  onMarkedDeath?(ctx: WorldContext, unit: Entity, fallen: Entity): void;

  // His pets
  petDamageMult?(unit: Entity): number;
  petHaste?(unit: Entity): number;
  onPetLost?(ctx: WorldContext, unit: Entity): void;

  // Over time
  tick?(ctx: WorldContext, unit: Entity, record: PlayerRecord): void;
  rechargeRate?(unit: Entity, abilityId: string): number;
  onTalentsChanged?(ctx: WorldContext, unit: Entity): void;
  /** His abilities have been worked out anew: other ranks, perhaps. */
  onRanksChanged?(ctx: WorldContext, unit: Entity, record: PlayerRecord): void;
  /** He has died, or leaves the world. */
  onGone?(ctx: WorldContext, unit: Entity): void;
}
