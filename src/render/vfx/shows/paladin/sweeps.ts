// The two blows that strike all around or all before the paladin: Dawnfall and Bastion Sweep.
import { abilityDefs } from '../../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../../game/content/abilities/effect';
import type { Id } from '../../../../game/content/shared/constants';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import { between, jitter } from '../../chance';
import { drapeSector } from '../../draw/drape';
import { vectors } from '../../draw/shapeBatch';
import { ARC_POINTS } from '../../pools/ribbonPool';
import { lives, Slots } from '../../pools/slots';
import type { ShowStage } from '../base/showStage';
import { passes } from '../base/timing';
import type { Blow, Cue, Show } from '../show';
import { HOLY_PRIMARY, HOLY_SECONDARY, holyEvery } from './holyColours';

/** Seconds. */
const DAWN = { crescent: 0.18, blades: 0.26, impact: 0.34, afterglow: 0.45, end: 0.9 };
/**
 * The same moments shape the shield's light in bastionSweepPhase of swings.ts, which peaks at 0.32
 * and is gone at 0.72, so change them together.
 */
const BASTION = { arc: 0.32, end: 0.72 };
const BLADES = 6;
const ARC_STEPS = 28;
/** So far to the left of where it looks lies the tip of a slash. */
const QUARTER = Math.PI / 2;

/**
 * Scratch shared by both shows. begin leaves the paladin's foot anchor in feet for the gathering
 * light that follows, while middle is overwritten by nearly every emitter, so fill it again before
 * relying on it.
 */
const [feet, middle] = vectors(2);
const sector = { x: 0, z: 0, facing: 0, arc: 0 };

const areaOf = (abilityId: string) => findEffect(abilityDefs[abilityId].effects, 'aoeDamage');

/** Starts a sweep, whose blows are seen when it has come round. At the lowest tier its record shows its edge. */
function begin(
  stage: ShowStage,
  sweeps: Sweeps,
  cue: Cue,
  abilityId: string,
  impactAt: number,
  seconds: number,
): boolean {
  // The cue's own radius wins, then the one in the ability's area effect, then 6.
  const { sourceId, fx, radius = areaOf(abilityId)?.radius ?? 6 } = cue;
  // A refusal here hands the cue back to the ability's record. The anchor is asked last because
  // asking also writes feet, which the sound below and the caller's first sparks need.
  if (fx !== 'nova' || !Number.isFinite(radius) || !stage.host.anchorOf(sourceId, 0.08, feet)) return false;
  // This stands before the slot is taken, so a sweep left to its record leaves nothing behind for
  // draw to play.
  if (stage.admit(sourceId, abilityId) === 2) return false;
  // The facing is kept from the start of the sweep, whereas draw looks up the position anew in
  // each frame: a paladin who turns midway doesn't drag the arc round with him. The floor of 0.5
  // keeps a tiny or negative radius from collapsing the shapes.
  Object.assign(sweeps.take(seconds, 0, stage.concernsPlayer(sourceId)), {
    sourceId,
    radius: Math.max(0.5, radius),
    facing: stage.host.facingOf(sourceId),
  });
  stage.director.noteArrival(sourceId, impactAt);
  stage.sound('release', abilityId, feet);
  return stage.gesture(sourceId, abilityId);
}

const createSweeps = () => new Slots(8, () => ({ sourceId: -1, radius: 1, facing: 0 }));
type Sweeps = ReturnType<typeof createSweeps>;

