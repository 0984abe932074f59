// What a paladin wears or lays on another for as long as an aura lasts: crown, wings, chain and the sigil of the verdict.
import { ConeGeometry, CylinderGeometry, OctahedronGeometry, SphereGeometry, TorusGeometry } from 'three';
import { abilityDefs } from '../../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../../game/content/abilities/effect';
import { clamp, FULL_TURN } from '../../../../game/content/shared/numbers';
import { vectors } from '../../draw/shapeBatch';
import { faceted, joined, opaqueForm, shaded } from '../base/forms';
import { matter } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease, Onsets } from '../base/timing';
import type { Show } from '../show';

const PERSON_HEIGHT = 1.8; // yards
const HOVER = 0.4; // yards
/**
 * Even, so that tall and short prongs alternate without a break round the ring.
 */
const PRONGS = 8;
/**
 * Ninety links cover 89 gaps, or about 32 yards; on a longer chain they are spread further apart
 * instead. LINK has room for four such chains.
 */
const LINKS = { spacing: 0.36, fewest: 3, most: 90 };
const VERDICT_CHARGES = findEffect(abilityDefs.sun_gods_verdict.effects, 'sunGodVerdict')?.charges ?? 3;

const CROWN = opaqueForm(16, () => {
  const rim = (y: number) => new TorusGeometry(0.3, 0.022, 5, 20).rotateX(Math.PI / 2).translate(0, y, 0);
  const prongs = Array.from({ length: PRONGS }, (_, k) => {
    const angle = (FULL_TURN * k) / PRONGS;
    const height = k % 2 ? 0.29 : 0.36;
    const [x, z] = [0.3 * Math.cos(angle), 0.3 * Math.sin(angle)];
    // Prong first, jewel second: the code below takes the pairs apart by that order. Adding half
    // the height sets every cone's foot at 0.08, whatever its length.
    return [
      faceted(new ConeGeometry(0.07, height, 4).rotateY(Math.PI / 4 - angle)).translate(x, 0.08 + height / 2, z),
      shaded(faceted(new OctahedronGeometry(0.045)).translate(x, 0.09 + height, z), 0xffffff),
    ];
  });
  const gold = [
    new CylinderGeometry(0.3, 0.3, 0.14, 20, 1, true),
    rim(-0.07),
    rim(0.07),
    ...prongs.map(([prong]) => prong),
  ];
  // The gold is coloured here, while the jewels already carry their white and must not be passed
  // through the same shading.
  return joined(...gold.map((piece) => shaded(piece, 0xffc23c)), ...prongs.map(([, jewel]) => jewel));
});

/** Draws the upper half of a ball out to a tip. */
function pointed(ball: SphereGeometry): SphereGeometry {
  // Changes the given geometry itself. On a ball of radius 0.5 the top rises to 0.75, and a point
  // at height 0.25 moves to 0.375 with 0.65 of its width. Above a radius of 0.71 the width would
  // turn negative near the top.
  const { position } = ball.attributes;
  for (let k = 0; k < position.count; k++) {
    const up = Math.max(0, position.getY(k));
    position.setXY(k, position.getX(k) * (1 - 1.4 * up), position.getY(k) + 0.5 * up);
  }
  return ball;
}

/** The right one: two rows of three feathers, shorter toward the tip. */
const WING = opaqueForm(32, () =>
  joined(
    ...Array.from({ length: 6 }, (_, k) => {
      // Feather 4, for example, is row 1, column 1: its length is scaled by 0.6 and its middle
      // lies at (0.49, -0.1, -0.04), lower and further back than the first row.
      const [row, column] = [Math.floor(k / 3), k % 3];
      const feather = pointed(new SphereGeometry(0.5, 10, 6))
        .scale(0.2, 0.68 - 0.08 * column, 0.09)
        .rotateZ(-0.28 - 0.12 * column - 0.08 * row)
        .translate(0.26 + 0.23 * column, 0.14 - 0.19 * row - 0.05 * column, -0.04 * row);
      return shaded(feather, row ? 0xffb428 : 0xffe08a);
    }),
  ),
);
/** Its length lies along y. */
const LINK = opaqueForm(4 * LINKS.most, () => new TorusGeometry(0.16, 0.045, 6, 12).scale(1, 1.45, 1));
const SUNLIT = matter(0xffffff, 0xffd080, 0.6, 1);
const CHAIN = matter(0xffc23c, 0xff9a18, 0.6, 1);

/**
 * Scratch for all the shows here; each aura fills what it needs on every call.
 */
const [from, to, span] = vectors(3);
const [base, part] = places(2);

