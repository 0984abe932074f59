import { afterAll, afterEach, beforeAll, describe, expect, it } from 'vitest';
import { activeWorld } from '../../src/game/content/activeWorld';
import type { Id } from '../../src/game/content/shared/constants';
import type { Point } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';

const OPEN_FIELD = { x: 4, z: -42 };

describe('a hunter and his wolf', () => {
  let player: ScriptedPlayer;
  const button = (key: string) => `#petbar [data-focus-key=${key}]`;
  const petIs = (fields: Record<string, unknown>, seconds?: number) =>
    player.until(
      (wanted) => {
        const { entities, player: hunter } = window.__game.world;
        const pet = entities.get(hunter.petId ?? 0);
        return pet && Object.entries(wanted).every(([field, value]) => Reflect.get(pet, field) === value);
      },
      fields,
      seconds,
    );
  const setPet = (fields: { hp: number }) =>
    player.page.evaluate((change) => {
      const { entities, player: hunter } = window.__game.world;
      Object.assign(entities.get(hunter.petId ?? 0) ?? {}, change);
    }, fields);
  const fromItsMenu = async (label: string) => {
    await player.page.click('#pet-frame', { button: 'right' });
    await player.page.click(`#ctx-menu :text-is("${label}")`);
  };
  const stance = async (mode: string) => {
    await player.page.click(button('stance-menu'));
    await player.page.click(button(`stance-${mode}`));
    await petIs({ petMode: mode });
  };
  /** Of the hunter's level. */
  const banditAt = async (at: Point): Promise<Id> => {
    const [id] = await player.bring({ templateId: 'vale_bandit', spots: [at], strength: { level: 10 } });
    return id;
  };
  const isDead = (id: Id) => window.__game.world.entities.get(id)?.dead;

  beforeAll(async () => {
    player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
    await player.enterAs({ cls: 'hunter', level: 10, bags: { baked_bread: 2 } });
    await player.page.evaluate(() => window.__game.hud.actionBars.applyLoadoutBar(['tame_beast']));
  });
  afterEach(() => expect(player.faults.splice(0)).toEqual([]));
  afterAll(() => player?.leave());

  it('tames, names and feeds it', async () => {
    const { page } = player;
    await player.target(await player.meet('forest_wolf', 10));
    await player.cast('tame_beast');
    await petIs({ templateId: 'forest_wolf' }, 20);
    await player.placeAt(OPEN_FIELD);

    await fromItsMenu('Rename Pet');
    await page.keyboard.type('Ash');
    await page.keyboard.press('Enter');
    await page.waitForSelector('#pet-frame :text-is("Ash")');
    await page.waitForSelector(`#pet-frame .bar-text:text-matches("^[0-9]+ / [0-9]+$")`);

    await page.click(button('pet_growl'), { button: 'right' });
    await petIs({ petAutoTaunt: true });

    await setPet({ hp: 1 });
    await page.click(`${button('pet_feed')}:not(.disabled)`);
    await page.click('#bags [data-stack]');
    await player.until(() => window.__game.world.inventory[0].count === 1);
    expect(await page.evaluate(() => window.__game.world.player.eating)).toBeFalsy();
    await page.keyboard.press('b');
    await setPet({ hp: 300 });
  });

  it('sends it round the inn', async () => {
    const inn = activeWorld().props.buildings.find(({ id }) => id === 'eastbrook_inn');
    if (!inn) throw new Error('Eastbrook has no inn');
    const across = (yards: number) => ({ x: inn.x + Math.sin(inn.rot) * yards, z: inn.z + Math.cos(inn.rot) * yards });
    await player.placeAt(across(inn.d / 2 + 6));
    await stance('passive');
    await player.wait(5);
    const bandit = await banditAt(across(-inn.d / 2 - 3));
    await player.page.evaluate((id) => window.__game.world.targetEntity(id), bandit);
    await player.page.keyboard.press('Shift+Digit1');
    await player.until(isDead, bandit, 40);
  });

  it('it stays out when passive, answers when defensive, and pulls when aggressive', async () => {
    await player.placeAt(OPEN_FIELD);
    await player.wait(6);
    const attacker = await banditAt({ x: OPEN_FIELD.x, z: OPEN_FIELD.z + 3 });
    await player.until(() => window.__game.world.player.inCombat);
    await player.wait(2);
    await petIs({ aggroTargetId: null }, 0.1);
    await player.page.keyboard.press('Shift+Digit4');
    await player.until(isDead, attacker, 30);

    await setPet({ hp: 300 });
    await stance('aggressive');
    // Within the 18 yards that an aggressive pet looks about it, wherever the fight has left it.
    await player.until(isDead, await banditAt({ x: OPEN_FIELD.x, z: OPEN_FIELD.z - 13 }), 40);
  });

  it('patches it up when it has died, and lets it go', async () => {
    const { page } = player;
    await page.keyboard.press('Shift+Digit2');
    await setPet({ hp: 1 });
    await page.evaluate((id) => window.__game.world.targetEntity(id), await banditAt({ x: 12, z: OPEN_FIELD.z }));
    await page.click(button('pet_attack'));
    await page.evaluate(() => {
      const { entities, player: hunter } = window.__game.world;
      const weapon = { min: 50, max: 50, speed: 1 };
      Object.assign(entities.get(hunter.targetId ?? 0) ?? {}, { hp: 1e5, maxHp: 1e5, weapon });
    });
    await petIs({ dead: true }, 40);
    await page.waitForSelector('#petbar', { state: 'hidden' });
    await page.evaluate(() => window.__game.sim.ctx.dropEntity(window.__game.world.player.targetId ?? 0));

    await fromItsMenu('Revive Pet');
    await petIs({ dead: false }, 15);
    await fromItsMenu('Abandon Pet');
    await page.click('.cd-ok');
    await player.until(() => window.__game.world.player.petId === null);
  });
});
