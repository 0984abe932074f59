// One zone's part of all that stands in the world, and the files that it takes to draw it.

import { hasCustomTopology, zonesOf } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { decorModels, isDecorKey } from '../../game/content/models/decor';
import { greatTreeLook } from '../../game/content/models/greatTrees';
import { questPropModel, usedQuestModel } from '../../game/content/models/questObjects';
import { resourceNodesOf } from '../../game/content/professions/worldNodes';
import type { Point } from '../../game/content/shared/geometry';
import type { Steps } from '../../game/content/shared/steps';
import { findSolidSpots } from '../../game/content/terrain/growth/scatterSpots';
import { stationPropsOf } from '../../game/content/towns/fixtures';
import { placeDecor, unknownDecorKeys } from '../../game/content/towns/placedDecor';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import { type ZoneDef, zoneAtOrNear } from '../../game/content/zones/zoneDef';
import { openParcel } from '../../game/files/parcels';
import { gatherNodeModel } from './buildGatherNodes';
import { campBrazierSpots } from './campBrazierSpots';
import { loadDressingModels } from './dressingModels';
import { type OwnDressing, zoneDressings } from './ownDressing';
import { MAILBOX_MODEL } from './questProps';
import { stationModel } from './town/buildStationProps';
import { streetlampModels } from './town/buildStreetlamps';
import { GATE_MODEL } from './works/dungeonPortalBody';
import { fenceModel } from './worldProps';

export type ZoneShare = ReturnType<typeof zoneShare> extends Steps<infer Share> ? Share : never;

/** What stands outside all zones goes with the nearest. */
export function* zoneShare(world: WorldAssembly, zone: ZoneDef, seed: number) {
  const holds = ({ x, z }: Point) => zoneAtOrNear(zonesOf(world), x, z).id === zone.id;
  if (!hasCustomTopology(world)) yield* findSolidSpots(zone, seed);
  const decor = yield* placeDecor(world, seed, holds);
  const camps = world.camps.filter(({ center }) => holds(center));
  return {
    world,
    zone,
    holds,
    decor: [...decor, ...(yield* campBrazierSpots(camps, decor, seed))],
    fences: world.props.fences.filter(({ assetId, x1, z1 }) => !assetId && holds({ x: x1, z: z1 })),
    greatTrees: (world.props.greatTrees ?? []).filter(holds),
    stations: stationPropsOf(world).filter(holds),
    nodes: resourceNodesOf(world).filter(({ zoneId }) => zoneId === zone.id),
    doors: Object.values(dungeonDefs).flatMap(({ overworldDoor, doorPos }) =>
      overworldDoor !== false && holds(doorPos) ? doorPos : [],
    ),
  };
}

/** Those of its objects too: they are entities, but should be there when the zone is. */
export function modelsOf(share: ZoneShare): string[] {
  const { world, zone, holds, decor, fences, greatTrees, stations, nodes, doors } = share;
  const { mailboxes, noticeboards } = world.services;
  return [
    ...decor.flatMap(({ key }) => {
      const { url, spinner } = decorModels[key];
      return spinner && isDecorKey(spinner.key) ? [url, decorModels[spinner.key].url] : url;
    }),
    ...fences.map(fenceModel),
    ...greatTrees.map(() => greatTreeLook(zone.biome).model),
    ...stations.map(({ type }) => stationModel(type)),
    ...nodes.map(({ type }) => gatherNodeModel(type)),
    ...streetlampModels(zone),
    ...doors.map(() => GATE_MODEL),
    ...mailboxes.filter(holds).map(() => MAILBOX_MODEL),
    ...noticeboards.filter(holds).map(({ assetId }) => assetId),
    ...world.groundObjects.flatMap(({ itemId, positions }) =>
      positions.some(holds) ? [questPropModel(itemId), usedQuestModel(itemId) ?? []].flat() : [],
    ),
  ];
}

/**
 * Fetches a share's models, and the code of the built-in zones whose hubs it holds: on a custom map a town may stand in
 * a zone of another name. What can't be had is reported and left out.
 */
export async function fetchShare(share: ZoneShare): Promise<OwnDressing[]> {
  openParcel(share.zone.id);
  const unknown = unknownDecorKeys(share.world, share.holds);
  if (unknown.length > 0) console.warn(`${share.zone.id} names decor that has no model: ${unknown.join(', ')}`);
  const listed = loadDressingModels(modelsOf(share), share.zone.id);
  const own = builtinWorld.zones
    .filter(({ id, hub }) => Object.hasOwn(zoneDressings, id) && share.holds(hub))
    .flatMap(({ id }) => zoneDressings[id].map((fetchCode) => ({ id, fetchCode })))
    .map(async ({ id, fetchCode }) => {
      try {
        const dressing = await fetchCode();
        await Promise.all([
          loadDressingModels(dressing.models(share.world), share.zone.id),
          dressing.loadPictures?.(share.world),
        ]);
        return [dressing];
      } catch (error) {
        console.error(`The dressing of ${id} could not be fetched`, error);
        return [];
      }
    });
  await listed;
  return (await Promise.all(own)).flat();
}
