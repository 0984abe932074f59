// People and beasts as the paintings need them: a telling outline and a few broad colours. They face +z.

import { Vector3 } from 'three';
import { FULL_TURN, lerp } from '../../../../src/game/content/shared/numbers';
import { type Mesh, type Model, type Triple, tone } from '../studio/mesh';
import { ball, sheet, tube, turned } from '../studio/shapes';
import type { Pose, Stage } from '../studio/stage';

const LEATHER = tone(0x4a3526);
const WOOD = tone(0x5e4128);
const STEEL = tone(0xa9b4c2);
const SKIN = tone(0xd8a07a);
/**
 * The light's colour as a plain hex number for lamps, while the pane beside it is a tone of
 * strength 7 for meshes, so that the lamp itself looks lit.
 */
export const LAMP_LIGHT = 0xffa648;
export const LAMP_PANE = tone(0xffb860, 7);

export interface Figure {
  cloak: number;
  head: 'hood' | 'helmet' | 'hat';
  /**
   * Taken from the table below, so a new entry there is at once a valid choice here.
   */
  holds: keyof typeof gear;
  /**
   * Colour of the shield; without one, or with 0, no shield is built.
   */
  shield?: number;
  /** Yards between the feet; a long one leans the body into it. */
  stride?: number;
  /** How far the wind carries the hem aside. */
  wind?: number;
}

/** Where the right hand is, what it holds, and where that shines. */
const gear = {
  staff: {
    hand: [-0.46, 1.28, 0.2],
    // All points are in the figure's own space, with the feet at height 0, and the fourth number
    // of a tube point is its radius. The shaft passes the hand at 1.3, then hooks over so that the
    // lamp hangs at 1.98. The lamp's centre and flame must stay equal, or the light would come
    // from beside it.
    parts: () => [
      tube(
        WOOD,
        [-0.5, 0, 0.25, 0.022],
        [-0.46, 1.3, 0.2, 0.026],
        [-0.44, 2, 0.2, 0.028],
        [-0.5, 2.2, 0.2, 0.028],
        [-0.64, 2.2, 0.2, 0.022],
        [-0.67, 2.08, 0.2, 0.012],
      ),
      ball(LAMP_PANE, [-0.67, 1.98, 0.2], 0.055, 1.35),
    ],
    flame: [-0.67, 1.98, 0.2],
  },
  lantern: {
    hand: [-0.42, 1.4, 0.45],
    parts: () => [ball(LAMP_PANE, [-0.42, 1.22, 0.47], 0.085, 1.3)],
    flame: [-0.42, 1.22, 0.47],
  },
  sword: {
    hand: [-0.42, 0.95, 0.15],
    // The blade starts in the fist, points down and outward and tapers to 0.008; the short second
    // tube is the crossguard.
    parts: () => [
      tube(STEEL, [-0.42, 0.95, 0.15, 0.04], [-0.78, 0.5, 0.35, 0.038], [-0.95, 0.28, 0.45, 0.008]),
      tube(STEEL, [-0.56, 0.98, 0.2, 0.02], [-0.38, 0.8, 0.2, 0.02]),
    ],
  },
  raisedSword: {
    hand: [-0.2, 1.6, 0.6],
    parts: () => [
      tube(STEEL, [-0.2, 1.52, 0.54, 0.04], [-0.1, 2.15, 1.05, 0.042], [-0.05, 2.45, 1.3, 0.008]),
      tube(STEEL, [-0.19, 1.78, 0.56, 0.022], [-0.19, 1.58, 0.8, 0.022]),
    ],
  },
  raisedAxe: {
    hand: [-0.22, 1.9, 0.35],
    // The second tube is the axe head: its radius grows from 0.04 at the haft to 0.17 at the edge.
    parts: () => [
      tube(WOOD, [-0.22, 1.7, 0.45, 0.03], [-0.22, 2.6, -0.05, 0.03]),
      tube(STEEL, [-0.22, 2.42, -0.08, 0.04], [-0.22, 2.54, 0.14, 0.08], [-0.22, 2.6, 0.26, 0.17]),
    ],
  },
  spear: {
    hand: [-0.4, 1.2, 0.25],
    // The four-sided point starts at 2.45, inside the shaft that ends at 2.5, so no gap shows
    // between them.
    parts: () => [
      tube(WOOD, [-0.4, 0.1, 0.3, 0.022], [-0.4, 2.5, 0.2, 0.022]),
      turned(STEEL, [-0.4, 2.45, 0.2], 4, [0.02, 0], [0.06, 0.1], [0, 0.4]),
    ],
  },
  pole: { hand: [-0.25, 1.35, 0.3], parts: () => [tube(WOOD, [-0.3, -1, -1.5, 0.028], [-0.22, 2.5, 1.15, 0.024])] },
} satisfies Record<string, { hand: Triple; parts(): Mesh[]; flame?: Triple }>;

