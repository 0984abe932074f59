// Giants of glass and of fire.
import { coat } from '../../creatures/beastFigure';
import { chip, crystal, type Mass, rockPart, rubble, stone, zigzag } from '../../creatures/stones';
import { tongueOfFire } from '../../foes/trappings';
import type { Figure } from '../../kit/body';
import { bead, lathe, placed } from '../../kit/grids';
import { plus, REST, several, stray, turn, type Vec } from '../../kit/maths';
import { glow } from '../../kit/paint';
import { facet, horn, on, onBoth, prism } from '../../kit/sketch';
import { giant, place } from './giants';

const { PI, cos, sin } = Math;

/** Six people stood in the light, and are all in there. */
export function glassColossus(): Figure {
  // A profile entry is a radius and its share of the way from joint to next. The glass starts at
  // -0.08 and ends at 1.1, so neighbouring segments run into one another and leave no gap at the
  // joint. An upper arm is 0.029 thick at its start, swells to 0.058 near the top and narrows to
  // 0.034 before its point.
  const limbOf = (joint: string, next: string, thick: number, thin: number) =>
    onBoth(
      'glass',
      joint,
      facet(
        place[joint],
        place[next],
        6,
        [thick * 0.5, -0.08],
        [thick, 0.16],
        [thick * 0.85, 0.6],
        [thin, 0.96],
        [0.001, 1.1],
      ),
    );
  // A fan of nine crystals rising from behind the chest and leaning back, with their roots close
  // together and their tips wide apart.
  const shards = several(9, (i) => {
    const k = (i - 4) / 4;
    // Squaring k bends the fan evenly on both sides: before the stray, the middle tip stands at
    // 1.78 and the outermost at 1.52.
    return crystal(
      [0.12 * k, 1.38 - 0.05 * k * k, -0.07],
      [0.3 * k, 1.78 - 0.26 * k * k + 0.06 * stray(i), -0.24],
      0.036,
    );
  });
  // REST fills the place of the turn so that a scale can follow it. The chest is lathed round and
  // then flattened to 0.72, which makes it 0.165 wide to a side but about 0.119 deep. The six
  // souls stand 60 degrees apart on an oval, the first at the top.
  return giant({
    colors: {
      // Deepest below, where it has run together.
      glass: { colors: [0x083c50, 0x083c50, 0x10788c, 0x9cf0e0, 0xffffff, 0xffffff], dark: 0.5, light: 1.3 },
      soul: glow(0xffd070),
    },
    build: { arms: 1.5, trunk: 1.4, head: 1.1 },
    parts: [
      on(
        'glass',
        'chest',
        placed(
          lathe(
            [
              [0.06, 1.12],
              [0.13, 1.22],
              [0.165, 1.36],
              [0.13, 1.44],
              [0.05, 1.5],
            ],
            7,
            { flat: true },
          ),
          [0, 0, 0],
          REST,
          [1, 1, 0.72],
        ),
        ...shards,
      ),
      on('glass', 'spine', facet([0, 1.02, 0], [0, 1.2, 0], 6, [0.06, 0], [0.088, 0.4], [0.07, 1])),
      on(
        'glass',
        'hips',
        placed(prism([0, 0.84, 0], [0.04, 0], [0.13, 0.1], [0.1, 0.19], [0.03, 0.22]), [0, 0, 0], REST, [1, 1, 0.8]),
      ),
      limbOf('upperarm.l', 'forearm.l', 0.058, 0.034),
      limbOf('forearm.l', 'hand.l', 0.06, 0.044),
      limbOf('thigh.l', 'shin.l', 0.07, 0.04),
      limbOf('shin.l', 'foot.l', 0.06, 0.036),
      onBoth(
        'glass',
        'clavicle.l',
        chip([0.2, 1.44, 0], [0.075, 0.065, 0.07]),
        crystal([0.2, 1.46, 0], [0.32, 1.6, -0.02], 0.03),
        crystal([0.17, 1.47, 0.02], [0.22, 1.63, 0.02], 0.024),
      ),
      onBoth(
        'glass',
        'hand.l',
        chip([0.44, 0.87, 0], [0.036, 0.05, 0.044]),
        ...several(4, (i) => crystal([0.45, 0.84, (i - 1.5) * 0.024], [0.45, 0.71, (i - 1.5) * 0.036], 0.014)),
      ),
      onBoth('glass', 'foot.l', chip([0.115, 0.05, 0.03], [0.06, 0.05, 0.09])),
      // No face: only whoever looks out of it.
      on(
        'glass',
        'head',
        facet([0, 1.5, 0.02], [0, 1.8, 0.02], 7, [0.03, 0], [0.075, 0.25], [0.085, 0.6], [0.05, 0.92], [0.001, 1.02]),
      ),
      onBoth('soul', 'head', placed(bead([0, 0, 0], [0.016, 0.03, 0.012], 10), [0.036, 1.67, 0.092], turn(0, 0, -10))),
      on(
        'soul',
        'chest',
        ...several(6, (i) =>
          bead([0.075 * sin((i * PI) / 3), 1.32 + 0.06 * cos((i * PI) / 3), 0.104], [0.012, 0.016, 0.01], 10),
        ),
      ),
    ],
  });
}

