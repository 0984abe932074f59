import { expect, it } from 'vitest';
import { builtinWorld } from '../../../content/builtinWorld';
import { currentObstacles, interiorSiteAt } from '../../../content/instances/interiors';
import { buildRiftFloor } from '../../../content/instances/rifts/buildRiftFloor';
import { riftOrigin } from '../../../content/instances/rifts/riftInterior';
import { itemDefs } from '../../../content/items/itemDefs';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { emptyMoveInput } from '../../../content/shared/moveInput';
import { dealDamage } from '../../combat/damage';
import { handleDeath } from '../../combat/handleDeath';
import { releaseSpirit, revivePlayer } from '../../combat/spirit';
import { bandTogether } from '../../groups/testParty';
import { addItem, addItemInstance, countItem } from '../../items/bags';
import { equipInventoryItem } from '../../items/equipment';
import { setMoveInput } from '../../movement/playerMotion';
import { loadCharacter, saveCharacter } from '../../saving/savedCharacter';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { addMob, eventsOf, run, teleport, testWorld } from '../../world/testWorld';
import type { World } from '../../world/world';
import { abandonRiftInstance, enterRift, leaveRift } from './entering';
import { enchantRiftGear, socketRiftGem, upgradeRiftGear } from './gear';
import { dropRiftGear } from './loot';
import { applyRiftManifest, spawnNaturalRift } from './portals';
import { floorOfRun, placeOnFloor, type RiftInstance, riftRunAt } from './run';

/** A field where a rift may open, and so many heroes of the last level. */
function scene(players: number) {
  const field = { ...builtinWorld.zones[0], riftPortalEligible: true, riftTierWeights: { C: 1 } };
  const bounds = { xMin: -400, xMax: 400, zMin: -400, zMax: 400, hub: { x: 300, z: 300, radius: 5, name: 'Camp' } };
  const world = testWorld({
    config: { playerClass: undefined, riftPortals: false },
    content: { zones: [{ ...field, ...bounds, lakes: [], pois: [] }] },
  });
  const { ctx } = world;
  const pids = Array.from({ length: players }, (_, n) => world.addPlayer('warrior', `Hero${'abcdefgh'[n]}`));
  for (const pid of pids) world.setPlayerLevel(20, pid);
  const unit = (pid: Id) => ctx.entities.get(pid) as Entity;
  return {
    world,
    ctx,
    pids,
    unit,
    runOf: (pid: Id) => riftRunAt(ctx, unit(pid).pos) as RiftInstance,
    enter: (pid: Id, seed: number, baseLevel = 20) => enterRift(ctx, pid, { seed, baseLevel }),
  };
}

function slayAll(world: World, slayer: Entity, rift: RiftInstance): void {
  for (const id of rift.mobIds) {
    const mob = world.ctx.entities.get(id);
    if (mob) dealDamage(world.ctx, slayer, mob, 1e8, { school: 'physical' });
  }
}

const goDown = (world: World, unit: Entity, rift: RiftInstance): void => {
  run(world, 1.1);
  teleport(world, unit, world.ctx.entities.get(rift.descentId ?? -1)?.pos as Point);
  run(world, TICK_SECONDS);
};

/** The first seed whose first floor has this. */
const seedWith = (wanted: (floor: ReturnType<typeof buildRiftFloor>) => boolean): number =>
  Array.from({ length: 500 }, (_, n) => n + 1).find((seed) => wanted(buildRiftFloor(seed, 20, 0))) as number;

