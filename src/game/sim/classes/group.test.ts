// What classes do for each other.
import { expect, it } from 'vitest';
import { applyAura } from '../auras/applyAura';
import { refreshKnownAbilities } from '../casting/known';
import { dealDamage } from '../combat/damage';
import { resolveMeleeHit } from '../combat/melee';
import { countItem } from '../items/bags';
import { summonPetEntity } from '../pets/summoning';
import { eventsOf, run, teleport } from '../world/testWorld';
import { Sparring } from './testSparring';

function join({ world }: Sparring, x = -5) {
  const friend = world.ctx.resolve(world.addPlayer('warrior', `Friend${-x}`))?.e ?? expect.unreachable();
  world.setPlayerLevel(20, friend.id);
  teleport(world, friend, { x, z: 0 });
  world.partyInvite(friend.id);
  world.partyAccept(friend.id);
  return friend;
}

function castOn({ world, player }: Sparring, abilityId: string, targetId: number) {
  player.gcdRemaining = 0;
  world.castAbilityOn(abilityId, targetId);
  return run(world, 10, () => player.castingAbility === null && player.chargeTargetId === null);
}

it("a paladin's aura and speed reach his friend, the aura a pet that he calls later, and it ends with the paladin", () => {
  const fight = new Sparring('paladin', { talents: ['pal_r5_radiant_stride'] });
  const friend = join(fight);
  for (const id of ['devotion_ward', 'solar_step']) fight.use(id);
  expect([fight.aura('devotion_ward', friend)?.value, fight.aura('solar_step', friend)?.value]).toEqual([0.05, 1.5]);
  const pet = summonPetEntity(fight.world.ctx, friend, 'forest_wolf') ?? expect.unreachable();
  expect(fight.aura('devotion_ward', pet)?.value).toBe(0.05);
  dealDamage(fight.world.ctx, null, fight.player, 1e6, { school: 'fire' });
  expect([friend, pet].map((unit) => fight.aura('devotion_ward', unit))).toEqual([undefined, undefined]);
});

it("a paladin's Requital Aura strengthens the swings of a friend, and no blow of his", () => {
  const fight = new Sparring('paladin');
  const { world, foe } = fight;
  const friend = join(fight);
  fight.use('retribution_aura');
  teleport(world, friend, { x: 1, z: 1 });
  const blow = (abilityId?: string) => {
    resolveMeleeHit(world.ctx, friend, foe, 0, null, { abilityId });
    return eventsOf(world.tick(), 'damage').filter(({ ability }) => ability === 'Requital Aura');
  };
  expect(blow('slam')).toEqual([]);
  expect(blow()).toMatchObject([{ sourceId: friend.id, amount: 22, school: 'holy' }]);
});

it('the dome of the Aegis shelters a friend for as long as it stands and he stays in it', () => {
  const fight = new Sparring('paladin', { spec: 'holy' });
  const { world, player } = fight;
  const [leaver, stayer] = [join(fight), join(fight, -8)];
  const sheltered = () => [leaver, stayer].map(({ auras }) => auras.some(({ kind }) => kind === 'shield_wall'));
  world.castAbility('aegis_first_dawn');
  run(world, 2);
  expect(sheltered()).toEqual([true, true]);
  expect(stayer.auras.find(({ kind }) => kind === 'shield_wall')?.remaining).toBeCloseTo(player.castRemaining);
  teleport(world, leaver, { x: -15, z: 0 });
  run(world, 0.1);
  expect(sheltered()).toEqual([false, true]);
  dealDamage(world.ctx, null, player, 1e6, { school: 'fire' });
  expect(sheltered()).toEqual([false, false]);
});

it('the Beacon gets a share of what heals another', () => {
  const fight = new Sparring('paladin', { spec: 'holy' });
  const [beacon, patient] = [join(fight), join(fight, -8)];
  beacon.hp = patient.hp = 1;
  castOn(fight, 'beacon_of_light', beacon.id);
  const [direct, mirrored] = eventsOf(castOn(fight, 'holy_light', patient.id), 'heal2');
  expect(mirrored).toMatchObject({ targetId: beacon.id, amount: Math.round(direct.amount * 0.4) });
});

it("a Doctrine priest's damage heals the one he shielded last", () => {
  const fight = new Sparring('priest', { spec: 'discipline' });
  const [first, last] = [join(fight), join(fight, -8)];
  first.hp = last.hp = 1;
  for (const friend of [first, last]) {
    fight.player.cooldowns.clear();
    castOn(fight, 'power_word_shield', friend.id);
  }
  const events = fight.use('smite');
  const amount = Math.round(eventsOf(events, 'damage')[0].amount * 0.3);
  expect(eventsOf(events, 'heal2')).toMatchObject([{ targetId: last.id, amount }]);
});

