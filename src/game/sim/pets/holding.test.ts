// A pet that is set to hold enemies holds them against all that its owner can do; one that is not, doesn't.
import { expect, it } from 'vitest';
import type { PlayerClass } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import { addMob, testWorld } from '../world/testWorld';
import { petOf } from './pets';
import { summonPetEntity } from './summoning';
import { tamePet } from './taming';

/** The first that can be pressed is; a wound only when it has run out. */
const PRIORITIES: Record<string, string[]> = {
  affliction: ['evil_eye', 'corruption', 'immolate', 'curse_of_agony', 'sentence', 'needle_of_fate'],
  destruction: ['immolate', 'chaos_bolt', 'conflagrate', 'corruption', 'shadow_bolt'],
  demonology: ['corruption', 'raise_skeletal_warrior', 'soul_lance', 'soul_harvest'],
  marksmanship: ['serpent_sting', 'aimed_shot', 'rapid_fire', 'arcane_shot', 'measured_shot'],
  beast_mastery: ['serpent_sting', 'pack_command', 'arcane_shot'],
};

/** The share of the fight, from the pet's first blow on, in which a creature of their level is after the pet. */
function shareHeld(
  cls: PlayerClass,
  spec: string,
  kind: string,
  level: number,
  taunts: boolean,
  seed = 1,
  toughness = 3,
): number {
  const world = testWorld({ playerClass: cls, level, seed });
  const { ctx, player } = world;
  world.applyTalents({ spec, rows: {} });
  if (cls === 'hunter') tamePet(ctx, player, addMob(world, kind, { x: 0, z: 5 }));
  else summonPetEntity(ctx, player, kind);
  world.setPetAutoTaunt(taunts);
  world.setPetAutoSpecial(false);
  const pet = petOf(ctx, player.id) as Entity;
  const foe = addMob(world, 'wild_boar', { x: 0, z: 25 }, level, { aggroRadius: 0 });
  foe.maxHp *= toughness;
  foe.hp = foe.maxHp;
  world.targetEntity(foe.id);
  world.petAttack();
  while (foe.hp === foe.maxHp) world.tick();
  world.startAutoAttack();

  const ticks = { all: 0, held: 0 };
  for (; !foe.dead && !pet.dead && ticks.all < 2400; world.tick()) {
    for (const id of PRIORITIES[spec]) {
      const isFree = player.gcdRemaining === 0 && !player.castingAbility;
      if (isFree && !foe.auras.some((aura) => aura.id === id)) world.castAbility(id);
    }
    ticks.all++;
    if (foe.aggroTargetId === pet.id) ticks.held++;
  }
  return ticks.held / ticks.all;
}

it.each([
  ['warlock', 'affliction', 'gloomshade'],
  ['warlock', 'destruction', 'gloomshade'],
  ['warlock', 'demonology', 'graveguard'],
  ['hunter', 'marksmanship', 'forest_wolf'],
] as const)('a %s of %s is kept clear by his %s', (cls, spec, kind) => {
  for (const level of [10, 20]) {
    expect(shareHeld(cls, spec, kind, level, true), `level ${level}`).toBeGreaterThan(0.8);
    expect(shareHeld(cls, spec, kind, level, false), `level ${level}`).toBeLessThan(0.7);
  }
});
