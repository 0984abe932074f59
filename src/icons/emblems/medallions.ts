// The holders' badges: five round medallions and three hexagonal ones, each with a glyph of its own.
import type { holderTiers } from '../../game/content/community/tiers';
import {
  around,
  circle,
  DARK,
  disc,
  element,
  FACE,
  faceGradient,
  LIGHT,
  line,
  type Material,
  METAL,
  metalGradient,
  outline,
  path,
  picture,
  polygon,
  repeat,
} from './svg';

/** The metal disc and its face, which the rose shares. */
export function roundBlank(): string {
  // Each bead is two dots: a larger dark one, moved slightly right and down, and a light one over
  // it, which leaves a thin shadow.
  const bead = (index: number) => {
    // Steps of 15 degrees close the circle with the 24 beads asked for below; change the one and
    // the other must follow.
    const [x, y] = around(26.2, index * 15);
    return circle(x + 0.25, y + 0.35, 1, DARK, { opacity: 0.45 }) + circle(x, y, 0.8, LIGHT, { opacity: 0.7 });
  };
  // The beads sit at radius 26.2, in the strip of metal between the face at 24 and the rim at 29.
  return disc(29, METAL, outline(DARK, 2.4)) + repeat(24, bead) + disc(24, FACE, outline(DARK, 1.2, 0.55));
}

/** A glyph stands proud of the face: its own shape, darkened, lies a little below it. */
const RELIEF = element(
  'filter',
  { id: 'r' },
  element('feDropShadow', { dx: 0.4, dy: 1, stdDeviation: 0.5, 'flood-opacity': 0.6 }),
);
/**
 * The filter is found by its id, so a picture that uses this must also have RELIEF among its
 * definitions. Both medallion painters put it there.
 */
const raised = (glyph: string) => element('g', { filter: 'url(#r)' }, glyph);

/**
 * The glyph is finished SVG in the picture's own coordinates and is neither scaled nor moved, so
 * it has to fit inside the ring at radius 22.4. The white arc is a gleam of 54 degrees along the
 * line of beads.
 */
export function paintRoundMedallion(mat: Material, glyph: string, size: number): string {
  return picture(
    size,
    metalGradient(mat, 0.45, 0) + faceGradient(mat, 38, 30, 80) + RELIEF,
    roundBlank(),
    disc(22.4, 'none', outline(LIGHT, 1, 0.28)),
    line(`M${around(26.2, 292)}A26.2 26.2 0 0 1 ${around(26.2, 346)}`, '#fff', 2.4, 0.5),
    raised(glyph),
  );
}

/**
 * Takes the same arguments as paintRoundMedallion, which lets paintHolderMedallion choose between
 * the two. The face reaches 23.5 at its corners but less at the middle of its sides, so a wide
 * glyph has less room here than on the round one.
 */
export function paintHexMedallion(mat: Material, glyph: string, size: number): string {
  // One side of the rim as a four-cornered patch, spanning 60 degrees between radii 28 and 23.5.
  // The two that are drawn lie 180 degrees apart, one lightened and the other darkened, which
  // makes the rim look bevelled.
  const facet = (from: number) =>
    `M${around(28, from)}L${around(28, from + 60)}L${around(23.5, from + 60)}L${around(23.5, from)}Z`;
  return picture(
    size,
    metalGradient(mat, 0.5, 0.6) + faceGradient(mat, 40, 28, 85) + RELIEF,
    path(polygon(6, 29), METAL, outline(DARK, 2.4)),
    path(polygon(6, 23.5), FACE, outline(DARK, 1.2, 0.55)),
    line(polygon(6, 22), LIGHT, 1, 0.26),
    path(facet(300), '#fff', { opacity: 0.16 }),
    path(facet(120), '#000', { opacity: 0.28 }),
    raised(glyph),
  );
}

/**
 * Gives path data only, and the caller strokes it. Four spokes from 7.6 to 10.4 are four short
 * dashes, 90 degrees apart, that leave the centre free.
 */
const spokes = (count: number, from: number, to: number) =>
  repeat(count, (index) => `M${around(from, (360 * index) / count)}L${around(to, (360 * index) / count)}`);
/**
 * The point given is the middle of the foot. The bar is 17 wide there, 11.8 at the top and 8.6
 * high, so rows 8.8 apart, as in the silver stack, almost touch.
 */
const ingot = (x: number, y: number, fill: string) =>
  path(`M${x - 8.5} ${y}l2.6-8.6h11.8l2.6 8.6Z`, fill, outline('#2b3542', 1.3));

/**
 * The middle line of the body, which gets its thickness from a stroke of 5.6. Head, fins and
 * scales have fixed coordinates that follow this curve, so a change here means moving them too.
 */
const SERPENT = 'M35 23Q23 22 24 29.5Q25 34 33 35.5Q42 37.5 40 43Q38 48 30 46.5Q24 45 21 40';

interface Medallion {
  mat: Material;
  glyph: string;
}
type HolderKey = (typeof holderTiers)[number]['key'];

/**
 * With satisfies the entries are checked, yet the type keeps just the keys that are written here.
 * The type of hexMedallions subtracts those keys; a plain annotation would make keyof name every
 * holder key and leave nothing to subtract.
 */
