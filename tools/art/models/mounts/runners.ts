// The two mounts that run on two legs: a red-striped raptor, and a turkey who is in no doubt of his rank.

import { MOUNT_GALLOP_SPEED } from '../../../../src/game/content/models/strides';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { coat } from '../creatures/beastFigure';
import { blade, strapRound, thrownOver } from '../creatures/hide';
import { beastEyes, type FurRow, furRows, onSkin } from '../creatures/quadruped';
import { RAPTOR, raptorParts, raptorSkull, raptorTrunk } from '../creatures/raptor';
import {
  aboveTheHock,
  bounding,
  drumstick,
  loping,
  perched,
  type RunnerFrame,
  runnerRig,
  talons,
} from '../creatures/runner';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, type Field, form, grow, melt, mirrored } from '../kit/field';
import { bead, joinShapes, tube } from '../kit/grids';
import { FUR, strands, tuft } from '../kit/locks';
import { between, plus, several, stray, times } from '../kit/maths';
import { dye } from '../kit/paint';
import type { Rig } from '../kit/rig';
import { cord, horn, on, spike } from '../kit/sketch';
import { type MountMotions, mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

const { cos, sin } = Math;
const WALK = { speed: 2.5, seconds: 0.8, stance: 12 / 24 };
/**
 * The four-legged charge uses this same speed, so a change to the shared constant alters the
 * stride of both kinds of mount.
 */
const RUN = { speed: MOUNT_GALLOP_SPEED, seconds: 0.48, stance: 5 / 24 };

/**
 * The seconds are needed twice, for the length of the clip and inside the gait, and both are read
 * from one constant so that feet and clip keep time. The last argument of loping is 0 for the walk
 * and 1 for the run.
 */
const twoLegged = (rig: Rig): MountMotions => ({
  idle: perched(rig),
  walk: [WALK.seconds, loping(rig, WALK, 0)],
  run: [RUN.seconds, loping(rig, RUN, 1)],
  leap: bounding(rig),
});

/**
 * Cloth and gold hem share one shape and meet at 0.86. Both are bound to the hips alone, like the
 * saddle on top, so nothing slides between them.
 */
function saddlecloth(trunk: Field, middle: number) {
  const cloth = { from: -0.32, to: 0.28, middle, hang: 0.06, lift: 0.04 };
  return [
    shaped('cloth', 'hips', () => thrownOver(trunk, cloth, [0, 0.86]), { pair: true }),
    shaped('gold', 'hips', () => thrownOver(trunk, cloth, [0.86, 1]), { pair: true }),
  ];
}

export function raptor(): Figure {
  const [rig, seat] = [runnerRig(RAPTOR), seatOf('drakemaw_raptor')];
  const parts = [
    ...raptorParts(rig),
    ...on('cloth', 'head', strapRound(mirrored(raptorSkull), [0, 1.77, 1.17], [0, 0, 1], 0.04)),
    ...saddlecloth(raptorTrunk, 1.06),
    ...saddle(seat, 'hips'),
    ...stirrups(seat, 'hips'),
    reins(seat, 'hips', [0.085, 1.74, 1.17], 0.17),
  ];
  const colors = {
    scale: coat(0x7a6448, 0xb89c68, 0xdcc890, 0xf4ead0),
    stripe: coat(0x8c2824, 0xcc3c2c, 0xf08838),
    cloth: dye(0x3c3848),
  };
  return mountFigure(rig, 'hips', seat, parts, colors, twoLegged(rig));
}

/**
 * The tail points are bunched within 0.14 of each other, since the whole fan is bound to one tail
 * joint and rooted at the first point.
 */
const GOBBLER: RunnerFrame = {
  hips: [0, 0.95, -0.1],
  chest: [0, 1, 0.34],
  neck: [0, 1.24, 0.62],
  head: [0, 1.82, 0.76],
  jaw: [0, 1.84, 0.86],
  tail: [
    [0, 1.02, -0.56],
    [0, 1.04, -0.62],
    [0, 1.06, -0.66],
    [0, 1.08, -0.7],
  ],
  leg: [
    [0.2, 0.92, -0.14],
    [0.24, 0.6, 0.14],
    [0.22, 0.36, -0.16],
    [0.21, 0.042, -0.02],
  ],
  girth: 0.34,
};

export function gobbler(): Figure {
  const [rig, seat] = [runnerRig(GOBBLER), seatOf('thunderstrut_gobbler')];
  // The trunk is kept apart from the legs because feathers and saddlecloth are fitted to it alone;
  // the thighs join only in the body below.
  const trunk = melt(0.14, ball([0, 0.98, 0.46], [0.37, 0.42, 0.38]), ball([0, 0.93, -0.14], [0.33, 0.33, 0.52]));
  const body = mirrored(form(trunk, grow(0.04, drumstick(GOBBLER, [0.19, 0.15, 0.055]))));
  // A field of its own, so that it can be cut with a finer cell than the body, 0.011 against
  // 0.024. Its lowest point lies inside the front ball of the trunk, which hides the join.
  const head = mirrored(
    melt(
      0.05,
      chain([0, 1.26, 0.62, 0.14], [0, 1.56, 0.66, 0.08], [0, 1.8, 0.75, 0.075]),
      ball([0, 1.89, 0.79], [0.1, 0.105, 0.125]),
    ),
  );
  // The jump from 0.52 to -0.3 leaves room for the saddlecloth, which runs from -0.32 to 0.28.
  // Every second row is turned by half a step, 0.22, so the feathers overlap like tiles.
  const plumage: FurRow[] = [0.78, 0.66, 0.52, -0.3, -0.44].map((z, i) => [
    z,
    0.98,
    several(7, (j) => j * 0.44 + (i % 2) * 0.22),
    0.26,
    0.085,
    0.04,
  ]);
  // A grid of three by three for one side, which the mirror completes. Tuft 4 looks for the skin
  // along [0.3, 0.3, 1], the middle of the grid.
  const breast = several(9, (i) =>
    tuft(
      trunk,
      onSkin(trunk, [0, 1, 0.46], [(i % 3) * 0.3, 0.75 - Math.floor(i / 3) * 0.45, 1]).at,
      [0, -1, 0.1],
      0.24,
      0.08,
      0.04,
    ),
  );
  // A folded wing: the top feather reaches back to z = -0.78, and each one below starts lower and
  // ends further forward, the last at -0.36.
  const wing = several(7, (i) =>
    blade([0.35, 1 - i * 0.03, 0.16 - i * 0.03], [0.44, 0.92 - i * 0.085, -0.78 + i * 0.07], 0.07, [1, 0, 0], 0.05),
  );
  // The fan leans back and stays below his rider's shoulders, so that the player sees over it.
  const quill = (i: number, count: number, long: number, behind: number) => {
    // The quills spread 1.75 radians to either side, so the outermost droop just below level. The
    // middle one of 17 points along [0, 0.8, -0.6]. A count of 1 would divide by zero. The beads
    // use the same count with a shorter length, 0.86 against 0.92, so each sits on its own feather
    // just inside the tip.
    const out = [sin((i / (count - 1) - 0.5) * 3.5), cos((i / (count - 1) - 0.5) * 3.5) * 0.8, -0.6];
    // Root and tip are shifted by the same amount, which keeps the small fans parallel to the
    // large one, before and behind it.
    return [plus(GOBBLER.tail[0], [0, 0, behind]), plus(plus(GOBBLER.tail[0], times(out, long)), [0, 0, behind]), out];
  };
  const fan = (count: number, long: number, behind: number, from = 0.1) =>
    several(count, (i) => {
      const [root, tip] = quill(i, count, long, behind);
      // The facing depends on the layer: only the fan at 0.05 faces forwards, and those at 0 and
      // -0.05 face back. The `|| 1` is for the large fan, whose zero would otherwise give no
      // direction at all.
      return blade(
        between(root, tip, from),
        tip,
        0.1,
        [0, -0.6 * Math.sign(-behind || 1), -Math.sign(-behind || 1)],
        0,
        4,
      );
    });
  // Squaring keeps the feathers dark for longer: 0.25 at halfway, then 0.7 at the tip.
  const feathers = { tone: ({ along }: { along: number }) => 0.1 + 0.6 * along ** 2, shade: lockShade };
  // The body leaves out the joints of neck, head and tail, so a turn of the head can't drag the
  // trunk along; the separate head field covers the chest, neck and head.
  const parts = [
    solid(
      'plume',
      aboveTheHock(rig).filter((name) => !/neck|head|tail/.test(name)),
      1100,
      body,
      { cell: 0.024, softness: 0.05, tone: () => 0.2 },
    ),
    shaped(
      'plume',
      ['hips', 'chest'],
      () => strands([...furRows(trunk, plumage), ...breast], FUR, { mirror: true }),
      feathers,
    ),
    shaped('plume', 'hips', () => strands(wing, FUR, { mirror: true }), {
      tone: ({ along }) => 0.2 + 0.8 * along,
      shade: lockShade,
    }),
    shaped('plume', 'tail_1', () => strands(fan(17, 0.92, 0), FUR), {
      // Rounding gives five bands, the first and last half as wide as the others. At 0.7 along,
      // 2.8 rounds to 3 and picks the dark bar before the pale tip. `along` must stay within 0 and
      // 1, or the lookup finds nothing.
      tone: ({ along }) => [0.2, 0.5, 0.65, 0, 1][Math.round(along * 4)],
      shade: () => 0.7,
    }),
    shaped('sheen', 'tail_1', () => strands([...fan(12, 0.52, -0.05), ...fan(12, 0.52, 0.05)], FUR), feathers),
    shaped(
      'plume',
      'tail_1',
      () => joinShapes(...several(17, (i) => bead(quill(i, 17, 0.86, 0)[1], [0.07, 0.06, 0.045], 6))),
      { tone: () => 1, shade: () => 0.75 },
    ),
    solid('skin', ['chest', 'neck', 'head'], 600, head, { cell: 0.011, tone: ({ y }) => smoothstep(1.55, 1.85, y) }),
    ...on(
      'wattle',
      'head',
      tube([
        [0, 1.96, 0.88, 0.022],
        [0.02, 1.95, 0.97, 0.024],
        [0.05, 1.84, 1, 0.02],
        [0.055, 1.73, 0.98, 0.028],
      ]),
      bead([0, 1.73, 0.86], [0.05, 0.1, 0.055]),
    ),
    ...on(
      'wattle',
      'neck',
      ...several(7, (i) => bead([0.06 * stray(i), 1.62 - i * 0.035, 0.75 + i * 0.006], 0.05 + i * 0.003, 6)),
    ),
    ...on('beak', 'head', horn(0.048, [0, 1.885, 0.88], [0, 1.875, 0.98], [0, 1.82, 1.05])),
    ...on('beak', 'jaw', spike([0, 1.84, 0.87], [0, 1.815, 1], 0.034)),
    ...on(
      'gold',
      'head',
      cord(0.014, ...several(7, (i) => [0.055 * sin(i * 1.047), 1.995, 0.77 + 0.055 * cos(i * 1.047)])),
      ...several(5, (i) =>
        spike(
          [0.05 * sin(i * 1.257), 1.99, 0.77 + 0.05 * cos(i * 1.257)],
          [0.075 * sin(i * 1.257), 2.11, 0.77 + 0.075 * cos(i * 1.257)],
          0.026,
        ),
      ),
    ),
    ...beastEyes(head, { at: [0.08, 1.91, 0.84], yaw: 58, size: 0.036, round: 0.85, pupil: [0.42, 0.44] }),
    ...talons(GOBBLER, 'beak', 0.046),
    ...saddlecloth(trunk, 0.98),
    ...saddle(seat, 'hips'),
    ...stirrups(seat, 'hips'),
    reins(seat, 'hips', [0.04, 1.84, 0.9], 0.14),
  ];
  // The order of the skin colours matters: its tone rises with height from 1.55 to 1.85, so the
  // neck starts red and the crown ends blue.
  const colors = {
    plume: coat(0x342830, 0x74482c, 0xc07c38, 0xf4e4c0),
    sheen: coat(0x24404c, 0x2c8070, 0x7cc088),
    skin: coat(0xc43c3c, 0xc890a8, 0x8cc0e8),
    wattle: dye(0xd83434),
    beak: dye(0xe0b060),
    cloth: dye(0x6a3c9c),
  };
  return mountFigure(rig, 'hips', seat, parts, colors, twoLegged(rig));
}
