// Stopped time: an hourglass before whoever is caught in it, or waiting on the ground; and the clock of a rewinding.
import { ConeGeometry, CylinderGeometry, LatheGeometry, TorusGeometry, Vector2, Vector3 } from 'three';
import { clamp01, FULL_TURN } from '../../../../game/content/shared/numbers';
import { lives, Slots } from '../../pools/slots';
import { clearForm, joined, opaqueForm } from '../base/forms';
import { glass, matter } from '../base/paints';
import { type Place, places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease, Onsets } from '../base/timing';
import type { Show } from '../show';

const MOST = 24;
const SIZE = 1.3;
const SHRINK_SECONDS = 0.5;
/** Yards over the land from which on one stands on a deck or a roof. */
const OFF_THE_LAND = 0.6;
const CLOCK_SECONDS = 1.3;

/**
 * The posts run from 0.08 to 0.74 and so end inside the two plates. Each is moved out before it is
 * turned, which sets the three a third of a turn apart.
 */
export const FRAME = opaqueForm(MOST, () =>
  joined(
    ...[0.06, 0.76].map((y) => new CylinderGeometry(0.33, 0.33, 0.07, 16).translate(0, y, 0)),
    ...[0, 1, 2].map((k) =>
      new CylinderGeometry(0.025, 0.025, 0.66, 6).translate(0.28, 0.41, 0).rotateY((FULL_TURN * k) / 3),
    ),
  ),
);
const BULBS = clearForm(MOST, () => {
  // Thirteen points from foot to top, with fromWaist going from -1 to 1. At the waist, k = 6, the
  // radius is 0.03; at either end it is about 0.22.
  const outline = Array.from({ length: 13 }, (_, k) => {
    const fromWaist = k / 6 - 1;
    return new Vector2(0.03 + 0.2 * Math.sin(1.9 * Math.abs(fromWaist)), 0.41 + 0.32 * fromWaist);
  });
  return new LatheGeometry(outline, 14);
});
/**
 * The upper cone is turned tip down, and the thread from 0.26 to 0.46 reaches into both heaps. The
 * ring round the foot belongs to this form, so it takes the colour of the mode.
 */
const SAND = opaqueForm(MOST, () =>
  joined(
    new ConeGeometry(0.16, 0.2, 10).rotateZ(Math.PI).translate(0, 0.53, 0),
    new CylinderGeometry(0.012, 0.012, 0.2, 4).translate(0, 0.36, 0),
    new ConeGeometry(0.19, 0.18, 10).translate(0, 0.19, 0),
    new TorusGeometry(0.42, 0.025, 5, 24).rotateX(Math.PI / 2).translate(0, 0.035, 0),
  ),
);
const GOLD = matter(0xd8a83e, 0x6b3f08, 0.6, 1);
const GLASS = glass(0x9befff, 0x1757a0, 0.38);

/** Radians a second: of the glass, and of the clock's face. */
const MODES = {
  protective: { colour: 0x8ff7ff, sand: matter(0x8ff7ff, 0x20b5ff, 1.2), turn: 0.55, spin: -2.2 },
  hostile: { colour: 0xff7d9b, sand: matter(0xff7d9b, 0xb3206b, 1.2), turn: -0.8, spin: 3.4 },
};
type Mode = (typeof MODES)['hostile'];

const point = new Vector3();
const [place] = places(1);

/**
 * Changes the place it is given, so the caller must set it anew before using it again. The sand
 * comes last because its pulsing scale stays on the place and would otherwise swell frame and
 * glass too.
 */
function drawHourglass({ solids, clock }: ShowStage, at: Place, { sand, turn }: Mode): void {
  at.turnY(turn * clock);
  solids.put(FRAME, at, GOLD);
  solids.put(BULBS, at, GLASS, 0.2);
  solids.put(SAND, at.scale(1 + 0.045 * Math.sin(5 * clock)), sand);
}

