// A rift by keys: through its portal, boulders pushed home, over the ice, down to its lord, and out again. How its
// creatures are fought is told without a page, in `tools/story/rifts`; here they lie slain already.
import { afterEach, expect, it } from 'vitest';
import { furnish } from '../../src/game/content/instances/interiors';
import { buildRiftFloor } from '../../src/game/content/instances/rifts/buildRiftFloor';
import { isOnIce } from '../../src/game/content/instances/rifts/iceSlide';
import type { RiftFloor } from '../../src/game/content/instances/rifts/riftFloor';
import { riftSite } from '../../src/game/content/instances/rifts/riftInterior';
import { riftBaseLevel } from '../../src/game/content/instances/rifts/riftPlan';
import type { Point } from '../../src/game/content/shared/geometry';
import { bestStepOnIce, wayOverIce } from '../../tools/story/rifts/iceWays';
import type { ScriptedPlayer } from '../player';
import { offlineVenue, type Venue } from './venues';

let venue: Venue;
// If the venue could not be opened there is nothing to leave, hence the question mark.
afterEach(() => venue?.leave());

/**
 * The search for a seed and the portal both use this level; with two different ones the rift
 * entered might not have the puzzles that were found.
 */
const LEVEL = riftBaseLevel('C');
/** Yards. Nearer than that, a way out takes him along in mid-step, and he would look for the way back. */
const BEFORE_IT = 7;

/** The first rift that asks for both, in this order. */
function findSeed(): number {
  // Has no upper bound and ends with the first match. Index 0 must hold the boulders and index 1
  // the ice; the reverse joins to another string and is passed over.
  for (let seed = 1; ; seed++) {
    const kinds = [0, 1].map((index) => buildRiftFloor(seed, LEVEL, index).puzzle.kind);
    if (kinds.join() === 'boulder_push,ice_slide') return seed;
  }
}

/** One tears open by itself; this one leads where the story wants to go. */
async function goThroughPortal(player: ScriptedPlayer, seed: number): Promise<void> {
  await player.page.evaluate(() => {
    window.__game.sim.ctx.riftPortalNextAt = 0;
  });
  await player.until(() => window.__game.sim.ctx.riftPortalIds.length > 0, undefined, 40);
  const { x, z } = await player.page.evaluate(
    (rift) => {
      const { riftEvents, riftPortalIds, entities } = window.__game.sim.ctx;
      const portal = entities.get(riftPortalIds[0]);
      if (!portal) throw new Error('The portal has gone');
      // The event and the portal's entity both carry seed and level, so both are changed, and
      // before he steps through.
      Object.assign(riftEvents[0], rift, { upgrade: null });
      Object.assign(portal, { riftSeed: rift.seed, riftBaseLevel: rift.baseLevel });
      return portal.pos;
    },
    { seed, baseLevel: LEVEL },
  );
  // Five before the portal and facing +z, so that walking straight on takes him into it.
  await player.placeAt({ x, z: z - 5 }, 0);
  await player.page.keyboard.down('w');
  await player.until(() => window.__game.world.riftFloor !== null);
  await player.page.keyboard.up('w');
}

/**
 * One floor and its two conversions, which undo each other. With an origin at x 1000, the local x
 * 5 is 1005 in the world. It holds for that floor alone, so going down calls for a new one.
 */
interface Place {
  floor: RiftFloor;
  /** From the floor's own frame into the world's, and back. */
  at(local: Point): Point;
  local(point: Point): Point;
}

/** Whoever steers here finds his way by the same walls. */
async function arrive(player: ScriptedPlayer): Promise<Place> {
  await player.revealed();
  await player.findAllSlain();
  // Read after the new floor is revealed, so that index and origin belong to where he now is.
  const { origin, seed, baseLevel, floorIndex } = await player.page.evaluate(() => {
    const { riftFloor } = window.__game.world;
    if (!riftFloor) throw new Error('He is in no rift');
    return riftFloor;
  });
  // Built a second time on this side from the page's own seed, level and index, so that the walls
  // furnished here match those he meets there.
  const floor = buildRiftFloor(seed, baseLevel, floorIndex);
  furnish(riftSite(floor, origin));
  return {
    floor,
    at: ({ x, z }) => ({ x: origin.x + x, z: origin.z + z }),
    local: ({ x, z }) => ({ x: x - origin.x, z: z - origin.z }),
  };
}

