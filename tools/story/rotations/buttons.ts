// What a player sees on his bar before he presses. Over a realm a refusal comes too late to try the next button.
import type { KnownAbility } from '../../../src/game/content/abilities/ability';
import { findEffect } from '../../../src/game/content/abilities/effect';
import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { MELEE_RANGE } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { hasLostControl, isSchoolBlocked } from '../../../src/game/sim/auras/control';
import { auraOfKind, hasAuraKind } from '../../../src/game/sim/auras/find';
import { cooldownKey } from '../../../src/game/sim/casting/cooldowns';
import { facesTarget } from '../../../src/game/sim/casting/targeting';
import { devotionCostOf } from '../../../src/game/sim/classes/kits/paladinAscension';
import { hasLineOfSightBetween } from '../../../src/game/sim/movement/sight';
import { isFoe } from '../../../src/game/sim/pvp/opponents';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Scene } from './scene';

/** Creatures wander: one this near the edge of a blast is as good as in it. */
const BYSTANDER_MARGIN = 2; // yards

/**
 * The first rule that applies decides. A spell that asks for a form needs just that one, and one
 * usable in any form passes at once. A moonkin may then do all but heal, while bear and cat may do
 * nothing else.
 */
function fitsShape(me: Entity, { def, effects }: KnownAbility): boolean {
  if (def.requiresForm) return hasAuraKind(me, `form_${def.requiresForm}`);
  if (def.usableInForm) return true;
  if (hasAuraKind(me, 'form_moonkin')) return !findEffect(effects, 'heal', 'hot', 'aoeHeal');
  return !hasAuraKind(me, 'form_bear') && !hasAuraKind(me, 'form_cat');
}

function holdsWhatItNeeds(me: Entity, known: KnownAbility): boolean {
  const { def } = known;
  // An aura that keeps no count is one stack, and a missing one is none.
  const stacks = (kind: Parameters<typeof auraOfKind>[1]) => {
    const aura = auraOfKind(me, kind);
    return aura ? (aura.stacks ?? 1) : 0;
  };
  if (def.requiresShield && !itemDefs[me.offhandItemId ?? '']?.shield) return false;
  if (def.requiresDagger && !itemDefs[me.mainhandItemId ?? '']?.weapon?.dagger) return false;
  if (def.requiresStealth && !me.stealthed && !known.ignoreStealthRequirement) return false;
  if (def.requiresAuraKind && stacks(def.requiresAuraKind) < (def.requiresAuraStacks ?? 1)) return false;
  if (def.spendsCombo && me.comboPoints === 0) return false;
  // A spell that costs no ruin asks for 0 and so passes for everyone. Whoever has no devotion
  // counts as holding 0.
  return stacks('destruction_ruin') >= (def.ruinCost ?? 0) && (me.paladinDevotion?.value ?? 0) >= devotionCostOf(known);
}

/** All but its cost. */
export function isLit(me: Entity, known: KnownAbility): boolean {
  const { def } = known;
  if (me.cooldowns.has(cooldownKey(known)) || me.queuedOnSwing === def.id) return false;
  // During a cast only usableWhileCasting counts, and the global cooldown isn't asked about;
  // otherwise that cooldown bars whatever isn't exempt from it.
  if (me.castingAbility ? !def.usableWhileCasting : me.gcdRemaining > 0 && !def.offGcd) return false;
  if (hasLostControl(me) || isSchoolBlocked(me, def.school) || (def.requiresOutOfCombat && me.inCombat)) return false;
  // In the air only what is instant can be pressed.
  if (!me.onGround && (known.castTime > 0 || def.channel)) return false;
  return fitsShape(me, known) && holdsWhatItNeeds(me, known);
}

/**
 * Undefined where the spell has none of these effects, which reaches and wakesBystanders each read
 * in their own way.
 */
function areaRadius({ effects }: KnownAbility): number | undefined {
  return findEffect(effects, 'aoeDamage', 'aoeRoot', 'groundAoE', 'chainDamage', 'valkyrsCalling', 'frozenOrb')?.radius;
}

/** An area spell reaches an enemy that stands within it. */
export function reaches({ world, me }: Scene, known: KnownAbility, target: Entity): boolean {
  const { def } = known;
  if (target === me) return true;
  const distance = distXZ(me.pos, target.pos);
  // Such a spell goes out from the caster, so its radius is its reach. One without a radius
  // reaches any distance, and so does an orb.
  if (!def.requiresTarget && def.range === 0) return distance <= (areaRadius(known) ?? Infinity) || isOrb(known);
  // A range of 0 on a spell with a target means melee range.
  if (distance > (def.range || MELEE_RANGE) || distance < (def.minRange ?? 0)) return false;
  // Only a foe has to be faced; a friend may stand behind him.
  if (isFoe(world, target) && !facesTarget(me, target)) return false;
  // Within melee range sight isn't tested.
  return distance <= MELEE_RANGE || hasLineOfSightBetween(world.cfg.seed, me.pos, target.pos);
}

/** It flies to its victims. */
function isOrb({ effects }: KnownAbility): boolean {
  return findEffect(effects, 'frozenOrb') !== undefined;
}

export function wakesBystanders({ me, bystanders }: Scene, known: KnownAbility, target: Entity): boolean {
  const radius = areaRadius(known);
  // The blast lies around the target if the spell is cast from afar or flies there, and around the
  // caster otherwise.
  const centre = known.def.range > 0 || isOrb(known) ? target : me;
  // With a radius of 8 yards, a bystander 10 yards from the centre still counts. A spell without a
  // radius wakes nobody.
  return radius !== undefined && bystanders.some(({ pos }) => distXZ(pos, centre.pos) <= radius + BYSTANDER_MARGIN);
}
