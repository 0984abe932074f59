// Relief only, to be laid over a model's own colour. Each family is one grey picture of heights; all maps follow from it.
import { createCanvas } from '@napi-rs/canvas';
import { clamp01, FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { fnv1aHash } from '../../../../src/game/content/shared/random';
import type { ArtRow } from '../../pipeline/artRow';
import {
  blur,
  css,
  type Dice,
  dice,
  ellipse,
  fieldOf,
  leafStroke,
  normalMap,
  type Pen,
  pictureOf,
  reliefOf,
  resized,
  wrapped,
} from '../brush';

const SIDE = 512;
const KEPT_SIDE = 256;
const grey = (level: number, alpha = 1): string => css([level, level, level], alpha);

/** Lays on `count` marks. Each gets three random numbers, the same for all its wrapped copies. */
function scatter(
  pen: Pen,
  random: Dice,
  count: number,
  reach: number,
  mark: (a: number, b: number, c: number) => void,
) {
  // `reach` is kept at half the longest stroke or more: bark's longest is 310 against a reach of
  // 160. Lengthen a stroke and the reach has to follow, or a mark could be cut at the tile's edge.
  for (let i = 0; i < count; i++) {
    const [a, b, c] = [random(), random(), random()];
    wrapped(pen, random() * SIDE, random() * SIDE, reach, () => mark(a, b, c));
  }
}

/**
 * Leaves the pen turned, and some marks build on that: rock's second stroke, with a turn of 0,
 * lies along its first.
 */
function stroke(pen: Pen, turn: number, length: number, width: number, fill: string): void {
  pen.rotate(turn);
  pen.fillStyle = fill;
  leafStroke(pen, length, width);
}

const UPRIGHT = Math.PI / 2;
type Painter = (pen: Pen, random: Dice) => void;
/**
 * Grey stands for height: paint lighter than the ground of 128 rises, darker sinks. `more` names
 * the one map a family gets beyond the usual three.
 */
const families: Record<string, { roughness: number; more?: string; paint: Painter }> = {
  bark: {
    roughness: 0.9,
    more: 'AmbientOcclusion',
    paint(pen, random) {
      scatter(pen, random, 150, 160, (a, b, c) =>
        stroke(pen, UPRIGHT + (a - 0.5) * 0.2, 170 + 140 * b, 26, grey(150 + 90 * c)),
      );
      // Furrows at 35 go on after the plates at 150 to 240, or the plates would bury them.
      scatter(pen, random, 70, 160, (a, b) => stroke(pen, UPRIGHT + (a - 0.5) * 0.25, 140 + 160 * b, 9, grey(35)));
    },
  },
  wood: {
    roughness: 0.75,
    paint(pen, random) {
      scatter(pen, random, 220, 200, (a, b, c) =>
        stroke(pen, UPRIGHT + (a - 0.5) * 0.04, 200 + 200 * b, 4, grey(85 + 90 * c)),
      );
      scatter(pen, random, 2, 40, () => {
        // Largest first, or it would hide the smaller ones.
        for (let ring = 4; ring > 0; ring--) {
          pen.fillStyle = grey(ring % 2 ? 80 : 150);
          ellipse(pen, 0, 0, ring * 4, ring * 9);
        }
      });
      pen.fillStyle = grey(40);
      pen.fillRect(SIDE / 2, 0, 5, SIDE);
    },
  },
  stone: {
    roughness: 0.85,
    more: 'AmbientOcclusion',
    paint(pen, random) {
      // Rounding leaves four directions: 0, 45, 90 and 135 degrees.
      scatter(pen, random, 420, 40, (a, b, c) =>
        stroke(pen, (Math.floor(a * 4) * Math.PI) / 4, 36 + 40 * b, 18, grey(90 + 80 * c, 0.8)),
      );
      scatter(pen, random, 16, 20, (a, b) => stroke(pen, a * 3, 14 + 20 * b, 12, grey(55)));
    },
  },
  rock: {
    roughness: 0.9,
    more: 'AmbientOcclusion',
    paint(pen, random) {
      scatter(pen, random, 130, 100, (a, b, c) => {
        stroke(pen, (a - 0.5) * 0.7, 108 + 80 * b, 58, grey(50));
        // Shifts the lighter slab along the turned axis, so a dark rim of the first stroke stays
        // as a ledge's shadow.
        pen.translate(0, -5);
        stroke(pen, 0, 100 + 80 * b, 54, grey(110 + 100 * c));
      });
    },
  },
  plaster: {
    roughness: 0.9,
    paint(pen, random) {
      scatter(pen, random, 110, 130, (a, b, c) =>
        stroke(pen, a * 1.6 - 0.8, 130 + 120 * b, 50, grey(100 + 60 * c, 0.6)),
      );
      scatter(pen, random, 3, 170, (a, b) => {
        pen.rotate(a * FULL_TURN);
        for (let piece = 0; piece < 4; piece++) {
          // Turns add up with alternating signs, so pieces swing to one side and back while the
          // crack keeps its course. Four steps of 36 make 144, within the reach of 170.
          pen.translate(18, 0);
          stroke(pen, (piece % 2 ? 1 : -1) * (0.3 + 0.5 * b), 44, 2.5, grey(50));
          pen.translate(18, 0);
        }
      });
    },
  },
  metal: {
    roughness: 0.45,
    more: 'Metalness',
    paint(pen, random) {
      scatter(pen, random, 700, 14, (a) => {
        const radius = 5 + 7 * a;
        const dimple = pen.createRadialGradient(0, 0, 0, 0, 0, radius);
        dimple.addColorStop(0, grey(85));
        // The rim ends in the ground's own 128, fully clear, so a dimple has no edge.
        dimple.addColorStop(1, grey(128, 0));
        pen.fillStyle = dimple;
        ellipse(pen, 0, 0, radius, radius);
      });
      scatter(pen, random, 9, 70, (a, b) => stroke(pen, a * 3, 60 + 70 * b, 2, grey(175)));
    },
  },
  fabric: {
    roughness: 0.95,
    paint(pen) {
      for (let row = 0; row < SIDE / 4; row++) {
        for (let column = 0; column < SIDE / 4; column++) {
          // Over and under by turns, with every eighth thread 50 lighter. The 128 cells divide by
          // both 2 and 8, so the weave meets itself at the edges.
          const warp = (row + column) % 2 === 0;
          pen.fillStyle = grey(((warp ? column : row) % 8 === 0 ? 50 : 0) + (warp ? 165 : 95));
          pen.fillRect(column * 4, row * 4, 4, 4);
        }
      }
    },
  },
};

function heightsOf(name: string): Float32Array {
  const pen = createCanvas(SIDE, SIDE).getContext('2d');
  pen.fillStyle = grey(128);
  pen.fillRect(0, 0, SIDE, SIDE);
  // Seeded by name, as each map paints the relief anew and they must all match; a renamed family
  // looks different.
  families[name].paint(pen, dice(fnv1aHash(name)));
  return blur(fieldOf(pen.canvas), SIDE, 1.2);
}

const greys = (field: Float32Array, value: (height: number) => number) =>
  pictureOf(SIDE, SIDE, (pixel) => Array(3).fill(255 * clamp01(value(field[pixel]))));

export const rows: ArtRow[] = Object.entries(families).flatMap(([name, { roughness, more }]) => {
  const maps = {
    NormalGL: () => normalMap(heightsOf(name), SIDE, 5),
    // Raised parts come out smoother: bark is 0.9 at middle height, 1 at a quarter and 0.7 at the
    // top.
    Roughness: () => greys(heightsOf(name), (height) => roughness + 0.4 * (0.5 - height)),
    Displacement: () => greys(heightsOf(name), (height) => height),
    AmbientOcclusion: () => greys(reliefOf(heightsOf(name), SIDE), (relief) => 0.35 + relief),
    Metalness: () => greys(heightsOf(name), (height) => 0.3 + height),
  };
  // Order in `maps` counts: the first three are made for each family, a later one only if `more`
  // names it.
  return Object.entries(maps)
    .filter(([map], index) => index < 3 || map === more)
    .map(([map, paint]) => ({
      path: `/textures/detail/${name}_${map}.jpg`,
      wave: 1,
      make: () => resized(paint(), KEPT_SIDE).toBuffer('image/jpeg', 90),
    }));
});
