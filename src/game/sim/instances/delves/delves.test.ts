import { describe, expect, it } from 'vitest';
import { delveDefs } from '../../../content/instances/delves/delveDefs';
import { delveModules } from '../../../content/instances/delves/delveModules';
import { delveModuleEntry, delveModulePassage } from '../../../content/instances/delves/delveRooms';
import { reliquaryModuleAt } from '../../../content/instances/delves/delveSpace';
import { blackwaterDepthIn, type DelveHallLayout } from '../../../content/instances/delves/litanyRooms';
import type { LootTier } from '../../../content/instances/delves/lockTables';
import { DELVE_SLOTS } from '../../../content/instances/space';
import { itemDefs } from '../../../content/items/itemDefs';
import { RITE_SHRINE_KINDS } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { mobTemplates } from '../../../content/zones/allMobs';
import { dealDamage } from '../../combat/damage';
import { handleDeath } from '../../combat/handleDeath';
import { admitMembers } from '../../groups/membership';
import { partyOf } from '../../groups/party';
import { bandTogether } from '../../groups/testParty';
import { countItem } from '../../items/bags';
import { isBlocked } from '../../movement/colliders';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { eventsOf, run as pass, teleport, testWorld } from '../../world/testWorld';
import { companionUpgrade, delveBuyShopItem, delveShopOffersFor } from './board';
import { enterDelve, enterDelveAtBoard, leaveDelve, quitDelve, rollDelveAffixes } from './entering';
import { lockMessages, delveMessages as text } from './messages';
import { dropDelveObject } from './objects';
import { type DelveRun, delveRunForPlayer, enemiesLive, isInLastRoom, layoutOf, membersOf, placeInRoom } from './run';
import { delveScene, jumpTo } from './testDelve';

const RELIQUARY = 'collapsed_reliquary';
const LITANY = 'drowned_litany';

it('names only creatures, rooms and wares that there are', () => {
  const rooms = Object.values(delveDefs).flatMap(({ modules, finaleModuleId }) => [...modules, finaleModuleId]);
  expect(rooms.filter((id) => !delveModules[id])).toEqual([]);
  const spawns = Object.values(delveModules).flatMap(({ spawnSets }) => spawnSets.flatMap((set) => set.spawns));
  expect(spawns.filter(({ mobId }) => !mobTemplates[mobId])).toEqual([]);
  const [record] = testWorld().ctx.players.values();
  const offers = Object.keys(delveDefs).flatMap((id) => delveShopOffersFor(record, id));
  expect(offers).toHaveLength(18);
  expect(offers.filter(({ itemId }) => !itemDefs[itemId])).toEqual([]);
});

it('finds the room of a point, its back wall included', () => {
  const modules = ['reliquary_sunken_ossuary', 'litany_sluice', 'reliquary_finale'];
  const at = (dz: number) => reliquaryModuleAt(104_200, 1600 + dz, modules);
  expect([-10, 7, 112, 113, 133, 134, 202, 203, 900].map((dz) => at(dz).moduleIndex)).toEqual([
    0, 0, 0, 1, 1, 1, 1, 2, 2,
  ]);
  expect(at(7)).toMatchObject({ ox: 104_200, oz: 1608, localZ: -1, moduleId: modules[0] });
});

