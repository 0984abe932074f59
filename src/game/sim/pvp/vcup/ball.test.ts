import { describe, expect, it, test } from 'vitest';
import { type SportAbilityId, sportAbilities, sportRoleAbilities } from '../../../content/abilities/sport';
import { SOWFIELD } from '../../../content/contests/sowfield';
import { angleToward, distXZ, wrapAngle } from '../../../content/shared/geometry';
import { isStunned } from '../../auras/control';
import { hold, run } from '../../world/testWorld';
import { stepVcupBall } from './ball';
import { lay, pitchScene, stand } from './testPitch';

const { goals, mouth, centre } = SOWFIELD;
const atRest = { vx: 0, vy: 0, vz: 0 };

test.each([
  ['under the bar', { x: goals.west.x + 0.5, y: 2.4, z: centre.z, vx: -20 }, 'B'],
  ['at its height', { x: goals.west.x + 0.5, y: 2.6, z: centre.z, vx: -20 }, null],
  ['past the post', { x: goals.west.x + 0.5, y: 0, z: mouth.minZ - 2, vx: -20 }, null],
  ['into the other goal', { x: goals.east.x - 0.5, y: 0, z: mouth.maxZ - 1, vx: 20 }, 'A'],
  ['onto the post', { x: goals.east.x - 0.8, y: 0, z: mouth.maxZ - 0.1, vx: 20 }, null],
])('a ball that comes %s', (_, flight, scored) => {
  const ball = { ...atRest, ...flight };
  expect(stepVcupBall(ball, 0)).toBe(scored);
  if (scored === null) expect(Math.sign(ball.vx)).toBe(-Math.sign(flight.vx));
});

describe('a shot from 15 yards', () => {
  it.each([
    [0.7, 1],
    [1, 0],
  ])('held for %f goes into an empty goal %i times', (charge, goalsScored) => {
    const scene = pitchScene([1, 0]);
    const { world, match, me } = scene;
    stand(scene, me, { x: goals.east.x - 15, z: centre.z });
    lay(scene, { x: goals.east.x - 14, z: centre.z });
    const { x, z } = me.pos;
    world.castAbilityAt('sport_shoot', { x: x + charge * 34, z });
    run(world, 2);
    expect(match.scoreA).toBe(goalsScored);
    if (goalsScored === 0) expect(match.ball?.x).toBeLessThan(goals.east.x - 3);
  });

  it('does not go in from the kick-off, however hard', () => {
    const scene = pitchScene([1, 0], { grace: true });
    const { world, match, me } = scene;
    lay(scene, centre);
    world.castAbilityAt('sport_shoot', { x: me.pos.x + 34, z: me.pos.z });
    run(world, 8, () => match.phase !== 'active');
    expect([match.scoreA, match.ball?.lastKickPid]).toEqual([0, me.id]);
  });
});

it('lies beside its kicker, who sees it for as long as he waits', () => {
  const { world, match, me } = pitchScene([1, 0], { grace: true });
  run(world, 3);
  const { ball } = match;
  const aside = Math.abs(wrapAngle(angleToward(me.pos, ball ?? me.pos) - me.facing));
  expect([match.kickoffTeam, match.phase, aside > 0.5]).toEqual(['A', 'active', true]);
});

it('passes over 30 yards into the run of a mate, who has it at his feet', () => {
  const scene = pitchScene([2, 0]);
  const { world, match, me, mates } = scene;
  const [mate] = mates;
  stand(scene, me, { x: -35, z: -120 });
  stand(scene, mate, { x: -8, z: -107 });
  lay(scene, { x: -34, z: -120 });
  const runs = () => world.setMoveInput({ ...world.record.moveInput, forward: true }, 0.9, mate.id);
  runs();
  run(world, 0.2);
  world.targetEntity(mate.id);
  world.castAbilityAt('sport_pass', { x: mate.pos.x, z: mate.pos.z });
  expect(match.ball?.lastKickPid).toBe(me.id);
  run(world, 4, () => match.ball?.lastTouchPid === mate.id);
  run(world, 0.5);
  expect([match.ball?.lastTouchPid, distXZ(match.ball ?? me.pos, mate.pos) < 2.5]).toEqual([mate.id, true]);
});

it('is caught by a diving keeper, past whom it would have gone', () => {
  const play = (dives: boolean) => {
    const scene = pitchScene([3, 0], { role: 'keeper' });
    const { world, match, me } = scene;
    stand(scene, me, { x: goals.west.x + 1, z: centre.z });
    lay(scene, { x: goals.west.x + 14, z: centre.z + 5.5 }, { vx: -22 });
    if (dives) world.castAbilityAt('sport_dive', { x: goals.west.x + 1, z: centre.z + 5.5 });
    run(world, 1);
    return [match.ball?.holderPid === me.id, match.scoreB];
  };
  expect([play(true), play(false)]).toEqual([
    [true, 0],
    [false, 1],
  ]);
});

