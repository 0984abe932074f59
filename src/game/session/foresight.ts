// The few commands whose effect is shown before the realm has answered. False: there is no point in sending it.
import { mechChromas } from '../content/items/skins';
import { selectWeaponSkin, weaponSkinsById, withWeaponSkin } from '../content/items/weaponSkins';
import { own } from '../content/shared/records';
import { canTargetDeadUnit } from '../sim/world/choices/targeting';
import type { ArgsOf, CommandName } from '../sim/world/commands';
import type { Mirror } from './mirror';

export const foresight: { [Name in CommandName]?: (mirror: Mirror, ...args: ArgsOf<Name>) => boolean } = {
  targetEntity({ unit, entities, echoes }, id) {
    const target = id === null ? null : entities.get(id);
    if (target === null || (target && (!target.dead || canTargetDeadUnit(target)))) echoes.choose(unit, 'targetId', id);
    return true;
  },

  /** So that his next press begins the attack anew. */
  stopAutoAttack({ unit, echoes }) {
    if (unit.autoAttack) echoes.choose(unit, 'autoAttack', false);
    return true;
  },

  /** A realm that hears of both in one tick says nothing. */
  startAutoAttack({ unit, echoes }) {
    if (echoes.has('autoAttack')) echoes.choose(unit, 'autoAttack', true);
    return true;
  },

  toggleWeaponStow({ unit, echoes }) {
    if (!unit.dead) echoes.choose(unit, 'weaponStowed', !unit.weaponStowed);
    return true;
  },

  setHelmHidden({ unit, echoes }, hidden) {
    echoes.choose(unit, 'helmHidden', hidden);
    return true;
  },

  changeWeaponSkin({ unit, record, echoes }, skinId, weaponType) {
    if (skinId !== null && !own(weaponSkinsById, skinId)) return false;
    const { [weaponType ?? '']: _takenOff, ...without } = unit.weaponSkinLoadout;
    const loadout = skinId === null ? without : withWeaponSkin(unit.weaponSkinLoadout, skinId);
    echoes.choose(unit, 'weaponSkinLoadout', loadout);
    echoes.choose(unit, 'weaponSkinId', selectWeaponSkin(record.cls, unit.mainhandItemId, loadout, unit.skinCatalog));
    return true;
  },

  unequipMechChroma({ unit, record, echoes }, chromaId) {
    if (unit.skinCatalog !== 'mech' || mechChromas[unit.skin]?.id !== chromaId) return true;
    const { mainhandItemId, weaponSkinLoadout } = unit;
    echoes.choose(unit, 'skin', 0);
    echoes.choose(unit, 'skinCatalog', 'class');
    echoes.choose(unit, 'weaponSkinId', selectWeaponSkin(record.cls, mainhandItemId, weaponSkinLoadout, 'class'));
    return true;
  },
};
