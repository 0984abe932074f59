// The light that follows two of the paladin's own clips: a sun on his shield, and a halo about his blade.
import { TorusGeometry, Vector3 } from 'three';
import type { Id } from '../../../../game/content/shared/constants';
import type { CharacterVisual } from '../../../characters/characterVisual';
import { BASTION_SWEEP_CLIP, TEMPLARS_VERDICT_CLIP } from '../../../characters/motion/paladinClips';
import { BALL, clearForm } from '../base/forms';
import { haze, light } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease } from '../base/timing';
import type { Show } from '../show';

/**
 * Not a closed ring: it spans about 256 degrees, and the gap lets its spin be seen.
 */
const ARC = clearForm(24, () => new TorusGeometry(0.3, 0.018, 5, 22, 1.42 * Math.PI));
const EDGE = haze(0xfff0b0, 1.4);
const TRAILS = [haze(0xffc23c, 1.3), haze(0xff8a1c, 1.3)];
const ORBITS = [light(0xffc23c, 1.3), light(0xff8a1c, 1.3)];
/** The faintest layers are made for a dark ground, and would be lost on a meadow. */
const DAYLIGHT_BOOST = 2;

/**
 * One record, filled anew by each call of its phase function and handed back. Take the values out
 * at once, as drawShield does; blade works the same way.
 */
const shield = { opacity: 0, trail: 0, rune: 0, scale: 1 };
const blade = { edge: 0, orbit: 0, trail: 0, impact: 0 };
/**
 * In drawShield this is the left hand, but in drawBlade it is a point on the blade.
 */
const hand = new Vector3();
/**
 * base is the frame of the whole light, and part is built again from base or from hand for each
 * piece.
 */
const [base, part] = places(2);

function setShield(opacity: number, trail: number, rune: number, scale: number): typeof shield {
  shield.opacity = opacity;
  shield.trail = trail;
  shield.rune = rune;
  shield.scale = scale;
  return shield;
}

function setBlade(edge: number, orbit: number, trail: number, impact: number): typeof blade {
  blade.edge = edge;
  blade.orbit = orbit;
  blade.trail = trail;
  blade.impact = impact;
  return blade;
}

/** By the seconds of the clip. */
function bastionSweepPhase(time: number): typeof shield {
  // u is the share of the span that has passed. At 0.08 seconds it is 0.5 squared, 0.25, which
  // gives an opacity of 0.13, a rune of about 0.11 and a scale of 0.79.
  let u = (time / 0.16) ** 2;
  if (time < 0.16) return setShield(0.52 * u, 0, 0.45 * u, 0.72 + 0.28 * u);
  u = ease((time - 0.16) / 0.16);
  if (time < 0.32) return setShield(0.52 + 0.42 * u, Math.sin((Math.PI * u) / 2), 0.45 + 0.55 * u, 1 + 0.08 * u);
  u = ease((time - 0.32) / 0.08);
  if (time < 0.4) return setShield(0.94 - 0.18 * u, 1 - 0.45 * u, 1 - 0.35 * u, 1.08 + 0.12 * u);
  u = ease((time - 0.4) / 0.32);
  // All fade to nothing at 0.72 seconds while the sun still widens, from 1.2 to 1.38.
  return setShield(0.5 * (1 - u), 0.35 * (1 - u), 0.42 * (1 - u), 1.2 + 0.18 * u);
}

function templarsVerdictPhase(time: number): typeof blade {
  let u = (time / 0.22) ** 2;
  if (time < 0.22) return setBlade(0.16 + 0.84 * u, u, 0, 0);
  u = ease((time - 0.22) / 0.18);
  // The sine makes the trail swell and die within the swing, as the orbits sink from their height.
  if (time < 0.4) return setBlade(1, 1 - u, Math.sin(Math.PI * u), 0);
  u = ease((time - 0.4) / 0.08);
  if (time < 0.48) return setBlade(1 - 0.12 * u, 0, 0.3, 1 - u);
  return setBlade(0.55 * (1 - ease((time - 0.48) / 0.32)), 0, 0, 0);
}

