import { expect, it } from 'vitest';
import { applyAura } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import { dealDamage } from '../combat/damage';
import { spawnDevBot } from '../dev/spawns';
import { petOf } from '../pets/pets';
import { bringPetsAlong, persistedPetOf } from '../pets/savedPet';
import { tamePet } from '../pets/taming';
import type { Entity } from './entity';
import { addMob, run, testWorld } from './testWorld';

/** Reading this field fails so many times. */
function spoil(unit: Entity, field: 'combatTimer' | 'detonateTimer', times = 1): void {
  let value = unit[field];
  Object.defineProperty(unit, field, {
    get() {
      if (times-- > 0) throw new Error('spoilt');
      return value;
    },
    set(next: number) {
      value = next;
    },
  });
}

function hunterWorld() {
  const heard: string[] = [];
  const onFault = (unit: Entity) => void heard.push(unit.name);
  const world = testWorld({ playerClass: 'hunter', level: 10, config: { onFault } });
  tamePet(world.ctx, world.player, addMob(world, 'wild_boar', { x: 0, z: 5 }));
  world.ctx.pendingMobRespawns.length = 0;
  return { world, heard, pet: petOf(world.ctx, world.playerId) as Entity };
}

it('sends a faulty wolf home out of everybody’s fight, and at the next fault the camp gets another', () => {
  const { world, heard, pet } = hunterWorld();
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 60 }, 5, { hpBase: 5000 });
  Object.assign(wolf.pos, { z: 8 });
  world.targetEntity(wolf.id);
  world.startAutoAttack();
  world.petAttack();
  run(world, 3);
  expect([wolf.inCombat, pet.aggroTargetId]).toEqual([true, wolf.id]);

  spoil(wolf, 'combatTimer');
  world.tick();
  expect(wolf).toMatchObject({ pos: { x: 0, z: 60 }, hp: wolf.maxHp, hostile: true, inCombat: false, aiState: 'idle' });
  expect([wolf.threat.size, world.player.targetId, pet.aggroTargetId]).toEqual([0, null, null]);

  spoil(wolf, 'combatTimer');
  world.tick();
  expect([heard, world.entities.has(wolf.id)]).toEqual([['Forest Wolf', 'Forest Wolf'], false]);
  run(world, 61);
  expect([...world.entities.values()].filter(({ templateId }) => templateId === 'forest_wolf')).toHaveLength(1);
});

it('leaves a corpse its loot, lets a summoned add and a bot go, and outlives one that can’t begin anew', () => {
  const { world } = hunterWorld();
  const { ctx, player } = world;
  const [corpse, add, hopeless] = [20, 40, 60].map((x) => addMob(world, 'forest_wolf', { x, z: 20 }));
  dealDamage(ctx, player, corpse, 1e6, { school: 'fire' });
  const loot = { copper: 5, items: [] };
  Object.assign(corpse, { loot, lootable: true });
  spoil(corpse, 'detonateTimer');
  add.summonedAdd = true;
  spoil(add, 'combatTimer');
  applyAura(ctx, hopeless, makeAura(player, 'serpent_sting', 'Sting', 'dot', 10, 1, 'nature'));
  Object.defineProperty(hopeless.auras[0], 'kind', {
    get() {
      throw new Error('spoilt');
    },
  });
  const bot = spawnDevBot(ctx, player, 'Robin');
  Object.defineProperty(ctx.players.get(bot), 'playtimeSeconds', {
    get() {
      throw new Error('spoilt');
    },
  });

  world.tick();
  expect(corpse).toMatchObject({ dead: true, loot, lootable: true });
  expect([add.id, hopeless.id, bot].map((id) => world.entities.has(id))).toEqual([false, false, false]);
  expect(ctx.players.has(bot)).toBe(false);
});

it('lets a faulty companion fall, and a hunter never loses his beast by it', () => {
  const { world, pet } = hunterWorld();
  const { ctx, player } = world;
  spoil(pet, 'combatTimer');
  world.tick();
  expect([petOf(ctx, player.id), pet.dead]).toEqual([pet, true]);

  Object.assign(pet, { dead: false, hp: 1 });
  spoil(pet, 'combatTimer');
  world.tick();
  expect([petOf(ctx, player.id), persistedPetOf(ctx, player)?.name]).toEqual([null, pet.name]);
  bringPetsAlong(ctx, player);
  expect(petOf(ctx, player.id)).toMatchObject({ name: pet.name, dead: false });
});

it('ends the tick where nobody hears of faults', () => {
  const world = testWorld();
  spoil(addMob(world, 'forest_wolf', { x: 0, z: 20 }), 'combatTimer');
  expect(() => world.tick()).toThrow('spoilt');
});