describe('the door', () => {
  it('turns away who may not go down, and says why', () => {
    const world = testWorld({ config: { playerClass: undefined } });
    const { ctx } = world;
    const pid = world.addPlayer('warrior', 'Hero');
    const asked = (delveId: string, tierId: string, level: number, knock = enterDelve) => {
      world.setPlayerLevel(level, pid);
      knock(ctx, pid, delveId, tierId);
      return eventsOf(world.tick(), 'error').map((event) => event.text);
    };
    expect(asked(RELIQUARY, 'mythic', 20)).toEqual([text.unknownTier]);
    expect(asked(LITANY, 'normal', 11)).toEqual(['You must be level 12 to enter The Drowned Litany.']);
    expect(asked(RELIQUARY, 'heroic', 8)).toEqual(['You must be level 9 to enter The Collapsed Reliquary on Heroic.']);
    expect(asked(RELIQUARY, 'normal', 8, enterDelveAtBoard)).toEqual(['Too far away.']);
    expect(asked('constructor', 'normal', 8)).toEqual([]);
    expect(delveRunForPlayer(ctx, pid)).toBe(null);
    expect(() => delveScene(RELIQUARY, { players: 3 })).toThrow();
  });

  it('gives each party a run of its own, until all are taken', () => {
    const world = testWorld({ config: { playerClass: undefined } });
    const pids = Array.from({ length: DELVE_SLOTS + 1 }, (_, n) =>
      world.addPlayer('mage', `Hero${String.fromCharCode(97 + n)}`),
    );
    for (const pid of pids) world.setPlayerLevel(9, pid);
    expect(pids.findIndex((pid) => !enterDelve(world.ctx, pid, RELIQUARY, 'normal'))).toBe(DELVE_SLOTS);
    expect(new Set(pids.map((pid) => delveRunForPlayer(world.ctx, pid))).size).toBe(DELVE_SLOTS + 1);
    const told = eventsOf(world.tick(), 'error').map((event) => event.text);
    expect(told).toEqual(['All instances of The Collapsed Reliquary are busy. Try again soon.']);
  });

  it('opens to a friend who is called from inside, and his companion goes whenever that friend is there', () => {
    const { world, ctx, run, pids, unit } = delveScene(RELIQUARY);
    const friend = world.addPlayer('mage', 'Friend');
    world.setPlayerLevel(9, friend);
    expect(run.companion).not.toBe(null);
    bandTogether(ctx, [friend, pids[0]]);
    expect(enterDelve(ctx, friend, RELIQUARY, 'normal')).toBe(true);
    expect([delveRunForPlayer(ctx, friend), run.companion]).toEqual([run, null]);
    world.removePlayer(friend);
    pass(world, 1.1);
    expect(run.companion).not.toBe(null);
    // Back in the world he stands where he was.
    const back = ctx.entities.get(world.addPlayer('mage', 'Friend')) as Entity;
    teleport(world, back, unit().pos);
    pass(world, 1.1);
    expect(run.companion).toBe(null);
  });

  it('lets nobody join a heroic run below its level by asking for a normal one', () => {
    const { world, ctx, run, pids } = delveScene(RELIQUARY, { tierId: 'heroic' });
    const friend = world.addPlayer('mage', 'Friend');
    bandTogether(ctx, [pids[0], friend]);
    const joins = (level: number) => {
      world.setPlayerLevel(level, friend);
      return enterDelve(ctx, friend, RELIQUARY, 'normal');
    };
    expect([joins(8), delveRunForPlayer(ctx, friend)]).toEqual([false, null]);
    expect(eventsOf(world.tick(), 'error').map((event) => event.text)).toEqual([
      'You must be level 9 to enter The Collapsed Reliquary on Heroic.',
    ]);
    expect([joins(9), delveRunForPlayer(ctx, friend)]).toEqual([true, run]);
  });

  it('is as hard as asked for to a leader who has left a harder run and comes back with a friend', () => {
    const { world, ctx, pids } = delveScene(RELIQUARY, { tierId: 'heroic' });
    leaveDelve(ctx, pids[0]);
    const friend = world.addPlayer('mage', 'Friend');
    world.setPlayerLevel(8, friend);
    bandTogether(ctx, [pids[0], friend]);
    expect(enterDelve(ctx, friend, RELIQUARY, 'normal')).toBe(true);
    // Left alone down there, he comes back to this run.
    enterDelve(ctx, pids[0], RELIQUARY, 'normal');
    const begun = delveRunForPlayer(ctx, pids[0]);
    pass(world, 1);
    leaveDelve(ctx, friend);
    world.seat(friend).partyLeave();
    leaveDelve(ctx, pids[0]);
    enterDelve(ctx, pids[0], RELIQUARY, 'normal');
    expect(delveRunForPlayer(ctx, pids[0])).toBe(begun);
  });

  it('stays with two who mend their gear outside while a third comes from a run of his own, and leaves them again', () => {
    const { world, ctx, run, pids } = delveScene(RELIQUARY, { players: 2 });
    const third = world.addPlayer('mage', 'Third');
    world.setPlayerLevel(8, third);
    enterDelve(ctx, third, RELIQUARY, 'normal');
    for (const pid of pids) leaveDelve(ctx, pid);
    pass(world, 1);
    admitMembers(ctx, partyOf(ctx, pids[0]) ?? expect.unreachable(), [third]);
    world.seat(third).partyLeave();
    enterDelve(ctx, pids[0], RELIQUARY, 'normal');
    expect(delveRunForPlayer(ctx, pids[0])).toBe(run);
  });

  it('pays the mate who waits outside, but no crowd that was called together meanwhile', () => {
    const { world, ctx, run, pids } = delveScene(RELIQUARY);
    const others = ['Anna', 'Bert', 'Cora'].map((name) => world.addPlayer('mage', name));
    const party = bandTogether(ctx, [pids[0], others[0]]);
    expect(membersOf(ctx, run)).toEqual([pids[0], others[0]]);
    admitMembers(ctx, party, others.slice(1));
    expect(membersOf(ctx, run)).toEqual(pids);
  });

  it('draws the same hardship for the same seed, and none on normal', () => {
    const rolls = Array.from({ length: 40 }, (_, seed) => rollDelveAffixes(delveDefs[LITANY], 'heroic', seed + 1));
    expect(rolls[3]).toEqual(rollDelveAffixes(delveDefs[LITANY], 'heroic', 4));
    expect(new Set(rolls.flat())).toEqual(new Set(['bad_air', 'high_water', 'belligerent_dead', 'lively_choir']));
    expect(rollDelveAffixes(delveDefs[LITANY], 'normal', 4)).toEqual([]);
  });
});

