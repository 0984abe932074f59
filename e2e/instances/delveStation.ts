// Every room of both delves from where one arrives, and the windows that a run brings: board, plan, lock, loot.
import { delveDefs } from '../../src/game/content/instances/delves/delveDefs';
import {
  delveModuleEntry,
  delveModulePassage,
  reliquaryModuleLayouts,
} from '../../src/game/content/instances/delves/delveRooms';
import { delveModuleIds, delveModuleOffset } from '../../src/game/content/instances/delves/delveSpace';
import type { Point } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { lookInside } from './interiorStation';

const BOARD = { x: 0, z: 3.5 };
/** Yards past the entry from which a room shows what it is. */
const INWARD = 6;

type Shoot = (picture: string) => Promise<void>;

export async function enterDelve(player: ScriptedPlayer, delveId: string): Promise<void> {
  const { doorPos } = delveDefs[delveId];
  await player.placeAt({ x: doorPos.x + BOARD.x, z: doorPos.z + BOARD.z }, Math.PI);
  // The keeper may live in another land, which has to be there first.
  await player.revealed();
  await player.page.evaluate((id) => window.__game.world.enterDelve(id, 'normal'), delveId);
  await player.until(() => window.__game.world.delveRun !== null);
  await player.revealed();
}

/** The run is given back, so that the next one draws its rooms anew. */
export async function leaveDelve(player: ScriptedPlayer): Promise<void> {
  await player.page.evaluate(() => {
    const { sim, world } = window.__game;
    const run = sim.ctx.delveRuns.find(({ partyKey }) => partyKey !== null);
    world.leaveDelve();
    if (run) run.emptyFor = 1000;
  });
  await player.wait(1.5);
}

async function seeRooms(player: ScriptedPlayer, delveId: string, shoot: Shoot): Promise<void> {
  const unseen = new Set(delveModuleIds(delveDefs[delveId]));
  while (unseen.size > 0) {
    await enterDelve(player, delveId);
    const run = await player.page.evaluate(() => window.__game.world.delveRun);
    if (!run) throw new Error(`${delveId} lets nobody in`);
    for (const [index, moduleId] of run.modules.entries()) {
      if (!unseen.delete(moduleId)) continue;
      const { x, z } = delveModuleEntry(reliquaryModuleLayouts[moduleId]);
      const at = { x: run.origin.x + x, z: run.origin.z + delveModuleOffset(run.modules, index) + z + INWARD };
      await lookInside(player, { at, facing: 0 });
      await shoot(`delve-${moduleId}`);
    }
    await leaveDelve(player);
  }
}

async function seeWindows(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  const { x, z } = delveDefs.collapsed_reliquary.doorPos;
  await player.placeAt({ x: x + BOARD.x, z: z + BOARD.z }, Math.PI);
  await player.wait(1);
  await page.keyboard.press('f');
  await page.waitForSelector('#delve-board');
  await player.wait(0.3);
  await shoot('delve-board');
  await page.click('[data-board-tab="shop"]');
  await shoot('delve-shop');
  await page.keyboard.press('Escape');
  await enterDelve(player, 'drowned_litany');
  await player.open('map-window');
  await player.wait(0.5);
  await shoot('delve-map');
  await page.keyboard.press('m');
  await leaveDelve(player);
}

/** Not a thing a player can do: all who live in a room lie slain, and its passage takes him on. */
export async function skipToLast(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  for (;;) {
    const run = await page.evaluate(() => window.__game.world.delveRun);
    if (!run) throw new Error('He is in no delve');
    const { origin, modules, moduleIndex } = run;
    if (moduleIndex === run.moduleCount - 1) return;
    await page.evaluate(() => {
      for (const each of window.__game.sim.ctx.delveRuns) each.exitPortalOpen ||= each.partyKey !== null;
    });
    const { x, z } = delveModulePassage(reliquaryModuleLayouts[modules[moduleIndex]]);
    await player.placeAt({ x: origin.x + x, z: origin.z + delveModuleOffset(modules, moduleIndex) + z }, 0);
    await player.until((before) => window.__game.world.delveRun?.moduleIndex === before + 1, moduleIndex);
    await player.revealed();
  }
}

/** A thing, or the lord of a last room, who waits in his place. */
export async function standBefore(player: ScriptedPlayer, templateId: string, yards: number): Promise<void> {
  const found = await player.page.waitForFunction(
    (wanted) => [...window.__game.world.entities.values()].find((unit) => unit.templateId === wanted)?.pos,
    templateId,
  );
  const { x, z } = (await found.jsonValue()) as Point;
  await lookInside(player, { at: { x, z: z - yards }, facing: 0 });
}

/** The lords of both, the mark that one of them leaves, and what waits behind them: the lock, and the rite. */
async function seeEnds(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await enterDelve(player, 'collapsed_reliquary');
  await skipToLast(player);
  await standBefore(player, 'deacon_varric', 12);
  await shoot('delve-varric');
  await player.findAllSlain();
  await standBefore(player, 'delve_locked_chest', 2.5);
  await page.keyboard.press('f');
  await page.waitForSelector('[data-ante]');
  await shoot('delve-lock-ante');
  await page.click('[data-ante="2"]');
  await player.until(() => window.__game.world.lockpickState);
  await player.wait(0.3);
  await shoot('delve-lock');
  await page.keyboard.press('Escape');
  await leaveDelve(player);

  await enterDelve(player, 'drowned_litany');
  await skipToLast(player);
  await standBefore(player, 'sister_nhalia_drowned_canticle', 4);
  // She takes no notice of one so much stronger.
  await page.evaluate(
    (id) => {
      window.__game.world.targetEntity(id);
      window.__game.world.startAutoAttack();
    },
    await player.track('sister_nhalia_drowned_canticle'),
  );
  const hasMarked = () => window.__game.sim.ctx.delveRuns.some(({ nhaliaBoss }) => nhaliaBoss?.marks.length);
  await player.until(hasMarked, undefined, 30);
  await player.wait(1.2);
  await shoot('delve-nhalia');
  await player.findAllSlain();
  await standBefore(player, 'delve_drowned_reliquary', 2.5);
  await page.keyboard.press('f');
  await page.waitForSelector('[data-rite]');
  await shoot('delve-rite');
  await page.keyboard.press('Escape');
  await leaveDelve(player);
}

export const delveStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
  const shoot: Shoot = (picture) => player.picture(fileFor(picture));
  try {
    await player.enterAs({ level: 20, copper: 5000, saved: { delveMarks: 42 } });
    await seeWindows(player, shoot);
    await seeEnds(player, shoot);
    for (const delveId of Object.keys(delveDefs)) await seeRooms(player, delveId, shoot);
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
