// Into the dungeons and out again, and by keys through every room of the Last Keep.
import type { EventDispatcher, IUniform, Mesh } from 'three';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { keepInteriors, type StoryId, storyForLift } from '../../src/game/content/instances/keepInteriors';
import { lastKeepInteriorLayout } from '../../src/game/content/instances/keeps';
import { type Box, doorway, type Room } from '../../src/game/content/instances/rooms';
import { dungeonInstanceOrigin } from '../../src/game/content/instances/space';
import { DRAWING_CALLS, ScriptedPlayer } from '../player';
import { view } from '../view';
import { interiorViews, lookInside } from './interiorStation';
import { enterRift, leaveRift, riftThemeViews } from './riftStation';

const { doorPos, index } = dungeonDefs.the_last_keep;
const { rooms, doors } = lastKeepInteriorLayout;
/** Points of a picture. In the open he takes a thousand. */
const LEAST_SEEN = 300;

// biome-ignore format: a way
const WAY = [
  'hall_entrance', 'gaol_stair', 'gaol', 'cell_south', 'cell_mid', 'cell_north', 'storeroom', 'wine_cellar',
  'guard_room', 'armory', 'steward_office', 'great_hall', 'dining_parlor', 'ballroom', 'throne_room', 'throne_dais',
  'council', 'treasury', 'pantry', 'kitchen', 'stair_servants', 'servants_quarters', 'royal_chamber', 'gallery',
  'guest_west', 'guest_mid', 'solar', 'chapel', 'guest_east', 'stair_grand', 'library', 'tower_mid', 'tower_lookout',
];

/** The shortest way from room to room. */
function doorsBetween(from: Room, to: Room): readonly Box[] {
  // Searches by breadth: a Map that grows while it is walked also hands out the new entries, in
  // the order they were added. Rooms one door away therefore come before those two doors away, and
  // the first way found to a room has the fewest doors.
  const ways = new Map<Room, readonly Box[]>([[from, []]]);
  for (const [room, way] of ways) {
    for (const door of doors) {
      const joined = doorway(rooms, door);
      // A door can be used from either side, so the next room is whichever of the two is not this
      // one. A door that doesn't touch this room gives undefined.
      const next = joined?.before === room ? joined.behind : joined?.behind === room ? joined.before : undefined;
      if (next && !ways.has(next)) ways.set(next, [...way, door]);
    }
  }
  // Empty for the room he is in, and also for one that no door leads to; the caller then walks
  // straight at its middle.
  return ways.get(to) ?? [];
}

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=low' });
  await player.enterAs({ level: 20, at: { x: doorPos.x, z: doorPos.z + 3.5 } });
});
afterAll(() => player?.leave());

/** In how many points two pictures of one moment differ, of which one shows everything but him. */
function pointsOfHim(): Promise<number> {
  // The function runs in the page and can't see this module, so the names of the calls are handed
  // over as an argument.
  return player.page.evaluate(async (calls) => {
    const { renderer, world } = window.__game;
    const { screen, views } = renderer;
    const own = views.get(world.playerId)?.group;
    if (!own) return 0;
    // After this there is no further wait, so both pictures are drawn in one go and the world
    // can't move on between them.
    await new Promise(requestAnimationFrame);
    const gl = renderer.webgl.getContext();
    // Removing the context's own entries uncovers the real methods of its prototype. Further down,
    // own functions that do nothing cover them again, so that drawing is switched on for these two
    // pictures alone.
    for (const call of calls) Reflect.deleteProperty(gl, call);
    const { width, height } = screen.canvas;
    const pen = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true });
    if (!pen) throw new Error('no pen');
    const draw = (isShown: boolean) => {
      own.visible = isShown;
      screen.draw();
      pen.drawImage(screen.canvas, 0, 0);
      return pen.getImageData(0, 0, width, height).data;
    };
    // Without him first, so that he is left visible afterwards.
    const [without, withHim] = [draw(false), draw(true)];
    for (const call of calls) Reflect.set(gl, call, () => {});
    let points = 0;
    for (let k = 0; k < withHim.length; k += 4) {
      const change = [0, 1, 2].reduce((sum, part) => sum + Math.abs(withHim[k + part] - without[k + part]), 0);
      // The changes of red, green and blue are added up: 10, 8 and 6 make 24 and don't count, 10,
      // 8 and 7 do. Slight differences in shade are thus passed over.
      if (change > 24) points++;
    }
    return points;
  }, DRAWING_CALLS);
}

