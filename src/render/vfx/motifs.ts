// The gestures that tell one spell from another. Each plays around the feet of whom the spell lands on.
import { Vector3 } from 'three';
import { angleToward } from '../../game/content/shared/geometry';
import { FULL_TURN } from '../../game/content/shared/numbers';
import type { AbilityFxLayer } from './abilityFxLayer';
import { between, jitter } from './chance';
import { ARC_POINTS } from './pools/ribbonPool';
import type { Sequence } from './spellSequencer';
import type { Spray } from './vfxEmitter';

/**
 * A call only starts a gesture: it spawns into pools, sprays, schedules beats or marks the
 * sequence. How the result moves on is left to those.
 */
type Play = (fx: AbilityFxLayer, show: Sequence, feet: Vector3) => void;

/**
 * Scratch vectors that the gestures share, so a value holds only until the next write. The pools
 * of spikes and pillars copy what they are given, which lets a loop reuse them.
 */
const [from, to] = [new Vector3(), new Vector3()];
const STONE = 0x9a7a58;
/**
 * The share of its height that a thing loses when it stands exactly between the feet and the
 * camera.
 */
const LOW_IN_FRONT = 0.6;

/** What stands before a body is lower than what stands behind it, and leaves it in sight. */
function heightAt(fx: AbilityFxLayer, feet: Vector3, angle: number): number {
  const { x, z } = fx.host.camera.position;
  // The angle is measured as in `around`, from +z towards +x. Straight towards the camera the
  // cosine is 1 and the factor 0.4; at the side it is 0 and the factor 1. Behind the body the
  // cosine is negative, and `max` keeps the factor at 1.
  return 1 - LOW_IN_FRONT * Math.max(0, Math.cos(angle - Math.atan2(x - feet.x, z - feet.z)));
}

/**
 * Angle 0 points along +z and a quarter turn along +x. The height counts from the feet and not
 * from the terrain, so callers that need the ground overwrite `y` afterwards. It returns `out`
 * itself, not a copy.
 */
const around = (out: Vector3, feet: Vector3, angle: number, radius: number, height = 0): Vector3 =>
  out.set(feet.x + radius * Math.sin(angle), feet.y + height, feet.z + radius * Math.cos(angle));

/** Yards that a gesture may fill: the area of the spell, or the body it lands on. */
const reachOf = ({ spec, girth }: Sequence, share: number): number =>
  spec.archetype === 'nova' || spec.archetype === 'burst' ? share * (spec.radius ?? 5) : girth;

/**
 * The outer call runs once, while the table below is built; the inner one runs at each play. Size
 * grows with the root of the power, so a power of 4 doubles it.
 */
const sprays = (...list: Spray[]): Play => {
  // Copies, so that the given sprays stay as they were written.
  const framing = list.map((spray) => ({ ...spray, behind: true }));
  return (fx, { spec, girth, tier }, feet) => {
    // A higher tier thins the spray before the emitter scales it: a count of 30 becomes 15 at tier
    // 1 and 10 at tier 2.
    for (const spray of framing)
      fx.emitter.spray(
        spray,
        feet,
        spec,
        girth * Math.sqrt(spec.power),
        fx.emitter.scaledCount(spray.count / (tier + 1)),
      );
  };
};

/**
 * One ring of spikes around the feet.
 */
interface Spikes {
  count: number;
  /** As a share of the reach. */
  radius: number;
  /**
   * Before the random factor of 0.7 to 1.25 and the lowering towards the camera.
   */
  length: number;
  /**
   * Outward share against 1 upward: 0 stands upright, 1 leans by 45 degrees.
   */
  lean: number;
  /**
   * Takes the colour of stone instead of the spell's.
   */
  stone?: boolean;
  gleam: number;
}

