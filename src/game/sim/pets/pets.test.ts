import { describe, expect, it } from 'vitest';
import type { PlayerClass } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { applyAura } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import { dealDamage } from '../combat/damage';
import { aggroMob } from '../combat/engagement';
import { addItem, countItem } from '../items/bags';
import { corpseHarvestTags } from '../loot/corpses';
import { placeOnGround } from '../movement/ground';
import type { Entity } from '../world/entity';
import { addMob, eventsOf, run, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import { petOf } from './pets';
import { bringPetsAlong } from './savedPet';
import { summonPetEntity } from './summoning';
import { tamePet } from './taming';

const FOOD = 'baked_bread';
const sturdy = { hpBase: 5000, aggroRadius: 0 };

function withPet(playerClass: PlayerClass, templateId: string, level = 10): { world: World; pet: Entity } {
  const world = testWorld({ playerClass, level });
  const { ctx, player } = world;
  if (playerClass === 'mage') world.applyTalents({ spec: 'frost', rows: {} });
  if (playerClass === 'hunter') tamePet(ctx, player, addMob(world, templateId, { x: 0, z: 5 }));
  else summonPetEntity(ctx, player, templateId);
  ctx.pendingMobRespawns.length = 0;
  world.tick();
  return { world, pet: petOf(ctx, player.id) as Entity };
}

const hunter = () => withPet('hunter', 'forest_wolf');
const errorsOf = (world: World) => eventsOf(world.tick(), 'error').map(({ text }) => text);
const slay = (world: World, unit: Entity) => dealDamage(world.ctx, null, unit, 1e6, { school: 'fire' });

function sendAt(world: World, target: Entity): void {
  world.targetEntity(target.id);
  world.petAttack();
}

describe('taming', () => {
  it('makes a companion of the hunter’s level that shares his strength, and the camp gets a new wolf', () => {
    const world = testWorld({ playerClass: 'hunter', level: 10 });
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 15 });
    world.castAbilityOn('tame_beast', wolf.id);
    run(world, 6.1);
    const pet = petOf(world.ctx, world.playerId);
    const wild = addMob(world, 'forest_wolf', { x: 200, z: 0 }, 10);
    expect(pet).toMatchObject({ name: wolf.name, level: 10, hostile: false, petAutoTaunt: false });
    expect(pet?.hp).toBe(wild.maxHp + Math.round(0.3 * world.player.maxHp));
    expect(pet?.attackPower).toBe(Math.round(0.25 * world.player.rangedPower));
    expect(world.entities.has(wolf.id)).toBe(false);
    run(world, 61);
    expect([...world.entities.values()].filter((unit) => unit.hostile && unit.spawnPos.z === 15)).toHaveLength(1);
  });

  it('is learnt at once by who leads a pack, and his main button has somebody to command', () => {
    const world = testWorld({ playerClass: 'hunter', level: 5 });
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 15 }, 5);
    world.castAbilityOn('tame_beast', wolf.id);
    expect(world.player.castingAbility).toBeNull();
    world.applyTalents({ spec: 'beast_mastery', rows: {} });
    world.castAbilityOn('tame_beast', wolf.id);
    run(world, 6.1);
    const foe = addMob(world, 'wild_boar', { x: 0, z: 12 }, 5);
    world.castAbilityOn('pack_command', foe.id);
    run(world, 3);
    expect(foe.hp).toBeLessThan(foe.maxHp);
  });

  it('gives two hunters at one wolf one pet, which the other can’t tame away', () => {
    const world = testWorld({ playerClass: 'hunter', level: 10 });
    const rival = world.seat(world.addPlayer('hunter', 'Rival'));
    world.setPlayerLevel(10, rival.playerId);
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 15 });
    for (const seat of [world, rival]) seat.castAbilityOn('tame_beast', wolf.id);
    run(world, 7);
    expect([world.player.summonedIds.length, rival.player.petId]).toEqual([1, null]);
    rival.castAbilityOn('tame_beast', world.player.petId as number);
    expect(errorsOf(world)).toEqual(['Invalid attack target.']);
  });

  it.each([
    ['Only beasts can be tamed.', 'vale_bandit', 5],
    ['That beast is too strong to tame.', 'old_greyjaw', 5],
    ['That beast is too high level for you to tame.', 'forest_wolf', 11],
    ['Your target is dead.', 'forest_wolf', 1],
    ['You already have a pet.', 'wild_boar', 2],
  ])('is refused before the cast begins: %s', (text, templateId, level) => {
    const { world, pet } = hunter();
    const beast = addMob(world, templateId, { x: 0, z: 19 }, level, { aggroRadius: 0 });
    slay(world, text.includes('dead') ? beast : pet);
    world.castAbilityOn('tame_beast', beast.id);
    expect([errorsOf(world), world.player.castingAbility]).toEqual([[text], null]);
  });
});

