/*
 * Rides one player into each toured zone in turn and lists the longest task of each ride; as the
 * page is never reloaded, what one ride has loaded can still be there for the next.
 */
import { passUnnoticed } from '../../../e2e/lands/zoneStation';
import { touredZones } from '../../../e2e/lands/zoneViews';
import { ScriptedPlayer } from '../../../e2e/player';
import { rideInto } from '../ride';
import { type Row, row } from '../table';

/** On one page, as in an evening's play. */
export async function measure(): Promise<Row[]> {
  const rider = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink: 3, unseen: true });
  try {
    await rider.enter();
    await passUnnoticed(rider);
    const rows: Row[] = [];
    for (const { zone } of touredZones) {
      const longest = await rideInto(rider, zone);
      // A zone without a reading gets no row, while a reading of 0 would still get one.
      if (longest !== null)
        rows.push(row(`riding into ${zone.name}, longest task besides drawing`, longest, 'ms', 50, 'ms budget', 1));
    }
    return rows;
  } finally {
    await rider.leave();
  }
}
