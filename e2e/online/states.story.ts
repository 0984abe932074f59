// Whatever one is in the midst of, the line fails, the language changes, and the picture is built anew.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { handleDeath } from '../../src/game/sim/combat/handleDeath';
import { releaseSpirit } from '../../src/game/sim/combat/spirit';
import type { TestRealm } from '../../tools/realm/testRealm';
import { changeGraphics, PRESETS } from '../gpuObjects';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, enterWorld, fitPlug, realmWithGame, returnAs, visitRealm } from './screens';

let realm: TestRealm;
let player: ScriptedPlayer;
let pullPlug: (pulled: boolean) => Promise<void>;

/**
 * Looks him up by name at every call, so that nobody goes on using a seat or unit from before the
 * line was lost.
 */
const onRealm = () => {
  const { world } = realm.live;
  const pid = [...world.ctx.players.keys()].find((id) => world.ctx.players.get(id)?.name === 'Ansa') ?? -1;
  return { world, pid, seat: world.seat(pid), unit: world.seat(pid).player };
};
/**
 * Where several buttons bear the name, the last one is pressed.
 */
const press = (name: string | RegExp) =>
  player.page.locator('#options-menu').getByRole('button', { name, exact: true }).last().click();

beforeAll(async () => {
  realm = await realmWithGame();
  const inventory = ['reins_valorsteed', 'baked_bread'].map((itemId) => ({ itemId, count: 1 }));
  const character = realm.addCharacter('Ansa', 'druid', {
    level: 20,
    inventory,
    ridingTrained: true,
    autoEquip: false,
  });
  player = await visitRealm(realm, { width: 1100, height: 620, settings: { renderScale: 0.5 } });
  await returnAs(player.page, character, 'Ansa_account');
  // Between two steps that fix its place: returnAs reloads the page and would wipe the plug out,
  // and a socket opened before it is fitted could not be closed by it.
  pullPlug = await fitPlug(player.page);
  await chooseRealm(player.page);
  await enterWorld(player);
  player.page.setDefaultTimeout(60_000);
});
afterAll(async () => {
  await player?.leave();
  await realm.stop();
});

/** What both the realm and the page say of him. */
async function states(): Promise<unknown[]> {
  const { unit } = onRealm();
  // This part runs in the page and cannot call a helper from here, which is why the forms are
  // counted in the same way twice. The page's view comes first in the pair, the realm's second.
  const told = await player.page.evaluate(() => {
    const { mountKey, dead, ghost, auras, sitting } = window.__game.world.player;
    return { mountKey, dead, ghost, sitting, forms: auras.filter(({ kind }) => kind.startsWith('form')).length };
  });
  const { mountKey, dead, ghost, sitting, auras } = unit;
  return [told, { mountKey, dead, ghost, sitting, forms: auras.filter(({ kind }) => kind.startsWith('form')).length }];
}

/**
 * The plug goes back in as soon as the overlay shows, because new sockets lead nowhere while it is
 * out and the overlay would stay.
 */
async function loseTheLine(): Promise<void> {
  await pullPlug(true);
  await player.page.waitForSelector('#reconnect-overlay');
  await pullPlug(false);
  await player.page.waitForSelector('#reconnect-overlay', { state: 'detached' });
  await player.wait(0.5);
}

/**
 * Leaves the game in English again, so that the next round finds the Interface button under its
 * name.
 */
async function changeLanguageAndPicture(preset: number): Promise<void> {
  const { page } = player;
  await changeGraphics(player, preset);
  await player.open('options-menu');
  await press(/Interface/);
  // Each label is awaited before the next choice, so the switch to German has shown before the one
  // back begins.
  for (const [code, name] of [
    ['de_DE', 'Deutsch'],
    ['en', 'English'],
  ]) {
    await page.click('#options-menu [data-focus-key="language"]');
    await page.click(`.set-lang-select [data-val="${code}"]`);
    await page.waitForSelector(`.set-lang-select .ui-dd-label:text("${name}")`);
  }
  await page.click('#options-menu [data-close]');
}

it('stays what it was, for the realm and the page alike', async () => {
  const { page } = player;
  // Run from top to bottom, each state entered from what the one before left. The spirit comes
  // last, since nothing here brings him back to life.
  const begin: Record<string, () => unknown> = {
    riding: () => page.evaluate(() => window.__game.world.toggleMounted()),
    'a bear': () => page.evaluate(() => window.__game.world.castAbility('bear_form')),
    // The entry before has cast bear_form too. The second of waiting lets this cast take effect
    // before he turns to the bread.
    eating: async () => {
      await page.evaluate(() => window.__game.world.castAbility('bear_form'));
      await player.wait(1);
      await page.evaluate(() => window.__game.world.useItem('baked_bread'));
    },
    'a spirit': () => {
      const { world, unit, pid } = onRealm();
      // Called on the realm directly, so no fight is needed. He has to be dead before his spirit
      // can be released.
      handleDeath(world.ctx, unit, null);
      releaseSpirit(world.ctx, pid);
    },
  };
  const probe = (preset: number) =>
    page.evaluate(async (graphicsPreset) => {
      const { hud, settings } = window.__game;
      const was = settings.all().graphicsPreset;
      return [was, graphicsPreset, await hud.optionsHooks?.applyGraphics({ ...settings.all(), graphicsPreset })];
    }, preset);
  await pullPlug(true);
  await page.waitForSelector('#reconnect-overlay');
  await pullPlug(false);
  await page.waitForSelector('#reconnect-overlay', { state: 'detached' });
  for (const preset of [1, 2, 1]) console.log('PROBE', JSON.stringify(await probe(preset)), player.faults);
  for (const [index, [name, enter]] of Object.entries(begin).entries()) {
    await enter();
    await player.wait(2);
    const before = await states();
    console.log(name, JSON.stringify(before));
    // A hard check, because comparisons with this state mean nothing if page and realm disagree
    // from the start. The later ones are soft, so one failing state does not keep the others from
    // being tried.
    expect(before[0], name).toEqual(before[1]);
    await loseTheLine();
    const after = await states();
    console.log(name, 'line back', JSON.stringify(after));
    expect.soft(after, name).toEqual(before);
    // Low for riding and eating, medium for the bear and the spirit, so every round asks for
    // another preset than the last.
    await changeLanguageAndPicture(index % 2 ? PRESETS.medium : PRESETS.low);
    // Compares page and realm only with each other: a state that has meanwhile ended on both sides
    // passes.
    expect.soft((await states())[0], name).toEqual((await states())[1]);
    await page.screenshot({ path: `/tmp/w/scratch/pairs/${name.replace(' ', '-')}.png` });
  }
  // He is still a spirit here, and must answer to the keys after all the rebuilding.
  const { x, z } = await player.me();
  await player.hold('w', 1);
  const now = await player.me();
  expect(Math.hypot(now.x - x, now.z - z)).toBeGreaterThan(2);
  // Sockets tried while the plug was out have "unplugged" in their address, so faults that mention
  // it are expected.
  expect(player.faults.filter((fault) => !fault.includes('unplugged'))).toEqual([]);
});
