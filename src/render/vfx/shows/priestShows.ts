// Small tokens over whoever bears one of the priest's lasting works, and his drain.
import { BoxGeometry, ConeGeometry, OctahedronGeometry, TorusGeometry, Vector3 } from 'three';
import { clamp } from '../../../game/content/shared/numbers';
import { findAura } from '../../../game/sim/auras/find';
import type { Entity } from '../../../game/sim/world/entity';
import { type Form, faceted, GEM, joined, opaqueForm } from './base/forms';
import { matter, type Paint } from './base/paints';
import { Place } from './base/place';
import type { ShowStage } from './base/showStage';
import { DrainBeams } from './drainBeams';
import type { Show, Troupe } from './show';

/** Yards over the crown of the head: above the name, which the player doesn't see over himself. There they'd hang before his target. */
const LIFT = { markers: 1.4, gloom: 0.85 };
const OWN_LIFT = { markers: 0.7, gloom: 0.32 };
const PIPS = 5;
const MOST = 48;

const glyph = (scale = 1) => faceted(new OctahedronGeometry(0.13 * scale).scale(1, 1.4, 1));
/**
 * With four segments round the ring the torus becomes a square frame, which is then laid flat.
 */
const emblem = () => faceted(new TorusGeometry(0.2, 0.03, 4, 4)).rotateX(Math.PI / 2);
const halo = () => new TorusGeometry(0.19, 0.022, 5, 16).rotateX(Math.PI / 2);
/**
 * side is -1 or 1 and flips both the lean and the offset, so the two wings mirror each other.
 */
const pinion = (side: number) =>
  faceted(new ConeGeometry(0.07, 0.36, 4))
    .rotateZ(-0.72 * side)
    .translate(0.2 * side, -0.02, 0);
/**
 * A cone points upwards by itself; half a turn hangs its tip down.
 */
const hanging = () => faceted(new ConeGeometry(0.1, 0.26, 4)).rotateX(Math.PI);

const DOCTRINE = opaqueForm(MOST, () => joined(glyph(), halo().translate(0, 0.08, 0)));
const VIGIL = opaqueForm(MOST, () => joined(glyph(1.12), pinion(-1), pinion(1)));
const DIRGE = opaqueForm(MOST, () => joined(emblem().rotateY(Math.PI / 4), hanging().translate(0, -0.14, 0)));
const EFFIGY = opaqueForm(MOST, () =>
  joined(
    hanging()
      .scale(0.72 * 1.5, 1.45, 0.72 * 1.5)
      .translate(0, -0.1, 0),
    new BoxGeometry(0.38, 0.05, 0.05).translate(0, 0.03, 0),
    glyph(0.82)
      .rotateY(Math.PI / 4)
      .translate(0, 0.21, 0),
  ),
);
const GOLD = matter(0xffd86a, 0xffb428, 0.7, 1);
const PEARL = matter(0xeaf6ff, 0x8fd0ff, 0.7, 1);
const VIOLET = matter(0x9a4dff, 0x7420e8, 0.9, 1);
const ROSE = matter(0xff5ad0, 0xd0209a, 0.8, 1);
const SPENT = matter(0x2a1a3c, 0x1a0c2c, 0.5);

const point = new Vector3();
/**
 * over hands out this one object, so a token must be put before the next call of over.
 */
const place = new Place();

function priestMarkers({ solids, host, camera, sim }: ShowStage): Show {
  /** Left and right are the viewer's, so that two tokens never hide each other. */
  function over({ id }: Entity, row: keyof typeof LIFT): Place {
    const lift = (id === sim.playerId ? OWN_LIFT : LIFT)[row];
    host.anchorOf(id, 1, point);
    // Turns about the upright axis alone, so tokens face the camera but don't tip when it looks
    // down. A camera due east along x gives a quarter turn.
    const facing = Math.atan2(camera.position.x - point.x, camera.position.z - point.z);
    return place.at(point).turnY(facing).move(0, lift, 0);
  }
  // Makes the handler for one aura. Its true tells the caller that the aura is drawn, so the
  // ability's record stays out of it.
  const token = (form: Form, paint: Paint, x: number, y: number) => (bearer: Entity) => {
    solids.put(form, over(bearer, 'markers').move(x, y, 0), paint);
    return true;
  };
  const dirge = token(DIRGE, VIOLET, 0, -0.2);

  return {
    auras: {
      priest_doctrine: token(DOCTRINE, GOLD, -0.32, 0),
      seraphic_vigil: token(VIGIL, PEARL, 0.32, 0),
      priest_effigy: token(EFFIGY, ROSE, 0, 0),
      // The effigy hangs in the same middle column, so beside it the dirge is left out, yet true
      // is still answered lest the record draw something there. Any kind but 'dot' is left to the
      // record.
      shadow_word_pain: (bearer, { kind }) =>
        kind === 'dot' && (findAura(bearer, 'priest_effigy') ? true : dirge(bearer)),
      gloomtithe(bearer, { stacks = 1 }) {
        // At 3 stacks the first three pips are violet and the last two dark; at 5 all are lit and
        // the row grows by 1.3. At 0 nothing is drawn, though the aura still counts as handled.
        const lit = clamp(stacks, 0, PIPS);
        for (let k = 0; k < PIPS && lit > 0; k++) {
          over(bearer, 'gloom')
            .move(0.14 * (k - 2), 0, 0)
            .scale(lit === PIPS ? 1.3 : 1);
          // place is what over has just returned, already moved to this pip. The next round starts
          // again from the head, so neither offsets nor scales add up.
          solids.put(GEM, place.scale(0.055, 0.09, 0.055), k < lit ? VIOLET : SPENT);
        }
        return true;
      },
    },
  };
}

const priestShows: Troupe = (stage) => [
  priestMarkers(stage),
  new DrainBeams(stage, 'mind_flay', { color: 0x5a3cff, accent: 0xc9a8ff, mote: 'magicWisp' }),
];
export default priestShows;