describe('a run', () => {
  it('opens the door with the second plate, says what still holds the passage, and takes only those inside along', () => {
    const { world, ctx, pids, run, stand, find, clear, unit } = delveScene(RELIQUARY, {
      players: 2,
      room: 'reliquary_sunken_ossuary',
    });
    const [ann, bob] = pids;
    leaveDelve(ctx, bob);
    clear();
    const door = find('delve_locked_door');
    expect(isBlocked(ctx.cfg.seed, door.pos.x + 10, door.pos.z, 0.5)).toBe(true);
    stand({ x: 0, z: 32 });
    world.tick();
    expect([ctx.entities.has(door.id), run.exitPortalOpen]).toEqual([true, false]);
    const passage = find('delve_module_exit');
    stand({ x: 0, z: 86 });
    world.seat(ann).delveInteract(passage.id);
    expect(eventsOf(world.tick(), 'error').map((event) => event.text)).toEqual([text.sealsHold]);
    stand({ x: 0, z: 40 });
    const lines = eventsOf(world.tick(), 'log').filter((event) => event.text === text.doorOpens);
    expect(lines.map((event) => event.pid)).toEqual([ann, bob]);
    expect(isBlocked(ctx.cfg.seed, door.pos.x + 10, door.pos.z, 0.5)).toBe(false);
    expect(run.exitPortalOpen).toBe(true);
    const outside = { ...unit(bob).pos };
    teleport(world, unit(ann), passage.pos);
    world.tick();
    expect([run.moduleIndex, enemiesLive(ctx, run)]).toEqual([1, true]);
    expect(unit(bob).pos).toEqual(outside);
  });

  it('pays the first clear of a day more than the next, and gives everybody what he left in the chest', () => {
    let now = Date.UTC(2026, 4, 1, 12);
    const world = testWorld({ config: { playerClass: undefined, lockoutNowMs: () => now } });
    const { ctx } = world;
    const pids = ['Ann', 'Bob'].map((name) => world.addPlayer('warrior', name));
    const [ann, bob] = pids;
    for (const pid of pids) world.setPlayerLevel(9, pid);
    bandTogether(ctx, pids);
    for (const record of ctx.players.values()) record.autoEquip = false;

    /** Ann's experience. Nobody touches a key of the lock: three tries run out, and the chest opens at its poorest. */
    const clearOnce = () => {
      for (const pid of pids) enterDelve(ctx, pid, RELIQUARY, 'normal');
      const run = delveRunForPlayer(ctx, ann) as DelveRun;
      jumpTo(ctx, run, 'reliquary_finale');
      for (const id of run.mobIds) handleDeath(ctx, ctx.entities.get(id) as Entity, null);
      world.tick();
      const chest = ctx.entities.get(run.rewardChestId ?? -1) as Entity;
      for (const pid of pids) teleport(world, ctx.entities.get(pid) as Entity, { x: chest.pos.x, z: chest.pos.z - 3 });
      for (const pid of [ann, ann, bob]) world.seat(pid).lockpickEngage(chest.id, 3);
      const events = pass(world, 30);
      expect(eventsOf(events, 'error')).toMatchObject([{ text: lockMessages.isTaken, pid: bob }]);
      expect(eventsOf(events, 'lockpickEnd')).toMatchObject([{ outcome: 'success', lootTier: 'low', pid: ann }]);
      expect(chest).toMatchObject({ templateId: 'delve_reward_chest', used: true });
      // Bob takes the stairs before Ann has emptied the chest.
      const stairs = ctx.entities.get(run.surfaceExitId ?? -1) as Entity;
      teleport(world, ctx.entities.get(bob) as Entity, { x: stairs.pos.x, z: stairs.pos.z - 3 });
      const [{ items }] = eventsOf(events, 'delveChestLoot');
      const before = countItem(ctx, ann, items[0].itemId);
      world.seat(bob).delveInteract(stairs.id);
      expect([run.partyKey, countItem(ctx, ann, items[0].itemId) - before]).toEqual([null, 1]);
      return eventsOf(events, 'xp').map(({ amount }) => amount);
    };
    expect(clearOnce()).toEqual([700, 700]);
    expect(clearOnce()).toEqual([420, 420]);
    now += 86_400_000;
    expect(clearOnce()).toEqual([700, 700]);
    expect(ctx.players.get(bob)).toMatchObject({ delveMarks: 9, delveDaily: { markClears: 1 } });
    expect(pids.map((pid) => ctx.entities.get(pid)?.pos.x)).not.toContainEqual(expect.closeTo(104_200, -3));
  });

  it('gives who leaves the world what he has left in a chest, though he walked out of the run before', () => {
    const { world, ctx, run, pids } = delveScene(RELIQUARY, { players: 2, room: 'reliquary_finale' });
    const [opener, other] = pids;
    const share = { lootOwnerId: opener, pendingLoot: [{ itemId: 'bone_fragments', count: 2 }] };
    run.objectState.set(-5, { kind: 'reward_chest', looted: true, ...share } as never);
    leaveDelve(ctx, opener);
    expect([delveRunForPlayer(ctx, opener), delveRunForPlayer(ctx, other)]).toEqual([null, run]);
    quitDelve(ctx, opener);
    expect(countItem(ctx, opener, 'bone_fragments')).toBe(2);
    expect(eventsOf(world.tick(), 'error')).toEqual([]);
  });

  it('forgives one death, and ends with the second', () => {
    const { world, ctx, run, unit, pids } = delveScene(RELIQUARY);
    const { autoCompanionId } = delveDefs[RELIQUARY];
    for (const isLast of [false, true]) {
      handleDeath(ctx, unit(), null);
      world.seat(pids[0]).releaseSpirit();
      expect([unit().dead, unit().ghost, run.partyKey === null]).toEqual([false, false, isLast]);
      if (!isLast) expect(run.companion?.companionId).toBe(autoCompanionId);
    }
    expect(eventsOf(world.tick(), 'delveFailed')).toHaveLength(1);
    expect(world.seat(pids[0]).delveRun).toBe(null);
  });

  it('is kept for who is soon back, and freed with all that it held', () => {
    const { world, ctx, pids, run, unit } = delveScene(LITANY, { cls: 'hunter' });
    const [pid] = pids;
    const before = ctx.entities.size - run.mobIds.length - run.objectIds.length - 1;
    const { modules } = run;
    leaveDelve(ctx, pid);
    pass(world, 100);
    enterDelve(ctx, pid, LITANY, 'normal');
    expect(delveRunForPlayer(ctx, pid)?.modules).toBe(modules);
    world.seat(pid).castAbility('frostjaw_trap');
    expect(ctx.groundAoEs).toHaveLength(1);
    leaveDelve(ctx, pid);
    pass(world, 302);
    expect([run.partyKey, ctx.entities.size, unit().pos.x < 1000]).toEqual([null, before, true]);
    expect(ctx.groundAoEs).toEqual([]);
  });
});