/**
 * Every entry takes the cloth's colour and the body's forward lean as z, so that the headwear
 * stays on the head when the figure bends. The helmet ignores the cloth.
 */
const headwear = {
  hood: (cloth: Triple, z: number) => [
    tube(
      cloth,
      [0, 1.52, z - 0.03, 0.11],
      [0, 1.68, z - 0.03, 0.145],
      [0, 1.8, z - 0.09, 0.09],
      [0.02, 1.82, z - 0.22, 0.015],
    ),
  ],
  helmet: (_: Triple, z: number) => [
    turned(STEEL, [0, 1.64, z], 10, [0.17, 0], [0.135, 0.04], [0.125, 0.14], [0.06, 0.22], [0, 0.3]),
  ],
  hat: (cloth: Triple, z: number) => [
    turned(cloth, [0, 1.72, z], 12, [0.33, -0.03], [0.13, 0.04], [0.06, 0.24], [0, 0.44]),
  ],
};

/** A round, bulging shield on the left arm, turned half aside. */
const shieldPoint = (angle: number, out: number, lean: number): Triple => [
  0.42 - 0.08 * out * out + 0.2 * out * Math.cos(angle),
  1.08 + 0.34 * out * Math.sin(angle),
  lean + 0.28 - 0.25 * out * Math.cos(angle),
];

function person({ cloak, head, holds, shield, stride = 0.25, wind: breeze = 0.1 }: Figure, stage: Stage): Model {
  const cloth = tone(cloak);
  // The swings only scale the given wind, so a wind of 0 gives no sideways drift at any moment.
  const wind = breeze * (1 + 0.28 * stage.swing(2) + 0.12 * stage.swing(5));
  // The upper body moves forward by a fifth of the stride: 0.05 at the default 0.25, but 0.22 at
  // 1.1.
  const lean = stride * 0.2;
  // The right sleeve ends at this hand. Its elbow is worked out from the middle between shoulder
  // and hand, then moved down by 0.14 and a little outward, so the arm fits any gear without a
  // pose of its own.
  const [x, y, z] = gear[holds].hand;
  // Here step is how far forward the foot stands, and the knee goes 0.62 of the way plus 0.1. With
  // a stride of 1.1 the front knee is at 0.44 and the rear one at -0.24, so both bend forward.
  const leg = (side: number, step: number) => {
    const knee = [side * 0.14, 0.54, step * 0.62 + 0.1, 0.082];
    return [
      tube(LEATHER, [side * 0.1, 0.98, 0, 0.125], knee),
      tube(LEATHER, knee, [side * 0.17, 0.08, step, 0.062]),
      tube(LEATHER, [side * 0.17, 0.06, step - 0.03, 0.065], [side * 0.19, 0.04, step + 0.17, 0.05]),
    ];
  };
  const cape = sheet(
    40,
    14,
    (u, v) => {
      // At the neck the cloth wraps 5.6 radians, nearly the whole way round, and at the hem 3.5.
      // Because u = 0.5 lies at the back, the opening falls in front.
      const round = (u - 0.5) * lerp(5.6, 3.5, v ** 0.4);
      // The folds travel five whole waves while the moment goes from 0 to 1, so they end as they
      // began. A fraction of a wave would make a loop jump.
      const fold = Math.sin(u * 34 + v * 2.5 - 5 * stage.moment * FULL_TURN);
      // Widens quickly from 0.07 at the neck to the shoulders, which are reached at v = 0.25, and
      // only slowly after that.
      const radius = 0.07 + 0.19 * Math.sqrt(Math.min(1, v * 4)) + v * (0.13 + 0.06 * fold);
      // Wind lifts the hem as well as pushing it aside. At 0.5 it rises by 0.175, so the cloth
      // seems to swing and not to stretch. The cube keeps the shoulders still.
      const drop = v * (1.12 + 0.035 * fold) - Math.abs(wind) * 0.35 * v ** 3;
      return [
        Math.sin(round) * radius + wind * v * v,
        1.56 - drop,
        lean * (1 - v) - Math.cos(round) * radius * 0.75 - stride * 0.5 * v * v,
      ];
    },
    cloth,
  );
  // The legs take half the stride each, one forward and one back. The left arm has a fixed pose,
  // and the shield is placed to match it and follows the same lean.
  return [
    ...leg(1, stride / 2),
    ...leg(-1, -stride / 2),
    tube(LEATHER, [0, 0.78, 0, 0.21], [0, 1.08, lean * 0.4, 0.155], [0, 1.38, lean, 0.19], [0, 1.52, lean, 0.08]),
    tube(
      cloth,
      [-0.15, 1.39, lean, 0.08],
      [x * 0.5 - 0.17, (y + 1.4) / 2 - 0.14, (z + lean) / 2, 0.07],
      [x, y, z, 0.05],
    ),
    tube(cloth, [0.15, 1.39, lean, 0.08], [0.22, 1.16, lean + 0.06, 0.07], [0.18, 1, lean + 0.25, 0.05]),
    ball(SKIN, [0, 1.66, lean + 0.03], 0.108, 1.15),
    // The few glints that its folds have in a painting would dance in a film.
    { ...cape, thin: stage.moment > 0 },
    ...headwear[head](cloth, lean),
    ...gear[holds].parts(),
    ...(shield ? [sheet(14, 3, (u, v) => shieldPoint(u * FULL_TURN, v, lean), tone(shield))] : []),
  ];
}

