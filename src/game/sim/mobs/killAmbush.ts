// Some things don't go quietly: killing one may bring another down on the killer.
import { own } from '../../content/shared/records';
import { turnOn } from '../combat/engagement';
import { pvpController } from '../combat/relations';
import type { Entity } from '../world/entity';
import { createMob } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { HATCHLING_LINGER_SECONDS } from './brood';
import { mobTemplateOf } from './templates';

/** By the victim's template. */
const KILL_AMBUSHES: Record<string, { mobId: string; chance: number }> = {
  spider_egg: { mobId: 'widow_hatchling', chance: 0.25 },
};
const AMBUSH_THREAT = 750;

export function spawnKillAmbushAdd(ctx: WorldContext, victim: Entity, killer: Entity): void {
  const ambush = own(KILL_AMBUSHES, victim.templateId);
  const player = pvpController(ctx, killer);
  if (!ambush || !player || player.dead || !ctx.rng.chance(ambush.chance)) return;
  const template = mobTemplateOf(ambush.mobId, ctx.kal7RuntimeMobTemplates);
  if (!template) return;

  const add = createMob(ctx.nextId++, template, template.minLevel, victim.pos);
  add.summonedAdd = true;
  add.leashDespawnSecs = HATCHLING_LINGER_SECONDS;
  ctx.addEntity(add);
  turnOn(add, player, AMBUSH_THREAT);
}
