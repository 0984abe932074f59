// Where zones touch, and where one passes from the one into the other.
import { type ZoneDef, zoneMaxX, zoneMinX } from '../zones/zoneDef';

export type Side = 'west' | 'east' | 'south' | 'north';

function touches(zone: ZoneDef, other: ZoneDef, side: Side): boolean {
  if (side === 'south') return other.zMax === zone.zMin;
  if (side === 'north') return other.zMin === zone.zMax;
  return side === 'west' ? zoneMaxX(other) === zoneMinX(zone) : zoneMinX(other) === zoneMaxX(zone);
}

/** The stretch of border that two touching zones share. */
function sharedStretch(zone: ZoneDef, other: ZoneDef, side: Side): { lo: number; hi: number } {
  if (side === 'west' || side === 'east')
    return { lo: Math.max(zone.zMin, other.zMin), hi: Math.min(zone.zMax, other.zMax) };
  return { lo: Math.max(zoneMinX(zone), zoneMinX(other)), hi: Math.min(zoneMaxX(zone), zoneMaxX(other)) };
}

/** The neighbour on one side that is nearest to a place along that side, and how far off its stretch begins. */
export function neighbour(zones: readonly ZoneDef[], zone: ZoneDef, side: Side, along: number) {
  let nearest: { zone: ZoneDef; gap: number } | undefined;
  for (const other of zones) {
    if (!touches(zone, other, side)) continue;
    const { lo, hi } = sharedStretch(zone, other, side);
    const gap = Math.max(lo - along, 0, along - hi);
    if (hi > lo && (!nearest || gap < nearest.gap)) nearest = { zone: other, gap };
  }
  return nearest;
}

export interface ZoneBorder {
  /** `h`: at a fixed z. `v`: at a fixed x. */
  kind: 'h' | 'v';
  at: number;
  lo: number;
  hi: number;
  passAt: number;
  sealed: boolean;
}

const SEALED_BORDER_SHIFT = 15;

export function zoneBorders(zones: readonly ZoneDef[]): ZoneBorder[] {
  const borders: ZoneBorder[] = [];
  for (const a of zones) {
    for (const b of zones) {
      const across = sharedStretch(a, b, 'north');
      if (touches(a, b, 'north') && across.hi - across.lo > 1) {
        const sealed = b.sealedSouthBorder === true;
        borders.push({
          kind: 'h',
          at: a.zMax + (sealed ? SEALED_BORDER_SHIFT : 0),
          ...across,
          passAt: b.southPassX ?? 0,
          sealed,
        });
      }
      const along = sharedStretch(a, b, 'east');
      if (touches(a, b, 'east') && along.hi - along.lo > 1) {
        const passAt = b.westPassZ ?? a.eastPassZ ?? (along.lo + along.hi) / 2;
        borders.push({ kind: 'v', at: zoneMaxX(a), ...along, passAt, sealed: false });
      }
    }
  }
  return borders;
}