it.each(Object.keys(delveModules))('%s can be walked through without wading in deep water', (room) => {
  const delveId = room.startsWith('litany') ? LITANY : RELIQUARY;
  const { ctx, run } = delveScene(delveId, { room });
  for (const [id, { kind }] of run.objectState) if (kind === 'locked_door') dropDelveObject(ctx, run, id);
  const isFree = (x: number, z: number) => {
    const point = placeInRoom(run, { x, z });
    return blackwaterDepthIn(room, { x, z }) !== 'deep' && !isBlocked(ctx.cfg.seed, point.x, point.z, 0.5);
  };
  const layout = layoutOf(run) as DelveHallLayout;
  const start = delveModuleEntry(layout);
  const reached = new Set([`${start.x},${start.z}`]);
  for (const at of reached) {
    const [x, z] = at.split(',').map(Number);
    for (const [dx, dz] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ])
      if (Math.abs(x + dx) < 30 && isFree(x + dx, z + dz)) reached.add(`${x + dx},${z + dz}`);
  }
  const { interactableSlots } = delveModules[room];
  const isReached = ({ x, z }: Point) =>
    [...reached].some((at) => Math.hypot(Number(at.split(',')[0]) - x, Number(at.split(',')[1]) - z) < 4.5);
  const goals = [...interactableSlots, ...(isInLastRoom(run) ? [layout.dais] : [delveModulePassage(layout)])];
  expect(goals.filter((goal) => !isReached(goal))).toEqual([]);
});

