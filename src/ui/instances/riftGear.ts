// What is told of a piece of rift gear.

import { type RiftGear, riftGearStats } from '../../game/content/instances/rifts/riftGear';
import type { ItemInstance, Stats } from '../../game/content/items/item';
import { translate } from '../../game/language/translate';
import { formatSigned, itemDisplayName, tooltipLine } from '../tooltips/itemParts';

export const statText = (stat: keyof Stats, value: number): string =>
  translate('itemUi.tooltip.stat', { value: formatSigned(value), stat: translate(`itemUi.stats.${stat}`) });

/** By how much the piece would be better, as "+1 Strength, +1 Stamina". */
export function riftGearGain(before: RiftGear, after: RiftGear): string {
  const [had, gets] = [riftGearStats(before), riftGearStats(after)];
  return (Object.keys({ ...had, ...gets }) as (keyof Stats)[])
    .map((stat) => [stat, (gets[stat] ?? 0) - (had[stat] ?? 0)] as const)
    .filter(([, gain]) => gain !== 0)
    .map(([stat, gain]) => statText(stat, gain))
    .join(', ');
}

/** For its tooltip: rank, upgrade, enchantment and sockets. */
export function riftGearLines(instance: ItemInstance | undefined): string {
  const gear = instance?.rift;
  if (!gear) return '';
  const { tier, upgradeLevel, maxUpgradeLevel, enchant, gems, gemSlots } = gear;
  const stone = (gem: RiftGear['gems'][number]) =>
    tooltipLine('tt-green', 'hudChrome.riftGear.filledSocket', {
      gem: itemDisplayName(gem),
      gain: riftGearGain({ ...gear, gems: [] }, { ...gear, gems: [gem] }),
    });
  return [
    tooltipLine('tt-signed', 'hudChrome.riftGear.rank', { rank: tier, level: upgradeLevel, most: maxUpgradeLevel }),
    enchant
      ? tooltipLine('tt-green', 'hudChrome.riftGear.enchanted', { gain: statText(enchant.stat, enchant.value) })
      : '',
    ...gems.map(stone),
    ...Array.from({ length: Math.max(0, gemSlots - gems.length) }, () =>
      tooltipLine('tt-sub', 'hudChrome.riftGear.emptySocket'),
    ),
  ].join('');
}
