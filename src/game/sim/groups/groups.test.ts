import { describe, expect, test } from 'vitest';
import { findAura } from '../auras/find';
import { dealDamage } from '../combat/damage';
import { revivePlayer } from '../combat/spirit';
import { addMob, run, teleport } from '../world/testWorld';
import { formDungeonFinderGroup } from './membership';
import { partyOf } from './party';
import { groupScene } from './testGroup';
import { bandTogether } from './testParty';

describe('invitations', () => {
  test('one makes a party, and each is told his part', () => {
    const { seats, pids, hear } = groupScene(3, 0);
    const [ann, bob, cai] = seats;
    ann.chat('/invite bob');
    cai.partyInvite(bob.playerId);
    expect(bob.partyInvitation?.fromName).toBe('Ann');
    bob.partyAccept();
    bob.partyInvite(cai.playerId);
    bob.chat('/p');
    const heard = hear();
    expect(heard(ann)).toEqual(['You have invited Bob to your party.', 'Bob joins the party.']);
    expect(heard(cai)).toEqual(['Bob already has a pending invitation.']);
    expect(heard(bob)).toEqual([
      'Bob joins the party.',
      'Loot Settings: Group Loot.',
      'Only the party leader may invite.',
      'Party (2/5): Ann (Lvl 1 Warrior, 100%) [leader], Bob (Lvl 1 Warrior, 100%).',
    ]);
    expect(bob.partyInfo).toMatchObject({ leader: pids[0], members: [{ name: 'Ann' }, { name: 'Bob' }] });
  });

  test('one lapses in silence, and the last place goes to who accepts first', () => {
    const { world, seats, hear } = groupScene(6, 4);
    const [ann, , , , eli, fay] = seats;
    ann.partyInvite(eli.playerId);
    world.tick();
    expect(hear(31)(ann)).toEqual([]);
    eli.partyAccept();
    for (const late of [eli, fay]) ann.partyInvite(late.playerId);
    for (const late of [fay, eli]) late.partyAccept();
    expect(hear()(eli)).toEqual(['The invitation has expired.', 'That party is full.']);
    expect(eli.partyInvitation).toBeNull();
  });
});

test('the lead and the master loot pass to the eldest member, and the last two part', () => {
  const { world, seats, hear } = groupScene(3);
  const [ann, bob, cai] = seats;
  ann.setLootMethod(true, 999, 'rare');
  bob.partyKick(cai.playerId);
  world.removePlayer(ann.playerId);
  bob.partyKick(cai.playerId);
  expect(hear()(bob)).toEqual([
    'Loot method set to Master Loot. Master Looter: Ann.',
    'You are not the party leader.',
    'Ann has left the party.',
    'Bob is now the party leader.',
    'Master Looter is now Bob.',
    'Cai has been removed from the party.',
    'Your party has disbanded.',
  ]);
  expect([world.ctx.party.parties.size, world.ctx.party.partyByPid.size]).toEqual([0, 0]);
});

test('a raid has two groups of five, and only a small one becomes a party again', () => {
  const { world, seats, pids, hear } = groupScene(7, 5);
  const [ann, , , , , fay, gus] = seats;
  const groups = () => ann.partyInfo?.members.map(({ group }) => group);
  ann.convertPartyToRaid();
  for (const late of [fay, gus]) {
    ann.partyInvite(late.playerId);
    late.partyAccept();
  }
  world.tick();
  ann.moveRaidMember(fay.playerId, 1);
  ann.moveRaidMember(pids[1], 3 as 1);
  ann.moveRaidMember(pids[1], 2);
  ann.convertRaidToParty();
  expect(hear()(ann)).toEqual([
    'Raid group 1 is full.',
    'That is not a valid request.',
    'Bob has been moved to raid group 2.',
    'A raid with more than five members cannot convert back to a party.',
  ]);
  expect(groups()).toEqual([1, 2, 1, 1, 1, 2, 2]);
  for (const pid of pids.slice(2, 4)) ann.partyKick(pid);
  ann.convertRaidToParty();
  expect(groups()).toEqual([1, 1, 1, 1, 1]);
});

