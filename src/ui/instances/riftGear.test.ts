import { expect, it, vi } from 'vitest';
import { newRiftGear, type RiftGear } from '../../game/content/instances/rifts/riftGear';
import type { InventoryEntry } from '../../game/content/items/item';
import { stack } from '../../game/sim/items/testGoods';
import type { HudServices, MenuItem } from '../hud/services';
import { holdStack } from '../windows/bags/itemDrag';
import { riftGearLines } from './riftGear';
import { riftGearItems } from './riftGearMenu';

vi.mock('../../icons/images', () => ({ iconImageUrl: () => '' }));

const BAND = 'riftbound_band_of_might';
const bandWith = (changes: Partial<RiftGear>): InventoryEntry => {
  const rift = newRiftGear(BAND, 'S', 'event');
  if (!rift) throw new Error('no such band');
  return stack(BAND, 1, { rift: { ...rift, ...changes } });
};

/** What the menu offers, and which commands follow from it. */
function menuOf(inventory: InventoryEntry[]) {
  const sent: unknown[][] = [];
  const command =
    (name: string) =>
    (...args: unknown[]) =>
      sent.push([name, ...args]);
  const world = {
    inventory,
    upgradeRiftGear: command('upgrade'),
    enchantRiftGear: command('enchant'),
    socketRiftGem: command('socket'),
  };
  let second: readonly MenuItem[] = [];
  const hud = { world: () => world, openMenu: (_: string, items: readonly MenuItem[]) => (second = items) };
  const items = riftGearItems(hud as unknown as HudServices, holdStack(inventory, 0), { x: 0, y: 0 });
  const choose = (id: string) => [...items, ...second].find((item) => item.id === id)?.run?.();
  return { labels: items.map(({ label }) => label), choose, sent, second: () => second.map(({ label }) => label) };
}

it('says what each work on a band costs and brings, and sends what was chosen', () => {
  const goods = [bandWith({ upgradeLevel: 1 }), stack('rift_essence', 7), stack('rift_gem_azure', 2)];
  const { labels, choose, sent, second } = menuOf(goods);
  expect(labels).toEqual([
    'Upgrade to 2: +1 Strength, +1 Stamina (4 of your 7 Rift Essence)',
    'Enchant: +3 to a stat (4 of your 7 Rift Essence)',
    'Set a gem (2 free)',
  ]);
  choose('rift-upgrade');
  choose('rift-enchant');
  choose('rift-enchant-spi');
  choose('rift-socket');
  expect(second()).toEqual(['Azure Rift Gem: +2 Intellect (2)']);
  choose('rift-socket-rift_gem_azure');
  const ref = { slotIndex: 0, seen: goods[0] };
  expect(sent).toEqual([
    ['upgrade', BAND, ref],
    ['enchant', BAND, 'spi', ref],
    ['socket', BAND, 'rift_gem_azure', ref],
  ]);
});

it('offers no more than a finished band can take, and tells all that is in it', () => {
  const done = bandWith({ upgradeLevel: 5, gems: ['rift_gem_crimson', 'rift_gem_verdant'] });
  expect(menuOf([done]).labels).toEqual(['Enchant: +3 to a stat (4 of your 0 Rift Essence)']);
  const { instance } = bandWith({ upgradeLevel: 2, enchant: { stat: 'agi', value: 3 }, gems: ['rift_gem_crimson'] });
  const lines = riftGearLines(instance).replace(/<[^>]+>/g, '|');
  expect(lines.split('|').filter(Boolean)).toEqual([
    'Rank S rift gear, upgrade 2 of 5',
    'Enchanted: +3 Agility',
    'Crimson Rift Gem: +2 Strength',
    'Empty socket',
  ]);
});