it('two parties race through one portal and never meet; who is second goes home without a cache', () => {
  const { world, ctx, pids, unit, runOf } = scene(4);
  const [ann, bob, cai, dee] = pids;
  bandTogether(ctx, [ann, bob]);
  bandTogether(ctx, [cai, dee]);
  expect(spawnNaturalRift(ctx, 3)).toBe(true);
  const [portal] = ctx.naturalRiftPortals;
  const [event] = ctx.riftEvents;
  const manifest = event.upgrade;
  for (const pid of pids) teleport(world, unit(pid), portal.position);
  world.tick();
  expect([runOf(ann) === runOf(bob), runOf(cai) === runOf(dee), runOf(ann) === runOf(cai)]).toEqual([
    true,
    true,
    false,
  ]);
  expect(applyRiftManifest(ctx, event.eventId, manifest, 'ai')).toBe(false);

  const [first, second] = [runOf(ann), runOf(cai)];
  for (const [rift, hero] of [
    [first, unit(ann)],
    [second, unit(cai)],
  ] as const) {
    while (rift.floorIndex < rift.floorCount - 1) {
      slayAll(world, hero, rift);
      rift.puzzleSolved = true;
      goDown(world, hero, rift);
    }
  }
  expect(runOf(bob)).toBe(first);
  // Side by side, not in one body.
  expect(distXZ(unit(ann).pos, unit(bob).pos)).toBeGreaterThan(1);
  slayAll(world, unit(ann), first);
  const ending = run(world, TICK_SECONDS);
  slayAll(world, unit(cai), second);
  ending.push(...run(world, TICK_SECONDS));
  const results = eventsOf(ending, 'riftRaceResult').map(({ pid, outcome }) => [pid, outcome]);
  expect(results).toEqual([
    [ann, 'won'],
    [bob, 'won'],
    [cai, 'lost'],
    [dee, 'lost'],
  ]);
  expect([event.status, ctx.naturalRiftPortals.length, ctx.entities.has(portal.id)]).toEqual(['cleared', 0, false]);
  expect([first, second].map(({ exitId, cacheId }) => [exitId !== null, cacheId !== null])).toEqual([
    [true, true],
    [true, false],
  ]);
  const spoils = ctx.entities.get(first.bossId ?? -1)?.loot?.items.filter(({ instance }) => instance?.rift);
  expect(spoils?.map(({ personalFor }) => personalFor)).toEqual([[ann], [bob]]);
});

it('leads who runs out of it away from its portal, and not into it again', () => {
  const { world, ctx, pids, unit, runOf } = scene(1);
  spawnNaturalRift(ctx, 3);
  const [{ position }] = ctx.naturalRiftPortals;
  teleport(world, unit(pids[0]), { x: position.x, z: position.z + 9 });
  for (const isInside of [true, false]) {
    // To the portal, and inside to the beacon behind him.
    for (const facing of [Math.PI, null])
      world.seat(pids[0]).setMoveInput({ ...emptyMoveInput(), forward: true }, facing);
    run(world, 9, () => (runOf(pids[0]) !== null) === isInside);
  }
  run(world, 2);
  expect([ctx.riftInstances[0].memberIds.size, runOf(pids[0])]).toEqual([1, null]);
});

it('the dead come back once the fighting has stopped, to the floor that their party is on', () => {
  const { world, ctx, pids, unit, runOf, enter } = scene(2);
  const [ann, bob] = pids;
  bandTogether(ctx, pids);
  for (const pid of pids) enter(pid, 3);
  const rift = runOf(ann);
  handleDeath(ctx, unit(bob), null);
  releaseSpirit(ctx, bob);
  // Beside Ann, who stands there.
  expect(distXZ(unit(bob).pos, placeOnFloor(rift, floorOfRun(rift).entry))).toBeLessThan(2);
  leaveRift(ctx, bob);
  expect(world.seat(bob).wayToBody).toEqual(rift.returnPos);
  unit(ann).inCombat = true;
  expect(enter(bob, 3)).toBe(false);
  unit(ann).inCombat = false;
  slayAll(world, unit(ann), rift);
  rift.puzzleSolved = true;
  run(world, 8);
  goDown(world, unit(ann), rift);
  run(world, 6);
  expect([enter(bob, 3), unit(bob).dead, runOf(bob), rift.floorIndex]).toEqual([true, false, rift, 1]);
});

