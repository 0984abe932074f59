// The Book of Deeds and the reliquary of somebody who has come some way, at a desk and on a phone.
import { deedIds, deedTable } from '../../src/game/content/deeds/deedTable';
import { relicCollections } from '../../src/game/content/deeds/relics';
import { ScriptedPlayer, type VisitOptions } from '../player';
import type { Station } from '../stations';

const DAY = '2026-03-14';
const borders = deedIds.filter((id) => deedTable[id].reward?.kind === 'border');
const [full, half] = [
  relicCollections[1],
  relicCollections.find(({ id }) => id === 'rare_kills') ?? relicCollections[0],
];
const relics = [...full.relics, ...half.relics.slice(0, 6), ...relicCollections[3].relics.slice(0, 2)];
const idsOf = (wanted: string) => relics.flatMap(({ kind, id }) => (kind === wanted ? id : []));

/** What he has done and found. */
const saved = {
  deedsEarned: Object.fromEntries(
    [...deedIds.filter((_, index) => index % 4 === 0), ...borders].map((id) => [id, DAY]),
  ),
  renown: 640,
  deedStats: {
    counters: { kills: 171, damageDealt: 64_000, crits: 320, craftsPerformed: 12, deaths: 9 },
    itemsDiscovered: idsOf('item'),
    visited: idsOf('mark'),
    dungeonClears: { hollow_crypt: 7, 'hollow_crypt:heroic': 3 },
  },
  reliquary: {
    firstFind: Object.fromEntries(
      idsOf('item').map((id, index) => [id, { clears: 1 + index, count: 1 + (index % 3) }]),
    ),
    marks: idsOf('mark'),
    illuminatedPages: [full.id],
    recent: relics.slice(-9).map(({ id }) => id),
  },
};

const TALL: VisitOptions = { width: 1280, height: 720, query: 'gfx=low' };
const PHONE: VisitOptions = { width: 844, height: 390, touch: true, query: 'gfx=low' };

async function leafThrough(player: ScriptedPlayer, shoot: (picture: string) => Promise<void>): Promise<void> {
  const { page } = player;
  const open = (name: 'deeds' | 'reliquary') =>
    page.evaluate(async (window) => (await globalThis.window.__game.hud.window(window)).open(), name);
  const press = async (selector: string, picture: string) => {
    await page.click(selector);
    await player.wait(0.3);
    await shoot(picture);
  };
  await open('deeds');
  await press('[data-cat=combat]', 'book');
  await page.click('[data-watch=cmb_kills_250]');
  await press('[data-cat=titles]', 'cosmetics');
  await open('reliquary');
  await player.wait(0.5);
  await shoot('reliquary');
  await press('[data-nav=wilds]', 'shelf');
  await page.click(`[data-pin=${half.id}]`);
  await press(`[data-page=${half.id}]`, 'page');
  await page.click('[data-nav=conquerors]');
  await press(`[data-page=${full.id}]`, 'page-lit');
  // On a phone the second has taken the first one's place.
  for (const close of ['#reliquary-window [data-close]', '#deeds-window [data-close]'])
    if (await page.isVisible(close)) await page.click(close);
  await player.wait(1.2);
  await shoot('trackers');
}

/** Six friends in a row, each with one of the borders. */
function lineUp(ids: readonly string[]): void {
  const { sim, world, fixDayPhase } = window.__game;
  fixDayPhase(0.45);
  const { pos } = world.player;
  for (const [index, border] of ids.entries()) {
    const friend = sim.entities.get(sim.addPlayer('paladin', `Friend${index}`));
    if (!friend) continue;
    Object.assign(friend.pos, sim.ctx.groundPos(pos.x - 6 + 2.4 * index, pos.z + 5));
    Object.assign(friend, { prevPos: { ...friend.pos }, facing: Math.PI, border, title: 'prog_level_20' });
    sim.ctx.rebucket(friend);
  }
}

/** `DEVICE=phone` for one of the two. */
export const deedStation: Station = async (fileFor) => {
  for (const [device, options] of Object.entries({ desk: TALL, phone: PHONE })) {
    if (process.env.DEVICE && process.env.DEVICE !== device) continue;
    const player = await ScriptedPlayer.visit(options);
    const shoot = (picture: string) => player.picture(fileFor(`deeds-${device}-${picture}`));
    try {
      await player.enterAs({ level: 20, at: { x: -10, z: 46 }, bags: { event_skin_token: 1 }, saved: saved as object });
      await leafThrough(player, shoot);
      if (device === 'desk') {
        await player.page.evaluate(lineUp, borders);
        await player.wait(2);
        await shoot('borders');
      }
      await player.page.evaluate(() => window.__game.world.useItem('event_skin_token'));
      await player.page.waitForSelector('.skin-wheel-stage');
      await player.page.waitForTimeout(3000);
      await shoot('wheel');
      await player.page.waitForSelector('.skin-tiers .sel');
      await player.page.keyboard.press('ArrowRight');
      await player.page.waitForTimeout(1000);
      await shoot('skins');
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  }
};
