// Things in flight. Each homes on its target as the world's own projectile does, and tells when it is there.
import { Vector3 } from 'three';
import type { Id } from '../../../game/content/shared/constants';
import type { Pos } from '../../../game/content/shared/geometry';
import { clamp, FULL_TURN } from '../../../game/content/shared/numbers';
import { PROJECTILE_SPEED } from '../../../game/sim/combat/projectiles';
import { between, jitter } from '../chance';
import { type ShapeBatch, TAPERS, vectors } from '../draw/shapeBatch';
import type { VfxSprite } from '../draw/spriteAtlas';
import type { SpriteBatch } from '../draw/spriteBatch';
import type { VfxHost } from '../host';
import type { Look, Spray, VfxEmitter } from '../vfxEmitter';
import { drawHeadParts, HEAD_PARTS, type HeadColours, type HeadParts } from './boltHeads';
import { ARC_POINTS, genBolt, REJAG_SECONDS, type RibbonPool } from './ribbonPool';
import { Slots } from './slots';

/**
 * How one style of bolt is drawn: a strip behind it, a head sprite and optional extras. `draw`
 * scales the strip by the launch's `width` and the head by its `headScale`.
 */
interface TrailLook {
  /** Of the strip, in trail widths. */
  width: number;
  /** Of its core; below 0 the core is dark. */
  heat: number;
  head: VfxSprite;
  headSize: number;
  /** Radians a second; without, the head points ahead. */
  spin?: number;
  /** What it drops on its way. */
  sheds?: Spray;
  parts?: HeadParts;
  /** Of the parts that are no glow. */
  core?: number;
  /** A short bright point runs through its head. */
  dart?: boolean;
}

const MOTES: Spray = {
  count: 1,
  radius: [0, 0.2],
  out: [0, 0.7],
  up: [-0.3, 0.6],
  size: [0.22, 0.42],
  life: [0.35, 0.7],
};
const BLAZE: Spray = {
  count: 3,
  sprites: ['firePuff', 'firePuff', 'sparkle'],
  radius: [0, 0.2],
  out: [0, 0.9],
  up: [0.2, 1.4],
  size: [0.4, 0.8],
  life: [0.2, 0.45],
};
/**
 * Spread from MOTES, so radius, drift and life follow any change made there. Count and size are
 * its own.
 */
const MURK: Spray = {
  ...MOTES,
  count: 2,
  sprites: ['smoke', 'magicWisp'],
  tones: [
    ['main', 0.12],
    ['main', 1.6],
  ],
  size: [0.35, 0.6],
};

/**
 * `satisfies` checks each entry yet keeps the keys for `BoltStyle`. It also keeps the narrow entry
 * types, so readers annotate an entry as `TrailLook` to reach optional fields. A `spin` of 0 isn't
 * the same as none: the head then holds a fixed angle instead of turning along its flight.
 */
const TRAIL_LOOKS = {
  comet: { width: 2.6, heat: 1, head: 'flash', headSize: 0.8, spin: 5, sheds: MOTES },
  rock: { width: 3.2, heat: 0.6, head: 'firePuff', headSize: 1.2, spin: 11, sheds: BLAZE, parts: HEAD_PARTS.rock },
  shard: { width: 1.7, heat: 1, head: 'shard', headSize: 1.6, sheds: { ...MOTES, count: 2, gravity: 2 } },
  arrow: { width: 1.3, heat: 1, head: 'arrow', headSize: 1.9 },
  wisp: { width: 3, heat: 0.3, head: 'magicWisp', headSize: 1.1, spin: 14, sheds: MOTES, parts: HEAD_PARTS.wisp },
  felLance: {
    width: 3,
    heat: -0.9,
    head: 'firePuff',
    headSize: 1.2,
    spin: 9,
    sheds: BLAZE,
    parts: HEAD_PARTS.fel,
    core: 0x0b3d1b,
  },
  shadowFang: {
    width: 2.8,
    heat: -0.97,
    head: 'skull',
    headSize: 0.85,
    spin: 0,
    sheds: MURK,
    parts: HEAD_PARTS.fang,
    core: 0x1b0a2a,
    dart: true,
  },
  essenceLance: {
    width: 1.5,
    heat: -0.8,
    head: 'trace',
    headSize: 2.2,
    sheds: MOTES,
    parts: HEAD_PARTS.lance,
    core: 0x1b0a2a,
    dart: true,
  },
  soulLance: { width: 2.3, heat: 1.3, head: 'shard', headSize: 1.9, sheds: MURK, parts: HEAD_PARTS.lance },
} satisfies Record<string, TrailLook>;
export type BoltStyle = keyof typeof TRAIL_LOOKS;

