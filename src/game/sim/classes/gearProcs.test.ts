import { describe, expect, it, vi } from 'vitest';
import { itemDefs } from '../../content/items/itemDefs';
import { itemSetDefs } from '../../content/items/sets';
import { dealDamage } from '../combat/damage';
import { applyHeal } from '../combat/healing';
import type { Entity } from '../world/entity';
import { addMob, eventsOf, run, testWorld } from '../world/testWorld';
import { fireSetProcs, runWeaponProcs } from './gearProcs';

/** A wielder whose every proc fires, and a row of foes who don't strike back. */
function lucky(weaponId: string, foeCount = 1) {
  const world = testWorld({ level: 20 });
  const foes = Array.from({ length: foeCount }, (_, at) => addMob(world, 'training_dummy', { x: at, z: 3 }));
  world.tick();
  world.player.mainhandItemId = weaponId;
  vi.spyOn(world.ctx.rng, 'chance').mockReturnValue(true);
  const damageOver = (seconds: number) => eventsOf(run(world, seconds), 'damage').map(({ amount }) => amount);
  return { ctx: world.ctx, me: world.player, foes, damageOver };
}
const auraIds = (unit: Entity) => unit.auras.map(({ id }) => id);

describe('weapon procs', () => {
  it('leap three times, ever weaker, past the dead, and slow only the first', () => {
    const { ctx, me, foes, damageOver } = lucky('kingsbane_last_oath', 6);
    foes[1].dead = true;
    runWeaponProcs(ctx, me, foes[0], 'weaponHit');
    expect(foes.map((foe) => auraIds(foe).join())).toEqual(['thronebane_arc_slow', '', '', '', '', '']);
    expect(foes[1].hp).toBe(foes[1].maxHp);
    expect(damageOver(0.05)).toEqual([42, 25, 15, 9]);
  });

  it('tick their plain amount, and belong to the hand that struck', () => {
    const { ctx, me, foes, damageOver } = lucky('boneglass_shiv');
    runWeaponProcs(ctx, me, foes[0], 'weaponHit', 'rusty_dagger');
    expect(auraIds(foes[0])).toEqual([]);
    runWeaponProcs(ctx, me, foes[0], 'weaponHit');
    expect(damageOver(7)).toEqual([4, 4, 4]);
  });

  it.each([
    ['burning ground', { ability: 'Test', area: true }, true],
    ["a wand's bolt", { weapon: true, direct: false }, false],
  ])('that wait for a spell: %s', (_name, blow, wakes) => {
    const { ctx, me, foes } = lucky('deathless_heartwood');
    dealDamage(ctx, me, foes[0], 5, { school: 'frost', ...blow });
    expect(auraIds(foes[0])).toEqual(wakes ? ['deathbloom'] : []);
  });

  it('answer each to its own trigger, and leave the slain alone', () => {
    const { ctx, me, foes } = lucky('deathless_heartwood', 2);
    const bolt = { school: 'fire', ability: 'Test', direct: true } as const;
    me.hp = 1;
    applyHeal(ctx, me, me, 5, 'Test');
    dealDamage(ctx, me, foes[0], 5, bolt);
    foes[1].dead = true;
    runWeaponProcs(ctx, me, foes[1], 'spellDamage');
    expect(auraIds(me)).toContain('lifebloom');
    expect(foes.map(auraIds)).toEqual([['deathbloom'], []]);
  });
});

it.each(['deathlord', 'necromancers', 'wyrmshadow', 'crownforged', 'nighttalon', 'soulflame'])(
  'the four pieces of %s bring a proc that a fight sets off',
  (setId) => {
    const { ctx, me, foes } = lucky('worn_sword');
    const { proc } = itemSetDefs[setId].bonuses[1].effect;
    expect(Object.values(itemDefs).filter(({ set, heroicOf }) => set === setId && !heroicOf)).toHaveLength(4);
    me.setProcs = proc ? [proc] : [];
    fireSetProcs(ctx, me, foes[0], 'weaponCrit');
    dealDamage(ctx, me, foes[0], 5, { school: 'fire', ability: 'Test', direct: true });
    expect(auraIds(proc?.applyTo === 'target' ? foes[0] : me)).toContain(proc?.id);
  },
);
