import { expect, it } from 'vitest';
import { distanceToSegment, distXZ } from '../../../shared/geometry';
import { walkedLine } from '../../../terrain/roads';
import { kal7ArcQuests } from '../arcQuests';
import { kal7AuthoredMaps } from '../authoredMaps';
import { profileWorldContent } from '../campaignWorld';
import { besideObjective, kal7StageObjectivePoint } from '../objectivePoints';
import { kal7MapPlacements } from '../placement';
import { pointsAlong } from './alongRoad';
import { reachOf } from './furnishing';
import { kal7OpenLand } from './openLand';

const HALF_ROAD = 2.5; // yards

it('lets no great foe stand in nothing, and puts nothing that it adds in anybody’s way', () => {
  const { props, roads, zones, camps } = profileWorldContent();
  const hubs = zones.map(({ hub }) => hub);
  // The story leads whom it walks straight from point to point, and others follow the road that they see.
  const ways = [...roads, ...roads.map((road) => walkedLine(road, hubs))];
  const faults: string[] = [];
  for (const { mapId, xMin, xMax, zMin, zMax } of kal7MapPlacements) {
    const { ring, wayside, sites } = kal7OpenLand[mapId];
    const ownKeys = [ring, ...wayside, ...sites].flatMap((thing) => thing?.[0] ?? []);
    const own = (props.decorProps ?? []).filter(
      ({ key, x, z, wild }) =>
        wild && x > xMin && x < xMax && z > zMin && z < zMax && ownKeys.some((ownKey) => ownKey === key),
    );
    for (const prop of own) {
      const onRoad = ways.some((road) =>
        road.slice(1).some((to, leg) => distanceToSegment(road[leg], to, prop.x, prop.z) < reachOf(prop) + HALF_ROAD),
      );
      if (onRoad) faults.push(`${mapId}: ${prop.key} on a road`);
      if (camps.some(({ center }) => distXZ(center, prop) < reachOf(prop) + 1))
        faults.push(`${mapId}: ${prop.key} in the middle of a camp`);
    }
    for (const { questId, stages } of kal7ArcQuests.filter((quest) => quest.mapId === mapId)) {
      for (const stage of stages.filter(({ kind }) => kind === 'guardian-resolution')) {
        const foe = besideObjective(kal7StageObjectivePoint(questId, stage, 0) ?? expect.unreachable());
        const away = own.map((prop) => distXZ(prop, foe) - reachOf(prop));
        if (away.filter((yards) => yards < 20).length < 3) faults.push(`${questId}: nothing round the foe`);
        if (Math.min(...away) < 8) faults.push(`${questId}: no room for the foe`);
      }
    }
  }
  expect(faults).toEqual([]);
});

it.each(Object.values(kal7AuthoredMaps))('has somebody to fight along every road of $mapId', (map) => {
  const peaceful = [map.hub, map.portalIn, map.portalOut];
  const ways = map.roads.flatMap((road) => [...pointsAlong(road, 5)]);
  const wild = ways.filter((on) => peaceful.every((at) => distXZ(at, on) > 60));
  const dull = wild.filter((on) => map.camps.every(({ center }) => distXZ(center, on) > 45));
  expect(dull).toEqual([]);
});
