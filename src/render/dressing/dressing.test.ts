import {
  BoxGeometry,
  Frustum,
  Group,
  type InstancedMesh,
  type Material,
  Matrix4,
  Mesh,
  MeshStandardMaterial,
  PerspectiveCamera,
  Vector3,
} from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { describe, expect, it } from 'vitest';
import { builtinWorld } from '../../game/content/builtinWorld';
import { distXZ } from '../../game/content/shared/geometry';
import { runAtOnce } from '../../game/content/shared/steps';
import { eastbrookTownLayout } from '../../game/content/towns/eastbrookTownLayout';
import { type BuildingPlot, emptyTownProps } from '../../game/content/zones/assembly';
import { registeredLightSites } from '../look/nightLights';
import type { Frame } from '../stage';
import { buildCampBraziers } from './buildCampBraziers';
import { FadingInstances } from './merging/fadingInstances';
import { FarShape } from './merging/farShape';
import { mirrorGeometryX } from './merging/geometry';
import { blocksView, Occluder, segmentRectEntry } from './occluder';
import { PropsView } from './propsView';
import { buildStationProps } from './town/buildStationProps';
import { buildStreetlamps } from './town/buildStreetlamps';
import { revealTownRootsNearCamera } from './town/townReveal';
import { bakeTownTemplate, segmentOnTerrain } from './town/townTemplates';
import { trianglesOf } from './town/townView';
import { buildEastbrookTown } from './zones/eastbrookTown';

const block = (name = 'stone') => new Mesh(new BoxGeometry(), new MeshStandardMaterial({ name }));
const template = bakeTownTemplate(new Group().add(block(), block('paneGlow')), 'house');
const frame = (eye: number[], subject: number[], dt = 1) => ({
  eye: new Vector3(...eye),
  subject: new Vector3(...subject),
  cullFar: 400,
  dt,
  reducedMotion: false,
});

it('takes the flame away with a lamp that fades', () => {
  const lamps = new FadingInstances([block()], [new Matrix4()], [block('flame')]);
  const flameSize = () => lamps.batches[1].instanceMatrix.array[5];
  lamps.update(frame([0, 0, -1], [0, 0, 6]));
  expect(flameSize()).toBe(0);
  lamps.update(frame([20, 0, -1], [20, 0, 6]));
  expect(flameSize()).toBe(1);
});

it('lights a road even when no lamp could be fetched', () => {
  const { group } = buildStreetlamps({ id: 'vale', hub: { x: 0, z: 0, radius: 9, name: 'Vale' } }, [
    { x: 4, y: 1, z: 6, roadYaw: 0 },
  ]);
  const [post, flame] = (group.children[0] as Group).children as InstancedMesh[];
  expect([post.count, flame.count, (flame.material as Material).name]).toEqual([1, 1, 'streetlamp:flame']);
  expect(registeredLightSites()).toMatchObject([{ x: 4, z: 6 }]);
});

it('takes a forge and its fire out of the view together with the smithy behind it', () => {
  const station = (type: 'forge' | 'loom', x: number) => ({ type, x, z: 0, rot: 0 });
  const smithy: BuildingPlot = { kind: 'house', x: 0, z: 4, w: 7, d: 5, rot: 0, height: 7 };
  const { group, update } = buildStationProps('vale', [station('forge', 0), station('loom', 30)], () => 0, [smithy]);
  const [forge, loom] = group.children.map(({ children }) => [...children] as InstancedMesh[]);
  expect(
    [forge, loom].map(
      (parts) => parts.filter(({ material }) => 'name' in material && material.name === 'flame').length,
    ),
  ).toEqual([1, 0]);
  const heights = () => [...forge, ...loom].map((part) => Math.sign(part.instanceMatrix.array[5]));
  const seen = (eye: number[], subject: number[]) => update?.(0, frame(eye, subject) as Frame);
  seen([0, 4, 14], [3.2, 1, -2.5]);
  expect(heights()).toEqual([0, 0, 1]);
  seen([20, 4, -9], [14, 1, -2.5]);
  expect(heights()).toEqual([1, 1, 1]);
});

it('takes the fire away with a brazier that fades, but not that of the low one beside it', () => {
  const place = { x: 0, y: 0, z: 0, rot: 0, scale: 1, drop: 0 };
  const { group, update } = buildCampBraziers('peaks', [
    { ...place, key: 'beacon' },
    { ...place, x: 0.9, key: 'brazier' },
  ]);
  const brazier = new Occluder(new Group().add(block()), { x: 0, z: 0, rot: 0, hw: 1, hd: 1 }, 5);
  const firesSeenFrom = (z: number) => {
    const seen = frame([0, 3, z], [0, 1, 6]);
    brazier.update(seen.eye, seen.subject, 1, false);
    update?.(0, seen as Frame);
    return [0, 1].map((fire) => (group.children[0] as InstancedMesh).instanceMatrix.array[16 * fire + 5] > 0);
  };
  expect([14, -3, 14].map(firesSeenFrom)).toEqual([
    [true, true],
    [false, true],
    [true, true],
  ]);
});

