// The grounds of the far lands: what tells one from the next before anything stands on it.

import { hasCustomTopology } from '../../activeWorld';
import { castleAt } from '../../castles/castles';
import { dawnholdCastle, isInsideDawnholdWalls, isInsideDawnholdWard } from '../../castles/dawnhold';
import { FOUNTAIN, hedgeDistance, nearHedgeMaze } from '../../mazes/hedgeMaze';
import { smoothstep } from '../../shared/numbers';
import { length } from '../cellIndex';
import { FROST_PASS_Z } from '../forms/farLandforms';
import { lavaDistance } from '../forms/volcanoes';
import { aboveWater, type BiomeGround, flatter, patches } from './groundLayers';
import type { GroundShape } from './groundPaint';

/** A share that comes in patches of about so many yards, wherever their noise is above `from`. */
const patched = (yards: number, salt: number, from: number) => (at: GroundShape) =>
  smoothstep(from, from + 0.1, patches(at, yards, salt)) * flatter(0.6, at);
/**
 * Where flatter gives 1 this is 0.92, so even level ground doesn't get a full share of it.
 */
const gentle = (at: GroundShape) => 0.92 * flatter(0.85, at);
/**
 * Not the exact rest of gentle, which uses another limit and a factor: the two needn't add up to
 * 1.
 */
const steep = (at: GroundShape) => 1 - flatter(0.8, at);
/**
 * Full up to 0.6 of `upTo`, gone at `upTo`, with noise shifting both. For shore(4) and noise of
 * 0.5 that is 2.4 and 4 yards above the water; noise of 0.75 adds 1 to the height, so the band
 * ends at 3 yards already. All shores share one salt, so their edges waver alike.
 */
const shore = (upTo: number) => (at: GroundShape) =>
  (1 - smoothstep(0.6 * upTo, upTo, aboveWater(at) + upTo * (patches(at, 12, 631) - 0.5))) * flatter(0.9, at);

/** Where the wood gives way to the dunes, and they to the black rock. */
export const EMBER_BELTS = { dunes: 1985, rock: 2185 };
/** How far north a place of the ember land counts as: in any world but the built-in one all of it is scorched. */
export const emberNorth = (z: number) => (hasCustomTopology() ? EMBER_BELTS.rock + 45 : z);
/**
 * Goes from 0 to 1 over 28 yards around `z`, and the noise moves that edge by up to 30 yards
 * either way. This is why emberNorth adds 45 in a custom world: even the lowest noise leaves 45 -
 * 30 = 15, past the 14 at which the share is full, so no gaps open in the rock.
 */
const beyond = (z: number, at: GroundShape) =>
  smoothstep(-14, 14, emberNorth(at.z) - z + 60 * (patches(at, 34, 641) - 0.5));

/** Between a castle's curtain walls. */
function courtyard({ x, z }: GroundShape): number {
  // Away from any castle the empty object leaves `layout` undefined, and the share comes out as 0.
  const { layout } = castleAt(x, z) ?? {};
  // The bounds themselves count as outside, and the edge is hard: no blend between 0 and 1.
  return layout && x > layout.wx0 && x < layout.wx1 && z > layout.wz0 && z < layout.wz1 ? 1 : 0;
}

/**
 * Full within half a yard of the lava, half at 2.25 yards, gone at 4. A custom world gets 0 before
 * the lava is even asked for.
 */
const besideLava = ({ x, z }: GroundShape): number =>
  hasCustomTopology() ? 0 : 1 - smoothstep(0.5, 4, lavaDistance(x, z));

/**
 * Castle first, then maze. The castle's answer is final, even when it is 0, and comes before the
 * check for a custom world, which bars only the walks of the maze.
 */
function gardenWalks(at: GroundShape): number {
  const { x, z } = at;
  if (castleAt(x, z) === dawnholdCastle) return isInsideDawnholdWalls(x, z) || isInsideDawnholdWard(x, z, -1) ? 1 : 0;
  if (!nearHedgeMaze(x, z, 0) || hasCustomTopology()) return 0;
  const fromFountain = length(x - FOUNTAIN.x, z - FOUNTAIN.z);
  // A round place about the fountain, full to 8 yards and gone at 10, and walks that keep 5 yards
  // or more from the hedges and fade in between 16 and 19 yards from the fountain. From 10 to 16
  // yards both are 0, which leaves an unpaved ring. At 17.5 yards from the fountain and 5.8 from a
  // hedge the share is 0.5 * 0.5 = 0.25.
  return Math.max(
    1 - smoothstep(8, 10, fromFountain),
    smoothstep(5, 6.6, hedgeDistance(x, z)) * smoothstep(16, 19, fromFountain),
  );
}

/** Snow thaws where the two passes lead out. */
const frozen = ({ x, z }: GroundShape) =>
  1 - (1 - smoothstep(30, 60, Math.abs(z - FROST_PASS_Z))) * smoothstep(130, 185, Math.abs(x));

/**
 * Built once here, because patched returns a function and the layer below would otherwise make a
 * new one at every call. The beds start at noise of 0.5 and are full at 0.6.
 */
const cinderBeds = patched(14, 639, 0.5);
const drifts = patched(18, 643, 0.55);
/**
 * At noise of 0.5 full up to 0.84 yards above the water, gone at 1.4. The glacier takes the larger
 * of this and its steep share, so the two never add up beyond 1.
 */
