// Real creatures against every class, played plainly: it catches a broken formula anywhere in the chain.
import { describe, expect, it } from 'vitest';
import { classDefs } from '../../content/classes/classDefs';
import { PLAYER_CLASSES, type PlayerClass, TICK_SECONDS } from '../../content/shared/constants';
import { angleToward, distXZ } from '../../content/shared/geometry';
import { questDefs } from '../../content/zones/allQuests';
import { findAura } from '../auras/find';
import { questRewardFor } from '../quests/log';
import type { Entity } from '../world/entity';
import { addMob, testWorld } from '../world/testWorld';
import { recalcPlayer } from './stats';

const SEEDS = 20;
const VENDOR_CHESTS = { mail: 'eastbrook_chain_vest', leather: 'tanned_leather_jerkin', cloth: 'valespun_robe' };

/** Blessings before the fight, then attacks by priority; what is not known yet is passed over. */
const PLAY: Record<PlayerClass, { opensAt: number; before: string[]; attacks: string[] }> = {
  warrior: { opensAt: 4, before: ['battle_shout'], attacks: ['overpower', 'heroic_strike'] },
  paladin: {
    opensAt: 4,
    before: ['devotion_ward', 'dawn_devotion'],
    attacks: ['hammer_of_grace', 'hammer_of_justice'],
  },
  hunter: {
    opensAt: 28,
    before: ['trueshot_aura', 'aspect_of_the_hawk'],
    attacks: ['serpent_sting', 'arcane_shot', 'raptor_strike'],
  },
  rogue: { opensAt: 4, before: [], attacks: ['eviscerate', 'sinister_strike'] },
  priest: { opensAt: 28, before: ['power_word_fortitude'], attacks: ['mind_blast', 'shadow_word_pain', 'smite'] },
  shaman: { opensAt: 28, before: ['rockbiter_weapon', 'lightning_shield'], attacks: ['earth_shock', 'lightning_bolt'] },
  mage: { opensAt: 28, before: ['frost_armor', 'arcane_intellect'], attacks: ['frostbolt', 'fireball'] },
  warlock: { opensAt: 28, before: ['demon_skin'], attacks: ['immolate', 'corruption', 'shadow_bolt'] },
  druid: { opensAt: 28, before: ['mark_of_the_wild'], attacks: ['moonfire', 'wrath'] },
};

function fight(playerClass: PlayerClass, level: number, mobId: string, mobLevel: number, seed: number) {
  const world = testWorld({ playerClass, level, seed });
  const { ctx } = world;
  const { e: player, meta: record } = ctx.resolve(ctx.primaryId) ?? expect.unreachable();
  const { opensAt, before, attacks } = PLAY[playerClass];
  if (level >= 5) {
    const armor = { chest: VENDOR_CHESTS[classDefs[playerClass].armor], legs: 'eastbrook_wool_trousers' };
    Object.assign(record.equipment, armor, { mainhand: questRewardFor(questDefs.q_bandits, playerClass) });
    recalcPlayer(ctx, player);
  }
  for (const id of before) {
    world.castAbility(id);
    player.gcdRemaining = 0;
  }
  player.hp = player.maxHp;
  if (player.resourceType === 'mana') player.resource = player.maxResource;
  const mob = addMob(world, mobId, { x: 0, z: opensAt }, mobLevel);
  player.targetId = mob.id;

  const isWorthPressing = (id: string, foe: Entity) => {
    const known = world.resolvedAbility(id);
    if (!known || player.queuedOnSwing === id || (findAura(foe, id, player.id)?.kind === 'dot' && id !== 'fireball'))
      return false;
    return !known.def.spendsCombo || player.comboPoints >= 3;
  };
  let ticks = 0;
  for (; !mob.dead && !player.dead && ticks < 2400; ticks++) {
    player.facing = angleToward(player.pos, mob.pos);
    // A bandit who runs away is followed.
    world.setMoveInput(
      { ...record.moveInput, forward: opensAt < 5 && distXZ(player.pos, mob.pos) > 4.5 },
      player.facing,
    );
    world.startAutoAttack();
    for (const id of attacks)
      if (player.gcdRemaining === 0 && !player.castingAbility && isWorthPressing(id, mob)) world.castAbility(id);
    world.tick();
  }
  return { seconds: ticks * TICK_SECONDS, health: player.hp / player.maxHp, won: Number(mob.dead && !player.dead) };
}

function meanOf(...setting: [PlayerClass, number, string, number]) {
  const fights = Array.from({ length: SEEDS }, (_, index) => fight(...setting, index + 1));
  const mean = (key: 'seconds' | 'health' | 'won') => fights.reduce((sum, result) => sum + result[key], 0) / SEEDS;
  return { seconds: mean('seconds'), health: mean('health'), won: mean('won') };
}

describe.each(PLAYER_CLASSES)('a %s', (cls) => {
  it.each([
    { level: 1, mobId: 'forest_wolf', shortest: 3, longest: 17 },
    { level: 5, mobId: 'vale_bandit', shortest: 6, longest: 16 },
  ])('of level $level beats an equal $mobId in a fair time', ({ level, mobId, shortest, longest }) => {
    const { seconds, health } = meanOf(cls, level, mobId, level);
    expect(seconds).toBeGreaterThan(shortest);
    expect(seconds).toBeLessThan(longest);
    expect(health).toBeGreaterThan(0.55);
  });

  it('of level 7 cannot beat an elite alone', () => {
    expect(meanOf(cls, 7, 'mogger', 6).won).toBe(0);
  });
});
