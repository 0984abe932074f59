// What dear armour has beyond plain one: it stands up from shoulders and helm and shines on the back, where one sees it from afar.
import type { ArmorRank, ArmorSetId, BodySlot } from '../../../../src/game/content/models/bodyParts';
import type { Brush, Part } from '../kit/body';
import { shaped } from '../kit/body';
import { joinShapes, lathe, placed, plate, type Shape, starOutline } from '../kit/grids';
import { lock, strands } from '../kit/locks';
import { plus, times, turn, type Vec } from '../kit/maths';
import { facet, horn } from '../kit/sketch';
import { capeWeights, trunkWeights } from './garments';
import { onHead } from './head';
import { polished } from './plates';

const { PI, cos, sin } = Math;

/** Degrees from upright to the outside, metres, and by how many degrees it turns on its way. */
type Ray = readonly [angle: number, length: number, curl?: number];
interface Growth {
  form: 'blade' | 'slab' | 'horn' | 'shard';
  of: string;
  width: number;
  rays: readonly Ray[];
}
const growing =
  (form: Growth['form']) =>
  (of: string, width: number, ...rays: Ray[]): Growth => ({ form, of, width, rays });
/** Both have a border of gold. */
const blades = growing('blade');
const slabs = growing('slab');
const horns = growing('horn');
const embers = (width: number, ...rays: Ray[]) => growing('shard')('ember', width, ...rays);

interface Crest {
  /** On the shoulders of a rare suit, what an epic one adds to it, and what that has on its helm. */
  rare: Growth;
  epic: Growth[];
  helm: Growth[];
  /** On the back. */
  sigil: Vec[];
}

const star = (points: number, inner: number, wide = 1) =>
  starOutline(points, 0.135, 0.135 * inner).map(([x, y]) => [x * wide, y]);
const leaf = [
  [0, 0.16],
  [0.075, 0.05],
  [0.06, -0.05],
  [0, -0.13],
  [-0.06, -0.05],
  [-0.075, 0.05],
];
const arrowhead = [
  [0, 0.16],
  [0.1, -0.06],
  [0, -0.01],
  [-0.1, -0.06],
];

const crests: Record<ArmorSetId, Crest> = {
  knight: {
    rare: slabs('steel', 0.07, [30, 0.2]),
    epic: [slabs('steel', 0.095, [20, 0.34], [64, 0.31])],
    helm: [blades('gold', 0.024, [4, 0.15], [32, 0.17], [60, 0.14])],
    sigil: star(4, 0.36),
  },
  // Wings.
  paladin: {
    rare: blades('linen', 0.05, [30, 0.22, -16]),
    epic: [blades('linen', 0.055, [6, 0.38, 16], [32, 0.38, 16], [58, 0.32, 16])],
    helm: [blades('linen', 0.045, [4, 0.26, 10], [28, 0.24, 10])],
    sigil: star(8, 0.5),
  },
  // Tusks.
  barbarian: {
    rare: horns('bone', 0.036, [64, 0.26, -66]),
    epic: [horns('bone', 0.048, [24, 0.32, -30], [80, 0.44, -80]), embers(0.034, [46, 0.22])],
    helm: [horns('bone', 0.036, [66, 0.36, -76])],
    sigil: star(3, 0.4),
  },
  // Antlers in leaf.
  druid: {
    rare: blades('cloth', 0.06, [20, 0.2, 20], [60, 0.2, 20]),
    epic: [horns('bone', 0.03, [10, 0.44, 24], [40, 0.3, -30], [62, 0.36, 10]), embers(0.03, [30, 0.18])],
    helm: [horns('bone', 0.024, [8, 0.3, 24], [30, 0.2, -20]), embers(0.02, [20, 0.12])],
    sigil: leaf,
  },
  // Sickles.
  rogue: {
    rare: blades('cloth', 0.044, [84, 0.24, -90]),
    epic: [blades('cloth', 0.07, [62, 0.34, -70], [98, 0.46, -110])],
    helm: [blades('cloth', 0.028, [34, 0.17, 34], [62, 0.14, 34])],
    sigil: star(4, 0.3, 0.62),
  },
  // Stones in golden claws.
  mage: {
    rare: horns('gold', 0.03, [44, 0.22, -40]),
    epic: [horns('gold', 0.032, [8, 0.3, 10], [84, 0.34, -70]), embers(0.058, [36, 0.34])],
    helm: [embers(0.024, [2, 0.12], [30, 0.17], [58, 0.12])],
    sigil: star(5, 0.42),
  },
  // The sun's rays.
  priest: {
    rare: blades('gold', 0.022, [14, 0.16], [42, 0.2], [70, 0.16]),
    epic: [blades('gold', 0.028, [0, 0.3], [19, 0.4], [38, 0.32], [57, 0.4], [76, 0.28])],
    helm: [blades('gold', 0.022, [4, 0.26], [24, 0.2], [44, 0.26], [66, 0.18])],
    sigil: star(12, 0.66),
  },
  // Thorns, and what burns between them.
  warlock: {
    rare: horns('bone', 0.034, [44, 0.28, -20]),
    epic: [horns('bone', 0.042, [8, 0.44, -16], [78, 0.42, -50]), embers(0.04, [30, 0.26], [56, 0.2])],
    helm: [embers(0.03, [10, 0.22])],
    sigil: star(6, 0.46),
  },
  // Quills.
  hunter: {
    rare: blades('cloth', 0.034, [36, 0.26, 24]),
    epic: [blades('cloth', 0.038, [6, 0.4, 30], [26, 0.42, 34], [48, 0.38, 34])],
    helm: [horns('bone', 0.022, [14, 0.28, 26], [40, 0.18, -20])],
    sigil: arrowhead,
  },
};

