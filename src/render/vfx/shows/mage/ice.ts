// Ice that grows out of the ground: about the feet of the rooted, all around a mage, and in a ring.
import { BufferGeometry, ConeGeometry, CylinderGeometry, Vector3 } from 'three';
import { clamp, FULL_TURN } from '../../../../game/content/shared/numbers';
import type { Spray } from '../../vfxEmitter';
import { PALETTES } from '../../visuals/palettes';
import { clearForm, faceted, joined } from '../base/forms';
import { glass } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease, hash, Onsets } from '../base/timing';
import type { Show } from '../show';

/**
 * The ice about a body is modelled for this height; the visuals below divide a creature's height
 * by it to get their scale.
 */
const PERSON_HEIGHT = 1.8; // yards
const REVEAL_SECONDS = { root: 0.18, block: 0.25, ring: 0.35 };
/**
 * Even, so that outer and inner spikes still alternate where the ring closes: 22 of each.
 */
const RING_SPIKES = 44;

/** Where it stands, how it is turned about x, y and z, and its size. */
type Shard = [x: number, y: number, z: number, pitch: number, yaw: number, roll: number, size: number];

/**
 * Seven low shards round the feet. The rolls are positive on the left and negative on the right,
 * so that they lean outward.
 */
const ROOT_SHARDS: Shard[] = [
  [-0.58, 0.29, 0.12, 0.08, 0.22, 0.34, 0.92],
  [0.57, 0.29, 0.08, -0.04, -0.18, -0.36, 0.84],
  [-0.37, 0.27, -0.38, -0.3, 0.1, 0.2, 0.72],
  [0.4, 0.29, -0.36, -0.28, -0.14, -0.2, 0.81],
  [-0.27, 0.26, 0.39, 0.28, 0.15, 0.16, 0.66],
  [0.28, 0.28, 0.4, 0.3, -0.12, -0.12, 0.76],
  [0.02, 0.3, -0.43, -0.33, 0.2, 0.02, 0.64],
];
const BLOCK_SHARDS: Shard[] = [
  [-0.66, 0.42, 0.2, 0.08, 0, 0.58, 1.15],
  [0.66, 0.4, 0.15, -0.05, 0, -0.56, 1],
  [-0.39, 0.4, -0.52, -0.5, 0, 0.28, 0.86],
  [0.43, 0.43, -0.5, -0.46, 0, -0.34, 1.12],
  [-0.2, 0.36, 0.57, 0.5, 0, 0.08, 0.78],
  [0.32, 0.38, 0.54, 0.48, 0, -0.15, 0.92],
  [-0.69, 0.78, -0.02, 0, 0, 1.06, 0.72],
  [0.7, 0.88, -0.08, 0, 0, -1.03, 0.66],
];
/** Height, and half-widths along x and z. */
const HULL_RINGS = [
  [0.08, 0.7, 0.54],
  [1.68, 0.76, 0.59],
  [2.18, 0.6, 0.48],
];
/**
 * One factor for each of the eight corners, which keeps the hull from looking like a smooth
 * barrel.
 */
const HULL_BULGES = [1, 0.94, 1.05, 0.97, 1.03, 0.93, 1.06, 0.96];

/**
 * A stem from -0.5 to 0.1 and a tip from there to 0.65, with the same radius and five sides where
 * they meet. Both are open, so no inner wall shows through the clear ice.
 */
const shard = () =>
  faceted(
    joined(
      new CylinderGeometry(0.19, 0.12, 0.6, 5, 1, true).translate(0, -0.2, 0),
      new ConeGeometry(0.19, 0.55, 5, 1, true).translate(0, 0.375, 0),
    ),
  );
/** It goes down into the ground, so that it still stands on a slope. */
const slab = (radius: number) =>
  faceted(new CylinderGeometry(0.85 * radius, 1.1 * radius, 0.5, 9).translate(0, -0.15, 0));
/**
 * The order matters: size and turns come while the shard is still at the origin, and the move
 * comes last. Moved first, it would swing away from its place in the table.
 */
const shards = (rows: Shard[]) =>
  rows.map(([x, y, z, pitch, yaw, roll, size]) =>
    shard().scale(size, size, size).rotateZ(roll).rotateY(yaw).rotateX(pitch).translate(x, y, z),
  );

