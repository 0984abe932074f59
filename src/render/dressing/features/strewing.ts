// The things that make a land its own wherever one walks, as the seed has strewn them. However many kinds
// there are, a cell of them is at most three draw calls: for what shines, for painted leaves, and for the rest.

import { Group, type Material, type Matrix4 } from 'three';
import { type DecorKey, decorModels } from '../../../game/content/models/decor';
import type { Steps } from '../../../game/content/shared/steps';
import { type Strewn, type StrewRule, strewSpots } from '../../../game/content/terrain/growth/strewing';
import { rotateOffset } from '../../../game/content/towns/plan';
import type { ZoneDef } from '../../../game/content/zones/zoneDef';
import type { FeatureBuilder } from '../biomeFeatures';
import { dressingModel } from '../dressingModels';
import { type Copy, mergeCopies } from '../merging/mergeCopies';
import { patchSightHole } from '../merging/sightHole';
import { isLeafage, propAssetMeshes, sharedMaterial } from '../propAssets';
import { createDressingMaterial } from '../town/townMaterials';
import { groupedBy, isGlowing, meshOf, placementMatrix, type ZoneFeature } from '../zoneFeature';

const CELL = 72; // yards
const DRAW_DISTANCE = { small: 100, large: 190 };

export { type Strewn, type StrewRule, strewSpots };

/** Merged things can't fade one by one, and a wall of leaves would hide the player. */
const strewnMaterial = (): Material =>
  sharedMaterial('prop:strewn', (name) => patchSightHole(createDressingMaterial(name, { roughness: 0.9 })));

/** What is draped leans with the ground, and still stands upright. */
function placeOf(spot: Strewn): Matrix4 {
  const place = placementMatrix(spot);
  const [toX, toZ] = spot.rise ?? [0, 0];
  const { elements: m } = place;
  for (const column of [0, 4, 8]) m[column + 1] += toX * m[column] + toZ * m[column + 2];
  return place;
}

function* mergedCell(spots: readonly Strewn[], castShadow: boolean): Steps<Group> {
  const byMaterial = new Map<Material, Copy[]>();
  for (const spot of spots) {
    for (const { geometry, material } of propAssetMeshes(decorModels[spot.key].url, { plain: true }).parts) {
      if (!byMaterial.has(material)) byMaterial.set(material, []);
      byMaterial.get(material)?.push({ geometry, place: placeOf(spot) });
    }
  }
  const cell = new Group();
  for (const [material, copies] of byMaterial) {
    const drawnWith = isGlowing(material) || isLeafage(material) ? material : strewnMaterial();
    const geometry = yield* mergeCopies(copies, drawnWith);
    if (geometry) cell.add(Object.assign(meshOf({ geometry, material: drawnWith }), { castShadow }));
  }
  return cell;
}

/** What has no model is left out. */
export function* buildStrewn(
  name: string,
  spots: readonly Strewn[],
  size: 'small' | 'large' = 'small',
): Steps<ZoneFeature> {
  const drawn = spots.filter(({ key }) => dressingModel(decorModels[key].url));
  const cells = groupedBy(drawn, ({ x, z }) => `${Math.floor(x / CELL)},${Math.floor(z / CELL)}`);
  const cullGroups: Group[] = [];
  for (const cell of cells.values()) cullGroups.push(yield* mergedCell(cell, size === 'large'));
  const group = Object.assign(new Group(), { name });
  for (const cell of cullGroups) group.add(cell);
  return { group, cullGroups, drawDistance: DRAW_DISTANCE[size] };
}

/** A tree that leans has its foot beside the model's middle. This puts the foot on the spot, where its body is. */
export function footOnSpot(spot: Strewn): Strewn {
  const { x = 0, z = 0 } = decorModels[spot.key].bodies[0] ?? {};
  return { ...spot, ...rotateOffset(spot, spot.rot, -x * spot.s, -z * spot.s) };
}

export const modelsOfKeys = (keys: readonly DecorKey[]): string[] => keys.map((key) => decorModels[key].url);

/** Keep the models under 200 triangles and a zone under 1,200 of them: every copy is held in memory. */
export function strewing(zone: ZoneDef, rules: readonly StrewRule[]): FeatureBuilder {
  return {
    models: modelsOfKeys(rules.flatMap(({ keys }) => keys)),
    *build(seed) {
      return yield* buildStrewn(`strewn-${zone.id}`, yield* strewSpots(zone, rules, seed));
    },
  };
}
