// Where a paladin has claimed the ground: the dome of the Aegis, and a consecration.
import { BoxGeometry, OctahedronGeometry, SphereGeometry } from 'three';
import { abilityDefs } from '../../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../../game/content/abilities/effect';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import type { Entity } from '../../../../game/sim/world/entity';
import { vectors } from '../../draw/shapeBatch';
import type { Spray } from '../../vfxEmitter';
import { PALETTES } from '../../visuals/palettes';
import { BALL, clearForm, faceted, joined, opaqueForm, shaded } from '../base/forms';
import { drawGroundFire } from '../base/groundFire';
import { bubble, light, matter } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { Onsets } from '../base/timing';
import type { Show } from '../show';

const AEGIS = 'aegis_first_dawn';
/**
 * Read from the ability's own effect, so the drawn dome follows the radius given there; 10 stands
 * in when no such effect is found.
 */
const DOME_RADIUS = findEffect(abilityDefs[AEGIS].effects, 'paladinAegis')?.radius ?? 10;
const SUN_HEIGHT = 5.8; // yards
const RUNES = 12;
/** That burn on consecrated ground. */
const FIRES = 18;

/** It reaches below its middle, so that it meets the land downhill too. */
const DOME = clearForm(6, () => new SphereGeometry(1, 56, 24, 0, FULL_TURN, 0, 0.68 * Math.PI));
/**
 * The blade runs from 0.3 below the origin to 1.4 above it, so placing the form at ground height
 * sinks the tip into the earth.
 */
const PLANTED_SWORD = opaqueForm(6, () =>
  joined(
    shaded(faceted(new OctahedronGeometry(1).scale(0.13, 0.85, 0.05)).translate(0, 0.55, 0), 0xfff4bd),
    shaded(new BoxGeometry(0.6, 0.09, 0.1).translate(0, 1.15, 0), 0xffcc58),
    shaded(new BoxGeometry(0.07, 0.42, 0.07).translate(0, 1.38, 0), 0xffcc58),
    shaded(faceted(new OctahedronGeometry(0.1)).translate(0, 1.64, 0), 0xfff4bd),
  ),
);
const VEIL = bubble(0xffdf7a, 1.1, 5);
const SUN = light(0xfff0b0, 1.3);
const BRIGHT_STEEL = matter(0xffffff, 0xffd070, 0.55, 1);
const BLESSING: Spray = {
  count: 30,
  sprites: ['cross', 'sparkle'],
  radius: [1, 9],
  height: [0.3, 1],
  up: [1, 2.5],
  size: [0.25, 0.45],
  life: 1,
};
const EMBERS: Spray = {
  count: 3,
  sprites: ['sparkle', 'flame'],
  radius: [0.1, 0.95],
  height: 0.2,
  up: [0.6, 1.6],
  size: [0.12, 0.24],
  life: [0.6, 1.1],
};

/**
 * Scratch shared by both shows here. Each call fills them before it reads them, and nothing may be
 * kept in them from one call to the next.
 */
const [feet, point] = vectors(2);
const [base, part] = places(2);

