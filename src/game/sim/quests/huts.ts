// Burning the mudfins' huts with a firebottle. Every player has his own count of which are still smouldering.
import { itemDefs } from '../../content/items/itemDefs';
import { distXZ } from '../../content/shared/geometry';
import type { QuestLogEntry } from '../../content/zones/quest';
import { holdsItemAt } from '../items/bags';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { questMessages } from './messages';
import { creditObjectUse, objectKey } from './objectives';

export const HUT_ITEM = 'murloc_hut';
export const FIREBOTTLE_COOLDOWN = 5; // seconds
const HUT_QUEST = 'q_deepfen_purge';
const FIREBOTTLE = 'firebottle';
const HUT_COOLDOWN = 120; // seconds
const THROW_RANGE = 8; // yards

function smouldering(ctx: WorldContext, { burnedObjects = [] }: QuestLogEntry) {
  return burnedObjects.filter(({ at }) => ctx.time - at < HUT_COOLDOWN);
}

export function throwFirebottle(ctx: WorldContext, unit: Entity, player: PlayerRecord): boolean {
  let nearest: Entity | undefined;
  ctx.grid.forEachInRadius(unit.pos.x, unit.pos.z, THROW_RANGE, (object) => {
    if (object.objectItemId !== HUT_ITEM) return;
    if (!nearest || distXZ(unit.pos, object.pos) < distXZ(unit.pos, nearest.pos)) nearest = object;
  });
  return useHut(ctx, nearest, unit, player);
}

export function useHut(ctx: WorldContext, hut: Entity | undefined, unit: Entity, player: PlayerRecord): boolean {
  const { pickupDeny = '', pickupEnough = '' } = itemDefs[HUT_ITEM];
  const entry = player.questLog.get(HUT_QUEST);
  if (!entry) return refuse(ctx, unit.id, pickupDeny);
  if (!holdsItemAt(player, FIREBOTTLE)) return refuse(ctx, unit.id, questMessages.needsFirebottle);
  if (!hut || distXZ(unit.pos, hut.pos) > THROW_RANGE) return refuse(ctx, unit.id, questMessages.noHutNear);
  if (ctx.time < (player.firebottleReadyAt ?? 0)) return refuse(ctx, unit.id, questMessages.firebottleNotReady);
  if (smouldering(ctx, entry).some(({ key }) => key === objectKey(hut))) return refuse(ctx, unit.id, pickupEnough);

  burnHut(ctx, hut, unit, player, entry);
  return true;
}

/** The bottle is not used up. */
function burnHut(ctx: WorldContext, hut: Entity, unit: Entity, player: PlayerRecord, entry: QuestLogEntry): void {
  player.firebottleReadyAt = ctx.time + FIREBOTTLE_COOLDOWN;
  unit.firebottleCdRemaining = FIREBOTTLE_COOLDOWN;
  entry.burnedObjects = [...smouldering(ctx, entry), { key: objectKey(hut), at: ctx.time }];
  for (const fx of ['windup', 'projectile']) {
    ctx.emit({ type: 'spellfx', sourceId: unit.id, targetId: hut.id, school: 'fire', fx, ability: FIREBOTTLE });
  }
  ctx.emit({ type: 'worldObjectBurning', objectId: hut.id, x: hut.pos.x, z: hut.pos.z });
  creditObjectUse(ctx, player, HUT_ITEM);
}
