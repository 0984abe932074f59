import { dedupeWarmList, entriesOf, runWarmQueue, type WarmEntry, warmIcon } from '../../../icons/warming';
import { abilityDefs } from '../../content/abilities/abilityDefs';
import { talentDefs } from '../../content/classes/talentDefs';
import type { PlayerClass } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { mobTemplates } from '../../content/zones/allMobs';
import { questDefs } from '../../content/zones/allQuests';
import { questRewardGroup } from '../../content/zones/quest';
import type { GameWorld } from '../../sim/world/gameWorld';

const FIRST_HOUR_REACH = 200; // yards

/** What is sold and dropped round the player. A busy page has no idle time before he opens the first shop. */
function goodsNearby({ player, entities }: GameWorld): string[] {
  return [...entities.values()]
    .filter(({ pos }) => distXZ(pos, player.pos) < FIRST_HOUR_REACH)
    .flatMap(({ vendorItems, templateId }) => [
      ...vendorItems,
      ...(mobTemplates[templateId]?.loot.flatMap(({ itemId }) => itemId ?? []) ?? []),
    ]);
}

/** Of the quests that he is on. */
function questRewards({ questLog, cfg }: GameWorld): string[] {
  const group = questRewardGroup(cfg.playerClass);
  return [...questLog.keys()].flatMap((id) => questDefs[id]?.itemRewards[group] ?? []);
}

/** Of his class, with what its talents show. */
function classAbilityIds(cls: PlayerClass): string[] {
  return [
    ...Object.values(abilityDefs).flatMap((ability) => (ability.class === cls ? ability.id : [])),
    ...talentDefs[cls].rows.flatMap(({ options }) => options.flatMap(({ icon }) => icon ?? [])),
  ];
}

/** What this character is likely to see, the surest first. */
function characterIconWarmList(world: GameWorld): WarmEntry[] {
  const { player, inventory, equipment, bags } = world;
  const cls = player.templateId as PlayerClass;
  const items = [
    ...inventory.map(({ itemId }) => itemId),
    ...Object.values(equipment),
    ...bags.filter((bag) => bag !== null),
  ];
  return [
    ...entriesOf('item', items),
    // They have files. The drawn ones lie behind these while they load.
    ...entriesOf('crest', [`class_${cls}`], 'procedural'),
    ...entriesOf('ability', classAbilityIds(cls)),
    ...entriesOf(
      'aura',
      world.known.map(({ def }) => def.id),
    ),
    ...entriesOf('item', questRewards(world)),
    ...entriesOf('item', goodsNearby(world)),
  ];
}

/** Has the worker paint the player's own icons behind the loading screen, and all others in idle time. */
export function warmPlayerIcons(world: GameWorld): void {
  const { entries, priorityCount } = dedupeWarmList(characterIconWarmList(world));
  // All at once: loading holds the page in long stretches, and one request after the other would hardly get on.
  for (const { kind, id, size, mode } of entries.slice(0, priorityCount))
    warmIcon(kind, id, size, mode)?.catch(() => {});
  // Not needed in the first minutes, but sooner than the goods of other classes.
  const crests = Object.keys(talentDefs).map((id) => `class_${id}`);
  const auras = classAbilityIds(world.player.templateId as PlayerClass);
  entries.splice(priorityCount, 0, ...entriesOf('aura', auras), ...entriesOf('crest', crests, 'procedural'));
  runWarmQueue(entries, { eagerCount: priorityCount });
}
