import { Color, Group } from 'three';
import type { ResourceNode } from '../../game/content/professions/nodes';
import { hash01 } from '../../game/content/shared/noise';
import { profilePicture } from '../profilePicture';
import { dressingModel, MissingModelError, tryBuilding } from './dressingModels';
import { propAssetMeshes } from './propAssets';
import type { GroundAt } from './town/townTemplates';
import { groupedBy, instanceMatrices, placementMatrix, type ZoneFeature } from './zoneFeature';

const GROWTH_A_TIER = 0.12;

export const gatherNodeModel = (type: ResourceNode['type']): string => `/models/nature/gather_${type}.glb`;

/** One batch for each zone and type. A mesh's `gatherNodeIds` says which node each of its instances is. */
export function buildGatherNodes(nodes: readonly ResourceNode[], groundAt: GroundAt): ZoneFeature {
  const batches = [...groupedBy(nodes, ({ zoneId, type }) => `${zoneId}:${type}`).values()];
  const cullGroups = batches.flatMap((batch) => tryBuilding(() => buildGatherNodeBatch(batch, groundAt)) ?? []);
  const group = Object.assign(new Group(), { name: 'gatherNodes' });
  for (const batch of cullGroups) group.add(batch);
  return { group, cullGroups, drawDistance: 130 };
}

function buildGatherNodeBatch(nodes: ResourceNode[], groundAt: GroundAt): Group {
  const [{ zoneId, type }] = nodes;
  const url = gatherNodeModel(type);
  if (!dressingModel(url)) throw new MissingModelError(url, `Missing gather node render template: ${type}`);
  const places = nodes.map(({ pos: { x, z }, tier }) =>
    placementMatrix({
      x,
      y: groundAt(x, z),
      z,
      rot: 2 * Math.PI * hash01(x, z, 4301),
      s: 1 + GROWTH_A_TIER * (tier - 1),
    }),
  );
  const userData = {
    gatherNodeIds: nodes.map((node) => node.id),
    gatherNodeZoneId: zoneId,
    gatherNodeType: type,
    gatherNodeBand: 0,
  };
  const meshes = propAssetMeshes(url, { asBuilt: true }).parts.map((part, index) =>
    Object.assign(instanceMatrices(part, places), { name: `gatherNodes:${zoneId}:${type}:0:${index}`, userData }),
  );
  const picture = profilePicture();
  if (picture)
    for (const [index, { id }] of nodes.entries())
      for (const mesh of meshes) mesh.setColorAt(index, new Color(picture.nodeTintOf(id)));
  return new Group().add(...meshes);
}