export interface TrailStyle {
  style: BoltStyle;
  /**
   * Yards a second. Falls back to the world's projectile speed, and `speedOf` never lets it go
   * below 4.
   */
  speed?: number;
  /** In place of the style's own; such a head tumbles. */
  head?: VfxSprite;
  /** Of its head, in place of the spell's colours. */
  core?: number;
  accent?: number;
  coils?: boolean;
  jagged?: boolean;
  /** Seconds between sparks that leap to the ground. */
  forkEvery?: number;
  /** Leaves a thin line along its whole way. */
  tracer?: boolean;
}

export interface TrailLaunch {
  sourceId: Id;
  /** A unit, or a point. */
  target: Id | Pos;
  look: Look;
  style: TrailStyle;
  width: number;
  headScale: number;
  /** Without coils, forks and tracer. */
  plain?: boolean;
  /** The player's own, or aimed at him. */
  precious?: boolean;
  /**
   * Seconds to wait in the hand. They count from a negative age, so they take nothing from the
   * flight's own time limit.
   */
  delay?: number;
  /** Yards by which it may miss the middle. */
  scatter?: number;
  /** At most one of the two is called, once. */
  onArrive?(at: Vector3): void;
  onTerminate?(at: Vector3): void;
}

/** The tail is sampled by distance, so it is as long at 30 frames a second as at 144. */
const TAIL = { points: 9, spacing: 0.4 };
/**
 * Nearer than this counts as a hit. `flightSeconds` subtracts the same distance, so its forecast
 * and `update` agree.
 */
const ARRIVAL_YARDS = 0.7;
const COIL_POINTS = 14;
/** Head sizes ahead of the head. */
const DART = [-0.6, 0, 0.95];
const colours: HeadColours = { color: 0, core: 0, accent: 0 };
/**
 * Scratch vectors shared by all trails. `findGoal` leaves its answer in `goal`, which must be read
 * before another trail or `flightSeconds` overwrites it.
 */
const [goal, side, over, fork] = vectors(4);
const strand = vectors(COIL_POINTS);
/**
 * A power of two plus one, because `genBolt` keeps halving the span: 16, 8, 4, 2. Another count
 * would give it broken indices.
 */
const CRACKLE_POINTS = 17;
const crackle = vectors(CRACKLE_POINTS);
const UP = new Vector3(0, 1, 0);

/**
 * The tail has one vector more than its samples: the place after the last sample holds the moving
 * head. All vectors are made once and rewritten by later launches.
 */
const createTrail = () => ({
  launch: null as TrailLaunch | null,
  head: new Vector3(),
  origin: new Vector3(),
  heading: new Vector3(),
  aim: new Vector3(),
  tail: vectors(TAIL.points + 1),
  tailCount: 1,
  forkTimer: 0,
  /** Of lightning: how far each point of it is from the straight line, and the age at which it takes a new shape. */
  jags: vectors(CRACKLE_POINTS),
  jagsUntil: 0,
});
type Trail = TrailPool['slots']['all'][number];

/**
 * Launches, steers and draws the bolts. A launch ends through `end`, whether it hits, runs out of
 * time, loses its target, is fizzled or is displaced, and that is where its callbacks are told.
 */
export class TrailPool {
  readonly slots = new Slots(12, createTrail);

  constructor(
    private readonly host: VfxHost,
    private readonly ribbons: RibbonPool,
    private readonly emitter: VfxEmitter,
  ) {}

