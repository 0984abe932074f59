// The ground that heaves: slabs of the land itself break loose in waves, from the middle of a quake to its edge.
import { type BufferGeometry, Color, CylinderGeometry, Vector3 } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN, lerp, smoothstep } from '../../../game/content/shared/numbers';
import { groundColourAt, groundPaletteAt } from '../../../game/content/terrain/paint/palette';
import { QUAKE_EVERY } from '../ground/standingZones';
import type { StandingZone } from '../ground/zoneStage';
import { faceted, GEM, opaqueForm } from './base/forms';
import { matter } from './base/paints';
import { Place } from './base/place';
import type { ShowStage } from './base/showStage';
import { hash } from './base/timing';
import type { Show, Troupe } from './show';

const SLABS = 20;
/** Yards. They reach so far down that even at its highest none hovers. */
const SIZE = { least: 0.8, most: 1.5, thickness: 1.9, turf: 0.12 };
/** Yards over the land: between two waves, at their height, and before and after all. */
const LIFT = { rests: 0.24, leaps: 0.9, sunk: -0.6 };
/** Radians by which they lean: at rest, and more with each leap. */
const TILT = { rests: 0.16, leaps: 0.3 };
/** Yards from somebody's feet: up to there a slab stays down, and from there on it leaps freely, or he would be hidden. */
const TRODDEN = { on: 1, free: 2.8 };
/** Seconds that a wave takes to the edge, and broken ground to sink back. */
const WAVE = 0.45;
const SINKS = 0.3;
/** Radians from one slab to the next, which leaves no rows. */
const SPREAD = 2.4;

const CORNERS = 8;

/** A piece of broken ground: no side is as long as the next. */
function brokenPiece(): BufferGeometry {
  const piece = new CylinderGeometry(1, 1.15, 1, CORNERS).translate(0, -0.5, 0);
  const { position } = piece.attributes;
  for (let k = 0; k < position.count; k++) {
    const corner = Math.round((CORNERS * Math.atan2(position.getX(k), position.getZ(k))) / FULL_TURN + CORNERS);
    const reach = 0.62 + 0.5 * hash(corner % CORNERS);
    position.setXYZ(k, reach * position.getX(k), position.getY(k), reach * position.getZ(k));
  }
  return faceted(piece);
}

/** Earth, and the turf on it. */
export const SLAB = opaqueForm(8 * SLABS, brokenPiece);

const place = new Place();
const point = new Vector3();
const turf = matter(0);
const earth = matter(0);

function spot(k: number, { cloth: { x, z, radius } }: StandingZone): Vector3 {
  // The edge stays free, for it tells how far one is hurt.
  const reach = (radius - SIZE.most) * Math.sqrt((k + 0.7) / SLABS);
  return point.set(x + reach * Math.sin(SPREAD * k), 0, z + reach * Math.cos(SPREAD * k));
}

function heavingGround(stage: ShowStage): Show {
  const { solids, host, scene } = stage;
  const areas = stage.fx.zones.zones.all;
  /** What lies under each area is looked up once. */
  const lands = areas.map(() => ({
    x: Number.NaN,
    z: 0,
    turf: new Color(),
    earth: new Color(),
    heights: new Float32Array(SLABS),
  }));

  function landUnder(index: number): (typeof lands)[number] {
    const { x, z } = areas[index].cloth;
    const land = lands[index];
    if (land.x === x && land.z === z) return land;
    land.x = x;
    land.z = z;
    groundColourAt(x, z, scene.seed, land.turf);
    const { r, g, b } = groundPaletteAt(x, z).dirt;
    land.earth.setRGB(r, g, b);
    for (let k = 0; k < SLABS; k++) {
      spot(k, areas[index]);
      land.heights[k] = host.groundAt(point.x, point.z);
    }
    return land;
  }

  function freedomOf({ x, z }: Point): number {
    let nearest = TRODDEN.free;
    for (const { pos } of stage.units) nearest = Math.min(nearest, Math.hypot(pos.x - x, pos.z - z));
    return smoothstep(TRODDEN.on, TRODDEN.free, nearest);
  }

  function drawSlab(k: number, area: StandingZone, height: number): void {
    const { age, life } = area;
    const dice = hash(k + 0.1 * area.cloth.x);
    const waves = stage.still ? 0.9 : (age - (WAVE * k) / SLABS - 0.12 * dice) / QUAKE_EVERY;
    if (waves < 0) return;
    const wave = waves - Math.floor(waves);
    const leap = Math.min(wave / 0.07, Math.exp(-3 * (wave - 0.07))) * (0.5 + 0.5 * dice);
    const sunk = 1 - Math.min(1, 6 * age, (life - age) / SINKS);
    const free = freedomOf(spot(k, area));
    point.y = height + lerp(LIFT.rests + LIFT.leaps * leap * free, LIFT.sunk, sunk);
    const size = lerp(SIZE.least, SIZE.most, hash(3 * k));
    const tilt = TILT.rests + TILT.leaps * leap * free;
    place.at(point).turn(tilt * Math.sin(5 * k), 2.1 * k, tilt * Math.cos(3 * k));
    solids.put(SLAB, place.scale(size, SIZE.turf, 0.8 * size), turf);
    solids.put(SLAB, place.move(0, -1, 0).scale(1.03, SIZE.thickness / SIZE.turf, 1.03), earth);
    // A stone is thrown up with it, and falls back.
    const flight = 2.2 * wave;
    if (flight > 1 || stage.still) return;
    point.x += 0.9 * flight * Math.sin(4 * k);
    point.z += 0.9 * flight * Math.cos(4 * k);
    point.y = height + (2.4 + 2.6 * dice) * flight * (1 - flight);
    place.at(point).turn(7 * flight, k, 5 * flight);
    solids.put(GEM, place.scale(0.12 + 0.14 * dice), earth);
  }

  return {
    draw() {
      for (let index = 0; index < areas.length; index++) {
        const area = areas[index];
        if (!area.active || area.spec?.zone !== 'heave') continue;
        const land = landUnder(index);
        land.turf.toArray(turf);
        land.earth.toArray(earth);
        for (let k = 0; k < SLABS; k++) drawSlab(k, area, land.heights[k]);
      }
    },
  };
}

const shamanShows: Troupe = (stage) => [heavingGround(stage)];
export default shamanShows;
