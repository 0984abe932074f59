// The rifts as their visitors see them: a portal, each theme and each kind of floor, a death zone, and both maps.
import { buildRiftFloor } from '../../src/game/content/instances/rifts/buildRiftFloor';
import { RIFT_THEME_IDS, type RiftFloor } from '../../src/game/content/instances/rifts/riftFloor';
import type { Point } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { lookInside } from './interiorStation';

const LEVEL = 22;
const MOST_SEEDS = 3000;

/**
 * One picture to take. `isMeant` is asked for truth alone, so it may return the very thing it
 * looked for, and `from` can rely on it having agreed to the floor.
 */
interface Sight {
  name: string;
  isMeant(floor: RiftFloor): unknown;
  /** Where one stands, in the floor's frame; a little way in without it. */
  from?(floor: RiftFloor): Point;
}

/**
 * Before means at a smaller z, from where a facing of 0 looks at the point. Eight before z 40 is z
 * 32; a negative number goes past the point, so -6 from the entry lies 6 further in.
 */
const before = ({ x, z }: Point, yards: number): Point => ({ x, z: z - yards });
/**
 * If the floor has no object of that kind, its first one stands in.
 */
const objectOf = ({ objects }: RiftFloor, kind: string): Point =>
  objects.find((each) => each.kind === kind) ?? objects[0];

/**
 * Themes are the entries without `from`, and `riftThemeViews` picks them out by that. Another
 * sight without it would be taken for a theme there.
 */
const SIGHTS: Sight[] = [
  ...RIFT_THEME_IDS.map((id): Sight => ({ name: id, isMeant: ({ themeId, isBoss }) => themeId === id && !isBoss })),
  {
    name: 'authored',
    isMeant: ({ authored }) => authored,
    from: () => ({ x: 0, z: -8 }),
  },
  ...(['rune_pylon', 'boulder', 'seq_rune'] as const).map(
    (kind): Sight => ({
      name: kind,
      isMeant: ({ objects }) => objects.some((each) => each.kind === kind),
      from: (floor) => before(objectOf(floor, kind), 8),
    }),
  ),
  {
    name: 'ice',
    isMeant: ({ iceZone }) => iceZone,
    // `isMeant` has seen to it that there is ice, but the type still allows none, hence the second
    // point.
    from: ({ iceZone }) => (iceZone ? before(iceZone, iceZone.hd + 4) : { x: 0, z: 0 }),
  },
  {
    name: 'rollers',
    isMeant: ({ rollers }) => rollers.length > 0,
    // Takes the first roller apart without asking, which works because `isMeant` wants at least
    // one.
    from: ({ rollers: [{ x, z0 }] }) => ({ x: x + 4, z: z0 - 6 }),
  },
  {
    name: 'pools',
    isMeant: ({ hazards }) => hazards.length > 2,
    // Measured from the rim: for a radius of 3 he stands 8 before the middle, which is 5 before
    // the edge.
    from: ({ hazards: [pool] }) => before(pool, pool.r + 5),
  },
  {
    name: 'platform',
    isMeant: ({ platform }) => platform,
    from: ({ platform }) => ({ x: 0, z: (platform?.rampZ0 ?? 0) - 7 }),
  },
  {
    name: 'gate',
    isMeant: ({ gate, authored }) => gate && !authored,
    from: (floor) => before(objectOf(floor, 'gate'), 12),
  },
];

/** Only first floors, since one would have to fight one's way to the others. */
function firstFloorFor({ name, isMeant }: Sight): RiftFloor {
  // Tries the seeds from 1 to 2999 and keeps the lowest that fits, so that the same rift is found
  // again as long as the builder gives the same floors.
  for (let seed = 1; seed < MOST_SEEDS; seed++) {
    const floor = buildRiftFloor(seed, LEVEL, 0);
    if (isMeant(floor)) return floor;
  }
  throw new Error(`No rift shows "${name}"`);
}

/** From anywhere, as only a developer may. Answers where the floor lies. */
export async function enterRift(player: ScriptedPlayer, seed: number): Promise<Point> {
  // He must be in no rift yet: the wait below asks for some floor, and an old one would satisfy it
  // at once. The permission has to be set before the request is made.
  await player.page.evaluate(
    ({ seed, level }) => {
      Object.assign(window.__game.sim.ctx, { devCommands: true });
      window.__game.world.enterRift(seed, level);
    },
    { seed, level: LEVEL },
  );
  await player.until(() => window.__game.world.riftFloor !== null);
  await player.revealed();
  return player.page.evaluate(() => window.__game.world.riftFloor?.origin ?? { x: 0, z: 0 });
}

export async function leaveRift(player: ScriptedPlayer): Promise<void> {
  await player.page.evaluate(() => window.__game.world.leaveRift());
  // Waiting for null here is what lets the next `enterRift` tell a new floor from the old.
  await player.until(() => window.__game.world.riftFloor === null);
  await player.revealed();
}

