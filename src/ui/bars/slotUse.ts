import type { KnownAbility } from '../../game/content/abilities/ability';
import { effectCategory } from '../../game/content/abilities/effectCategory';
import { isSportAbility } from '../../game/content/abilities/sport';
import { CUP_SHOT } from '../../game/content/contests/vcup';
import type { Id } from '../../game/content/shared/constants';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { clamp01 } from '../../game/content/shared/numbers';
import { pointAtBearing } from '../../game/content/towns/plan';
import type { SettingsStore } from '../../game/settings/settings';
import { ONE_PRESS } from '../../game/sim/casting/secondTap';
import { isFoe } from '../../game/sim/pvp/opponents';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { BarAction, GroundAimMark } from '../hud/services';

const DEFAULT_AIM_RADIUS = 2; // yards

/** Struck harder the longer its key is held. */
const SHOT = 'sport_shoot';
/** The share of a full charge that a press gives where it can't be held. */
const TAPPED_SHOT = 0.5;

export interface SlotUseDeps {
  world(): GameWorld;
  settings: SettingsStore;
  actionAt(slot: number): BarAction | 'attack' | null;
  hoveredUnitId(): Id | null;
  /** Answers whether the player has been asked a question in place of this action's use. */
  asksFirst?(action: BarAction): boolean;
  flashActionSlot(slot: number): void;
  showReticle(aim: GroundAimMark | null): void;
}

const ANSWER_PATIENCE_SECONDS = 0.75;
/** So long after a fight another press on the attack may still mean the slain. */
const VICTORY_SECONDS = 1;

/** A sheep or a sapped enemy would wake at the first swing. */
function startsAttack({ effects }: KnownAbility): boolean {
  const categories = effects.map((effect) => effectCategory(effect.type));
  return categories.includes('damage') && !categories.includes('breakCC');
}

function withinRange(from: Point, point: Point, range: number): Point {
  const share = Math.min(1, range / distXZ(from, point));
  if (share === 1 || !(range > 0)) return { x: point.x, z: point.z };
  return { x: from.x + (point.x - from.x) * share, z: from.z + (point.z - from.z) * share };
}

function aimRadius({ effects }: KnownAbility): number {
  for (const effect of effects) {
    if ('radius' in effect) return effect.radius;
    if ('landingAoe' in effect && effect.landingAoe) return effect.landingAoe.radius;
  }
  return DEFAULT_AIM_RADIUS;
}

/** The end of the road for every key and button of the bars: what a slot holds becomes one command to the world. */
export class SlotUse {
  private groundAim: { slot: number; ability: KnownAbility; point: Point | null } | null = null;
  private empowerCharge: { slot: number; abilityId: string } | null = null;
  /** The shot that is being charged, and since when in the world's time. */
  private shot: { slot: number; since: number } | null = null;
  /** The ability after whose cast the weapon is to start swinging. */
  private attackAfter: string | null = null;
  /** World time until which a swing is still owed for an instant that a realm has yet to answer. */
  private attackOwedUntil = -1;
  /** World time of the press that has begun the attack. */
  private attackBegan = -1;
  /** When he was last seen attacking. */
  private foughtAt = Number.NEGATIVE_INFINITY;
  private lastPress: { slot: number; id?: string; at: number } | null = null;

  constructor(private readonly deps: SlotUseDeps) {}

  castSlot(slot: number): void {
    if (this.takePress(slot)) this.useSlot(slot);
  }

  private useSlot(slot: number): void {
    const { deps } = this;
    if (this.groundAim?.slot === slot) {
      this.commitGroundAimAt();
      deps.flashActionSlot(slot);
      return;
    }
    this.cancelGroundAim();
    const action = deps.actionAt(slot);
    if (!action) return;
    if (action === 'attack') this.activateFixedAttackSlot();
    else if (action.type === 'item') {
      if (deps.world().tradeInfo) return;
      if (!deps.asksFirst?.(action)) deps.world().useItem(action.id);
    } else {
      const ability = deps.world().resolvedAbility(action.id);
      if (!ability) return;
      if (!deps.asksFirst?.(action)) this.useAbility(slot, action.id, ability);
    }
    deps.flashActionSlot(slot);
  }

  /** Whether the press counts: who hits a key twice means it once, though the first has given him another shape's bar. */
  private takePress(slot: number): boolean {
    const { time } = this.deps.world();
    const { lastPress: last } = this;
    const action = this.deps.actionAt(slot);
    const id = action === 'attack' ? action : action?.id;
    if (last?.slot === slot && last.id !== id && Math.abs(time - last.at) < ONE_PRESS) return false;
    this.lastPress = { slot, id, at: time };
    return true;
  }

