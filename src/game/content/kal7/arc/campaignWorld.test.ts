import { expect, it } from 'vitest';
import { kal7StageObjectivePoint } from '../../../sim/kal7/campaign/stages';
import { isDeepWater } from '../../../sim/movement/ground';
import { installWorld } from '../../activeWorld';
import { DEFAULT_SEED } from '../../shared/constants';
import type { Point } from '../../shared/geometry';
import { kal7ArcQuests } from './arcQuests';
import { profileWorldContent } from './campaignWorld';
import { kal7MapPlacements } from './placement';

const MOST_STEPS = 4;

it('has dry ground, within its map, wherever a stage is played', () => {
  const world = profileWorldContent();
  installWorld(world);
  const faults: string[] = [];
  for (const { mapId, hub, portalIn, portalOut, xMin, xMax, zMin, zMax } of kal7MapPlacements) {
    const check = ({ x, z }: Point, what: string): void => {
      if (isDeepWater(DEFAULT_SEED, x, z)) faults.push(`${mapId} ${what}: under water`);
      if (x <= xMin || x >= xMax || z <= zMin || z >= zMax) faults.push(`${mapId} ${what}: off the map`);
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
  }
  installWorld(null);
  expect(faults).toEqual([]);
});