export function dawnfall(stage: ShowStage): Show {
  const { sparks, host, fx } = stage;
  const dawnfalls = createSweeps();

  // Call it straight after begin, for it fills middle but takes feet as begin left it.
  function emitDawnGather(casterId: Id): void {
    host.anchorOf(casterId, 0.66, middle);
    sparks.from(middle, 0.28).maybe('glowCore', HOLY_PRIMARY, 0.95, 0.2);
    // The negative outward speed draws the ring inwards: 1.1 yards a second for 0.2 seconds brings
    // it from 0.9 to 0.68 yards.
    for (let k = 0; k < 20; k++) {
      const angle = (FULL_TURN * k) / 20;
      sparks
        .around(feet, angle, 0.9)
        .outward(angle, -1.1)
        .always(k % 3 ? 'ring' : 'magicRune', holyEvery(k, 4), k % 4 ? 0.18 : 0.28, 0.2);
    }
    // These start 0.72 yards out and cover 4.2 * 0.18, about 0.76, so they die just as they meet
    // in the middle.
    for (let k = 0; k < 7; k++) {
      const angle = (FULL_TURN * k) / 7 + 0.18;
      sparks.around(middle, angle, 0.72).outward(angle, -4.2).maybe('trace', holyEvery(k, 2), 0.24, 0.18);
    }
  }

  function emitDawnCrescent(): void {
    // From -0.85 to 1.01 half turns, which is about 335 degrees and leaves a small gap. The sparks
    // and the ribbon both take their angles from here, so they stay on one path.
    const angleAt = (along: number) => Math.PI * (1.86 * along - 0.85);
    for (let k = 0; k < 30; k++) {
      const angle = angleAt(k / 29);
      sparks
        .around(middle, angle, 1.15)
        .outward(angle, 0.7, 0, 3.2)
        .lying(angle - QUARTER)
        .maybe('slash', holyEvery(k, 4), k % 4 ? 0.62 : 0.82, 0.28 - (0.08 * k) / 29);
    }
    // The points are written in place. Dividing by ARC_POINTS - 1 puts the last one exactly on the
    // end of the crescent.
    for (const [k, point] of fx.ribbons.spawnPath(HOLY_SECONDARY, 0.4, 0.36).entries()) {
      const angle = angleAt(k / (ARC_POINTS - 1));
      point.set(1.6 * Math.cos(angle), 0, 1.6 * Math.sin(angle)).add(middle);
    }
  }

  function emitDawnBlades(radius: number): void {
    // The speed that carries a blade from 0.85 yards to the rim within its life of 0.31 seconds: a
    // radius of 8 gives 7.15 / 0.31, about 23 yards a second. With a radius below 0.85 the
    // difference would turn negative and the blades would fly inwards, hence the floor.
    const speed = Math.max(0.2, radius - 0.85) / 0.31;
    for (let k = 0; k < BLADES; k++) {
      const angle = (FULL_TURN * k) / BLADES + 0.24 + jitter(0.08);
      // Heights repeat as -0.25, -0.07 and 0.11, so that neighbouring blades don't lie in one
      // plane.
      const [height, up] = [0.18 * (k % 3) - 0.25, between(0.15, 0.65)];
      sparks
        .around(middle, angle, 0.85, height)
        .outward(angle, speed, up, 1.3)
        .lying(angle - QUARTER)
        .always('slash', HOLY_PRIMARY, 1.3, 0.31, 0.6);
      // A paler echo behind the blade. It starts nearer and flies slower, so at a radius of 8 it
      // ends near 7.7 yards, just short of the rim.
      sparks
        .around(middle, angle, 0.77, height)
        .outward(angle, 0.88 * speed, 0.88 * up, 1.14)
        .lying(angle - QUARTER)
        .maybe('slash', HOLY_SECONDARY, 1.75, 0.34, 0.6);
    }
  }

  function emitDawnImpact(radius: number): void {
    sparks.from(feet, 0, 0.72).flying(0, 0.35, 0).always('flash', HOLY_PRIMARY, 2.4, 0.22);
    for (let k = 0; k < 52; k++) {
      const angle = (FULL_TURN * k) / 52;
      // As with the blades, the speed is the way to the rim over the life: from 0.25 yards to the
      // radius in 0.24 seconds. The floor of 2 takes over for radii under 0.73.
      sparks.around(feet, angle, 0.25, 0.15).outward(angle, Math.max(2, (radius - 0.25) / 0.24), 0.08);
      sparks.maybe('trace', holyEvery(k, 5), k % 5 ? 0.68 : 1, 0.24);
    }
    for (let k = 0; k < 10; k++) {
      const angle = (FULL_TURN * k) / 10;
      sparks.around(feet, angle, between(0.35, 1.35), 0.2).outward(angle, 0.5, between(2.2, 4));
      sparks.maybe(k % 2 ? 'sparkle' : 'trace', holyEvery(k, 3), between(0.2, 0.34), 0.34, 1.1);
    }
    fx.rings.spawn(feet, radius, 0.55, HOLY_SECONDARY, 2.2);
    host.lightPulse(feet, 'holy', 10, 0.4, 12);
    stage.sound('impact', 'dawnfall', feet);
  }

  function emitDawnAfterglow(radius: number): void {
    for (let k = 0; k < BLADES + 2; k++) {
      sparks.around(
        feet,
        (FULL_TURN * k) / (BLADES + 2) + jitter(0.2),
        between(0.7, Math.min(radius, 2.8)),
        between(0.1, 0.45),
      );
      sparks
        .flying(jitter(0.25), between(0.8, 1.7), jitter(0.25))
        .maybe('sparkle', holyEvery(k, 4), between(0.13, 0.24), 0.36, 0.7);
    }
    // Stays close about the paladin however wide the blow: a radius of 6 gives 2.28, and 8 would
    // give 3.04 but is held at 2.4.
    fx.rings.spawn(feet, Math.min(2.4, 0.38 * radius), 0.35, HOLY_SECONDARY, 1.5);
  }

  function emitDawnTargetImpact({ targetId, amount }: Blow): void {
    // Blows that miss are reported too, and those that did no damage leave no mark on the target.
    if (amount <= 0 || !host.anchorOf(targetId, 0.62, middle)) return;
    sparks.from(middle).flying(0, 0.3, 0).always('star', HOLY_PRIMARY, 1.3, 0.2);
    sparks.from(middle, 0, 0.35).flying(0, 1.4, 0).maybe('slash', HOLY_SECONDARY, 1, 0.24);
    sparks.from(middle, 0, 0.15).flying(0, 0.8, 0).maybe('magicRune', HOLY_PRIMARY, 0.58, 0.22);
  }

  return {
    cues: {
      dawnfall(cue) {
        // begin has to come first, since it fills feet for the gathering light.
        const begun = begin(stage, dawnfalls, cue, 'dawnfall', DAWN.impact, DAWN.end);
        if (begun) emitDawnGather(cue.sourceId);
        return begun;
      },
    },
    blows: { dawnfall: emitDawnTargetImpact },
    draw(dt) {
      for (const sweep of dawnfalls.all) {
        // lives is asked before the anchor, so a sweep goes on ageing while its paladin can't be
        // found. Both anchors are read afresh, and the bursts therefore follow him as he moves.
        if (!lives(sweep, dt) || !host.anchorOf(sweep.sourceId, 0.08, feet)) continue;
        host.anchorOf(sweep.sourceId, 0.62, middle);
        // These are separate tests and not a chain of else, so that a long frame which passes
        // several moments still plays them all, in order.
        if (passes(sweep, dt, DAWN.crescent)) emitDawnCrescent();
        if (passes(sweep, dt, DAWN.blades)) emitDawnBlades(sweep.radius);
        if (passes(sweep, dt, DAWN.impact)) emitDawnImpact(sweep.radius);
        if (passes(sweep, dt, DAWN.afterglow)) emitDawnAfterglow(sweep.radius);
      }
    },
    clear: () => dawnfalls.clear(),
  };
}

