// Units that exist for their bodies only: nobody meets them.
import { activeWorld, zoneContaining } from '../../../game/content/activeWorld';
import { classDefs } from '../../../game/content/classes/classDefs';
import type { InteriorSite } from '../../../game/content/instances/interiors';
import type { PlayerClass } from '../../../game/content/shared/constants';
import type { Pos } from '../../../game/content/shared/geometry';
import { own } from '../../../game/content/shared/records';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { BOSS, ROYAL_GUARD, SPIRITS } from '../../../game/sim/instances/raid/tuning';
import { mobTemplateOf } from '../../../game/sim/mobs/templates';
import { Entity } from '../../../game/sim/world/entity';

const FIRST_ID = -10_000;
const FAR_OFF = 100_000; // yards; beyond it lie the copies of dungeons, which belong to no zone

/** A fresh unit, not a copy of the player: nothing of his look may reach a body that others will get. */
export function prewarmEntity(
  kind: Entity['kind'],
  templateId: string,
  at: Pos,
  { color = 0xffffff, scale = 1, skin = 0, id = FIRST_ID } = {},
): Entity {
  const mob = kind === 'mob' ? mobTemplateOf(templateId) : undefined;
  const person = kind === 'npc' ? own(activeWorld().npcs, templateId) : undefined;
  return Object.assign(new Entity(id, { ...at }), {
    kind,
    templateId,
    // Some bodies are chosen by it.
    name: mob?.name ?? person?.name ?? templateId,
    mobFamily: mob?.family ?? null,
    level: 1,
    hostile: kind === 'mob',
    color: mob?.color ?? person?.color ?? color,
    scale: mob?.scale ?? scale,
    skin,
  });
}

export const prewarmPlayer = (cls: PlayerClass, at: Pos, skin = 0): Entity =>
  prewarmEntity('player', cls, at, { color: classDefs[cls].color, skin });

/** Whom the last king's fight brings in beside those whom his template names. */
const CALLED_BY: Readonly<Record<string, readonly string[]>> = {
  [BOSS]: [ROYAL_GUARD, ...SPIRITS.map(({ templateId }) => templateId)],
};

/** Sorted: all who are in that hall now, and whom they will call to their aid. */
export function interiorTemplateIds({ origin, extent }: InteriorSite, entities: Iterable<Entity>): string[] {
  const ids = new Set<string>();
  for (const { kind, templateId, pos } of entities) {
    const [x, z] = [pos.x - origin.x, pos.z - origin.z];
    const isInside = x >= extent.minX && x <= extent.maxX && z >= extent.minZ && z <= extent.maxZ;
    if (kind !== 'mob' || !isInside) continue;
    const called = mobTemplateOf(templateId)?.summonAdds?.mobId;
    for (const id of [templateId, ...(called ? [called] : []), ...(own(CALLED_BY, templateId) ?? [])]) ids.add(id);
  }
  return [...ids].sort();
}

/** Sorted. Who wanders about counts where he is now. */
export function zoneTemplateIds(
  zoneId: string,
  kind: 'mob' | 'npc',
  entities: Iterable<Entity>,
  { camps, npcs }: Pick<WorldAssembly, 'camps' | 'npcs'> = activeWorld(),
): string[] {
  const isIn = ({ x, z }: { x: number; z: number }) => zoneContaining(x, z)?.id === zoneId;
  const ids = new Set<string>();
  if (kind === 'mob') {
    for (const { mobId, center } of camps) if (isIn(center)) ids.add(mobId);
  } else {
    for (const { id, pos, dynamic } of Object.values(npcs)) if (!dynamic && isIn(pos)) ids.add(id);
  }
  for (const { kind: own, templateId, pos } of entities)
    if (own === kind && templateId && pos.x <= FAR_OFF && isIn(pos)) ids.add(templateId);
  return [...ids].sort();
}
