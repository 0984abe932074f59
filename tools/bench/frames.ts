import { gzipSync } from 'node:zlib';
import { randomLooks } from '../../e2e/crowd/lookers';
import { PadHands } from '../../e2e/hands/padHands';
import { ScriptedPlayer } from '../../e2e/player';
import type { AuraKind } from '../../src/game/content/abilities/auraKind';
import { classDefs } from '../../src/game/content/classes/classDefs';
import { selectWeaponSkin, weaponSkinList } from '../../src/game/content/items/weaponSkins';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { everyProcOf } from '../../src/ui/alerts/procDefs';

/** Medians, in milliseconds of the page's thread. */
export interface FrameCost {
  renderCall: number;
  /** Everything else: rules, sync, HUD, input. */
  outside: number;
  characters: number;
  hud: number;
  /** Input, sound and loot. */
  other: number;
  calls: number;
  triangles: number;
  shadowCalls: number;
  shadowTriangles: number;
}

const WARM_UP_FRAMES = 120;
const MEASURED_FRAMES = 300;
const RAID_PAINTS = 150;
const CROWD = { players: 29, creatures: 30, at: { x: -14, z: 52 } };

function measureFrames(player: ScriptedPlayer): Promise<FrameCost> {
  return player.page.evaluate(
    async ([warmUp, count]) => {
      const { renderer, perf } = window.__game;
      const nextFrame = () => new Promise(requestAnimationFrame);
      for (let frame = 0; frame < warmUp; frame++) await nextFrame();
      perf.reset();
      const phases: Record<string, number>[] = [];
      while (phases.length < count) {
        await nextFrame();
        phases.push({ ...renderer.lastFrameStats.phaseMs });
      }
      const median = (of: (frame: Record<string, number>) => number) =>
        phases.map(of).sort((a, b) => a - b)[count >> 1];
      const { mainMs } = perf.report();
      const stats = renderer.perfStats();
      const besidesPicture = mainMs.sim.p50 + mainMs.events.p50 + mainMs.hud.p50 + mainMs.other.p50;
      return {
        renderCall: median((frame) => frame.submit),
        outside: median((frame) => frame.total - frame.submit) + besidesPicture,
        characters: median((frame) => frame.entities),
        hud: mainMs.hud.p50,
        other: mainMs.other.p50,
        calls: stats.calls - stats.shadowCalls,
        triangles: stats.triangles - stats.shadowTriangles,
        shadowCalls: stats.shadowCalls,
        shadowTriangles: stats.shadowTriangles,
      };
    },
    [WARM_UP_FRAMES, MEASURED_FRAMES],
  );
}

/** Sixty characters around the player, each of the people in a look of his own, who fight until the page closes. */
function stageFight(player: ScriptedPlayer): Promise<void> {
  return player.page.evaluate(
    ({ players, creatures, at, classes, looks }) => {
      const { world } = window.__game;
      const mobs = [...world.entities.values()]
        .filter((e) => e.kind === 'mob' && !e.mobElite && !e.mobBoss)
        .slice(0, creatures);
      const pids = [
        world.playerId,
        ...Array.from({ length: players }, (_, i) => world.addPlayer(classes[i % classes.length], `Ally${i}`)),
      ];
      const pairs = pids.map((pid, i) => ({ fighter: world.entities.get(pid) ?? world.player, mob: mobs[i] }));
      for (const [i, { fighter, mob }] of pairs.entries()) {
        world.setPlayerLevel(7, fighter.id);
        fighter.modularAppearance = looks[i];
        for (const [row, unit] of [fighter, mob].entries()) {
          Object.assign(
            unit.pos,
            world.ctx.groundPos(at.x + (((i + 3) % 6) - 3) * 3.5, at.z + Math.floor(i / 6) * 5 + row * 2.5),
          );
          Object.assign(unit.prevPos, unit.pos);
          unit.spawnPos = { ...unit.pos };
          unit.facing = row * Math.PI;
          world.ctx.rebucket(unit);
        }
        mob.maxHp = 5000;
      }
      let round = 0;
      setInterval(() => {
        round++;
        for (const { fighter, mob } of pairs) {
          Object.assign(fighter, { hp: fighter.maxHp, resource: fighter.maxResource });
          mob.hp = mob.maxHp;
          if (round % 4 !== fighter.id % 4) continue;
          world.targetEntity(mob.id, fighter.id);
          world.startAutoAttack(fighter.id);
          const blow = world.ctx.players
            .get(fighter.id)
            ?.known.find(({ def }) => def.requiresTarget && def.targetType !== 'friendly');
          if (blow) world.castAbility(blow.def.id, fighter.id);
        }
      }, 500);
    },
    { ...CROWD, classes: [...PLAYER_CLASSES], looks: randomLooks(CROWD.players + 1) },
  );
}