describe('in a fight', () => {
  it.each([
    ['passive', false, false],
    ['defensive', true, false],
    ['aggressive', true, true],
  ] as const)('a %s pet answers an attack: %s; starts one: %s', (mode, answers, pulls) => {
    const fights = (provoked: boolean) => {
      const { world } = hunter();
      world.setPetMode(mode);
      const bandit = addMob(world, 'vale_bandit', { x: 0, z: 15 }, 5, sturdy);
      if (provoked) aggroMob(world.ctx, bandit, world.player, false);
      run(world, 8);
      return bandit.hp < bandit.maxHp;
    };
    expect([fights(true), fights(false)]).toEqual([answers, pulls]);
  });

  it('its kill is its owner’s, and keeps him in combat meanwhile', () => {
    const { world } = hunter();
    const bandit = addMob(world, 'vale_bandit', { x: 0, z: 25 }, 7, { aggroRadius: 0 });
    world.setPetMode('passive');
    sendAt(world, bandit);
    run(world, 6);
    expect(world.player.inCombat).toBe(true);
    run(world, 60, () => bandit.dead);
    expect([bandit.dead, bandit.tappedById, world.record.counters.kills]).toEqual([true, world.playerId, 1]);
    expect(world.record.xp).toBeGreaterThan(0);
  });

  it('wakes the camp that it strays into, unless its owner hides', () => {
    const wakes = (stealthed: boolean) => {
      const { world, pet } = hunter();
      world.player.stealthed = stealthed;
      const bandit = addMob(world, 'vale_bandit', { x: 0, z: 32 }, 10);
      teleport(world, pet, { x: 0, z: 28 });
      run(world, 0.5);
      return bandit.aggroTargetId === pet.id;
    };
    expect([wakes(false), wakes(true)]).toEqual([true, false]);
  });

  it('a taunt ordered from afar lands on arrival, and a stunned pet’s timers stand still', () => {
    const { world, pet } = hunter();
    const bandit = addMob(world, 'vale_bandit', { x: 0, z: 20 }, 10, sturdy);
    dealDamage(world.ctx, world.player, bandit, 500, { school: 'fire' });
    world.targetEntity(bandit.id);
    world.petTaunt();
    run(world, 5, () => pet.petTauntTimer > 0);
    expect(bandit.aggroTargetId).toBe(pet.id);
    applyAura(world.ctx, pet, makeAura(bandit, 'test_stun', 'Stun', 'stun', 5, 0));
    run(world, 2);
    expect(pet.petTauntTimer).toBe(10);
  });

  it('a Gloomshade chains its prey to itself, but no boss', () => {
    const pulledTo = (boss: boolean) => {
      const { world, pet } = withPet('warlock', 'gloomshade');
      const bandit = addMob(world, 'vale_bandit', { x: 2, z: 16 }, 10, { ...sturdy, boss });
      world.targetEntity(bandit.id);
      world.petSpecial();
      return distXZ(pet.pos, bandit.pos);
    };
    expect(pulledTo(false)).toBeCloseTo(2.8);
    expect(pulledTo(true)).toBe(15);
  });

  it('a water jet ticks three times, and ends with its auras when the elemental is stunned', () => {
    const { world, pet } = withPet('mage', 'water_elemental');
    const bandit = addMob(world, 'vale_bandit', { x: 0, z: 24 }, 10, { ...sturdy, moveSpeed: 1 });
    world.targetEntity(bandit.id);
    world.petWaterJet();
    const jets = eventsOf(run(world, 3.1), 'damage').filter(({ ability }) => ability === 'Water Jet');
    expect(jets.map(({ amount }) => amount)).toEqual([10, 10, 10]);
    world.setPetAutoWaterJet(true);
    run(world, 9, () => pet.channeling);
    expect(bandit.auras.map(({ id }) => id)).toEqual(['water_jet', 'water_jet_slow']);
    applyAura(world.ctx, pet, makeAura(bandit, 'test_stun', 'Stun', 'stun', 5, 0));
    world.tick();
    expect([pet.channeling, bandit.auras]).toEqual([false, []]);
  });

  it('takes its share of a beast master’s wounds', () => {
    const { world, pet } = withPet('hunter', 'forest_wolf', 20);
    world.applyTalents({ spec: 'beast_mastery', rows: {} });
    const bandit = addMob(world, 'vale_bandit', { x: 0, z: 3 });
    dealDamage(world.ctx, bandit, world.player, 100, { school: 'fire' });
    expect([world.player, pet].map(({ maxHp, hp }) => maxHp - hp)).toEqual([85, 15]);
  });
});

