import { profileClassOf } from '../../../src/game/content/shared/profileClasses';
import { spoiltMarks } from '../../../src/game/sim/saving/savedCharacter';
import type { BankBonusSource, PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import type { World } from '../../../src/game/sim/world/world';
import type { Admission } from './characterStore';

export function giveBankBonus(record: PlayerRecord, sources: BankBonusSource[]): void {
  record.bankBonusSources = sources;
  record.bank.bonusSlots = sources.reduce((sum, { slots }) => sum + slots, 0);
}

function restore(world: World, { pid, record, unit }: Viewer, admission: Admission): boolean {
  const { saved, look, cosmetics, bankBonus } = admission;
  record.characterId = admission.characterId;
  record.accountCosmetics = cosmetics;
  record.actionBarLayout = admission.barLayout ?? undefined;
  if (saved !== null && !world.loadCharacter(pid, saved)) return false;
  const spoilt = spoiltMarks(saved);
  if (spoilt.length > 0) console.warn(`The save of ${record.name}: dropped ${spoilt.join(', ')}`);

  giveBankBonus(record, bankBonus);
  unit.weaponSkinLoadout = { ...cosmetics.weaponSkinLoadout };
  unit.modularAppearance = look.appearance ?? unit.modularAppearance;
  unit.helmHidden = look.helmHidden ?? unit.helmHidden;
  return world.setPlayerSkin(pid, look.skin ?? record.skin, record.skinCatalog);
}

/** Puts a stored character into the world. One whose save can't be read stays out, and so is never written over. */
export function enterCharacter(world: World, admission: Admission): Viewer | null {
  const { ctx } = world;
  const pid = world.addPlayer(admission.cls, admission.name, profileClassOf(admission.cls, ctx.gameProfile));
  const who = ctx.resolve(pid);
  let viewer: Viewer | null = null;
  try {
    const added = who && { ctx, pid, record: who.meta, unit: who.e };
    if (added && restore(world, added, admission)) {
      viewer = added;
      if (admission.saved === null) world.sendWelcome(pid);
    } else console.error(`The save of character ${admission.characterId} can't be read; it is left as it is`);
    return viewer;
  } finally {
    if (!viewer) world.removePlayer(pid);
  }
}
