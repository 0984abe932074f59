import {
  type BufferGeometry,
  ConeGeometry,
  CylinderGeometry,
  Group,
  type Material,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  Vector3,
} from 'three';
import { STREETLAMP_HEIGHT } from '../../../game/content/models/sizes';
import { distXZ } from '../../../game/content/shared/geometry';
import type { RoadsideSite } from '../../../game/content/terrain/roadside';
import type { ZoneDef } from '../../../game/content/zones/zoneDef';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import { dressingModel } from '../dressingModels';
import { patchLampFlame } from '../flames';
import { FadingInstances } from '../merging/fadingInstances';
import { bakeMaterial, mergeAll } from '../merging/geometry';
import { nightLooks } from '../nightLooks';
import { propMaterial } from '../propAssets';
import { bakeTemplatePieces, boxOfPieces, placementMatrix, type TemplatePiece, type ZoneFeature } from '../zoneFeature';
import { createGlowMaterial } from './townMaterials';

interface StreetlampStyle {
  name: string;
  /** Of the ground at night: what burns in the lamp, and a little paler. */
  lightColor: number;
  /** Share of the usual strength in the town, where its own lights and a pale ground would make day of the night. */
  inTown?: number;
}

const USUAL_STYLE: StreetlampStyle = { name: 'eastbrook_civic', lightColor: nightLooks.streetlamp.color };
/** By zone. One whose own lamp can't be had gets the usual one. */
const streetlampStyles: Record<string, StreetlampStyle | undefined> = {
  mirefen_marsh: { name: 'mirefen_witchflame', lightColor: 0xd2f09a },
  thornpeak_heights: { name: 'thornpeak_horn', lightColor: 0xffb878 },
  veiled_hollow: { name: 'veiled_crystal', lightColor: 0xecb4ff },
  drakelands: { name: 'drakelands_brazier', lightColor: 0xffa868 },
  frostveil: { name: 'frostveil_kettle', lightColor: 0xffc890 },
  amberfall: { name: 'amberfall_lantern', lightColor: 0xffc070 },
  willowfen: { name: 'willowfen_reed', lightColor: 0xffe0a0 },
  nightbloom: { name: 'nightbloom_moonflower', lightColor: 0xc8d4ff, inTown: 0.5 },
  wraithwood: { name: 'wraithwood_ghost', lightColor: 0xb0f0cc },
  palmreach: { name: 'palmreach_totem', lightColor: 0xffb878 },
  evergarden: { name: 'evergarden_flower', lightColor: 0xffd0a0 },
  galecrest: { name: 'galecrest_storm', lightColor: 0xffc890 },
  farshore_isle: { name: 'farshore_coral', lightColor: 0xc8f0e0 },
};
const USUAL_LIGHT = new Vector3(0, 4.55, 0);
const FOOT_SINK = 0.1;
/** Yards beyond a hub's edge at which a lamp still shines on its square. */
const TOWN_EDGE = 6;
const FLAME = 'streetlamp:flame';

const lampUrl = ({ name }: StreetlampStyle) => `/models/props/streetlamp_${name}.glb`;
const lampModel = (style: StreetlampStyle) => dressingModel(lampUrl(style));

type Lit = Pick<ZoneDef, 'id' | 'lampsOf'>;
const ownStyle = ({ id, lampsOf = id }: Lit): StreetlampStyle | undefined => streetlampStyles[lampsOf];

export const streetlampModels = (zone: Lit): string[] => [ownStyle(zone) ?? USUAL_STYLE, USUAL_STYLE].map(lampUrl);

/** A plain post with a hooded flame, for when no lamp's file could be had: a road must not lie dark. */
function lampFixture(): Group {
  const fixture = new Group();
  const add = (name: string, color: number, pieces: readonly (readonly [BufferGeometry, height: number])[]) => {
    const geometry = mergeAll(pieces.map(([piece, height]) => piece.translate(0, height, 0)));
    if (!geometry) throw new Error('streetlamps: lamp fixture geometry failed to merge');
    fixture.add(new Mesh(geometry, new MeshStandardMaterial({ name, color })));
  };
  add('iron', 0x3a3634, [
    [new CylinderGeometry(0.075, 0.135, 2.8, 6), 1.4],
    [new CylinderGeometry(0.16, 0.19, 0.13, 6), 2.76],
    [new ConeGeometry(0.25, 0.2, 6).rotateX(Math.PI), 2.92],
    [new ConeGeometry(0.29, 0.3, 6), 3.43],
    [new ConeGeometry(0.07, 0.16, 4), 3.66],
  ]);
  add('flame', 0xffe2a0, [[new ConeGeometry(0.13, 0.34, 6), 3.14]]);
  return fixture;
}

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
export function buildStreetlamps(
  zone: Lit & Pick<ZoneDef, 'hub'>,
  lamps: readonly Omit<RoadsideSite, 'areaId'>[],
): ZoneFeature {
  const { id: zoneId, hub } = zone;
  const group = Object.assign(new Group(), { name: `streetlamps-${zoneId}` });
  if (lamps.length === 0) return { group, cullGroups: [] };
  const style = [ownStyle(zone), USUAL_STYLE].find((each) => each && lampModel(each)) ?? USUAL_STYLE;
  const { parts, socket } = fitStreetlampAsset(style.name, lampModel(style) ?? lampFixture());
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
  const { streetlamp } = nightLooks;
  const lightAt = ({ x, y, z }: Vector3) => {
    const share = distXZ({ x, z }, hub) < hub.radius + TOWN_EDGE ? (style.inTown ?? 1) : 1;
    return lightSite(x, y, z, { ...streetlamp, color: style.lightColor, intensity: share * streetlamp.intensity });
  };
  registerLightAnchors(`streetlamps:${zoneId}`, lights.map(lightAt));
  return { group, drawDistance: 200, update: (_, frame) => posts.update(frame), dispose: () => posts.dispose() };
}
