/*
 * Describes Eastbrook Vale as a zone record and works out its roads. The town layout is the source
 * for what the town and the zone share: the graveyard's release point is copied from it, and each
 * town road is taken from it and carried on into the country. Everything is computed once, when
 * the module loads, so the layout has to be complete by then.
 */
import type { Point } from '../../shared/geometry';
import { eastbrookTownLayout } from '../../towns/eastbrookTownLayout';
import { points } from '../../towns/plan';
import type { ZoneDef } from '../zoneDef';

/**
 * The spread gives `graveyard` an object of its own, so changing it leaves the town layout as it
 * was. Quest texts treat growing x as west and growing z as north: Boar Meadow at x 65 lies out of
 * the west gate, Sableweb at x -60 east of the wall. The Mirror Lake label at (-88, 82) is about 7
 * from the centre of the lake, well within its radius of 30, so it moves with the `lakes` entry.
 */
export const eastbrookZone: ZoneDef = {
  id: 'eastbrook_vale',
  name: 'Eastbrook Vale',
  zMin: -180,
  zMax: 180,
  levelRange: [1, 7],
  biome: 'vale',
  hub: { x: 0, z: 0, radius: 26, name: 'Eastbrook' },
  graveyard: { ...eastbrookTownLayout.services.graveyard.legacyReleasePoint },
  lakes: [{ x: -92, z: 88, radius: 30 }],
  welcome: 'Find Marshal Redbrook in town - he has work for you.',
  welcomeQuestId: 'q_wolves',
  pois: [
    { x: 0, z: -3, label: 'Eastbrook', id: 'eastbrook' },
    { x: -2, z: 70, label: 'Wolf Run', id: 'wolf_run' },
    { x: 65, z: 0, label: 'Boar Meadow', id: 'boar_meadow' },
    { x: -88, z: 82, label: 'Mirror Lake', id: 'mirror_lake' },
    { x: -60, z: 4, label: 'Sableweb', id: 'sableweb' },
    { x: -84, z: -64, label: 'Copper Dig', id: 'copper_dig' },
    { x: 76, z: -76, label: 'Bandit Camp', id: 'bandit_camp' },
    { x: 80, z: 80, label: 'Fallen Chapel', id: 'fallen_chapel' },
    { x: -5, z: -52, label: 'Reliquary Hill', id: 'reliquary_hill' },
    { x: 40, z: 140, label: 'Brightwood Glade', id: 'brightwood_glade' },
    { x: -11, z: -112, label: 'The Sowfield', id: 'the_sowfield' },
    { x: 150, z: -46, label: 'The Farshore Causeway', id: 'the_farshore_causeway' },
  ],
};

/** Where each road of the town leads once it has passed its gate. */
const beyondTheGates: Record<string, Point[]> = {
  north: points([-8, 30], [-15, 55], [-2, 78]),
  east: points([30, 8], [55, 12]),
  bandit: points([30, -30], [50, -50], [65, -65]),
  northwest: points([-35, 25], [-58, 48], [-66, 58]),
  southwest: points([-30, -28], [-55, -45], [-70, -55]),
  northeast: points([35, 35], [60, 60], [78, 74]),
};

/**
 * Each road is the town's points followed by the stretch beyond its gate, so the layout must list
 * points from the middle outwards or the line doubles back. Every `road.id` needs a key in
 * `beyondTheGates`: spreading a missing entry throws while the module loads, though the `Record`
 * type lets it compile. A key without a road is ignored. Match by id and not by compass word:
 * 'northwest' ends at (-66, 58) by Mirror Lake, which quest texts reach by the north-east road.
 * Town points are copied, so the layout's own objects are not shared.
 */
export const eastbrookRoads: Point[][] = eastbrookTownLayout.roads.map((road) => [
  ...road.points.map((point) => ({ ...point })),
  ...beyondTheGates[road.id],
]);
