// Riding a mount and calling on a spirit.
import { kal7MountDef } from '../../../content/kal7/collections/mounts';
import { kal7SpiritDef } from '../../../content/kal7/collections/spirits';
import type { Id } from '../../../content/shared/constants';
import { own } from '../../../content/shared/records';
import { addItemInstance, hasRoomFor, removeItem } from '../../items/bags';
import { itemMessages } from '../../items/messages';
import { ridingMessages } from '../../riding/messages';
import { forceDismount, summonMount } from '../../riding/mounts';
import { characterKey } from '../../world/characterKey';
import type { WorldContext } from '../../world/worldContext';
import { completeKal7TutorialStep } from '../campaign/lessons';
import { markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';
import type { Kal7SummonRefusal } from './summoning';

export type Kal7CompanionResult =
  | { ok: true; status: 'equipped' | 'unequipped'; id?: string; grade?: number }
  | { ok: false; reason: Kal7SummonRefusal };

export function equipKal7Mount(ctx: WorldContext, pid: Id, mountId: string | null): Kal7CompanionResult {
  const who = ctx.resolve(pid);
  if (!who) return { ok: false, reason: 'unavailable' };
  const { meta: record, e: unit } = who;
  if (mountId === null) {
    const { equippedMountId: _, ...state } = record.kal7Mounts ?? {};
    record.kal7Mounts = state;
    forceDismount(unit);
    reapplyKal7Stats(ctx, record);
    markKal7StateChanged(record);
    return { ok: true, status: 'unequipped' };
  }
  const mount = kal7MountDef(mountId);
  if (!mount || !own(record.kal7Mounts?.owned ?? {}, mountId)) return { ok: false, reason: 'not-owned' };
  const { classicMountKey, classicMountItemId } = mount;
  const holds = record.inventory.some((stack) => stack?.itemId === classicMountItemId);
  if (!holds) {
    // Bound to him: reins that come with every ride must not be for sale.
    const reins = { itemId: classicMountItemId, count: 1, instance: { boundTo: characterKey(record) } };
    if (!hasRoomFor(record, reins)) {
      ctx.error(pid, itemMessages.bagsFull);
      return { ok: false, reason: 'bags-full' };
    }
    addItemInstance(ctx, pid, classicMountItemId, reins.instance, 1, { silent: true, callerLogs: true });
  }
  const isCalling = unit.mountCastRemaining > 0;
  if (unit.mountKey !== classicMountKey && !summonMount(ctx, pid, classicMountKey)) {
    if (isCalling) ctx.error(pid, ridingMessages.busy);
    if (!holds) removeItem(ctx, pid, classicMountItemId);
    return { ok: false, reason: 'summon-blocked' };
  }
  record.kal7Mounts = { ...record.kal7Mounts, equippedMountId: mountId };
  reapplyKal7Stats(ctx, record);
  completeKal7TutorialStep(record, 'summon-mount');
  markKal7StateChanged(record);
  return { ok: true, status: 'equipped', id: mountId, grade: mount.grade };
}

export function equipKal7Spirit(ctx: WorldContext, pid: Id, spiritId: string | null): Kal7CompanionResult {
  const record = ctx.players.get(pid);
  if (!record) return { ok: false, reason: 'unavailable' };
  const known = spiritId === null || (kal7SpiritDef(spiritId) && own(record.kal7Spirits?.owned ?? {}, spiritId));
  if (!known) return { ok: false, reason: 'not-owned' };
  const { equippedSpiritId: _, ...state } = record.kal7Spirits ?? {};
  record.kal7Spirits = spiritId === null ? state : { ...state, equippedSpiritId: spiritId };
  reapplyKal7Stats(ctx, record);
  markKal7StateChanged(record);
  if (spiritId === null) return { ok: true, status: 'unequipped' };
  completeKal7TutorialStep(record, 'equip-spirit');
  return { ok: true, status: 'equipped', id: spiritId };
}
