// The tour's look at the crafts: each window filled, a masterwork's tooltip, and a fisher on the dock.
import type { InventoryEntry } from '../../src/game/content/items/item';
import type { GivenCharacter } from '../givenCharacter';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';

type Shoot = (picture: string) => Promise<void>;

const DOCK_END = { x: -71.45, z: 69.9 };
const TOWARDS_LAKE = -0.65;
const signed = { signer: 'Brannoc' };
// biome-ignore format: a list
const inventory: InventoryEntry[] = [
  { itemId: 'thorium_warblade', count: 1,
    instance: { ...signed, enchant: 'enchant_mainhand_str_1', rolled: { masterwork: true, stats: { str: 6, sta: 1 } } } },
  { itemId: 'ironlink_hauberk', count: 1, instance: { bindOnTrade: true, boundTo: '1' } },
  { itemId: 'gatherers_cache', count: 1, instance: signed },
  ...Object.entries({
    arcane_dust: 14, arcane_essence: 3, copper_ore: 20, iron_ore: 3, fine_iron_ore: 12, smithing_flux: 20, rough_hide: 8,
    ironbark_log: 12, iron_mining_pick: 1, handaxe: 1, ironreel_fishing_rod: 1, ironedge_longsword: 1,
  }).map(([itemId, count]) => ({ itemId, count })),
];

const SMITH: GivenCharacter = {
  level: 20,
  copper: 21_500,
  saved: {
    inventory,
    bags: ['travelers_knapsack'],
    craftSkills: { weaponcrafting: 57, armorcrafting: 81, tailoring: 22, cooking: 31 },
    gatheringProficiency: { mining: 64, logging: 30, fishing: 112 },
    knownRecipes: ['recipe_copper_bearded_axe', 'recipe_ironedge_longsword', 'recipe_thorium_warblade'],
    archetype: { activeArchetype: 'weaponcrafting', pairedMajor: 'armorcrafting', hobbyCraft: 'tailoring' },
    toolEffectSlots: { mining: { effectId: 'artisans_eye', durability: 7, maxDurability: 20, confirmMode: 'prompt' } },
    townFocus: { hide: 5, meat: 3 },
  },
};

async function goTo(player: ScriptedPlayer, npc: string): Promise<void> {
  const id = await player.standBy(npc, { left: 1.5, facing: -0.5 });
  await player.page.evaluate((whom) => window.__game.hud.windows.questDialog.open(whom), id);
}

async function closeAll({ page }: ScriptedPlayer): Promise<void> {
  await page.evaluate(() => {
    while (window.__game.hud.closeAll());
  });
}

async function atTheForge(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  const shown = async (selector: string, picture: string) => {
    await page.waitForSelector(selector);
    await player.wait(0.3);
    await shoot(picture);
  };
  await goTo(player, 'weaver_ottilie');
  await page.click('[data-quest="q_prof_attune_outfitter"]');
  await page.locator('[data-profession-preview]').scrollIntoViewIfNeeded();
  await shoot('trade-choice');
  await goTo(player, 'forgemistress_darva');
  await page.click('[data-action="train"]');
  await shown('.train-row', 'trainer');
  await goTo(player, 'forgemistress_darva');
  await page.click('[data-action="unbind"]');
  await player.open('bags');
  await page.hover('#bags [data-stack="0"]');
  await shown('.unbind-row', 'unbind-and-masterwork');
  await page.click('#unbind-window [data-close]');
  await page.click('#bags [data-stack="3"]', { button: 'right' });
  await page.click('#ctx-menu .ctx-item');
  await page.click('#bags [data-stack="14"]', { button: 'right', modifiers: ['Alt'] });
  await shown('.enchant-use', 'enchanting');
  await closeAll(player);

  await page.keyboard.press('KeyT');
  await page.click('[data-focus-key="all:recipe_copper_bearded_axe"]');
  await page.click('[data-craft="recipe_copper_bearded_axe"]');
  await player.wait(4);
  await shown('.crafting-cast', 'crafting');
  await page.click('[data-orders]');
  await page.waitForSelector('#cob-submit');
  await page.evaluate(() => {
    const { sim } = window.__game;
    const other = sim.seat(sim.addPlayer('mage', 'Anya'));
    other.openCommissionOrder('recipe_ironedge_longsword', 'crafter', 'Brannoc');
    other.openCommissionOrder('recipe_ironlink_spaulders', 'open');
    sim.openCommissionOrder('recipe_goldweave_robe', 'open');
  });
  await page.click('#crafting-window [data-close]');
  await shown('[data-accept]', 'commissions');
  await closeAll(player);
  await shoot('at-work');

  await page.keyboard.press('Shift+KeyP');
  await shown('.prof-ring', 'professions');
  await page.locator('.prof-gather-row').last().scrollIntoViewIfNeeded();
  await shoot('professions-gathering');
  await closeAll(player);
  await page.click('#mm-town-focus');
  await page.click('[data-focus-key="meat:dec"]');
  await shown('.town-focus-row', 'town-focus');
  await closeAll(player);
}

async function onTheDock(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await player.placeAt(DOCK_END, TOWARDS_LAKE);
  await page.evaluate((yaw) => {
    const { world, input } = window.__game;
    world.player.pos.y += 4;
    input.camYaw = yaw;
  }, TOWARDS_LAKE + 0.9);
  await player.wait(1.5);
  // He casts again and again until a fish is at the top of its leap, in the middle of the view.
  await player.until(
    () => {
      const { world, renderer } = window.__game;
      if (!world.player.castingAbility) world.useItem('ironreel_fishing_rod');
      const school = renderer.scene.getObjectByName('fish')?.getObjectByProperty('isInstancedMesh', true);
      if (!school?.visible || world.player.castRemaining > 14) return false;
      const fish = school.position.clone().fromArray(Reflect.get(school, 'instanceMatrix').array, 12);
      const near = fish.distanceTo(renderer.camera.position) < 20 && fish.y > world.player.pos.y - 0.8;
      return near && Math.abs(fish.project(renderer.camera).x) < 0.7 && fish.z < 1;
    },
    undefined,
    90,
  );
  await shoot('fishing');
}

function visit(given: GivenCharacter, play: (player: ScriptedPlayer, shoot: Shoot) => Promise<void>): Station {
  return async (fileFor) => {
    const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
    try {
      await player.enterAs(given);
      await player.page.evaluate(() => {
        window.__game.fixDayPhase(0.45);
        // His skills came after the HUD's first look, and would each get a banner.
        Reflect.get(window.__game.hud, 'feed').skillUps.levels = null;
      });
      await play(player, (picture) => player.picture(fileFor(`crafts-${picture}`)));
    } finally {
      for (const fault of new Set(player.faults)) console.warn(fault);
      await player.leave();
    }
  };
}

export const craftStations: Record<string, Station> = {
  crafts: visit(SMITH, atTheForge),
  fishing: visit(
    { level: 10, bags: { ironreel_fishing_rod: 1 }, saved: { craftSkills: { cooking: 9 } } },
    async (player, shoot) => {
      await player.page.keyboard.press('Shift+KeyP');
      await player.page.waitForSelector('.prof-cta');
      await shoot('professions-simplified');
      await player.page.evaluate(() => window.__game.sim.ctx.emit({ type: 'profTierTutorial' }));
      await player.page.waitForSelector('#profession-tutorial .cd-ok');
      await shoot('tutorial');
      await closeAll(player);
      await onTheDock(player, shoot);
    },
  ),
};
