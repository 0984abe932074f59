import { describe, expect, test, vi } from 'vitest';
import { bagCapacity } from '../../content/items/stacks';
import { groupScene } from '../groups/testGroup';
import { countItem } from '../items/bags';
import type { GameWorld } from '../world/gameWorld';
import { run, teleport } from '../world/testWorld';

const BLADE = 'redbrook_blade';
const LINK = `[[i:${BLADE}]]`;
const JUNK = 'rusty_dagger';

/** Ann, Bob and Cai are a party; Dee is a stranger. */
function scene() {
  const group = groupScene(4, 3);
  const { world, seats } = group;
  const [ann, bob, cai, dee] = seats;
  const loot = (itemIds = [BLADE], copper = 0) => {
    const corpse = group.slay(ann.playerId, itemIds, copper);
    world.tick();
    ann.lootCorpse(corpse.id);
    return corpse;
  };
  const held = (itemId = BLADE) => seats.map(({ playerId }) => countItem(world.ctx, playerId, itemId));
  const fillBags = ({ playerId }: GameWorld) => {
    const { inventory, bags } = world.ctx.players.get(playerId) ?? expect.unreachable();
    while (inventory.length < bagCapacity(bags)) inventory.push({ itemId: 'training_mace', count: 1 });
  };
  return { ...group, ann, bob, cai, dee, loot, held, fillBags };
}

describe('need and greed', () => {
  test('any need beats any greed, once, and even into full bags', () => {
    const { world, ann, bob, cai, dee, loot, held, hear, fillBags } = scene();
    loot();
    fillBags(bob);
    vi.spyOn(world.ctx.rng, 'int').mockReturnValueOnce(99).mockReturnValueOnce(12);
    dee.submitLootRoll(1, 'need');
    ann.submitLootRoll(1, 'greed');
    ann.submitLootRoll(1, 'need');
    bob.submitLootRoll(1, 'need');
    expect([ann, cai, dee].map((seat) => [seat.activeLootRolls().length, seat.lootRollGroupStatus().length])).toEqual([
      [0, 1],
      [1, 1],
      [0, 0],
    ]);
    cai.submitLootRoll(1, 'pass');
    const heard = hear(70);
    expect(heard(cai)).toEqual([`Rolling for ${LINK}.`, `Need Roll - 12 for ${LINK} by Bob`, `Bob wins ${LINK} (12)`]);
    expect([heard(dee), held()]).toEqual([[], [0, 1, 0, 0]]);
  });

  test('what nobody wants outlasts the corpse’s time, and is then for anybody', () => {
    const { world, ann, dee, loot, held, hear } = scene();
    const corpse = loot();
    expect(hear(61)(ann).at(-1)).toBe(`Everyone passed on ${LINK}.`);
    run(world, 55);
    dee.lootCorpse(corpse.id);
    expect([held(), world.ctx.pendingLootRolls.size]).toEqual([[0, 0, 0, 1], 0]);
  });

  test('who leaves the party leaves its rolls, but can’t loot his way round them', () => {
    const { world, ann, bob, cai, loot, held, slay } = scene();
    const later = slay(ann.playerId, [BLADE]);
    loot();
    ann.submitLootRoll(1, 'need');
    bob.submitLootRoll(1, 'greed');
    cai.submitLootRoll(1, 'pass');
    loot();
    ann.submitLootRoll(2, 'need');
    bob.submitLootRoll(2, 'greed');
    ann.partyLeave();
    cai.submitLootRoll(2, 'pass');
    expect(held()).toEqual([1, 1, 0, 0]);
    ann.lootCorpse(later.id);
    expect(world.ctx.pendingLootRolls.get(3)?.candidates).toHaveLength(3);
  });

  test('who is thrown out of the party keeps his part in them', () => {
    const { ann, bob, cai, loot, held } = scene();
    loot();
    bob.submitLootRoll(1, 'need');
    for (const { playerId } of [bob, cai]) ann.partyKick(playerId);
    ann.submitLootRoll(1, 'greed');
    cai.submitLootRoll(1, 'pass');
    expect(held()).toEqual([0, 1, 0, 0]);
  });

  test('the last of a party keeps his roll', () => {
    const { ann, bob, cai, loot, held } = scene();
    loot();
    for (const seat of [ann, cai]) seat.partyLeave();
    bob.submitLootRoll(1, 'greed');
    expect(held()).toEqual([0, 1, 0, 0]);
  });
});