export function paladinAscensionVisual({ solids, ground, host, scene }: ShowStage): Show {
  return {
    auras: {
      divine_ascension({ id }) {
        const view = scene.views.get(id);
        if (!view || !host.anchorOf(id, 1, to)) return false;
        // Crown and sigil grow with the body, within limits: one of 2.7 yards would give 1.5 and
        // is held at 1.4.
        const size = clamp(host.heightOf(id) / PERSON_HEIGHT, 0.72, 1.4);
        // Lifts the body itself through its footwork, and leaves alone those who ride or are off
        // the screen.
        if (view.onScreen && !view.mount) view.footwork.hover = HOVER * size;
        ground.brush('sunCross', 0xffc23c, 1.7, 0.85).underfoot(view.group.position, 1.65 * size);
        solids.put(
          CROWN,
          part
            .at(to)
            .move(0, 0.2 * size, 0)
            .turnY(host.facingOf(id))
            .scale(0.94 * size),
          SUNLIT,
        );
        return true;
      },
    },
  };
}

export function paladinAvengingWrathVisual(stage: ShowStage): Show {
  const { solids, host } = stage;
  const onsets = new Onsets();
  return {
    auras: {
      avenging_wrath({ id }, aura) {
        if (!host.anchorOf(id, 0.62, from)) return false;
        // Goes from folded to open in the first 0.3 seconds of the aura, and serves below as
        // angle, opacity and strength of the glow.
        const spread = ease(onsets.ageOf(id, aura, stage.fx.time) / 0.3);
        const beat = Math.sin(2.6 * stage.clock);
        // The model may be turned within its view, so that turn is added to the facing; otherwise
        // the wings would come away from the back.
        const facing = host.facingOf(id) + (stage.scene.views.get(id)?.visual?.root.rotation.y ?? 0);
        base
          .at(from)
          .turnY(facing)
          .scale((1.5 * host.heightOf(id)) / PERSON_HEIGHT);
        // Runs for -1 and 1 alone. Scaling x by the side mirrors the one right wing into a left
        // one, and must come before the move and turns so that they are mirrored too.
        for (let side = -1; side <= 1; side += 2) {
          part
            .within(base)
            .scale(side, 1, 1)
            .move(0.03, 0, -0.16)
            .turnY(0.3 + 0.2 * beat + 1.1 * (1 - spread));
          // Each call goes on from the place the last one left in part, so the glow on the next
          // line sits on the wing only because it follows it.
          solids.put(WING, part.turnZ(0.1 * beat - 0.3).move(-0.08, 0.2, 0), SUNLIT, spread);
          stage.air.brush('glow', 0xffb428, 1.6, 0.3 * spread).card(part.move(0.45, 0, -0.05).scale(0.6, 0.5, 1));
        }
        return true;
      },
      // Answers for this aura without drawing anything.
      avenging_wrath_heal: () => true,
    },
  };
}

export function paladinOathChainVisual({ solids, host }: ShowStage): Show {
  return {
    auras: {
      oath_chain_pull({ id }, { sourceId }) {
        // The aura sits on the one being pulled, and the chain starts at its source; with either
        // end missing nothing is drawn.
        if (!host.anchorOf(sourceId, 0.56, from) || !host.anchorOf(id, 0.56, to)) return false;
        const yards = span.subVectors(to, from).length();
        // Ten yards give 29 links and a sag of 0.4. The minimum of three also keeps the division
        // by links - 1 below from meeting zero.
        const links = clamp(Math.ceil(yards / LINKS.spacing) + 1, LINKS.fewest, LINKS.most);
        const sag = Math.min(1.2, 0.04 * yards);
        base.at(from).aim(span);
        for (let k = 0; k < links; k++) {
          const along = k / (links - 1);
          // The far end in to is overwritten here, which is possible because span already holds
          // the whole way from end to end.
          to.copy(from).addScaledVector(span, along).y -= sag * Math.sin(Math.PI * along);
          // Takes the chain's direction from base but replaces the position, so each link hangs on
          // the sagging curve while still pointing along the straight line.
          part.within(base).matrix.setPosition(to);
          // Every second link is given a quarter turn about its length, so that neighbours
          // interlock.
          solids.put(LINK, part.turnY(k % 2 ? Math.PI / 2 : 0), CHAIN);
        }
        return true;
      },
    },
  };
}

export function paladinSunVerdictVisual(stage: ShowStage): Show {
  return {
    auras: {
      sun_gods_verdict({ id }, { value: charges }) {
        if (!stage.host.anchorOf(id, 1, to)) return false;
        const { clock } = stage;
        // True from one charge short of the full number: with 3 needed, from the second on. The
        // sigil then turns faster, beats faster and shines at full strength.
        const imminent = charges >= VERDICT_CHARGES - 1;
        const pulse = 1 + 0.07 * Math.sin(clock * (imminent ? 7.5 : 3));
        part
          .at(to)
          .move(0, 1.8, 0)
          .face(stage.camera)
          .turnZ(clock * (imminent ? 1.15 : 0.38));
        stage.air.brush('verdict', 0xffb428, 1.7, imminent ? 1 : 0.88, charges).card(part.scale(0.7 * pulse));
        return true;
      },
    },
  };
}
