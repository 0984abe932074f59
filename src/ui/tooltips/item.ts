import { talentDefs } from '../../game/content/classes/talentDefs';
import { MEAL_SECONDS, POTION_COOLDOWN } from '../../game/content/items/consumables';
import {
  type ItemDef,
  type ItemInstance,
  isBound,
  isLocked,
  isTwoHander,
  isWearable,
  primaryStatKeys,
  weaponDps,
} from '../../game/content/items/item';
import { itemDefs } from '../../game/content/items/itemDefs';
import { itemLevel, itemRequiredLevel } from '../../game/content/items/levels';
import { isHarvested } from '../../game/content/items/materials';
import { weaponKindOf } from '../../game/content/items/weaponSkins';
import { canClassUseItem, defaultEquipSlot, isUniqueEquip, wornItem } from '../../game/content/items/wearing';
import { charmEffectOf } from '../../game/content/professions/charms';
import { isGatheringMaterial } from '../../game/content/professions/tradeGoods';
import type { EquipSlot } from '../../game/content/shared/constants';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate, translateBeside, translateOptional } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { moneyHtml } from '../hud/moneyHtml';
import { riftGearLines } from '../instances/riftGear';
import { toolEffectTooltipHtml } from './craftWords';
import { toolTooltipRows } from './gatherNode';
import {
  itemProcBlock,
  itemSetBlock,
  itemStatLinesHtml,
  makersMarkHtml,
  questItemStoryHtml,
  statLine,
} from './itemBlocks';
import { formatFixed, formatSigned, itemNameHtml, shownQuality, slotName, tooltipLine, wearerOf } from './itemParts';
import { classDisplayName } from './phrases';
import { talentText } from './talent';

const RATINGS = ['hitRating', 'critRating', 'hasteRating'] as const;
const COMPARED = ['dps', 'armor', ...primaryStatKeys, 'warfare', ...RATINGS] as const;
export interface ItemCompareDelta {
  stat: (typeof COMPARED)[number];
  delta: number;
  decimals: number;
}

function comparedValues(item: ItemDef, instance?: ItemInstance): Partial<Record<ItemCompareDelta['stat'], number>> {
  const { weapon, hitRating, critRating, hasteRating, pvpOffenseRating = 0, pvpDefenseRating = 0 } = item;
  const stats = (['armor', ...primaryStatKeys] as const).map((key) => [
    key,
    (item.stats?.[key] ?? 0) + (instance?.rolled?.stats?.[key] ?? 0),
  ]);
  const warfare = Math.min(pvpOffenseRating, pvpDefenseRating);
  return {
    ...Object.fromEntries(stats),
    dps: weapon && weaponDps(weapon),
    warfare,
    hitRating,
    critRating,
    hasteRating,
  };
}

/** The candidate less the worn item; what would be shown as zero is left out. */
export function itemCompareDeltas(
  candidate: ItemDef,
  worn: ItemDef,
  candidateCopy?: ItemInstance,
  wornCopy?: ItemInstance,
): ItemCompareDelta[] {
  const gained = comparedValues(candidate, candidateCopy);
  const lost = comparedValues(worn, wornCopy);
  return COMPARED.flatMap((stat) => {
    const delta = (gained[stat] ?? 0) - (lost[stat] ?? 0);
    const decimals = stat === 'dps' ? 1 : 0;
    return Math.abs(delta) * 10 ** decimals >= 0.5 - 1e-9 ? [{ stat, delta, decimals }] : [];
  });
}

const twoSides = (left: string, right: string, className = '') =>
  `<div class="tt-two ${className}"><span>${left}</span><span>${right}</span></div>`;

function kindLines(world: GameWorld, item: ItemDef, instance?: ItemInstance): string {
  const kindKey = `itemUi.kind.${isGatheringMaterial(item) ? 'material' : item.kind}` as const;
  const kind = translate(kindKey);
  const gender = translateOptional(`${kindKey}.gender`) ?? '';
  const quality = translateBeside(gender, `itemUi.quality.${shownQuality(item.id, instance)}`);
  const what = escapeHtml(item.quality ? translate('itemUi.tooltip.qualityKind', { quality, kind }) : kind);
  const level = itemLevel(item);
  const levelHtml = level
    ? `<span class="tt-item-level">${textHtml('itemUi.tooltip.itemLevel', { level })}</span>`
    : '';
  const head = twoSides(what, levelHtml, 'tt-sub');
  if (!isWearable(item)) return head;

  const make = item.shield ? 'shield' : (item.armorType ?? weaponKindOf(item.id));
  const makeClass = canClassUseItem(world.cfg.playerClass, item) ? '' : 'tt-red';
  const slot = isTwoHander(item) ? translate('itemUi.slots.twohand') : slotName(item.slot);
  return (
    head +
    twoSides(escapeHtml(slot), make ? `<span class="${makeClass}">${textHtml(`itemUi.make.${make}`)}</span>` : '')
  );
}

