/** In CSS pixels. A plate stands on its anchor: half its width to each side, its height above. */
interface Plate {
  readonly id: number;
  sx: number;
  sy: number;
  width: number;
  height: number;
}

const DEEPEST_DROP = 24; // pixels below its lowest anchor that a stack may reach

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
function gatherNeighbours(from: number, direction: 1 | -1, widest: number): void {
  const { sx, sy, width, height } = sorted[from];
  for (let i = from + direction; i >= 0 && i < sorted.length; i += direction) {
    const other = sorted[i];
    const apart = Math.abs(other.sx - sx);
    if (apart > (width + widest) / 2) return;
    if (taken[i] || apart > (width + other.width) / 2 || other.sy < sy - height || sy < other.sy - other.height)
      continue;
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
  let widest = 0;
  for (let i = 0; i < Math.min(count, plates.length); i++) {
    if (!Number.isFinite(plates[i].sx + plates[i].sy)) continue;
    sorted.push(plates[i]);
    widest = Math.max(widest, plates[i].width);
  }
  sortBy(sorted, 'sx');
  if (taken.length < sorted.length) taken = new Uint8Array(2 * sorted.length);
  taken.fill(0);

  for (let first = 0; first < sorted.length; first++) {
    if (taken[first]) continue;
    taken[first] = 1;
    members.length = group.length = 0;
    members.push(first);
    for (let next = 0; next < members.length; next++) {
      gatherNeighbours(members[next], 1, widest);
      gatherNeighbours(members[next], -1, widest);
      group.push(sorted[members[next]]);
    }
    if (group.length > 1) stackGroup();
  }
  return plates;
}

/** Each plate goes under those before it that share its columns; plates that merely hang on one chain share a row. */
function stackGroup(): void {
  sortBy(group, 'id');
  let middles = 0;
  let lowest = -Infinity;
  let stackHeight = 0;
  for (let i = 0; i < group.length; i++) {
    const plate = group[i];
    middles += plate.sy - plate.height / 2;
    lowest = Math.max(lowest, plate.sy);
    let top = 0;
    for (let before = 0; before < i; before++) {
      const other = group[before];
      if (Math.abs(other.sx - plate.sx) <= (other.width + plate.width) / 2) top = Math.max(top, other.sy);
    }
    plate.sy = top + plate.height;
    stackHeight = Math.max(stackHeight, plate.sy);
  }
  // A tall stack grows upward, as far as the screen allows, or it would hide those whom it names.
  const top = Math.max(0, Math.min(middles / group.length - stackHeight / 2, lowest + DEEPEST_DROP - stackHeight));
  for (const plate of group) plate.sy += top;
}