const spikes =
  (...rings: Spikes[]): Play =>
  (fx, show, feet) => {
    // The share counts only for novas and bursts: a radius of 5 gives 3 yards. Other spells use
    // the girth of the body.
    const reach = reachOf(show, 0.6);
    for (const { count, radius, length, lean, stone, gleam } of rings) {
      // The tier widens the step and leaves the angles alone, so the ring stays closed: 7 spikes
      // at tier 1 leave k = 0, 2, 4 and 6.
      for (let k = 0; k < count; k += show.tier + 1) {
        // Each spike strays only within its own slot of the circle, so chance can't leave one side
        // bare.
        const angle = (FULL_TURN * (k + Math.random())) / count;
        around(from, feet, angle, reach * radius * between(0.8, 1.15));
        // Each foot takes the ground at its own spot, sunk a little, or spikes on a slope would
        // float or show their base.
        from.y = fx.host.groundAt(from.x, from.z) - 0.1;
        const grown = length * between(0.7, 1.25) * heightAt(fx, feet, angle);
        // The length is set last, so the lean changes only the direction and not how long the
        // spike is.
        to.set(lean * Math.sin(angle), 1, lean * Math.cos(angle)).setLength(grown);
        // The delay grows with the distance, so outer rings follow inner ones. With a reach of 3,
        // the rings of `stoneRing` start after about 0.045 and 0.1 seconds.
        fx.spikes.spawn(from, to, stone ? STONE : show.spec.color, gleam, between(0.8, 1.1), 0.03 * reach * radius);
      }
    }
  };

/** Strips that wind about the body. */
const coils =
  (
    count: number,
    turns: number,
    radii: [number, number],
    heights: [number, number],
    width: number,
    life: number,
  ): Play =>
  (fx, show, feet) => {
    const reach = reachOf(show, 0.3);
    // One random start for all strands: it varies the look from cast to cast and keeps the strands
    // evenly apart.
    const start = FULL_TURN * Math.random();
    for (let strand = 0; strand < count; strand++) {
      // The points that come back are filled in place below.
      const points = fx.ribbons.spawnPath(
        strand % 2 ? show.spec.accent : show.spec.color,
        width,
        life,
        true,
        0.03 * strand,
      );
      for (let k = 0; k < ARC_POINTS; k++) {
        // Runs from 0 to exactly 1, so the last point reaches the end values of radius and height.
        const along = k / (ARC_POINTS - 1);
        // The radius follows the reach but the height follows the girth, so a wide spell spreads
        // its coils without making them taller.
        const radius = reach * (radii[0] + (radii[1] - radii[0]) * along);
        const height = show.girth * (heights[0] + (heights[1] - heights[0]) * along);
        // For `helix` the two strands start half a turn apart and each winds once round, from 0.8
        // to 0.5 of the reach, while they climb from 0.1 to 2.1 girths.
        around(points[k], feet, start + FULL_TURN * (strand / count + turns * along), radius, height);
      }
    }
  };

/** Something comes down from the sky; the sequencer draws its fall. */
const falling: Play = (_fx, show) => {
  // Nothing is spawned here; the mark is the sequence's own age at this moment.
  show.gavelAt = show.age;
};

/**
 * The record type demands an entry for each name in `Motif`, so a name added there without a
 * gesture here doesn't compile.
 */