  /** The slot that holds the same as a cell of another bar, or null. */
  slotHolding(action: BarAction, slots: number): number | null {
    for (let slot = 0; slot <= slots; slot++) {
      const held = this.deps.actionAt(slot);
      const isSame = held === 'attack' ? action.id === 'attack' : held?.type === action.type && held.id === action.id;
      if (isSame) return slot;
    }
    return null;
  }

  /** For a bar with cells of its own: the slot that holds the same is used, so that aiming is as there. */
  castAction(action: BarAction, slots: number): void {
    const { deps } = this;
    const slot = this.slotHolding(action, slots);
    if (slot !== null) this.useSlot(slot);
    else if (action.id === 'attack') this.activateFixedAttackSlot();
    else if (action.type === 'item' && deps.world().tradeInfo) return;
    else if (deps.asksFirst?.(action)) return;
    else if (action.type === 'ability') deps.world().castAbility(action.id);
    else deps.world().useItem(action.id);
  }

  /** A key or button goes down: what can be charged starts charging, anything else is used. */
  pressSlot(slot: number): void {
    if (this.abilityIdAt(slot) === SHOT) {
      this.shot ??= { slot, since: this.deps.world().time };
      return;
    }
    const abilityId = this.empoweredAbilityIdForSlot(slot);
    if (!abilityId) {
      this.castSlot(slot);
      return;
    }
    if (this.empowerCharge) return;
    this.cancelGroundAim();
    this.empowerCharge = { slot, abilityId };
    this.deps.world().castAbility(abilityId);
  }

  releaseSlot(slot: number): void {
    if (this.shot?.slot === slot) {
      const share = this.shootChargeFrac();
      this.shot = null;
      const ability = this.abilityIdAt(slot) === SHOT ? this.deps.world().resolvedAbility(SHOT) : null;
      if (!ability) return;
      this.castSportMove(ability, Math.max(1, share * ability.def.range));
      this.deps.flashActionSlot(slot);
      return;
    }
    if (this.empowerCharge?.slot !== slot) return;
    this.deps.world().releaseEmpoweredAbility(this.empowerCharge.abilityId);
    this.empowerCharge = null;
    this.deps.flashActionSlot(slot);
  }

  empoweredAbilityIdForSlot(slot: number): string | null {
    const id = this.abilityIdAt(slot);
    return id && this.deps.world().resolvedAbility(id)?.def.empowerStages ? id : null;
  }

  /** Whether a press on this slot should last. */
  isCharged(slot: number): boolean {
    return this.abilityIdAt(slot) === SHOT || this.empoweredAbilityIdForSlot(slot) !== null;
  }

  /** From 0 to 1, or null while no shot is being charged. */
  get shotCharge(): number | null {
    return this.shot && this.abilityIdAt(this.shot.slot) === SHOT ? this.shootChargeFrac() : null;
  }

  activateFixedAttackSlot(): void {
    const world = this.deps.world();
    if (world.player.autoAttack) {
      // Two quick presses mean one. A realm that was restarted counts its time anew.
      if (Math.abs(world.time - this.attackBegan) >= ONE_PRESS) world.stopAutoAttack();
      return;
    }
    this.attackBegan = world.time;
    if (!this.mayMeanTarget()) world.tabTarget();
    world.startAutoAttack();
  }

  /** Those he has spoken to or slain are still his target, but an attack can't be meant for them. */
  private mayMeanTarget(): boolean {
    const world = this.deps.world();
    const target = this.target();
    if (!target) return false;
    if (!isFoe(world, target)) return target.kind === 'player' || target.ownerId !== null;
    return !target.dead || Math.abs(world.time - this.foughtAt) < VICTORY_SECONDS;
  }

  /** The slot whose ability waits for its point, or null. */
  get aimingSlot(): number | null {
    return this.groundAim?.slot ?? null;
  }

  updateGroundAimPoint(point: Point | null): void {
    if (!this.groundAim) return;
    const { ability } = this.groundAim;
    const { pos } = this.deps.world().player;
    this.groundAim.point = point && { x: point.x, z: point.z };
    const wanted = point ?? this.groundTargetAim();
    this.deps.showReticle({
      ...withinRange(pos, wanted, ability.def.range),
      radius: aimRadius(ability),
      school: ability.def.school,
      dimmed: ability.def.range > 0 && distXZ(pos, wanted) > ability.def.range,
    });
  }