/**
 * Builds the hull as eight columns over three rings, each column with two four-cornered faces,
 * closed by a triangle to a point above and one below. Every three points make one triangle,
 * without an index.
 */
function iceBlockHullGeometry(): BufferGeometry {
  const corner = (ring: number, step: number): Vector3 => {
    // Step 8 comes back to corner 0, which joins the last column to the first. The result depends
    // on ring and step alone, so neighbouring faces get the very same corner and leave no gap.
    const k = step % 8;
    const [height, halfX, halfZ] = HULL_RINGS[ring];
    // Each ring starts two further along the bulges, so that they don't line up into straight
    // ridges.
    const [angle, bulge] = [(FULL_TURN * (k + 0.5)) / 8, HULL_BULGES[(k + 2 * ring) % 8]];
    const lift = ring === 2 ? 0.025 * (k % 3) - 0.02 : 0;
    return new Vector3(Math.cos(angle) * halfX * bulge, height + lift, Math.sin(angle) * halfZ * bulge);
  };
  const triangles: Vector3[] = [];
  for (let k = 0; k < 8; k++) {
    for (let ring = 0; ring < 2; ring++) {
      const [a, b, c, d] = [corner(ring, k), corner(ring, k + 1), corner(ring + 1, k + 1), corner(ring + 1, k)];
      // Splits the face along one diagonal or the other by turns, like a chequerboard, for a
      // rougher cut. Both splits go round in the same direction; a change to one must keep that.
      triangles.push(...((k + ring) % 2 ? [a, b, c, a, c, d] : [a, b, d, b, c, d]));
    }
    triangles.push(corner(2, k), corner(2, k + 1), new Vector3(0.02, 2.32, -0.015));
    triangles.push(corner(0, k + 1), corner(0, k), new Vector3(0, 0.04, 0));
  }
  return faceted(new BufferGeometry().setFromPoints(triangles));
}

/**
 * The ring of frost and the frozen orb both draw with this form, and the orb's spikes rely on its
 * tip pointing along y.
 */
export const SHARD = clearForm(384, shard);
const ROOT_BASE = clearForm(48, () => slab(0.7).scale(1, 1, 0.72).translate(0, 0.105, 0));
const ROOT_CROWN = clearForm(48, () => joined(...shards(ROOT_SHARDS)));
export const BLOCK_HULL = clearForm(16, iceBlockHullGeometry);
const BLOCK_FOOT = clearForm(16, () =>
  joined(slab(0.9).scale(1, 1, 0.82).translate(0, 0.08, 0), ...shards(BLOCK_SHARDS)),
);

const BASE_ICE = glass(0x73c9ff, 0x155c9a, 0.9);
export const SHARD_ICE = glass(0x6fc0ff, 0x1a5cb5, 0.9);
const HULL_ICE = glass(0x5fb8ff, 0x155692, 1.2);

const SPLINTERS: Spray = {
  count: 18,
  sprites: ['shard', 'snowflake'],
  radius: [0.7, 1],
  height: [0.1, 0.8],
  out: [1.5, 3.5],
  up: [1, 3.5],
  gravity: 8,
  size: [0.25, 0.5],
  life: [0.4, 0.7],
};

const feet = new Vector3();
const [place] = places(1);

export function frostNovaRootVisual(stage: ShowStage): Show {
  const { solids, host } = stage;
  const onsets = new Onsets();
  return {
    auras: {
      root({ id }, aura) {
        // Roots of other schools come through the same aura name and are turned away here, as is a
        // body that can't be placed.
        if (aura.school !== 'frost' || !host.anchorOf(id, 0, feet)) return false;
        const grown = ease(onsets.ageOf(id, aura, stage.fx.time) / REVEAL_SECONDS.root);
        // A beast is low and long: the ice must still show beside it.
        const size = clamp(host.heightOf(id) / PERSON_HEIGHT, 1, 1.35);
        const girth = size * (0.88 + 0.12 * grown);
        // The ice shoots up more than it spreads: the girth starts at 88 percent, the height at 4.
        // The floor of 0.04 keeps the height from being 0, a scale that can't be inverted. Along
        // the facing it is a fifth longer.
        place
          .at(feet)
          .turnY(host.facingOf(id))
          .scale(girth, size * Math.max(0.04, grown), 1.2 * girth);
        solids.put(ROOT_BASE, place, BASE_ICE, 0.4);
        solids.put(ROOT_CROWN, place, SHARD_ICE, 0.62);
        return true;
      },
    },
  };
}