/** Ten of the fighters become a raid. Answers the milliseconds that painting their frames takes, which is done ten times a second. */
async function measureRaidFrames(player: ScriptedPlayer): Promise<number> {
  await player.page.evaluate(() => {
    const { world, settings } = window.__game;
    settings.set('partyFrameShowSelf', true);
    for (const [place, pid] of [...world.ctx.players.keys()].slice(1, 10).entries()) {
      if (place === 4) world.convertPartyToRaid();
      world.partyInvite(pid);
      world.partyAccept(pid);
    }
  });
  await player.until(() => document.querySelectorAll('.party-frame').length === 10);
  await player.wait(5);
  return player.page.evaluate(async (count) => {
    const { groups } = window.__game.hud.overlays;
    const paint = groups.everyTenth.bind(groups);
    const times: number[] = [];
    groups.everyTenth = (now) => {
      const start = performance.now();
      paint(now);
      times.push(performance.now() - start);
    };
    while (times.length < count) await new Promise(requestAnimationFrame);
    // The mean: the page's clock is too coarse for a median of such short times.
    return times.reduce((sum, ms) => sum + ms) / times.length;
  }, RAID_PAINTS);
}

/** All that the HUD can show of a fight: three meters, the target's auras, and six alerts that stay lit. */
async function fillHud(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  for (const key of ['Shift+M', 'Shift+B']) await page.keyboard.press(key);
  for (const tab of ['heal', 'threat']) {
    await page.click(`.mt-tab[data-tab=${tab}]`, { button: 'right' });
    await page.click('.ctx-item');
  }
  await page.evaluate(
    (procs) => {
      const { world } = window.__game;
      const { player: mage, ctx } = world;
      // No one specialisation has six, so he borrows what three others know.
      const borrowed = ['fire', 'frost', 'arcane'].flatMap((spec) => {
        const pid = world.addPlayer('mage', spec);
        world.setPlayerLevel(20, pid);
        world.applyTalents({ spec, rows: {} }, pid);
        const { known } = world.seat(pid);
        world.removePlayer(pid);
        return known;
      });
      const known = [...new Map([...world.known, ...borrowed].map((ability) => [ability.def.id, ability])).values()];
      const lasting = {
        name: 'Proc',
        remaining: 30,
        duration: 30,
        value: 0,
        sourceId: mage.id,
        school: 'fire',
      } as const;
      setInterval(() => {
        Object.assign(ctx.players.get(mage.id) ?? {}, { known });
        const missing = procs.filter(({ id }) => !mage.auras.some((aura) => aura.id === id));
        mage.auras.push(...missing.map((proc) => ({ ...lasting, ...proc, empowerAbilities: [] })));
      }, 100);
    },
    everyProcOf('mage').flatMap(({ id, auraId = id, auraKind, idle, talentChoice }) =>
      idle || talentChoice ? [] : { id: auraId, kind: auraKind as AuraKind },
    ),
  );
  await player.until(() => document.querySelectorAll('.aura-overlay-frame.active').length >= 6);
}

/** Twenty of the fighters show what costs most in the store. */
async function handOutSkins(player: ScriptedPlayer): Promise<void> {
  const legendary = weaponSkinList.filter(({ rarity }) => rarity === 'legendary');
  const loadout = Object.fromEntries(legendary.map(({ weaponType, id }) => [weaponType, id]));
  const skins = PLAYER_CLASSES.map((cls) => [cls, selectWeaponSkin(cls, classDefs[cls].startWeapon, loadout)] as const);
  await player.page.evaluate(
    ({ skinOf, count }) => {
      const fighters = [...window.__game.world.entities.values()].filter(({ kind }) => kind === 'player');
      for (const unit of fighters.slice(0, count)) unit.weaponSkinId = skinOf[unit.templateId] ?? null;
    },
    { skinOf: Object.fromEntries(skins), count: 20 },
  );
  await player.page.waitForLoadState('networkidle');
  await player.wait(5);
}

