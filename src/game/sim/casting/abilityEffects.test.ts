import { describe, expect, it } from 'vitest';
import type { KnownAbility } from '../../content/abilities/ability';
import { findEffect } from '../../content/abilities/effect';
import { abilityScalingBonus } from '../../content/abilities/power';
import { talentDefs } from '../../content/classes/talentDefs';
import { PLAYER_CLASSES, type PlayerClass } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import { Sparring, type SparringOptions } from '../classes/testSparring';
import { eventsOf, run } from '../world/testWorld';

/** Nothing that a player alone can cast: they need a fallen or living companion. */
const NEEDS_COMPANY = ['temporal_reversal', 'collective_reversal', 'ancestor_return', 'intervene'];
/** They gain or lose a beast; see `pets/pets.test.ts`. */
const TAMING = ['tame_beast', 'dismiss_pet'];

/** Each ability once, with a build that knows it. */
function learnable(cls: PlayerClass): [string, SparringOptions][] {
  const { specs, rows } = talentDefs[cls];
  const granting = rows.flatMap(({ options }) => options.filter(({ effect }) => effect.grant));
  const builds = [{}, ...specs.map(({ id }) => ({ spec: id })), ...granting.map(({ id }) => ({ talents: [id] }))];
  const found = new Map<string, SparringOptions>();
  for (const build of builds) {
    for (const { def } of new Sparring(cls, build).record.known)
      if (!def.passive && !found.has(def.id)) found.set(def.id, build);
  }
  return [...found].filter(([id]) => !NEEDS_COMPANY.includes(id) && !TAMING.includes(id));
}

/** Gives every kind of effect something to work on. */
function setScene(fight: Sparring, { def, effects }: KnownAbility): void {
  const { world, player, foe } = fight;
  if (findEffect(effects, 'afflictionCoven')) fight.addFoe(2, 3);
  if (def.id === 'army_of_the_dead') fight.use('raise_bone_mage');
  player.hp = Math.ceil(player.maxHp / 2);
  player.recentDamage = [{ at: world.ctx.time, amount: 100 }];
  for (const id of findEffect(effects, 'clearCooldowns')?.abilities ?? []) player.cooldowns.set(id, 100);
  if (findEffect(effects, 'interrupt')) Object.assign(foe, { castingAbility: 'test_hex', castRemaining: 100 });
  if (findEffect(effects, 'dispel'))
    applyAura(world.ctx, foe, makeAura(foe, 'blessing', 'Blessing', 'buff_ap', 60, 5, 'holy'));
}

describe.each(PLAYER_CLASSES)('the abilities of a %s', (cls) => {
  it('can each be cast, and do something', () => {
    const idle: string[] = [];
    for (const [id, build] of learnable(cls)) {
      const fight = new Sparring(cls, build);
      const { world, player, foe } = fight;
      const known = fight.known(id);
      setScene(fight, known);
      const cleared = findEffect(known.effects, 'clearCooldowns')?.abilities[0];
      const summons = player.summonedIds.length;
      const events = [...fight.use(id), ...run(world, 2.5)];
      const errors = eventsOf(events, 'error').map(({ text }) => text);
      expect(errors, id).toEqual([]);
      const { name } = known.def;
      const shown = events.some(
        (event) =>
          ((event.type === 'damage' || event.type === 'heal2') && event.ability === name && event.amount > 0) ||
          (event.type === 'aura' &&
            event.gained &&
            (event.name === name || event.abilityId === 'enrage' || id === 'unleash_weapon')) ||
          (event.type === 'spellfx' && event.fx === 'echoBurst') ||
          event.type === 'loot',
      );
      const moved = player.pos.z !== 0;
      const left = world.ctx.groundAoEs.length > 0 || [...world.ctx.entities.values()].some((unit) => unit.soulwell);
      const refilled = id === 'evocation' && player.resource === player.maxResource;
      if (
        !(
          shown ||
          moved ||
          player.summonedIds.length > summons ||
          left ||
          refilled ||
          foe.forcedTargetId !== null ||
          (cleared && !player.cooldowns.has(cleared)) ||
          fight.aura('blessing')
        )
      ) {
        idle.push(id);
      }
      expect([player.hp, player.resource, foe.hp, player.pos.x, player.pos.z].every(Number.isFinite), id).toBe(true);
    }
    expect(idle).toEqual([]);
  });

  it('hit for the numbers that their tooltips are made of', () => {
    for (const [id, build] of learnable(cls)) {
      const fight = new Sparring(cls, build);
      const known = fight.known(id);
      const blow = findEffect(known.effects, 'directDamage');
      if (!blow || known.def.requiresForm) continue;
      const hit = eventsOf(fight.use(id), 'damage').find(({ ability }) => ability === known.def.name);
      expect(hit?.amount, id).toBe(
        Math.round((blow.min + blow.max) / 2 + abilityScalingBonus(known, blow, fight.player)),
      );
    }
  });
});
