import { afterAll, beforeAll, expect, it } from 'vitest';
import { CAMERA_START } from '../../../input/cameraStart';
import { Collider } from '../../../sim/movement/collider';
import { isDeepWater, isSteepGround } from '../../../sim/movement/ground';
import { roadsideSitesFor } from '../../../sim/movement/roadsideSitesFor';
import { Footpaths } from '../../../sim/world/testFootpaths';
import { run, teleport } from '../../../sim/world/testWorld';
import { World } from '../../../sim/world/world';
import { installWorld, travelPortalsOf } from '../../activeWorld';
import { itemDefs } from '../../items/itemDefs';
import { gatherToolOf, nodeKinds } from '../../items/materials';
import { type DecorKey, decorModels } from '../../models/decor';
import { resourceNodesOf } from '../../professions/worldNodes';
import { DEFAULT_SEED } from '../../shared/constants';
import { distanceToSegment, distXZ, type Point } from '../../shared/geometry';
import { scatterCollider, scatterInBounds } from '../../terrain/growth/scatter';
import { terrainHeight } from '../../terrain/lattice';
import { roadDistance } from '../../terrain/roads';
import { pointAtBearing } from '../../towns/plan';
import { kal7ArcQuests } from './arcQuests';
import { profileWorldContent } from './campaignWorld';
import { kal7GatherReward } from './gathering';
import { reachOf } from './land/furnishing';
import { kal7StageObjectivePoint } from './objectivePoints';
import { kal7MapPlacements } from './placement';

const MOST_STEPS = 4;
/** From here one can take hold of it. */
const REACH = 2; // yards

const world = profileWorldContent();
beforeAll(() => installWorld(world));
afterAll(() => installWorld(null));

it('has dry ground, within its map, and a way from the hub, wherever a stage is played', () => {
  const faults: string[] = [];
  for (const { mapId, hub, portalIn, portalOut, xMin, xMax, zMin, zMax } of kal7MapPlacements) {
    const paths = new Footpaths(DEFAULT_SEED, hub);
    const check = ({ x, z }: Point, what: string): void => {
      if (isDeepWater(DEFAULT_SEED, x, z)) faults.push(`${mapId} ${what}: under water`);
      if (x <= xMin || x >= xMax || z <= zMin || z >= zMax) faults.push(`${mapId} ${what}: off the map`);
      else if (!paths.leadTo({ x, z }, REACH)) faults.push(`${mapId} ${what}: can't be reached`);
    };
    check(hub, 'hub');
    check(portalIn, 'way in');
    check(portalOut, 'way out');
    for (const { questId, stages } of kal7ArcQuests.filter((quest) => quest.mapId === mapId)) {
      for (const stage of stages) {
        for (let step = 0; step < Math.min(MOST_STEPS, stage.goal ?? 1); step++) {
          const point = kal7StageObjectivePoint(questId, stage, step);
          if (point) check(point, `${questId} ${stage.kind}`);
        }
      }
    }
    const people = Object.values(world.npcs).filter(
      ({ pos: { x, z } }) => x > xMin && x < xMax && z > zMin && z < zMax,
    );
    if (people.length < 3) faults.push(`${mapId}: nobody home`);
    for (const { id, pos } of people) check(pos, id);
    const nodes = resourceNodesOf(world).filter(({ zoneId }) => zoneId === `kal7_${mapId}`);
    const veins = nodes.filter(({ id }) => kal7GatherReward(id)?.kind === 'ore');
    if (veins.length !== 6 || nodes.length !== 12) faults.push(`${mapId}: ${nodes.length} places to gather`);
    for (const { id, pos } of nodes) check(pos, id);
  }
  expect(faults).toEqual([]);
});

