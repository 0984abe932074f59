import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';
import { changeGraphics, PRESETS, watchGpuObjects } from './gpuObjects';

const CREATURES = 200;
/** Objects that a later crowd may bring. One lost with each kind of creature would add up to far more. */
const NEW_LOOKS = 12;
let player: ScriptedPlayer;

/** A crowd of every kind that lives in the vale appears, is drawn, and goes. Answers what is in use afterwards. */
async function crowdComesAndGoes() {
  const ids = await player.page.evaluate((count) => {
    const { ctx, entities, player: me } = window.__game.world;
    const mobs = [...entities.values()].filter(({ kind }) => kind === 'mob');
    const kinds = [...new Map(mobs.map((mob) => [mob.templateId, mob])).values()];
    return Array.from({ length: count }, (_, i) => {
      const model = kinds[i % kinds.length];
      const pos = ctx.groundPos(me.pos.x + (i % 20) - 10, me.pos.z + 4 + Math.floor(i / 20));
      const own = { id: ctx.nextId++, pos, prevPos: { ...pos }, spawnPos: { ...pos }, hostile: false };
      ctx.addEntity(Object.assign(Object.create(Object.getPrototypeOf(model)), model, own));
      return own.id;
    });
  }, CREATURES);
  await player.until((all) => all.every((id) => window.__game.renderer.views.has(id)), ids, 120);
  await player.wait(0.2);
  await player.page.evaluate((all) => {
    for (const id of all) window.__game.world.ctx.dropEntity(id);
  }, ids);
  await player.until((all) => !all.some((id) => window.__game.renderer.views.has(id)), ids);
  return player.page.evaluate(() => {
    const { renderer } = window.__game;
    renderer.entities.visualPool.drain();
    const { geometries, textures, programs } = renderer.perfStats();
    return { geometries, textures, programs };
  });
}

beforeAll(async () => {
  player = await ScriptedPlayer.visit();
  await player.page.evaluate(watchGpuObjects);
  await player.enter();
});
afterAll(() => player.leave());

it('gives back all that two hundred creatures took', async () => {
  // Over the open sea nobody else walks into the picture.
  await player.placeAt({ x: 470, z: -120 });
  // It tires, and round who has drowned the camera circles: every turn would bring more of the land.
  await player.page.evaluate(() => {
    window.__game.world.player.fatigueTicks = -1e9;
  });
  await player.until(() => window.__game.renderer.perfStats().pendingChunks === 0, undefined, 60);
  // The first crowd leaves the models of its kinds in the cache, as it should.
  const counts: Awaited<ReturnType<typeof crowdComesAndGoes>>[] = [];
  while (counts.length < 6) counts.push(await crowdComesAndGoes());
  // Bodies that nobody wears are let go by and by, and the first crowds don't show every look that a kind can have: the
  // counts go up and down by some. A leak only goes up.
  const [first, second, ...later] = counts;
  for (const kind of ['geometries', 'textures', 'programs'] as const) {
    const least = Math.min(...later.map((count) => count[kind]));
    expect(least, `${kind}: ${counts.map((count) => count[kind])}`).toBeLessThanOrEqual(
      Math.max(first[kind], second[kind]) + (kind === 'programs' ? 0 : NEW_LOOKS),
    );
  }
});

/** A mage of the highest level, before the player's eyes. */
function bringMage(): Promise<number> {
  return player.page.evaluate(() => {
    const { world } = window.__game;
    const pid = world.addPlayer('mage', 'Ilse');
    const mage = world.entities.get(pid) ?? world.player;
    world.setPlayerLevel(20, pid);
    Object.assign(mage.prevPos, Object.assign(mage.pos, world.player.pos));
    world.ctx.rebucket(mage);
    return pid;
  });
}

const solidsAreDrawn = () =>
  window.__game.renderer.scene.getObjectsByProperty('name', 'vfx-solid').filter(({ visible }) => visible).length === 2;

it('has the shows of a class ready once it was seen, so that its first great spell compiles nothing', async () => {
  const { page } = player;
  const pid = await bringMage();
  await player.until(() => window.__game.renderer.effects.spells.showLoader.loaded.has('mage'));
  await player.wait(0.3);
  const programs = () => page.evaluate(() => window.__game.renderer.perfStats().programs);
  const before = await programs();
  await page.evaluate((id) => {
    const { world } = window.__game;
    world.castAbility('ice_block', id);
    // It is to outlast the rebuilds below.
    for (const aura of world.entities.get(id)?.auras ?? []) aura.duration = aura.remaining = 9000;
  }, pid);
  await player.until(solidsAreDrawn);
  expect(await programs()).toBe(before);
});

it('leaves nothing on the graphics card however often the picture is built anew, and keeps the sheet open', async () => {
  const { page } = player;
  await player.open('char-window');
  await page.waitForSelector('#char-model-preview canvas');
  for (const preset of [PRESETS.medium, PRESETS.low, PRESETS.medium, PRESETS.low]) {
    expect((await page.evaluate(() => window.aliveOnGpu())).Program).toBeGreaterThan(5);
    expect(await changeGraphics(player, preset)).toEqual({});
  }
  await player.until(() => window.__game.renderer.perfStats().triangles > 0);
  await player.until(solidsAreDrawn);
  expect(await page.locator('.nameplate-canvas').count()).toBe(1);

  // Somebody stands in the sheet again: the middle of its canvas is painted.
  await player.until(() => {
    const preview = document.querySelector<HTMLCanvasElement>('#char-model-preview canvas');
    const pen = new OffscreenCanvas(1, 1).getContext('2d');
    if (!preview || !pen) return false;
    pen.drawImage(preview, preview.width >> 1, preview.height * 0.4, 1, 1, 0, 0, 1, 1);
    return pen.getImageData(0, 0, 1, 1).data[3] === 255;
  });
  expect(player.faults).toEqual([]);
});
