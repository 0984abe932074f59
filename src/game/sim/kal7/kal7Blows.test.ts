import { expect, it, vi } from 'vitest';
import { kal7SkillAbilityId } from '../../content/kal7/skills/skillAbilities';
import { kal7ClassSkills, kal7SkillById } from '../../content/kal7/skills/skills';
import { kal7SkillDescription } from '../../content/kal7/skills/skillTexts';
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { dealDamage } from '../combat/damage';
import { startAutoAttack } from '../combat/swings';
import { startEvade } from '../mobs/evading';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { addMob, eventsOf, run, teleport, testWorld } from '../world/testWorld';
import { startKal7Retaliation } from './autoplay/targetCombat';
import { castKal7Skill, kal7SkillRefusal } from './combat/attacks';
import { applyKal7Control, isKal7Silenced } from './combat/controls';
import { kal7Rules } from './kal7Rules';

/** Seconds after the key press, of the warrior's ultimate. */
const BLOWS = [0.52, 0.76, 1.02];

/** When a foe who outlives it is struck by an ultimate, whose caster falls at `fallsAt`. */
function ultimateBlows(fallsAt = Number.POSITIVE_INFINITY): number[] {
  const world = testWorld({ level: 30, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 3 }, 30, { hpBase: 1e7 });
  world.player.kal7UltGauge = 100;
  // Every blow hits.
  vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
  world.targetEntity(foe.id);
  world.castAbility('kal7_ultimate_1');
  const struckAt: number[] = [];
  for (let seconds = TICK_SECONDS; seconds < 1.4; seconds += TICK_SECONDS) {
    if (seconds >= fallsAt) Object.assign(world.player, { hp: 0, dead: true });
    const struck = eventsOf(world.tick(), 'damage');
    // Plain blows have no name: he strikes back as well.
    for (const { sourceId, ability } of struck) if (sourceId === world.playerId && ability) struckAt.push(seconds);
  }
  return struckAt;
}

it('lands each blow of an ultimate at its own time, and none once its caster has fallen', () => {
  const struckAt = ultimateBlows();
  expect(struckAt.map((at, index) => Math.abs(at - BLOWS[index]) < 2 * TICK_SECONDS)).toEqual([true, true, true]);
  expect(ultimateBlows(0.65)).toEqual(struckAt.slice(0, 1));
});

it.each([
  ['nothing of a press that comes late', true, []],
  ['why a skill does nothing long after the victory', false, ['You have no target.']],
])('says %s', (_, inCombat, errors) => {
  const world = testWorld({ level: 1, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const slain = addMob(world, 'forest_wolf', { x: 0, z: 3 }, 1);
  world.targetEntity(slain.id);
  Object.assign(slain, { hp: 0, dead: true, corpseTimer: 30 });
  Object.assign(world.player, { inCombat });
  world.castAbility(kal7SkillAbilityId(kal7ClassSkills(1)[0].skillId));
  expect(eventsOf(world.tick(), 'error').map(({ text }) => text)).toEqual(errors);
});

it('casts what was pressed during a blow next, before all that he would do by himself', () => {
  const world = testWorld({ level: 1, config: { rules: kal7Rules, playerClassKal7: 'elementalist' } });
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 4 }, 1, { hpBase: 1e7 });
  world.targetEntity(foe.id);
  world.startAutoAttack();
  const { player } = world;
  run(world, 3, () => player.gcdRemaining > 0);
  const ready = kal7ClassSkills(2).filter((skill) => kal7SkillRefusal(player, skill) === 'on-gcd');
  const pressed = ready[ready.length - 1].skillId;
  world.castAbility(kal7SkillAbilityId(pressed));
  const events = run(world, 3, () => ready.some(({ skillId }) => player.cooldowns.has(String(skillId))));
  expect(eventsOf(events, 'error')).toEqual([]);
  expect(ready.length).toBeGreaterThan(1);
  expect(player.cooldowns.has(String(pressed))).toBe(true);
});

it('strengthens for as long as the skill says, and anew when it is cast again', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'elementalist' } });
  const { ctx, player, playerId, record } = world;
  const phoenix = kal7SkillById(2204) ?? expect.unreachable();
  record.kal7SkillLevels = { 2204: 15 };
  expect(kal7SkillDescription(phoenix, 15)).toContain('for 76.8 sec.');
  for (const pause of [0, 56]) {
    run(world, pause);
    expect(castKal7Skill(ctx, playerId, 2204)).toEqual({ ok: true });
    run(world, TICK_SECONDS);
    const { active = [] } = player.kal7Effects ?? {};
    expect(active.map(({ kind, remaining }) => [kind, Math.round(remaining)])).toEqual([['damage-boost', 77]]);
  }
});

it('adds up slows, and silences only whom a skill was meant for', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'taoist' } });
  const foes = [0, 1, 2].map((x) => addMob(world, 'forest_wolf', { x, z: 4 }, 60, { hpBase: 1e7 }));
  for (const [index, magnitude] of [0.35, 0.2].entries()) {
    const effectId = `kal7_${index}_slow`;
    const control = { effectId, kind: 'slow', durationSeconds: 8, magnitude, name: 'Test' } as const;
    applyKal7Control(world.ctx, foes[0], { ...control, sourceId: world.playerId });
  }
  expect(moveSpeedMultiplier(foes[0])).toBeCloseTo(0.65 * 0.8);

  vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
  world.record.kal7SkillLevels = { 3104: 8 };
  world.targetEntity(foes[1].id);
  expect(castKal7Skill(world.ctx, world.playerId, 3104, foes[1].id)).toEqual({ ok: true });
  const struck = new Set<number>();
  for (const { targetId } of eventsOf(run(world, 2), 'damage')) struck.add(targetId);
  expect(foes.map((foe) => [struck.has(foe.id), isKal7Silenced(foe)])).toEqual([
    [true, false],
    [true, true],
    [true, false],
  ]);
});

