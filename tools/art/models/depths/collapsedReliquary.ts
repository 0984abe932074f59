// Under the reliquary: bone white, dust and amber. Each of them still keeps the office that he held.

import { coat } from '../creatures/beastFigure';
import { hunched, manlike, monster, torso } from '../creatures/biped';
import { zigzag } from '../creatures/stones';
import { skeleton } from '../foes/skeletons';
import { censer, ringOf, skullAt } from '../foes/trappings';
import { type Part, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, hoop, joinShapes, placed, type Shape } from '../kit/grids';
import { eitherSide, plus, several, stray, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { band, cord, horn, links, made, on, onBoth, prism, rod, spike, vessel } from '../kit/sketch';
import {
  belt,
  bib,
  cape,
  collar,
  cuts,
  mantle,
  panel,
  scarf,
  skirt,
  skirtPoint,
  skirtWeights,
  tunic,
} from '../people/garments';
import { candle, faceCloth, hood } from '../people/hats';
import { headParts, onHead } from '../people/head';
import { atop, atopBoth } from '../people/headwear';
import { personFigure } from '../people/lands/belongings';
import { boots, bracers, hands, sleeves } from '../people/limbs';
import { fixed, held, skinTones } from '../people/person';
import { lanternStaff } from '../people/props';
import { armoury } from '../weapons/armoury';
import { book, shaft } from '../weapons/fittings';
import { bonewalker } from './gravewyrmSanctum';

/**
 * These take radians, while turn is given degrees, as in turn(90). In the acolyte's wax, steps of
 * 1.05 bring six drips once round the head, since 6 times 1.05 is about a full turn of 6.28.
 */
const { cos, sin } = Math;
/**
 * A skirt and the panel over it are given the same cut, so that the one lies on the other. Where a
 * figure needs a wider or torn one, it spreads the cut into a new object and leaves the shared one
 * as it is.
 */
const { robe, knee } = cuts;

/**
 * One glow for both hex and flame, so eyes, cracks and candles burn in the same colour.
 */
const AMBER = glow(0xffc060);
/**
 * The palette that most of these figures start from. They spread it first and then name their own
 * colours, and the later key wins: the deacon's linen is 0xa83848, not the one here. Keep that
 * order, or the figure's own colours are lost. The effigy takes only the gold, and Tessa has
 * colours of her own.
 */
const DUST = {
  cloth: 0xc8b898,
  cape: 0x8c7458,
  linen: 0xe8dcc0,
  gold: { colors: [0xd8a850], dark: 0.4, light: 1.35 },
  hex: AMBER,
  flame: AMBER,
};

/**
 * The number i picks the tilt, so the same number gives the same page again. The three angles read
 * the strays at i, i + 3 and i + 5, or all of them would swing together. Callers start at 0, 20,
 * 40, 60 and 70, which keeps their runs of numbers apart. Size changes width and height but not
 * thickness. The page is turned about its own middle here, and the caller then moves it into
 * place.
 */
const page = (i: number, size = 1): Shape =>
  placed(
    brick([0, 0, 0], [0.085 * size, 0.12 * size, 0.005], 0.001),
    [0, 0, 0],
    turn(26 * stray(i), 70 * stray(i + 3), 40 * stray(i + 5)),
  );

/** A book's pages, which lie to the left of a hand, turned to the front with the spine upright. */
const OPEN_AHEAD = [-0.5, 0.5, 0.5, 0.5];

/** What was written about him is all that is left of him. */
const ledgerWraith = () =>
  monster({
    floats: true,
    colors: { ...DUST, ink: 0x5c4a3c, cover: 0x9c4030 },
    build: { arms: 1.1, hands: 1.1, waist: 0.8, chest: 0.9 },
    bearing: { ...hunched(14, 10), armL: [-50, 0, 16], armR: [-40, 0, 10] },
    parts: [
      fixed(book(2.1), 'head', [0, 1.62, -0.06], OPEN_AHEAD, 1, { leather: 'cover' }),
      onBoth('hex', 'head', bead([0.09, 1.7, 0.135], [0.03, 0.036, 0.018], 6)),
      on('linen', 'chest', ...ringOf(11, [0.15, 1.36, 0.11]).map((at, i) => placed(page(i, 1.25), at))),
      on('linen', 'spine', ...ringOf(9, [0.12, 1.14, 0.09]).map((at, i) => placed(page(i + 20, 1.1), at))),
      on('ink', 'chest', rod([0, 1.5, 0], [0, 0.98, 0], 0.03, 0.02)),
      [
        shaped('linen', skirtWeights, () => {
          // A funnel of twenty loose pages where legs would be. Steps of 2.2 radians, about a
          // third of a turn, scatter neighbours round it instead of stacking them in a column.
          const whirl = several(20, (i) => {
            // Runs from 0 to 0.95 and never reaches 1, so the last page still has some distance
            // from the axis and a size of about 0.68.
            const u = i / 20;
            // Narrows from 0.17 at the waist to about 0.05 at the lowest page.
            const far = 0.17 * (1 - u * 0.72);
            // Pages sink and shrink as u grows, and the last term of z draws the tail out behind.
            // Page 10, with u 0.5, is 0.9 in size and hangs at y 0.65. It is about 0.11 from an
            // axis that has itself moved 0.15 back.
            return placed(page(i + 40, 1.15 - u * 0.5), [
              far * sin(i * 2.2),
              0.98 - u * 0.66,
              far * cos(i * 2.2) - u * 0.3,
            ]);
          });
          // The callback has to give back one shape, so the pages are joined. As a single part
          // they all take the skirt's weights and sway as cloth would.
          return joinShapes(...whirl);
        }),
      ],
      cape(0.8, 'cape', null, 0.6),
      ...(['l', 'r'] as const).map((side, n) => {
        // Left is +x in these figures, so the first side keeps its sign and the second is
        // mirrored. With the wrong sign the pages would follow one arm while floating beside the
        // other.
        const k = n ? -1 : 1;
        // The places are measured on the whole body and not from the joint: five pages go from
        // 0.34 out and 1.08 up to about 0.45 out and 0.9 up. Both arms use the same numbers, so
        // their pages tilt alike and only x differs.
        return on(
          'linen',
          `forearm.${side}`,
          ...several(5, (i) => placed(page(i + 60, 0.85), [k * (0.34 + i * 0.028), 1.08 - i * 0.045, 0.02 * stray(i)])),
        );
      }),
      ...(['l', 'r'] as const).map((side, n) => {
        // The same mirroring as on the forearms.
        const k = n ? -1 : 1;
        // Four pages from 0.2 out and 1.38 up to 0.29 out and 1.17 up. The forearm's row goes on
        // from about there, so if you move one row, move the other too, or a gap opens at the
        // elbow.
        return on(
          'linen',
          `upperarm.${side}`,
          ...several(4, (i) => placed(page(i + 70, 0.9), [k * (0.2 + i * 0.03), 1.38 - i * 0.07, 0.02 * stray(i)])),
        );
      }),
      hands('ink'),
      held([
        ...made('white', horn(0.05, [0, 0.02, 0], [0, 0.36, 0.03], [0, 0.66, -0.04])),
        ...made('ink', spike([0, 0, 0], [0, -0.16, 0.02], 0.014)),
      ]),
    ],
  });

/** He rang for every funeral, and wears the bell since his own. */
const funeralRinger = () =>
  monster(
    skeleton({
      colors: { ...DUST, cloth: 0x6c5c50, bell: { colors: [0xb88848], dark: 0.36, light: 1.5 } },
      build: { arms: 1.1, chest: 1.1 },
      bearing: { ...hunched(24, 8), head: [-10, 0, 10] },
      parts: [
        on(
          'bell',
          'head',
          placed(
            vessel(
              [0, 0, 0],
              [0.15, 0],
              [0.21, -0.045],
              [0.225, -0.03],
              [0.165, 0.06],
              [0.135, 0.22],
              [0.075, 0.3],
              [0.001, 0.31],
            ),
            [0, 1.7, 0],
            turn(-8, 0, 7),
          ),
          placed(hoop(0.04, 0.01, 0.012, 8), [0.03, 2.04, -0.03], turn(90)),
        ),
        on('dark', 'head', placed(band([0, 0, 0], 0.155, 0.012, 0.004), [0.01, 1.79, -0.01], turn(-8, 0, 7))),
        on('linen', 'chest', placed(hoop(0.12, 0.022, 0.03, 12), [0, 1.47, 0], turn(8))),
        on('linen', 'chest', cord(0.018, [0.02, 1.46, 0.12], [0.03, 1.3, 0.17], [-0.01, 1.12, 0.18], [0.03, 0.9, 0.2])),
        on('linen', 'chest', bead([0.02, 1.45, 0.125], 0.034, 6)),
        skirt({ ...knee, torn: 0.4 }, 'cloth', null),
        belt('linen', 0.022, null),
        held([
          ...made('wood', rod([0, -0.1, 0], [0, 0.5, 0], 0.02)),
          ...made('bell', vessel([0, 0.44, 0], [0.02, 0], [0.075, 0.04], [0.1, 0.2], [0.17, 0.3], [0.15, 0.31])),
          ...made('dark', bead([0, 0.76, 0], 0.04, 6)),
        ]),
      ],
    }),
  );

/** Wax has run over the cowl for a hundred nights. */
const gravecallAcolyte = () =>
  manlike({
    skin: 0xc0a898,
    colors: { ...DUST, cloth: 0xa85830, cape: 0x5c3838 },
    parts: [
      headParts({ cheeks: 0.85 }, 420),
      atopBoth('hex', bead([0.04, 1.652, 0.096], [0.018, 0.01, 0.01], 6)),
      faceCloth('cape'),
      hood('cape', 0.22),
      ...ringOf(5, [0.055, 1.8, 0.06])
        .map((at, i) => candle(at, 1.5 + 0.6 * (i % 2)))
        .map((parts) => onHead(...parts)),
      atop(
        'white',
        bead([0, 1.79, -0.01], [0.09, 0.035, 0.1], 9),
        ...several(6, (i) =>
          horn(
            0.02,
            [0.08 * sin(i * 1.05), 1.8, 0.09 * cos(i * 1.05)],
            [0.125 * sin(i * 1.05), 1.72 - 0.03 * (i % 2), 0.14 * cos(i * 1.05)],
            [0.125 * sin(i * 1.05), 1.64 - 0.04 * (i % 3), 0.13 * cos(i * 1.05)],
          ),
        ),
      ),
      tunic(torso),
      bib(torso, 'linen', 0.035),
      mantle('cape', 1, 0.06),
      skirt({ ...robe, torn: 0.14 }, 'cloth', null),
      panel(robe, 'cape', 0.24, 0.85),
      belt('linen', 0.018, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      boots('dark', 0.2),
      held(censer()),
      held(book(1.1), 'l'),
    ],
  });

/** Carved for a niche that was never filled: nobody could agree on the face. */
function saintlessEffigy() {
  // Shading for the bare head alone, lighter where the surface is open or looks upward. With open
  // at 1, a spot facing straight up gets 0.8 and one facing straight down 0.6.
  const marble: Partial<Part> = { shade: ({ open, normal }) => 0.34 + 0.36 * open + 0.1 * normal[1] };
  // Head, hood, robe, hands and boots all wear cloth, whose three stone colours make the figure
  // look cut from one block. A plain bead takes the place of a face, and the zigzags in hex are
  // cracks that glow. The hoop stands upright behind the head, with seven spikes fanned over it
  // from -96 to 96 degrees, starting just outside its radius of 0.23. Skirt and panel repeat the
  // same width, depth and reach, so change both together.
  return monster({
    colors: { cloth: coat(0x8c8478, 0xd0c8b4, 0xf4eedc), dark: { colors: [0x4c443c] }, gold: DUST.gold, hex: AMBER },
    build: {
      legs: 1,
      chest: 1.35,
      waist: 1.25,
      armGirth: 1.6,
      legGirth: 1.5,
      hands: 1.5,
      feet: 1.4,
      head: 1.1,
      trunk: 1.1,
    },
    bearing: { ...hunched(2, 12), handL: [40, 0, 0, 0] },
    parts: [
      [shaped('cloth', 'head', () => bead([0, 1.655, 0.012], [0.088, 0.118, 0.1], 12), marble)],
      atop('hex', zigzag([0.03, 1.76, 0.085], [-0.02, 1.57, 0.1], 0.012, 0.018, 5)),
      hood('cloth', 0.04),
      atop(
        'gold',
        placed(hoop(0.23, 0.016, 0.022, 20), [0, 1.7, -0.12], turn(90)),
        ...several(7, (i) =>
          placed(spike([0, 0.24, 0], [0, 0.36, 0], 0.026), [0, 1.7, -0.12], turn(0, 0, (i - 3) * 32)),
        ),
      ),
      tunic(torso),
      mantle('cloth', 1.2, 0.08),
      skirt({ width: 0.34, depth: 0.3, reach: 0.94 }, 'cloth', null),
      panel({ width: 0.34, depth: 0.3, reach: 0.94 }, 'gold', 0.14, 0.86),
      belt('gold', 0.03, null),
      sleeves('bell', 'cloth'),
      hands('cloth'),
      boots('cloth', 0.2),
      ...(['upperarm.r', 'forearm.l'] as const).map((joint, i) =>
        on(
          'hex',
          joint,
          i
            ? zigzag([0.37, 1.06, 0.05], [0.43, 0.92, 0.045], 0.01, 0.015, 4)
            : zigzag([-0.24, 1.36, 0.055], [-0.33, 1.18, 0.05], 0.01, 0.015, 4),
        ),
      ),
      held([
        ...made('cloth', rod([0, -0.3, 0], [0, 0.66, 0], 0.03, 0.036, 7), brick([0, 0.72, 0], [0.05, 0.1, 0.16], 0.02)),
        ...made('gold', band([0, 0.6, 0], 0.045, 0.02), brick([0, 0.72, 0], [0.056, 0.028, 0.166], 0.006)),
      ]),
    ],
  });
}

/**
 * Gives a list of parts, so it has to be spread into the list of what is held. The wax is 0.09
 * high and the middle of the flame lies 0.045 above its top. The deacon's candle starts at 0.95,
 * by the last point of his crook's curl, so it must move along if that curl is changed.
 */
const candleAt = (at: number[]) => [
  ...made('white', rod(at, plus(at, [0, 0.09, 0]), 0.022)),
  ...made('flame', bead(plus(at, [0, 0.135, 0]), [0.018, 0.04, 0.018], 6)),
];

/** He reads the service over graves that he has opened himself. */
const deaconVarric = () =>
  manlike(
    skeleton(
      {
        colors: { ...DUST, cloth: 0xe8dcc0, cape: 0x8c2c3c, linen: 0xa83848 },
        build: { trunk: 1.12, chest: 1.2 },
        parts: [
          atop(
            'cape',
            ...[0.055, -0.085].map((z) =>
              placed(prism([0, 0, 0], [0.12, 0], [0.16, 0.2], [0.001, 0.46]), [0, 1.73, z], undefined, [1, 1, 0.2]),
            ),
          ),
          atop(
            'gold',
            placed(prism([0, 0, 0], [0.128, 0], [0.134, 0.045]), [0, 1.73, -0.014], turn(0), [1, 1, 1.05]),
            brick([0, 1.94, 0.098], [0.014, 0.13, 0.008]),
            brick([0, 1.97, 0.098], [0.07, 0.014, 0.008]),
          ),
          collar('cape', 0.17, 0.85),
          tunic(torso),
          bib(torso, 'cape', 0.05),
          cape(1.26, 'cape', 'gold', 0.1),
          mantle('cape', 1.25, 0.08),
          skirt({ ...robe, width: 0.36, depth: 0.32, torn: 0.12 }, 'cloth', 'gold'),
          panel({ ...robe, width: 0.36, depth: 0.32 }, 'cape', 0.2, 0.92),
          belt('gold', 0.03, null),
          ...eitherSide((k) => [
            on(
              'flame',
              skirtWeights,
              ...several(2, (i) =>
                bead(
                  plus(skirtPoint({ width: 0.36, depth: 0.32, reach: 0.95 }, k * 0.5, 0.3 + i * 0.3), [0, 0, 0.02]),
                  0.014,
                  5,
                ),
              ),
            ),
          ]),
          sleeves('bell', 'cloth', 'gold'),
          on('gold', 'chest', links(8, 0.026, [0.1, 1.45, 0.09], [0, 1.24, 0.16], [-0.1, 1.45, 0.09])),
          skullAt('chest', [0, 1.21, 0.165], 0.045),
          held([
            shaft(-0.84, 0.74, 0.024),
            ...made(
              'gold',
              cord(
                0.026,
                [0, 0.72, 0],
                [0, 0.98, -0.03],
                [0, 1.16, 0.08],
                [0, 1.08, 0.24],
                [0, 0.94, 0.22],
                [0, 0.93, 0.12],
              ),
            ),
            ...candleAt([0, 0.95, 0.11]),
          ]),
          held(censer(), 'l', { size: 1.2 }),
        ],
      },
      true,
    ),
  );

/** She came down alone first, which is why she never lets anybody else. */
const tessa = () =>
  personFigure({
    face: { female: true, cheeks: 1.08, eyes: 'round', brows: 'arched', mouth: 'smile', worry: 0.3 },
    skin: skinTones.tan,
    eyes: 0x5a8a4a,
    hair: ['braid', 0xb85828],
    colors: { cloth: 0xf0e4c8, cape: 0x3c7c8c, trousers: 0x6c5440 },
    build: { waist: 0.94 },
    // A function and not a list, because tunic and bib need the torso that is handed in as t. The
    // monsters above pass the shared torso instead. The staff's paint option draws its iron parts
    // in dark.
    wears: (t) => [
      tunic(t),
      bib(t, 'cape', 0.05, true),
      skirt(cuts.knee, 'cloth', 'cape'),
      panel(cuts.knee, 'cape', 0.24, 1),
      belt(),
      cape(0.8, 'cape', 'gold'),
      scarf('cape'),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      bracers('leather'),
      boots('leather', 0.42),
      held(lanternStaff(), 'r', { paint: { iron: 'dark' } }),
      held(book(0.9), 'l'),
    ],
  });

/** Pushed up from below, and still about his neck. */
const splitLid = [
  brick([0.05, 1.46, -0.16], [0.2, 0.3, 0.016], 0.006),
  brick([-0.16, 1.5, -0.17], [0.05, 0.2, 0.016], 0.006),
];

/**
 * Each value is a function, so a figure is made only when its function is called. The keys name
 * the figures in the rows, and a renamed key gives a renamed figure.
 */
export const rows = figureRows(
  {
    ledger_wraith: ledgerWraith,
    funeral_ringer: funeralRinger,
    gravecall_acolyte: gravecallAcolyte,
    saintless_effigy: saintlessEffigy,
    deacon_varric: deaconVarric,
    // Borrows the whole figure from the other delve and hands over only colours and extra parts.
    // The palette is spread first, and bone is added to it. The lid's boards are tied to the
    // chest, so they move with it, and the dagger's steel is drawn as rust.
    reliquary_bonewalker: () =>
      bonewalker({
        colors: { ...DUST, bone: 0xe8dcc0 },
        parts: [
          hood('cape', 0.2),
          on('wood', 'chest', ...splitLid),
          held(armoury.dagger_a(), 'r', { size: 1.2, paint: { steel: 'rust' } }),
        ],
      }),
    acolyte_tessa: tessa,
  },
  3,
);
