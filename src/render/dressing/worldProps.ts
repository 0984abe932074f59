import {
  BoxGeometry,
  BufferAttribute,
  type BufferGeometry,
  CylinderGeometry,
  Group,
  type Matrix4,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  Vector3,
} from 'three';
import { decorModels, isDecorKey } from '../../game/content/models/decor';
import { type DecorModel, LEG } from '../../game/content/models/decor/decorModel';
import { dyesFor } from '../../game/content/models/villageLooks';
import { distXZ } from '../../game/content/shared/geometry';
import { hash01 } from '../../game/content/shared/noise';
import { lerp } from '../../game/content/shared/numbers';
import type { Steps } from '../../game/content/shared/steps';
import { biomeAt } from '../../game/content/terrain/biomes';
import type { PlacedDecor } from '../../game/content/towns/placedDecor';
import { pointAtBearing } from '../../game/content/towns/plan';
import type { FenceProp } from '../../game/content/zones/assembly';
import { dressingModel, tryInSteps } from './dressingModels';
import { bakeMaterial, mergeAll } from './merging/geometry';
import { HIDING_HEIGHT } from './occluder';
import { type PreparedPropAsset, propAssetMeshes, propMaterial, townPropMaterial } from './propAssets';
import { PropsView } from './propsView';
import { type GroundAt, segmentOnTerrain, townTemplate } from './town/townTemplates';
import { bakeTemplatePieces, groupedBy, meshOf, placementMatrix } from './zoneFeature';

const PICKET_FENCE = { url: '/models/props/fence.glb', size: [4, 0.9, 0.28] } as const;
const fenceKinds = { stone: decorModels.fenceStone, palisade: decorModels.fencePalisade };
const fenceOf = ({ kind, model }: FenceProp) => (model ? decorModels[model] : kind ? fenceKinds[kind] : PICKET_FENCE);
export const fenceModel = (fence: FenceProp): string => fenceOf(fence).url;

const UNSTRETCHED = [1, 1, 1] as const;
function* addEach<Thing>(things: readonly Thing[], add: (thing: Thing) => void): Steps {
  for (const thing of things) {
    add(thing);
    yield;
  }
}

/** Every prop that no town draws. */
export function* buildWorldProps(
  decor: readonly PlacedDecor[],
  fences: readonly FenceProp[],
  groundAt: GroundAt,
): Steps<PropsView> {
  const view = new PropsView();
  for (const alike of groupedBy(decor, ({ key }) => key).values())
    yield* tryInSteps(addEach(alike, (placed) => addDecor(view, placed, groundAt)));
  for (const alike of groupedBy(fences, fenceModel).values())
    yield* tryInSteps(addEach(alike, (fence) => addFence(view, fence, groundAt)));
  yield* view.bake();
  return view;
}

export function decorMatrix(placed: PlacedDecor): Matrix4 {
  return placementMatrix({ ...placed, s: placed.scale }).scale(new Vector3(...(placed.stretch ?? UNSTRETCHED)));
}

function bodyOf(url: string, form: Parameters<typeof propAssetMeshes>[1]): Object3D {
  return new Group().add(...propAssetMeshes(url, form).parts.map(meshOf));
}

/** Each corner goes up or down with the ground under it, so that uprights stay upright. */
function drape(body: Object3D, { x, z, scale }: PlacedDecor, groundAt: GroundAt): void {
  const middle = groundAt(x, z);
  const corner = new Vector3();
  for (const mesh of body.children) {
    if (!(mesh instanceof Mesh)) continue;
    // Not a clone, which would count as shared and never be freed.
    const geometry = mergeAll([mesh.geometry]) ?? mesh.geometry;
    const { position } = geometry.attributes;
    for (let i = 0; i < position.count; i++) {
      corner.fromBufferAttribute(position, i).applyMatrix4(body.matrix);
      position.setY(i, position.getY(i) + (groundAt(corner.x, corner.z) - middle) / scale);
    }
    mesh.geometry = geometry;
  }
}

