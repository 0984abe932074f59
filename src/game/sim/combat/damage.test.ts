import { describe, expect, it } from 'vitest';
import type { AuraKind } from '../../content/abilities/auraKind';
import { applyAura } from '../auras/applyAura';
import { diminishedControlDuration } from '../auras/control';
import { makeAura } from '../auras/makeAura';
import { grantState } from '../auras/states';
import { EFFIGY } from '../classes/kits/priestVespers';
import { Sparring } from '../classes/testSparring';
import { eventsOf, run, teleport } from '../world/testWorld';
import { damageDoneMult, dealDamage } from './damage';
import { applyHeal } from './healing';
import { resolveMeleeHit } from './melee';

function under(...auras: [AuraKind, number][]): Sparring {
  const fight = new Sparring('rogue');
  const { world, player } = fight;
  for (const [index, [kind, value]] of auras.entries())
    applyAura(world.ctx, player, makeAura(player, `aura_${index}`, kind, kind, 60, value));
  return fight;
}

describe('a blow of 100', () => {
  it.each<[string, [AuraKind, number][], number]>([
    [
      'is multiplied by reductions and weaknesses',
      [
        ['buff_dr', 0.5],
        ['shield_wall', 0.2],
        ['vulnerability', 0.5],
      ],
      60,
    ],
    [
      'keeps a fifth under any reductions',
      [
        ['buff_dr', 0.9],
        ['shield_wall', 0.9],
      ],
      20,
    ],
    [
      'is reduced before shields take it',
      [
        ['absorb', 30],
        ['buff_dr', 0.5],
      ],
      20,
    ],
    ['does nothing to a block of ice', [['ice_block', 1]], 0],
  ])('%s', (_name, auras, lost) => {
    const { world, player, foe } = under(...auras);
    expect(dealDamage(world.ctx, foe, player, 100, { school: 'physical' })).toBe(lost);
    expect(player.hp).toBe(player.maxHp - lost);
  });

  it('empties the oldest shield first', () => {
    const { world, player, foe } = under(['absorb', 60], ['absorb', 60]);
    dealDamage(world.ctx, foe, player, 100, { school: 'fire' });
    expect(player.auras).toMatchObject([{ id: 'aura_1', value: 20 }]);
  });
});

it('several priests weaken a foe as much as one, and a shout does so besides', () => {
  const { world, foe } = new Sparring('priest', { spec: 'shadow' });
  const { ctx } = world;
  const priests = ['Ansa', 'Bram', 'Cai'].map((name) => ctx.resolve(world.addPlayer('priest', name))?.e);
  for (const priest of priests) if (priest) grantState(ctx, priest, { ...EFFIGY, duration: 9 }, foe);
  expect([foe.auras.length, damageDoneMult(foe)]).toEqual([3, 0.7]);
  applyAura(ctx, foe, makeAura(foe, 'demoralizing_shout', 'Shout', 'hex', 9, 0.1));
  expect(damageDoneMult(foe)).toBeCloseTo(0.63);
});

it.each([
  ['warrior', 'arms', 'breachmaker', 'breachmaker_vuln'],
  ['mage', 'frost', 'flurry', 'winters_chill'],
] as const)('what a %s of %s gains from %s isn’t taken from him by another', (cls, spec, ability, id) => {
  const fight = new Sparring(cls, { spec });
  const { world, player, foe } = fight;
  fight.use(ability);
  const own = fight.aura(id, foe) ?? expect.unreachable();
  expect(own.sourceId).toBe(player.id);
  applyAura(world.ctx, foe, { ...own, sourceId: world.addPlayer(cls, 'Rival') });
  expect(foe.auras).toContain(own);
});

it('a heal is halved by a mortal wound and eaten by a curse before it counts', () => {
  const { world, player } = under(['mortal_wound', 0.5], ['heal_absorb', 20]);
  player.hp -= 10;
  expect(applyHeal(world.ctx, player, player, 100, 'Test')).toBe(10);
  expect(eventsOf(world.tick(), 'heal2')).toMatchObject([{ absorbed: 20, overheal: 20 }]);
});

it('a creature dies once and gives its experience once, however many blows land', () => {
  const fight = new Sparring('warrior', { level: 2 });
  const { world, player, foe } = fight;
  for (let blows = 0; blows < 2; blows++) dealDamage(world.ctx, player, foe, foe.maxHp, { school: 'physical' });
  const events = world.tick();
  expect([eventsOf(events, 'death').length, eventsOf(events, 'xp')]).toMatchObject([1, [{ amount: 55 }]]);
});

it.each([
  [0, 0.05],
  [2, 0.19],
])('swings at a creature %i levels above miss %f of the time', (levelsAbove, share) => {
  const { world, player, foe } = new Sparring('warrior', { level: 5, roll: null });
  foe.level += levelsAbove;
  for (let swings = 0; swings < 4000; swings++)
    resolveMeleeHit(world.ctx, player, foe, 0, null, { autoAttackHand: 'mainhand' });
  const swings = eventsOf(world.tick(), 'damage');
  expect(Math.abs(swings.filter(({ kind }) => kind === 'miss').length / swings.length - share)).toBeLessThan(0.015);
  expect(swings.some(({ kind, crit }) => crit && kind !== 'hit')).toBe(false);
});

it('who attacks with his back turned is asked now and then to face his target, but only within reach of it', () => {
  const { world, player, foe } = new Sparring('warrior');
  player.facing = Math.PI;
  world.startAutoAttack();
  const askedIn = (seconds: number) => eventsOf(run(world, seconds), 'error').map(({ text }) => text);
  expect(askedIn(5)).toEqual(Array(2).fill('You must face your target.'));
  expect(foe.hp).toBe(foe.maxHp);
  teleport(world, player, { x: 0, z: -20 });
  expect(askedIn(5)).toEqual([]);
});

it('who means to attack gets off his mount at once, and has upon him whatever stands beside him', () => {
  const met = [4, 9].map((z) => {
    const { world, player, foe } = new Sparring('warrior');
    teleport(world, foe, { x: 0, z });
    Object.assign(foe, { aiState: 'idle', aggroTargetId: null });
    Object.assign(player, { mountKey: 'valorsteed', facing: Math.PI });
    world.startAutoAttack();
    return { rides: player.mountKey !== '', hunted: foe.aggroTargetId === player.id };
  });
  expect(met).toEqual([
    { rides: false, hunted: true },
    { rides: false, hunted: false },
  ]);
});

it('who creeps up in stealth is noticed by his first blow, not before', () => {
  const { world, player, foe } = under(['stealth', 0.5]);
  teleport(world, foe, { x: 0, z: 4.5 });
  Object.assign(foe, { aiState: 'idle', aggroTargetId: null });
  foe.threat.clear();
  player.swingTimer = 1;
  world.startAutoAttack();
  const states = new Set<string>();
  run(world, 2, () => !states.add(foe.aiState));
  expect([...states]).toEqual(['idle', 'attack']);
});

it('control between players grows weaker, control of a creature does not', () => {
  const { world, player, foe } = new Sparring('rogue');
  const rival = world.ctx.resolve(world.addPlayer('mage', 'Rival'))?.e ?? expect.unreachable();
  player.jailed = rival.jailed = true;
  const four = (target = rival, kind: AuraKind = 'stun') =>
    [1, 2, 3, 4].map(() => diminishedControlDuration(world.ctx, player, target, kind, 4));
  expect([four(), four(rival, 'fear'), four(foe)]).toEqual([
    [4, 2, 1, null],
    [4, 2, 1, 1],
    [4, 4, 4, 4],
  ]);
});
