// Where zones touch, and where one passes from the one into the other.
import { zonesOf } from '../activeWorld';
import { smoothstep } from '../shared/numbers';
import type { WorldAssembly } from '../zones/assembly';
import { distanceToZone, type ZoneDef, zoneAtOrNear, zoneHolds, zoneMaxX, zoneMinX } from '../zones/zoneDef';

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

/**
 * 0 where the side is shared with a neighbour, 1 where it is open.
 * @public
 */
export function sideFade(world: WorldAssembly, zone: ZoneDef, side: Side, along: number): number {
  return smoothstep(0, 21, neighbour(zonesOf(world), zone, side, along)?.gap ?? Infinity);
}

/**
 * Yards inside the open edge of the world; negative outside every zone.
 * @public
 */
export function zoneEdgeDistance(world: WorldAssembly, x: number, z: number): number {
  const zones = zonesOf(world);
  const zone = zoneAtOrNear(zones, x, z);
  if (!zoneHolds(zone, x, z)) return -distanceToZone(zone, x, z);
  const ifOpen = (side: Side, along: number, distance: number) =>
    neighbour(zones, zone, side, along)?.gap === 0 ? Infinity : distance;
  return Math.min(
    ifOpen('west', z, x - zoneMinX(zone)),
    ifOpen('east', z, zoneMaxX(zone) - x),
    ifOpen('south', x, z - zone.zMin),
    ifOpen('north', x, zone.zMax - z),
  );
}

export interface ZoneBorder {
  /** `h`: at a fixed z. `v`: at a fixed x. */
  kind: 'h' | 'v';
  at: number;
  lo: number;
  hi: number;
  /** No zone reaches past its ends. */
  fullRow: boolean;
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
        const fullRow = zones.every(
          (zone) =>
            zone.zMax <= a.zMax || zone.zMin > a.zMax || (zoneMinX(zone) >= across.lo && zoneMaxX(zone) <= across.hi),
        );
        borders.push({
          kind: 'h',
          at: a.zMax + (sealed ? SEALED_BORDER_SHIFT : 0),
          ...across,
          fullRow,
          passAt: b.southPassX ?? 0,
          sealed,
        });
      }
      const along = sharedStretch(a, b, 'east');
      if (touches(a, b, 'east') && along.hi - along.lo > 1) {
        const passAt = b.westPassZ ?? a.eastPassZ ?? (along.lo + along.hi) / 2;
        borders.push({ kind: 'v', at: zoneMaxX(a), ...along, fullRow: false, passAt, sealed: false });
      }
    }
  }
  return borders;
}