function addDecor(view: PropsView, placed: PlacedDecor, groundAt: GroundAt): void {
  const { x, y, z, rot, scale } = placed;
  const { url, size, flat, aloft, spinner } = decorModels[placed.key];
  const [width, height, depth] = size.map((side, axis) => side * (placed.stretch ?? UNSTRETCHED)[axis]);
  const isSmall = height * scale < HIDING_HEIGHT;
  const body = bodyOf(url, { asBuilt: flat, plain: isSmall && !flat, dyes: dyesFor(placed.key, biomeAt(x, z)) });
  if (placed.drop > 0) body.add(...footingOf(placed));
  body.applyMatrix4(decorMatrix(placed));
  if (placed.bends) drape(body, placed, groundAt);
  if (flat) for (const mesh of body.children) mesh.castShadow = false;
  if (isSmall) view.addStatic(body);
  else {
    const footprint = { x, z, rot, hw: (width * scale) / 2, hd: (depth * scale) / 2 };
    view.registerProp(body, aloft === undefined ? footprint : { ...footprint, hangsFrom: y }, y + height * scale);
  }

  if (!spinner || !isDecorKey(spinner.key) || !dressingModel(decorModels[spinner.key].url)) return;
  const sails = bodyOf(decorModels[spinner.key].url, { plain: true });
  sails.position.y = -decorModels[spinner.key].size[1] / 2;
  const axle = new Group().add(sails);
  const hub = pointAtBearing(placed, rot, spinner.z * scale);
  axle.position.set(hub.x, y + spinner.y * scale, hub.z);
  axle.rotation.set(0, rot, 0.5, 'YXZ');
  axle.scale.setScalar(scale);
  view.addSpinner(axle, placed);
}

/** Yards. */
const FOOTING_STONE = { long: 1.1, high: 0.5 };

/** No stone is quite as light as the next. Each is two triangles. */
function laidInStones(shape: BufferGeometry): BufferGeometry {
  const stones = shape.toNonIndexed();
  const tones = new Float32Array(3 * stones.attributes.position.count);
  for (const part of tones.keys()) tones[part] = 0.68 + 0.32 * hash01(Math.floor(part / 18), 0, 5);
  return stones.setAttribute('color', new BufferAttribute(tones, 3));
}

/** Straight down, and each as thick as where it meets the ground. */
function legsOf({ url }: DecorModel, height: number): BufferGeometry[] {
  const leg = new CylinderGeometry(1, 1, height, 6, 1, true);
  const feet = dressingModel(url)?.children.filter(({ name }) => name.startsWith(LEG)) ?? [];
  return feet.map(({ position: { x, z }, scale }) => leg.clone().scale(scale.x, 1, scale.z).translate(x, 0, z));
}

/** They spread a little. */
function pilesOf({ bodies, piles = bodies }: DecorModel, height: number): BufferGeometry[] {
  return piles.map((body) => {
    const along = (half: number) => Math.ceil((2 * half) / FOOTING_STONE.long);
    const courses = along('r' in body ? body.r : body.hw) > 1 ? Math.ceil(height / FOOTING_STONE.high) : 1;
    const shape =
      'r' in body
        ? new CylinderGeometry(body.r, body.r * (1 + 0.1 * height), height, 11, courses)
        : new BoxGeometry(2 * body.hw, height, 2 * body.hd, along(body.hw), courses, along(body.hd));
    return laidInStones(shape).translate(body.x ?? 0, 0, body.z ?? 0);
  });
}

/** What the thing stands on, continued down to the lowest ground. */
function footingOf({ key, drop, scale }: PlacedDecor): Mesh[] {
  const model = decorModels[key];
  const height = (drop + 0.3) / scale;
  const legs = legsOf(model, height);
  const paint = new MeshStandardMaterial({ name: legs.length ? 'Wood' : 'Stone', color: model.footing });
  // In one piece: a house on stilts has nine of them.
  const block = mergeAll(legs.length ? legs : pilesOf(model, height))?.translate(0, 0.03 - height / 2, 0);
  if (!block) return [];
  return bakeTemplatePieces(new Mesh(block, paint)).map((piece) =>
    meshOf({ geometry: bakeMaterial(piece), material: propMaterial(paint) }),
  );
}

/** In lengths, each of which follows the ground. */
function addFence(view: PropsView, fence: FenceProp, groundAt: GroundAt): void {
  const {
    url,
    size: [length, usualHeight, usualWidth],
  } = fenceOf(fence);
  const { x1, z1, x2, z2, height = usualHeight, width = usualWidth } = fence;
  const model = url === PICKET_FENCE.url ? picketFence() : propAssetMeshes(url, { plain: true });
  const along = (share: number) => ({ x: lerp(x1, x2, share), z: lerp(z1, z2, share) });
  const lengths = Math.max(1, Math.round(distXZ(along(0), along(1)) / length));
  for (let k = 0; k < lengths; k++) {
    const body = new Group().add(...model.parts.map(meshOf));
    body.applyMatrix4(segmentOnTerrain(model, along(k / lengths), along((k + 1) / lengths), height, width, groundAt));
    view.addStatic(body);
  }
}

function picketFence(): PreparedPropAsset {
  const { opaque, size } = townTemplate(PICKET_FENCE.url);
  return { parts: opaque ? [{ geometry: opaque, material: townPropMaterial() }] : [], size };
}