/** Puts a person on the stage, and lights what he carries. */
export function showFigure(
  stage: Stage,
  figure: Figure,
  share: number,
  z: number,
  pose: Pose = {},
  brightness = 3,
): void {
  // Flames are given in the figure's space, so the matrix that show returns carries them to the
  // stage with the figure's turn, scale and lean. The vector is a fresh copy because applyMatrix4
  // changes it in place, and the gear table is shared by all figures.
  const matrix = stage.show(person(figure, stage), share, z, pose);
  const held = gear[figure.holds];
  if ('flame' in held) stage.lamp(new Vector3(...held.flame).applyMatrix4(matrix), LAMP_LIGHT, brightness, 3);
}

/** Seen from the side, head toward +x. */
export function stag(coat: Triple, horn: Triple): Model {
  const antler = (side: number): Mesh[] => {
    // Measures from the root of the antler on the head. Going outward also shifts x, forward on
    // one side and back on the other, because seen from the side two antlers spread only along z
    // would cover each other.
    const at = (back: number, up: number, out: number, radius: number) => [
      0.88 - back + side * out * 0.75,
      2.14 + up,
      side * out * 0.6,
      radius,
    ];
    // A main beam and three tines that start on or near it, then a short tube in the coat's colour
    // for the ear.
    return [
      tube(
        horn,
        at(0, 0, 0.05, 0.032),
        at(0.14, 0.26, 0.34, 0.028),
        at(0.22, 0.62, 0.52, 0.024),
        at(0.14, 1, 0.42, 0.008),
      ),
      tube(horn, at(0.04, 0.1, 0.16, 0.022), at(-0.12, 0.22, 0.14, 0.018), at(-0.18, 0.38, 0.12, 0.006)),
      tube(horn, at(0.14, 0.28, 0.35, 0.022), at(0.06, 0.48, 0.24, 0.018), at(0.04, 0.68, 0.2, 0.006)),
      tube(horn, at(0.21, 0.52, 0.49, 0.02), at(0.26, 0.68, 0.7, 0.016), at(0.24, 0.9, 0.76, 0.006)),
      tube(coat, at(0.04, -0.07, 0.06, 0.025), at(0.08, 0, 0.2, 0.045), at(0.1, 0.05, 0.33, 0.008)),
    ];
  };
  // The shoulder stays put while knee and hoof move by the step; the hind leg also moves its upper
  // joint by half.
  const foreleg = (z: number, step: number) =>
    tube(
      coat,
      [0.45, 1.25, z, 0.15],
      [0.46, 0.88, z, 0.075],
      [0.48 + step, 0.52, z, 0.045],
      [0.46 + step, 0, z, 0.036],
    );
  const hindleg = (z: number, step: number) =>
    tube(
      coat,
      [-0.52, 1.28, z, 0.21],
      [-0.5 + step / 2, 0.92, z, 0.115],
      [-0.72 + step, 0.58, z, 0.05],
      [-0.68 + step, 0, z, 0.036],
    );
  // Body, neck, head and tail overlap at their ends, which hides the joins. The four legs get
  // different steps, so the far pair shows behind the near one.
  return [
    tube(
      coat,
      [-0.68, 1.3, 0, 0.17],
      [-0.45, 1.27, 0, 0.26],
      [-0.05, 1.22, 0, 0.26],
      [0.35, 1.24, 0, 0.32],
      [0.58, 1.3, 0, 0.22],
    ),
    tube(coat, [0.45, 1.3, 0, 0.26], [0.7, 1.58, 0, 0.19], [0.8, 1.85, 0, 0.125], [0.86, 2.05, 0, 0.1]),
    tube(coat, [0.82, 2.06, 0, 0.1], [0.98, 2.05, 0, 0.1], [1.22, 1.96, 0, 0.048]),
    tube(coat, [-0.74, 1.4, 0, 0.05], [-0.86, 1.36, 0, 0.05], [-0.9, 1.2, 0, 0.01]),
    foreleg(0.13, 0.12),
    foreleg(-0.13, -0.06),
    hindleg(0.13, 0.18),
    hindleg(-0.13, -0.1),
    ...antler(1),
    ...antler(-1),
  ];
}

