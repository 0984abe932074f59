// A floor from its seed alone, the same in every process: the rules set it up, the picture and the map draw it.

import type { Point } from '../../shared/geometry';
import { clamp } from '../../shared/numbers';
import { applyManifestToFloor } from './applyManifest';
import { buildAuthoredRiftFloor } from './authoredRift';
import {
  carveIce,
  drawGate,
  drawIceZone,
  drawPlatform,
  drawPools,
  drawPuzzle,
  drawRollers,
  SafeWays,
} from './riftFeatures';
import type { RiftFloor } from './riftFloor';
import { buildRiftFloorLayout } from './riftLayout';
import type { RiftManifest } from './riftManifest';
import { isAuthoredRift, riftPlan, riftRandom } from './riftPlan';
import { ENTRY_DEPTH, placeRiftObjects, placeRiftSpawns, Standing } from './riftPopulation';
import { rollRiftStyle } from './riftStyle';

/**
 * Added to the floor index, so each floor of a rift has its own stream.
 */
const FLOOR_SALT = 61696;
/** A realm plays 48 runs at most. */
const KEPT_FLOORS = 64;

/** Without manifest; the one asked for last comes last. */
const built = new Map<string, RiftFloor>();

/** An index beyond the last answers the last. */
export function buildRiftFloor(
  seed: number,
  baseLevel: number,
  floorIndex: number,
  upgrade?: RiftManifest | null,
): RiftFloor {
  // The seed as an unsigned 32-bit number and the rounded level, so -1 and 4294967295 share an
  // entry. The index goes in as asked, before clamping.
  const key = `${seed >>> 0}:${Math.round(baseLevel)}:${floorIndex}`;
  const floor = built.get(key) ?? makeFloor(seed >>> 0, Math.round(baseLevel), floorIndex);
  // A Map keeps the order of insertion, and setting a known key doesn't move it. Deleting first
  // puts the floor at the end, which leaves the one unused for longest at the front, to be dropped
  // below.
  built.delete(key);
  built.set(key, floor);
  if (built.size > KEPT_FLOORS) built.delete(built.keys().next().value as string);
  // Applied after the cache, so one kept floor serves any manifest. Without one the caller gets
  // the kept object itself and must not change it.
  return upgrade ? applyManifestToFloor(floor, upgrade) : floor;
}

function makeFloor(seed: number, baseLevel: number, askedIndex: number): RiftFloor {
  const { floorCount, themes } = riftPlan(seed, baseLevel);
  const floorIndex = clamp(Math.floor(askedIndex), 0, floorCount - 1);
  if (isAuthoredRift(seed)) return buildAuthoredRiftFloor(seed, baseLevel, floorIndex);
  const theme = themes[floorIndex];
  const isBoss = floorIndex === floorCount - 1;

  // All draws below share this stream. Adding, dropping or reordering one changes everything after
  // it for the same seed.
  const random = riftRandom(seed, FLOOR_SALT + floorIndex);
  const shell = buildRiftFloorLayout(random, floorIndex, isBoss);
  const { layout } = shell;
  const style = rollRiftStyle(random, theme);
  layout.daisRaised = style.daisRaised;
  const puzzle = drawPuzzle(random, isBoss);
  // A sheet may fail to be laid; the puzzle then falls back to none, so no floor promises ice it
  // lacks.
  const iceZone = puzzle.kind === 'ice_slide' ? drawIceZone(random, shell) : null;
  if (iceZone) carveIce(shell, iceZone);
  else if (puzzle.kind === 'ice_slide') puzzle.kind = 'none';

  const entry: Point = { x: 0, z: layout.zMin + ENTRY_DEPTH };
  const standing = new Standing(layout.zMin, layout.zMax, shell.colliders, entry, iceZone);
  const spawns = placeRiftSpawns(random, theme, shell, baseLevel, isBoss, standing);
  const objects = placeRiftObjects(random, shell, isBoss, puzzle, iceZone, standing);
  // The sigil on the ice is reached by sliding, not walking, so it isn't among the goals whose
  // ways are kept open.
  const goals = { entry, spawns, objects: iceZone ? objects.filter(({ kind }) => kind !== 'ice_goal') : objects };
  const ways = new SafeWays(layout, shell.colliders, goals);
  // Pools come before rollers, and both before the platform, since each later step is given what
  // was already placed.
  const hazards = drawPools(random, shell, goals, ways, iceZone);
  const rollers = isBoss ? [] : drawRollers(random, shell, goals, ways, { hazards, iceZone });
  const platform = drawPlatform(random, layout, { hazards, rollers, iceZone, objects });
  // A gate comes only where there is nothing else to overcome.
  const isPlain = !isBoss && puzzle.kind === 'none' && hazards.length + rollers.length === 0 && !platform;
  const gate = isPlain ? drawGate(random, shell, goals) : null;
  if (gate) {
    objects.push({ kind: 'gate', name: 'Rift Gate', x: gate.x, z: gate.z });
    objects.push({ kind: 'switch', name: 'Rune Switch', x: gate.switchX, z: gate.switchZ });
  }
  // Without pools the layout's field stays unset, while the floor's own hazards is then an empty
  // list.
  if (hazards.length > 0) layout.hazards = hazards;

  const place = isBoss ? 'Sanctum' : 'Reaches';
  return {
    seed,
    baseLevel,
    floorIndex,
    floorCount,
    isBoss,
    name: `${theme.name} ${place}: Depth ${floorIndex + 1}`,
    themeName: theme.name,
    themeId: theme.id,
    layout,
    style,
    entry,
    spawns,
    objects,
    puzzle,
    hazards,
    iceZone,
    rollers,
    platform,
    gate,
  };
}
