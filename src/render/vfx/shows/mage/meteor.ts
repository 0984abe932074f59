// The meteor falls for as long as its cast bar runs, onto a circle of flames, and lands with its blast.
import { CatmullRomCurve3, IcosahedronGeometry, TubeGeometry, Vector3 } from 'three';
import { abilityDefs } from '../../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../../game/content/abilities/effect';
import type { Id } from '../../../../game/content/shared/constants';
import type { Point } from '../../../../game/content/shared/geometry';
import { clamp, clamp01, FULL_TURN } from '../../../../game/content/shared/numbers';
import type { Entity } from '../../../../game/sim/world/entity';
import type { Tier } from '../../admission';
import { vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import type { Spray } from '../../vfxEmitter';
import { PALETTES } from '../../visuals/palettes';
import { BALL, faceted, joined, opaqueForm, PLUME } from '../base/forms';
import { drawGroundFire } from '../base/groundFire';
import { bubble, haze, light, matter } from '../base/paints';
import { places } from '../base/place';
import { type PulsingArea, PulsingAreas } from '../base/pulsingAreas';
import type { ShowStage } from '../base/showStage';
import { ChannelStopLatch } from '../channelStopLatch';
import type { GroundCue, Show } from '../show';

const ABILITY = 'meteor';
// Yards.
const BLAST_RADIUS = findEffect(abilityDefs[ABILITY].effects, 'aoeDamage')?.radius ?? 8;
const ROCK_RADIUS = 1.25;
const SAME_SPOT = 0.1;
const DROP = 10; // from higher up, the playing camera would see only the end of its fall
// Seconds.
const SHORTEST_FALL = 0.3;
const AFTERGLOW = 2.4;
/** A rock whose cast has ended waits this long for its blast. */
const PATIENCE = 0.3;
const EMBERS = 36;
const FLAMES = 40;
/** That burn in the crater. */
const FIRES = 16;
/** Where each begins on the rock, as azimuth and polar angle, and how far round it goes with each step. */
const CRACK_COURSES = [
  [-1.2, 0.8, 0.31],
  [0.4, 1.45, 0.27],
  [2.1, 2.05, -0.29],
  [-2.45, 1.12, 0.34],
  [1.28, 2.38, -0.3],
];

/**
 * Takes a direction of length 1 and tells how far out the surface lies there, between 0.835 and
 * 1.165. Rock and cracks both use it, which is what keeps the cracks on the surface.
 */
const lumpAt = ({ x, y, z }: Vector3): number =>
  1 + 0.075 * Math.sin(9.1 * x + 4.7 * y) + 0.055 * Math.sin(11.3 * z - 3.9 * x) + 0.035 * Math.sin(15.7 * (x + y + z));

const ROCK = opaqueForm(6, () => {
  const rock = new IcosahedronGeometry(1, 2);
  const { position } = rock.attributes;
  for (let k = 0, corner = new Vector3(); k < position.count; k++) {
    // The geometry repeats a corner for each triangle that meets there. As the lump follows from
    // the direction alone, the copies move together and the rock stays closed.
    corner.fromBufferAttribute(position, k).normalize();
    // lumpAt is worked out before the corner is scaled, so it still sees length 1.
    corner.multiplyScalar(lumpAt(corner)).toArray(position.array, 3 * k);
  }
  return faceted(rock);
});
const CRACKS = opaqueForm(6, () =>
  joined(
    ...CRACK_COURSES.map(([azimuth, polar, step], crack) => {
      // Nine points, so eight steps: with 0.31 a step the crack goes 2.48 radians round, while its
      // polar angle waves by up to 0.17.
      const course = Array.from({ length: 9 }, (_, k) => {
        const point = new Vector3().setFromSphericalCoords(
          1,
          polar + 0.17 * Math.sin(1.71 * k + crack),
          azimuth + k * step,
        );
        return point.multiplyScalar(lumpAt(point) + 0.012 * Math.sin(2.17 * k));
      });
      // The path lies almost on the surface, and the tube's radius of 0.06 is what lets the glow
      // stand out of the rock.
      return new TubeGeometry(new CatmullRomCurve3(course), 32, 0.06, 5);
    }),
  ),
);
const BASALT = matter(0x2a2226, 0x4a0e00, 0.42);
const MAGMA = light(0xff5a0a, 2.2);
const CORONA = bubble(0xff5410, 1.5, 3);
const OUTER_TRAIL = haze(0xd63708, 1.3, 1);
const INNER_TRAIL = haze(0xff9a24, 1.8);

// biome-ignore format: a table
const BLAST: Spray[] = [
  { count: 44, sprites: ['firePuff', 'flame'], radius: [0.3, 1.5], out: [3, 11], up: [1, 6], gravity: 5, size: [0.8, 1.6], life: [0.4, 0.8] },
  { count: 22, sprites: ['debris'], tones: [[0x3a2a24, 1]], out: [3, 9], up: [5, 11], gravity: 16, size: [0.4, 0.9], life: [0.8, 1.3] },
  { count: 9, sprites: ['smoke'], tones: [[0x2a2522, 1]], radius: [0.8, 3], height: 1.5, up: [1.5, 3], size: [1.4, 2.2], life: [1.2, 2] },
];
const BURNING: Spray = {
  count: 4,
  sprites: ['flame', 'glowCore'],
  radius: [0.1, 0.95],
  height: 0.2,
  up: [0.6, 1.8],
  size: [0.2, 0.42],
  life: [0.5, 0.9],
};

const [point, feet] = vectors(2);
const [body, part] = places(2);

/**
 * A rock lives in falling until its blast, and then a crater takes over in craters. The latch
 * remembers ended casts, so that joinCast doesn't start them again from an old snapshot.
 */
export function meteor(stage: ShowStage): Show {
  const { solids, ground, fx, host, sim } = stage;
  const falling = new Slots(6, () => ({
    at: new Vector3(),
    radius: 1,
    sourceId: -1,
    seconds: 1,
    progress: 0,
    tier: 0 as Tier,
  }));
  const craters = new PulsingAreas(stage, ABILITY);
  const latch = new ChannelStopLatch();
  type Fall = (typeof falling.all)[number];

  // A source has at most one fall: whoever calls beginFall has first ended the old one or found
  // none.
  function fallOf(sourceId: Id): Fall | undefined {
    for (const fall of falling.all) if (fall.active && fall.sourceId === sourceId) return fall;
    return undefined;
  }

  // The slot is taken for only 0.3 seconds, and draw renews that while the caster is seen casting.
  // A cast with no time of its own still falls for 0.3 seconds, so that something is seen.
  function beginFall(sourceId: Id, { x, z }: Point, radius: number, seconds: number): Fall {
    const fall = Object.assign(falling.take(PATIENCE, 0, stage.concernsPlayer(sourceId)), {
      radius,
      sourceId,
      seconds: Math.max(SHORTEST_FALL, seconds),
      progress: 0,
      tier: stage.admit(sourceId, ABILITY),
    });
    stage.onGround(fall.at, x, z);
    return fall;
  }

  function endFall(sourceId: Id): void {
    // With no rock to end, the latch is left alone too, and the cast may still be joined later.
    const fall = fallOf(sourceId);
    if (!fall) return;
    fall.active = false;
    // A snapshot that still shows the cast must not bring the rock back.
    latch.noteEvent(sourceId, sourceId, 0, fx.time);
  }

  /** Who walks up has missed the cue, and finds the rock as far down as the bar is full. His windup is the record's. */
  function joinCast({ id, castAim, castRemaining, castTotal }: Entity): false {
    // Needs an aim, no rock of his own yet, a next slot that is free, so that joining pushes out
    // no other meteor, and a latch that doesn't hold the cast as ended.
    if (!castAim || fallOf(id) || falling.peek().active || !latch.allowsSnapshot(id, id, fx.time)) return false;
    // With 2 of 3 seconds left the rock starts a third of the way down. A total of 0 with nothing
    // remaining gives NaN, which the fallback turns into 0.
    beginFall(id, castAim, BLAST_RADIUS, castRemaining).progress = clamp01(1 - castRemaining / castTotal) || 0;
    return false;
  }

  function drawRock({ at, progress, age, tier }: Fall): void {
    const time = stage.still ? 0 : age;
    const flicker = 0.88 + 0.12 * Math.sin(10 * time);
    // The square makes the fall speed up: the middle is at 11.25 yards for progress 0, at 8.75 for
    // 0.5 and at 1.25 for 1, where the rock touches the ground. It swells to full size in 0.2
    // seconds.
    body
      .at(at)
      .move(0, DROP * (1 - progress * progress) + ROCK_RADIUS, 0)
      .scale(Math.min(1, 0.2 + age / 0.25));
    solids.put(
      ROCK,
      part
        .within(body)
        .turnY(2.6 * time)
        .turnX(1.7 * time)
        .scale(ROCK_RADIUS),
      BASALT,
    );
    // Uses part just as the rock left it, so the cracks turn with it. Nothing may set part in
    // between, and the corona's extra scale must come after.
    solids.put(CRACKS, part, MAGMA, 0.82 + 0.16 * flicker);
    solids.put(BALL, part.scale(1.24), CORONA, (0.06 + 0.06 * progress) * flicker);
    // Turned after the rock is drawn, so this slow swirl reaches the trails and embers but not the
    // rock.
    body.turnY(-0.45 * time);
    solids.put(
      PLUME,
      part.within(body).move(-0.12, 0, 0.08).turnZ(0.055).scale(1.65, 7, 1.65),
      OUTER_TRAIL,
      (0.55 + 0.12 * progress) * flicker,
    );
    solids.put(
      PLUME,
      part.within(body).move(0.1, 0.5, -0.06).turnX(-0.045).scale(1.05, 4.6, 1.05),
      INNER_TRAIL,
      (0.45 + 0.12 * progress) * flicker,
    );
    // All 36 embers at tier 0, every second one at tier 1.
    for (let k = 0; k < EMBERS; k += tier === 0 ? 1 : 2) {
      // Each ember climbs from 0 to 1 and starts over, from its own beginning: k = 9 after 1
      // second is at 0.25 + 0.8, which wraps to 0.05. In the orbit below this carries it from 0.7
      // up to 9.2 and outward.
      const along = (k / EMBERS + 0.8 * time) % 1;
      part
        .within(body)
        .orbit(2.39996 * k, 0.7 + 0.9 * along, 0.7 + 8.5 * along)
        .point(point);
      // The fading factor on size belongs to the puffs alone; the small glows stay at 0.3, and
      // both kinds thin out as they rise.
      stage.sprite(
        k % 3 ? 'glowCore' : 'firePuff',
        point,
        k % 3 ? 0xffb33c : 0xff5410,
        k % 3 ? 0.3 : 1.5 * (1 - along),
        (0.72 + 0.24 * progress) * (1 - along * along),
      );
    }
  }

  function drawTelegraph({ at, radius, progress, age, tier }: Fall): void {
    const time = stage.still ? 0 : age;
    // Beats faster as the rock nears, from 5 up to 12 radians a second in the factor.
    const pulse = 0.88 + 0.12 * Math.sin(time * (5 + 7 * progress));
    ground.brush('edge', 0xff6a12, 1.8, (0.6 + 0.4 * progress) * pulse, 1, 0.09 / radius).drape(at, radius);
    // The edge is drawn at each tier, because it shows where the blast will hit; marks and flames
    // are extras.
    if (tier === 2) return;
    drawMarks(at, radius, (0.32 + 0.34 * progress) * pulse, (0.3 + 0.5 * progress) * pulse, 0.35 * progress);
    for (let k = 0; k < FLAMES; k += tier === 0 ? 1 : 2) {
      const angle = (FULL_TURN * k) / FLAMES;
      const out = radius * (0.965 + 0.012 * Math.sin(2.7 * k));
      const height = 0.74 + 0.18 * Math.sin(9 * time + 1.73 * k) + 0.3 * progress;
      // Raised by half its height, so that a flame which grows also stands higher.
      stage.onGround(point, at.x + out * Math.cos(angle), at.z + out * Math.sin(angle), at.y).y += 0.5 * height;
      stage.sprite('flame', point, 0xff5f0b, 1.25 * height, (0.6 + 0.4 * progress) * pulse);
    }
  }

  // Shared by the warning circle and the crater, so that the glowing marks carry over from one to
  // the other. The three numbers after the radius are the ring's strength, the veins' strength and
  // the veins' shadow.
  function drawMarks(at: Vector3, radius: number, ring: number, veins: number, shadow: number): void {
    ground.brush('edge', 0xffb02e, 1.6, ring, 0.62, 0.05 / radius).drape(at, radius);
    ground.brush('veins', 0xff3d06, 1.8, veins, shadow, 0.08 / radius).drape(at, radius);
  }

  function drawCrater({ at, radius, age, life, tier }: PulsingArea, dt: number): void {
    const alpha = Math.min(1, (life - age) / 0.5);
    ground.brush('edge', 0xff5410, 1.6, 0.7 * alpha, 1, 0.06 / radius).drape(at, radius);
    if (tier === 2) return;
    const time = stage.still ? 0 : age;
    // The glow of the impact dies over 2.4 seconds, whatever the crater's life: at age 1.2 it is
    // 0.5. The edge and the fires go on until the area ends.
    const heat = Math.max(0, 1 - age / AFTERGLOW);
    if (heat > 0)
      drawMarks(
        at,
        radius,
        0.58 * heat * (0.84 + 0.16 * Math.sin(11 * time)),
        heat * (0.88 + 0.12 * Math.sin(8 * time + 0.7)),
        0,
      );
    drawGroundFire(stage, at, radius, tier === 0 ? FIRES : FIRES / 2, 0xff7a18, 1.9, alpha * Math.min(1, 4 * age));
    // Time is multiplied by the radius, so a wider crater throws more embers, and by alpha, so
    // they cease as it closes.
    fx.emitter.stream(BURNING, at, PALETTES.fire, dt * radius * alpha, radius);
  }

  function blast(cue: GroundCue): boolean {
    // The rock goes first, and its cast is latched, so it can't be drawn on over its own crater.
    endFall(cue.sourceId ?? -1);
    const crater = craters.keep(cue);
    if (!crater) return false;
    const { at, radius, tier } = crater;
    fx.rings.spawn(at, radius, 0.7, 0xff5410, 2.2);
    // At tier 2 one ring marks the hit, and the rest of the blast is left out.
    if (tier === 2) return true;
    fx.rings.spawn(at, 0.6 * radius, 0.6, 0xff9a24, 1.6, false, 0.12);
    fx.decals.spawn(at, 0.6 * radius, 0xff5410, 'char', craters.duration);
    // The last yards of its fall, which are all that is seen of one that was cast at once.
    fx.pillars.spawn(at, 1.5, DROP, 0xff5410, 0.3, true);
    // Sets feet to 1.4 over the ground, and the light further down is placed there too. It has to
    // run before that.
    fx.flipbooks.spawn(feet.copy(at).setY(at.y + 1.4), 6.5, 0xff5410, 1.6, 'flame');
    // Tier 0 asks for the full count and tier 1 for half: 44 becomes 22, before the emitter scales
    // it.
    for (const spray of BLAST)
      fx.emitter.spray(spray, at, PALETTES.fire, 1, fx.emitter.scaledCount(spray.count / (1 + tier)));
    host.lightPulse(feet, 'fire', 22, 0.6, 18);
    fx.screenFxAt(at, 0.4, 1, true);
    return true;
  }

  return {
    groundCues: {
      [ABILITY](cue) {
        const { x, z, radius, duration = 0, sourceId = -1 } = cue;
        // A tick only keeps the crater going. Of the other cues, meteorFall starts a rock and the
        // rest are taken as the blast.
        if (cue.fx === 'tick') return craters.keep(cue) !== undefined;
        if (cue.fx !== 'meteorFall') return blast(cue);
        if (!radius) return true;
        // A snapshot may have shown it first.
        const known = fallOf(sourceId);
        // The rock that joinCast began keeps its progress and only learns the true radius, so it
        // doesn't jump back up. One aimed elsewhere is replaced.
        if (known && Math.hypot(known.at.x - x, known.at.z - z) < SAME_SPOT) known.radius = radius;
        else {
          endFall(sourceId);
          beginFall(sourceId, cue, radius, duration);
        }
        return true;
      },
    },
    casts: { [ABILITY]: joinCast },
    // After a success the rock stays for its blast, at most for the 0.3 seconds of patience. After
    // a failure it goes at once.
    onCastStop({ entityId, success }) {
      if (!success) endFall(entityId);
    },
    onDeath(id) {
      endFall(id);
      craters.endOf(id);
    },
    onAreaEnd({ ability, sourceId = -1 }) {
      if (ability === ABILITY) craters.endOf(sourceId);
    },
    draw(dt) {
      latch.prune(sim.entities);
      for (const fall of falling.all) {
        if (!lives(fall, dt)) continue;
        const caster = sim.entities.get(fall.sourceId);
        const casts = caster?.castingAbility === ABILITY;
        // Renewed in each frame of the cast, so the patience starts to run out when the cast is no
        // longer seen.
        if (casts) fall.life = fall.age + PATIENCE;
        // A cast that is pushed back slows the rock, so that it is still there with the blast.
        const left = casts ? caster.castRemaining : fall.seconds - fall.age;
        // Covers dt / left of the way that remains: at progress 0.5 with 1 second left, a frame of
        // 0.1 leads to 0.55. More time on the cast makes the steps smaller but never takes the
        // rock back up. The floor under left prevents a division by 0.
        fall.progress += (1 - fall.progress) * clamp(dt / Math.max(left, 1e-3), 0, 1);
        drawTelegraph(fall);
        if (fall.tier < 2) drawRock(fall);
      }
      for (const crater of craters.slots.all) if (lives(crater, dt)) drawCrater(crater, dt);
    },
    // The latch is emptied along with the slots, so casts ended before no longer bar anyone from
    // being joined.
    clear() {
      falling.clear();
      latch.clear();
      craters.slots.clear();
    },
  };
}