/**
 * Runs in the page, so it may use nothing from this module; the id comes in as its argument.
 */
const thereIs = (templateId: string) =>
  [...window.__game.world.entities.values()].some((unit) => unit.templateId === templateId);

async function pushBoulders(player: ScriptedPlayer): Promise<void> {
  // A boulder that is home bears another template id, so the loop finds one fewer each time and
  // ends when none is left.
  while (await player.page.evaluate(thereIs, 'rift_boulder')) {
    const id = await player.find('rift_boulder');
    const { x, z } = await player.placeOf(id);
    // From 3 before it, facing +z, he pushes it straight ahead: a boulder at z 50 is approached at
    // z 47.
    await player.walkTo({ x, z: z - 3 }, 0.5);
    await player.face(0);
    await player.page.keyboard.down('w');
    // An entity that is gone counts as done too, since undefined differs from the name.
    await player.until((wanted) => window.__game.world.entities.get(wanted)?.templateId !== 'rift_boulder', id, 15);
    await player.page.keyboard.up('w');
  }
}

async function slideOverIce(player: ScriptedPlayer, { floor: { iceZone }, at, local }: Place): Promise<void> {
  const step = iceZone && bestStepOnIce(iceZone);
  if (!iceZone || !step) throw new Error('There is no ice');
  await player.walkTo(at(step.from), 0.5);
  for (let way: Point | null = step.way; way; ) {
    // Headings are measured from +z: a way of (1, 0) gives pi / 2, and (0, -1) gives pi.
    await player.face(Math.atan2(way.x, way.z));
    await player.page.keyboard.down('w');
    // The key is let go once the slide has begun. What follows is decided where he comes to rest.
    await player.until(() => window.__game.world.player.riftSliding);
    await player.page.keyboard.up('w');
    await player.until(() => !window.__game.world.player.riftSliding);
    const here = local(await player.me());
    const isThere = await player.within(1.5, thereIs, 'rift_descent');
    // Three outcomes: the way down has appeared and he is done; he still stands on ice and gets a
    // new direction from there; or he is off it, which also ends the loop and leaves `goDown` to
    // wait for the way down.
    way = isThere ? null : isOnIce(iceZone, here) ? wayOverIce(iceZone, here) : null;
  }
}

async function goDown(player: ScriptedPlayer): Promise<void> {
  await player.until(thereIs, 'rift_descent');
  // Noted before he moves, as the wait needs the old index to compare with.
  const floorIndex = await player.page.evaluate(() => window.__game.world.riftFloor?.floorIndex ?? 0);
  await player.approach(await player.find('rift_descent'), BEFORE_IT);
  await player.page.keyboard.down('w');
  await player.until((before) => window.__game.world.riftFloor?.floorIndex === before + 1, floorIndex);
  await player.page.keyboard.up('w');
}

it('is played past boulders and ice, and its race is won', async () => {
  venue = await offlineVenue({ level: 20 });
  const { player } = venue;
  const seed = findSeed();
  await goThroughPortal(player, seed);
  // The place is not needed here, for boulders are found by their positions in the world; the call
  // still reveals the floor, slays its creatures and sets up its walls.
  await arrive(player);
  await pushBoulders(player);
  await goDown(player);
  await slideOverIce(player, await arrive(player));
  await goDown(player);
  // He arrives before each test of the floor. On the lord's floor that arrival has already slain
  // the lord, so the loop ends without going further down and the victory can be awaited.
  for (let { floor } = await arrive(player); !floor.isBoss; { floor } = await arrive(player)) await goDown(player);
  await player.until(() => document.body.textContent?.includes('Your party is first!'));
  await player.until(thereIs, 'rift_exit');
  await player.approach(await player.find('rift_exit'), BEFORE_IT);
  await player.page.keyboard.down('w');
  await player.until(() => window.__game.world.riftFloor === null);
  await player.page.keyboard.up('w');
  expect(player.faults).toEqual([]);
});