export const MOTIFS: Record<Motif, Play> = {
  fountain: sprays({
    count: 30,
    radius: [0.4, 1],
    height: [0, 0.6],
    out: 0.15,
    up: [1.2, 2.8],
    gravity: -0.6,
    size: [0.25, 0.5],
    life: [0.8, 1.3],
  }),
  geyser: sprays({
    count: 30,
    radius: [0, 0.3],
    height: 0.4,
    out: [0.4, 1.8],
    up: [4, 8],
    gravity: 11,
    size: [0.35, 0.7],
    life: [0.6, 1],
  }),
  shower: sprays({
    count: 26,
    radius: [0.3, 1.1],
    height: [1.8, 3],
    up: [-2.4, -1.2],
    gravity: 1,
    size: [0.28, 0.48],
    life: [0.8, 1.1],
  }),
  gust: sprays({
    count: 22,
    turns: 3,
    radius: 0.75,
    height: [0.1, 1.7],
    out: -1.2,
    swirl: 2.6,
    up: [0.3, 1.2],
    size: [0.3, 0.5],
    life: [0.6, 0.95],
  }),
  flames: sprays({
    count: 13,
    sprites: ['flame'],
    radius: [0.2, 0.7],
    height: [0.1, 0.9],
    up: [0.6, 2],
    gravity: -1.5,
    size: [0.55, 1.05],
    life: [0.5, 1],
  }),
  wisps: sprays({
    count: 14,
    sprites: ['magicWisp'],
    radius: [0.4, 0.8],
    height: [0, 1.2],
    swirl: 0.8,
    up: [0.7, 1.8],
    size: [0.45, 0.75],
    life: [0.7, 1.2],
  }),
  bubbles: sprays({
    count: 16,
    sprites: ['ring'],
    radius: [0.2, 0.7],
    height: [0.2, 1.3],
    out: 0.2,
    up: [0.4, 1.3],
    size: [0.15, 0.4],
    life: [0.9, 1.5],
  }),
  smoke: sprays({
    count: 12,
    sprites: ['smoke'],
    tones: [
      ['main', 0.25],
      ['main', 0.9],
    ],
    radius: [0.2, 0.6],
    height: [0.1, 1.6],
    out: [0.3, 1.2],
    up: [0, 0.6],
    size: [0.9, 1.4],
    life: [0.7, 1.2],
  }),
  dust: sprays({
    count: 7,
    turns: 1,
    sprites: ['smoke'],
    tones: [[0xd2b78a, 1.3]],
    radius: 0.3,
    height: 0.2,
    out: [1, 2.4],
    up: [0.1, 0.6],
    size: [0.6, 1],
    life: [0.5, 0.9],
  }),
  streaks: sprays({
    count: 6,
    sprites: ['trace'],
    radius: [0.3, 0.7],
    height: [0.2, 1.4],
    out: [2, 3.5],
    size: [0.9, 1.4],
    life: [0.3, 0.5],
  }),
  implosion: sprays({
    count: 20,
    sprites: ['trace', 'sparkle'],
    radius: 2.1,
    height: [0.4, 1.6],
    out: -4.6,
    swirl: 0.6,
    size: [0.5, 0.9],
    life: 0.42,
  }),
  barrier: sprays({
    count: 9,
    turns: 1,
    radius: 1.05,
    height: 0.9,
    out: -0.3,
    swirl: 0.7,
    up: 0.25,
    size: 0.6,
    life: 1.2,
  }),

  icicles: spikes({ count: 7, radius: 0.55, length: 1.15, lean: 0.6, gleam: 1 }),
  thorns: spikes({ count: 12, radius: 0.6, length: 1, lean: 1, gleam: 0.1 }),
  stones: spikes({ count: 7, radius: 0.8, length: 1.2, lean: 0.35, gleam: 0.15, stone: true }),
  iceRing: spikes(
    { count: 14, radius: 0.4, length: 1, lean: 0.8, gleam: 1 },
    { count: 26, radius: 0.9, length: 1.5, lean: 0.6, gleam: 1 },
  ),
  stoneRing: spikes(
    { count: 10, radius: 0.5, length: 1.2, lean: 0.5, gleam: 0.15, stone: true },
    { count: 20, radius: 1.1, length: 1.5, lean: 0.5, gleam: 0.15, stone: true },
  ),

  helix: coils(2, 1, [0.8, 0.5], [0.1, 2.1], 0.14, 0.95),
  vines: coils(4, 0.55, [1, 0.35], [0, 1.6], 0.13, 1),
  chains: coils(5, 0.06, [1.5, 0.1], [0, 1.1], 0.1, 0.9),
  crescents: coils(3, 0.3, [1.3, 1.3], [0.7, 1.1], 0.36, 0.5),
  bladestorm: coils(3, 0.6, [1, 1.3], [1.2, 0.6], 0.3, 0.5),

  tornado: coils(3, 1.5, [0.35, 1.5], [0, 2.8], 0.16, 0.9),
  cocoon: coils(6, 0.15, [1.25, 0.15], [0, 2.5], 0.16, 1),

  // Drawn at the point of the hit, not at the feet.
  claws: (fx, { spec, at }) => fx.ribbons.spawnSlashStyled(at, spec.color, 'claws', 1.2),
  gavel: falling,
  meteor: falling,

  sunbeam(fx, { spec, girth }, feet) {
    // `spawn` clears `encloses` on the slot that it reuses, so the flag has to be set on the
    // returned pillar each time.
    fx.pillars.spawn(feet, 1.05 * girth * spec.power, 9, spec.color, 0.9, true).encloses = true;
  },
  pillars(fx, show, feet) {
    for (let k = 0; k < 5; k++) {
      // For a nova with a radius of 5 the five stand 1.4 * 2 = 2.8 yards out.
      around(from, feet, (FULL_TURN * k) / 5, 1.4 * reachOf(show, 0.4));
      from.y = fx.host.groundAt(from.x, from.z);
      fx.pillars.spawn(from, 0.26, between(1.8, 3), show.spec.color, 0.9).encloses = true;
    }
  },
  // Three closed loops, stacked and narrowing: the lowest lies at 0.35 girths with the full
  // radius, the highest at 1.65 girths with 0.64 of it.
  halos(fx, { spec, girth }, feet) {
    for (let halo = 0; halo < 3; halo++) {
      const points = fx.ribbons.spawnPath(halo % 2 ? spec.accent : spec.color, 0.12, 0.75, false, 0.1 * halo);
      for (let k = 0; k < ARC_POINTS; k++)
        around(
          points[k],
          feet,
          FULL_TURN * (k / (ARC_POINTS - 1) + halo / 3),
          girth * (1 - 0.18 * halo),
          girth * (0.35 + 0.65 * halo),
        );
    }
  },
  dome(fx, show) {
    // The style `shell` matters beyond its look: the pool neither thins it out when it is wide nor
    // adds smoke to it.
    fx.flipbooks.spawn(show.at, 1.3 * reachOf(show, 0.8), show.spec.color, 1.4, 'shell');
  },
  skybolt(fx, { spec, at }) {
    // Both bolts end at the same point, but each picks its own start, 9 yards up and 1.2 to the
    // side.
    for (let k = 0; k < 2; k++)
      fx.ribbons.spawnBoltPoints(around(from, at, jitter(Math.PI), 1.2, 9), at, spec.color, 0.35, 0.16, 0.7, 0.1 * k);
  },
  forks(fx, show, feet) {
    for (let k = 0; k < 5; k++) {
      // One fork to each fifth of the circle, at a random angle within it.
      around(to, feet, (FULL_TURN * (k + Math.random())) / 5, 1.8 * reachOf(show, 0.4));
      to.y = fx.host.groundAt(to.x, to.z) + 0.1;
      fx.ribbons.spawnBoltPoints(show.at, to, show.spec.color, 0.35, 0.07, 1, 0.03 * k);
    }
  },
  tether(fx, { spec, casterId, subjectId }) {
    // Without a subject, or with the caster as his own, there are no two ends to join.
    if (subjectId >= 0 && subjectId !== casterId)
      fx.ribbons.spawnBolt(casterId, subjectId, spec.color, 0.45, 0.12, 0.12);
  },
  siphon(fx, { spec, casterId, subjectId }) {
    // The subject comes before the caster here, the other way round than in `tether`.
    fx.siphon(subjectId, casterId, spec, 12);
  },
  /** Rings of sound, one after the other. */
  echoes(fx, { spec, girth }, feet) {
    // Raises the copy; `feet` belongs to the caller and stays as it is.
    from.copy(feet).y += 1.5 * girth;
    for (let k = 0; k < 3; k++)
      fx.rings.spawn(from, 1.2 + 0.6 * k, 0.5, k % 2 ? spec.accent : spec.color, 1.8, true, 0.16 * k);
  },
  /** The ground breaks open from the caster towards his foe, who isn't drawn just where he faces. */
  fissure(fx, { spec, casterId, subjectId, at }) {
    // Writes the caster's feet into `to`, which the loop below uses as its origin. Without an
    // anchor there is nowhere to start, and nothing is drawn.
    if (!fx.host.anchorOf(casterId, 0, to)) return;
    // A spell on oneself has no direction from caster to subject, so the way he faces decides.
    const facing = subjectId === casterId ? fx.host.facingOf(casterId) : angleToward(to, at);
    // Starts at 1 to keep the caster's own spot free; step 14 reaches the full radius.
    for (let k = 1; k <= 14; k++) {
      around(from, to, facing + jitter(0.3), ((spec.radius ?? 5) * k) / 14);
      from.y = fx.host.groundAt(from.x, from.z) - 0.1;
      // The crack runs outwards and rises: the first spike is 0.99 high after 0.02 seconds, the
      // last 2.16 after 0.28.
      fx.spikes.spawn(from, { x: jitter(0.5), y: 0.9 + 0.09 * k, z: jitter(0.5) }, STONE, 0.15, 1, 0.02 * k);
    }
  },
  eruption(fx, show, feet) {
    // The step also spaces the beats, so at tier 1 three pillars a third of a turn apart take
    // about the time of six.
    for (let k = 0; k < 6; k += show.tier + 1)
      fx.beats.scheduleBeat(
        0.07 * k,
        'pillar',
        show.spec,
        around(to, feet, (FULL_TURN * k) / 6, 1.7 * reachOf(show, 0.35)),
        3.4 * heightAt(fx, feet, (FULL_TURN * k) / 6),
      );
  },
  orbitals(fx, { spec, at, tier }, feet) {
    // Steps of 2.5 radians, about 143 degrees, put successive orbitals on nearly opposite sides.
    for (let k = 0; k < 5; k += tier + 1)
      fx.beats.scheduleBeat(0.13 * k, 'orbital', spec, at, 1, around(from, feet, 2.5 * k, 2.8, 3));
  },
  barrage(fx, show, feet) {
    for (let k = 0; k < 6; k += show.tier + 1) {
      // Steps of 2.4 radians scatter the bursts round the body instead of walking them in a
      // circle.
      around(to, feet, 2.4 * k, between(0.7, 1.4) * reachOf(show, 0.5), between(0.4, 1.8));
      fx.beats.scheduleBeat(0.11 * k, 'burst', show.spec, to, 0.9);
    }
  },
  /** Its area stands where it was begun, for as long as the spell lingers. */
  screen({ zones }, { spec, casterId }, feet) {
    // A spell that names no radius or linger gets 5 and 2.
    zones.keep(spec, casterId, feet, spec.radius ?? 5, spec.linger ?? 2);
  },
  rockfall(fx, show, feet) {
    // Goes straight to the emitter, so it gets neither the `behind` flag nor the division by tier
    // that `sprays` adds.
    fx.emitter.spray(ROCKS, feet, show.spec, reachOf(show, 0.9));
  },
};