it('lets nobody be held for ever: each stun leaves a respite, and the next is shorter', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 40 });
  const stuns: [at: number, seconds: number][] = [];
  for (let tick = 0; tick < 8 / TICK_SECONDS; tick++) {
    const stun = { effectId: `stun_${tick}`, kind: 'stun', durationSeconds: 2, name: 'Test' } as const;
    const { ok } = applyKal7Control(world.ctx, foe, { ...stun, sourceId: world.playerId });
    const lasts = foe.kal7Effects?.active.at(-1)?.duration ?? 0;
    if (ok) stuns.push([tick * TICK_SECONDS, lasts]);
    world.tick();
  }
  // Two of them add up to more than three seconds.
  expect(stuns).toEqual([
    [0, 2],
    [expect.closeTo(2.75, 0), 1.4],
    [expect.closeTo(6.65, 0), 1.4],
  ]);
});

it('burns nobody on who has won his fight, and would come again for it', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'elementalist' } });
  const { ctx, player } = world;
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 30 }, 20);
  const fire = { effectId: 'fire', kind: 'burn', durationSeconds: 20, magnitude: 0.1, name: 'Test' } as const;
  applyKal7Control(ctx, foe, { ...fire, sourceId: player.id });
  run(world, 1.5);
  expect([foe.hp < foe.maxHp, foe.aggroTargetId]).toEqual([true, player.id]);
  dealDamage(ctx, foe, player, 1e9, { school: 'physical', final: true });
  run(world, 0.5);
  world.releaseSpirit();
  teleport(world, player, { x: 0, z: 0 });
  world.resurrectAtCorpse();
  run(world, 5);
  expect([player.dead, foe.hp, foe.aggroTargetId]).toEqual([false, foe.maxHp, null]);
});

it('draws nobody nearer by a push, and drives nobody away by a pull', () => {
  const distancesAfter = (playerClassKal7: string, skillId: number) => {
    const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7 } });
    vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
    const foes = [1, 3, 6.5].map((z) => addMob(world, 'forest_wolf', { x: 0, z }, 60, { hpBase: 1e7, moveSpeed: 0 }));
    castKal7Skill(world.ctx, world.playerId, skillId, foes[1].id);
    run(world, 1.9);
    return foes.map(({ pos }) => Number(distXZ(pos, world.player.pos).toFixed(1)));
  };
  expect(distancesAfter('elementalist', 2201)).toEqual([5.5, 5.5, 6.5]);
  expect(distancesAfter('taoist', 3201)).toEqual([1, 1.6, 1.6]);
});

it('leaves a fight to who began it when a charge arrives', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, playerId, record } = world;
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 4 }, 60, { hpBase: 1e7 });
  startKal7Retaliation(ctx, playerId, foe.id);
  startAutoAttack(ctx, playerId, true);
  expect(record.kal7TargetCombat?.owner).toBe('retaliation');
  world.stopAutoAttack();
  world.tick();
  world.setKal7AutoBattle(true);
  startAutoAttack(ctx, playerId, true);
  expect(record.kal7TargetCombat).toBeUndefined();
  // Told to attack by himself, he does.
  world.startAutoAttack();
  expect(record.kal7TargetCombat?.owner).toBe('player');
});

it('lets a beast go home that has given up on him', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, player } = world;
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 60 }, 60, { hpBase: 1e7 });
  teleport(world, foe, { x: 0, z: 2 });
  dealDamage(ctx, foe, player, 1, { school: 'physical' });
  startEvade(ctx, foe);
  run(world, 3);
  expect([player.autoAttack, player.pos.z < 4, foe.pos.z > 4]).toEqual([false, true, true]);
});

it('lets a rider go on who is struck, until he stands', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, player, record } = world;
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 2 }, 60, { hpBase: 1e7 });
  const struck = () => {
    dealDamage(ctx, foe, player, 1, { school: 'physical' });
    return [player.mountKey, player.targetId];
  };
  player.mountKey = 'valorsteed';
  record.moveInput.forward = true;
  expect(struck()).toEqual(['valorsteed', null]);
  record.moveInput.forward = false;
  expect(struck()).toEqual(['', foe.id]);
});

it('tells in the chat of his own gear and skills', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const foe = addMob(world, 'forest_wolf', { x: 0, z: 3 }, 60, { hpBase: 1e7 });
  expect(castKal7Skill(world.ctx, world.playerId, 1102, foe.id)).toEqual({ ok: true });
  const told = ['/gear', '/talents', '/cooldowns'].flatMap((line) => {
    world.chat(line);
    return world.tick().flatMap((event) => ('text' in event ? [event.text] : []));
  });
  expect(told).toEqual([
    expect.stringMatching(/^Equipped \(2\/8\): Weapon: [^(]/),
    'Your class has no talent tree yet.',
    expect.stringContaining('Void Slash ('),
  ]);
});