it('lets a hero be seen behind a great fire, whose logs hide nobody', () => {
  const place = { x: 0, y: 0, z: 0, rot: 0, scale: 1, drop: 0 };
  const { group, update } = buildCampBraziers('beach', [
    { ...place, key: 'strangersFire' },
    { ...place, z: 1, key: 'campfire' },
  ]);
  const burning = (z: number) => {
    update?.(0, frame([0, 3, z], [0, 1.3, 4]) as Frame);
    return [0, 1].map((fire) => (group.children[0] as InstancedMesh).instanceMatrix.array[16 * fire + 5] > 0);
  };
  expect([-4, 12].map(burning)).toEqual([
    [false, true],
    [true, true],
  ]);
});

it('leaves what the camera turns away from to the shadow pass', () => {
  const behind = new Matrix4().makeTranslation(0, 0, 40);
  const posts = new FadingInstances([block()], [behind, new Matrix4()]);
  const [batch] = posts.batches;
  const drawn = new Matrix4();
  const seenFrom = (z: number) => {
    const camera = new PerspectiveCamera();
    camera.position.z = z;
    camera.lookAt(0, 0, z < 20 ? 40 : 0);
    camera.updateMatrixWorld();
    const frustum = new Frustum().setFromProjectionMatrix(camera.projectionMatrix.multiply(camera.matrixWorldInverse));
    posts.update({ ...frame([0, 99, 0], [0, 99, 0]), frustum });
    batch.getMatrixAt(0, drawn);
    return [batch.count, drawn.elements[14]];
  };
  expect([seenFrom(20), seenFrom(19)]).toEqual([
    [1, 0],
    [1, 40],
  ]);
  Reflect.apply(batch.onBeforeShadow, batch, []);
  expect(batch.count).toBe(2);
});

it('gives a merged mesh fewer triangles from afar, unless it shines', () => {
  const trianglesAt = (name: string, distance: number) => {
    const things = mergeGeometries([new BoxGeometry(2, 2, 2), new BoxGeometry(0.1, 0.1, 0.1).translate(5, 0.1, 0.1)]);
    const mesh = new Mesh(things, new MeshStandardMaterial({ name }));
    const shape = new FarShape(mesh, [50, 100]);
    runAtOnce(shape.makeFor(distance));
    shape.show(distance);
    return trianglesOf(mesh.geometry);
  };
  expect([trianglesAt('stone', 20), trianglesAt('stone', 120), trianglesAt('paneGlow', 120)]).toEqual([24, 12, 24]);
});

describe('the town', () => {
  const townOn = (groundAt: (x: number, z: number) => number) =>
    runAtOnce(buildEastbrookTown(builtinWorld, groundAt, () => template));

  it('needs foundations only where the ground falls away from a door', () => {
    const depths = (groundAt: (x: number) => number) =>
      ['inn', 'bank'].map(
        (name) =>
          townOn(groundAt).group.getObjectByName(`eastbrookBuilding:eastbrook_${name}`)?.userData.foundationDepth,
      );
    expect(depths(() => 2)).toEqual([0, 0]);
    const [inn, bank] = depths((x) => -0.2 * x);
    expect(bank).toBeGreaterThan(1);
    expect(inn).toBeLessThan(bank);
  });

  it('draws every piece of wall once, one at each gate mirrored', () => {
    const { group } = townOn(() => 0);
    const count = (name: string) =>
      (group.getObjectByName(`eastbrookTownWallOpaque${name}Instances`) as InstancedMesh).count;
    expect([count(''), count('Mirrored')]).toEqual([20, 6]);
  });

  it('fades the one house between camera and player, and gives it back', () => {
    const town = townOn(() => 0);
    const inn = town.group.getObjectByName('eastbrookBuildingOpaque:eastbrook_inn') as Mesh;
    const solid = inn.material;
    town.update(frame([-17, 5, 21], [-8, 2, 11]));
    expect(town.roofs.filter((roof) => roof.hidden).map((roof) => roof.body)).toEqual([inn.parent]);
    expect(inn.material).toMatchObject({ transparent: true, opacity: 0 });
    town.update(frame([-17, 60, 21], [-8, 2, 11]));
    expect(inn.material).toBe(solid);
  });

  it('fades both posts of a gate while the camera is in it, and gives them back to their batch', () => {
    const town = townOn(() => 0);
    const fading = () => {
      const places: Vector3[] = [];
      town.group.traverseVisible((mesh) => {
        if (mesh instanceof Mesh && mesh.material.transparent) places.push(mesh.getWorldPosition(new Vector3()));
      });
      return places;
    };
    const [{ start, end }] = eastbrookTownLayout.wall.gates;
    const [x, z] = [(start.x + end.x) / 2, (start.z + end.z) / 2];
    town.update(frame([x, 4, z], [1.25 * x, 1.4, 1.25 * z]));
    for (const post of [start, end]) expect(fading().some((place) => distXZ(place, post) < 0.1)).toBe(true);

    town.update(frame([3 * x, 4, 3 * z], [3.25 * x, 1.4, 3.25 * z]));
    expect(fading()).toEqual([]);
    for (const batch of town.group.getObjectsByProperty('isInstancedMesh', true) as InstancedMesh[])
      for (let k = 0; k < batch.count; k++) expect(batch.instanceMatrix.array[16 * k + 5]).toBeGreaterThan(0);
  });

  it('is empty in a world without it', () => {
    const none = runAtOnce(buildEastbrookTown({ ...builtinWorld, props: emptyTownProps() }, () => 0));
    expect(none.staticRevealRoots()).toEqual([]);
  });

  it('shows what is within reach at once, and two ready roots a frame, nearest first', () => {
    const roots = [40, 12, 30, 20, 0].map((x) => ({
      object: new Group(),
      x,
      z: 0,
      isBuilding: x > 0,
      revealed: false,
    }));
    revealTownRootsNearCamera(roots, { rootReady: (root) => root !== roots[4].object }, 0, 0);
    expect(roots.filter((root) => root.revealed).map((root) => root.x)).toEqual([12, 30, 20]);
    expect(revealTownRootsNearCamera(roots, null, 0, 0)).toBe(2);
  });
});

