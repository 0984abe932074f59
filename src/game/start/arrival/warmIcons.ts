import { dedupeWarmList, entriesOf, runWarmQueue, warmIcon } from '../../../icons/warming';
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

/** Has the worker paint the player's own icons behind the loading screen, and all others in idle time. */
export function warmPlayerIcons(world: GameWorld): void {
  const { player, inventory, equipment, bags } = world;
  const cls = player.templateId as PlayerClass;
  const abilities = Object.values(abilityDefs)
    .filter((ability) => ability.class === cls)
    .map(({ id }) => id);
  const talents = talentDefs[cls].rows.flatMap(({ options }) => options.flatMap(({ icon }) => icon ?? []));
  const items = [
    ...inventory.map(({ itemId }) => itemId),
    ...Object.values(equipment),
    ...bags.filter((bag) => bag !== null),
  ];
  const known = world.known.map(({ def }) => def.id);
  const { entries, priorityCount } = dedupeWarmList([
    ...entriesOf('item', items),
    ...entriesOf('crest', [`class_${cls}`]),
    ...entriesOf('ability', [...abilities, ...talents]),
    ...entriesOf('aura', known),
    ...entriesOf('item', questRewards(world)),
    ...entriesOf('item', goodsNearby(world)),
  ]);
  // All at once: loading holds the page in long stretches, and one request after the other would hardly get on.
  for (const { kind, id } of entries.slice(0, priorityCount)) warmIcon(kind, id)?.catch(() => {});
  // Not needed in the first minutes, but sooner than the goods of other classes.
  const crests = Object.keys(talentDefs).map((id) => `class_${id}`);
  entries.splice(priorityCount, 0, ...entriesOf('aura', [...abilities, ...talents]), ...entriesOf('crest', crests));
  runWarmQueue(entries, { eagerCount: priorityCount });
}