/** In flight toward +x, wings raised. */
export function drake(hide: Triple, membrane: Triple): Model {
  // The sweep shifts wrist and tips along the body. The two wings get 1.7 and -0.4, which puts
  // their wrists at x = 2.9 and 0.8, so one does not hide the other from the side.
  const wing = (side: number, sweep: number): Mesh[] => {
    const wrist = [1.2 + sweep, 3.4, side * 2.4];
    const tips = [
      [-1.4 + sweep * 2.2, 7.2, side * 4],
      [-3.6 + sweep * 1.8, 5, side * 3.8],
      [-3.6 + sweep, 2.4, side * 2.6],
      [-1.8, 0.1, 0],
      [0.8, 0.3, 0],
    ];
    // Each web spans from the wrist to the edge between two neighbouring tips: dropping the first
    // tip makes tips[finger] the one before tip. Free edges are drawn in by up to 26% halfway
    // along, but the last one stays straight because both its ends lie on the body.
    const webs = tips
      .slice(1)
      .map((tip, finger) =>
        sheet(
          8,
          3,
          (u, v) =>
            wrist.map((from, axis) =>
              lerp(
                from,
                lerp(tips[finger][axis], tip[axis], u),
                v * (finger < 3 ? 1 - 0.26 * Math.sin(u * Math.PI) : 1),
              ),
            ),
          membrane,
        ),
      );
    // Only the first three tips get a bone; the other two are where the skin joins the body.
    const fingers = tips.slice(0, 3).map((tip) => tube(hide, [...wrist, 0.12], [...tip, 0.03]));
    return [
      ...webs,
      ...fingers,
      tube(hide, [0.8, 0.3, 0, 0.3], [0.3 + sweep / 2, 1.9, side * 1.2, 0.2], [...wrist, 0.15]),
    ];
  };
  // One tube runs from the thin tail at x = -8.5 to the snout at 5.3. Jaw, swept-back horn and
  // tucked legs are added to it, with their thick ends inside the body.
  return [
    tube(
      hide,
      [-8.5, 0.2, 0, 0.02],
      [-6.4, -1, 0, 0.13],
      [-4, -0.9, 0, 0.26],
      [-1.6, -0.3, 0, 0.55],
      [0.6, -0.1, 0, 0.75],
      [2.2, 0.5, 0, 0.36],
      [3.4, 1.1, 0, 0.26],
      [4.2, 1, 0, 0.34],
      [5.3, 0.6, 0, 0.1],
    ),
    tube(hide, [4.1, 0.85, 0, 0.2], [4.9, 0.1, 0, 0.05]),
    tube(hide, [4.1, 1.2, 0, 0.14], [3.5, 1.75, 0, 0.08], [2.9, 1.9, 0, 0.01]),
    tube(hide, [-1.3, -0.4, 0, 0.42], [-1.2, -1.4, 0, 0.22], [-2.3, -1.9, 0, 0.1]),
    tube(hide, [0.9, -0.5, 0, 0.26], [0.6, -1.3, 0, 0.14], [1.3, -1.6, 0, 0.07]),
    ...wing(1, 1.7),
    ...wing(-1, -0.4),
  ];
}
