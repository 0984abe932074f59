import { expect, test } from 'vitest';
import { emptyMoveInput } from '../game/content/shared/moveInput';
import { makeAura } from '../game/sim/auras/makeAura';
import type { Kal7UnitStats } from '../game/sim/kal7/unitState';
import type { Entity } from '../game/sim/world/entity';
import { testWorld } from '../game/sim/world/testWorld';
import { SelfMotionPredictor } from './selfMotion';

const TICK_MS = 50;

test.each<[string, (player: Entity) => void]>([
  ['on foot', () => {}],
  ['on a horse', (player) => Object.assign(player, { mountKey: 'horse' })],
  ['slowed', (player) => player.auras.push(makeAura(player, 'mud', 'Mud', 'slow', 60, 0.5, 'nature'))],
  [
    'with the speed of the second game',
    (player) => {
      const stats: Partial<Kal7UnitStats> = { statusValues: { 77: 1500 }, mountMoveSpeedBps: 4000 };
      Object.assign(player, { mountKey: 'horse', kal7: stats });
    },
  ],
])('the own body is drawn where the realm will have moved it: %s', (_how, prepare) => {
  const world = testWorld();
  const { player } = world;
  prepare(player);
  const held = { ...emptyMoveInput(), forward: true };
  const predictor = new SelfMotionPredictor(world.cfg);
  const at = (nowMs: number) => ({ held, facing: null, nowMs, echoedAtMs: 0, tick: 0 });
  predictor.step(player, at(0), true);
  const drawn = predictor.step(player, at(3 * TICK_MS), true)?.z;

  world.setMoveInput(held, null);
  // Drawn between the last two ticks, as everybody is.
  for (let tick = 0; tick < 2; tick++) world.tick();
  expect(drawn).toBeCloseTo(player.pos.z, 5);
});