it('lays a wall along a slope, and down into a hollow', () => {
  const footAt = (x: number, groundAt: (x: number) => number) =>
    new Vector3(x, 0, 0).applyMatrix4(segmentOnTerrain(template, { x: 0, z: 0 }, { x: 6, z: 0 }, 2, 0.5, groundAt)).y;
  expect(footAt(0.5, (x) => x / 2)).toBeCloseTo(3);
  expect(footAt(0, (x) => Math.abs(x - 3) - 3)).toBeCloseTo(-3);
});

it('keeps the faces of a mirror image outward', () => {
  const mirrored = mirrorGeometryX(new BoxGeometry());
  const stored = mirrored.attributes.normal.clone();
  mirrored.computeVertexNormals();
  for (const [k, value] of stored.array.entries()) expect(mirrored.attributes.normal.array[k]).toBeCloseTo(value);
});

it.each([
  ['from inside', [0, 0, 9, 0], 0],
  ['through its turned side', [-5, 0, 5, 0], 0.4],
  ['past it', [-5, 3, 5, 3], Infinity],
  ['away from it', [3, 0, 9, 0], Infinity],
] as const)('finds where a line enters a footprint %s', (_, [x0, z0, x1, z1], entry) => {
  expect(segmentRectEntry({ x: 0, z: 0, rot: Math.PI / 2, hw: 2, hd: 1 }, x0, z0, x1, z1)).toBeCloseTo(entry);
});

it.each([
  ['a post on the line of sight', [0, 5, 0.3], true],
  ['a post beside it, near the camera', [2, 1.5, 0.3], true],
  ['a post as far beside the player', [2, 7, 0.3], false],
  ['a post beyond him', [0, 9, 0.3], false],
  ['a house at the lens', [4.5, 0, 3], true],
  ['a house that the line only passes', [4.2, 6, 3], false],
  ['what hangs above the line', [0, 4, 3, 3.7], false],
  ['what hangs into it', [0, 4, 3, 3.5], true],
] as const)('knows whether %s blocks the view', (_, [x, z, half, hangsFrom], blocks) => {
  const footprint = { x, z, rot: 0, hw: half, hd: half, hangsFrom };
  expect(blocksView(footprint, 5, new Vector3(0, 4, 0), new Vector3(0, 1.4, 7))).toBe(blocks);
});

it('draws a prop by itself from near and merged from afar, its shadow merged always', () => {
  const view = new PropsView();
  const tent = block();
  tent.castShadow = true;
  view.registerProp(new Group().add(tent), { x: 0, z: 0, rot: 0, hw: 1, hd: 1 }, 3);
  runAtOnce(view.bake());
  const merged = view.group.getObjectByName('far-bake:0:0') as InstancedMesh;
  const solid = tent.material;

  view.update(frame([4, 1, 0], [-4, 1, 0]));
  expect([tent.visible, tent.castShadow, merged.count, tent.material.transparent]).toEqual([true, false, 0, true]);
  Reflect.apply(merged.onBeforeShadow, merged, []);
  expect(merged.count).toBe(1);

  view.update(frame([300, 1, 0], [290, 1, 0]));
  expect([tent.visible, merged.count, merged.visible, tent.material]).toEqual([false, 1, true, solid]);
  view.update(frame([500, 1, 0], [490, 1, 0]));
  expect(merged.visible).toBe(false);
});

it('takes the sails away with a mill that fades', () => {
  const view = new PropsView();
  const [mill, sails] = [new Group().add(block()), block()];
  view.registerProp(mill, { x: 0, z: 0, rot: 0, hw: 1, hd: 1 }, 9);
  view.addSpinner(sails, { x: 0, z: 0 });
  runAtOnce(view.bake());
  const areShownFrom = (x: number) => {
    view.update(frame([x, 1, 0], [x - 8, 1, 0]));
    return sails.visible;
  };
  expect([4, 20].map(areShownFrom)).toEqual([false, true]);
});
