import { BoxGeometry, Group, Matrix4, Quaternion, Vector3 } from 'three';
import { buildingHeight, lotContainsPoint } from '../../../game/content/towns/buildings';
import type { Fixture } from '../../../game/content/towns/fixtures';
import type { BuildingPlot, CraftingStationType } from '../../../game/content/zones/assembly';
import { cachedStandardMaterial } from '../../assets/materials';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import { dressingModel } from '../dressingModels';
import { createFlameMaterial, flameGeometry } from '../flames';
import { FadingInstances } from '../merging/fadingInstances';
import { cellKeyAt } from '../merging/farBake';
import { nightLooks } from '../nightLooks';
import type { Obstacle } from '../occluder';
import { type PreparedPropAsset, propAssetMeshes } from '../propAssets';
import { groupedBy, type TemplatePiece, type ZoneFeature } from '../zoneFeature';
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

function flamesOf({ fire }: Look): TemplatePiece[] {
  if (!fire) return [];
  const { at, width, height } = fire;
  const geometry = flameGeometry()
    .scale(width, height, width)
    .translate(...at);
  return [{ geometry, material: createFlameMaterial(undefined, { baseY: at[1], height }) }];
}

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

const BESIDE = 2; // yards from a wall to what still belongs to the house

function houseOf(station: Fixture, buildings: readonly BuildingPlot[], groundAt: GroundAt): Obstacle | undefined {
  const house = buildings.find((plot) => lotContainsPoint(plot, station.x, station.z, BESIDE));
  if (!house) return undefined;
  const { x, z, rot, w, d } = house;
  return { footprint: { x, z, rot, hw: w / 2, hd: d / 2 }, topY: groundAt(x, z) + buildingHeight(house) };
}

/** Each fades with its workshop, or an anvil would hang before the player when the smithy has gone from the view. */
export function buildStationProps(
  zoneId: string,
  stations: readonly (Fixture & { type: CraftingStationType })[],
  groundAt: GroundAt,
  buildings: readonly BuildingPlot[] = [],
): ZoneFeature {
  const group = Object.assign(new Group(), { name: 'stationProps' });
  const units = [...groupedBy(stations, ({ type, x, z }) => `${type}:${cellKeyAt(x, z)}`).values()].map((alike) => {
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
    const houses = alike.map((station) => houseOf(station, buildings, groundAt));
    const unit = new FadingInstances(parts, places, flamesOf(looks[type]), houses);
    unit.group.name = `stationProps:${type}`;
    group.add(unit.group);
    return unit;
  });
  const hearths = stations.filter(({ type }) => looks[type].fire);
  registerLightAnchors(
    `stations:${zoneId}`,
    hearths.map(({ x, z }) => lightSite(x, groundAt(x, z) + 1.2, z, nightLooks.forge)),
  );
  return {
    group,
    cullGroups: units.map((unit) => unit.group),
    drawDistance: 120,
    update(_, frame) {
      for (const unit of units) if (unit.group.visible) unit.update(frame);
    },
    dispose() {
      for (const unit of units) unit.dispose();
    },
  };
}