export function iceBlockVisual(stage: ShowStage): Show {
  const { solids, host } = stage;
  const onsets = new Onsets();
  return {
    // The record would blow a bubble round the block, which hides it while it grows.
    cues: {
      ice_block({ sourceId }) {
        // Answers true even when nothing is shown, so that the burst is left out and not replaced.
        if (stage.admit(sourceId, 'ice_block') === 2 || !host.anchorOf(sourceId, 0, feet)) return true;
        stage.fx.rings.spawn(feet, 2.2, 0.45, PALETTES.frost.color, 1.6);
        stage.fx.emitter.spray(SPLINTERS, feet, PALETTES.frost);
        host.lightPulse(feet, 'frost', 6, 0.5);
        stage.sound('impact', 'ice_block', feet);
        return true;
      },
    },
    auras: {
      ice_block({ id }, aura) {
        if (!host.anchorOf(id, 0, feet)) return false;
        const grown = ease(onsets.ageOf(id, aura, stage.fx.time) / REVEAL_SECONDS.block);
        // Unlike the root's, this size has no upper bound, since the block must hold the whole
        // body: 5.4 yards give 3. Small creatures stop at 0.85.
        const size = Math.max(0.85, host.heightOf(id) / PERSON_HEIGHT);
        const girth = 1.1 * size * (0.82 + 0.18 * grown);
        place
          .at(feet)
          .turnY(host.facingOf(id))
          .scale(girth, size * Math.max(0.04, grown), girth);
        solids.put(BLOCK_HULL, place, HULL_ICE, 0.3);
        solids.put(BLOCK_FOOT, place, SHARD_ICE, 0.6);
        return true;
      },
    },
  };
}

export function ringOfFrost(stage: ShowStage): Show {
  const onsets = new Onsets();
  return {
    draw() {
      for (const ring of stage.listed.frostRings) {
        const { x, z, radius, innerRadius, duration } = ring;
        // The rings are read from the stage's list in each frame; what is kept here between frames
        // is when each was first seen.
        const age = onsets.ageOf(ring.id, ring, stage.fx.time);
        const level = stage.host.groundAt(x, z);
        // Shrinks over the last 0.4 seconds: with 0.2 left it is 0.5. It stops at 0.1 for as long
        // as the ring stays listed.
        const left = clamp((duration - age) / 0.4, 0.1, 1);
        stage.ground
          .brush('rime', 0x6fc4ff, 1.5, 0.8 * left * Math.min(1, 5 * age), innerRadius / radius)
          .drape(ring, radius);
        // Spike 22 starts growing at once and spike 0 last, when age / 0.35 passes 0.5, which is
        // after 0.175 seconds. ease is given values below 0 and above 1 here, so it must hold at
        // its ends.
        for (let k = 0; k < RING_SPIKES; k++) {
          const angle = (FULL_TURN * k) / RING_SPIKES;
          const outer = k % 2 === 0;
          // The hash takes nothing but k, so a spike keeps its place from frame to frame.
          const out = outer ? radius - 0.35 : innerRadius + 0.3 + 0.5 * hash(k);
          // It closes from one side round to the other.
          const size =
            (0.75 + 0.7 * hash(k + 0.5)) * left * ease(age / REVEAL_SECONDS.ring - Math.abs(k / RING_SPIKES - 0.5));
          stage.onGround(feet, x + out * Math.cos(angle), z + out * Math.sin(angle), level);
          // The first turn points the spike's x axis away from the centre, so that the tilt after
          // it leans outer spikes outward and inner ones inward. The last move is scaled too and
          // leaves 0.15 of the shard's length unit below the ground.
          place
            .at(feet)
            .turnY(-angle)
            .turnZ(outer ? -0.35 : 0.25)
            .turnY(k)
            .scale(size)
            .move(0, 0.35, 0);
          // Spikes whose turn has not come have no size above 0 and are put with no opacity.
          stage.solids.put(SHARD, place, SHARD_ICE, size > 0 ? 0.65 : 0);
        }
      }
    },
  };
}