  /** False when the source is gone, or every place is held by a bolt that matters more: then nothing flies and nobody is told. */
  spawn(launch: TrailLaunch): boolean {
    // Asked before a slot is touched, so a refusal leaves the bolts in flight alone. The position
    // put in `fork` isn't used here.
    if (!this.host.handOf(launch.sourceId, 'right', fork)) return false;
    // `peek` prefers a free slot, then one that isn't precious. Getting an active precious one
    // therefore means that all twelve are, and just another precious launch may displace it.
    const oldest = this.slots.peek();
    if (oldest.active && oldest.precious && !launch.precious) return false;
    // The displaced bolt must be told before its record is refilled, or its `onTerminate` would be
    // lost.
    if (oldest.active) this.end(oldest, 'onTerminate');
    const trail = this.slots.take(0, launch.delay, launch.precious);
    const scatter = launch.scatter ?? 0;
    trail.launch = launch;
    // Drawn once per launch, so the bolt flies steadily at one spot beside the middle instead of
    // trembling. The height strays by less than the sides.
    trail.aim.set(jitter(scatter), jitter(0.4 * scatter), jitter(scatter));
    trail.forkTimer = trail.jagsUntil = 0;
    this.restart(trail, launch);
    // Needs the head that `restart` has just set. With the target already gone the distance is 0,
    // and the trail ends at its first update after any delay.
    const yards = this.findGoal(trail, launch) ? goal.distanceTo(trail.head) : 0;
    // The expected flight plus 1.5 seconds of slack for a target that runs. At 20 yards a second,
    // 40 yards give 3.5 seconds, while 10 yards give 2 and are raised to 3.
    trail.life = clamp(yards / speedOf(launch) + 1.5, 3, 10);
    return true;
  }

  /**
   * Forecasts the flight from where hand and target are now, without delay or scatter. 20.7 yards
   * at a speed of 10 give 2 seconds. Answers 0 when either unit is gone.
   */
  flightSeconds(launch: TrailLaunch): number {
    const { sourceId, target } = launch;
    if (typeof target !== 'number') goal.copy(target);
    else if (!this.host.anchorOf(target, 0.5, goal)) return 0;
    if (!this.host.handOf(sourceId, 'right', fork)) return 0;
    return Math.max(0, goal.distanceTo(fork) - ARRIVAL_YARDS) / speedOf(launch);
  }

  /**
   * Ages the trails itself instead of calling `lives`, since a bolt that runs out of time must
   * still go through `end`.
   */
  update(dt: number, reducedMotion: boolean, batch: ShapeBatch, sprites: SpriteBatch): void {
    for (const trail of this.slots.all) {
      const { launch, head, heading } = trail;
      if (!trail.active || !launch) continue;
      trail.age += dt;
      if (trail.age < 0) {
        // Until its delay is over the bolt follows the hand, so it sets out from where the hand is
        // then, not from where it was at the spawn.
        this.restart(trail, launch);
        continue;
      }
      // Besides testing the target, `findGoal` refreshes `goal` for the steps below, and so the
      // bolt homes on a moving unit.
      if (trail.age >= trail.life || !this.findGoal(trail, launch)) {
        this.end(trail, 'onTerminate');
        continue;
      }
      const step = speedOf(launch) * dt;
      // Taking the larger of the two keeps a fast bolt from flying past. At 30 yards a second and
      // a frame of 0.1 seconds the step is 3 yards, so a goal 2 yards off is reached now.
      if (heading.subVectors(goal, head).length() <= Math.max(ARRIVAL_YARDS, step)) {
        head.copy(goal);
        // Laid before `end`, because a callback may launch another bolt into the freed slot and
        // overwrite `origin` and `head`.
        if (launch.style.tracer && !launch.plain) this.spawnTracer(trail, launch.look.color);
        this.end(trail, 'onArrive');
        continue;
      }
      // Normalizes `heading` in place. The tail, head, coils and forks below rely on its unit
      // length.
      head.addScaledVector(heading.normalize(), step);
      this.appendTrailSample(trail, launch);
      this.draw(trail, launch, batch, sprites, reducedMotion ? 0 : trail.age);
      if (launch.plain) continue;
      if (launch.style.coils && !reducedMotion) drawCoils(trail, launch, batch);
      if (launch.style.forkEvery) this.forkToGround(trail, launch.look.color, launch.style.forkEvery, dt);
    }
  }

