// The mechanics that no creature of the open world has yet, on a wolf that is lent them.
import { expect, it } from 'vitest';
import { distXZ } from '../../content/shared/geometry';
import type { MobTemplate } from '../../content/zones/mob';
import { applyAura } from '../auras/applyAura';
import { findAura } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { turnOn } from '../combat/engagement';
import { addMob, eventsOf, run, teleport, testWorld } from '../world/testWorld';
import type { WorldEvent } from '../world/worldEvent';

function fightAgainst(blocks: Partial<MobTemplate>, yards = 2) {
  const world = testWorld({ playerClass: 'mage', level: 20 });
  const mob = addMob(world, 'forest_wolf', { x: 0, z: yards }, 1, { dmgBase: 0, dmgPerLevel: 0, ...blocks });
  turnOn(mob, world.player);
  return { world, mob, player: world.player };
}

const blowsOf = (events: WorldEvent[], name: string) =>
  eventsOf(events, 'damage').flatMap(({ ability, amount }) => (ability === name ? amount : []));

it.each([
  [4, false],
  [20, true],
  [35, false],
])('a charge from %d yards stuns as it starts: %s', (yards, charges) => {
  const charge = { minRange: 5, maxRange: 30, cooldown: 12, stunDuration: 0.5, name: 'Onrush' };
  const { world, mob, player } = fightAgainst({ charge }, yards);
  mob.chargeEnabled = true;
  world.tick();
  expect(findAura(player, 'mob_charge_stun') !== undefined).toBe(charges);
  if (!charges) return;

  run(world, 1);
  expect(distXZ(mob.pos, player.pos)).toBeLessThan(5);
  teleport(world, player, { x: 0, z: -15 });
  expect(eventsOf(run(world, 1), 'aura')).toEqual([]);
});

it.each([false, true])('a draining bite is put into words, unless its kind is quiet: %s', (quietMechanics) => {
  const { world } = fightAgainst({ quietMechanics, sapVigor: { chance: 1, amount: 5, name: 'Sapping Bite' } });
  const events = run(world, 10);
  expect(eventsOf(events, 'spellfx').some(({ ability }) => ability === 'Sapping Bite')).toBe(true);
  expect(eventsOf(events, 'log').some(({ text }) => text.includes('Sapping Bite'))).toBe(!quietMechanics);
});

it("an inferno's nth pulse hits n times as hard", () => {
  const pulses = { duration: 4, pulses: 4, radius: 10, min: 10, max: 10 };
  const { world } = fightAgainst({ infernoChannel: { ...pulses, every: 3, atHpPct: [], name: 'Inferno' } });
  expect(blowsOf(run(world, 8), 'Inferno')).toEqual([10, 20, 30, 40]);
});

it('a wide circle gives more time to leave it, and falls as often as a small one', () => {
  const pulsesOf = (radius: number) => {
    const { world } = fightAgainst({ aoePulse: { radius, every: 5, min: 5, max: 5, name: 'Pulse' } });
    const events = run(world, 60);
    return [eventsOf(events, 'spellfxAt')[0].duration, blowsOf(events, 'Pulse').length];
  };
  expect([pulsesOf(6), pulsesOf(14)]).toEqual([
    [1.5, 9],
    [2.5, 9],
  ]);
});

it('a stun is answered with a stun, once in its cooldown', () => {
  const { world, mob, player } = fightAgainst({ counterStun: { seconds: 2, cooldown: 25, name: 'Tail Hammer' } });
  const answers = [1, 2].map(() => {
    applyAura(world.ctx, mob, makeAura(player, 'hammer', 'Hammer', 'stun', 2, 0, 'holy'));
    world.tick();
    const answered = findAura(player, 'brood_counter_stun') !== undefined;
    run(world, 3);
    return answered;
  });
  expect(answers).toEqual([true, false]);
});

it("a rift boss's stomp lands on its circle, and his next heavy blow keeps its distance", () => {
  const { world, mob, player } = fightAgainst({
    stomp: { radius: 6, every: 20, duration: 1, min: 5, max: 5, name: 'Stomp' },
    aoePulse: { radius: 6, every: 20, min: 7, max: 7, name: 'Pulse' },
  });
  mob.riftMechanicSpacing = 5;
  const [circle] = eventsOf(
    run(world, 21, () => mob.windup !== undefined),
    'spellfxAt',
  );
  expect(circle).toMatchObject({ fx: 'runeCircle', radius: 6 });

  teleport(world, mob, { x: 0, z: 12 });
  const soon = run(world, 4.8);
  expect([blowsOf(soon, 'Stomp'), blowsOf(soon, 'Pulse'), mob.windup]).toEqual([[5], [], undefined]);
  run(world, 3, () => mob.windup !== undefined);
  expect(mob.windup?.block).toBe('aoePulse');
  teleport(world, player, { x: 0, z: -15 });
  expect(blowsOf(run(world, 2), 'Pulse')).toEqual([]);
});
