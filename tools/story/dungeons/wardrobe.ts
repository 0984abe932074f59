// What the members of a party wear when they stand before a dungeon's door.

import { zoneAt } from '../../../src/game/content/activeWorld';
import { type ItemDef, isWearable } from '../../../src/game/content/items/item';
import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { isRaidItem, itemSourceLevel, meetsRequiredLevel } from '../../../src/game/content/items/levels';
import { canClassUseItem } from '../../../src/game/content/items/wearing';
import { recipeIndex } from '../../../src/game/content/professions/recipeIndex';
import { EQUIP_SLOTS, type PlayerClass } from '../../../src/game/content/shared/constants';
import { mobTemplates } from '../../../src/game/content/zones/allMobs';
import { questDefs } from '../../../src/game/content/zones/allQuests';
import { campList, npcDefs } from '../../../src/game/content/zones/allZones';
import type { QuestDef } from '../../../src/game/content/zones/quest';
import { recalcPlayer } from '../../../src/game/sim/combat/stats';
import { bestGearKit } from '../../../src/game/sim/items/gearKits';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';

/**
 * `found`: what one can gather alone on the way there. `best`: all that can be had without the raid. `royal`: with what
 * the raid drops on normal, too.
 */
export type Finery = 'found' | 'best' | 'royal';

/** Of what the raid drops in a heroic run only. */
const RAID_LEVEL = 27;

/** For each item that the open world gives to one who is alone, the lowest level at which it does. */
function levelsFoundAt(): ReadonlyMap<string, number> {
  const levels = new Map<string, number>();
  const note = (itemId: string | undefined, level: number) => {
    if (itemId && level < (levels.get(itemId) ?? Infinity)) levels.set(itemId, level);
  };
  for (const { pos, vendorItems = [] } of Object.values(npcDefs)) {
    for (const itemId of vendorItems) note(itemId, zoneAt(pos.x, pos.z).levelRange[0]);
  }
  for (const { mobId } of campList) {
    const { loot, maxLevel, elite, worldBoss } = mobTemplates[mobId];
    if (!elite && !worldBoss) for (const { itemId } of loot) note(itemId, maxLevel);
  }
  for (const { resultItemId, level } of recipeIndex) note(resultItemId, level);
  const levelOf = ({ minLevel = 1, objectives }: QuestDef) =>
    Math.max(
      minLevel,
      ...objectives.map(({ targetMobId, itemId }) =>
        targetMobId ? mobTemplates[targetMobId].maxLevel : (levels.get(itemId ?? '') ?? 1),
      ),
    );
  for (const quest of Object.values(questDefs)) {
    if (!quest.suggestedPlayers) for (const itemId of Object.values(quest.itemRewards)) note(itemId, levelOf(quest));
  }
  return levels;
}

let foundAt: ReadonlyMap<string, number> | undefined;

function isOffered({ id, heroicOf = id }: ItemDef, finery: Finery, level: number): boolean {
  foundAt ??= levelsFoundAt();
  if ((foundAt.get(id) ?? Infinity) <= level) return true;
  const isBeforeHeroicRaid = (itemSourceLevel(id) ?? RAID_LEVEL) < RAID_LEVEL;
  return finery !== 'found' && isBeforeHeroicRaid && (finery === 'royal' || !isRaidItem(heroicOf));
}

function isForHim(cls: PlayerClass, level: number, item: ItemDef): boolean {
  const isOfHisClass = canClassUseItem(cls, item) && (item.requiredClass?.includes(cls) ?? true);
  return isWearable(item) && isOfHisClass && meetsRequiredLevel(level, item) && !item.priceHonor;
}

/** By the weights of the game's own gear kits. */
export function dress(ctx: WorldContext, pid: number, spec: string, finery: Finery): void {
  const who = ctx.resolve(pid);
  if (!who) throw new Error(`no player has the id ${pid}`);
  const { e: unit, meta: record } = who;
  const choice = Object.values(itemDefs).filter(
    (item) => isForHim(record.cls, unit.level, item) && isOffered(item, finery, unit.level),
  );
  const { equip } = bestGearKit(record.cls, spec, choice);
  for (const slot of EQUIP_SLOTS) record.equipment[slot] = equip[slot];
  recalcPlayer(ctx, unit);
}