  /** What a unit has thrown, and what flies at it, goes out with it. */
  fizzle(id: Id): void {
    for (const trail of this.slots.all) {
      const { launch } = trail;
      if (!trail.active || !launch || (launch.sourceId !== id && launch.target !== id)) continue;
      // The bolt that killed it is a step away, and must still land.
      const landing =
        launch.target === id && this.findGoal(trail, launch) && goal.distanceTo(trail.head) < 0.2 * speedOf(launch);
      // A bolt is spared if it is within a fifth of a second of its target, which is 4 yards at a
      // speed of 20. It still needs the target's anchor in later updates.
      if (!landing) this.end(trail, 'onTerminate');
    }
  }

  private restart(trail: Trail, { sourceId }: TrailLaunch): void {
    this.host.handOf(sourceId, 'right', trail.head);
    trail.origin.copy(trail.head);
    trail.tail[0].copy(trail.head);
    trail.tailCount = 1;
  }

  private findGoal(trail: Trail, { target }: TrailLaunch): boolean {
    if (typeof target !== 'number') goal.copy(target);
    else if (!this.host.anchorOf(target, 0.5, goal)) return false;
    goal.add(trail.aim);
    return true;
  }

  /**
   * Frees the slot and drops the launch before calling out, so a second call finds nobody to tell.
   * The callback gets the trail's own vector and must copy it to keep it, since the next launch
   * reuses it.
   */
  private end(trail: Trail, outcome: 'onArrive' | 'onTerminate'): void {
    const { launch } = trail;
    trail.active = false;
    trail.launch = null;
    launch?.[outcome]?.(trail.head);
  }

  private appendTrailSample(trail: Trail, { look, style, headScale }: TrailLaunch): void {
    const { tail, head } = trail;
    const { sheds }: TrailLook = TRAIL_LOOKS[style.style];
    // Lays a sample at each 0.4 yards covered, however many fall in one frame. If the head is 1.3
    // yards past the last sample, three are added and 0.1 yards wait for the next frame. Sheds are
    // sprayed here too, and so are spaced by distance.
    while (side.subVectors(head, tail[trail.tailCount - 1]).length() >= TAIL.spacing) {
      side.setLength(TAIL.spacing).add(tail[trail.tailCount - 1]);
      // Once nine samples are held, the values move down by one. Index 0 stays the oldest and the
      // vectors themselves stay in place.
      if (trail.tailCount < TAIL.points) trail.tailCount++;
      else for (let k = 1; k < TAIL.points; k++) tail[k - 1].copy(tail[k]);
      tail[trail.tailCount - 1].copy(side);
      if (sheds) this.emitter.spray(sheds, side, look, Math.min(1.5, headScale));
    }
    // The end of the strip, renewed each frame just ahead of the head. It isn't counted in
    // `tailCount`, hence the `+ 1` in `draw`.
    tail[trail.tailCount].copy(head).addScaledVector(trail.heading, 0.05);
  }