/** With the crafting window open on a long batch. */
async function measureCrafting(player: ScriptedPlayer): Promise<FrameCost> {
  const { page } = player;
  await page.evaluate(() => {
    const { world } = window.__game;
    for (let stacks = 0; stacks < 2; stacks++)
      world.ctx.players.get(world.playerId)?.inventory.push({ itemId: 'spider_leg', count: 20 });
    world.craftItem('recipe_tough_jerky', false, 24);
  });
  await page.keyboard.press('KeyT');
  await page.waitForSelector('.crafting-cast');
  const cost = await measureFrames(player);
  await page.keyboard.press('KeyT');
  await player.hold('Space', 0.1);
  return cost;
}

/**
 * On `medium`, without filling the triangles. Software would do that once a second, and each frame would then carry
 * the ticks and slow beats that a graphics card spreads over many.
 */
export async function measureScenes(): Promise<
  Record<'bare' | 'town' | 'crafting' | 'fight' | 'glowing' | 'thumbs' | 'pad', FrameCost> & { raidPaint: number }
> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium', unseen: true });
  try {
    await player.enter('mage');
    await player.page.evaluate(() => window.__game.fixDayPhase(0.5));
    await player.page.evaluate(() => window.__game.renderer.farVistaReady());
    const town = await measureFrames(player);
    const crafting = await measureCrafting(player);
    // Over the open sea nobody and nothing stands.
    await player.placeAt({ x: 470, z: 0 }, 1.5);
    const bare = await measureFrames(player);
    await player.placeAt(CROWD.at);
    await stageFight(player);
    await fillHud(player);
    await player.wait(8);
    const fight = await measureFrames(player);
    const showControls = (mode: number) =>
      player.page.evaluate((wanted) => window.__game.settings.set('interfaceMode', wanted), mode);
    await showControls(2);
    await player.page.waitForSelector('#mobile-action-attack');
    const thumbs = await measureFrames(player);
    await showControls(0);
    const hands = await PadHands.plugIn(player);
    await player.page.waitForSelector('#cross-hotbar');
    await hands.stick('right', 0.4, 0);
    const pad = await measureFrames(player);
    await hands.pullOut();
    await handOutSkins(player);
    const glowing = await measureFrames(player);
    return { bare, town, crafting, fight, glowing, thumbs, pad, raidPaint: await measureRaidFrames(player) };
  } finally {
    await player.leave();
  }
}

/** The world runs and takes keys from the moment the curtain begins to fade. */
export const secondsToFirstStep = ({ page }: ScriptedPlayer): Promise<number> =>
  page.evaluate(() => performance.getEntriesByName('curtain-fade')[0].startTime / 1000);

export interface EntryCost {
  startPageMb: number;
  firstZoneMb: number;
  secondsToFirstStep: number;
  programs: number;
}

/** Gzipped sizes, whatever the server does; music and the start page's film stream by themselves and aren't counted. */
export async function measureEntry(): Promise<EntryCost> {
  const player = await ScriptedPlayer.visit();
  const { page } = player;
  const fetched = async (): Promise<number> => {
    const urls = await page.evaluate(() => [
      location.href,
      ...performance.getEntriesByType('resource').map(({ name }) => name),
    ]);
    const files = [...new Set(urls)].filter((url) => url.startsWith('http') && !/\/(film|audio(?!\/sfx))\//.test(url));
    const sizes = await Promise.all(files.map(async (url) => gzipSync(await (await fetch(url)).arrayBuffer()).length));
    return sizes.reduce((sum, size) => sum + size, 0) / 1e6;
  };
  try {
    await page.evaluate(() => performance.setResourceTimingBufferSize(5000));
    await player.enter();
    const seconds = await secondsToFirstStep(player);
    const programs = await page.evaluate(() => window.__game.renderer.perfStats().programs);
    await player.wait(10);
    const firstZoneMb = await fetched();
    await page.reload({ waitUntil: 'networkidle' });
    return { startPageMb: await fetched(), firstZoneMb, secondsToFirstStep: seconds, programs };
  } finally {
    await player.leave();
  }
}
