import { BoxGeometry, Group, Matrix4, Quaternion, Vector3 } from 'three';
import type { Fixture } from '../../../game/content/towns/fixtures';
import type { CraftingStationType } from '../../../game/content/zones/assembly';
import { cachedStandardMaterial } from '../../assets/materials';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import { dressingModel } from '../dressingModels';
import { createFlameMaterial, flameGeometry } from '../flames';
import { cellKeyAt } from '../merging/farBake';
import { nightLooks } from '../nightLooks';
import { type PreparedPropAsset, propAssetMeshes } from '../propAssets';
import { groupedBy, instanceMatrices, type ZoneFeature } from '../zoneFeature';
import type { GroundAt } from './townTemplates';

const UP = new Vector3(0, 1, 0);

interface Look {
  height: number;
  /** Where its fire burns, in its own frame, and how wide and high the flames are drawn. */
  fire?: { at: readonly [x: number, y: number, z: number]; width: number; height: number };
}

const looks: Record<CraftingStationType, Look> = {
  forge: { height: 1.8, fire: { at: [0.15, 0.74, -0.22], width: 0.9, height: 0.5 } },
  // They lick round the pot.
  kitchens: { height: 1.6, fire: { at: [0, 0.1, 0], width: 1.9, height: 0.66 } },
  loom: { height: 1.9 },
  toolworks: { height: 1.5 },
  tannery: { height: 1.8 },
  apothecary: { height: 1.6 },
};

export const stationModel = (type: CraftingStationType): string => `/models/props/station_${type}.glb`;

/** A plain box where a kind has no model. */
export function stationPropParts(type: CraftingStationType): PreparedPropAsset {
  const url = stationModel(type);
  if (dressingModel(url)) return propAssetMeshes(url, { plain: true });
  const geometry = new BoxGeometry(0.7, 1, 0.7).translate(0, 0.5, 0);
  return {
    parts: [{ geometry, material: cachedStandardMaterial({ color: 0x8a6a4a }) }],
    size: new Vector3(0.7, 1, 0.7),
  };
}

export function buildStationProps(
  zoneId: string,
  stations: readonly (Fixture & { type: CraftingStationType })[],
  groundAt: GroundAt,
): ZoneFeature {
  const group = Object.assign(new Group(), { name: 'stationProps' });
  const cullGroups: Group[] = [];
  const fires: Matrix4[] = [];
  for (const alike of groupedBy(stations, ({ type, x, z }) => `${type}:${cellKeyAt(x, z)}`).values()) {
    const [{ type }] = alike;
    const { parts, size } = stationPropParts(type);
    const scale = new Vector3().setScalar(size.y > 0.0001 ? looks[type].height / size.y : 1);
    const places = alike.map(({ x, z, rot }) => {
      const slope = new Vector3(
        groundAt(x - 0.5, z) - groundAt(x + 0.5, z),
        1,
        groundAt(x, z - 0.5) - groundAt(x, z + 0.5),
      );
      const lean = new Quaternion().setFromUnitVectors(UP, slope.normalize());
      return new Matrix4().compose(
        new Vector3(x, groundAt(x, z), z),
        lean.multiply(new Quaternion().setFromAxisAngle(UP, rot)),
        scale,
      );
    });
    const { fire } = looks[type];
    if (fire) {
      const inStation = new Matrix4().makeScale(fire.width, fire.height, fire.width).setPosition(...fire.at);
      fires.push(...places.map((place) => place.clone().multiply(inStation)));
    }
    const unit = Object.assign(new Group(), { name: `stationProps:${type}` });
    group.add(unit.add(...parts.map((part) => instanceMatrices(part, places))));
    cullGroups.push(unit);
  }
  const hearths = stations.filter(({ type }) => looks[type].fire);
  registerLightAnchors(
    `stations:${zoneId}`,
    hearths.map(({ x, z }) => lightSite(x, groundAt(x, z) + 1.2, z, nightLooks.forge)),
  );
  const flames = fires.length
    ? [instanceMatrices({ geometry: flameGeometry(), material: createFlameMaterial() }, fires)]
    : [];
  for (const flame of flames) group.add(flame);
  return { group, cullGroups, drawDistance: 90, flames };
}