const icyShore = shore(1.4);
/**
 * One light and one dark band together, so each is 4 yards wide: x from 0 to 4 gives 0, from 4 to
 * 8 gives 1. West of zero the bands go on evenly, since floor and `& 1` turn x = -1 into 1, where
 * a remainder would give -1.
 */
const STRIPE = 8; // yards, there and back

/**
 * A ground may come twice in one land, as the beach has pale sand both in patches and along the
 * shore. In the frost each layer is multiplied by frozen, so all of them vanish together at the
 * passes. `satisfies` checks the values but takes any string as a key, so a land's name must be
 * spelt like its BiomeId to be found.
 */
export const farGrounds = {
  beach: {
    road: 'shellPath',
    layers: [
      { ground: 'duneGrass', share: gentle },
      { ground: 'paleSand', share: patched(13, 633, 0.54) },
      { ground: 'chalk', share: steep },
      { ground: 'paleSand', share: shore(4) },
    ],
  },
  dusk: {
    road: 'roseGravel',
    layers: [
      { ground: 'tealMoss', share: gentle },
      { ground: 'violetMoss', share: patched(16, 635, 0.58) },
      { ground: 'amethystRock', share: steep },
      { ground: 'lilacSand', share: shore(1.8) },
    ],
  },
  ember: {
    road: 'redDust',
    layers: [
      { ground: 'lush', share: gentle },
      { ground: 'needles', share: patched(12, 637, 0.56) },
      { ground: 'dune', share: (at) => beyond(EMBER_BELTS.dunes, at) },
      { ground: 'redDust', share: (at) => beyond(EMBER_BELTS.dunes, at) * smoothstep(0, 0.12, at.curvature) },
      { ground: 'basalt', share: (at) => Math.max(beyond(EMBER_BELTS.rock, at), 0.8 * steep(at)) },
      { ground: 'cinders', share: (at) => beyond(EMBER_BELTS.rock, at) * cinderBeds(at) },
      { ground: 'glowingCrust', share: besideLava },
      { ground: 'oldPaving', share: courtyard },
    ],
  },
  desert: {
    road: 'redDust',
    layers: [
      { ground: 'dune', share: (at) => 0.96 * flatter(0.95, at) },
      { ground: 'paleSand', share: patched(19, 657, 0.56) },
      { ground: 'redDust', share: (at) => smoothstep(0.02, 0.14, at.curvature) },
      { ground: 'chalk', share: steep },
      { ground: 'duneGrass', share: shore(2.2) },
    ],
  },
  volcano: {
    road: 'redDust',
    layers: [
      { ground: 'cinders', share: (at) => 0.96 * flatter(0.95, at) },
      { ground: 'ash', share: patched(15, 659, 0.52) },
      { ground: 'glowingCrust', share: (at) => smoothstep(0.7, 0.76, patches(at, 12, 661)) * flatter(0.7, at) },
      { ground: 'basalt', share: steep },
    ],
  },
  cave: {
    road: 'boneDust',
    layers: [
      { ground: 'greyMoss', share: gentle },
      { ground: 'scree', share: patched(13, 663, 0.5) },
      { ground: 'oldPaving', share: patched(21, 665, 0.62) },
      { ground: 'wetRock', share: steep },
      { ground: 'blackMud', share: shore(1.2) },
    ],
  },
  frost: {
    road: 'packedSnow',
    layers: [
      { ground: 'snow', share: frozen },
      { ground: 'blueSnow', share: (at) => frozen(at) * drifts(at) },
      { ground: 'glacier', share: (at) => frozen(at) * Math.max(1 - flatter(0.62, at), icyShore(at)) },
    ],
  },
  amber: {
    layers: [
      { ground: 'goldGrass', share: gentle },
      { ground: 'redLeaves', share: patched(11, 645, 0.52) },
    ],
  },
  fen: {
    layers: [
      { ground: 'fenGrass', share: gentle },
      { ground: 'lush', share: patched(10, 647, 0.56) },
      { ground: 'duckweed', share: shore(1.2) },
    ],
  },
  night: {
    road: 'moonPath',
    layers: [
      { ground: 'indigoGrass', share: gentle },
      { ground: 'violetMoss', share: patched(15, 649, 0.56) },
      { ground: 'amethystRock', share: steep },
      { ground: 'lilacSand', share: shore(1.6) },
    ],
  },
  haunt: {
    road: 'boneDust',
    layers: [
      { ground: 'greyMoss', share: gentle },
      { ground: 'rottenLeaves', share: patched(9, 651, 0.47) },
      { ground: 'wetRock', share: steep },
      { ground: 'blackMud', share: shore(1.2) },
    ],
  },
  jungle: {
    road: 'shellPath',
    layers: [
      { ground: 'jungleGrass', share: gentle },
      { ground: 'leafLitter', share: patched(9, 653, 0.58) },
      { ground: 'whiteSand', share: shore(5.5) },
    ],
  },
  garden: {
    road: 'creamGravel',
    layers: [
      { ground: 'lawn', share: gentle },
      { ground: 'mownStripe', share: (at) => (Math.floor((2 * at.x) / STRIPE) & 1) * flatter(0.45, at) },
      { ground: 'creamGravel', share: gardenWalks },
    ],
  },
  gale: {
    road: 'shellPath',
    layers: [
      { ground: 'downland', share: gentle },
      { ground: 'heather', share: patched(17, 655, 0.63) },
      { ground: 'chalk', share: steep },
      { ground: 'shingle', share: shore(2.6) },
    ],
  },
} satisfies Record<string, BiomeGround>;