function drawShield({ air, host, clock }: ShowStage, id: Id, time: number): void {
  if (!host.handOf(id, 'left', hand)) return;
  const { opacity, trail, rune, scale } = bastionSweepPhase(time);
  // Turned before it is moved, so the 0.25 yards lead to where he looks and not along the world's
  // own axis.
  base
    .at(hand)
    .turnY(host.facingOf(id))
    .move(0, 0.05, 0.25)
    .scale(0.58 * 1.6 * scale * (1 + 0.018 * Math.sin(24 * clock)));
  // The second fan lies further back and aside, larger but fainter, and reads as the older one.
  for (let k = 0; k < 2; k++) {
    part
      .within(base)
      .move(0.14 + 0.14 * k, 0, -0.1 * (k + 1))
      .turnZ(0.12 + 0.1 * k)
      .scale(1.12 + 0.26 * k, 0.76 - 0.07 * k, 1);
    air.brush('fan', k ? 0xffb72e : 0xffdb68, 1.6, DAYLIGHT_BOOST * trail * (0.22 - 0.07 * k)).card(part);
  }
  // The rune goes in as a share of the opacity, so it has to be divided by it. At the clip's first
  // instant both are 0, and the test avoids 0 / 0.
  air.brush('sunShield', 0xffc33f, 1.7, opacity, 2.6 * clock, opacity > 0 ? (0.82 * rune) / opacity : 0).card(base);
}

/**
 * The turn comes before the move, so a lagging trail swings about the foot of the blade and not
 * about its own middle.
 */
const alongBlade = (lag: number, swell: number) =>
  part.within(base).turnZ(lag).move(0, 0.6, 0).scale(0.15, 0.56, 0.15).scale(swell);

function drawBlade({ solids, air, clock, camera }: ShowStage, { swungBlade }: CharacterVisual, time: number): void {
  if (!swungBlade) return;
  const { edge, orbit, trail, impact } = templarsVerdictPhase(time);
  const { node, tip } = swungBlade;
  // The clip may have moved the bones since the matrices were last worked out. This brings the
  // parents and the node up to date, or the light would trail the blade.
  node.updateWorldMatrix(true, false);
  // Scaled by the blade's length, so that 0.6 below means six tenths of the way up, whatever the
  // weapon.
  base.on(node.matrixWorld).scale(tip.y);
  solids.put(BALL, alongBlade(0, 1.065), EDGE, DAYLIGHT_BOOST * edge * (0.3 + 0.035 * Math.sin(18 * clock)));
  for (let k = 0; k < 2; k++)
    solids.put(
      BALL,
      alongBlade(0.13 + 0.12 * k, 1.04 + 0.025 * k),
      TRAILS[k],
      DAYLIGHT_BOOST * trail * (0.18 - 0.07 * k),
    );
  // From here on hand is that point in the world, and the orbits built on it take neither the tilt
  // nor the length of the blade.
  base.point(hand, 0, 0.6, 0);
  for (let k = 0; k < 3; k++) {
    // The middle arc spins against the other two, and each is faster than the one before: 2.8,
    // 3.95 and 5.1 radians a second.
    part.at(hand).turn(1.05 * k, 0.7 * k + 1.4 * clock, 2.1 * k + (k % 2 ? -1 : 1) * (2.8 + 1.15 * k) * clock);
    part.scale(1.4 * (0.72 + 0.45 * orbit + 0.04 * Math.sin(8 * clock + k)));
    solids.put(ARC, part, ORBITS[k % 2], DAYLIGHT_BOOST * orbit * (0.44 - 0.07 * k));
  }
  // The flash grows as it fades: its scale goes from 0.175 at full impact to 0.775 at none.
  if (impact > 0.001)
    air.brush('band', 0xff8a1c, 1.8, 0.82 * impact, 0.48).card(
      part
        .at(hand)
        .face(camera)
        .scale(0.25 * (3.1 - 2.4 * impact)),
      0.5,
    );
}

export function swings(stage: ShowStage): Show {
  return {
    draw() {
      // Nothing is remembered between frames. The light is worked out from the clip now playing
      // and its own time, so it ends with the clip if that is cut short.
      for (const { id, templateId } of stage.units) {
        const view = templateId === 'paladin' ? stage.scene.views.get(id) : undefined;
        const visual = view?.onScreen ? view.visual : null;
        const action = visual?.animator.oneShot === 'attack' ? visual.animator.current : null;
        if (!visual || !action) continue;
        const { name } = action.getClip();
        if (name === BASTION_SWEEP_CLIP) drawShield(stage, id, action.time);
        else if (name === TEMPLARS_VERDICT_CLIP) drawBlade(stage, visual, action.time);
      }
    },
  };
}