it('he is seen in every room, and the map knows on which floor he is', async () => {
  // A heading of pi looks along -z. He was set down 3.5 beyond the door in z, so this turns him
  // towards it.
  await player.face(Math.PI);
  await player.page.keyboard.down('w');
  await player.until(() => window.__game.world.player.pos.x > 100_000, undefined, 6);
  await player.page.keyboard.up('w');
  await player.revealed();

  const origin = dungeonInstanceOrigin(index, 0);
  const titles = new Map<StoryId, Set<string>>();
  const hidden: string[] = [];
  // Taken as the room he arrives in: the first way is searched from here.
  let here: Room = rooms[0];
  for (const id of WAY) {
    const room = rooms.find((each) => each.id === id);
    if (!room) throw new Error(`There is no ${id}`);
    const { x0, x1, z0, z1, lift = 0 } = room;
    for (const door of doorsBetween(here, room)) await player.walkTo({ x: origin.x + door.x, z: origin.z + door.z }, 1);
    here = room;
    // In the middle there may stand a table.
    const within = Math.min(x1 - x0, z1 - z0) / 3;
    // A third of the shorter side is near enough: in a room of 12 by 9 he may stop 3 from the
    // middle.
    await player.walkTo({ x: origin.x + (x0 + x1) / 2, z: origin.z + (z0 + z1) / 2 }, within);
    await player.wait(0.4);
    // With a precision of 0 the height may be off by less than 0.5. The room's id is the message
    // if it fails.
    expect((await player.me()).y, id).toBeCloseTo(lift, 0);
    const story = storyForLift(keepInteriors.lastkeep, lift);
    const title = await player.page.textContent('#zone-label');
    titles.set(story, (titles.get(story) ?? new Set()).add(title ?? ''));
    const seen = await pointsOfHim();
    // Gathered instead of failing at once, so that one run names every room that hides him.
    if (seen < LEAST_SEEN) hidden.push(`${id}: ${seen}`);
  }
  expect(hidden).toEqual([]);
  // A Map keeps the order of first visits, so the storeys are listed as WAY reaches them. A second
  // title within one storey would lengthen its row and fail too.
  expect([...titles].map(([story, names]) => [story, ...names])).toEqual([
    ['state', 'The Last Keep: State Floor'],
    ['undercroft', 'The Last Keep: Undercroft'],
    ['residence', 'The Last Keep: Residence'],
    ['tower', 'The Last Keep: Tower'],
  ]);
  expect(player.faults).toEqual([]);
});

it('halls that he has left leave nothing behind', async () => {
  // Wherever he stands now; each lap ends here, so that its counts are taken from the same spot.
  const home = await player.me();
  // Of creatures those in sight change by themselves.
  await player.page.evaluate(() => {
    const { entities, ctx } = window.__game.sim;
    for (const { id, kind } of [...entities.values()]) if (kind === 'mob') ctx.dropEntity(id);
  });
  // The renderer's own sums won't do: far land, effects and creatures' bodies are made ready and freed in their own time.
  const unfreed = await player.page.evaluateHandle(() => {
    const { scene, webgl } = window.__game.renderer;
    const things = new Set<unknown>();
    const follow = (thing: EventDispatcher<{ dispose: object }>) => {
      things.add(thing);
      // Things shared by several meshes come here more than once. The Set holds them once, and the
      // extra listeners do no harm, since deleting twice changes nothing.
      thing.addEventListener('dispose', () => things.delete(thing));
    };
    scene.addEventListener('childremoved', ({ child: hall }) => {
      if (hall.userData.renderCategory !== 'dungeon') return;
      hall.traverse((object) => {
        // A mesh has one material or a list of them, and other objects have none; `flat` turns all
        // three cases into a list.
        const { geometry, material = [] } = object as Partial<Mesh>;
        if (geometry) follow(geometry);
        for (const each of [material].flat()) {
          // The renderer's own record of a material also holds its uniforms, where a texture may
          // sit that is no property of the material.
          const { uniforms = {} } = webgl.properties.get(each) as { uniforms?: Record<string, IUniform> };
          const values = [...Object.values(each), ...Object.values(uniforms).map(({ value }) => value)];
          for (const value of values) if (value?.isTexture) follow(value);
        }
      });
    });
    return things;
  });
  const lap = async () => {
    // The jail has no place named "entry", so the laps pass it by.
    for (const { name, place } of interiorViews) if (name === 'entry') await lookInside(player, place);
    for (const { seed, at } of riftThemeViews()) {
      const { x, z } = await enterRift(player, seed);
      await lookInside(player, view(x + at.x, z + at.z, 0));
      await leaveRift(player);
    }
    await player.placeAt(home);
    return unfreed.evaluate(({ size }) => {
      const { scene, ambientPointSources } = window.__game.renderer;
      return { unfreed: size, roots: scene.children.length, fires: ambientPointSources.length };
    });
  };
  // What halls share is kept for the next visit.
  const first = await lap();
  // The first lap may leave shared things unfreed. If it ends with 40, the second must end with 40
  // as well: the same things are not counted again, while a hall that was built anew and not freed
  // would raise the number.
  expect(await lap()).toEqual(first);
  expect(player.faults).toEqual([]);
});