it('hurts who stands in blackwater, the more the deeper, and spares islands and whoever jumps', () => {
  const { world, run, unit, stand } = delveScene(LITANY, { room: 'litany_ring' });
  run.companionFell = true;
  const lostAt = (x: number, z: number, jumping = false) => {
    stand({ x, z });
    unit().jumping = jumping;
    run.blackwaterTimer = 0.99;
    const { hp } = unit();
    for (const id of run.mobIds) world.ctx.dropEntity(id);
    world.tick();
    return hp - unit().hp;
  };
  const { maxHp } = unit();
  expect([lostAt(8, 44), lostAt(0, 26), lostAt(0, 40), lostAt(22, 40)]).toEqual([
    Math.round(maxHp * 0.1),
    Math.round(maxHp * 0.05 * 0.35),
    0,
    0,
  ]);
});

it('calls three waves out of the baptistry, and opens it once the sacs are gone', () => {
  const { world, run, find, clear, stand, pids, ctx, unit } = delveScene(LITANY, { room: 'litany_baptistry' });
  const waves = Array.from({ length: 3 }, () => {
    const count = run.mobIds.filter((id) => !ctx.entities.get(id)?.dead).length;
    clear();
    world.tick();
    return count;
  });
  expect([waves, run.litanyBaptistry?.eggSacIds.length, run.exitPortalOpen]).toEqual([[3, 3, 3], 4, false]);
  stand({ x: 0, z: 67 });
  world.seat(pids[0]).delveInteract(find('delve_module_exit').id);
  expect(eventsOf(world.tick(), 'error').map((event) => event.text)).toEqual([text.sacsHold]);
  for (const id of run.litanyBaptistry?.eggSacIds ?? []) handleDeath(ctx, ctx.entities.get(id) as Entity, unit());
  expect(run.mobIds.filter((id) => !ctx.entities.get(id)?.dead)).toHaveLength(8);
  clear();
  world.tick();
  expect(run.exitPortalOpen).toBe(true);
});

it('takes Nhalia’s marks away with her', () => {
  const { world, find, run, unit } = delveScene(LITANY, { room: delveDefs[LITANY].finaleModuleId });
  const boss = find('sister_nhalia_drowned_canticle');
  dealDamage(world.ctx, unit(), boss, 1, { school: 'physical' });
  for (let ticks = 0; ticks < 200 && !run.nhaliaBoss?.marks.length; ticks++) world.tick();
  const [{ x, z }] = run.nhaliaBoss?.marks ?? [];
  handleDeath(world.ctx, boss, null);
  expect(world.tick()).toContainEqual(expect.objectContaining({ type: 'spellfxAt', fx: 'end', x, z }));
});

