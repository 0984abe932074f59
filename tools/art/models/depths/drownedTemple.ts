// The lake's people, and the choir of the temple under it: silver, teal and moonlight.

import { coat } from '../creatures/beastFigure';
import { blade, blades, hunched, manlike, monster, torso } from '../creatures/biped';
import { elementalClips, elementalRig } from '../creatures/elementalRig';
import { plumage, blade as vane } from '../creatures/hide';
import { mudfin } from '../creatures/mudfin';
import { onSkin } from '../creatures/quadruped';
import { spiderOf } from '../creatures/spiderRig';
import { widow } from '../creatures/widows';
import { drowned } from '../foes/drowned';
import { barnacles, talons, tongueOfFire } from '../foes/trappings';
import { type Figure, type Part, sculpt, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, drape, hoop, placed, type Shape, tube } from '../kit/grids';
import { eitherSide, plus, several, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { band, horn, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { faceParts } from '../people/features';
import {
  bareChest,
  belt,
  bib,
  collar,
  cuts,
  fringe,
  mantle,
  necklace,
  panel,
  skirt,
  skirtWeights,
  tunic,
} from '../people/garments';
import { hairParts } from '../people/hair';
import { atop } from '../people/headwear';
import { bareArms, boots, bracers, clawedFeet, hands, sleeves, trousers } from '../people/limbs';
import { held } from '../people/person';
import { fishSpear } from '../people/props';
import { openBook } from '../people/trades/tools';
import { shaft } from '../weapons/fittings';
import { alongBody, serpentOf } from './serpent';

/**
 * Builds ten figures, each in a function of its own, and hands those functions to figureRows by
 * name at the end. Eight describe colours and parts, often with a build and a bearing, and pass
 * them to a ready kind of body; lurker repaints what widow returns, and sentinel joins its own
 * rig, pieces, clips and palette. A part names a swatch and a bone, and its points lie in the
 * space of the whole figure, y up and +z forward, while held things have a space of their own. The
 * shared shapes are drawn at the origin and moved by placed.
 */
const { cos, PI, sin } = Math;
/**
 * Starting cuts for the skirts. They are spread into new objects before width or tearing is
 * changed, so one figure's gown does not alter the next one's.
 */
const { robe, knee } = cuts;

/**
 * One glow shared by the figures here, mostly under the swatch name hex and as light on the
 * sentinel. A change to it recolours them together.
 */
const MOONLIGHT = glow(0xc8f0ff);
/**
 * Given as steel to the templeguard and as gold to the votary, the choir and ysolei. That is why
 * parts asking for 'gold' come out silver: the swatch name picks a slot in the palette, not a
 * metal.
 */
const SILVER = { colors: [0xc0ccd8], dark: 0.4, light: 1.3 };
/**
 * Takes as many colours as a skin needs, listed from the deep one to the pale one, and gives them
 * the same dark value. The two mudfin figures, wader and moonspawn, use it for skin and fins.
 */
const hide = (...colors: number[]) => ({ colors, dark: 0.45 });

/** Open at the top, and thickest below. It lies in the plane z = 0 round the origin. */
export const crescent = (radius: number, thick: number, gap = 40): Shape =>
  tube(
    several(15, (i) => {
      // The angle is measured from +y toward +x, so the gap is cut equally from both sides of the
      // top. With a gap of 40 the fifteen points run from 40 to 320 degrees in steps of 20 and
      // leave 80 degrees open; the 34 given for ysolei's moon leaves 68.
      const angle = ((gap + ((360 - 2 * gap) * i) / 14) * PI) / 180;
      // The fourth number is the tube's radius at that point. The sine is 0 at both tips and 1 at
      // i = 7, the lowest point, so the radius grows from 0.004 to 0.004 + thick and shrinks
      // again. The 0.004 keeps the tips from closing to nothing.
      return [radius * sin(angle), radius * cos(angle), 0, 0.004 + thick * sin((PI * i) / 14)];
    }),
    6,
  );

/** A fluted half shell with its hinge at the origin, its fan toward +y and its outside toward +z. */
const scallop = (size: number): Shape => {
  // u runs across the fan from one side to the other, and v runs from the hinge out to the rim.
  // Each length is multiplied by size, so a shell for a shoulder and one for a shield have the
  // same proportions.
  const point = (u: number, v: number) => {
    // Opens the fan 1.25 radians to each side of +y, about 143 degrees in all.
    const angle = (u - 0.5) * 2.5;
    // As u goes from 0 to 1, u * 44 passes through seven waves, and these are the flutes. The z
    // term below uses the same cosine, so the two must change together: where it is 1 the rim
    // draws in by 5% and the surface rises, and where it is -1 the rim reaches out and the surface
    // sinks.
    const far = size * v * (1 - 0.05 * cos(u * 44));
    // The dome is highest near v = 0.69, where the sine reaches 1, and the rim still stands at
    // about 0.77 of that height, so a shell does not rest flat on its edge. For size 0.4 the
    // middle of the rim lies at y 0.42 and z about 0.12.
    return [
      far * sin(angle),
      far * cos(angle),
      size * (0.42 * sin(PI * Math.min(1, v * 0.72)) * cos(angle * 0.8) + 0.03 * v * cos(u * 44)),
    ];
  };
  // v starts at 0.04 because at 0 all values of u give the same point, and the surface would have
  // no width at the hinge.
  return drape(point, [0, 1], [0.04, 1], 21, 5, 0.02);
};

/**
 * The three head fins share one formula: i - 1 is -1, 0 and 1, so they come out even about the
 * middle without a mirrored copy. They stand 0.05 apart at the root and 0.14 apart at the tip,
 * which fans them out backwards.
 */
const wader = () =>
  mudfin({
    colors: {
      skin: hide(0x5880a0, 0x98c4d0, 0xcce4e0, 0xf8f4dc),
      fin: hide(0x5878b0, 0xb0d0f0, 0xf4f8ff),
      eye: dye(0xf8f0a0),
      cloth: 0x6c8c9c,
    },
    build: { legs: 0.95, waist: 1.1, belly: 0.03, feet: 1.6, legGirth: 0.75 },
    parts: [
      on(
        'fin',
        'head',
        ...several(3, (i) =>
          horn(0.02, [(i - 1) * 0.05, 1.63, -0.04], [(i - 1) * 0.1, 1.78, -0.16], [(i - 1) * 0.14, 1.82, -0.34]),
        ),
      ),
      held(fishSpear(), 'r', { size: 0.95 }),
    ],
  });

/**
 * hunched is spread first, so the arm and hand angles after it replace any it sets. The bowl's
 * last ring steps inward and down, which gives the rim a lip, and the flame starts below that lip.
 * Both are in one held list, so the turn of -90 moves them as one and the flame stays in its bowl.
 */
const votary = () =>
  drowned({
    // Saffron, as whoever takes a vow wears: the lake's shore is grey and green.
    colors: { cloth: 0xf0a030, weed: 0x9c4c20, gold: SILVER, hex: MOONLIGHT, flame: glow(0xa8f0ff) },
    build: { belly: 0.03, waist: 0.95 },
    bearing: { ...hunched(18, 6), armL: [-70, 8, 0], armR: [-70, 8, 0], handR: [0, -40, 0, -0.8] },
    parts: [
      tunic(torso),
      necklace(torso, 'gold', 0.014, 0.15),
      skirt({ ...robe, width: 0.24, depth: 0.22, torn: 0.34 }, 'cloth', null),
      belt('gold', 0.018, null),
      clawedFeet('skin', 0.02),
      held(
        [
          ...made('gold', vessel([0, 0.03, 0], [0.03, 0], [0.1, 0.05], [0.125, 0.1], [0.1, 0.08])),
          ...made('flame', tongueOfFire([0, 0.1, 0], 0.2)),
        ],
        'r',
        { by: turn(-90) },
      ),
    ],
  });

/**
 * Nine fins go down the back from y 1.5 to 0.38, each 0.14 below the last. Their roots come
 * forward by 0.04 a step and their tips by 0.02, so the row follows a leaning back. They are bound
 * by alongBody and not to one bone, as the body under them bends.
 */
const palecoil = () =>
  serpentOf(
    {
      scale: coat(0x98b0e0, 0xd4e4fc, 0xf8fcff, 0xffffff),
      fin: coat(0x7c80e8, 0xd0d8ff, 0xffffff),
      eye: dye(0xf0d870),
    },
    () => [
      shaped(
        'fin',
        'head',
        () => {
          // Here too u goes round and v goes outward, but the centre is the head at y 1.66 and not
          // the origin, so this shape needs no placing.
          const frill = (u: number, v: number) => {
            // Reaches 1.85 radians to each side of straight up, about 106 degrees, so the frill
            // comes down past the cheeks and stays open under the chin.
            const angle = (u - 0.5) * 3.7;
            // The inner edge is a plain arc of radius 0.1, because v is 0 there and cancels the
            // wave. At the outer edge the radius swings between 0.39 and 0.49, which makes the
            // frill ragged.
            const far = 0.1 + v * (0.34 + 0.05 * cos(u * 60));
            // The last term leans the frill back from z 0.04 at the head to -0.16 at the edge.
            return [far * sin(angle), 1.66 + far * cos(angle), 0.04 - 0.2 * v];
          };
          // v may start at 0 here, unlike in scallop, since the inner radius of 0.1 keeps the
          // points apart.
          return drape(frill, [0, 1], [0, 1], 28, 3, 0.012);
        },
        { tone: ({ along }) => along },
      ),
      plumage(
        'fin',
        alongBody,
        several(9, (i) =>
          vane([0, 1.5 - i * 0.14, -0.1 + 0.04 * i], [0, 1.56 - i * 0.14, -0.36 + 0.02 * i], 0.07, [1, 0, 0]),
        ),
      ),
      ...on('bone', 'head', spike([0, 1.72, 0.3], [0, 2.02, 0.4], 0.032)),
    ],
  );

/** What stands along y and faces +z lies along a shield arm, facing out. */
const ON_THE_ARM = [0.5, 0.5, 0.5, 0.5];

/** Half a shell for a breastplate, the other half for a shield. */
const templeguard = () =>
  drowned({
    colors: { steel: SILVER, shell: coat(0x6c9cb0, 0xb8dce0, 0xfff4ec), cloth: 0x2c6c80, hex: MOONLIGHT },
    build: { chest: 1.3, waist: 1.15, belly: 0.02, armGirth: 1.3, legGirth: 1.2 },
    bearing: { ...hunched(12, 8), handL: [34, 0, 0, 1] },
    parts: [
      on('shell', 'chest', placed(scallop(0.4), [0, 1.1, 0.08], turn(-4))),
      on('shell', 'head', placed(scallop(0.3), [0, 1.74, 0.13], turn(-74))),
      onBoth('shell', 'clavicle.l', placed(scallop(0.2), [0.13, 1.5, 0], turn(-90, 90))),
      barnacles('clavicle.r', [-0.24, 1.5, 0], 0.04, 5),
      bareChest(torso),
      skirt({ ...knee, torn: 0.3 }, 'cloth', null),
      belt('steel', 0.03, null),
      bracers('steel', 0.012),
      trousers(),
      clawedFeet('skin', 0.02),
      held(made('shell', placed(scallop(0.66), [0.04, 0, -0.38], ON_THE_ARM)), 'l'),
      held([
        shaft(-0.8, 0.6),
        ...made(
          'steel',
          rod([0, 0.62, -0.13], [0, 0.62, 0.13], 0.018),
          ...several(3, (i) => spike([0, 0.6, (i - 1) * 0.13], [0, i === 1 ? 1.1 : 0.98, (i - 1) * 0.15], 0.034)),
        ),
      ]),
    ],
  });

/**
 * Spread first into the colours of both singers, so what follows it wins. paleSinger adds hair and
 * iris; choirmother puts her own cloth and cape over these and keeps the silver, the moonlight and
 * the linen.
 */
const CHOIR = { cloth: 0xd8e4f0, cape: 0x5c80b0, gold: SILVER, hex: MOONLIGHT, linen: 0xf0f4f8 };
/** Sung out, and never closed again. */
const openMouth = (size = 1) => atop('dark', bead([0, 1.566, 0.088], [0.019 * size, 0.028 * size, 0.02], 8));

/**
 * The hoop and its rays share the centre [0, 1.74, -0.13], and the rays start at 0.2, the hoop's
 * own radius, so they grow out of the ring. Nine rays at 40 degrees each close the circle. Even
 * ones reach 0.34 and odd ones 0.28; since nine is odd, the last and the first are both long and
 * stand side by side.
 */
const paleSinger = () =>
  manlike({
    skin: 0xc8d8e4,
    colors: { ...CHOIR, hair: 0xf4f8ff, iris: glow(0xe0f8ff) },
    build: { waist: 0.88, armGirth: 0.88 },
    parts: [
      faceParts({ female: true, cheeks: 0.82, worry: 1, droop: 0.4 }),
      openMouth(),
      hairParts('long'),
      atop(
        'gold',
        placed(hoop(0.2, 0.012, 0.012, 18), [0, 1.74, -0.13], turn(90)),
        ...several(9, (i) =>
          placed(spike([0, 0.2, 0], [0, i % 2 ? 0.28 : 0.34, 0], 0.014), [0, 1.74, -0.13], turn(0, 0, i * 40)),
        ),
      ),
      tunic(torso),
      bib(torso, 'cape', 0.04),
      collar('cape', 0.1, 0.7),
      skirt({ ...robe, torn: 0.08 }, 'cloth', 'cape'),
      panel(robe, 'cape', 0.18, 0.92),
      belt('gold', 0.02, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      boots('dark', 0.2),
      held(openBook('cape', 1.25), 'l'),
    ],
  });

/** Scales like a fish's, and a sail on its back. */
function lurker(): Figure {
  // The middle of the abdomen. widow builds the body round it and onSkin measures outward from it,
  // so both must be given the same point or the sail and scales would leave the skin.
  const globe = [0, 0.72, -0.34];
  // widow passes the finished abdomen to the callback, which lets the extra parts be set on its
  // real surface. A change of radius or stoutness then carries them along.
  const figure = widow(
    { spider: spiderOf(1, 0.44), globe, radius: 0.33, stout: 1.5, eyes: 1.5, shell: [0x3c8c9c, 0x88d0d8, 0xe8fff8] },
    (abdomen) => [
      plumage(
        'sail',
        'belly',
        several(9, (i) => {
          // Nine directions fan over the top in steps of 0.28 radians, from about 64 degrees
          // forward at i = 0 to 64 degrees back at i = 8. onSkin turns each one into a point on
          // the abdomen.
          const { at } = onSkin(abdomen, globe, [0.02, cos((i - 4) * 0.28), sin((4 - i) * 0.28)]);
          // The fin is 0.36 high in the middle and loses 0.014 times the square of the distance
          // from it, so the two end ones are about 0.14 high and the sail has a rounded top.
          return vane(at, plus(at, [0, 0.36 - (i - 4) ** 2 * 0.014, -0.12]), 0.075, [1, 0, 0]);
        }),
      ),
      plumage(
        'sail',
        'belly',
        several(20, (i) => {
          // Twenty scales in four groups of five: i % 5 steps down the flank and Math.floor(i / 5)
          // steps toward the rear. For i = 7 that is height 0.9 - 0.64 = 0.26 and depth 0.9 - 0.55
          // = 0.35. These are directions from the middle, not positions.
          const { at, out } = onSkin(abdomen, globe, [1, 0.9 - (i % 5) * 0.32, 0.9 - Math.floor(i / 5) * 0.55]);
          // The tip leaves the skin by 0.05 along its outward direction, then goes back and
          // slightly down, so the scales lie like tiles that overlap toward the tail.
          return vane(at, plus(plus(at, times(out, 0.05)), [0, -0.05, -0.15]), 0.07, out, 0.01, 2);
        }),
        [0.2, 0.8],
      ),
    ],
  );
  // The palette is spread before the new swatches, so these win over any of the same name. sail
  // has to be here because both plumages above are drawn in it.
  return {
    ...figure,
    palette: {
      ...figure.palette,
      sail: coat(0x3878a8, 0x70c8e0, 0xf8e8f8),
      mark: glow(0x90f0f0),
      ember: glow(0xf0f8c0),
    },
  };
}

/** A giant clam that keeps its pearl by standing up and hitting people. */
function sentinel(): Figure {
  // The joints stand in the same space as the pieces below, and the arm is given for the +x side.
  // Coral is heaped on its three joints at x 0.56, 0.74 and 0.78, so if a joint is moved, its lump
  // and fist shells must be moved too, or they will swing round an empty point.
  const rig = elementalRig({
    hips: [0, 0.85, 0],
    chest: [0, 1.05, 0],
    head: [0, 1.5, 0.05],
    halo: [0, 0.6, 0],
    arm: [
      [0.56, 1.36, 0],
      [0.74, 1.02, 0],
      [0.78, 0.66, 0.1],
    ],
  });
  // Five branches from one root. size scales their thickness and nearly all of their length.
  const coral = (at: Vec, size: number) =>
    several(5, (i) => {
      // Steps of 1.9 radians scatter the branches without a random number, so the same coral grows
      // on each run. The added 0.1 leans them outward, and y stays between 0.32 and 0.52, so they
      // all climb.
      const out = [0.3 * sin(i * 1.9) + 0.1, 0.42 + 0.1 * cos(i * 3), 0.24 * cos(i * 1.9)];
      // The elbow of the branch. With size 0.9 and i = 0, out is [0.1, 0.52, 0.24] and the bend
      // lies about 0.26 above the root.
      const bend = plus(at, times(out, 0.55 * size));
      // From the bend the branch goes nearly straight up, which gives it a crooked growth instead
      // of a plain spike.
      return horn(0.05 * size, at, bend, plus(bend, [0.02, 0.24 * size, 0]));
    });
  // Shared by both half shells, so they match where they meet. The shade runs from 0.42 on a face
  // that looks down to 0.82 on one that looks up.
  const shellTone: Partial<Part> = { tone: ({ along }) => along, shade: ({ normal }) => 0.62 + 0.2 * normal[1] };
  // The half shells have their hinges almost at one point, but one is bound to the chest and the
  // other to the hips, so the clam can gape when these move apart. The pearl and its eyes are both
  // on core and keep together; the eyes lie at z 0.295, where the pearl's surface is about 0.29.
  // Under the hips six beads wind down and shrink from 0.1 to 0.04, and seven beads at 0.9 radians
  // close the halo, as 6.3 is nearly a full turn.
  const parts = [
    shaped('shell', 'chest', () => placed(scallop(0.72), [0, 0.82, -0.1], turn(-26, 180), [1.15, 1.1, 1]), shellTone),
    shaped('shell', 'hips', () => placed(scallop(0.62), [0, 0.84, -0.06], turn(62), [1.2, 1, 1]), shellTone),
    ...on('pearl', 'core', bead([0, 1.22, 0.06], 0.25, 12)),
    ...on(
      'light',
      'core',
      ...eitherSide((k) =>
        placed(bead([0, 0, 0], [0.05, 0.024, 0.02], 6), [k * 0.09, 1.27, 0.295], turn(0, k * 18, k * 16)),
      ),
    ),
    ...onBoth('coral', 'arm.l', bead([0.58, 1.34, 0], [0.15, 0.16, 0.15], 7), ...coral([0.58, 1.44, 0], 0.9)),
    ...onBoth('coral', 'forearm.l', bead([0.75, 1.02, 0.02], [0.1, 0.16, 0.1], 7)),
    ...onBoth(
      'shell',
      'fist.l',
      placed(scallop(0.3), [0.78, 0.76, -0.02], turn(160, 0, 0)),
      placed(scallop(0.3), [0.78, 0.76, 0.2], turn(160, 180, 0)),
    ),
    ...onBoth('coral', 'fist.l', bead([0.78, 0.64, 0.09], [0.14, 0.15, 0.14], 7)),
    ...on(
      'coral',
      'whirl',
      ...several(6, (i) =>
        bead(
          [0.2 * (1 - i * 0.13) * sin(i * 2.2), 0.66 - i * 0.07, 0.2 * (1 - i * 0.13) * cos(i * 2.2)],
          0.1 - i * 0.012,
          6,
        ),
      ),
    ),
    ...on('light', 'halo', ...several(7, (i) => bead([0.44 * sin(i * 0.9), 0.62, 0.44 * cos(i * 0.9)], 0.03, 6))),
  ];
  // arm, forearm and fist have no side here, though the pieces above are bound to names ending in
  // .l, so one number stands for the pair.
  const heap = {
    hips: 0.1,
    chest: 0.12,
    head: 0.1,
    arm: 0.1,
    forearm: 0.1,
    fist: 0.14,
    whirl: -0.2,
    halo: 0.03,
    core: 0.18,
  };
  // The same rig goes to sculpt, to the clips and into the result, so the bones that pieces are
  // bound to are the ones that move. The four palette names are the four swatches used above; a
  // piece in a new swatch needs an entry here.
  return {
    pieces: sculpt(parts, rig),
    rig,
    clips: elementalClips(rig, heap),
    palette: {
      shell: coat(0x5888b0, 0xa8d0e0, 0xfff0e8),
      pearl: coat(0xb8b8e0, 0xf0e8f8, 0xffffff),
      coral: coat(0xb05870, 0xe88c8c, 0xf8c8b0),
      light: MOONLIGHT,
    },
  };
}

/** The organ's pipes have grown out of her back; her gown is the bell they sound in. */
const choirmother = () =>
  manlike({
    skin: 0xb8d0e0,
    colors: {
      ...CHOIR,
      // The one rose among silver and teal.
      cloth: 0xc83460,
      cape: 0x8c1c44,
      hair: 0xe8f4ff,
      iris: glow(0xe0f8ff),
      shell: coat(0x88a8c0, 0xd0e4ec, 0xfff8f0),
    },
    build: { trunk: 1.12, waist: 0.9, chest: 1.08, armGirth: 1 },
    parts: [
      faceParts({ female: true, cheeks: 0.9, age: 0.5, worry: -0.6 }),
      openMouth(1.3),
      hairParts('bun'),
      atop('shell', placed(scallop(0.44), [0, 1.74, -0.1], turn(8, 180))),
      on(
        'gold',
        'chest',
        ...several(9, (i) => {
          // The pipes are 0.085 apart and shorten by 0.13 for each step from the middle, with 0.05
          // given back to the odd ones. The heights from the middle out are 1, 0.92, 0.74, 0.66
          // and 0.48. i and 8 - i are both odd or both even, so the two sides match.
          const [x, tall] = [(i - 4) * 0.085, 1 - Math.abs(i - 4) * 0.13 + (i % 2) * 0.05];
          // The square brings the outer pipes forward, from z -0.23 in the middle to about -0.17
          // at the ends, so the row curves round her back. The last ring is narrower and 0.02
          // below the top, which leaves the pipe an open mouth.
          return vessel(
            [x, 1.26, -0.23 + 0.004 * (i - 4) ** 2],
            [0.03, 0],
            [0.036, 0.08],
            [0.036, tall],
            [0.026, tall - 0.02],
          );
        }),
      ),
      on('cape', 'chest', placed(band([0, 0, 0], 0.36, 0.03), [0, 1.46, -0.22], turn(0), [1, 1, 0.16])),
      tunic(torso),
      collar('cape', 0.16, 0.9),
      mantle('shell', 1.1, 0.06),
      skirt({ width: 0.54, depth: 0.5, reach: 1 }, 'cloth', 'gold'),
      panel({ width: 0.54, depth: 0.5, reach: 1 }, 'linen', 0.2, 0.94),
      belt('gold', 0.03, null),
      sleeves('bell', 'cloth', 'gold'),
      hands(),
      held([
        shaft(-1, 0.72),
        ...made('gold', placed(crescent(0.16, 0.036), [0, 0.9, 0], turn(0, 90))),
        ...made('hex', bead([0, 0.9, 0], 0.05, 8)),
      ]),
    ],
  });

/**
 * The stalk on the brow ends at [0, 1.86, 0.2] and the little moon is set just before it at z
 * 0.24, so it seems to dangle. They are separate pieces, both on the head, and have to be moved
 * together.
 */
const moonspawn = () =>
  mudfin({
    colors: {
      skin: hide(0x7c90d0, 0xb8ccf8, 0xe4ecff, 0xffffff),
      fin: hide(0x8088d8, 0xd8d0ff),
      eye: glow(0xfff8b0),
      cloth: 0x6870a8,
      hex: MOONLIGHT,
    },
    build: { head: 1.6, belly: 0.12, waist: 1.5, legs: 0.5, arms: 0.85 },
    parts: [
      on('hex', 'chest', bead([0, 1.16, 0.16], [0.07, 0.075, 0.03], 9)),
      on('skin', 'head', horn(0.02, [0, 1.64, 0.02], [0, 1.84, 0.06], [0, 1.86, 0.2])),
      on('hex', 'head', placed(crescent(0.055, 0.018), [0, 1.84, 0.24])),
      talons('bone', 0.06),
    ],
  });

/** She has a face, and arms to bless with; below them the lake begins. The moon stands behind her. */
const ysolei = () =>
  monster({
    floats: true,
    skin: 0xb8d8f0,
    colors: {
      cloth: coat(0x3c6ca0, 0x88bce0, 0xe0f4ff),
      scale: coat(0x305c98, 0x68a8d8, 0xc8ecf8),
      fin: coat(0x4878b8, 0xa0d0f0, 0xffffff),
      moon: glow(0xe8f4ff),
      gold: SILVER,
      hair: 0xf0f8ff,
      iris: glow(0xffffff),
      hex: MOONLIGHT,
    },
    build: { trunk: 1.15, arms: 1.2, waist: 0.85, hands: 1.35, chest: 1.1 },
    bearing: {
      ...hunched(2, 30),
      armL: [-44, 0, 38],
      armR: [-44, 0, 38],
      handR: [0, -50, 0, -0.8],
      handL: [6, 0, 0, 0],
    },
    parts: [
      faceParts({ female: true, cheeks: 0.85, ears: 'long', eyes: 'almond' }),
      hairParts('long'),
      on('moon', 'chest', placed(crescent(0.62, 0.1, 34), [0, 1.62, -0.32])),
      atop(
        'gold',
        ...several(7, (i) =>
          spike(
            [0.09 * sin((i - 3) * 0.42), 1.77, 0.1 * cos((i - 3) * 0.42)],
            [0.2 * sin((i - 3) * 0.42), i % 2 ? 1.96 : 2.1, 0.1],
            0.022,
          ),
        ),
      ),
      [
        blades(
          'fin',
          'head',
          () =>
            several(4, (i) =>
              blade([0.11, 1.66 - i * 0.03, -0.02], [0.24 - i * 0.03, 0.14 - i * 0.09, -0.1], 0.045, [0.3, 0, 1]),
            ),
          { pair: true },
        ),
      ],
      bareChest(torso, 'scale', ({ normal }) => 0.3 + 0.6 * Math.max(0, normal[2])),
      necklace(torso, 'moon', 0.016, 0.14),
      mantle('fin', 1.35, 0.07),
      belt('gold', 0.03, null),
      fringe('fin', 0.5, 0.08),
      [
        shaped(
          'scale',
          skirtWeights,
          () =>
            tube(
              [
                [0, 1.08, 0, 0.15],
                [0, 0.82, 0, 0.18],
                [0.04, 0.5, -0.12, 0.14],
                [-0.06, 0.26, -0.4, 0.09],
                [0.05, 0.22, -0.78, 0.05],
              ],
              14,
            ),
          { tone: ({ along }) => 0.2 + 0.6 * along },
        ),
        plumage(
          'fin',
          skirtWeights,
          several(5, (i) =>
            vane([0.02, 0.22, -0.74], [0.4 - i * 0.09, 0.3 + i * 0.05, -1.08 - i * 0.07], 0.07, [0, 1, 0.2]),
          ),
        ),
        plumage(
          'fin',
          skirtWeights,
          several(4, (i) =>
            vane(
              [0.13 - i * 0.02, 0.8 - i * 0.16, -0.04 - i * 0.07],
              [0.42 - i * 0.05, 0.66 - i * 0.15, -0.24 - i * 0.1],
              0.06,
              [0, 0.4, 1],
            ),
          ),
        ),
      ],
      bareArms('scale'),
      bracers('gold', 0.012),
      hands(),
      talons('fin', 0.06),
      [
        blades(
          'fin',
          'forearm.l',
          () =>
            several(3, (i) =>
              blade([0.4 + i * 0.02, 1.06 - i * 0.05, -0.04], [0.1, 0, -0.24 + i * 0.04], 0.05, [0, 1, 0]),
            ),
          { pair: true },
        ),
      ],
    ],
  });

/**
 * Builders are listed here, not built figures. Where a name stands alone, as with palecoil or
 * ysolei, the function's own name is the key, so renaming the function would rename the row as
 * well.
 */
export const rows = figureRows(
  {
    glimmermere_wader: wader,
    drowned_votary: votary,
    palecoil,
    drowned_templeguard: templeguard,
    pale_singer: paleSinger,
    glimmerscale_lurker: lurker,
    pearlguard_sentinel: sentinel,
    choirmother,
    moonspawn,
    ysolei,
  },
  3,
);
