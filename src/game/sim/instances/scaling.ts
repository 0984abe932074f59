// How strong a creature is in a copy of its dungeon.
import { type DungeonTuning, heroicDungeonTuning, normalDungeonTuning } from '../../content/instances/dungeonDefs';
import type { DungeonDifficulty } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import type { MobTemplate } from '../../content/zones/mob';
import type { Entity } from '../world/entity';

const HEROIC_LEAST_SPEED = 8; // yards a second

export interface ScalingOptions {
  /** Called by a boss, and not there from the start. */
  summonedAdd?: boolean;
}

export function dungeonMobLevel(dungeonId: string, difficulty: DungeonDifficulty, rolled: number): number {
  return (difficulty === 'heroic' && own(heroicDungeonTuning, dungeonId)?.level) || rolled;
}

function heroicDamage(dungeonId: string, mobId: string, { summonedAdd }: ScalingOptions): number {
  const row = heroicDungeonTuning[dungeonId];
  return row.damageMultiplierByMob?.[mobId] ?? (summonedAdd ? row.addDamageMultiplier : row.damageMultiplier);
}

export function scaleDungeonMobTemplate(
  template: MobTemplate,
  dungeonId: string,
  difficulty: DungeonDifficulty,
  options: ScalingOptions = {},
): MobTemplate {
  const { id, hpBase, hpPerLevel, dmgBase, dmgPerLevel } = template;
  const grown = (health: number, damage: number) => ({
    hpBase: hpBase * health,
    hpPerLevel: hpPerLevel * health,
    dmgBase: dmgBase * damage,
    dmgPerLevel: dmgPerLevel * damage,
  });
  if (difficulty !== 'heroic') {
    const row = own(normalDungeonTuning, dungeonId);
    return row ? { ...template, ...grown(row.healthMultiplier, row.damageMultiplierByMob[id] ?? 1) } : template;
  }
  const row = own(heroicDungeonTuning, dungeonId);
  if (!row) return template;
  return {
    ...template,
    ...grown(row.healthMultiplierByMob?.[id] ?? row.healthMultiplier, heroicDamage(dungeonId, id, options)),
    minLevel: row.level,
    maxLevel: row.level,
    armorPerLevel: template.armorPerLevel * row.armorMultiplier,
    moveSpeed: Math.max(HEROIC_LEAST_SPEED, template.moveSpeed),
  };
}

function castAs(mob: Entity, { rangedDamageMultiplierByMob }: DungeonTuning): void {
  mob.rangedDamageMult = rangedDamageMultiplierByMob?.[mob.templateId] ?? mob.rangedDamageMult;
}

/** The same for what its template's mechanics do, which are no blows. */
export function applyDungeonMobMechanics(
  mob: Entity,
  dungeonId: string,
  difficulty: DungeonDifficulty,
  options: ScalingOptions = {},
): void {
  const { templateId: id, template } = mob;
  if (difficulty !== 'heroic') {
    const row = own(normalDungeonTuning, dungeonId);
    const damage = row?.damageMultiplierByMob[id];
    if (!row || damage === undefined) return;
    mob.mechanicDamageMult = row.mechanicDamageMultiplierByMob?.[id] ?? damage;
    mob.mechanicHealMult = row.healthMultiplier;
    castAs(mob, row);
    return;
  }
  const row = own(heroicDungeonTuning, dungeonId);
  if (!row) return;
  mob.mechanicDamageMult = heroicDamage(dungeonId, id, options);
  mob.mechanicHealMult = row.healthMultiplier;
  castAs(mob, row);
  if (template?.boss) {
    mob.ccImmune = true;
    mob.slowImmune = true;
  }
  if (template?.charge) mob.chargeEnabled = true;
}
