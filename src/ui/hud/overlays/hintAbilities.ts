// Which of his abilities a newcomer should hear of now.
import type { KnownAbility } from '../../../game/content/abilities/ability';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../game/content/abilities/effect';
import { own } from '../../../game/content/shared/records';
import { isRooted } from '../../../game/sim/auras/control';
import { cooldownKey } from '../../../game/sim/casting/cooldowns';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { describeSlot, SlotView } from '../../bars/actionBarSlotViews';

const LASTING = 300; // seconds

/** It strengthens for a long while. Shapes, strides and hiding have their own occasions. */
function isBlessing({ def, effects }: KnownAbility): boolean {
  if (findEffect(effects, 'imbue')) return true;
  const effect = findEffect(effects, 'selfBuff', 'buffTarget');
  if (!effect || def.passive || !(effect.permanent || effect.duration >= LASTING)) return false;
  return effect.kind === 'thorns' || (effect.kind.startsWith('buff_') && effect.kind !== 'buff_speed');
}

/** It, or another in its place. */
function isWorn({ auras }: Entity, { def, effects }: KnownAbility): boolean {
  const { id, exclusiveGroup: group } = def;
  const imbues = findEffect(effects, 'imbue') !== undefined;
  return auras.some(
    (aura) =>
      aura.id === id ||
      (imbues && aura.kind === 'imbue') ||
      (group !== undefined && own(abilityDefs, aura.id)?.exclusiveGroup === group),
  );
}

export function idleBlessing({ known, player }: GameWorld, tried: ReadonlySet<string>): KnownAbility | undefined {
  return known.find(
    (ability) =>
      isBlessing(ability) &&
      !tried.has(ability.def.id) &&
      !isWorn(player, ability) &&
      player.resource >= 2 * ability.cost,
  );
}

/** Of these, one that would work on his target, if it is near enough. A taunt or a stab in the back needs friends. */
export function strikeAmong(
  gained: ReadonlySet<string>,
  tried: ReadonlySet<string>,
  world: GameWorld,
): KnownAbility | undefined {
  for (const id of gained) {
    const known = tried.has(id) ? null : world.resolvedAbility(id);
    if (!known?.def.requiresTarget || known.def.targetType === 'friendly') continue;
    if (findEffect(known.effects, 'taunt') || findEffect(known.effects, 'weaponStrike')?.requiresBehind) continue;
    if (findEffect(known.effects, 'charge', 'feralCharge', 'hunterBloodhook') && isRooted(world.player)) continue;
    const view = new SlotView();
    describeSlot(view, 1, { type: 'ability', id }, world);
    if (view.usable && !view.outOfRange && !world.player.cooldowns.has(cooldownKey(known))) return known;
  }
  return undefined;
}
