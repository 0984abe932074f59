import type { SeededRandom } from '../../content/shared/random';
import { own } from '../../content/shared/records';
import { mobTemplates } from '../../content/zones/allMobs';
import type { MobTemplate, SpawnCamp } from '../../content/zones/mob';

type RuntimeTemplates = ReadonlyMap<string, MobTemplate>;

/** Bodies whose drawn size says nothing about their reach: the size to count with, and where they stand. */
const ODD_REACHES: Record<string, { size: number; desiredRange: number }> = {
  wildheart_ravager: { size: 2, desiredRange: 5 },
  wildheart_beastmaster: { size: 2.35, desiredRange: 5.5 },
  drakemaw_broodlord: { size: 2.25, desiredRange: 5 },
  cindraleth_maw_matriarch: { size: 2.85, desiredRange: 5.5 },
  grubjaw: { size: 2.275, desiredRange: 5 },
};
/** Yards. A small body must come close enough to be seen touching; a large one reaches a fixed way beyond its size. */
const REACH = { least: 2.2, perSize: 2.75, beyondSize: 4 };

let furtherTemplates: (id: string) => MobTemplate | undefined = () => undefined;

/** Another game's creatures, asked for after all others. */
export function addMobTemplates(lookup: (id: string) => MobTemplate | undefined): void {
  furtherTemplates = lookup;
}

export function mobTemplateOf(id: string, runtime?: RuntimeTemplates): MobTemplate | undefined {
  return own(mobTemplates, id) ?? runtime?.get(id) ?? furtherTemplates(id);
}

export function mobTemplatePhases(id: string, runtime?: RuntimeTemplates): boolean {
  return mobTemplateOf(id, runtime)?.phasesThroughObstacles === true;
}

/** Every creature of the built-in table swims. */
export function mobTemplateSwims(id: string, runtime?: RuntimeTemplates): boolean {
  return Object.hasOwn(mobTemplates, id) || runtime?.get(id)?.canSwim === true;
}

/** A straw man or an egg: it can be hit, and never answers. */
export function isInert({ template }: { template?: MobTemplate }): boolean {
  return template !== undefined && (template.dummy === true || (template.moveSpeed === 0 && template.dmgBase === 0));
}

export function rollSpawnLevel(template: MobTemplate, camp: SpawnCamp, random: SeededRandom): number {
  const low = Math.max(template.minLevel, camp.minLevel ?? 0);
  return random.int(low, Math.max(low, Math.min(template.maxLevel, camp.maxLevel ?? Infinity)));
}

/** How far a mob reaches, and how near it comes to fight. */
export function mobRangeProfile(templateId: string, scale: number): { meleeRange: number; desiredRange: number } {
  const odd = own(ODD_REACHES, templateId);
  const size = odd?.size ?? scale;
  const meleeRange = Math.max(REACH.least, Math.min(REACH.beyondSize + size, REACH.perSize * size));
  return { meleeRange, desiredRange: odd?.desiredRange ?? 0.8 * meleeRange };
}
