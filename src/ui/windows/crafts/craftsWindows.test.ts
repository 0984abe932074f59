// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { craftingStations } from '../../../game/content/professions/crafts';
import { resourceNodesById } from '../../../game/content/professions/nodes';
import { stack } from '../../../game/sim/items/testGoods';
import { workshop } from '../../../game/sim/professions/testWorkshop';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { teleport } from '../../../game/sim/world/testWorld';
import type { HudServices } from '../../hud/services';
import { byId } from '../../kit/elements';
import { element, testHud } from '../../kit/testPage';
import { askBeforeToolUse } from '../../tooltips/charmPrompt';
import { stackTooltip } from '../../tooltips/item';
import { CommissionBoard } from './commissionBoard';
import { CraftingWindow } from './crafting/craftingWindow';
import { ProfessionsWindow } from './professions/professionsWindow';
import { TrainerWindow } from './stations/trainerWindow';

vi.mock('../../../game/audio/soundEffects', () => ({ soundEffects: { click() {} } }));
vi.mock('../../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);

function hudOver(world: GameWorld): HudServices {
  return hudAndTooltips(world).hud;
}

function hudAndTooltips(world: GameWorld) {
  const idle = { refreshIfChanged() {} };
  const page = testHud(world, {
    focus: { activeFocusable: () => null },
    windows: { bags: idle, char: idle, vendor: idle },
    loadedWindow: () => undefined,
    closeOtherWindows() {},
    bringWindowToFront() {},
    hideTooltip() {},
    consumePeek: () => false,
  } as unknown as HudServices);
  document.body.insertAdjacentHTML('beforeend', '<div id="crafting-live"></div>');
  return page;
}

it('steps from the quantity that was typed, and orders that many', () => {
  const { world } = workshop([stack('spider_leg', 20)]);
  new CraftingWindow(hudOver(world), byId('ui')).open('cooking');
  const field = element('.crafting-qty') as HTMLInputElement;
  field.focus();
  field.setRangeText('10');
  field.dispatchEvent(new Event('input', { bubbles: true }));
  for (const key of ['more', 'more', 'fewer', 'craft']) element(`[data-focus-key^="${key}:"]`).click();
  expect(world.player.craftCastBatchTotal).toBe(11);
});

it.each([
  [
    'what can be made at the forge',
    'forge',
    { copper_ore: 3, rough_hide: 1, smithing_flux: 1, spider_leg: 1 },
    'armorcrafting',
  ],
  ['the craft of the loom', 'loom', { spider_leg: 1 }, 'tailoring'],
  ['what can be made in the wild', null, { wolf_fang: 2, bone_fragments: 4, smithing_flux: 6 }, 'weaponcrafting'],
])('opens on %s', (_, type, materials, craft) => {
  const { world, me } = workshop(Object.entries(materials).map(([id, count]) => stack(id, count)));
  me.knownRecipes.add('recipe_coppermail_gauntlets');
  world.ctx.stationPlacements = [...craftingStations];
  const station = craftingStations.find((each) => each.type === type);
  teleport(world, world.player, station?.pos ?? { x: 0, z: 150 });
  localStorage.clear();
  new CraftingWindow(hudOver(world), byId('ui')).toggle();
  expect(element('.crafting-tab.sel').dataset.tab).toBe(craft);
});

it('lets one read what a lesson gives that one can’t have yet, and sells none', () => {
  const { world, me, npc } = workshop([], [craftingStations[0].masterNpcId]);
  me.copper = 0;
  const { hud, tooltips } = hudAndTooltips(world);
  hud.itemTooltip = (id) => id;
  world.trainRecipe = vi.fn();
  new TrainerWindow(hud, byId('ui')).open(npc.id);
  const rows = [...document.querySelectorAll<HTMLButtonElement>('.train-row[aria-disabled="true"]')];
  for (const row of rows) row.click();
  expect(world.trainRecipe).not.toHaveBeenCalled();
  expect(rows.map((row) => [row.disabled, tooltips.get(row)?.()])).toEqual(
    rows.map(({ dataset }) => [false, dataset.item]),
  );
  expect(rows.length).toBeGreaterThan(2);
});

it('makes no markup of a name on an order or in a signature', () => {
  const { world } = workshop();
  const name = '"><u>Eve';
  world.seat(world.addPlayer('mage', name)).openCommissionOrder('recipe_ironedge_longsword', 'open');
  new CommissionBoard(hudOver(world), byId('ui')).open();
  for (const itemId of ['thorium_warblade', 'iron_ore'])
    byId('ui').insertAdjacentHTML('beforeend', stackTooltip(world, stack(itemId, 1, { signer: name })));
  expect([element('u'), byId('ui').textContent.split(name).length - 1]).toEqual([null, 3]);
});

it('asks about the charm when its tool is used, and gathers as he answers', () => {
  const pick = 'copper_mining_pick';
  const { world, me } = workshop([stack(pick), stack('baked_bread')]);
  const node = resourceNodesById.get('ore_eastbrook_1') ?? expect.unreachable();
  const slot = { effectId: 'gatherers_cache', confirmMode: 'prompt', durability: 20, maxDurability: 20 } as const;
  me.toolEffectSlots.set('mining', { ...slot });
  const hud = { confirmDialog: vi.fn<HudServices['confirmDialog']>() };
  const asks = (itemId: string) => askBeforeToolUse(hud, world, itemId);
  expect(asks(pick)).toBe(false);
  Object.assign(world.player.pos, node.pos);
  expect([asks('baked_bread'), asks(pick)]).toEqual([false, true]);
  hud.confirmDialog.mock.calls[0][4]();
  expect(world.player).toMatchObject({ gatherCastNodeId: node.id, gatherCastEffectConfirmed: true });
});

it('gives a beginner the place where a charm is fitted as soon as he owns one', () => {
  const { world, me } = workshop([stack('copper_mining_pick')]);
  const professions = new ProfessionsWindow(hudOver(world), byId('ui'));
  professions.toggle();
  expect(document.querySelector('.prof-cta')).not.toBeNull();
  me.inventory.push(stack('artisans_eye'));
  professions.refreshIfChanged();
  element('[data-slot=mining]').click();
  expect(world.toolEffectSlots).toMatchObject([{ professionId: 'mining', effectId: 'artisans_eye' }]);
  me.inventory.push(stack('artisans_eye'));
  professions.refreshIfChanged();
  expect([document.querySelector('.prof-cta'), document.querySelector('[data-slot=mining]')]).toEqual([null, null]);
  // A full charm can still be placed anew, to ask.
  element('[data-slot-mode=mining]').click();
  expect(document.querySelector('[data-slot=mining]')).not.toBeNull();
});