test('units merge into the first party among them, or not at all', () => {
  const { world, pids } = groupScene(7, 0);
  const { ctx } = world;
  const unitOf = (members: number[]) => ({ partyId: bandTogether(ctx, members).id, leaderPid: members[0], members });
  const units = [
    { partyId: null, leaderPid: pids[0], members: [pids[0]] },
    unitOf(pids.slice(1, 3)),
    unitOf(pids.slice(3)),
  ];
  const before = structuredClone(ctx.party);
  expect(formDungeonFinderGroup(ctx, units, { raid: false })).toBeNull();
  expect(formDungeonFinderGroup(ctx, [units[0], units[0]], { raid: true })).toBeNull();
  expect(
    formDungeonFinderGroup(ctx, [units[0], { ...units[2], members: pids.slice(3, 5) }], { raid: true }),
  ).toBeNull();
  expect(ctx.party).toEqual(before);

  const raid = formDungeonFinderGroup(ctx, units, { raid: true });
  expect(raid).toMatchObject({ id: units[1].partyId, leader: pids[1], raid: true });
  expect([ctx.party.parties.size, pids.every((pid) => partyOf(ctx, pid) === raid)]).toEqual([1, true]);
});

test('a ready check ends with the last answer, or after half a minute', () => {
  const { seats, hear } = groupScene(3);
  const [ann, bob, cai] = seats;
  ann.chat('/ready');
  bob.answerReadyCheck(false);
  bob.answerReadyCheck(true);
  expect([bob.readyQuestion, cai.readyQuestion?.fromName, hear(29)(cai)]).toEqual([null, 'Ann', []]);
  expect(hear(1.1)(cai)).toEqual([
    'Ready check: 1 ready, 1 not ready, 1 no response.',
    'Bob is not ready.',
    'Cai did not respond to the ready check.',
  ]);
  ann.startReadyCheck();
  bob.answerReadyCheck(true);
  cai.partyLeave();
  expect(hear()(ann).at(-1)).toBe('Ready check: 2 ready, 0 not ready, 0 no response.');
});

test('a marker is on one living enemy, and for one party', () => {
  const { world, seats, pids } = groupScene(4, 2);
  const [ann, bob, cai] = seats;
  bandTogether(world.ctx, pids.slice(2));
  const [one, other] = [30, 40].map((z) => addMob(world, 'forest_wolf', { x: 0, z }));
  const seenBy = (seat: typeof ann) => [one.id, other.id, ann.playerId].map((id) => seat.markerFor(id));
  bob.setMarker(one.id, 0);
  bob.setMarker(one.id, 7);
  ann.setMarker(other.id, 7);
  cai.setMarker(one.id, 2);
  for (const marker of [8, -1, 0.5]) ann.setMarker(one.id, marker);
  ann.setMarker(ann.playerId, 1);
  expect([seenBy(bob), seenBy(cai)]).toEqual([
    [null, 7, null],
    [2, null, null],
  ]);
  dealDamage(world.ctx, null, other, 1e6, { school: 'fire' });
  expect(ann.partyInfo?.markers.filter((id) => id !== null)).toEqual([]);
});

test("a paladin's aura comes and goes with membership", () => {
  const { world, seats } = groupScene(3, 2, { cls: 'paladin' });
  const [ann, bob, cai] = seats;
  const warded = () => seats.map(({ player }) => !!findAura(player, 'devotion_ward'));
  world.setPlayerLevel(20, bob.playerId);
  bob.castAbility('devotion_ward');
  world.tick();
  ann.cancelAura('devotion_ward');
  expect(warded()).toEqual([true, true, false]);
  ann.partyInvite(cai.playerId);
  cai.partyAccept();
  ann.partyLeave();
  expect(warded()).toEqual([false, true, true]);
  dealDamage(world.ctx, null, cai.player, 1e6, { school: 'fire' });
  revivePlayer(world.ctx, cai.player, cai.player.pos, 1, 'none');
  expect(warded()).toEqual([false, true, true]);
  bob.partyLeave();
  expect(warded()).toEqual([false, true, false]);
  bob.cancelAura('devotion_ward');
  expect(warded()).toEqual([false, false, false]);
});

