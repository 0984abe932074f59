// What a player chooses to look like.
import { deedTable } from '../../../content/deeds/deedTable';
import { LAST_CLASS_SKIN, mechChromas } from '../../../content/items/skins';
import {
  selectWeaponSkin,
  weaponSkinKindsFor,
  weaponSkinsById,
  withWeaponSkin,
} from '../../../content/items/weaponSkins';
import type { Id } from '../../../content/shared/constants';
import { clamp } from '../../../content/shared/formulas';
import { own } from '../../../content/shared/records';
import { refuse } from '../replies';
import type { WorldContext } from '../worldContext';
import { worldMessages } from '../worldMessages';

/** Asks nobody what he owns: for the start of a session. */
export function setPlayerSkin(ctx: WorldContext, pid: Id, skin: number, catalog = 'class'): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  for (const holder of [who.meta, who.e]) {
    holder.skin = clamp(Math.floor(skin), 0, catalog === 'class' ? LAST_CLASS_SKIN : mechChromas.length - 1);
    holder.skinCatalog = catalog;
  }
  who.e.weaponSkinId = selectWeaponSkin(who.meta.cls, who.e.mainhandItemId, who.e.weaponSkinLoadout, catalog);
  who.meta.wireRev++;
  return true;
}

/** Class skins are free to choose; the suit's paints must be owned. */
export function changeSkin(ctx: WorldContext, pid: Id, skin: number, catalog = 'class'): boolean {
  const chromas = ctx.players.get(pid)?.accountCosmetics.mechChromaIds ?? [];
  const owned =
    catalog === 'mech'
      ? chromas.includes(mechChromas[skin]?.id)
      : catalog === 'class' && Number.isInteger(skin) && skin >= 0 && skin <= LAST_CLASS_SKIN;
  return owned ? setPlayerSkin(ctx, pid, skin, catalog) : refuse(ctx, pid, worldMessages.skinNotOwned);
}

export function changeWeaponSkin(ctx: WorldContext, pid: Id, skinId: string | null, weaponType: string): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { e, meta } = who;
  let loadout = { ...e.weaponSkinLoadout };
  if (skinId === null) {
    if (!own(loadout, weaponType)) return false;
    delete loadout[weaponType];
  } else {
    const skin = own(weaponSkinsById, skinId);
    if (!skin || !meta.accountCosmetics.weaponSkinIds.includes(skinId))
      return refuse(ctx, pid, worldMessages.skinNotOwned);
    if (!weaponSkinKindsFor(meta.cls, e.mainhandItemId, e.skinCatalog).includes(skin.weaponType)) return false;
    loadout = withWeaponSkin(loadout, skinId);
  }
  e.weaponSkinLoadout = loadout;
  meta.accountCosmetics.weaponSkinLoadout = { ...loadout };
  return setPlayerSkin(ctx, pid, e.skin, e.skinCatalog);
}

/** A title or a border, by the deed that earned it; null takes it off. */
export function wearHonour(ctx: WorldContext, pid: Id, kind: 'title' | 'border', deedId: string | null): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const earned = deedId === null || (who.meta.deedsEarned.has(deedId) && own(deedTable, deedId)?.reward?.kind === kind);
  if (!earned) return refuse(ctx, pid, worldMessages.notEarned);
  who.meta[kind === 'title' ? 'activeTitle' : 'activeBorder'] = deedId;
  who.e[kind] = deedId;
  return true;
}

export function setHelmHidden(ctx: WorldContext, pid: Id, hidden: boolean): void {
  const player = ctx.entities.get(pid);
  if (player) player.helmHidden = hidden;
}

export function toggleWeaponStow(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.entities.get(pid);
  if (!player || player.dead) return false;
  player.weaponStowed = !player.weaponStowed;
  return true;
}