const roundMedallions = {
  ember: {
    mat: { hi: '#e0763a', mid: '#8a3c18', lo: '#3a1608', faceHi: '#5a2410', faceLo: '#2a0f06' },
    glyph:
      path(
        'M33 12.5C34 20 41 23 43.5 31C46.5 41 40.5 49.5 32 49.5S17.5 42 20.5 33Q21.5 29.5 24.5 26Q24.8 30 27 31.5C26 24 28 17 33 12.5Z',
        LIGHT,
      ) +
      path('M33 27C34 33 39 35 38.5 41Q37.5 47 32 47T25.8 41C26 36 31 34 33 27Z', '#e0763a') +
      circle(32, 42.8, 2.6, '#ffd9b0'),
  },
  coinbearer: {
    mat: { hi: '#d9a35c', mid: '#96622c', lo: '#402611', faceHi: '#5e3b1a', faceLo: '#2c1a0b' },
    glyph:
      disc(16, LIGHT) +
      disc(13.2, 'none', outline(DARK, 1.3, 0.7)) +
      disc(4.6, '#96622c') +
      line(spokes(4, 7.6, 10.4), '#96622c', 2.2),
  },
  coppercrest: {
    mat: { hi: '#e08a4e', mid: '#a04e20', lo: '#42200c', faceHi: '#61300f', faceLo: '#2e1607' },
    glyph:
      path('M18.5 18.5Q26 18.5 32 15Q38 18.5 45.5 18.5V32Q44.5 44 32 50.5Q19.5 44 18.5 32Z', LIGHT) +
      path('M21.8 21.6Q27 21.4 32 18.8Q37 21.4 42.2 21.6V32Q41.4 41.4 32 46.8Q22.6 41.4 21.8 32Z', '#a04e20') +
      line('M26 32l4.4 4.8L38.2 26.6', LIGHT, 3.6),
  },
  silverbound: {
    mat: { hi: '#eef3f8', mid: '#9fb0c2', lo: '#414f60', faceHi: '#5d6d80', faceLo: '#2b3542' },
    glyph:
      ingot(23.3, 43.5, LIGHT) + ingot(40.7, 43.5, '#cfdae4') + ingot(32, 34.7, LIGHT) + ingot(32, 25.9, '#cfdae4'),
  },
  gilded: {
    mat: { hi: '#ffe9a8', mid: '#d8a437', lo: '#6b4310', faceHi: '#8a5c17', faceLo: '#41290a' },
    glyph: path(polygon(5, 20, 8.8), LIGHT) + path(polygon(5, 10.5, 4.6), '#d8a437'),
  },
} satisfies Partial<Record<HolderKey, Medallion>>;

/**
 * Must hold exactly the tiers that have no round medallion. A tier newly added to holderTiers
 * stops the build until it is drawn in one of the two tables.
 */
const hexMedallions: Record<Exclude<HolderKey, keyof typeof roundMedallions>, Medallion> = {
  vaultwarden: {
    mat: { hi: '#63e6c0', mid: '#1e9a75', lo: '#0a3f30', faceHi: '#0f5442', faceLo: '#072b21' },
    glyph:
      disc(7.6, 'none', outline('#63e6c0', 1.6)) +
      disc(12.4, 'none', outline(LIGHT, 3)) +
      line(spokes(8, 3, 16.6), LIGHT, 2.4) +
      disc(4.4, LIGHT),
  },
  whale: {
    mat: { hi: '#5fb2ff', mid: '#2268cf', lo: '#0b2a5e', faceHi: '#123a7d', faceLo: '#081f47' },
    glyph:
      path(
        'M14.5 35Q14.5 26 24 26Q31 26 36 32Q40 35.5 41.6 28.5Q36.5 27.5 35.5 21Q41 21.5 43 24.8Q45 21.5 49.5 22Q49.5 27.5 45.4 29Q46 42.5 31 44L32.5 47.5Q28 47 26.5 43.8Q14.5 43 14.5 35Z',
        LIGHT,
      ) +
      line('M24 23v-3.5M24 21q-1-3.4-4-2.4M24 21q1-3.4 4-2.4', LIGHT, 1.4) +
      circle(22.6, 33, 1.6, '#123a7d') +
      line('M15.6 37.4Q21 39.6 26.5 37.6', '#5fb2ff', 1.5),
  },
  leviathan: {
    mat: { hi: '#a884ff', mid: '#5c2ed1', lo: '#1e0b52', faceHi: '#2c1370', faceLo: '#120735' },
    glyph:
      disc(17.5, '#a884ff', { opacity: 0.14 }) +
      path('M27 21.5l-4.5-3l.5 5.5l-5.5 .5l4 4l-4 3.5l6 .8ZM40 36l6.5-.5l-3.5 4.2l4 3.6l-5.5 1Z', LIGHT) +
      path('M34 20.5L28.5 13.5L37.5 18.5ZM37.5 19.5L35.5 12.5L40.5 19.5Z', LIGHT) +
      line(SERPENT, LIGHT, 5.6) +
      path(
        'M23.5 39L16.5 33L18.5 41.6ZM32 20.5Q36 17 41 19L48 23.4L46.8 25.4L40.5 24.8L45 28.4Q37 29 32.5 25.6Z',
        LIGHT,
      ) +
      circle(39, 21.8, 1.7, '#5c2ed1') +
      circle(39.3, 21.7, 0.6, '#e8dcff') +
      line('M24.5 26.5l2 .8M26.6 33l1.2-1.8M32 36.4l.6-2.2M37 38.4l1.3-1.6M35 45.2l.4 2.2', '#5c2ed1', 1) +
      circle(45.4, 32, 1.2, '#b99bff') +
      circle(30, 41, 1.2, '#b99bff'),
  },
};

export function paintHolderMedallion(key: HolderKey, size: number): string {
  const { mat, glyph } = { ...roundMedallions, ...hexMedallions }[key];
  // The table that holds the key decides the shape, so moving an entry from one to the other is
  // enough to change its blank.
  return (key in hexMedallions ? paintHexMedallion : paintRoundMedallion)(mat, glyph, size);
}
