import { Group, type Material, type Object3D, Vector3 } from 'three';
import { STREETLAMP_HEIGHT } from '../../../game/content/models/sizes';
import type { RoadsideSite } from '../../../game/content/terrain/roadside';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import { dressingModel } from '../dressingModels';
import { patchLampFlame } from '../flames';
import { FadingInstances } from '../merging/fadingInstances';
import { bakeMaterial } from '../merging/geometry';
import { nightLooks } from '../nightLooks';
import { propMaterial } from '../propAssets';
import { bakeTemplatePieces, boxOfPieces, placementMatrix, type TemplatePiece, type ZoneFeature } from '../zoneFeature';
import { createGlowMaterial } from './townMaterials';

const USUAL_STYLE = 'eastbrook_civic';
/** A zone whose own lamp has no model yet gets the usual one. */
const styleByZone: Record<string, string> = {
  mirefen_marsh: 'mirefen_witchflame',
  thornpeak_heights: 'thornpeak_beacon',
  veiled_hollow: 'veiled_crystal',
  drakelands: 'drakelands_brazier',
  frostveil: 'frostveil_icicle',
  amberfall: 'amberfall_crystal',
  willowfen: 'willowfen_reed',
  nightbloom: 'nightbloom_moonflower',
  wraithwood: 'wraithwood_ghost',
  palmreach: 'palmreach_totem',
  evergarden: 'evergarden_flower',
  galecrest: 'galecrest_mast',
  farshore_isle: 'farshore_coral',
};
const USUAL_LIGHT = new Vector3(0, 4.55, 0);
const FOOT_SINK = 0.1;
const FLAME = 'streetlamp:flame';

const lampUrl = (style: string) => `/models/props/streetlamp_${style}.glb`;
const lampModel = (style: string) => dressingModel(lampUrl(style));

export const streetlampModels = (zoneId: string): string[] =>
  [styleByZone[zoneId] ?? USUAL_STYLE, USUAL_STYLE].map(lampUrl);

export interface FittedLamp {
  parts: TemplatePiece[];
  /** Where its light is, from the foot of the post. */
  socket: Vector3;
}

export function fitStreetlampAsset(style: string, model: Object3D | undefined): FittedLamp {
  const pieces = model ? bakeTemplatePieces(model) : [];
  if (pieces.length === 0) throw new Error(`streetlamp asset has no mesh geometry: ${style}`);
  const { min, max } = boxOfPieces(pieces);
  if (!(max.y - min.y > 0.0001 && Number.isFinite(max.y)))
    throw new Error(`streetlamp asset has invalid height: ${style}`);
  const scale = STREETLAMP_HEIGHT / (max.y - min.y);
  const socket = model?.getObjectByName('LightSocket')?.getWorldPosition(new Vector3());
  return {
    parts: pieces.map((piece) => {
      piece.geometry.translate(0, -min.y, 0).scale(scale, scale, scale);
      return { geometry: bakeMaterial(piece), material: streetlampMaterial(piece) };
    }),
    socket: socket?.setY(socket.y - min.y).multiplyScalar(scale) ?? USUAL_LIGHT,
  };
}

function streetlampMaterial(piece: TemplatePiece): Material {
  if (!/flame$/i.test(piece.material.name)) return propMaterial(piece.material);
  const { min, max } = boxOfPieces([piece]);
  return patchLampFlame(createGlowMaterial(FLAME), { baseY: min.y, height: max.y - min.y });
}

/** The lamps along a zone's roads. They have no lights of their own: the ground is told where they hang. */
export function buildStreetlamps(zoneId: string, lamps: readonly Omit<RoadsideSite, 'areaId'>[]): ZoneFeature {
  const group = Object.assign(new Group(), { name: `streetlamps-${zoneId}` });
  if (lamps.length === 0) return { group, cullGroups: [] };
  const style = lampModel(styleByZone[zoneId]) ? styleByZone[zoneId] : USUAL_STYLE;
  const { parts, socket } = fitStreetlampAsset(style, lampModel(style));
  const arm = Math.atan2(socket.x, socket.z); // the lantern hangs over the road
  const places = lamps.map(({ x, y, z, roadYaw }) => placementMatrix({ x, y: y - FOOT_SINK, z, rot: roadYaw - arm }));
  // A flame's program knows only instances.
  const flames = parts.filter(({ material }) => material.name === FLAME);
  const posts = new FadingInstances(
    parts.filter((part) => !flames.includes(part)),
    places,
    flames,
  );
  group.add(posts.group);
  const lights = places.map((place) => socket.clone().applyMatrix4(place));
  registerLightAnchors(
    `streetlamps:${zoneId}`,
    lights.map(({ x, y, z }) => lightSite(x, y, z, nightLooks.streetlamp)),
  );
  return { group, drawDistance: 200, update: (_, frame) => posts.update(frame), dispose: () => posts.dispose() };
}