  private draw(
    trail: Trail,
    { look, style, width, headScale }: TrailLaunch,
    batch: ShapeBatch,
    sprites: SpriteBatch,
    time: number,
  ): void {
    const shape: TrailLook = TRAIL_LOOKS[style.style];
    const { x, y, z } = trail.head;
    if (style.jagged) {
      // Lightning stays tied to the hand that threw it.
      const { origin, head, jags } = trail;
      const last = CRACKLE_POINTS - 1;
      if (trail.age >= trail.jagsUntil) {
        trail.jagsUntil = trail.age + REJAG_SECONDS;
        crackle[0].copy(origin);
        crackle[last].copy(head);
        genBolt(crackle, 0.6);
        // Keeps the offsets from the straight line, not the points. Between two shapes the
        // lightning can then stretch with the moving head without changing its jags. Both ends
        // have no offset, so it still meets hand and head.
        for (let k = 0; k <= last; k++) jags[k].copy(crackle[k]).sub(side.lerpVectors(origin, head, k / last));
      }
      for (let k = 0; k <= last; k++) crackle[k].lerpVectors(origin, head, k / last).add(jags[k]);
      batch.brush('ribbon', look.color, 1.7, 1, 1.4, 0.3).strip(crackle, crackle.length, 2.2 * width, TAPERS.blunt);
    } else {
      batch.brush('ribbon', look.color, 1.5, 1, shape.heat, shape.heat < 0 ? 0.6 : 0.32);
      batch.strip(trail.tail, trail.tailCount + 1, shape.width * width, TAPERS.comet);
    }
    const size = shape.headSize * headScale;
    const spin = style.head ? 16 : shape.spin;
    if (shape.sheds) sprites.push(x, y, z, look.color, 1.7 * headScale, 'glowSoft', 0.7, 1.3);
    // A head either spins or points along its flight; one with a spin gets no heading.
    const heading = spin === undefined ? trail.heading : undefined;
    colours.color = look.color;
    colours.accent = style.accent ?? look.accent;
    colours.core = style.core ?? shape.core ?? look.accent;
    if (shape.parts) drawHeadParts(sprites, shape.parts, trail, colours, headScale, time);
    sprites.push(x, y, z, colours.accent, size, style.head ?? shape.head, 1, 1.7, (spin ?? 0) * time, heading);
    if (!shape.dart) return;
    for (let k = 0; k < DART.length; k++)
      strand[k].copy(trail.head).addScaledVector(trail.heading, DART[k] * headScale);
    batch.brush('ribbon', look.color, 1.6, 1, 1, 0.36).strip(strand, DART.length, 1.6 * width, TAPERS.pointed);
  }

  private forkToGround(trail: Trail, colour: number, every: number, dt: number): void {
    trail.forkTimer -= dt;
    if (trail.forkTimer > 0) return;
    // The timer starts at 0, so the first spark leaps on the first step. With `every` at 0.2 the
    // next follows after 0.14 to 0.3 seconds.
    trail.forkTimer = every * between(0.7, 1.5);
    fork
      .crossVectors(UP, trail.heading)
      .multiplyScalar(jitter(2))
      .addScaledVector(trail.heading, between(0.5, 2.3))
      .add(trail.head);
    fork.y = this.host.groundAt(fork.x, fork.z) + 0.08;
    // `spawnBoltPoints` copies both ends, so the spark stays where it struck while the bolt flies
    // on and `fork` is reused.
    this.ribbons.spawnBoltPoints(trail.head, fork, colour, between(0.08, 0.14), 0.06, 1.2);
  }

  private spawnTracer({ origin, head }: Trail, colour: number): void {
    const points = this.ribbons.spawnPath(colour, 0.07, 1.1, false);
    for (let k = 0; k < ARC_POINTS; k++) {
      const along = k / (ARC_POINTS - 1);
      // Lifts the line into a slight arch, about 0.15 yards in the middle and nothing at the ends.
      points[k].lerpVectors(origin, head, along).y += 0.15 * Math.sin(Math.PI * along);
    }
  }
}

const speedOf = ({ style }: TrailLaunch): number => Math.max(4, style.speed ?? PROJECTILE_SPEED);

function drawCoils({ head, heading, age }: Trail, { look, headScale }: TrailLaunch, batch: ShapeBatch): void {
  side.crossVectors(UP, heading).normalize();
  over.crossVectors(heading, side);
  for (let twist = -1; twist <= 1; twist += 2) {
    for (let k = 0; k < COIL_POINTS; k++) {
      const back = k / (COIL_POINTS - 1);
      // Opposite signs wind the two strands against each other. They turn four times a second, and
      // 7.5 radians make a little over one winding along the 2.4 yards behind the head.
      const angle = twist * (4 * FULL_TURN * age + 7.5 * back);
      const radius = 0.42 * headScale * (1 - 0.5 * back);
      strand[k].copy(head).addScaledVector(heading, -2.4 * back);
      strand[k].addScaledVector(side, radius * Math.cos(angle)).addScaledVector(over, radius * Math.sin(angle));
    }
    batch.brush('ribbon', look.accent, 1.7, 1, 0.6, 0.4).strip(strand, COIL_POINTS, 0.16, TAPERS.thorn);
  }
}
