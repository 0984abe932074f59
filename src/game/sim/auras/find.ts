import type { AuraKind } from '../../content/abilities/auraKind';
import type { Id } from '../../content/shared/constants';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** With `sourceId`, only that unit's aura counts. */
export function findAura(unit: Entity, id: string, sourceId?: Id): Aura | undefined {
  for (const aura of unit.auras) {
    if (aura.id === id && (sourceId === undefined || aura.sourceId === sourceId)) return aura;
  }
  return undefined;
}

export function auraOfKind(unit: Entity, kind: AuraKind): Aura | undefined {
  for (const aura of unit.auras) if (aura.kind === kind) return aura;
  return undefined;
}

export function hasAuraKind(unit: Entity, kind: AuraKind): boolean {
  return auraOfKind(unit, kind) !== undefined;
}

export function sumAuras(unit: Pick<Entity, 'auras'>, kind: AuraKind): number {
  let sum = 0;
  for (const aura of unit.auras) if (aura.kind === kind) sum += aura.value;
  return sum;
}

/** For kinds whose value is a multiplier. */
export function multiplyAuras(unit: Entity, kind: AuraKind): number {
  let product = 1;
  for (const aura of unit.auras) if (aura.kind === kind) product *= aura.value;
  return product;
}

/** The living units that carry this aura of the source, oldest unit first. */
export function bearersOf(ctx: WorldContext, source: Entity, id: string): Entity[] {
  const bearers: Entity[] = [];
  for (const unit of ctx.entities.values()) {
    if (unit.auras.length > 0 && !unit.dead && findAura(unit, id, source.id)) bearers.push(unit);
  }
  return bearers;
}

/** How often a wound or a mending will still tick. */
export function ticksLeft({ remaining, tickInterval, tickTimer = tickInterval }: Aura): number {
  if (!tickInterval || tickTimer === undefined) return 0;
  return Math.max(0, Math.floor((remaining - tickTimer) / tickInterval + 1e-6) + 1);
}
