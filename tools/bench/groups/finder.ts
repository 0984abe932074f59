/*
 * Fills a group queue that can't complete for want of a healer and times the world's ticks against
 * it. In the first loop a seeker joins before each tick, and the whole tick is timed from outside.
 * In the second nobody joins, and just the finder's share counts, which the world hands over
 * through the `perfLap` callback by way of `finderMs`.
 */
import { joinQueue } from '../../../src/game/sim/finder/queue';
import { setRoles } from '../../../src/game/sim/finder/roles';
import { testWorld } from '../../../src/game/sim/world/testWorld';
import { type Row, row } from '../table';

const SEEKERS = 200;
const WANTED = ['gravewyrm_sanctum_normal', 'hollow_crypt_heroic', 'sunken_bastion_heroic', 'drowned_temple_heroic'];

/** One joins in every tick, so that every tick must look anew; no healer ever comes. */
export function measure(): Row[] {
  let lapStart = 0;
  let finderMs = 0;
  const perfLap = (label: string) => {
    // The clock restarts at each lap whatever its label, so `finderMs` holds the time since the
    // lap before and not since the tick began.
    if (label === 'dfinder') finderMs = performance.now() - lapStart;
    lapStart = performance.now();
  };
  const world = testWorld({ config: { perfLap } });
  let worstMs = 0;
  for (let index = 0; index < SEEKERS; index++) {
    const pid = world.addPlayer('warrior', `Seeker${index}`);
    // Index 0, 4, 8 and so on: 50 of the 200 offer to tank, the other 150 only deal damage.
    const tanks = index % 4 === 0;
    world.setPlayerLevel(20, pid);
    world.applyTalents({ spec: tanks ? 'prot' : 'arms', rows: {} }, pid);
    setRoles(world.ctx, pid, tanks ? ['tank', 'dps'] : ['dps']);
    joinQueue(world.ctx, pid, WANTED);
    const start = performance.now();
    world.tick();
    worstMs = Math.max(worstMs, performance.now() - start);
  }
  // Had a group formed, the queue would be shorter and both figures would describe a lighter load.
  if (world.ctx.dungeonFinder.queue.length !== SEEKERS) throw new Error('Not all of them are waiting');
  let restingMs = 0;
  for (let tick = 0; tick < SEEKERS; tick++) {
    world.tick();
    restingMs += finderMs / SEEKERS;
  }
  return [
    row('worst tick while 200 join a queue without a healer', worstMs, 'ms', 50, 'ms a tick may take', 1),
    row('the finder in a tick of that queue, unchanged', restingMs, 'ms', 50, 'ms a tick may take', 0.01),
  ];
}
