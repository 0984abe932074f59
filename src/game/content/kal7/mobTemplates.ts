// The creatures that roam the campaign's maps, built when one is first asked for.
import type { MobTemplate } from '../zones/mob';
import { type Kal7ArcMap, kal7ArcMaps } from './arc/arcMaps';
import { kal7MobHpAttack, kal7MobStatCurve } from './mobCurves';
import { kal7KillXp, kal7MobNames, kal7MobRosters } from './mobTables';

const PREFIX = 'kal7_';
const COLOUR = 0x8a7a66;

/** What has no name goes by its id, in words. */
function inWords(mobId: string): string {
  return mobId
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}

export function buildKal7MobTemplates(
  mobIds: readonly string[],
  minLevel: number,
  maxLevel: number,
  sequence: number,
): Record<string, MobTemplate> {
  const curve = kal7MobStatCurve(minLevel, maxLevel);
  return Object.fromEntries(
    mobIds.map((mobId, built) => {
      const { family, names } = kal7MobNames[mobId] ?? { family: 'beast', names: [inWords(mobId)] };
      const template: MobTemplate = {
        ...curve,
        id: PREFIX + mobId,
        name: names[built % names.length],
        minLevel,
        maxLevel,
        family,
        attackSpeed: 2,
        armorPerLevel: 0,
        moveSpeed: 3.5,
        aggroRadius: Math.min(16, 9 + Math.floor((sequence - 1) / 3)),
        kal7XpReward: kal7KillXp(sequence),
        loot: [{ copper: 2 + sequence, chance: 1 }],
        scale: 1,
        color: COLOUR,
      };
      return [template.id, template];
    }),
  );
}

const built = new Map<string, MobTemplate>();

function ofMap({ levelMin, levelMax, sequence }: Kal7ArcMap, mobId: string, id: string): MobTemplate | undefined {
  if (!kal7MobRosters[sequence - 1].includes(mobId)) return undefined;
  const template = buildKal7MobTemplates([mobId], levelMin, levelMax, sequence)[PREFIX + mobId];
  return { ...template, id };
}

/** By its full id, with its map, or by the plain one, which means the first map that has such a creature. */
export function kal7MobTemplate(id: string): MobTemplate | undefined {
  if (id === KAL7_STARTER_WOLF) return starterWolf;
  const known = built.get(id);
  if (known) return known;
  const map = kal7ArcMaps.find(({ mapId }) => id.startsWith(`${PREFIX}${mapId}_`));
  const mobId = id.startsWith(PREFIX) ? id.slice(PREFIX.length) : id;
  const home = map ?? kal7ArcMaps.find(({ sequence }) => kal7MobRosters[sequence - 1].includes(mobId));
  const template = home && ofMap(home, map ? mobId.slice(map.mapId.length + 1) : mobId, map ? id : PREFIX + mobId);
  if (template) built.set(id, template);
  return template;
}

export const KAL7_STARTER_WOLF = 'kal7_forest_wolf';

/** The first creature that a newcomer meets: it never begins a fight. */
export function kal7StarterWolfTemplate(): MobTemplate {
  const [first, second] = [kal7MobHpAttack(1), kal7MobHpAttack(2)];
  return {
    id: KAL7_STARTER_WOLF,
    name: 'Lobo do Vau',
    minLevel: 1,
    maxLevel: 2,
    family: 'beast',
    hpBase: first.maxHp,
    hpPerLevel: second.maxHp - first.maxHp,
    dmgBase: first.attack,
    dmgPerLevel: second.attack - first.attack,
    statAnchorLevel: 1,
    attackSpeed: 2,
    armorPerLevel: 0,
    moveSpeed: 3.5,
    aggroRadius: 0,
    kal7XpReward: kal7KillXp(1),
    kal7PhysicalDefense: 0,
    kal7MagicDefense: 0,
    kal7Dodge: 0,
    kal7AvoidCritical: 0,
    loot: [{ copper: 2, chance: 1 }],
    scale: 1,
    color: COLOUR,
  };
}

const starterWolf = kal7StarterWolfTemplate();
