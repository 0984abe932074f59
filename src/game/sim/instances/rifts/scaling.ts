// How strong a creature is in a rift, by the rift's rank.

import { riftRankOf } from '../../../content/instances/rifts/riftPlan';
import type { RiftTier } from '../../../content/shared/constants';
import type { Pos } from '../../../content/shared/geometry';
import type { MobTemplate } from '../../../content/zones/mob';
import type { Entity } from '../../world/entity';
import { createMob } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import type { RiftInstance } from './run';

interface RankStrength {
  health: number;
  trashDamage: number;
  bossDamage: number;
  mechanics: number;
  /** Of a lord's `rankMechanics`, how many he uses. The rest of his ways he always has. */
  rankMechanics: number;
}

const strengths: Record<RiftTier, RankStrength> = {
  C: { health: 1.5, trashDamage: 2.5, bossDamage: 5, mechanics: 2.5, rankMechanics: 1 },
  B: { health: 1.8, trashDamage: 3, bossDamage: 6, mechanics: 3, rankMechanics: 2 },
  A: { health: 2.1, trashDamage: 3.5, bossDamage: 7, mechanics: 3.5, rankMechanics: 3 },
  S: { health: 2.5, trashDamage: 4, bossDamage: 8, mechanics: 4, rankMechanics: 4 },
};
const ADD_SHARE = 0.5;
/** A lord must live to show what he can. */
const LORD_HEALTH = 1.6;
/** Seconds from the start of one timed blow to that of the next. */
const SPACING = 5;

export type RiftRole = 'trash' | 'boss' | 'add';

function withoutHigherRanks(template: MobTemplate, allowed: number): MobTemplate {
  const withheld = template.rankMechanics?.slice(allowed) ?? [];
  return Object.fromEntries(
    Object.entries(template).filter(([block]) => !withheld.includes(block)),
  ) as unknown as MobTemplate;
}

/** It belongs to the run from now on; the caller puts it into the world. */
export function createRiftMob(
  ctx: WorldContext,
  run: RiftInstance,
  template: MobTemplate,
  at: Pos,
  role: RiftRole,
  isAuthored = false,
): Entity {
  const { health, trashDamage, bossDamage, mechanics, rankMechanics } = strengths[riftRankOf(run.baseLevel)];
  const damage = role === 'boss' ? bossDamage : role === 'add' ? trashDamage * ADD_SHARE : trashDamage;
  const life = role === 'boss' ? health * LORD_HEALTH : health;
  const scaled: MobTemplate = {
    ...(role === 'boss' && !isAuthored ? withoutHigherRanks(template, rankMechanics) : template),
    hpBase: template.hpBase * life,
    hpPerLevel: template.hpPerLevel * life,
    dmgBase: template.dmgBase * damage,
    dmgPerLevel: template.dmgPerLevel * damage,
  };
  const mob = createMob(ctx.nextId++, scaled, run.baseLevel, at);
  mob.mechanicDamageMult = role === 'add' ? mechanics * ADD_SHARE : mechanics;
  mob.mechanicHealMult = health;
  if (role === 'boss') mob.riftMechanicSpacing = SPACING;
  run.mobIds.push(mob.id);
  return mob;
}

/** On the highest rank a rolling boulder kills. */
export const isLethalRank = (baseLevel: number): boolean => riftRankOf(baseLevel) === 'S';
