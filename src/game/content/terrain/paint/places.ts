// Which places a point lies in, and how deep.

import { activeWorld, hasCustomTopology } from '../../activeWorld';
import { distanceToSegment } from '../../shared/geometry';
import { fractalNoise, valueNoise } from '../../shared/noise';
import { lerp, smoothstep } from '../../shared/numbers';
import type { WorldAssembly } from '../../zones/assembly';
import type { Place } from '../../zones/place';
import { unpaintedShare } from '../biomes';
import { CellIndex, length, oncePer } from '../cellIndex';
import { currentWaterLevel } from '../water';

/** The rim strays in and out by a share of the radius, up to some yards. */
const RAGGED = { share: 0.3, most: 5 };
const HEIGHT_FADE = 0.4; // yards

const strayOf = ({ radius }: Place): number => Math.min(RAGGED.most, RAGGED.share * radius);

/** A circle that holds all of a place. */
export function placeExtent(place: Place): { x: number; z: number; reach: number } {
  const { x, z, radius, to = place } = place;
  return { x: (x + to.x) / 2, z: (z + to.z) / 2, reach: length(to.x - x, to.z - z) / 2 + radius + strayOf(place) };
}

const indexOf = oncePer((world: WorldAssembly) => {
  const cells = new CellIndex<Place>(16);
  for (const place of world.places ?? []) {
    const { x, z, reach } = placeExtent(place);
    cells.add(place, x, z, reach);
  }
  return cells;
});

/** Those that may reach the point, lowest first. */
export function placesNear(x: number, z: number): readonly Place[] {
  return indexOf(activeWorld()).at(x, z);
}

/** Swayed, or its patches would be squares that lie north and south. */
function patchNoise(x: number, z: number, salt: number): number {
  const across = 0.21 * x + 0.4 * Math.sin(0.33 * z + 0.11 * x);
  const along = 0.21 * z + 0.4 * Math.sin(0.37 * x - 0.13 * z);
  return valueNoise(across + salt, along, 612);
}

/** 0 outside, 1 well inside. */
export function placeShare(place: Place, x: number, z: number, height: number): number {
  const { radius, to, edge = radius / 3, strength = 1, heights } = place;
  const distance = to ? distanceToSegment(place, to, x, z) : length(x - place.x, z - place.z);
  const stray = strayOf(place);
  if (distance >= radius + stray) return 0;
  // On the built-in land only a map's author paints, over its places too. Other worlds lay theirs on the paint.
  let share = hasCustomTopology() ? 1 : unpaintedShare(x, z);
  // Deep inside, the rim's noise could change nothing.
  if (distance > radius - stray - edge) {
    const rim = radius + 2 * stray * (fractalNoise(0.14 * x, 0.14 * z, 611, 2) - 0.5);
    share *= smoothstep(0, edge, rim - distance);
  }
  if (strength < 1) share *= smoothstep(-0.2, 0.2, strength - patchNoise(x, z, radius));
  if (!heights) return share;
  const above = height - currentWaterLevel();
  return share * smoothstep(-HEIGHT_FADE, HEIGHT_FADE, Math.min(above - heights[0], heights[1] - above));
}

/** One of the places' numbers at a point, blended from `usual` by how deep it lies in each. */
export function placeValue(
  field: 'grassHeight' | 'flowers' | 'reeds' | 'gloom',
  x: number,
  z: number,
  height: number,
  usual: number,
): number {
  let value = usual;
  for (const place of placesNear(x, z)) {
    const own = place[field];
    if (own !== undefined) value = lerp(value, own, placeShare(place, x, z, height));
  }
  return value;
}

/** The topmost place that decides a matter at a point. */
export function placeDeciding(
  field: 'undergrowth' | 'trees' | 'unlit',
  x: number,
  z: number,
  height: number,
): Place | undefined {
  return placesNear(x, z).findLast((place) => place[field] && placeShare(place, x, z, height) > 0.25);
}