it('a spirit who was away while his party went down wakes on their floor, beside his body', () => {
  const { world, ctx, pids, unit, runOf, enter } = scene(2);
  const [ann, bob] = pids;
  bandTogether(ctx, pids);
  for (const pid of pids) (ctx.players.get(pid) as PlayerRecord).characterId = 70 + pid;
  for (const pid of pids) enter(pid, 3);
  const rift = runOf(ann);
  handleDeath(ctx, unit(bob), null);
  releaseSpirit(ctx, bob);
  const saved = JSON.parse(JSON.stringify(saveCharacter(ctx, bob)));
  world.removePlayer(bob);
  slayAll(world, unit(ann), rift);
  rift.puzzleSolved = true;
  run(world, 8);
  goDown(world, unit(ann), rift);
  expect(rift.floorIndex).toBe(1);

  const again = world.addPlayer('warrior', 'Herob');
  (ctx.players.get(again) as PlayerRecord).characterId = 70 + bob;
  loadCharacter(ctx, again, saved);
  expect([runOf(again), unit(again).ghost]).toEqual([rift, true]);
  run(world, 8);
  world.run(again, 'resurrectAtCorpse', []);
  expect(unit(again).dead).toBe(false);
});

it.each([
  ['rune_pylons', /pylon/],
  ['sequence', /runes/],
  ['ice_slide', /ice/],
  ['boulder_push', /boulders/],
] as const)('once all are slain the visitors hear what is left of %s, unless they have solved it', (kind, words) => {
  const { world, pids, unit, runOf, enter } = scene(1);
  const [ann] = pids;
  const heard = [false, true].map((isSolved) => {
    enter(
      ann,
      seedWith(({ puzzle }) => puzzle.kind === kind),
    );
    const rift = runOf(ann);
    const before = run(world, 1.1);
    slayAll(world, unit(ann), rift);
    rift.puzzleSolved = isSolved;
    const lines = (events: typeof before) => eventsOf(events, 'log').filter(({ text }) => words.test(text)).length;
    const counts = [lines(before), lines(run(world, 5)), rift.descentOpen];
    leaveRift(world.ctx, ann);
    abandonRiftInstance(world.ctx, rift);
    return counts;
  });
  expect(heard).toEqual([
    [0, 1, false],
    [0, 0, true],
  ]);
});

it('a gate stops feet until its switch is trodden on', () => {
  const { world, ctx, pids, unit, runOf, enter } = scene(1);
  const hero = unit(pids[0]);
  const seed = seedWith(({ gate }) => gate !== null);
  enter(hero.id, seed);
  const rift = runOf(hero.id);
  const { gate } = floorOfRun(rift);
  if (!gate) throw new Error('no gate');
  for (const id of rift.mobIds) ctx.dropEntity(id);
  const before = placeOnFloor(rift, { x: 0, z: gate.z - 4 });
  const yardsWalked = () => {
    teleport(world, hero, before);
    setMoveInput(ctx, hero.id, { ...emptyMoveInput(), forward: true }, 0);
    run(world, 2);
    setMoveInput(ctx, hero.id, emptyMoveInput(), null);
    return hero.pos.z - before.z;
  };
  expect(yardsWalked()).toBeLessThan(3.5);
  teleport(world, hero, placeOnFloor(rift, { x: gate.switchX, z: gate.switchZ }));
  run(world, 0.2);
  expect(yardsWalked()).toBeGreaterThan(8);
});

