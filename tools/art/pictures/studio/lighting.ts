// From a stage to linear light, three values a pixel.

import { Box3, Vector3 } from 'three';
import { valueNoise } from '../../../../src/game/content/shared/noise';
import { clamp, clamp01, smoothstep } from '../../../../src/game/content/shared/numbers';
import { Air } from './air';
import { boxBlur } from './fields';
import { Film } from './film';
import { type Mesh, tone } from './mesh';
import { HEIGHT, type Lamp, NEAREST, type Stage, WIDTH } from './stage';
import { FIRM, GROUND, LOOSE } from './wind';

const SHADOW_SIDE = 1800; // pixels
/** A mirrored ray that is farther behind a thing than this share of its distance has passed it by. */
const THICKNESS = 1.16;
/**
 * Stands in for endless depth, so that one over the nearness of an empty pixel stays finite.
 */
const FARTHEST = 1e5; // yards
/** Nearness of the sky. */
export const FARTHEST_SEEN = Math.fround(1 / FARTHEST);

/**
 * Undoes the projection for a pixel at depth z. The eye is at x = 0 and z = 0, but y is a true
 * height, so the eye's own height is added.
 */
function placeAt({ view }: Stage, x: number, y: number, z: number, out: Vector3): Vector3 {
  return out.set(((x - WIDTH / 2) * z) / view.focal, view.eye + ((view.horizon * HEIGHT - y) * z) / view.focal, z);
}

/** What the sun sees of all that the eye sees within reach. */
function sunFilm(stage: Stage, nearness: Float32Array, toSun: Vector3, reach: number): Film {
  const aside = new Vector3(0, 1, 0).cross(toSun).normalize();
  const up = toSun.clone().cross(aside);
  // All three products are taken before set writes any of them. The new z grows toward the sun and
  // so serves as nearness.
  const turn = (point: Vector3) => point.set(point.dot(aside), point.dot(up), point.dot(toSun));
  const bounds = new Box3();
  // A sample of the pixels is enough to frame what the eye sees, so the film's pixels aren't spent
  // elsewhere.
  for (let pixel = 0; pixel < nearness.length; pixel += 97) {
    if (nearness[pixel] > 1 / reach)
      bounds.expandByPoint(turn(placeAt(stage, pixel % WIDTH, pixel / WIDTH, 1 / nearness[pixel], new Vector3())));
  }
  // Only x and y are moved and stretched to the film. Depth keeps its yards, which is why the
  // slack for the sun is given in yards.
  const corner = bounds.min.clone().setZ(0);
  const scale = new Vector3(SHADOW_SIDE, SHADOW_SIDE, 1).divide(bounds.getSize(new Vector3()).setZ(1));
  return new Film(
    SHADOW_SIDE,
    SHADOW_SIDE,
    { project: (point) => turn(point).sub(corner).multiply(scale) },
    stage.things,
  );
}

/**
 * The film looks from the lamp back toward the viewer, along falling z.
 */
function lampFilm(stage: Stage, { place }: Lamp): Film {
  const project = (point: Vector3): void => {
    point.sub(place);
    // With a lamp at z = 20, a place at z = 10 has nearness 0.1. Places level with the lamp or
    // deeper become NaN, and reaches then calls them lit.
    const nearness = -point.z > NEAREST ? -1 / point.z : Number.NaN;
    point.set(
      (0.5 + 0.17 * point.x * nearness) * SHADOW_SIDE,
      (0.5 + 0.3 * point.y * nearness) * SHADOW_SIDE,
      nearness,
    );
  };
  return new Film(SHADOW_SIDE, SHADOW_SIDE, { project, perspective: true }, stage.things);
}

