// A ball of ice that rolls through the air and bristles with shards. Each of its pulses tells where it really is.
import { Vector3 } from 'three';
import { distXZ } from '../../../../game/content/shared/geometry';
import { followShare } from '../../../../game/content/shared/numbers';
import type { Tier } from '../../admission';
import { lives, Slots } from '../../pools/slots';
import type { Spray } from '../../vfxEmitter';
import { PALETTES } from '../../visuals/palettes';
import { BALL, CRYSTAL_BALL } from '../base/forms';
import { glass, haze } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import type { GroundCue, Show } from '../show';
import { SHARD, SHARD_ICE } from './ice';

const ABILITY = 'frozen_orb';
// Yards.
const HOVER = 1.5;
const SAME_ORB = 4;
/** Seconds without a pulse after which it has melted. */
const SILENCE = 1.5;
const SPIKES = 14;
const ICE = glass(0x4aa8ff, 0x1a62b0, 1.2);
const HEART = haze(0xd8f4ff, 1.5);
const FLURRY: Spray = {
  count: 26,
  sprites: ['snowflake', 'glowCore'],
  out: [0.5, 2.5],
  swirl: 2.5,
  up: [-1.5, 0.5],
  size: [0.2, 0.4],
  life: 0.7,
};
const VOLLEY: Spray = {
  count: 16,
  turns: 1,
  sprites: ['shard'],
  radius: 0.1,
  out: 2.4,
  up: -1.5,
  size: 0.7,
  life: 0.38,
};

const middle = new Vector3();
const [body, part] = places(2);

export function frozenOrb(stage: ShowStage): Show {
  const { solids, fx } = stage;
  // Slots are used again, so a field added here must also be reset in orbOf, or a new orb would
  // start with what the last one left.
  const orbs = new Slots(8, () => ({
    /** Where the world has it, and where it is drawn. */
    at: new Vector3(),
    shown: new Vector3(),
    velocity: new Vector3(),
    radius: 1,
    sourceId: -1,
    rolls: true,
    meltsAt: Infinity,
    tier: 0 as Tier,
  }));

  /** Its pulses don't name their mage, and the first comes just before its release. */
  function orbOf({ x, z, sourceId, radius = 1 }: GroundCue) {
    // The filter makes a new array, so the sort below leaves the order of the slots alone.
    const near = orbs.all.filter((orb) => orb.active && distXZ(orb.at, { x, z }) < SAME_ORB);
    const byDistance = near.sort((a, b) => distXZ(a.at, { x, z }) - distXZ(b.at, { x, z }));
    // A cue without a source takes the nearest orb. One with a source takes the nearest that is
    // its own or has no owner yet: with orbs of 7 and 12 at 1 and 3 yards, a cue from 12 passes
    // over the first.
    const known = byDistance.find((orb) => sourceId === undefined || orb.sourceId === sourceId || orb.sourceId < 0);
    if (known) return known;
    const orb = Object.assign(orbs.take(SILENCE), {
      radius,
      sourceId: -1,
      rolls: true,
      meltsAt: Infinity,
      tier: 0 as Tier,
    });
    orb.velocity.set(0, 0, 0);
    // Both positions start at the same spot, so a new orb doesn't glide in from where the slot's
    // last one was.
    orb.at.copy(stage.onGround(orb.shown, x, z));
    return orb;
  }

  // Takes two kinds of cue. Those with a phase set owner, motion and end; those without are
  // pulses, which correct the position and show a burst. Both keep the orb alive.
  function follow(cue: GroundCue): boolean {
    const { x, z, phase, sourceId = -1, dirX = 0, dirZ = 0, speed = 0, duration = SILENCE } = cue;
    const orb = orbOf(cue);
    orb.at.set(x, 0, z);
    if (phase === 'release') {
      orb.velocity.set(dirX * speed, 0, dirZ * speed);
      // The end is counted on the orb's own age, since a pulse may have made it before the
      // release. Released at age 0.1 for 5 seconds, it melts at 5.3. The extra 0.2 is the time in
      // which draw shrinks it.
      Object.assign(orb, { meltsAt: orb.age + duration + 0.2, tier: stage.admit(sourceId, ABILITY) });
      orb.precious = stage.concernsPlayer(sourceId);
    }
    if (phase) Object.assign(orb, { sourceId, rolls: phase !== 'halt' });
    // Each cue grants another 1.5 seconds, but not past the end: at age 4 with meltsAt 5.2, life
    // becomes 5.2 and not 5.5.
    orb.life = Math.min(orb.meltsAt, orb.age + SILENCE);
    if (phase || orb.tier === 2) return true;
    stage.onGround(middle, x, z).y += HOVER;
    fx.rings.spawn(middle, orb.radius, 0.6, PALETTES.frost.color, 1.4);
    fx.emitter.spray(VOLLEY, middle, PALETTES.frost, orb.radius);
    stage.host.lightPulse(middle, 'frost', 5, 0.5);
    return true;
  }

  return {
    groundCues: { [ABILITY]: follow },
    onDeath(id) {
      for (const orb of orbs.all) if (orb.sourceId === id) orb.active = false;
    },
    onAreaEnd(cue) {
      if (cue.ability !== ABILITY) return;
      // Who came late has not been told whose it is.
      for (const orb of orbs.all)
        if (orb.sourceId < 0 ? distXZ(orb.at, cue) < SAME_ORB : orb.sourceId === cue.sourceId) orb.active = false;
    },
    draw(dt) {
      const { clock } = stage;
      for (const orb of orbs.all) {
        if (!lives(orb, dt)) continue;
        const { at, shown, velocity, radius, age, life } = orb;
        // Between pulses both positions roll on with the known velocity. After a halt neither
        // does, and the lerp below still closes the gap, so a correction is seen as a glide and
        // not a jump.
        if (orb.rolls) {
          at.addScaledVector(velocity, dt);
          shown.addScaledVector(velocity, dt);
        }
        shown.lerp(at, followShare(8, dt));
        // The smallest of three wins: full size, growth over 0.25 seconds, and shrinking over the
        // last 0.2. At age 0.1 it is 0.4. A cue that extends life also stops the shrinking.
        const size = Math.min(1, age / 0.25, (life - age) / 0.2);
        stage.ground.brush('edge', 0x6fc4ff, 1.5, 0.6 * size, 1, 0.05 / radius).drape(shown, radius);
        stage.onGround(middle, shown.x, shown.z).y += HOVER + 0.1 * Math.sin(3 * clock);
        // The size sits in the body's frame, so heart, shell and spikes all grow and shrink with
        // it.
        body
          .at(middle)
          .scale(size)
          .turn(1.3 * clock, 2.4 * clock, 0);
        solids.put(BALL, part.within(body).scale(0.55), HEART, 0.9);
        solids.put(CRYSTAL_BALL, part.within(body).scale(0.8), ICE, 0.5);
        if (orb.tier === 2) continue;
        // Spreads the spikes evenly over a sphere: equal steps in height, from 13/14 down to
        // -13/14, with 2.39996 radians round between neighbours. The first leans 0.38 radians from
        // the pole. Each is then pushed 0.95 out along its own axis.
        for (let k = 0; k < SPIKES; k++) {
          part
            .within(body)
            .turnY(2.39996 * k)
            .turnZ(Math.acos(1 - (2 * k + 1) / SPIKES));
          solids.put(SHARD, part.move(0, 0.95, 0).scale(0.5 + 0.1 * (k % 3)), SHARD_ICE, 0.7);
        }
        fx.emitter.stream(FLURRY, middle, PALETTES.frost, dt);
      }
    },
    clear: () => orbs.clear(),
  };
}
