// A mage who travels as a ball of fire: his body is put away, and the tail grows with his speed.
import { IcosahedronGeometry, Vector3 } from 'three';
import { clamp01, FULL_TURN } from '../../../../game/content/shared/numbers';
import type { Spray } from '../../vfxEmitter';
import { PALETTES } from '../../visuals/palettes';
import { CRYSTAL_BALL, faceted, GEM, opaqueForm, PLUME } from '../base/forms';
import { bubble, haze, light, matter } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import type { Show } from '../show';

const HEIGHT = 1.05; // yards
const FULL_SPEED = 9.8; // yards a second
const EMBERS = 10;
/** Yards. From further off only the ball is seen. */
const TAIL_RANGE = 45;

const CORE = opaqueForm(24, () => faceted(new IcosahedronGeometry(0.46, 1)));
const MOLTEN = matter(0xffc53d, 0xff4a08, 2.4);
const SHELL = bubble(0xe02808, 1.3, 3);
const FLAME = haze(0xff6a12, 1.6);
const EMBER = light(0xffd769, 1.4);
const LICKS: Spray = {
  count: 45,
  sprites: ['firePuff', 'flame'],
  radius: [0.3, 0.55],
  height: [-0.3, 0.5],
  up: [0.4, 1.4],
  size: [0.35, 0.7],
  life: [0.25, 0.5],
};

const feet = new Vector3();
/**
 * Scratch frames, set anew for each mage. The ball must be placed before tail and part are laid
 * within it.
 */
const [ball, tail, part] = places(3);

export function fireballTravelVisual(stage: ShowStage): Show {
  const { solids, host } = stage;
  return {
    auras: {
      form_fireball({ id }) {
        const view = stage.scene.views.get(id);
        // Gives up before hideBody, so a mage who can't be placed doesn't lose his body with no
        // ball to show for it.
        if (!view || !host.anchorOf(id, 0, feet)) return false;
        const { clock } = stage;
        stage.hideBody(id);
        ball.at(feet).turnY(host.facingOf(id)).move(0, HEIGHT, 0);
        solids.put(CORE, part.within(ball).turnX(3 * clock), MOLTEN);
        // The shell turns at its own rate and rocks by 0.16 radians to either side, apart from the
        // tumbling core.
        part
          .within(ball)
          .turnY(1.35 * clock)
          .turnZ(0.16 * Math.sin(2.1 * clock));
        solids.put(CRYSTAL_BALL, part.scale(0.64 * (1 + 0.055 * Math.sin(7.5 * clock))), SHELL, 0.2);
        if (view.distance > TAIL_RANGE) return true;

        // From here on feet holds the middle of the ball, not the ground under the mage. When the
        // stage is still, the stream gets no time.
        stage.fx.emitter.stream(LICKS, ball.point(feet), PALETTES.fire, stage.still ? 0 : stage.dt);
        // 4.9 yards a second gives 0.5, and whatever is faster than 9.8 counts as 1. The tail is
        // then stretched along z from 0.72 at rest to 2.27 at full speed.
        const speed = clamp01(view.motion.speed / FULL_SPEED);
        tail.within(ball).scale(1, 1, 0.72 + 1.55 * speed);
        // Flame 0 is the wide one in the middle; the other four stand 0.3 off the axis. The
        // quarter turn about x lays the upright plume along negative z, which is backward, so that
        // the tail's stretch lengthens it.
        for (let k = 0; k < 5; k++) {
          const angle = (FULL_TURN * k) / 5;
          const off = k ? 0.3 : 0;
          part
            .within(tail)
            .move(off * Math.cos(angle), off * Math.sin(angle), 0)
            .turnX(-Math.PI / 2);
          const width = k ? 0.36 : 0.56;
          solids.put(
            PLUME,
            part.scale(width, (k ? 1.3 + 0.08 * k : 1.9) + 0.15 * Math.sin(13 * clock + 2 * k), width),
            FLAME,
            0.45,
          );
        }
        for (let k = 0; k < EMBERS; k++) {
          // Three rates and a step of 2.399 radians from one ember to the next keep them from
          // circling in a bunch.
          const phase = clock * (1.65 + 0.18 * (k % 3)) + 2.399 * k;
          part.within(ball).orbit(phase, 0.68 + 0.11 * (k % 4), 0.62 * Math.sin(1.37 * phase));
          solids.put(
            GEM,
            part.move(0, 0, -speed * (0.2 + 0.1 * (k % 5))).scale(0.07 * (0.72 + 0.22 * Math.sin(2.3 * phase))),
            EMBER,
          );
        }
        return true;
      },
    },
  };
}