test("the party's difficulty is its leader's to choose", () => {
  const { seats, hear } = groupScene(2);
  const [ann, bob] = seats;
  ann.setDungeonDifficulty('heroic');
  bob.chat('/dungeon normal');
  expect([hear()(bob), bob.dungeonDifficulty()]).toEqual([['You are not the party leader.'], 'heroic']);
  bob.partyLeave();
  expect(bob.dungeonDifficulty()).toBe('normal');
});

test("a member's row shows his attacker, his fresh wounds, his shield and the heal on its way", () => {
  const { world, seats } = groupScene(3, 2, { cls: 'priest' });
  const [ann, bob, stranger] = seats;
  for (const { playerId } of seats) world.setPlayerLevel(20, playerId);
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 15 }, 20);
  dealDamage(world.ctx, bob.player, wolf, 1, { school: 'fire' });
  dealDamage(world.ctx, wolf, bob.player, bob.player.maxHp / 2, { school: 'fire' });
  ann.castAbilityOn('power_word_shield', bob.playerId);
  stranger.castAbilityOn('lesser_heal', bob.playerId);
  run(world, 0.5);
  const [own, row] = ann.partyInfo?.members ?? [];
  expect(own).toMatchObject({ hasAggro: 0, absorb: 0, incomingHeal: 0, rewind: { pct: 0 } });
  expect(row).toMatchObject({ hasAggro: 1, inCombat: 1, rewind: { pct: 15 } });
  expect(row.auras).toContainEqual(expect.objectContaining({ id: 'power_word_shield', remaining: 30, neg: false }));
  expect(Math.min(row.absorb, row.incomingHeal)).toBeGreaterThan(20);
});

test('a quest passes among members, and a kill counts for all who have it', () => {
  const { world, seats, slay } = groupScene(3, 2);
  const [ann, bob, stranger] = seats;
  world.ctx.players.get(ann.playerId)?.questLog.set('q_wolves', { questId: 'q_wolves', counts: [0], state: 'active' });
  for (const seat of [bob, stranger]) seat.acceptLinkedQuest('q_wolves', ann.playerId);
  slay(ann.playerId, []);
  expect(seats.map(({ questLog }) => questLog.get('q_wolves')?.counts)).toEqual([[1], [1], undefined]);
});

describe('talk', () => {
  test('/assist reaches the group anywhere, and others only in sight', () => {
    const { world, seats, hear } = groupScene(3, 2);
    const [ann, bob, cai] = seats;
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 30 });
    for (const far of [bob, cai]) {
      far.targetEntity(wolf.id);
      teleport(world, far.player, { x: 0, z: 140 });
    }
    ann.chat('/assist Cai');
    expect([hear()(ann).length, ann.player.targetId]).toEqual([1, null]);
    ann.chat('/assist Bob');
    expect(ann.player.targetId).toBe(wolf.id);
  });

  test('/dnd holds the last twenty whispers until it ends', () => {
    const { seats, hear } = groupScene(2, 0);
    const [ann, bob] = seats;
    bob.chat('/dnd');
    for (let count = 1; count <= 22; count++) {
      ann.chat(`/w Bob ${count}`);
      expect(hear(0.5)(bob).join()).not.toContain('whispers');
    }
    bob.chat('/dnd');
    const lines = hear()(bob);
    expect([lines.length, lines[1], lines.at(-1)]).toEqual([21, 'Ann whispers: 3', 'Ann whispers: 22']);
  });
});
