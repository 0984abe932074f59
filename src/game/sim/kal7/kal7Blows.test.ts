import { expect, it, vi } from 'vitest';
import { TICK_SECONDS } from '../../content/shared/constants';
import { addMob, eventsOf, testWorld } from '../world/testWorld';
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