it('is met by a keeper where it crosses his dive, and dived past by a bot', () => {
  const landsAside = (isBot: boolean) => {
    const scene = pitchScene([3, 0], { role: 'keeper' });
    const { world, match, me } = scene;
    if (isBot) Object.assign(match, { bots: new Set([me.id]) });
    stand(scene, me, { x: goals.west.x + 1, z: centre.z });
    lay(scene, { x: goals.west.x + 14, z: centre.z + 4 }, { vx: -22 });
    world.castAbilityAt('sport_dive', { x: goals.west.x + 1, z: centre.z + 4 });
    return Math.round(me.pos.z - centre.z);
  };
  expect([landsAside(false), landsAside(true)]).toEqual([4, 8]);
});

it('is dribbled ahead of the feet, springs from a tussle, and cannot be struck from afar', () => {
  const scene = pitchScene([1, 1]);
  const { world, match, me, foes } = scene;
  const gap = () => distXZ(match.ball ?? me.pos, me.pos);
  stand(scene, foes[0], { x: 20, z: -95 });
  stand(scene, me, { x: -30, z: centre.z }, Math.PI / 2);
  lay(scene, { x: -29, z: centre.z });
  hold(world, { forward: true });
  const gaps = Array.from({ length: 40 }, () => {
    run(world, 0.05);
    return gap();
  });
  expect([Math.min(...gaps) > 0.3, Math.max(...gaps) < 2.5, me.pos.x > -18]).toEqual([true, true, true]);

  hold(world, {});
  stand(scene, foes[0], { x: me.pos.x + 2, z: centre.z });
  lay(scene, { x: me.pos.x + 1, z: centre.z });
  run(world, 0.3);
  expect([gap() > 1.5, match.ball?.lastKickPid]).toEqual([true, null]);

  lay(scene, { x: me.pos.x + 4.1, z: me.pos.z });
  run(world, 0.3);
  world.castAbilityAt('sport_shoot', { x: me.pos.x + 20, z: me.pos.z });
  expect(match.ball?.lastKickPid).toBe(null);
});

it('is struck by who saw it in reach a moment ago, unless somebody has struck it since', () => {
  const strike = (struckSince: boolean) => {
    const scene = pitchScene([1, 1]);
    const { world, match, me, foes } = scene;
    stand(scene, foes[0], { x: -9, z: -112 });
    stand(scene, me, { x: -20, z: -112 });
    lay(scene, { x: -16.3, z: -112 }, { vx: 12 });
    run(world, 0.15);
    if (struckSince) {
      stand(scene, foes[0], { x: (match.ball?.x ?? 0) + 3, z: -112 });
      world.castAbilityAt('sport_shoot', { x: 10, z: -112 }, foes[0].id);
    }
    world.castAbilityAt('sport_shoot', { x: 10, z: -112 });
    return match.ball?.lastKickPid === me.id;
  };
  expect([strike(false), strike(true)]).toEqual([true, false]);
});

it('has moves that no role is given yet: a kick as far as one aims, a sidestep, and a shoulder that tumbles', () => {
  const scene = pitchScene([1, 1]);
  const { world, match, me, foes } = scene;
  world.record.known = Object.values(sportAbilities).map((def) => ({
    ...sportRoleAbilities('striker')[0],
    ...def,
    def,
  }));
  const speedAfter = (ability: SportAbilityId, away: number) => {
    stand(scene, me, { x: -30, z: -112 });
    lay(scene, { x: -28, z: -112 });
    world.castAbilityAt(ability, { x: -28 + away, z: -112 });
    return [match.ball?.vx, match.ball?.vy].map((speed) => Math.round(speed ?? 0));
  };
  expect([speedAfter('sport_kick', 9), speedAfter('sport_boot', 60), speedAfter('sport_punt', 1)]).toEqual([
    [8, 2],
    [24, 7],
    [8, 3],
  ]);
  world.castAbilityAt('sport_feint', { x: -30, z: -100 });
  expect(me.pos.z).toBeCloseTo(-107);
  const [foe] = foes;
  stand(scene, foe, { x: me.pos.x + 1.5, z: me.pos.z });
  me.facing = Math.PI / 2;
  const { x } = foe.pos;
  const { hp } = foe;
  world.targetEntity(foe.id);
  world.castAbility('sport_shoulder');
  expect([foe.pos.x - x > 3.5, isStunned(foe), foe.hp === hp]).toEqual([true, true, true]);
});