/** The mountain, who has sat up in pain with the clouds still round his chin. */
export function oldFire(): Figure {
  // Joint, middle and radii of a boulder, then the number handed to rubble. The sign of x decides
  // what gets mirrored later: anything above 0 is a left limb and is doubled, so masses of the
  // trunk need an x of exactly 0.
  const masses: readonly (readonly [...Mass, number])[] = [
    ['chest', [0, 1.34, -0.01], [0.165, 0.15, 0.13], 4],
    ['spine', [0, 1.12, 0], [0.14, 0.12, 0.115], 2],
    ['hips', [0, 0.94, 0], [0.15, 0.09, 0.12], 2],
    ['upperarm.l', [0.25, 1.29, 0], [0.064, 0.12, 0.064], 1],
    ['forearm.l', [0.375, 1.03, 0], [0.074, 0.125, 0.074], 2],
    ['thigh.l', [0.108, 0.71, 0], [0.07, 0.19, 0.07], 1],
    ['shin.l', [0.112, 0.29, 0], [0.072, 0.185, 0.072], 3],
    ['hand.l', [0.45, 0.84, 0], [0.05, 0.07, 0.06], 1],
    ['foot.l', [0.115, 0.05, 0.03], [0.066, 0.05, 0.09], 2],
  ];
  // Columns, as basalt grows them.
  const columns = (middle: Vec, count: number, spread: number, tall: number) =>
    several(count, (i) => {
      // The square root spaces the columns evenly over the disc and keeps them from crowding in
      // the middle, while the angle winds them into a spiral. With nine columns and a spread of
      // 0.085, the first stands 0.016 from the middle and the last 0.082, still inside the spread.
      const [out, angle] = [spread * Math.sqrt((i + 0.3) / count), i * 2.4];
      // Height falls towards the rim: the last of nine keeps about 0.56 of the full height before
      // the stray is applied. The same height is worked out twice, and both have to agree, since
      // the second adds the 0.006 that closes the top.
      return prism(
        plus(middle, [out * cos(angle), 0, out * sin(angle)]),
        [0.024, 0],
        [0.024, tall * (1 - 0.5 * (i / count)) * (1 + 0.2 * stray(i))],
        [0.002, tall * (1 - 0.5 * (i / count)) * (1 + 0.2 * stray(i)) + 0.006],
      );
    });
  // The lava beads sit on the joints themselves, taken from place, so they glow between the
  // boulders of two neighbouring limbs. The three flames are built at the origin because they are
  // narrowed to 0.4 afterwards, and a scale applied to a shape already off centre would shift it
  // too. They shrink from 0.2 to 0.12.
  return giant({
    colors: {
      rock: coat(0x1c1a20, 0x3c3438, 0x6c5854, 0xff8030),
      lava: glow(0xff5a14),
      cloud: coat(0x4c4048, 0x948488, 0xd8c8c0),
    },
    build: { chest: 2.2, trunk: 1.3, arms: 1.45 },
    parts: [
      masses.map(([joint, at, radii, small]) =>
        rockPart(joint, [stone(at, radii), ...rubble(at, radii, small)], Infinity, at[0] > 0),
      ),
      [
        rockPart('clavicle.l', columns([0.2, 1.4, 0], 9, 0.085, 0.15), Infinity, true),
        rockPart(
          'chest',
          several(11, (i) => {
            // Sine goes to x and cosine to z, so angle 0 is the front of the crater.
            const angle = (2 * PI * i) / 11;
            // Lowest in front, at about 0.18, and highest behind, at about 0.36, so the rim opens
            // forward and the fire can be seen over it.
            const top = 0.27 + 0.05 * stray(i) - 0.09 * cos(angle);
            // The columns stand about 0.05 apart and have a radius of 0.03, close enough to read
            // as one wall round the vent.
            return prism(
              [0.088 * sin(angle), 1.38, -0.09 + 0.088 * cos(angle)],
              [0.03, 0],
              [0.027, top],
              [0.002, top + 0.006],
            );
          }),
        ),
        rockPart('head', [
          stone([0, 1.62, 0.05], [0.085, 0.09, 0.085]),
          chip([0, 1.68, 0.12], [0.085, 0.018, 0.03]),
          chip([0, 1.55, 0.1], [0.06, 0.03, 0.05]),
        ]),
        ...several(2, (i) => rockPart('head', columns([0, 1.66, 0.04 - i * 0.02], 4, 0.05, 0.1 + 0.03 * i))),
      ],
      on(
        'lava',
        'chest',
        bead([0, 1.57, -0.09], [0.08, 0.03, 0.08], 8),
        ...several(3, (i) =>
          placed(
            tongueOfFire([0, 0, 0], 0.2 - 0.04 * i),
            [0.035 * (i - 1), 1.57, -0.09 - 0.02 * i],
            REST,
            [0.4, 1, 0.4],
          ),
        ),
        zigzag([0.02, 1.46, 0.14], [-0.03, 1.2, 0.13], 0.016, 0.026),
        zigzag([-0.05, 1.42, 0.13], [-0.12, 1.28, 0.1], 0.01, 0.018),
        zigzag([0.06, 1.4, 0.13], [0.13, 1.25, 0.1], 0.01, 0.018),
      ),
      on('lava', 'spine', bead([0, 1.13, 0], [0.11, 0.12, 0.09], 8)),
      onBoth(
        'lava',
        'forearm.l',
        bead(place['forearm.l'], 0.05, 7),
        zigzag([0.4, 1.1, 0.06], [0.42, 0.94, 0.066], 0.009, 0.014),
      ),
      onBoth('lava', 'hand.l', bead(place['hand.l'], 0.046, 7)),
      onBoth(
        'lava',
        'shin.l',
        bead(place['shin.l'], 0.052, 7),
        zigzag([0.1, 0.42, 0.062], [0.13, 0.16, 0.066], 0.009, 0.014),
      ),
      onBoth('lava', 'upperarm.l', bead(place['upperarm.l'], 0.06, 7)),
      onBoth('lava', 'head', placed(bead([0, 0, 0], [0.026, 0.013, 0.014], 6), [0.036, 1.645, 0.135], turn(0, 0, 16))),
      on(
        'lava',
        'head',
        ...several(5, (i) =>
          horn(
            0.014,
            [(i - 2) * 0.024, 1.565, 0.135],
            [(i - 2) * 0.028, 1.5, 0.15],
            [(i - 2) * 0.026, 1.44 + 0.02 * Math.abs(i - 2), 0.14],
          ),
        ),
      ),
      on(
        'cloud',
        'chest',
        ...several(11, (i) => {
          // The ring again starts in front; it is an oval, a little wider than it is deep.
          const angle = (2 * PI * i) / 11;
          // Neighbouring puffs are at most about 0.076 apart and 0.1 wide, so they merge into an
          // unbroken collar. The thickness takes its stray from i + 4, so that it does not simply
          // follow the height.
          return bead(
            [0.135 * sin(angle), 1.485 + 0.012 * stray(i), 0.02 + 0.12 * cos(angle)],
            [0.05, 0.034 + 0.008 * stray(i + 4), 0.05],
            7,
          );
        }),
      ),
    ],
  });
}