export function temporalHourglassVisual(stage: ShowStage): Show {
  const { host, camera, air, ground } = stage;
  const onsets = new Onsets();
  return {
    // It is cast at a place, so nothing bursts on the mage himself.
    cues: {
      temporal_hourglass({ sourceId }) {
        if (host.anchorOf(sourceId, 0.6, point)) stage.sound('release', 'temporal_hourglass', point);
        return stage.gesture(sourceId, 'temporal_hourglass');
      },
    },
    auras: {
      temporal_hourglass({ id }, { kind }) {
        if (!host.anchorOf(id, 0, point)) return false;
        // One aura name serves both sides: the kind stasis gets the protective colours, and
        // whatever else comes gets the hostile ones.
        const mode = kind === 'stasis' ? MODES.protective : MODES.hostile;
        const height = host.heightOf(id);
        place
          .at(point)
          .move(0, height + 0.65, 0)
          .face(camera)
          .turnZ(mode.spin * stage.clock);
        air.brush('clock', mode.colour, 1.6, 1, 0, 0.25).card(place.scale(0.5));
        ground.brush('edge', mode.colour, 1.5, 0.7, 1, 0.03).underfoot(point, 1.4);
        // Between his feet it would be lost in his body.
        const aside = host.facingOf(id) + Math.PI / 2;
        // Copied out first, because onGround writes the spot beside him into the same point. His
        // own height is needed again below.
        const { x, y, z } = point;
        stage.onGround(point, x + 0.9 * Math.sin(aside), z + 0.9 * Math.cos(aside), y);
        // On a deck at height 3 over land at 1 the glass stands at 3, beside his feet. On a bump
        // of 0.3 it keeps to the land.
        if (y - point.y > OFF_THE_LAND) point.y = y;
        drawHourglass(stage, place.at(point).scale(SIZE), mode);
        return true;
      },
    },
    draw() {
      for (const waiting of stage.listed.hourglasses) {
        // Full size until half a second is left, then down to 0: with 0.25 seconds to go it is
        // 0.5. The clamp holds it at 0 if the entry is still listed after its time.
        const size = clamp01((waiting.duration - onsets.ageOf(waiting.id, waiting, stage.fx.time)) / SHRINK_SECONDS);
        ground.brush('edge', MODES.protective.colour, 1.5, 0.7 * size, 1, 0.025).drape(waiting, waiting.radius);
        drawHourglass(
          stage,
          place
            .at(stage.onGround(point, waiting.x, waiting.z))
            .move(0, 0.04, 0)
            .scale(SIZE * size),
          MODES.protective,
        );
      }
    },
  };
}

/** A great dial over the mage and one under him, whose hands run backward. */
export function temporalClock(stage: ShowStage): Show {
  const clocks = new Slots(4, () => ({ id: -1 }));
  return {
    cues: {
      temporalClock({ sourceId }) {
        // At tier 2 no slot is taken, yet the cue still counts as handled.
        if (stage.admit(sourceId, 'temporalClock') < 2) clocks.take(CLOCK_SECONDS).id = sourceId;
        return true;
      },
    },
    draw(dt) {
      for (const clock of clocks.all) {
        // lives stands first, so a clock whose mage can't be found for a while still runs out on
        // time.
        if (!lives(clock, dt) || !stage.host.anchorOf(clock.id, 1, point)) continue;
        const share = clock.age / clock.life;
        // Comes in over the first eighth of its life and goes out over the last third: at share
        // 0.9 it is 0.3.
        const alpha = Math.min(1, 8 * share, 3 * (1 - share));
        // Runs from 0 to -3 radians, the minus being what turns it backward. The other hand gets a
        // twelfth of it, as on a real dial. A still stage leaves both at rest.
        const back = stage.still ? 0 : -3 * ease(share);
        place
          .at(point)
          .move(0, 1.3, 0)
          .face(stage.camera)
          .scale(stage.still ? 1.4 : 0.9 + 0.5 * ease(4 * share));
        stage.air.brush('clock', 0x8ff7ff, 1.6, alpha, back, 0.25 + back / 12).card(place);
        stage.ground.brush('clock', 0xffc85a, 1.6, 0.6 * alpha, back, 0.25 + back / 12).drape(point, 4);
      }
    },
    clear: () => clocks.clear(),
  };
}
