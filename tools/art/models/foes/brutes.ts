// The far lands' kin of ogre, troll, digger and mudfin, and the yeti, who is nobody's.

import { coat } from '../creatures/beastFigure';
import { hunched, type Kin, monster, naked, skinned, torso } from '../creatures/biped';
import { furShade } from '../creatures/fur';
import { blade, plumage } from '../creatures/hide';
import { mudfin } from '../creatures/mudfin';
import { beastEyes } from '../creatures/quadruped';
import { swollen } from '../creatures/reshaping';
import { type Layer, ruffs } from '../creatures/ruffs';
import { crystal } from '../creatures/stones';
import { type Figure, type Part, shaped, solid } from '../kit/body';
import { ball, limb, melt, mirrored, thicker } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead, placed } from '../kit/grids';
import { between, length, minus, plus, several, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { band, cord, horn, made, on, onBoth, prism, rod, spike } from '../kit/sketch';
import type { Bearing } from '../people/clips';
import { bareChest, belt, cape, cuts, scarf, skirt, strap, trunkWeights } from '../people/garments';
import { bareArms, bracers, clawedFeet, hands, shinWraps, trousers } from '../people/limbs';
import { held } from '../people/person';
import { humanRig } from '../people/rig';
import { ogre } from './ogres';
import { yetiBlows } from './ownBlows';
import { ribCollar } from './skeletons';
import { talons } from './trappings';
import { troll } from './trolls';

/**
 * Six large foes are assembled here, mostly by handing colours, proportions, bearing and extra
 * parts to a shared body builder. The two rift creatures share a palette, a lopsided bearing and
 * the crystal helper, and have one arm enlarged after the rest is built. The two lurkers go
 * through one function that adds ropes and whiskers to a mudfin. The yeti is the most elaborate:
 * his fur is laid in overlapping rings over shapes that follow his trunk, head and limbs. The
 * builders are gathered at the end under their row keys.
 */
const { sin } = Math;

/** The rift's shards, grown out through the flesh from `at` toward `way`. */
const shards = (joint: string, at: Vec, way: Vec, count: number, radius: number) =>
  several(count, (i) => {
    // Successive shards turn by 2.4 radians, about 137 degrees, so they fan out without lining up.
    // The first gets no sideways push and points straight along `way`.
    const aside = times([sin(i * 2.4), -0.3, Math.cos(i * 2.4)], i ? length(way) * 0.6 : 0);
    // Each shard is 5 percent shorter than the one before: the fifth has 0.8 of its full reach,
    // and the seventh, the last in the largest cluster here, has 0.7.
    const tip = plus(at, times(plus(way, aside), 1 - i * 0.05));
    // What glows shows no facets, so most of them only catch the light.
    return on(i % 3 === 1 ? 'rift' : 'shard', joint, crystal(plus(at, times(aside, 0.2)), tip, radius * 0.75));
  }).flat();

/**
 * `shards` paints with the names `shard` and `rift`, so whoever uses it needs both in its colours.
 */
const RIFT = { shard: dye(0x8848d8), rift: glow(0xc060ff), eye: glow(0xe0a0ff) };
/**
 * Spine and chest each bend by half of `by` and the head bends back by all of it, so at 30 the sum
 * is 15 + 15 - 30 = 0 and the face stays level. Sideways, 7 + 8 is answered by -20. The three
 * entries must follow the spread to replace what `hunched` sets.
 */
const listing = (by: number): Bearing => ({
  ...hunched(by, 10),
  spine: [by * 0.5, 0, 7],
  chest: [by * 0.5, 0, 8],
  head: [-by, 0, -20],
});

/** One arm has grown until it drags; the shoulder above the other has burst into crystal. */
function breachWretch(): Figure {
  const head = mirrored(
    melt(
      0.04,
      ball([0, 1.65, 0], [0.1, 0.1, 0.11]),
      ball([0, 1.56, 0.05], [0.075, 0.05, 0.08]),
      limb([0, 1.44, -0.01], [0, 1.6, 0], 0.045),
    ),
  );
  // The eyes are placed with `on`, not `onBoth`, because they differ: radius 0.02 on the -x side,
  // 0.009 on the other. The dark sockets behind them are a true pair.
  const wretch = monster({
    colors: { ...RIFT, skin: coat(0x70688c, 0xa8a0b8, 0xd0c8d0), cloth: 0x5c5448 },
    build: { legs: 0.62, trunk: 0.85, head: 1.4, waist: 0.85, armGirth: 0.8, legGirth: 0.8 },
    bearing: listing(30),
    parts: [
      [skinned(400, head, { cell: 0.007 })],
      onBoth('dark', 'head', bead([0.044, 1.65, 0.092], [0.034, 0.03, 0.016])),
      on('eye', 'head', bead([-0.044, 1.65, 0.102], 0.02, 6), bead([0.044, 1.65, 0.104], 0.009, 5)),
      on('dark', 'head', placed(bead([0, 0, 0], [0.045, 0.02, 0.014]), [0, 1.56, 0.122], turn(0, 0, 16))),
      shards('head', [0.05, 1.7, 0], [0.1, 0.18, -0.02], 3, 0.026),
      shards('chest', [0.14, 1.38, -0.05], [0.2, 0.4, -0.2], 5, 0.05),
      shards('forearm.r', [-0.37, 1.04, 0], [-0.14, 0.06, -0.06], 3, 0.022),
      bareChest(torso),
      skirt(cuts.rags, 'cloth', null),
      talons('dark', 0.07),
      ...naked(),
    ],
  });
  // The pattern takes the forearm, hand and fingers of the right side only: `hand.r` matches,
  // while `hand.l` and `upperarm.r` do not. The growth starts from `forearm.r`, so the upper arm
  // keeps its size.
  return swollen(wretch, /^(forearm|hand|finger).*r$/, 'forearm.r', 1.55);
}

function sunderedHorror(): Figure {
  // The ogre supplies the body, and only what differs is given here. Four clusters make 17 shards,
  // of which 6 glow, since within each cluster the second and then every third is painted `rift`.
  const horror = ogre({
    colors: { ...RIFT, skin: coat(0x483c60, 0x7c7098, 0xa8a0b8), fur: 0x484050 },
    bearing: { ...listing(20), footL: [0.06], footR: [0.06] },
    parts: [
      shards('chest', [0.1, 1.38, -0.06], [0.18, 0.5, -0.16], 7, 0.055),
      shards('chest', [0.06, 1.3, 0.06], [0.04, 0.02, 0.18], 3, 0.028),
      shards('forearm.r', [-0.37, 1.04, 0], [-0.15, 0.08, -0.04], 5, 0.025),
      shards('head', [-0.03, 1.7, 0], [-0.06, 0.14, 0.02], 2, 0.025),
    ],
  });
  // The same joints grow as on the wretch, but by less.
  return swollen(horror, /^(forearm|hand|finger).*r$/, 'forearm.r', 1.4);
}

/**
 * Only the troll's colours and belongings are set here. The club is drawn around the grip, with
 * its shaft from 0.08 below the origin to 0.4 above and two knobs side by side at the top.
 */
const duneTroll = () =>
  troll({
    colors: { skin: coat(0x985838, 0xc88858, 0xe8c090, 0xf8e0b8), mane: 0x282430, cloth: 0x388898 },
    parts: [
      scarf('cloth'),
      cape(0.6, 'cloth', null, 0.4),
      shinWraps('linen'),
      bracers('linen'),
      strap(torso),
      // A drake's ribs, worn against the sun.
      ribCollar(0.42),
      held(
        made(
          'bone',
          rod([0, -0.08, 0], [0, 0.4, 0], 0.02, 0.034),
          bead([0, 0.44, 0.03], 0.06),
          bead([0, 0.44, -0.04], 0.055),
        ),
      ),
    ],
  });

/** Cut ends of the ferries' ropes trail from it. */
function lurker(whiskers: number, kin: Kin): Figure {
  // The first whisker reaches farthest out and the third hangs lowest. At 0.26 the first ends at x
  // = 0.40 and y = 1.32, the third at x = 0.20 and y = 1.27. `onBoth` turns the three into six.
  const barbels = several(3, (i) =>
    horn(
      0.016,
      [0.14 - i * 0.035, 1.52 - i * 0.035, 0.17],
      [0.14 + whiskers * (0.7 - i * 0.26), 1.56 - i * 0.09, 0.26],
      [0.14 + whiskers * (1 - i * 0.38), 1.5 - whiskers * (0.7 + i * 0.1), 0.26],
    ),
  );
  // The sign of `x` chooses the side of the hips and `long` sets how far the rope drags behind:
  // 0.4 ends at z = -0.7, 0.22 at -0.52.
  const trailing = (x: number, long: number) =>
    cord(0.018, [x, 1.04, -0.12], [x * 1.4, 0.8, -0.24], [x * 2, 0.6, -0.3 - long * 0.4], [x * 1.6, 0.52, -0.3 - long]);
  // The spread of `kin` comes first so that the colours and parts below replace its own, having
  // taken them in. `rope` stands before the kin's colours as a default they may override, and the
  // kin's parts are added after the common ones.
  return mudfin(
    {
      ...kin,
      colors: { rope: 0xe0c890, ...kin.colors },
      parts: [
        onBoth('fin', 'head', ...barbels),
        strap(torso, 1, 'rope', 0.018),
        strap(torso, -1, 'rope', 0.018),
        belt('rope', 0.02, null),
        on('rope', 'hips', trailing(0.08, 0.4), trailing(-0.07, 0.22)),
        on(
          'rope',
          'forearm.l',
          band([0.39, 1, 0], 0.06, 0.025, 0.014),
          cord(0.014, [0.44, 1, 0], [0.52, 0.84, -0.06], [0.5, 0.62, -0.1]),
        ),
        talons('bone', 0.06),
        ...kin.parts,
      ],
    },
    false,
  );
}

/**
 * The plain lurker adds no parts, but passes an empty list because `lurker` spreads it.
 */
export const mereLurker = () =>
  lurker(0.26, { colors: { skin: coat(0x384830, 0x687838, 0xa8b048, 0xf0e8b0), fin: 0x584830 }, parts: [] });

/** It wears a ferry's lantern on a stalk, and the boats steer for it. */
const meredark = () =>
  lurker(0.42, {
    colors: { skin: coat(0x182430, 0x304850, 0x587068, 0xb8c090), fin: 0x98a880, eye: glow(0xffc040) },
    build: { waist: 1.9, chest: 1.7, belly: 0.1, armGirth: 1.4, legGirth: 1.5, head: 1.7, hands: 1.6 },
    parts: [
      on('fin', 'head', horn(0.026, [0, 1.63, -0.02], [0, 1.92, 0], [0, 2.02, 0.2], [0, 1.94, 0.38])),
      on('flame', 'head', prism([0, 1.78, 0.37], [0.04, 0], [0.055, 0.1])),
      on(
        'dark',
        'head',
        prism([0, 1.88, 0.37], [0.075, 0], [0.005, 0.07]),
        prism([0, 1.765, 0.37], [0.05, 0], [0.05, 0.018]),
      ),
    ],
  });

/** All mane and forearm, with a face the blue of old ice. Only the mane is white, or snow would hide him. */
function yeti(): Figure {
  const face = mirrored(
    melt(
      0.03,
      ball([0, 1.64, 0.03], [0.085, 0.095, 0.09]),
      ball([0, 1.575, 0.085], [0.072, 0.05, 0.06]),
      limb([0.005, 1.68, 0.11], [0.062, 1.695, 0.085], 0.018),
    ),
  );
  // Two rows of eight blades from crown to chin, at angles from 0.16 to 2.89 radians, all on the
  // +x side. The second row starts 0.08 farther back and reaches farther out, to show behind the
  // first.
  const mane = several(16, (i) => {
    const [angle, back] = [(i % 8) * 0.39 + 0.16, i > 7 ? 0.08 : 0];
    const out = [sin(angle), Math.cos(angle), 0];
    const root = plus([0, 1.63, 0.06 - back], times(out, 0.075));
    // Blades past 2.2 radians, the last two of each row, lean forward under the chin; the others
    // lean back, away from the face.
    return blade(
      root,
      plus(root, plus(times(out, 0.13 + back * 0.6), [0, -0.04, angle > 2.2 ? 0.08 : -0.08])),
      0.042,
      [0.2, 0, 1],
      0.015,
    );
  });
  // Shared by the fur on trunk, head and limbs, so that it matches: the tone climbs from 0.5 at
  // `along` 0 to 0.9 at 1, slowly at first.
  const coarse: Partial<Part> = { tone: ({ along }) => 0.5 + 0.4 * along ** 2, shade: furShade };
  /** Rings of fur that hang down a limb. */
  const shag = (joint: string, next: string, radius: number) => {
    const [from, to] = [humanRig.place[joint], humanRig.place[next]];
    // Rings start at 0, 0.3 and 0.6 of the way to the next joint. Each reaches 0.62 of that
    // length, so the last ends near 1.22 and covers the seam at the joint.
    const rings = several(
      3,
      (i): Layer => ({
        at: between(from, to, 0.3 * i),
        way: minus(to, from),
        turn: [-Math.PI, Math.PI],
        tips: 8,
        reach: 0.62 * length(minus(to, from)),
        lift: 0.5 * radius,
        fall: 0,
      }),
    );
    // The limb under the rings is drawn to twice its length, so tips that pass the next joint
    // still have a surface to follow. `pair` is why the calls below name left joints only.
    return shaped('fur', joint, () => ruffs(limb(from, between(from, to, 2), radius), rings), {
      ...coarse,
      pair: true,
    });
  };
  // Used twice, as a solid on the chest and in the surface beneath the cloak; both need the same
  // hump or the fur would not follow it.
  const hump = ball([0, 1.44, -0.05], [0.17, 0.17, 0.13]);
  /** From the nape over shoulders and chest, and on over the hips. */
  const cloak = several(
    7,
    (i): Layer => ({
      at: [0, 1.5 - 0.09 * i, -0.03],
      way: [0, -1, 0],
      turn: [-Math.PI, Math.PI],
      tips: 15 - (i % 2),
      reach: i < 3 ? 0.3 : 0.24,
      lift: i < 3 ? 0.11 : 0.06,
      fall: 0,
    }),
  );
  // These rings cover 1.9 radians to either side, not the full circle of the cloak, and so leave a
  // gap for the face. Alternating 8 and 7 tips keeps the points of one ring from falling directly
  // under those of the last.
  const nape = several(
    3,
    (i): Layer => ({
      at: [0, 1.7 - 0.05 * i, -0.05],
      way: [0, -1, -0.5],
      turn: [-1.9, 1.9],
      tips: 8 - (i % 2),
      reach: 0.2,
      lift: 0.04,
      fall: 0,
    }),
  );
  // The ball under the nape's fur has the centre and radii of the dark bead on the head, so resize
  // them together. Trunk, arms and legs are first covered in plain `fur`, which shows between the
  // shaggy rings laid over it.
  return monster({
    colors: {
      skin: coat(0x384c78, 0x5878a8, 0x88a8c8),
      mane: coat(0x586890, 0xa0b0cc, 0xf0f4fc),
      fur: coat(0x121a30, 0x283858, 0x506890),
      eye: dye(0xf8d860),
    },
    build: {
      legs: 0.68,
      trunk: 1.25,
      arms: 1.5,
      chest: 2,
      waist: 1.7,
      armGirth: 2.1,
      legGirth: 1.8,
      neck: 1.5,
      head: 1.65,
      hands: 2,
      feet: 1.7,
    },
    blows: yetiBlows(),
    bearing: { ...hunched(30, 8), handR: [10, -50, 0, -0.8], footL: [0.08], footR: [0.08] },
    parts: [
      [
        skinned(420, face, { cell: 0.006 }),
        plumage('mane', 'head', mane, [0.5, 1]),
        solid('fur', 'chest', 140, hump, { cell: 0.014, tone: () => 0.6 }),
      ],
      on('fur', 'head', bead([0, 1.65, -0.03], [0.11, 0.13, 0.1])),
      beastEyes(face, { at: [0.038, 1.655, 0.11], yaw: 22, size: 0.02, round: 0.65, pupil: [0.35, 0.45] }),
      on('dark', 'head', bead([0, 1.562, 0.135], [0.05, 0.016, 0.014]), bead([0, 1.612, 0.135], [0.022, 0.011, 0.012])),
      onBoth(
        'bone',
        'head',
        spike([0.036, 1.55, 0.14], [0.042, 1.61, 0.15], 0.011),
        horn(0.03, [0.07, 1.72, 0.04], [0.19, 1.78, 0.04], [0.24, 1.7, 0.1], [0.19, 1.63, 0.16]),
      ),
      bareChest(torso, 'fur', () => 0.5),
      [
        shaped('fur', trunkWeights, () => ruffs(thicker(melt(0.05, torso, hump), 0.02), cloak), coarse),
        shaped('mane', 'head', () => ruffs(ball([0, 1.65, -0.03], [0.11, 0.13, 0.1]), nape), coarse),
      ],
      bareArms('fur'),
      hands(),
      talons('dark', 0.06),
      trousers('fur'),
      clawedFeet('skin'),
      [
        shag('upperarm.l', 'forearm.l', 0.056),
        shag('forearm.l', 'hand.l', 0.052),
        shag('thigh.l', 'shin.l', 0.08),
        shag('shin.l', 'foot.l', 0.055),
      ],
    ],
  });
}

export const rows = figureRows(
  {
    breach_wretch: breachWretch,
    sundered_horror: sunderedHorror,
    dune_troll: duneTroll,
    mere_lurker: mereLurker,
    meredark,
    yeti,
  },
  2,
);