/** The eye is level, so what the water mirrors stands in the same column of the picture. */
function mirrorInWater(stage: Stage, air: Air, nearness: Float32Array, wet: Uint8Array, light: Float32Array): void {
  const {
    view,
    mood: { water },
  } = stage;
  if (!water) return;
  const horizon = view.horizon * HEIGHT;
  const deep = new Vector3(...tone(water.colour));
  const [place, colour] = [new Vector3(), new Vector3()];
  for (let pixel = 0; pixel < wet.length; pixel++) {
    if (!wet[pixel]) continue;
    const [x, y] = [pixel % WIDTH, Math.floor(pixel / WIDTH)];
    // Depth at which the eye's ray meets the water. With the eye 2 yards above it, a focal length
    // of 1000 and a pixel 50 rows under the horizon, that is 40 yards.
    placeAt(stage, x, y, ((view.eye - water.level) * view.focal) / (y - horizon), place);
    const [across, away] = [(x - WIDTH / 2) / ((y - horizon) * 0.3 + 20), 70 * Math.log(y - horizon + 30)];
    const wave = stage.passing(9, (gone) => valueNoise(across, away - gone, 5)) - 0.5;
    const column = clamp(Math.round(x + wave * water.ripple), 0, WIDTH - 1);
    const slope = (y - horizon + wave * water.ripple) / view.focal;
    // A ray that meets nothing ends as far above the horizon as the pixel, moved by its wave, lies
    // below it.
    const last = Math.max(0, Math.round(horizon - slope * view.focal));
    let row = y - 1;
    // The mirrored ray has reached the nearness on the right when it passes a row.
    for (; row > last; row--) {
      // Seen from the eye, the mirrored ray starts twice the eye's height over the water too low.
      // With height 2, focal length 1000 and slope 0.05, it is 80 yards away on the horizon's row
      // and 160 yards 25 rows higher.
      const rayNearness = (slope + (row - horizon) / view.focal) / (2 * (view.eye - water.level));
      const met = nearness[row * WIDTH + column];
      // Wet rows can't be met, since their light isn't finished. The added 0.002 keeps the window
      // open far off, where the ray's nearness goes to nothing.
      if (!wet[row * WIDTH + column] && met >= rayNearness && met < rayNearness * THICKNESS + 0.002) break;
    }
    row = Math.max(row, last);
    // Reaching the last row means no hit, so the sky is worked out afresh, whatever stands in that
    // row.
    if (row === last) air.sky(column, row, colour);
    else colour.fromArray(light, (row * WIDTH + column) * 3);
    // Looking down more steeply shows more of the water's own colour: 0.22 at slope 0, 0.55 at
    // slope 0.3, before the wave's part.
    colour.lerp(deep, clamp01(0.22 + slope * 1.1 + wave * 0.25));
    // The mirrored colour already carries its own haze, so the water adds only that of a shortened
    // depth.
    air.veil(x, y, place.setZ(place.z * 0.4), colour);
    colour.toArray(light, pixel * 3);
  }
  drawOut(light, wet, water.ripple);
}

/** Small waves draw what is mirrored out toward the viewer. */
function drawOut(light: Float32Array, wet: Uint8Array, reach: number): void {
  // Reads from a copy, or each pixel would blur rows that were already blurred.
  const mirrored = light.slice();
  for (let pixel = reach * WIDTH; pixel < wet.length - reach * WIDTH; pixel++) {
    if (!wet[pixel]) continue;
    let [red, green, blue, weight] = [0, 0, 0, 0];
    for (let row = -reach; row <= reach; row++) {
      const near = pixel + row * WIDTH;
      if (!wet[near]) continue;
      // Weights form a tent: a reach of 2 gives 1, 2, 3, 2, 1. Dry pixels are left out of sum and
      // weight alike, so the shore doesn't bleed into the water.
      const share = reach + 1 - Math.abs(row);
      red += share * mirrored[near * 3];
      green += share * mirrored[near * 3 + 1];
      blue += share * mirrored[near * 3 + 2];
      weight += share;
    }
    light.set([red / weight, green / weight, blue / weight], pixel * 3);
  }
}

export interface Lit {
  air: Air;
  light: Float32Array;
  nearness: Float32Array;
  /** How firm each pixel stands in the wind. */
  hold: Int8Array;
}

