// A dungeon or delve that was begun stays with its people: who bands together inside, or is left alone there, keeps it.
import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';
import { instanceAt, instanceKeyFor } from './copies';
import { delveRunAt } from './delves/run';

interface Place {
  partyKey: string | null;
}

/** For players whose group has changed. The first of them takes the place in which he stands, if it is nobody's now. */
export function keepPlaces(ctx: WorldContext, pids: readonly Id[]): void {
  for (const pid of pids) {
    const unit = ctx.entities.get(pid);
    const copy = unit && instanceAt(ctx, unit.pos);
    const run = unit && delveRunAt(ctx, unit.pos);
    if (copy) inherit(ctx, pid, copy, ctx.instances, 'dungeonId');
    if (run) inherit(ctx, pid, run, ctx.delveRuns, 'delveId');
  }
}

function inherit<P extends Place>(ctx: WorldContext, pid: Id, place: P, all: readonly P[], kind: keyof P): void {
  const key = instanceKeyFor(ctx, pid);
  const isHeld = [...ctx.players.keys()].some((other) => instanceKeyFor(ctx, other) === place.partyKey);
  // What a script has claimed is the script's.
  const isGroups = /^(solo|party):/.test(place.partyKey ?? '');
  const hasAnother = all.some((other) => other[kind] === place[kind] && other.partyKey === key);
  if (isGroups && !isHeld && !hasAnother) place.partyKey = key;
}
