// What the bosses of a dungeon set off: with the first blow, and with their death.

import { heroicDungeonTuning } from '../../content/instances/dungeonDefs';
import { own } from '../../content/shared/records';
import { turnOn } from '../combat/engagement';
import { deedOnDungeonClear } from '../deeds/encounters';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { openExit } from './claim';
import { type DungeonInstance, dungeonOf, instanceAt, playersOf } from './copies';
import { rulesOf } from './encounters';
import { awardHeroicClear, lockNormalClearers } from './lockouts';

export function onInstancePull(ctx: WorldContext, mob: Entity, puller: Entity): void {
  const copy = instanceAt(ctx, mob.pos);
  if (!copy) return;
  rulesOf(copy)?.onPull?.(ctx, copy, mob, puller);
  if (mob.mobBoss && dungeonOf(copy).bossChainPull) chainPullInstance(ctx, copy, mob, puller);
}

/** Where such a dungeon's lord is attacked, everybody who is left comes to him. Answers how many. */
export function chainPullInstance(ctx: WorldContext, copy: DungeonInstance, boss: Entity, puller: Entity): number {
  const party = playersOf(ctx, copy).flatMap(({ entityId }) => ctx.entities.get(entityId) ?? []);
  const prey = party.filter((unit) => !unit.dead && instanceAt(ctx, unit.pos) === copy);
  let pulled = 0;
  for (const id of copy.mobIds) {
    const mob = ctx.entities.get(id);
    if (!mob || mob === boss || mob.dead || !mob.hostile || mob.ownerId !== null || mob.aiState !== 'idle') continue;
    turnOn(mob, puller);
    // They are long on their way, and don't turn back because he falls meanwhile.
    for (const unit of prey) if (!mob.threat.has(unit.id)) mob.threat.set(unit.id, 0);
    mob.leashAnchor = { ...puller.pos };
    mob.chainPullInbound = true;
    pulled++;
  }
  return pulled;
}

export function spawnDungeonBossExit(ctx: WorldContext, copy: DungeonInstance): void {
  const { bossExitPortal } = dungeonOf(copy);
  if (!bossExitPortal || copy.bossExitId !== null) return;
  copy.bossExitId = openExit(ctx, copy, bossExitPortal);
  // Who stands where it opens isn't swallowed, with the spoils still on the ground: he must step back first.
  for (const record of playersOf(ctx, copy)) record.refusedDoorId = copy.bossExitId;
}

/** `credited` are those whose kill it was. */
export function onInstanceMobDeath(ctx: WorldContext, mob: Entity, credited: readonly PlayerRecord[]): void {
  const copy = instanceAt(ctx, mob.pos);
  if (!copy) return;
  if (own(heroicDungeonTuning, copy.dungeonId)?.finalBossId === mob.templateId) finishDungeon(ctx, copy, credited);
  // The raid locks its victors itself, and who is locked earns no marks.
  rulesOf(copy)?.onMobDeath?.(ctx, copy, mob);
}

function finishDungeon(ctx: WorldContext, copy: DungeonInstance, credited: readonly PlayerRecord[]): void {
  const present = [...new Set([...playersOf(ctx, copy), ...credited])];
  for (const record of present) copy.clearedBy.add(characterKey(record));
  deedOnDungeonClear(ctx, copy, present);
  lockNormalClearers(ctx, copy);
  spawnDungeonBossExit(ctx, copy);
  awardHeroicClear(ctx, copy, credited);
}