it('a won band grows with essence and gems, and is the same after a save; its wearer is where he went in', () => {
  const { world, ctx, pids, unit, enter } = scene(1);
  const [ann] = pids;
  const record = ctx.players.get(ann) as PlayerRecord;
  const corpse = addMob(world, 'rift_boss_frost', { x: 5, z: 5 });
  dropRiftGear(ctx, corpse, { eventId: 'rift-1-abc', tier: 'S' }, [record]);
  const [prize] = corpse.loot?.items ?? [];
  addItemInstance(ctx, ann, prize.itemId, prize.instance ?? {});
  addItem(ctx, ann, 'rift_essence', 35);
  addItem(ctx, ann, 'rift_gem_crimson', 3);
  const { itemId: band } = prize;
  const upgrades = [1, 2, 3, 4, 5, 6].map(() => upgradeRiftGear(ctx, ann, band));
  expect(upgrades.map((result) => (result.ok ? result.action : result.reason))).toEqual([
    ...Array(5).fill('upgrade'),
    'max_upgrade',
  ]);
  expect([enchantRiftGear(ctx, ann, band, 'agi').ok, enchantRiftGear(ctx, ann, band, 'agi').ok]).toEqual([true, false]);
  const sockets = [1, 2, 3].map(() => socketRiftGem(ctx, ann, band, 'rift_gem_crimson'));
  expect(sockets.map(({ ok }) => ok)).toEqual([true, true, false]);
  expect([countItem(ctx, ann, 'rift_essence'), countItem(ctx, ann, 'rift_gem_crimson')]).toEqual([1, 1]);

  const strength = unit(ann).stats.str;
  equipInventoryItem(ctx, ann, band);
  const ofTheRow = itemDefs[band].stats?.str ?? 0;
  expect(unit(ann).stats.str - strength).toBe(ofTheRow + 6 + 5 + 2 * 2);

  teleport(world, unit(ann), { x: 20, z: 30 });
  enter(ann, 3);
  const saved = JSON.parse(JSON.stringify(saveCharacter(ctx, ann)));
  const later = scene(1);
  expect(loadCharacter(later.ctx, later.pids[0], saved)).toBe(true);
  expect(later.ctx.players.get(later.pids[0])?.equipmentInstance).toEqual(record.equipmentInstance);
  expect(distXZ(later.unit(later.pids[0]).pos, { x: 20, z: 30 })).toBeLessThan(1);
});

it('two hundred runs leave nothing behind, however they end', () => {
  const { world, ctx, pids, unit, runOf, enter } = scene(1);
  const [ann] = pids;
  const census = () => ({
    entities: ctx.entities.size,
    claimed: ctx.riftInstances.filter(({ partyKey }) => partyKey !== null).length,
    bindings: ctx.ghostInstanceBindings.size,
    obstacles: [...currentObstacles()].length,
    floors: ctx.riftInstances.filter(({ slot }) => interiorSiteAt(riftOrigin(slot, 0).x, 0)).length,
  });
  const before = { ...census(), floors: 0 };
  for (let n = 0; n < 200; n++) {
    enter(ann, 1 + n, 20 + (n % 4));
    const rift = runOf(ann);
    if (n % 3 === 0) slayAll(world, unit(ann), rift);
    if (n % 5 === 0) {
      handleDeath(ctx, unit(ann), null);
      releaseSpirit(ctx, ann);
    }
    world.tick();
    leaveRift(ctx, ann);
    if (unit(ann).dead) revivePlayer(ctx, unit(ann), unit(ann).pos, 1, 'none');
    abandonRiftInstance(ctx, rift);
  }
  expect(census()).toEqual(before);
});

it('a rift tears open by itself, a little at a time, and says only now and then why it lets nobody in', () => {
  const { world, ctx, pids } = scene(1);
  ctx.cfg.riftPortals = true;
  run(world, 4);
  expect(ctx.riftEvents).toEqual([]);
  ctx.time = 600;
  run(world, 4);
  expect(ctx.riftEvents).toMatchObject([{ ordinal: 0, status: 'open', upgradeStatus: 'heuristic' }]);
  const portal = ctx.entities.get(ctx.riftPortalIds[0]) as Entity;
  world.setPlayerLevel(19, pids[0]);
  const refusals = [0, 2, 2.1].map((seconds) => {
    const events = run(world, seconds);
    enterRift(ctx, pids[0], { seed: portal.riftSeed ?? 0, baseLevel: 20, portal });
    return eventsOf([...events, ...world.tick()], 'error').length;
  });
  expect(refusals).toEqual([1, 0, 1]);
});
