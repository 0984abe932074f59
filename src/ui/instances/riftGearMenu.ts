// What a player can make of a piece of rift gear: three entries in its menu, each with its price and what comes of it.

import { riftEssenceItem, riftGemIds } from '../../game/content/instances/riftItems';
import { RIFT_ENCHANT_COST, secondaryOf, upgradeCost } from '../../game/content/instances/rifts/riftGear';
import { type InventoryEntry, primaryStatKeys } from '../../game/content/items/item';
import { translate } from '../../game/language/translate';
import { iconImageUrl } from '../../icons/images';
import type { HudServices, MenuItem } from '../hud/services';
import { formatSigned, itemDisplayName } from '../tooltips/itemParts';
import type { HeldStack } from '../windows/bags/itemDrag';
import { withStack } from '../windows/bags/stackActions';
import { riftGearGain, statText } from './riftGear';

const held = ({ inventory }: { inventory: readonly InventoryEntry[] }, itemId: string): number =>
  inventory.reduce((sum, entry) => sum + (entry.itemId === itemId ? entry.count : 0), 0);

/** Where the first menu stood, so that the second opens in its place. */
interface Corner {
  x: number;
  y: number;
}

export function riftGearItems(hud: HudServices, stack: HeldStack, at: Corner): MenuItem[] {
  const gear = stack.seen.instance?.rift;
  if (!gear) return [];
  const { itemId } = stack.seen;
  const world = hud.world();
  const essence = held(world, riftEssenceItem);
  const price = (cost: number) => translate('hudChrome.riftGear.price', { cost, held: essence });
  const items: MenuItem[] = [];

  if (gear.upgradeLevel < gear.maxUpgradeLevel) {
    const level = gear.upgradeLevel + 1;
    const gain = riftGearGain(gear, { ...gear, upgradeLevel: level });
    items.push({
      id: 'rift-upgrade',
      label: translate('hudChrome.riftGear.upgrade', { level, gain, price: price(upgradeCost(gear)) }),
      run: () => withStack(hud, stack, (ref) => hud.world().upgradeRiftGear(itemId, ref)),
    });
  }

  const value = secondaryOf(gear.power);
  items.push({
    id: 'rift-enchant',
    label: translate('hudChrome.riftGear.enchant', { value: formatSigned(value), price: price(RIFT_ENCHANT_COST) }),
    run: () =>
      hud.openMenu(
        translate('hudChrome.riftGear.enchantTitle', { price: price(RIFT_ENCHANT_COST) }),
        primaryStatKeys.map((stat) => ({
          id: `rift-enchant-${stat}`,
          label: statText(stat, value),
          selected: gear.enchant?.stat === stat,
          run: () => withStack(hud, stack, (ref) => hud.world().enchantRiftGear(itemId, stat, ref)),
        })),
        at.x,
        at.y,
      ),
  });

  const free = gear.gemSlots - gear.gems.length;
  const gems = riftGemIds.filter((gem) => held(world, gem) > 0);
  if (free > 0)
    items.push({
      id: 'rift-socket',
      label: translate(gems.length > 0 ? 'hudChrome.riftGear.socket' : 'hudChrome.riftGear.socketNoGem', { free }),
      run: () => {
        if (gems.length === 0) return;
        hud.openMenu(
          translate('hudChrome.riftGear.socketTitle', { free }),
          gems.map((gem) => ({
            id: `rift-socket-${gem}`,
            label: translate('hudChrome.riftGear.gem', {
              gem: itemDisplayName(gem),
              gain: riftGearGain(gear, { ...gear, gems: [...gear.gems, gem] }),
              held: held(world, gem),
            }),
            picture: iconImageUrl('item', gem),
            run: () => withStack(hud, stack, (ref) => hud.world().socketRiftGem(itemId, gem, ref)),
          })),
          at.x,
          at.y,
        );
      },
    });
  return items;
}
