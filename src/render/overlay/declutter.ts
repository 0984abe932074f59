interface Plate {
  readonly id: number;
  sx: number;
  sy: number;
}

// CSS pixels.
const OVERLAP_WIDTH = 100;
const OVERLAP_HEIGHT = 24;
export const ROW_SPACING = 24;

// Kept between calls, so that a frame allocates nothing.
const sorted: Plate[] = [];
const group: Plate[] = [];
let taken = new Uint8Array(64);
const members: number[] = [];

function sortBy(list: Plate[], field: 'sx' | 'id'): void {
  for (let i = 1; i < list.length; i++) {
    const plate = list[i];
    let slot = i;
    for (; slot > 0 && list[slot - 1][field] > plate[field]; slot--) list[slot] = list[slot - 1];
    list[slot] = plate;
  }
}

/** Adds the free plates that overlap `sorted[from]`, looking only as far along x as an overlap can reach. */
function gatherNeighbours(from: number, direction: 1 | -1): void {
  const { sx, sy } = sorted[from];
  for (let i = from + direction; i >= 0 && i < sorted.length; i += direction) {
    if (Math.abs(sorted[i].sx - sx) > OVERLAP_WIDTH) return;
    if (taken[i] || Math.abs(sorted[i].sy - sy) > OVERLAP_HEIGHT) continue;
    taken[i] = 1;
    members.push(i);
  }
}

/**
 * Plates that overlap, directly or through others, are stacked around their common middle.
 * The order is that of their ids, so they never swap places as their owners jostle.
 */
export function declutterNameplates<P extends Plate>(plates: P[], count = plates.length): P[] {
  sorted.length = 0;
  for (let i = 0; i < Math.min(count, plates.length); i++) {
    if (Number.isFinite(plates[i].sx + plates[i].sy)) sorted.push(plates[i]);
  }
  sortBy(sorted, 'sx');
  if (taken.length < sorted.length) taken = new Uint8Array(2 * sorted.length);
  taken.fill(0);

  for (let first = 0; first < sorted.length; first++) {
    if (taken[first]) continue;
    taken[first] = 1;
    members.length = group.length = 0;
    members.push(first);
    let sum = 0;
    for (let next = 0; next < members.length; next++) {
      gatherNeighbours(members[next], 1);
      gatherNeighbours(members[next], -1);
      group.push(sorted[members[next]]);
      sum += sorted[members[next]].sy;
    }
    sortBy(group, 'id');
    for (let row = 0; row < group.length; row++) {
      group[row].sy = sum / group.length + (row - (group.length - 1) / 2) * ROW_SPACING;
    }
  }
  return plates;
}
