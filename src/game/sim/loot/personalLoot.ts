// A world boss has something for each of those who brought him down, and for nobody twice a day.

import { isLockedOut, lockoutNowMs, raidResetMs } from '../instances/lockouts';
import { mobTemplateOf } from '../mobs/templates';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { pickFromGroup } from './drawing';

/** Everybody's own draws over the boss's whole table. Of all its groups together one wins a single piece. */
export function rollPersonalBossLoot(ctx: WorldContext, corpse: Entity, participants: readonly PlayerRecord[]): void {
  const template = mobTemplateOf(corpse.templateId);
  if (!template?.worldBoss) return;
  const { loot: table } = template;
  const { copper = 0, items = [] } = corpse.loot ?? {};
  for (const record of participants) {
    if (isLockedOut(ctx, record, template.id)) continue;
    const win = (itemId: string) => items.push({ itemId, count: 1, personalFor: [record.entityId] });
    const drawnGroups = new Set<string>();
    let hasGroupPiece = false;
    for (const { itemId, chance, rollGroup } of table) {
      if (rollGroup === undefined) {
        if (ctx.rng.chance(chance) && itemId) win(itemId);
      } else if (!drawnGroups.has(rollGroup)) {
        drawnGroups.add(rollGroup);
        const group = table.filter((entry) => entry.rollGroup === rollGroup);
        const piece = pickFromGroup(ctx.rng.next(), group)?.itemId;
        if (piece && !hasGroupPiece) {
          win(piece);
          hasGroupPiece = true;
        }
      }
    }
  }
  if (copper <= 0 && items.length === 0) return;
  corpse.loot = { copper, items };
  corpse.lootable = true;
}

/** Taking his share is what he is locked for: who only helped may come back. */
export function recordWorldBossLockout(ctx: WorldContext, record: PlayerRecord, corpse: Entity): void {
  if (corpse.template?.worldBoss) record.raidLockouts.set(corpse.templateId, raidResetMs(lockoutNowMs(ctx)));
}
