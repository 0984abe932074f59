import { expect, it } from 'vitest';
import { installWorld } from '../../../activeWorld';
import { DEFAULT_SEED } from '../../../shared/constants';
import { distanceToSegment, distXZ, type Point } from '../../../shared/geometry';
import { MOVEMENT } from '../../../shared/movement';
import { slopeAt } from '../../../terrain/height';
import { terrainHeight } from '../../../terrain/lattice';
import { straightStretches, walkedLine } from '../../../terrain/roads';
import { currentWaterLevel } from '../../../terrain/water';
import { pointAtBearing } from '../../../towns/plan';
import { kal7StagePointCount } from '../arcQuest';
import { kal7ArcQuests } from '../arcQuests';
import { kal7AuthoredMaps } from '../authoredMaps';
import { profileWorldContent } from '../campaignWorld';
import { besideObjective, kal7PlacedStep, kal7StageObjectivePoint } from '../objectivePoints';
import { kal7MapPlacements } from '../placement';
import { pointsAlong } from './alongRoad';
import { BEARABLE } from './authoring';
import { kal7ErrandThings } from './errandThings';
import { kal7Stands, reachOf } from './furnishing';
import { kal7OpenLand } from './openLand';

const HALF_ROAD = 2.5; // yards

it('lets no great foe stand in nothing, and puts nothing that it adds in anybody’s way', () => {
  const { props, roads, zones, camps } = profileWorldContent();
  const hubs = straightStretches(zones);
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

it('sends no beginner among more creatures than he can bear', () => {
  const faults: string[] = [];
  for (const { mapId, camps } of Object.values(kal7AuthoredMaps)) {
    if (camps.some(({ count }) => count > BEARABLE.pack)) faults.push(`${mapId}: too large a pack`);
    for (const { questId, stages } of kal7ArcQuests.filter((quest) => quest.mapId === mapId)) {
      for (const stage of stages) {
        const room =
          questId === 'M01-Q01' ? BEARABLE.firstErrand : stage.kind === 'survive-zone' ? BEARABLE.heldPost : null;
        for (let step = 0; room && step < kal7StagePointCount(stage); step++) {
          const stop = kal7StageObjectivePoint(questId, stage, kal7PlacedStep(stage, step));
          const near = camps.filter(({ center }) => stop && distXZ(center, stop) < room.within);
          if (near.length > room.packs) faults.push(`${questId} ${stage.kind}: ${near.length} packs`);
        }
      }
    }
  }
  expect(faults).toEqual([]);
});

it('lets what the words of an errand name stand where it is done', () => {
  const decorProps = profileWorldContent().props.decorProps ?? [];
  const faults = Object.entries(kal7ErrandThings).flatMap(([mapId, things]) => {
    const { named } = kal7Stands(mapId);
    const unasked = Object.values(things).filter((thing) => !named.some((other) => other.thing === thing));
    const missing = named.filter(
      ({ thing: [key], errand }) =>
        !decorProps.some((prop) => prop.key === key && distXZ(prop, errand) - reachOf(prop) < 12),
    );
    return [...unasked, ...missing.map(({ thing }) => thing)].map(([key]) => `${mapId}: ${key}`);
  });
  expect(faults).toEqual([]);
});

it.each(Object.values(kal7AuthoredMaps))('has somebody to fight wherever one walks on $mapId', (map) => {
  const { hub, portalIn, portalOut, missionSites, roads, camps } = map;
  const goals = [...missionSites.map(({ pos }) => pos), portalOut];
  const dull = (ways: readonly (readonly Point[])[], yards: number) =>
    ways
      .flatMap((way) => [...pointsAlong(way, 5)])
      .filter((on) => [hub, portalIn, portalOut].every((at) => distXZ(at, on) > 60))
      .filter((on) => camps.every(({ center }) => distXZ(center, on) > yards));
  expect(dull(roads, 45)).toEqual([]);
  const straight = goals.map((goal) => [hub, goal]);
  expect(dull(straight, 65)).toEqual([]);
});

it('lets whoever falls into a pond out of it on nearly every side', () => {
  installWorld(profileWorldContent());
  const shut = Object.values(kal7AuthoredMaps).flatMap(({ mapId, lakes }) =>
    lakes.flatMap(({ x, z, radius }) => {
      const sides = Array.from({ length: 16 }, (_, side) => (side / 8) * Math.PI);
      const steep = sides.filter((bearing) => {
        const shore = Array.from({ length: 12 }, (_, step) =>
          pointAtBearing({ x, z }, bearing, radius * (0.5 + step / 10)),
        ).filter((at) => terrainHeight(at.x, at.z, DEFAULT_SEED) > currentWaterLevel() - MOVEMENT.swimDepth);
        return shore.some((at) => slopeAt(at.x, at.z, DEFAULT_SEED) > MOVEMENT.maxSlope);
      });
      return steep.length > 4 ? [`${mapId}: ${x}, ${z}`] : [];
    }),
  );
  installWorld(null);
  expect(shut).toEqual([]);
});

it('leads through the ford to the west bank, and nobody has to swim', () => {
  installWorld(profileWorldContent());
  const { roads, missionSites } = kal7AuthoredMaps['m01-vila-do-vau'];
  const way = roads.find((road) => distXZ(road.at(-1) ?? road[0], missionSites[0].pos) < 1) ?? expect.unreachable();
  const depths = [...pointsAlong(way, 1)].map(({ x, z }) => currentWaterLevel() - terrainHeight(x, z, DEFAULT_SEED));
  installWorld(null);
  expect(Math.max(...depths)).toBeGreaterThan(0);
  expect(Math.max(...depths)).toBeLessThan(MOVEMENT.swimDepth);
});
