// A dungeon or delve that was begun stays with its people: who bands together inside, or is left alone, keeps it.
import { isInstanceSpace } from '../../content/instances/space';
import type { Id } from '../../content/shared/constants';
import { groupMemberIds, partyOf } from '../groups/party';
import { characterKeyOf } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { instanceAt, instanceKeyFor } from './copies';
import { delveRunAt } from './delves/run';

interface Place {
  partyKey: string | null;
  enteredBy: ReadonlySet<string>;
  /** Seconds without players. */
  emptyFor: number;
  /** Not of a delve, which can't be reset. */
  clearedBy?: ReadonlySet<string>;
}

/**
 * For players whose group has changed. Each takes the place in which he stands, if it is nobody's now, and those in which all of
 * his group have been: they may only have gone to mend their gear. A leader brings along the dungeons that he has begun alone, but no
 * delve: his friend might be too green for its tier. Who is still inside comes before who is not, or who leaves the world.
 */
export function keepPlaces(ctx: WorldContext, pids: readonly Id[]): void {
  const isInside = ({ id, pos }: Entity) => isInstanceSpace(pos.x) && !ctx.players.get(id)?.leaving;
  const units = pids.flatMap((pid) => ctx.entities.get(pid) ?? []);
  for (const { id, pos } of units.sort((a, b) => Number(isInside(b)) - Number(isInside(a)))) {
    inherit(ctx, id, instanceAt(ctx, pos), ctx.instances, 'dungeonId');
    inherit(ctx, id, delveRunAt(ctx, pos), ctx.delveRuns, 'delveId');
  }
}

function inherit<P extends Place>(ctx: WorldContext, pid: Id, here: P | null, all: readonly P[], kind: keyof P): void {
  const key = instanceKeyFor(ctx, pid);
  const group = groupMemberIds(ctx, pid).map((member) => characterKeyOf(ctx, member));
  const own = partyOf(ctx, pid)?.leader === pid && `solo:${characterKeyOf(ctx, pid)}`;
  const known = all.filter(
    ({ partyKey, enteredBy, clearedBy }) =>
      (partyKey === own && clearedBy?.size === 0) || group.every((member) => enteredBy.has(member)),
  );
  for (const place of here ? [here, ...known] : known) {
    const isHeld = [...ctx.players.keys()].some((other) => instanceKeyFor(ctx, other) === place.partyKey);
    // What a script has claimed is the script's.
    const isGroups = /^(solo|party):/.test(place.partyKey ?? '');
    if (!isGroups || isHeld) continue;
    const another = all.find((other) => other[kind] === place[kind] && other.partyKey === key);
    // Who is left alone in a delve keeps the run in which he stands, and not one that he has walked out of before.
    const isLeftThere = place === here && !place.clearedBy && group.length === 1;
    if (another && isLeftThere && another.emptyFor > 0) another.partyKey = place.partyKey;
    else if (another) continue;
    place.partyKey = key;
  }
}
