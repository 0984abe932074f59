/*
 * Times the bare rules of the game, without a page: ticks of worlds from empty to crowded, memory
 * over a long run, and the making of ground. Each world is measured to its end before the next
 * begins, as all calls are synchronous.
 */
import { measureCostliestGround, measureGroundChunk } from '../groundChunks';
import { type Row, row } from '../table';
import {
  measureBuiltinWorld,
  measureCrowd,
  measureDelves,
  measureDungeons,
  measureEmptyWorld,
  measureEveryHub,
  measureMemory,
  measureRifts,
} from '../worldTicks';

export function measure(): Row[] {
  // `aim` is a share of the 50 ms: 0.3 stands for 15 ms and 0.006 for 0.3 ms. The empty world is
  // given none.
  const tick = (what: string, ms: number, aim?: number) =>
    row(`world tick, ${what}`, ms, 'ms', 50, 'ms a tick may take', aim);
  // Comes first, before the other worlds below have left anything on the heap.
  const memory = measureMemory();
  const ground = measureGroundChunk();
  // Its chunk is compared with the ordinary one above, of which it may take three times as long.
  const costliest = measureCostliestGround();
  return [
    tick('empty world', measureEmptyWorld().mean),
    tick('built-in world, one player', measureBuiltinWorld().mean, 0.006),
    tick('a player in every hub, one in the brood', measureEveryHub().mean, 0.06),
    tick('200 players, 1,000 creatures', measureCrowd().mean, 0.3),
    row('  what they do for their deeds', measureCrowd(600, false, 'deeds').stageMean, 'ms', 0.5, 'ms budget', 1),
    tick('the same, half with pets, ten with armies', measureCrowd(600, true).mean, 0.3),
    tick('200 players fighting in dungeons', measureDungeons().mean, 0.3),
    tick('all delves claimed and fighting', measureDelves().mean, 0.3),
    tick('all 48 rift runs claimed and fighting', measureRifts().mean, 0.3),
    row('memory after 100,000 ticks', memory.afterMb, 'MB', memory.beforeMb, 'MB before', 1.1),
    row('ground chunk', ground.chunkMs, 'ms', ground.heightsMs, 'ms for its bare heights', 2),
    row(`  in ${costliest.zone}`, costliest.chunkMs, 'ms', ground.chunkMs, 'ms in the vale', 3),
  ];
}