/** One rift for each theme: its seed, and a place on its first floor from which much of it is seen. */
export const riftThemeViews = (): { themeId: string; seed: number; at: Point }[] =>
  SIGHTS.filter(({ from }) => !from).map((sight) => {
    // The search is made afresh at each call. The seed alone is enough to get there, since
    // `enterRift` uses the same LEVEL.
    const floor = firstFloorFor(sight);
    return { themeId: floor.themeId, seed: floor.seed, at: before(floor.entry, -6) };
  });

/** Not a thing a player can do: floor after floor he finds all slain and solved, down to the lord, who lives. */
async function sinkToLord(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  for (;;) {
    const floor = await page.evaluate(() => window.__game.world.riftFloor);
    if (!floor) throw new Error('He is in no rift');
    const { floorIndex, floorCount } = floor;
    // Floors count from 0: of three, the one with index 2 is the last, and he stops there with its
    // lord untouched.
    if (floorIndex === floorCount - 1) return;
    await player.findAllSlain();
    // Slaying is not enough on a floor with a puzzle, so that is marked as solved too before the
    // wait for the way down.
    await page.evaluate(() => {
      for (const run of window.__game.sim.ctx.riftInstances) run.puzzleSolved = true;
    });
    const isOpen = () => [...window.__game.world.entities.values()].some((unit) => unit.templateId === 'rift_descent');
    await player.until(isOpen);
    await player.standBy('rift_descent', { yards: 0 });
    // The old index is passed in, because the function runs in the page. Waiting for exactly one
    // more keeps the loop from reading the floor he is just leaving.
    await player.until((before) => window.__game.world.riftFloor?.floorIndex === before + 1, floorIndex);
    await player.revealed();
  }
}

/** Through the portal, and to the end of its race. */
async function seeRace(player: ScriptedPlayer, portal: Point, shoot: (picture: string) => Promise<void>) {
  const { page } = player;
  await player.placeAt(portal);
  await player.until(() => window.__game.world.riftFloor !== null);
  await player.revealed();
  await sinkToLord(player);
  const lord = await page.evaluate(() => {
    const { ctx } = window.__game.sim;
    const run = ctx.riftInstances.find(({ bossId }) => bossId !== null);
    const boss = ctx.entities.get(run?.bossId ?? -1);
    if (!run || !boss) throw new Error('It has no lord');
    const { x, z } = boss.pos;
    // Nothing but his fight keeps it burning.
    Object.assign(boss, { inCombat: true, combatTimer: 0 });
    // Alone before an angry lord, he is to live long enough for a picture.
    Object.assign(ctx.entities.get(window.__game.world.playerId) ?? {}, { hp: 1e5, maxHp: 1e5 });
    // The zone reaches from 16 to 2 before the lord. The place for the picture is 19 before him,
    // so its near edge lies 3 ahead of the viewer and the lord stands behind it.
    run.bossDeathZones.push({ x, z: z - 9, radius: 7, remaining: 4, total: 6, bossId: boss.id });
    return { x, z };
  });
  await lookInside(player, { at: { x: lord.x, z: lord.z - 19 }, facing: 0 });
  await player.wait(0.5);
  await shoot('death-zone');
  // Now the lord falls as well, and the exit that appears tells that the race is over.
  await player.findAllSlain();
  await player.until(() => [...window.__game.world.entities.values()].some((unit) => unit.templateId === 'rift_exit'));
  await player.wait(0.6);
  await shoot('race-won');
  await leaveRift(player);
}

export const riftStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
  const { page } = player;
  const shoot = (picture: string) => player.picture(fileFor(`rift-${picture}`));
  try {
    await player.enterAs({ level: 20 });
    // Makes the next portal due at once; the wait then gives the simulation time to open it.
    await page.evaluate(() => {
      window.__game.sim.ctx.riftPortalNextAt = 0;
    });
    await player.until(() => window.__game.sim.ctx.riftPortalIds.length > 0, undefined, 40);
    const { x, z } = await page.evaluate(() => {
      const { ctx } = window.__game.sim;
      return ctx.entities.get(ctx.riftPortalIds[0])?.pos ?? { x: 0, z: 0 };
    });
    await player.placeAt({ x, z: z - 9 }, 0);
    // The simulation knows of the portal before there is anything to see, so this waits until the
    // renderer has an object for it.
    await player.until(() => {
      const { renderer, sim } = window.__game;
      return renderer.views.get(sim.ctx.riftPortalIds[0])?.object;
    });
    await player.wait(1);
    await shoot('portal');
    await seeRace(player, { x, z }, shoot);
    for (const sight of SIGHTS) {
      const floor = firstFloorFor(sight);
      // Entering and leaving must stay paired in this loop, or the next entry would take the old
      // floor for its own.
      const origin = await enterRift(player, floor.seed);
      const { x, z } = sight.from?.(floor) ?? before(floor.entry, -6);
      await lookInside(player, { at: { x: origin.x + x, z: origin.z + z }, facing: 0 });
      await shoot(sight.name);
      // The map is pictured on this floor, while he is still in the rift, and shut before he
      // leaves.
      if (sight.name === 'pools') {
        await player.open('map-window');
        await player.wait(0.5);
        await shoot('map');
        await page.keyboard.press('m');
      }
      await leaveRift(player);
    }
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
