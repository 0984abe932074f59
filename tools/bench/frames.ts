import { gzipSync } from 'node:zlib';
import { ScriptedPlayer } from '../../e2e/player';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';

/** Medians, in milliseconds of the page's thread. */
export interface FrameCost {
  renderCall: number;
  /** Everything else: rules, sync, HUD, input. */
  outside: number;
  characters: number;
  hud: number;
  calls: number;
  triangles: number;
  shadowCalls: number;
  shadowTriangles: number;
}

const WARM_UP_FRAMES = 120;
const MEASURED_FRAMES = 300;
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
        phases.push({ ...renderer.perfStats().lastFrame.phaseMs });
      }
      const median = (of: (frame: Record<string, number>) => number) =>
        phases.map(of).sort((a, b) => a - b)[count >> 1];
      const { mainMs, renderer: stats } = perf.report();
      const besidesPicture = mainMs.sim.p50 + mainMs.events.p50 + mainMs.hud.p50 + mainMs.other.p50;
      return {
        renderCall: median((frame) => frame.submit),
        outside: median((frame) => frame.total - frame.submit) + besidesPicture,
        characters: median((frame) => frame.entities),
        hud: mainMs.hud.p50,
        calls: stats.calls - stats.shadowCalls,
        triangles: stats.triangles - stats.shadowTriangles,
        shadowCalls: stats.shadowCalls,
        shadowTriangles: stats.shadowTriangles,
      };
    },
    [WARM_UP_FRAMES, MEASURED_FRAMES],
  );
}

/** Sixty characters around the player, who fight until the page closes. */
function stageFight(player: ScriptedPlayer): Promise<void> {
  return player.page.evaluate(
    ({ players, creatures, at, classes }) => {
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
    { ...CROWD, classes: [...PLAYER_CLASSES] },
  );
}

/**
 * On `medium`, without filling the triangles. Software would do that once a second, and each frame would then carry
 * the ticks and slow beats that a graphics card spreads over many.
 */
export async function measureScenes(): Promise<Record<'bare' | 'town' | 'fight', FrameCost>> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium' });
  try {
    await player.enter('mage');
    await player.page.evaluate(() => window.__game.fixDayPhase(0.5));
    await player.page.evaluate(() => window.__game.renderer.farVistaReady());
    const town = await measureFrames(player);
    // Over the open sea nobody and nothing stands.
    await player.placeAt({ x: 470, z: 0 }, 1.5);
    const bare = await measureFrames(player);
    await player.placeAt(CROWD.at);
    await stageFight(player);
    await player.wait(8);
    return { bare, town, fight: await measureFrames(player) };
  } finally {
    await player.leave();
  }
}

export interface EntryCost {
  startPageMb: number;
  firstZoneMb: number;
  secondsToFirstStep: number;
  programs: number;
}

/** Gzipped sizes, whatever the server does; music streams by itself and isn't counted. */
export async function measureEntry(): Promise<EntryCost> {
  const player = await ScriptedPlayer.visit();
  const { page } = player;
  const fetched = async (): Promise<number> => {
    const urls = await page.evaluate(() => [
      location.href,
      ...performance.getEntriesByType('resource').map(({ name }) => name),
    ]);
    const files = [...new Set(urls)].filter((url) => url.startsWith('http') && !/\/audio\/(?!sfx)/.test(url));
    const sizes = await Promise.all(files.map(async (url) => gzipSync(await (await fetch(url)).arrayBuffer()).length));
    return sizes.reduce((sum, size) => sum + size, 0) / 1e6;
  };
  try {
    await page.evaluate(() => performance.setResourceTimingBufferSize(5000));
    await player.enter();
    const { seconds, programs } = await page.evaluate(() => ({
      // The world runs and takes keys from the moment the curtain begins to fade.
      seconds: performance.getEntriesByName('curtain-fade')[0].startTime / 1000,
      programs: window.__game.renderer.perfStats().programs,
    }));
    await player.wait(10);
    const firstZoneMb = await fetched();
    await page.reload({ waitUntil: 'networkidle' });
    return { startPageMb: await fetched(), firstZoneMb, secondsToFirstStep: seconds, programs };
  } finally {
    await player.leave();
  }
}
