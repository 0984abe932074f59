// What a Temporal Cascade did, in figures, for whoever has built its test scene.
import { LOG_COLORS } from '../../content/shared/colors';
import { distXZ } from '../../content/shared/geometry';
import type { CascadeDevStats, Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

export interface CascadeTarget {
  unit: Entity;
  /** He carries the mage's single echo, which is stronger than the group's. */
  individual: boolean;
  initialHeal: number;
}

const short = (value: number) => String(Math.round(value * 10) / 10);

export function logCascadeCast(
  ctx: WorldContext,
  mage: Entity,
  stats: CascadeDevStats,
  targets: CascadeTarget[],
): void {
  const log = (text: string) => ctx.emit({ type: 'log', text, color: LOG_COLORS.system, pid: mage.id });
  const centre = ctx.entities.get(stats.centerId) ?? targets[0]?.unit;
  log(`[cascade] cast selected ${targets.length} target(s):`);
  for (const { unit, individual, initialHeal } of targets) {
    stats.initialHeal += initialHeal;
    const echo = individual ? 'individual 40%' : 'group 13%';
    log(`  - id ${unit.id}: dist ${short(distXZ(unit.pos, centre.pos))}y, ${echo}, initialHeal ${short(initialHeal)}`);
  }
  const { startTime, arcaneDamage, convertedHeal, convertedOverheal, initialHeal } = stats;
  const seconds = Math.max(0.001, ctx.time - startTime);
  const healed = convertedHeal + initialHeal;
  log(
    `[cascade] totals @ ${short(seconds)}s: dmg ${short(arcaneDamage)} (DPS ${short(arcaneDamage / seconds)}), ` +
      `heal ${short(healed)} (HPS ${short(healed / seconds)}), converted ${short(convertedHeal)}, ` +
      `overheal ${short(convertedOverheal)}, mana ${Math.round(mage.resource)}/${mage.maxResource}`,
  );
}
