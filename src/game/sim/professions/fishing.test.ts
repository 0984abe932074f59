import { expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { catchList, fishingBand, proficiencyAfterCatch } from '../../content/professions/angling';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { groundHeight } from '../../content/terrain/height';
import { currentWaterLevel } from '../../content/terrain/water';
import { countItem } from '../items/bags';
import { stack } from '../items/testGoods';
import { eventsOf, run, teleport } from '../world/testWorld';
import { World } from '../world/world';
import { fishingPlaceAt, landOne } from './testAngling';
import { workshop } from './testWorkshop';
import { findWaterPoint } from './waterPoint';

const ROD = 'silverstream_fishing_rod';
const POND = { x: 0, z: 14, radius: 9, delta: -8, falloff: 'flat', mode: 'level' } as const;
const atPond = (rod = ROD) => workshop([stack(rod)], [], { terrainEdits: [POND] });

it('is busy at a double click, loses the bite to an early reel, and lands it up to the deadline’s tick', () => {
  const { world, me, errors } = atPond();
  const afterBite = (ticks: number) => {
    world.useItem(ROD);
    run(world, 15, () => world.player.fishReelDeadlineTick > 0);
    const events = run(world, ticks / 20);
    if (world.player.castingAbility) world.interact();
    return [...events, ...world.tick()].map(({ type }) => type).filter((type) => type.startsWith('fishing'));
  };
  world.useItem(ROD);
  run(world, 0.95);
  expect([world.useItem(ROD), errors()]).toEqual([false, ['You are busy.']]);
  world.useItem(ROD);
  expect(eventsOf(world.tick(), 'fishingEarlyReel')).toHaveLength(1);
  // An uncommon rod gives 2.25 s.
  expect([afterBite(45), afterBite(46)]).toEqual([['fishingResult'], ['fishingGotAway']]);
  expect([me.inventory.length, me.gatheringProficiency.get('fishing'), world.player.fishCastZoneId]).toEqual([
    2,
    1,
    '',
  ]);
});

it('needs water ahead, a rod for that water, and room for the catch', () => {
  const poor = atPond('simple_fishing_pole');
  poor.world.useItem('simple_fishing_pole');
  expect(eventsOf(poor.world.tick(), 'gatherDenied')).toMatchObject([{ surface: 'fishing', requiredTier: 3 }]);
  const { world, me, errors, fillBags } = atPond();
  fillBags();
  expect([eventsOf(landOne(world, ROD), 'fishingGotAway').length, me.gatheringProficiency.size]).toEqual([1, 0]);
  world.player.facing = Math.PI;
  expect([world.useItem(ROD), errors()]).toEqual([false, ['You need to face fishable water.']]);
});

it('teaches up to what the water can, junk up to 100, and opens a band only with its rod', () => {
  const after = proficiencyAfterCatch;
  // biome-ignore format: a list
  expect([after(49, 'soggy_boot', 'eastbrook_vale'), after(100, 'raw_river_perch', 'eastbrook_vale'),
    after(100, 'soggy_boot', 'mirefen_marsh'), after(100, 'raw_bog_eel', 'farshore_isle'),
    after(150, 'raw_bog_eel', 'mirefen_marsh'), after(150, 'glimmerfin_koi', 'frostveil')])
    .toEqual([50, 100, 100, 100.1, 150, 150.05]);
  expect([fishingBand(99, 3), fishingBand(200, 1), fishingBand(200, 2), fishingBand(200, 5)]).toEqual([0, 0, 1, 2]);
  expect(catchList(2, 'mirefen_marsh').map(({ weight }) => weight)).toEqual([45, 35, 3, 2, 6]);
});

it('in the built-in world: every zone with a lake has a shore to fish from, a line clears the dock, and the Codfather bites once', () => {
  const world = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: { ...builtinWorld, camps: [] } });
  const dry = builtinWorld.zones.filter(({ lakes }) => lakes.length > 0 && !lakes.some((lake) => fishingPlaceAt(lake)));
  expect(dry.map(({ id }) => id)).toEqual([]);

  const water = { x: 0, y: 0, z: 0 };
  expect(findWaterPoint(water, { x: -67.5, z: 65 }, -0.65, DEFAULT_SEED)).toBe(true);
  expect(groundHeight(-70.5, 69, DEFAULT_SEED)).toBeLessThan(currentWaterLevel() - 0.5);
  expect(water.z).toBeGreaterThan(70);

  const { ctx, player, playerId: pid } = world;
  const me = ctx.players.get(pid) ?? expect.unreachable();
  const shore = fishingPlaceAt({ x: -110, z: 310, radius: 35 }) ?? expect.unreachable();
  teleport(world, player, shore);
  player.facing = shore.facing;
  me.inventory = [stack('ironreel_fishing_rod')];
  const catches = () => {
    for (let casts = 0; casts < 20; casts++) landOne(world, 'ironreel_fishing_rod');
    return countItem(ctx, pid, 'the_codfather');
  };
  const without = catches();
  me.questLog.set('q_the_codfather', { questId: 'q_the_codfather', counts: [0], state: 'active' });
  expect([without, catches(), world.questState('q_the_codfather')]).toEqual([0, 1, 'ready']);
});