describe('the master looter', () => {
  function mastered() {
    const group = scene();
    group.ann.setLootMethod(true, group.bob.playerId, 'uncommon');
    const corpse = group.loot();
    const asked = () => group.seats.map((seat) => seat.activeLootRolls().length);
    return { ...group, corpse, asked };
  }

  test('alone gives it, and only to a candidate', () => {
    const { ann, bob, cai, dee, held, hear, asked } = mastered();
    ann.assignMasterLoot(1, [ann.playerId]);
    bob.assignMasterLoot(1, [dee.playerId]);
    cai.submitLootRoll(1, 'need');
    expect([asked(), bob.activeMasterLootRolls().length]).toEqual([[0, 0, 0, 0], 1]);
    for (const _ of 'twice') bob.assignMasterLoot(1, [cai.playerId, cai.playerId]);
    expect([hear()(ann), held()]).toEqual([[`Bob assigned ${LINK} to Cai.`], [0, 0, 1, 0]]);
  });

  test('who has given it keeps its creature from coming back no longer', () => {
    const { world, bob, pids, corpse } = mastered();
    bob.assignMasterLoot(1, [pids[2]]);
    for (const pid of pids) teleport(world, world.seat(pid).player, { x: 200, z: 200 });
    run(world, 101);
    expect(corpse.dead).toBe(false);
  });

  type Scene = ReturnType<typeof mastered>;
  test.each<[string, (scene: Scene) => unknown, number[]]>([
    ['names two', ({ bob, pids }) => bob.assignMasterLoot(1, [pids[0], pids[2]]), [1, 0, 1, 0]],
    ['dawdles', ({ world }) => run(world, 301), [1, 1, 1, 0]],
    ['goes', ({ world, bob }) => world.preparePlayerLeave(bob.playerId), [1, 0, 1, 0]],
  ])('%s, and it is rolled for', (_, act, candidates) => {
    const group = mastered();
    act(group);
    expect([group.asked(), group.corpse.corpseTimer > 60]).toEqual([candidates, true]);
  });

  test.each([
    ['a kill that he shared', () => {}],
    [
      'one before which he threw them out',
      ({ ann, bob, cai }: ReturnType<typeof scene>) => {
        for (const { playerId } of [bob, cai]) ann.partyKick(playerId);
      },
    ],
    [
      'one before which he left those who fought on',
      ({ world, ann, bob, cai }: ReturnType<typeof scene>) => {
        const wolf = [...world.entities.values()].at(-1);
        for (const { playerId } of [bob, cai]) wolf?.threat.set(playerId, 1);
        ann.partyLeave();
      },
    ],
  ])('of a party that was founded after it has no say in %s', (_, beforeLastBlow) => {
    const group = scene();
    const { world, ann, dee, slay } = group;
    const corpse = slay(ann.playerId, [BLADE], 0, () => beforeLastBlow(group));
    ann.partyLeave();
    ann.partyInvite(dee.playerId);
    dee.partyAccept();
    ann.setLootMethod(true, 0, 'uncommon');
    ann.lootCorpse(corpse.id);
    expect([ann.activeMasterLootRolls(), dee.lootRollGroupStatus()]).toEqual([[], []]);
    expect(world.ctx.pendingLootRolls.get(1)?.candidates).toHaveLength(3);
  });

  test('has a threshold among three', () => {
    const { ann } = scene();
    expect(ann.setLootMethod(true, 0, 'poor' as 'rare')).toBe(false);
  });
});

test('lesser things go round, past who has no room; quest items stay with the looter', () => {
  const { bob, loot, held, fillBags } = scene();
  loot([JUNK, JUNK]);
  expect(held(JUNK)).toEqual([1, 1, 0, 0]);
  fillBags(bob);
  loot([JUNK, JUNK, JUNK, 'boar_hide', 'boar_hide']);
  expect([held(JUNK), held('boar_hide')]).toEqual([
    [2, 1, 2, 0],
    [2, 0, 0, 0],
  ]);
});

test('a kill is shared by those who were there, wherever they have gone since', () => {
  const { world, seats, ann, bob, cai, slay } = scene();
  teleport(world, cai.player, { x: 200, z: 0 });
  const corpse = slay(ann.playerId, [], 10);
  teleport(world, cai.player, { x: 0, z: 0 });
  teleport(world, bob.player, { x: 200, z: 0 });
  cai.lootCorpse(corpse.id);
  expect(seats.map(({ copper, xp }) => [copper, xp > 0])).toEqual([
    [5, true],
    [5, true],
    [0, false],
    [0, false],
  ]);
});

test('a stranger at a corpse that has become free takes for himself', () => {
  const { ann, dee, slay, held } = scene();
  const corpse = Object.assign(slay(ann.playerId, [BLADE], 10), { lootFfaTimer: 0 });
  dee.lootCorpse(corpse.id);
  expect([held(), dee.copper]).toEqual([[0, 0, 0, 1], 10]);
});