export function lightStage(stage: Stage): Lit {
  const { view, mood, lamps } = stage;
  const air = new Air(stage);
  const film = new Film(WIDTH, HEIGHT, stage.lens, stage.things);
  const nearness = film.nearness.map((near) => Math.max(near, 1 / FARTHEST));
  // What lies deeper than its surroundings in the picture gets less of the sky's light.
  const around = boxBlur(nearness, WIDTH, 1, 9);
  const toSun = new Vector3(...(mood.sun?.from ?? [0, 1, 0])).normalize();
  const sunlight = new Vector3(...(mood.sun?.colour ?? []));
  const sunSees = mood.sun && sunFilm(stage, nearness, toSun, mood.sun.reach);
  const texel = (mood.sun?.reach ?? 0) / SHADOW_SIDE;
  // A lamp that throws no shadows gets no film, and shines through everything.
  const lampSees = lamps.map((lamp) => lamp.throws && lampFilm(stage, lamp));
  const [above, below] = [new Vector3(...mood.ambient.above), new Vector3(...mood.ambient.below)];
  // Scratch vectors shared with shade, which expects colour, normal, place and ray to be set for
  // its pixel.
  const [colour, normal, place, ray, falling, rim, probe] = Array.from({ length: 7 }, () => new Vector3());

  function shade(pixel: number, { leafy, thin }: Mesh): void {
    // The ray runs away from the eye, so a positive product means a back side. Solid meshes get
    // some leeway, because blended normals near an outline may lean away a little.
    if (!leafy && normal.dot(ray) > (thin ? 0 : 0.25)) normal.negate();
    const edge = (1 - Math.abs(normal.dot(ray))) ** 3 * (leafy ? 0 : 1 - Math.abs(normal.y));
    // Full when the surroundings are 3 to 5 percent nearer, gone at 30 percent: a distant thing
    // isn't darkened by what merely stands before it.
    const sunk =
      smoothstep(0, 0.03, around[pixel] / nearness[pixel] - 1) *
      smoothstep(0.3, 0.05, around[pixel] / nearness[pixel] - 1);
    falling.lerpVectors(below, above, 0.5 + 0.5 * normal.y).multiplyScalar(1 - 0.4 * sunk);
    rim.setScalar(0);
    if (sunSees) {
      // Starting a little off the surface keeps it from shading itself.
      sunSees.lens.project(probe.copy(place).addScaledVector(normal, texel * 1.6));
      const open = sunSees.reaches(probe, leafy ? 0.9 : texel * 3);
      const facing = normal.dot(toSun);
      falling.addScaledVector(sunlight, open * (leafy ? 0.75 * clamp01(0.25 + 0.75 * facing) : clamp01(facing)));
      rim.addScaledVector(sunlight, open * edge * clamp01(facing * 2));
    }
    for (let k = 0; k < lamps.length; k++) {
      const span = probe.subVectors(lamps[k].place, place).lengthSq();
      // Has to be read before probe is reused for the shadow test.
      const facing = normal.dot(probe) / Math.sqrt(span);
      // Span is the squared distance. The share is about 0.5 at 1 yard and 0.0074 at 10; the 1
      // keeps it finite at the lamp itself.
      let share = 1 / (1 + span + (span * span) / 300);
      const sees = lampSees[k];
      if (sees) {
        sees.lens.project(probe.copy(place).addScaledVector(normal, 0.1));
        share *= sees.reaches(probe, probe.z * 0.03);
      }
      falling.addScaledVector(lamps[k].colour, share * clamp01(0.12 + 0.88 * facing));
      rim.addScaledVector(lamps[k].colour, share * edge * clamp01(facing * 2));
    }
    // Colours brighter than white glow by themselves: from 0.95 to 1.3 the falling light gives way
    // to a plain 1.
    const shining = smoothstep(0.95, 1.3, Math.max(colour.x, colour.y, colour.z));
    colour.multiply(falling.multiplyScalar(1 - shining).addScalar(shining)).addScaledVector(rim, 0.12);
  }

  const light = new Float32Array(WIDTH * HEIGHT * 3);
  const wet = new Uint8Array(WIDTH * HEIGHT);
  const hold = new Int8Array(WIDTH * HEIGHT);
  for (let pixel = 0; pixel < wet.length; pixel++) {
    const x = pixel % WIDTH;
    const y = (pixel - x) / WIDTH;
    placeAt(stage, x, y, 1 / nearness[pixel], place);
    const distance = ray
      .copy(place)
      .setY(place.y - view.eye)
      .length();
    ray.divideScalar(distance);
    // Tested by place, not by mesh: an empty pixel well below the horizon lies far under the level
    // too, so open water needs no mesh.
    if (mood.water && place.y < mood.water.level) {
      wet[pixel] = 1;
      continue;
    }
    const mesh = film.surfaceAt(pixel, colour, normal);
    if (mesh) {
      if (!mesh.shines) shade(pixel, mesh);
      air.veil(x, y, place, colour);
      hold[pixel] = mesh.leafy ? LOOSE : mesh.name === 'land' ? GROUND : FIRM;
    } else air.sky(x, y, colour);
    // Smoke and halos lie before the thing, so they go over its veiled colour.
    air.smoke(x, y, place, colour);
    air.halos(ray, distance, colour);
    colour.toArray(light, pixel * 3);
  }
  // Comes last, because it copies the finished light of the dry pixels.
  mirrorInWater(stage, air, nearness, wet, light);
  return { air, light, nearness, hold };
}