describe('care', () => {
  it('a pet is renamed and fed, lies dead until it is patched up, grows with its owner and is abandoned', () => {
    const { world, pet } = hunter();
    world.renamePet("  Old  O'Malley ");
    expect(pet.name).toBe("Old O'Malley");
    addItem(world.ctx, world.playerId, FOOD);
    const loaves = countItem(world.ctx, world.playerId, FOOD);
    pet.hp = 1;
    world.feedPet(FOOD);
    expect(eventsOf(run(world, 11), 'heal2').filter(({ hot }) => hot)).toHaveLength(10);
    expect(countItem(world.ctx, world.playerId, FOOD)).toBe(loaves - 1);

    slay(world, pet);
    run(world, 200);
    expect(world.harvestCorpse(pet.id, corpseHarvestTags(pet))).toBe(false);
    expect([pet.dead, world.entities.has(pet.id)]).toEqual([true, true]);
    world.castAbility('revive_pet');
    run(world, 4, () => !pet.dead);
    expect(pet.hp).toBe(Math.round(pet.maxHp * 0.35));
    world.setPlayerLevel(15);
    expect([pet.level, (pet.hp / pet.maxHp).toFixed(2)]).toEqual([15, '0.35']);
    world.abandonPet();
    expect([world.player.petId, world.entities.has(pet.id)]).toEqual([null, false]);
  });

  it('the demon heal gives two fifths of its health in five ticks', () => {
    const { world, pet } = withPet('warlock', 'gloomshade');
    pet.hp = 1;
    world.healPet();
    const ticks = eventsOf(run(world, 6), 'heal2').map(({ amount }) => amount);
    expect(ticks).toEqual(Array(5).fill(Math.round(pet.maxHp * 0.08)));
  });

  it('a blessing for the group reaches the pet, if it is near', () => {
    const blessed = (distance: number) => {
      const { world, pet } = withPet('hunter', 'forest_wolf', 20);
      teleport(world, pet, { x: 0, z: distance });
      world.castAbility('trueshot_aura');
      return pet.auras.map(({ id }) => id);
    };
    expect([blessed(39), blessed(41)]).toEqual([['trueshot_aura'], []]);
  });

  it('a blessing of stamina comes and goes without a trace', () => {
    const { world, pet } = withPet('warlock', 'emberkin');
    const before = pet.maxHp;
    applyAura(world.ctx, pet, makeAura(world.player, 'test_blessing', 'Blessing', 'buff_sta_pct', 1, 10));
    expect(pet.hp).toBe(Math.round(before * 1.1));
    run(world, 2);
    expect([pet.hp, pet.maxHp]).toEqual([before, before]);
  });

  it.each<[string, (world: World, pet: Entity) => unknown]>([
    ['Pet name must be', (world) => world.renamePet('<b>Rex</b>')],
    ['Pet name must be', (world) => world.renamePet('-Rex')],
    ['Pet name must be', (world) => world.renamePet('R')],
    ['Your pet can only eat food.', (world) => world.feedPet('rusty_dagger')],
    ["You don't have that item.", (world) => world.feedPet(FOOD, { slotIndex: 40 })],
    ['Your pet is already at full health.', (world) => world.feedPet(FOOD)],
    ['Your pet needs a hostile target.', (world, pet) => sendAt(world, pet)],
    ['Only warlocks can channel demon healing.', (world) => world.healPet()],
    ['You have no living pet.', (world, pet) => [slay(world, pet), world.feedPet(FOOD)]],
    ['You have no living pet.', (world, pet) => [slay(world, pet), world.petAttack()]],
    ['You have no pet.', (world) => world.abandonPet(world.addPlayer('hunter', 'Thief'))],
    ['Only pet classes can command pets.', (world) => world.setPetMode('passive', world.addPlayer('rogue', 'Thief'))],
  ])('refuses, and costs nothing: %s', (text, attempt) => {
    const { world, pet } = hunter();
    addItem(world.ctx, world.playerId, FOOD);
    const state = () => JSON.stringify([world.record.inventory, pet.name, pet.petMode, world.player.petId]);
    const before = state();
    attempt(world, pet);
    expect(errorsOf(world)).toEqual([expect.stringContaining(text)]);
    expect(state()).toBe(before);
  });
});