function numberLines(item: ItemDef): string {
  const { weapon, stats = {}, blockValue, bagSlots } = item;
  const lines: string[] = [];
  if (weapon) {
    const { min, max, speed } = weapon;
    lines.push(
      twoSides(
        textHtml('itemUi.tooltip.damage', { min, max }),
        textHtml('itemUi.tooltip.speed', { speed: formatFixed(speed, 1) }),
      ),
      tooltipLine('tt-sub', 'itemUi.tooltip.dps', { dps: formatFixed(weaponDps(weapon), 1) }),
    );
  }
  if (stats.armor) lines.push(tooltipLine('tt-stat', 'itemUi.tooltip.armor', { value: formatFixed(stats.armor) }));
  if (blockValue) lines.push(tooltipLine('tt-stat', 'itemUi.tooltip.block', { value: blockValue }));
  if (bagSlots) lines.push(tooltipLine('tt-stat', 'itemUi.tooltip.bagSlots', { slots: bagSlots }));
  return [
    ...lines,
    ...primaryStatKeys.map((key) => statLine(key, stats[key])),
    ...RATINGS.map((key) => statLine(key, item[key])),
    statLine('spellPower', item.spellPower),
    statLine('pvpOffense', item.pvpOffenseRating),
    statLine('pvpDefense', item.pvpDefenseRating),
  ].join('');
}

/** A two-hander's figures are lower than a sword's, and may be much the better weapon for whoever is trained in it. */
function trainingLine({ cfg, talentSpec }: GameWorld, item: ItemDef): string {
  const spec = talentDefs[cfg.playerClass].specs.find(({ id }) => id === talentSpec);
  if (!spec?.mastery.effect.global?.masteryTwoHandDmgPct || !item.weapon || !canClassUseItem(cfg.playerClass, item))
    return '';
  const words = (field: 'name' | 'description') => escapeHtml(talentText({ kind: 'talentMastery', spec, field }));
  return `<div class="${isTwoHander(item) ? 'tt-green' : 'tt-sub'}">${words('name')} - ${words('description')}</div>`;
}

let otherUse: (item: ItemDef) => string | null = () => null;

/** Another game's potions restore something else. Null leaves an item to the classic lines. */
export function wordItemUse(lines: typeof otherUse): void {
  otherUse = lines;
}

function useLines(item: ItemDef): string {
  return otherUse(item) ?? classicUseLines(item);
}

function classicUseLines({ foodHp, drinkMana, potionHp, potionHpPctMax, potionMana, elixir, kind }: ItemDef): string {
  return [
    foodHp && tooltipLine('tt-green', 'itemUi.tooltip.useFood', { amount: formatFixed(foodHp), seconds: MEAL_SECONDS }),
    drinkMana &&
      tooltipLine('tt-green', 'itemUi.tooltip.useDrink', { amount: formatFixed(drinkMana), seconds: MEAL_SECONDS }),
    potionHp && tooltipLine('tt-green', 'itemUi.tooltip.useHealingPotion', { amount: potionHp }),
    potionHpPctMax && tooltipLine('tt-green', 'itemUi.tooltip.useHealingShare', { percent: potionHpPctMax * 100 }),
    potionMana && tooltipLine('tt-green', 'itemUi.tooltip.useManaPotion', { amount: potionMana }),
    kind === 'potion' && tooltipLine('tt-sub', 'itemUi.tooltip.potionCooldown', { seconds: POTION_COOLDOWN }),
    elixir &&
      tooltipLine('tt-green', 'itemUi.tooltip.useElixir', { amount: elixir.value, minutes: elixir.duration / 60 }),
  ]
    .filter(Boolean)
    .join('');
}

function requirementLines({ cfg, player }: GameWorld, item: ItemDef): string {
  if (!isWearable(item)) return '';
  const level = itemRequiredLevel(item);
  // Body armour goes by its type alone, so a class list on it would be a rule that isn't one.
  const classes = item.armorType && !item.shield ? undefined : item.requiredClass?.map(classDisplayName).join(', ');
  return (
    (classes
      ? tooltipLine(canClassUseItem(cfg.playerClass, item) ? 'tt-sub' : 'tt-red', 'itemUi.tooltip.classes', { classes })
      : '') +
    (level > 1
      ? tooltipLine(player.level >= level ? 'tt-sub' : 'tt-red', 'itemUi.tooltip.requiresLevel', { level })
      : '')
  );
}