/** Both its sides have a ridge, so that it shines from the front as from behind. */
const BLADE = [
  [-1, 0, -1, 0],
  [0, 1, 0, 1],
  [1, 0, 1, 0],
  [0, -1, 0, -1],
];
const PIECES = 4;
const gleam: Brush = ({ normal }) => 0.84 + 0.12 * normal[1];
const sheen: Brush = (spot) => 0.3 + 0.75 * polished(spot);
/** Brightest in its middle. */
const glowing: Brush = ({ along }) => 1 - 0.5 * Math.abs(along - 0.5);

function pathOf(root: Vec, [angle, length, curl = 0]: Ray): Vec[] {
  const path = [root];
  for (let i = 0; i < PIECES; i++) {
    const way = ((angle + (curl * (i + 0.5)) / PIECES) * PI) / 180;
    path.push(plus(path[i], times([sin(way), cos(way), -0.12], length / PIECES)));
  }
  return path;
}

function grown(root: Vec, bind: string, { form, of, width, rays }: Growth): Part[] {
  const paths = rays.map((ray) => pathOf(root, ray));
  const wrought = (wide: number, flat: number) => () =>
    strands(
      paths.map((path) =>
        lock(
          path,
          times(form === 'slab' ? [0.8, 1.05, 1.05, 0.7, 0.01] : [0.6, 1, 0.9, 0.6, 0.002], wide),
          () => [0, 0, 1],
          flat,
          PIECES,
        ),
      ),
      BLADE,
    );
  const all = (one: (path: Vec[]) => Shape) => () => joinShapes(...paths.map(one));
  const pair = { pair: true };
  if (form === 'horn')
    return [
      shaped(
        of,
        bind,
        all((path) => horn(width, ...path)),
        pair,
      ),
    ];
  if (form === 'shard')
    return [
      shaped(
        of,
        bind,
        all((path) => facet(path[0], path[PIECES], 4, [0.4 * width, 0], [width, 0.4], [0.001, 1])),
        {
          ...pair,
          shade: glowing,
        },
      ),
    ];
  return [
    shaped('gold', bind, wrought(width, 0.14), { ...pair, shade: gleam }),
    shaped(of, bind, wrought(width * 0.66, 0.4), { ...pair, shade: of === 'steel' ? sheen : gleam }),
  ];
}

const gem = (at: Vec, size: number) => () =>
  placed(
    lathe(
      [
        [0.001, -1],
        [1, 0],
        [0.001, 1],
      ],
      6,
      { flat: true },
    ),
    at,
    turn(90),
    [size, size * 0.6, size],
  );

const SHOULDER = [0.2, 1.45, -0.045];
const TEMPLE = [0.085, 1.755, -0.03];
const ON_BACK = [0, 1.2, -0.212];
const ON_BREAST = [0, 1.33, 0.155];

/** In front a clasp, behind the sigil of his calling. */
const sigil = (outline: Vec[]): Part[] => [
  shaped('gold', capeWeights, () => placed(plate(outline, 0.014, 0.82), ON_BACK, turn(0, 90)), { shade: () => 0.9 }),
  shaped('ember', capeWeights, gem(plus(ON_BACK, [0, 0, -0.012]), 0.045), { shade: () => 1 }),
  shaped('ember', trunkWeights, gem(ON_BREAST, 0.03), { shade: () => 1 }),
];

export function crestParts(set: ArmorSetId, slot: BodySlot, rank: ArmorRank): Part[] {
  const { rare, epic, helm, sigil: outline } = crests[set];
  if (slot === 'chest') return sigil(outline);
  if (slot === 'head') return onHead(...helm.flatMap((growth) => grown(TEMPLE, 'head', growth)));
  return (rank === 'rare' ? [rare] : epic).flatMap((growth) => grown(SHOULDER, 'clavicle.l', growth));
}
