// A warlock's well: it tops each member of his group up with Soul Stones.
import type { EffectOf } from '../../../content/abilities/effect';
import type { Id } from '../../../content/shared/constants';
import { applyAura } from '../../auras/applyAura';
import { makeAura } from '../../auras/makeAura';
import type { Cast } from '../../casting/cast';
import { castingMessages } from '../../casting/messages';
import { groupMemberIds, type PartyRecord, partyOf } from '../../groups/party';
import { addItem, canAddItem, countItem } from '../../items/bags';
import { itemMessages } from '../../items/messages';
import { traceLeapPath } from '../../movement/forced';
import type { Entity } from '../../world/entity';
import { createObject } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { classMessages } from '../messages';

const WELL = { id: 'soulwell', name: 'Soulwell', ahead: 2.5, wardSeconds: 30 };
const STONES = { itemId: 'soul_stone', count: 3 };

export function createSoulwell(
  ctx: WorldContext,
  { caster, mods }: Cast,
  { duration }: EffectOf<'summonSoulwell'>,
): void {
  for (const old of [...ctx.entities.values()]) if (old.soulwell?.ownerId === caster.id) ctx.dropEntity(old.id);
  const { pos, facing } = caster;
  const place = traceLeapPath(ctx, caster, {
    x: pos.x + Math.sin(facing) * WELL.ahead,
    z: pos.z + Math.cos(facing) * WELL.ahead,
  });
  const well = createObject(ctx.nextId++, place, WELL.id, WELL.name);
  well.objectItemId = WELL.id;
  well.despawnTimer = duration;
  well.soulwell = {
    ownerId: caster.id,
    partyId: partyOf(ctx, caster.id)?.id ?? null,
    eligiblePlayerIds: [...groupMemberIds(ctx, caster.id)],
    wardAbsorbPctMax: mods.global.warlockSoulwellWardPct,
    wardedPlayerIds: [],
  };
  ctx.addEntity(well);
}

/** A well that stood before the group did serves it too. */
export function openSoulwellsTo(ctx: WorldContext, { id, members }: PartyRecord): void {
  for (const { soulwell } of ctx.entities.values())
    if (soulwell && members.includes(soulwell.ownerId)) soulwell.partyId = id;
}

export function useSoulwell(ctx: WorldContext, pid: Id, { soulwell: well }: Entity): void {
  const user = ctx.entities.get(pid);
  if (!well || !user) return;
  const party = partyOf(ctx, well.ownerId);
  const joinedSince = party?.id === well.partyId && party?.members.includes(pid) === true;
  const welcome = joinedSince || well.eligiblePlayerIds.includes(pid);
  if (!welcome || user.inCombat) {
    ctx.error(pid, welcome ? castingMessages.inCombat : castingMessages.notInGroup);
    return;
  }
  if (well.wardAbsorbPctMax > 0 && !well.wardedPlayerIds.includes(pid)) {
    well.wardedPlayerIds.push(pid);
    const ward = Math.round(user.maxHp * well.wardAbsorbPctMax);
    applyAura(
      ctx,
      user,
      makeAura({ id: well.ownerId }, WELL.id, WELL.name, 'absorb', WELL.wardSeconds, ward, 'shadow'),
    );
  }
  const missing = STONES.count - countItem(ctx, pid, STONES.itemId);
  if (missing <= 0) ctx.error(pid, classMessages.enoughSoulStones);
  else if (canAddItem(ctx, pid, STONES.itemId, missing)) addItem(ctx, pid, STONES.itemId, missing);
  else ctx.error(pid, itemMessages.bagsFull);
}