export function bastionSweep(stage: ShowStage): Show {
  const { sparks, host, fx } = stage;
  const bastionSweeps = createSweeps();
  // In radians to either side of straight ahead, read once when the show is made. Without one the
  // sweep covers the half circle before him.
  const halfAngle = areaOf('bastion_sweep')?.frontalHalfAngle ?? Math.PI / 2;
  // Reads feet at the time of the call, so it serves whichever sweep draw is busy with.
  const besideFeet = (x: number, z: number) => stage.host.groundAt(x, z, feet.y);

  /** Onto the land, which may rise or fall across the arc. */
  function along(angle: number, yards: number, height: number) {
    // The spot is worked out in middle, which is therefore lost with each call.
    return sparks.from(
      stage.onGround(middle, feet.x + yards * Math.cos(angle), feet.z + yards * Math.sin(angle), feet.y),
      0,
      height + 0.15,
    );
  }

  /** Light gathers on his shield. */
  function emitBastionAnticipation(casterId: Id): void {
    host.anchorOf(casterId, 0.58, middle);
    for (let k = 0; k < 5; k++) {
      const [x, y] = [Math.cos((FULL_TURN * k) / 5), Math.sin((FULL_TURN * k) / 5)];
      // Each spark flies against its own offset: 1.2 * 0.18 takes it about half of the 0.42 yards
      // back to the shield.
      sparks
        .from(middle, 0.42 * x, 0.42 * y)
        .flying(-1.2 * x, -1.2 * y, 0)
        .maybe(k % 2 ? 'sparkle' : 'trace', holyEvery(k, 2), 0.22, 0.18);
    }
  }

  function emitBastionTargetImpact({ targetId, amount }: Blow): void {
    if (amount <= 0 || !host.anchorOf(targetId, 0.58, middle)) return;
    sparks.from(middle).flying(0, 0.25, 0).maybe('flash', HOLY_PRIMARY, 1.34, 0.18);
    sparks.from(middle, 0, 0.06).flying(0, 0.15, 0).always('magicRune', HOLY_SECONDARY, 0.84, 0.2);
    for (let k = 0; k < 6; k++)
      sparks
        .from(middle)
        .outward((FULL_TURN * k) / 6, 2.2, 1 + 0.35 * (k % 3))
        .maybe('sparkle', holyEvery(k, 2), 0.2, 0.24, 2.2);
  }

  function emitBastionArc(radius: number, facing: number): void {
    // Facing 0 looks along z, while the angles here run from x towards z. With this turn
    // cos(ahead) equals sin(facing), and the arc opens where he looks.
    const ahead = Math.PI / 2 - facing;
    for (let k = 0; k < ARC_STEPS; k++) {
      // Runs from one edge of the arc to the other, both included: k = 0 gives the factor 1 and k
      // = 27 gives -1. With a half angle of 90 degrees the steps are about 6.7 degrees.
      const angle = ahead + halfAngle * (1 - (2 * k) / (ARC_STEPS - 1));
      along(angle, radius, 0.62)
        .outward(angle, 0, 0.15, -2.2)
        .lying(angle - QUARTER)
        .always('slash', HOLY_PRIMARY, k % 4 ? 1.08 : 1.34, 0.22);
      along(angle, 0.78 * radius, 0.54)
        .outward(angle, 0, 0, -1.35)
        .maybe('glowSoft', HOLY_SECONDARY, k % 3 ? 1.02 : 1.28, 0.29);
      along(angle, 0.42 * radius, 0.58)
        .outward(angle, 0, 0, -0.9)
        .maybe('glowSoft', holyEvery(k, 2), k % 3 ? 0.95 : 1.15, 0.24);
      along(angle, 0.92 * radius, 0)
        .outward(angle, 1.8, 0.08)
        .always('trace', holyEvery(k, 5), 0.28, 0.25);
      if (k % 4 === 0)
        along(angle, 0.62 * radius, 0.68)
          .outward(angle, 0.7)
          .maybe('magicRune', HOLY_PRIMARY, 0.68, 0.24);
    }
    along(ahead, 1.3, 0.72).flying(0, 0.2, 0).always('magicRune', HOLY_PRIMARY, 1.18, 0.22);
    // middle now holds the spot of the rune just placed, 1.3 yards ahead, so the light falls
    // before him and not on him. Keep this after that call.
    host.lightPulse(middle, 'holy', 8, 0.35, 10);
    stage.sound('impact', 'bastion_sweep', feet);
  }

  return {
    cues: {
      bastion_sweep(cue) {
        const begun = begin(stage, bastionSweeps, cue, 'bastion_sweep', BASTION.arc, BASTION.end);
        if (begun) emitBastionAnticipation(cue.sourceId);
        return begun;
      },
    },
    blows: { bastion_sweep: emitBastionTargetImpact },
    draw(dt) {
      for (const sweep of bastionSweeps.all) {
        // lives comes first so that the sweep ages during the wait; until the arc's moment nothing
        // is drawn from here.
        if (!lives(sweep, dt) || sweep.age < BASTION.arc || !host.anchorOf(sweep.sourceId, 0, feet)) continue;
        if (passes(sweep, dt, BASTION.arc)) emitBastionArc(sweep.radius, sweep.facing);
        sector.x = feet.x;
        sector.z = feet.z;
        sector.facing = sweep.facing;
        // The whole opening in degrees, where halfAngle is half of it in radians: a quarter turn
        // gives 180.
        sector.arc = (360 * halfAngle) / Math.PI;
        // Falls from 1 at the arc's moment to 0 at the end. At 0.52 seconds it is 0.2 / 0.4 = 0.5,
        // so the band reaches from 0.65 of the radius to the rim at an opacity of 0.4. It thins
        // towards the rim as it fades.
        const left = (sweep.life - sweep.age) / (sweep.life - BASTION.arc);
        drapeSector(
          fx.ground.brush('wave', HOLY_SECONDARY, 1.7, 0.8 * left),
          besideFeet,
          sector,
          sweep.radius * (0.85 - 0.4 * left),
          sweep.radius,
        );
      }
    },
    clear: () => bastionSweeps.clear(),
  };
}
