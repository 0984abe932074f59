// What a floor must be for any party to get through it, whatever its seed.
import { buildRiftFloor } from '../../../src/game/content/instances/rifts/buildRiftFloor';
import { FloorGrid, isClearOf } from '../../../src/game/content/instances/rifts/floorGrid';
import type { RiftFloor } from '../../../src/game/content/instances/rifts/riftFloor';
import { riftInterior } from '../../../src/game/content/instances/rifts/riftInterior';
import { RIFT_TIERS, riftBaseLevel, riftPlan } from '../../../src/game/content/instances/rifts/riftPlan';
import { heuristicRiftManifest, summarizeRift } from '../../../src/game/content/instances/rifts/riftSummary';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { bestStepOnIce } from './iceWays';

/**
 * Checks rift floors for things that nobody can reach, that stick in a wall or that stand too near
 * the entrance, and for ice puzzles that are too short or too long. faultsOf judges one floor by
 * flooding a grid from its entry, and surveyRifts calls it for every floor of many seeded rifts.
 * What comes back is plain text, and an empty list means that no fault was found.
 */
const BODY = 0.8; // yards
/** As far as the keenest creature looks. */
const SIGHT = 22;

/** What is wrong with a floor, in words. */
export function faultsOf(floor: RiftFloor): string[] {
  const { layout, entry, spawns, objects, hazards, puzzle, iceZone } = floor;
  const { colliders } = riftInterior(floor);
  const grid = new FloorGrid(layout.zMin, layout.zMax, colliders, BODY);
  // Pools are blocked before the flood, so a thing that can be reached only through one counts as
  // out of reach.
  for (const { x, z, r } of hazards) grid.block({ type: 'circle', x, z, r });
  grid.flood(entry);
  // The sigil lies where one only slides.
  const things = [...spawns, ...objects.filter(({ kind }) => kind !== 'ice_goal')];
  const at = (thing: (typeof things)[number]) =>
    `${'templateId' in thing ? thing.templateId : thing.kind} at ${thing.x}, ${thing.z}`;
  const isGate = (thing: (typeof things)[number]) => 'kind' in thing && thing.kind === 'gate';
  // Stays undefined without an ice zone or without a way over it, and then an ice puzzle is a
  // fault too.
  const slides = iceZone && bestStepOnIce(iceZone)?.slides;
  // Gates are spared the wall check but must still be reached. An ice puzzle may take three to six
  // slides, so two or seven are reported.
  return [
    ...things.filter((thing) => !grid.reaches(thing, 2)).map((thing) => `nobody reaches ${at(thing)}`),
    ...things
      .filter((thing) => !isGate(thing) && !isClearOf(colliders, thing.x, thing.z, 0.5))
      .map((thing) => `a wall holds ${at(thing)}`),
    ...spawns.filter((spawn) => distXZ(spawn, entry) < SIGHT).map((spawn) => `too near the way in: ${at(spawn)}`),
    ...(puzzle.kind === 'ice_slide' && !(slides && slides >= 3 && slides <= 6)
      ? [`the ice takes ${slides} slides`]
      : []),
  ];
}

export interface Survey {
  faults: string[];
  /** Everything that occurred, by kind and name. */
  met: Set<string>;
}

/** So many rifts of each rank, bare and with the manifest that a natural one gets. */
export function surveyRifts(seeds: number): Survey {
  const faults: string[] = [];
  const met = new Set<string>();
  for (const tier of RIFT_TIERS) {
    const level = riftBaseLevel(tier);
    for (let n = 0; n < seeds; n++) {
      // Fixed numbers make a fault repeatable from its text: at level 20 the first seeds are 21
      // and 7940.
      const seed = 1 + n * 7919 + level;
      // Made once for each seed and used for all its floors.
      const manifest = heuristicRiftManifest(summarizeRift(seed, level));
      for (let index = 0; index < riftPlan(seed, level).floorCount; index++) {
        // Both kinds are judged alike, and the fault text does not tell which of them it was.
        for (const floor of [buildRiftFloor(seed, level, index), buildRiftFloor(seed, level, index, manifest)]) {
          faults.push(...faultsOf(floor).map((fault) => `${tier} ${seed}, floor ${index}: ${fault}`));
          met.add(`theme ${floor.themeId}`).add(`puzzle ${floor.puzzle.kind}`);
          if (floor.gate) met.add('gate');
          if (floor.rollers.length > 0) met.add('rollers');
          if (floor.hazards.length > 0) met.add('pools');
          if (floor.platform) met.add('platform');
        }
      }
    }
  }
  // With the faults goes what was met, so that a caller can tell whether a kind of floor occurred
  // at all.
  return { faults, met };
}
