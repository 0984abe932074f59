// A disc of sunlight that flies from one enemy to the next, and strikes each when the world says so.
import { CylinderGeometry, TorusGeometry, Vector3 } from 'three';
import type { Id } from '../../../../game/content/shared/constants';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import { PROJECTILE_SPEED } from '../../../../game/sim/combat/projectiles';
import { TAPERS, vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { joined, opaqueForm, shaded } from '../base/forms';
import { matter } from '../base/paints';
import { Place } from '../base/place';
import type { ShowStage } from '../base/showStage';
import type { Cue, Show } from '../show';
import { HOLY_PRIMARY, HOLY_SECONDARY, holyEvery } from './holyColours';

/**
 * One name for the cue, the blow, the sound and the gesture, so they cannot drift apart.
 */
const ABILITY = 'sunward_disc';
// Seconds.
const FORMING = 0.06;
/** It waits at its mark for the blow, but not for one that never comes. */
const PATIENCE = 0.35;

const DISC = opaqueForm(12, () =>
  joined(
    shaded(new CylinderGeometry(0.12, 0.5, 0.1, 16), 0xffe9a0),
    shaded(new TorusGeometry(0.5, 0.06, 6, 20).rotateX(Math.PI / 2), 0xffb428),
  ),
);
const SUNLIT = matter(0xffffff, 0xffe0a0, 0.8, 1);
/**
 * Shared by launch, draw and the impact; the impact overwrites target and feet, so no caller may
 * count on them afterwards.
 */
const [target, feet, head] = vectors(3);
const wake = vectors(2);
const place = new Place();

export function sunwardDisc(stage: ShowStage): Show {
  const { sparks, host } = stage;
  // Each slot owns its origin vector for good; launch copies into it instead of putting a new one
  // there.
  const sunwardDiscs = new Slots(12, () => ({
    sourceId: -1,
    targetId: -1,
    hopIndex: 0,
    totalHits: 3,
    travelTime: 1,
    origin: new Vector3(),
  }));

  function emitSunwardFormation(at: Vector3): void {
    sparks.from(at).maybe('magicRune', HOLY_PRIMARY, 1.15, 0.16);
    sparks.maybe('ring', HOLY_SECONDARY, 1.5, 0.18);
    for (let k = 0; k < 6; k++) {
      const [x, y] = [Math.cos((FULL_TURN * k) / 6), Math.sin((FULL_TURN * k) / 6)];
      sparks
        .from(at, 0.48 * x, 0.48 * y)
        .flying(1.8 * x, 1.8 * y, 0)
        .maybe('trace', holyEvery(k, 2), 0.22, 0.12);
    }
  }

  function emitSunwardImpact(targetId: Id, hopIndex: number, totalHits: number): void {
    if (!host.anchorOf(targetId, 0.58, target) || !host.anchorOf(targetId, 0.08, feet)) return;
    // Hops count from 0, so with three hits the one numbered 2 is the last. It is 1.35 times as
    // large and throws ten rays instead of four.
    const final = hopIndex >= totalHits - 1;
    const size = final ? 1.35 : 1;
    sparks
      .from(target)
      .flying(0, 0.3, 0)
      .always('flash', HOLY_PRIMARY, 1.45 * size, 0.18);
    sparks
      .from(target, 0, 1.55 * size)
      .flying(0, -5.4, 0)
      .maybe('trace', HOLY_PRIMARY, size, 0.22);
    sparks
      .from(target, 0, 0.04)
      .flying(0, 0.2, 0)
      .always('magicRune', HOLY_SECONDARY, 0.92 * size, 0.2);
    stage.fx.rings.spawn(feet, 1.25 * size, 0.35, HOLY_SECONDARY, 1.9);
    for (let k = 0, count = final ? 10 : 4; k < count; k++) {
      // Each hop turns the fan by another 0.19, and the remainders by 3 and 4 vary the speeds, so
      // that neither the strikes nor the rays look alike.
      sparks
        .from(target)
        .outward((FULL_TURN * k) / count + 0.19 * hopIndex, (final ? 3.8 : 2.2) + 0.35 * (k % 3), 1.2 + 0.45 * (k % 4));
      if (final) sparks.maybe('sparkBurst', holyEvery(k, 3), 0.28 + 0.05 * (k % 2), 0.34, 4.5);
      else sparks.always('sparkle', holyEvery(k, 3), 0.18 + 0.05 * (k % 2), 0.24, 2.5);
    }
    host.lightPulse(target, 'holy', 5 * size, 0.25);
    stage.sound('impact', ABILITY, target);
  }

  /** True when a disc was on its way there. */
  function land(sourceId: Id, targetId: Id, hopIndex: number): boolean {
    // The hop has to match too, since one caster may have several discs on the way to the same
    // target.
    const disc = sunwardDiscs.all.find(
      (it) => it.active && it.sourceId === sourceId && it.targetId === targetId && it.hopIndex === hopIndex,
    );
    // Ends the flight at the blow, and also keeps a second report of the same strike from finding
    // the disc again.
    if (disc) disc.active = false;
    return disc !== undefined;
  }

  function launch({ sourceId, targetId, level: hopIndex = 0, count: totalHits = 3 }: Cue): boolean {
    // Fills head and target, which the distance and the origin below rely on; without both ends
    // there is no flight.
    if (!host.anchorOf(sourceId, 0.58, head) || !host.anchorOf(targetId, 0.56, target)) return false;
    // Admission is asked for the throw alone; later hops belong to a throw already under way.
    if (hopIndex === 0 && stage.admit(sourceId, ABILITY, targetId) === 2) return false;
    // The first disc spends FORMING in the hand, so that time is taken off its flight and it still
    // arrives on time. The floor of 0.05 also keeps draw from dividing by zero.
    const travelTime = Math.max(0.05, head.distanceTo(target) / PROJECTILE_SPEED - (hopIndex === 0 ? FORMING : 0));
    const disc = sunwardDiscs.take(
      travelTime + PATIENCE,
      hopIndex === 0 ? FORMING : 0,
      stage.concernsPlayer(sourceId, targetId),
    );
    // The start is copied because head is scratch and changes with the next disc drawn.
    Object.assign(disc, { sourceId, targetId, hopIndex, totalHits, travelTime }).origin.copy(head);
    // A hop from enemy to enemy has no rune, no release sound and no gesture of the caster.
    if (hopIndex > 0) return true;
    emitSunwardFormation(head);
    stage.sound('release', ABILITY, head);
    return stage.gesture(sourceId, ABILITY);
  }

  return {
    cues: {
      [ABILITY](cue) {
        const { fx, sourceId, targetId, level = 0, count = 3 } = cue;
        if (fx === 'paladinSunwardDisc') return launch(cue);
        if (fx !== 'paladinSunwardDiscImpact') return false;
        // The answer is ignored here: the cue itself reports a strike, so the impact is shown even
        // when no disc was found.
        land(sourceId, targetId, level);
        emitSunwardImpact(targetId, level, count);
        return true;
      },
    },
    // The first strike has no cue of its own.
    blows: {
      // Draws only when the disc of hop 0 was still on its way, so the blows of later hops, which
      // have their own cue, are not shown twice. Hop 0 of 3 is not the last, hence the smaller
      // burst.
      [ABILITY]: ({ sourceId, targetId }) => void (land(sourceId, targetId, 0) && emitSunwardImpact(targetId, 0, 3)),
    },
    draw(dt) {
      const { air, camera, clock } = stage;
      for (const disc of sunwardDiscs.all) {
        // The target is looked up each frame, so the disc bends after one who moves; while there
        // is no anchor it is simply not drawn.
        if (!lives(disc, dt) || !host.anchorOf(disc.targetId, 0.56, target)) continue;
        // Held at 1 after arrival, which leaves the disc spinning at its target until land ends it
        // or PATIENCE runs out.
        const progress = Math.min(1, disc.age / disc.travelTime);
        head.lerpVectors(disc.origin, target, progress);
        stage.solids.put(
          DISC,
          place
            .at(head)
            .turnZ(0.45)
            .turnX(0.35)
            .turnY(20 * clock),
          SUNLIT,
        );
        // Uses the disc's place once more, so it must follow the disc itself; the turn to the
        // camera keeps the cross in full view.
        air.brush('sunCross', HOLY_SECONDARY, 1.7, 0.85).card(
          place
            .face(camera)
            .turnZ(-9 * clock)
            .scale(0.96),
          -0.3,
        );
        stage.sprite('glowCore', head, HOLY_PRIMARY, 1.18, 0.6);
        // The wake begins where the disc was 0.14 seconds ago: on a flight of 0.7 seconds, a fifth
        // of the way back. The floor of 0 keeps it from starting behind the origin.
        wake[0].lerpVectors(disc.origin, target, Math.max(0, progress - 0.14 / disc.travelTime));
        wake[1].copy(head);
        air.brush('thread', HOLY_SECONDARY, 1.7, 0.7, 0.6).strip(wake, 2, 0.5, TAPERS.comet);
        for (let left = stage.fx.emitter.emitCount(33, dt); left > 0; left--)
          sparks.from(head).always('glowSoft', HOLY_PRIMARY, 0.46, 0.11);
      }
    },
    clear: () => sunwardDiscs.clear(),
  };
}