export function paladinAegisVisual(stage: ShowStage): Show {
  const { solids, air, ground, host, camera } = stage;

  function drawDome({ id }: Entity): boolean {
    if (!host.anchorOf(id, 0, feet)) return false;
    const { clock, still } = stage;
    // When the stage is still, the fixed phase stops the runes, the sun's cross and the sword from
    // turning, as all three take their angle from it.
    const phase = still ? 0.35 : 0.48 * clock;
    base.at(feet);
    const breath = 1 + 0.025 * Math.sin(3.4 * clock);
    solids.put(
      DOME,
      part.at(feet).scale(DOME_RADIUS * breath),
      VEIL,
      0.7 * (still ? 0.13 : 0.11 + 0.025 * Math.sin(2.2 * clock)),
    );
    ground.brush('edge', 0xffd86a, 1.7, 0.9, 1, 0.014).drape(feet, DOME_RADIUS);
    solids.put(
      BALL,
      part
        .at(feet)
        .move(0, SUN_HEIGHT, 0)
        .scale(0.5 + 0.04 * Math.sin(5 * clock)),
      SUN,
      0.92,
    );
    // This card goes on from where the sun has left part, so it must stay between the sun and the
    // sword, which sets part afresh.
    air.brush('glow', 0xffb428, 1.6, 0.6).card(part.face(camera).scale(2));
    air.brush('sunCross', 0xffdf72, 1.7, 0.95).card(
      part
        .face(camera)
        .turnZ(-1.7 * phase)
        .scale(1.5),
    );
    // The turn to the paladin's facing comes before the move, so the 0.85 is measured along that
    // facing; the later turn spins the sword about itself.
    solids.put(
      PLANTED_SWORD,
      part
        .at(feet)
        .turnY(host.facingOf(id))
        .move(0, 0, 0.85)
        .turnY(0.3 * phase),
      BRIGHT_STEEL,
    );
    // Odd runes sit high and even ones low, so the number of runes must be even for the two
    // heights to alternate all the way round.
    for (let k = 0; k < RUNES; k++) {
      const angle = phase + (FULL_TURN * k) / RUNES;
      const height = k % 2 ? 5.25 : 3.2;
      // By Pythagoras this is the distance from the axis at which the unswollen dome has that
      // height: with a radius of 10, 9.47 at height 3.2 and 8.51 at 5.25. A radius below 5.25
      // would give NaN.
      part
        .within(base)
        .orbit(angle, Math.sqrt(DOME_RADIUS ** 2 - height ** 2), height)
        .face(camera);
      air.brush('sunCross', k % 2 ? 0xffffff : 0xffe58a, 1.5, 0.8).card(part.turnZ(0.4 * phase - angle).scale(0.65));
    }
    stage.fx.bodyGlow(id, 0xffc84a, 1);
    return true;
  }

  return {
    casts: { [AEGIS]: drawDome },
    cues: {
      [AEGIS]({ sourceId }) {
        // An answer of 2, or a source without an anchor, skips the burst, yet the cue still counts
        // as handled.
        if (stage.admit(sourceId, AEGIS) === 2 || !host.anchorOf(sourceId, 0, feet)) return true;
        stage.fx.rings.spawn(feet, DOME_RADIUS, 0.9, 0xffc23c, 1.3);
        stage.fx.emitter.spray(BLESSING, feet, PALETTES.holy);
        // The light is raised on a copy, because feet is still needed unchanged for the sound.
        host.lightPulse(point.copy(feet).setY(feet.y + 3), 'holy', 10, 0.9, 14);
        stage.sound('pulse', AEGIS, feet);
        return true;
      },
    },
  };
}

export function consecration(stage: ShowStage): Show {
  const onsets = new Onsets();
  return {
    // The world lists it, so its pulses have nothing to tell.
    groundCues: { consecration: ({ fx }) => fx === 'tick' },
    draw(dt) {
      for (const area of stage.listed.consecrations) {
        const age = onsets.ageOf(area.id, area, stage.fx.time);
        // The smallest of the three wins: a rise over the first 0.2 seconds, full strength, then a
        // fall that begins 0.36 seconds before the end and comes down to 0.1 there.
        const alpha = Math.min(1, age / 0.2, (area.duration - age) / 0.4 + 0.1);
        // The pulse leaps to 1 at each whole second of age and drops off steeply: half a second
        // later it is 0.125.
        const pulse = stage.still ? 0 : (1 - (age % 1)) ** 3;
        stage.ground
          .brush('hallowed', 0xffb428, 1.7, alpha, pulse, area.radius)
          .drape(area, area.radius, 0.1 * stage.clock);
        stage.onGround(point, area.x, area.z);
        drawGroundFire(stage, point, area.radius, FIRES, 0xffc23c, 0.75 + 0.5 * pulse, alpha);
        // The time step is multiplied by the radius so that a wider area gets more embers, while
        // the spray's own radii are fractions of the last argument.
        stage.fx.emitter.stream(EMBERS, point, PALETTES.holy, dt * area.radius, area.radius);
      }
    },
  };
}