describe('the rite', () => {
  it.each([
    ['gentle', 0, 'low'],
    ['gentle', 2, 'low'],
    ['steady', 0, 'medium'],
    ['steady', 1, 'low'],
    ['solemn', 0, 'premium'],
    ['solemn', 1, 'low'],
  ])('%s with %i mistakes opens the reliquary at %s', (intensity, mistakes, tier) => {
    const { world, run, find, clear, stand, pids, unit, ctx } = delveScene(LITANY, { room: 'litany_apse' });
    const seat = world.seat(pids[0]);
    clear();
    world.tick();
    stand({ x: 0, z: 66 });
    seat.delveInteract(find('delve_drowned_reliquary').id);
    expect(eventsOf(world.tick(), 'delveRiteChoosePrompt')).toHaveLength(1);
    expect(seat.delveRiteChoose('reckless')).toBe(false);
    expect(seat.delveRiteChoose(intensity)).toBe(true);
    const touch = (kind: string) => {
      const shrine = find(`delve_${kind}`);
      teleport(world, unit(), shrine.pos);
      seat.delveInteract(shrine.id);
    };
    let wrongs = mistakes;
    while (seat.delveRun?.rite?.phase !== 'open') {
      const pulses = eventsOf(
        pass(world, 60, () => seat.delveRun?.rite?.phase === 'input'),
        'delveRitePulse',
      );
      const sequence = pulses.slice(-(seat.delveRun?.rite?.total ?? 0)).map(({ shrineKind }) => shrineKind);
      for (const kind of sequence) {
        if (wrongs-- > 0) {
          touch(RITE_SHRINE_KINDS.find((other) => other !== kind) ?? '');
          break;
        }
        touch(kind);
      }
    }
    const [loot] = eventsOf(world.tick(), 'delveChestLoot');
    expect([loot.lootTier, run.completed, ctx.players.get(pids[0])?.delveMarks]).toEqual([
      tier,
      true,
      6 + { low: 0, medium: 2, premium: 4 }[tier as LootTier],
    ]);
    expect(ctx.players.get(pids[0])?.deedsEarned.has('dgn_rite_faultless')).toBe(mistakes === 0);
  });
});

describe('the keeper', () => {
  it('sells for marks, and raises the companion', () => {
    const world = testWorld({ config: { playerClass: undefined } });
    const { ctx } = world;
    const pid = world.addPlayer('warrior', 'Hero');
    const record = ctx.players.get(pid) as PlayerRecord;
    const told = (done: boolean) => done || eventsOf(world.tick(), 'error')[0]?.text;
    const buy = (itemId: string) => told(delveBuyShopItem(ctx, pid, RELIQUARY, itemId));
    const raise = () => told(companionUpgrade(ctx, pid, 'companion_tessa'));
    expect(buy('reliquary_legs')).toBe('Too far away.');
    teleport(world, ctx.entities.get(pid) as Entity, { x: -5, z: -50 });
    expect(buy('litany_legs')).toBe('That item is not sold here.');
    expect(buy('deacon_reliquary_helm')).toBe(text.notUnlocked);
    expect(buy('reliquary_legs')).toBe('You need 10 Delve Marks to buy Vaultbound Legwraps.');
    record.delveClears.set(`${RELIQUARY}:heroic`, 1);
    record.delveMarks = 30;
    expect([buy('deacon_reliquary_helm'), record.delveMarks]).toEqual([true, 0]);
    record.delveMarks = 55;
    expect([raise(), record.delveMarks]).toEqual([text.upgradeCopper, 55]);
    record.copper = 2500;
    expect([raise(), raise(), raise()]).toEqual([true, true, text.companionComplete]);
    expect([record.delveMarks, record.copper, record.companionUpgrades.get('companion_tessa')]).toEqual([0, 0, 3]);
  });
});

it('revives her owner once at the third rank', () => {
  const { world, ctx, pids, run, unit } = delveScene(RELIQUARY);
  ctx.players.get(pids[0])?.companionUpgrades.set('companion_tessa', 3);
  handleDeath(ctx, unit(), null);
  const [{ amount }] = eventsOf(world.tick(), 'heal');
  expect([unit().dead, amount]).toEqual([false, Math.round(unit().maxHp / 2)]);
  handleDeath(ctx, unit(), null);
  world.tick();
  expect([unit().dead, run.companion]).toEqual([true, null]);
  expect(ctx.players.get(pids[0])?.deedsEarned.has('dgn_companion_rescue')).toBe(true);
});