it('stands every gate level, and on its road', () => {
  const faults = travelPortalsOf(world).flatMap(({ id, a, b }) =>
    [a, b]
      .filter((gate) => {
        const feet = [-1, 1].map((side) => pointAtBearing(gate, gate.landing.facing + (side * Math.PI) / 2, 2.6));
        const [left, right] = feet.map(({ x, z }) => terrainHeight(x, z, DEFAULT_SEED));
        return roadDistance(gate.x, gate.z) > 1 || Math.abs(left - right) > 0.3;
      })
      .map(({ x, z }) => `${id} at ${x} ${z}`),
  );
  expect(faults).toEqual([]);
});

it('lights the main road of a village, not each of its paths, and all roads of the wilder maps', () => {
  const lampsWithin = (yards: number, x: number, z: number) =>
    roadsideSitesFor(DEFAULT_SEED).filter((lamp) => distXZ(lamp, { x, z }) < yards).length;
  const [village] = world.litRoads ?? [];
  expect(lampsWithin(60, village[1].x, village[1].z)).toBeGreaterThan(0);
  expect(lampsWithin(25, 2690, 110)).toBe(0);
  const { hub } = kal7MapPlacements[9];
  expect(lampsWithin(200, hub.x, hub.z)).toBeGreaterThan(0);
});

it('shows each arriving hero from behind, with nothing tall beside or before the camera', () => {
  const tallest = 2; // yards
  const clear = 3.5;
  const { decorProps = [] } = world.props;
  const { mailboxes, noticeboards } = world.services;
  const tall = decorProps.filter(({ key, scale = 1 }) => decorModels[key as DecorKey].size[1] * scale > tallest);
  const faults: string[] = [];
  for (const { id, a, b } of travelPortalsOf(world)) {
    for (const { x, z, facing } of [a.landing, b.landing]) {
      const eye = pointAtBearing({ x, z }, facing, -CAMERA_START.distance);
      const isInSight = (at: Point, reach: number) => distanceToSegment({ x, z }, eye, at.x, at.z) < clear + reach;
      const ceiling = terrainHeight(x, z, DEFAULT_SEED) + tallest;
      const grown = scatterInBounds(DEFAULT_SEED, { minX: x - 16, maxX: x + 16, minZ: z - 16, maxZ: z + 16 });
      const hiding = [
        ...roadsideSitesFor(DEFAULT_SEED).flatMap((lamp) => (isInSight(lamp, 0) ? 'a lamp' : [])),
        ...[...mailboxes, ...noticeboards].flatMap((box) => (isInSight(box, 1) ? 'a mailbox or board' : [])),
        ...tall.flatMap((prop) => (isInSight(prop, reachOf(prop)) ? prop.key : [])),
        ...grown.flatMap((item) => {
          const body = new Collider(scatterCollider(item, DEFAULT_SEED));
          return body.cameraTopY > ceiling && isInSight(item, body.hw) ? item.kind : [];
        }),
      ];
      faults.push(...hiding.map((what) => `${id}: ${what}`));
    }
  }
  expect(faults).toEqual([]);
});

it("lets whoever slides down the mangrove's western bank come to rest where he can walk", () => {
  const { xMin, zMin, zMax } = kal7MapPlacements[10];
  const deserted = { ...world, camps: [] };
  const session = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', playerName: 'Tester', world: deserted });
  const { player } = session;
  for (let z = zMin + 60; z < zMax - 60; z += 4) {
    teleport(session, player, { x: xMin + 2, z });
    run(session, 2);
    expect(isSteepGround(DEFAULT_SEED, player.pos.x, player.pos.z)).toBe(false);
  }
});

it('sells no tool that nothing in its land asks for', () => {
  const asked = resourceNodesOf(world).map(({ type }): string => nodeKinds[type].professionId);
  const sold = Object.values(world.npcs).flatMap(({ vendorItems = [] }) => vendorItems);
  const tools = sold.flatMap((itemId) => gatherToolOf(itemDefs[itemId])?.professionId ?? []);
  expect(new Set(tools)).toEqual(new Set(asked));
});