describe('saved with its owner', () => {
  function rejoin(world: World, cls: PlayerClass, spoil: object = {}) {
    const [leaver] = world.ctx.players.keys();
    const saved = JSON.parse(JSON.stringify(world.saveCharacter(leaver)));
    world.removePlayer(leaver);
    expect([...world.entities.values()].filter(({ ownerId }) => ownerId !== null)).toEqual([]);
    const pid = world.addPlayer(cls, 'Tester');
    expect(world.loadCharacter(pid, { ...saved, ...spoil })).toBe(true);
    expect(world.seat(pid).player.level).toBe(10);
    return { pet: petOf(world.ctx, pid), lines: eventsOf(world.tick(), 'log').map(({ text }) => text) };
  }

  it.each([
    ['hunter', 'wild_boar', { petAutoTaunt: true }],
    ['warlock', 'emberkin', { petAutoSkill: false }],
    ['mage', 'water_elemental', { petAutoWaterJet: true }],
  ] as const)(
    'a %s’s %s keeps kind, name, stance, switches and health; a dead one stays dead',
    (cls, kind, switches) => {
      const { world, pet } = withPet(cls, kind);
      const kept = { templateId: kind, name: 'Biscuit', petMode: 'passive', hp: 37, maxHp: pet.maxHp, ...switches };
      Object.assign(pet, kept);
      const back = rejoin(world, cls).pet;
      expect(back).toMatchObject(kept);
      slay(world, back as Entity);
      expect(rejoin(world, cls).pet).toMatchObject({ name: 'Biscuit', dead: true, hp: 0 });
    },
  );

  it.each([
    ['hunter', 'forest_wolf', 17, 'Your pet'],
    ['hunter', 'forest_wolf', { templateId: 'constructor', name: '<i>' }, 'Your pet'],
    ['hunter', 'forest_wolf', { templateId: 'old_greyjaw', name: 'Rex' }, 'Rex'],
    ['hunter', 'forest_wolf', { templateId: 'emberkin', name: 'Rex' }, 'Rex'],
    ['warlock', 'emberkin', { templateId: 'pyre_colossus', name: 'Rex' }, 'Rex'],
    ['warlock', 'emberkin', { templateId: 'necromancy_gravewing', name: 'Rex' }, 'Rex'],
  ] as const)('a %s with a %s loses only the pet to the record %j', (cls, kind, record, named) => {
    const { world } = withPet(cls, kind);
    expect(rejoin(world, cls, { pet: record })).toEqual({
      pet: null,
      lines: [`${named} could not be restored and has been lost.`],
    });
  });

  it('waits outside a delve, where no other can be called, and comes back as it was', () => {
    const { world, pet } = withPet('warlock', 'emberkin');
    const { ctx, player } = world;
    const jumpTo = (x: number) => [placeOnGround(ctx, player, x, 0), bringPetsAlong(ctx, player)];
    pet.hp = 20;
    jumpTo(104_000);
    world.castAbility('summon_imp');
    expect([errorsOf(world), player.petId]).toEqual([['Pets are not allowed inside the delves.'], null]);
    expect(world.saveCharacter(player.id).pet?.templateId).toBe('emberkin');
    jumpTo(0);
    expect(petOf(ctx, player.id)).toMatchObject({ templateId: 'emberkin', hp: 20 });
    expect(eventsOf(world.tick(), 'log').at(-1)?.text).toMatch(/ returns to your side\.$/);

    dealDamage(ctx, null, petOf(ctx, player.id) ?? pet, 1e6, { school: 'fire' });
    jumpTo(104_000);
    jumpTo(0);
    const risen = petOf(ctx, player.id);
    expect([risen?.dead, risen?.hp]).toEqual([false, Math.round(0.35 * (risen?.maxHp ?? 0))]);
  });
});