it("two shamans' Stonewards heal the same friend, each for its own", () => {
  const fight = new Sparring('shaman', { talents: ['sha_r8_stoneward'] });
  const { ctx } = fight.world;
  const [friend, second] = [join(fight), join(fight, -8)];
  castOn(fight, 'stoneward', friend.id);
  const ward = fight.aura('shaman_stoneward', friend) ?? expect.unreachable();
  applyAura(ctx, friend, { ...ward, sourceId: second.id });
  dealDamage(ctx, null, friend, friend.maxHp / 2, { school: 'fire' });
  expect(eventsOf(fight.world.tick(), 'heal2').map(({ sourceId }) => sourceId)).toEqual([second.id, fight.player.id]);
});

it.each([
  ['mage', 'arcane', 'temporal_reversal', 0.35],
  ['mage', 'arcane', 'collective_reversal', 0.3],
  ['paladin', 'holy', 'recall_the_fallen', 0.35],
  ['shaman', 'restoration', 'ancestor_return', 0.3],
] as const)('a %s raises the fallen', (cls, spec, abilityId, share) => {
  const fight = new Sparring(cls, { spec }).alone();
  fight.record.questsDone.add('q_rite_of_redemption');
  refreshKnownAbilities(fight.world.ctx, fight.record, false);
  const friend = join(fight);
  dealDamage(fight.world.ctx, null, friend, 1e6, { school: 'fire' });
  castOn(fight, abilityId, friend.id);
  expect(friend.dead).toBe(false);
  expect(friend.hp / friend.maxHp).toBeCloseTo(share, 1);
});

it('a prayer over the dead ends when the body has gone', () => {
  const fight = new Sparring('paladin', { spec: 'holy' }).alone();
  const { world, player, record } = fight;
  record.questsDone.add('q_rite_of_redemption');
  refreshKnownAbilities(world.ctx, record, false);
  const friend = join(fight);
  dealDamage(world.ctx, null, friend, 1e6, { school: 'fire' });
  world.castAbilityOn('recall_the_fallen', friend.id);
  run(world, 2);
  expect(player.castingAbility).toBe('recall_the_fallen');
  teleport(world, friend, { x: -40, z: 0 });
  expect(eventsOf(world.tick(), 'error')).toMatchObject([{ text: 'Out of range.' }]);
  expect(player.castingAbility).toBeNull();
});

it('a soulwell serves who joins its warlock after it was placed, and no stranger', () => {
  const fight = new Sparring('warlock').alone();
  const { world } = fight;
  fight.use('soulwell');
  const well = [...world.entities.values()].find(({ soulwell }) => soulwell) ?? expect.unreachable();
  const pids = [join(fight, 0).id, world.addPlayer('rogue', 'Stranger')];
  for (const pid of pids) world.pickUpObject(well.id, pid);
  expect(pids.map((pid) => countItem(world.ctx, pid, 'soul_stone'))).toEqual([3, 0]);
});

it('Intervene runs to a friend and shields him', () => {
  const fight = new Sparring('warrior', { talents: ['war_row_double_charge'] });
  const friend = join(fight, -20);
  castOn(fight, 'intervene', friend.id);
  expect([fight.player.pos.x < -17, fight.aura('intervene', friend)?.value]).toEqual([true, 60]);
});

it('a second burst of haste finds the group sated', () => {
  const fight = new Sparring('shaman');
  const friend = join(fight);
  fight.use('bloodlust');
  expect(fight.aura('bloodlust_spell', friend)?.value).toBe(1.3);
  run(fight.world, 16);
  fight.use('bloodlust');
  expect(fight.aura('bloodlust', friend)).toBeUndefined();
});

it('Emboldening Roar heartens a stranger who fights beside the group', () => {
  const fight = new Sparring('warrior', { spec: 'fury' });
  const stranger = fight.world.ctx.resolve(fight.world.addPlayer('rogue', 'Stranger'))?.e ?? expect.unreachable();
  teleport(fight.world, stranger, { x: -5, z: 0 });
  fight.use('emboldening_roar');
  expect([fight.player, stranger].map((unit) => fight.aura('emboldening_roar', unit)?.charges)).toEqual([3, 1]);
});