export function itemCompareBlockForSlot(
  world: GameWorld,
  item: ItemDef,
  slot: EquipSlot,
  instance?: ItemInstance,
): string {
  const worn = wornItem(world.equipment, slot);
  if (!worn || worn.id === item.id) return '';
  const wornCopy = world.player.equippedInstances[slot];
  const deltas = itemCompareDeltas(item, worn, instance, wornCopy).map(({ stat, delta, decimals }) =>
    tooltipLine(delta > 0 ? 'tt-green' : 'tt-red', 'itemUi.tooltip.stat', {
      value: formatSigned(delta, decimals),
      stat: translate(`itemUi.stats.${stat}`),
    }),
  );
  return `<div class="tt-cmp">${tooltipLine('tt-cmp-head', 'itemUi.tooltip.currentlyEquipped')}
    <div class="tt-cmp-body">${itemTooltip(world, worn, wornCopy, false)}</div>
    ${deltas.length > 0 ? tooltipLine('tt-cmp-head', 'itemUi.tooltip.ifYouEquip') : ''}${deltas.join('')}</div>`;
}

/** Against what it would replace; a weapon bound for an empty off hand against the main hand. */
function compareBlock(world: GameWorld, item: ItemDef, instance?: ItemInstance): string {
  const slot =
    isWearable(item) && canClassUseItem(world.cfg.playerClass, item) && defaultEquipSlot(wearerOf(world), item);
  if (!slot) return '';
  return itemCompareBlockForSlot(world, item, item.weapon && !world.equipment[slot] ? 'mainhand' : slot, instance);
}

function bindingLine(item: ItemDef, instance?: ItemInstance): string {
  if (item.soulbound || isBound(instance)) return tooltipLine('tt-sub', 'hudChrome.itemSoulbound');
  return instance?.bindOnTrade ? tooltipLine('tt-sub', 'hudChrome.crafting.bindsOnTrade') : '';
}

export function itemTooltip(world: GameWorld, item: ItemDef, instance?: ItemInstance, compare = true): string {
  const sells = item.sellValue > 0 && !item.noVendorSell && !item.soulbound;
  return [
    `<div class="tt-title">${itemNameHtml(item.id, instance)}</div>`,
    kindLines(world, item, instance),
    instance?.rolled?.masterwork ? tooltipLine('tt-quest-name', 'hudChrome.crafting.masterwork') : '',
    bindingLine(item, instance),
    isUniqueEquip(item) ? tooltipLine('tt-sub', 'itemUi.tooltip.unique') : '',
    numberLines(item),
    itemStatLinesHtml(instance),
    riftGearLines(instance),
    compare || isTwoHander(item) ? trainingLine(world, item) : '',
    itemProcBlock(item),
    isHarvested(item.id) ? tooltipLine('tt-sub', 'itemUi.tooltip.harvested') : '',
    useLines(item),
    toolTooltipRows(item, world.gatheringProficiency),
    toolEffectTooltipHtml(charmEffectOf(item.id)),
    questItemStoryHtml(item, world.questLog),
    requirementLines(world, item),
    itemSetBlock(item, world.equipment),
    makersMarkHtml(instance, item),
    isLocked(instance) ? tooltipLine('tt-sub', 'itemUi.tooltip.locked') : '',
    sells ? twoSides(textHtml('itemUi.tooltip.sellsFor'), moneyHtml(item.sellValue), 'tt-price') : '',
    compare ? compareBlock(world, item, instance) : '',
  ].join('');
}

/** By id, for rows that may name an item this client has never heard of. */
export function stackTooltip(
  world: GameWorld,
  { itemId, instance }: { itemId: string; instance?: ItemInstance },
): string {
  const item = itemDefs[itemId];
  if (item) return itemTooltip(world, item, instance);
  return `<div class="tt-title">${escapeHtml(itemId)}</div>${tooltipLine('tt-sub', 'itemUi.bags.unknownItem')}`;
}

/** What the mouse can do with the item, under a rule at the foot of its tooltip. */
export function hintLines(...hints: (string | false | null | undefined)[]): string {
  const lines = hints.flatMap((hint) => (hint ? `<div class="tt-sub">${escapeHtml(hint)}</div>` : []));
  return lines.length > 0 ? `<div class="tt-hints">${lines.join('')}</div>` : '';
}
