import type { PlayerClass } from '../../content/shared/constants';
import { withdrawAuras } from '../auras/applyAura';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import type { ClassKit } from './classKit';
import { dismissTalentGuardian, guardiansOf } from './guardians';
import { druidKit } from './kits/druid';
import { hunterKit } from './kits/hunter';
import { mageKit } from './kits/mage';
import { paladinKit } from './kits/paladin';
import { priestKit } from './kits/priest';
import { rogueKit } from './kits/rogue';
import { shamanKit } from './kits/shaman';
import { warlockKit } from './kits/warlock';
import { warriorKit } from './kits/warrior';

const NO_CLASS: ClassKit = {};

/** Joined at first use, because the kits and the rules that ask them load in a ring. */
let classHooks: Record<PlayerClass, ClassKit> | undefined;

/** So that no shared rule names a class. A KAL7 character only has the body of one. */
export function kitOf(unit: Entity): ClassKit {
  if (unit.kind !== 'player' || unit.kal7) return NO_CLASS;
  classHooks ??= {
    warrior: warriorKit,
    paladin: paladinKit,
    hunter: hunterKit,
    rogue: rogueKit,
    priest: priestKit,
    shaman: shamanKit,
    mage: mageKit,
    warlock: warlockKit,
    druid: druidKit,
  };
  return classHooks[unit.templateId as PlayerClass];
}

/** Each tick of a living player, after he has moved. */
export function tickClass(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  kitOf(unit).tick?.(ctx, unit, record);
}

export function onPlayerLeave(ctx: WorldContext, unit: Entity): void {
  kitOf(unit).onGone?.(ctx, unit);
  withdrawAuras(ctx, unit, (aura) => aura.ofBuild === true);
  for (const guardian of guardiansOf(ctx, unit)) dismissTalentGuardian(ctx, guardian);
}