/**
 * May stand below the table because `rockfall` reads it only when it plays, after the module has
 * loaded.
 */
const ROCKS: Spray = {
  count: 44,
  sprites: ['debris'],
  tones: [[STONE, 1]],
  radius: [0.1, 1],
  height: [3, 7],
  up: [-9, -4],
  gravity: 14,
  size: [0.6, 1.2],
  life: 0.75,
};

export type Motif =
  | 'fountain'
  | 'geyser'
  | 'shower'
  | 'gust'
  | 'flames'
  | 'wisps'
  | 'bubbles'
  | 'smoke'
  | 'dust'
  | 'streaks'
  | 'implosion'
  | 'barrier'
  | 'icicles'
  | 'thorns'
  | 'stones'
  | 'iceRing'
  | 'stoneRing'
  | 'helix'
  | 'vines'
  | 'chains'
  | 'crescents'
  | 'bladestorm'
  | 'claws'
  | 'gavel'
  | 'meteor'
  | 'sunbeam'
  | 'pillars'
  | 'halos'
  | 'dome'
  | 'skybolt'
  | 'forks'
  | 'tether'
  | 'siphon'
  | 'tornado'
  | 'cocoon'
  | 'echoes'
  | 'fissure'
  | 'eruption'
  | 'orbitals'
  | 'barrage'
  | 'screen'
  | 'rockfall';