  /** Answers whether anything was being aimed. */
  commitGroundAimAt(point = this.groundAim?.point): boolean {
    const { groundAim } = this;
    if (!groundAim) return false;
    this.cancelGroundAim();
    const world = this.deps.world();
    const ability = world.resolvedAbility(groundAim.ability.def.id);
    if (ability) this.castAt(ability, point ?? this.groundTargetAim());
    return true;
  }

  cancelGroundAim(): boolean {
    if (!this.groundAim) return false;
    this.groundAim = null;
    this.deps.showReticle(null);
    return true;
  }

  onOwnCastStart(abilityId: string): void {
    if (abilityId !== this.attackAfter) this.attackAfter = null;
  }

  onOwnCastStop(success: boolean): void {
    const { attackAfter } = this;
    // A cast that waits in the queue has its own end still to come.
    const { castingAbility, queuedCastAbility } = this.deps.world().player;
    if (attackAfter !== castingAbility && attackAfter !== queuedCastAbility) this.attackAfter = null;
    if (attackAfter && success) this.startAttacking();
  }

  /** On a steady beat. */
  settleAttack(): void {
    const { time, player } = this.deps.world();
    if (player.autoAttack) this.foughtAt = time;
    const owed = this.attackOwedUntil - time;
    if (owed < 0 || owed > ANSWER_PATIENCE_SECONDS || player.stealthed || !player.inCombat) return;
    this.attackOwedUntil = -1;
    this.startAttacking();
  }

  private useAbility(slot: number, id: string, ability: KnownAbility): void {
    const world = this.deps.world();
    const { settings } = this.deps;
    const { def } = ability;
    if (def.empowerStages) {
      world.castAbility(id);
      world.releaseEmpoweredAbility(id);
      return;
    }
    if (def.targetMode === 'position' && isSportAbility(def.id)) {
      this.castSportMove(ability, def.id === SHOT ? TAPPED_SHOT * def.range : def.range);
      return;
    }
    if (def.targetMode === 'position' && !def.selfCentered) {
      if (settings.get('groundReticle')) this.groundAim = { slot, ability, point: null };
      else this.castAt(ability, this.groundTargetAim());
      return;
    }
    const hovered = settings.get('mouseoverCast') ? this.hoveredFriendId() : null;
    if (hovered !== null && def.requiresTarget && def.targetType === 'friendly') world.castAbilityOn(id, hovered);
    else world.castAbility(id);

    if (!settings.get('startAttackOnAbilityUse') || !startsAttack(ability)) return;
    if (ability.castTime > 0 || def.channel) this.attackAfter = def.id;
    else {
      this.startAttacking();
      // On a realm the opener has not yet ended his stealth, nor chosen its target.
      if (world.player.stealthed || !this.target()) this.attackOwedUntil = world.time + ANSWER_PATIENCE_SECONDS;
    }
  }

  private startAttacking(): void {
    const world = this.deps.world();
    const { player } = world;
    const target = this.target();
    // An opener that was refused leaves its user hidden; a swing would give him away.
    if (!target || target.dead || player.dead || player.autoAttack || player.stealthed) return;
    if (isFoe(world, target)) world.startAutoAttack();
  }

  private castAt({ def }: KnownAbility, point: Point): void {
    const world = this.deps.world();
    // A hair short of the range, which the world measures again with rounding of its own.
    world.castAbilityAt(def.id, withinRange(world.player.pos, point, def.range - 1e-6));
  }

  /** On the pitch one aims by how one stands; how far off the point lies says how hard. */
  private castSportMove(ability: KnownAbility, yards: number): void {
    const { pos, facing } = this.deps.world().player;
    this.castAt(ability, pointAtBearing(pos, facing, yards));
  }

  private shootChargeFrac(): number {
    const since = this.shot?.since ?? 0;
    return clamp01((this.deps.world().time - since) / CUP_SHOT.fullCharge);
  }

  private abilityIdAt(slot: number): string | null {
    const action = this.deps.actionAt(slot);
    return action !== 'attack' && action?.type === 'ability' ? action.id : null;
  }

  private target(): Entity | undefined {
    const { player, entities } = this.deps.world();
    return player.targetId === null ? undefined : entities.get(player.targetId);
  }

  /** A pointer that rests on the frame of somebody out of sight keeps no heal from the target. */
  private hoveredFriendId(): Id | null {
    const world = this.deps.world();
    const unit = world.entities.get(this.deps.hoveredUnitId() ?? -1);
    return unit && !isFoe(world, unit) ? unit.id : null;
  }

  private groundTargetAim(): Point {
    return (this.target() ?? this.deps.world().player).pos;
  }
}
