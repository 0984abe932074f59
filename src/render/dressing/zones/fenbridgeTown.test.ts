import {
  Box3,
  BoxGeometry,
  Group,
  type InstancedMesh,
  Matrix4,
  Mesh,
  MeshStandardMaterial,
  Texture,
  Vector3,
} from 'three';
import { expect, it } from 'vitest';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { distXZ } from '../../../game/content/shared/geometry';
import { runAtOnce } from '../../../game/content/shared/steps';
import { fenbridgeTownLayout as layout } from '../../../game/content/towns/fenbridgeTownLayout';
import type { Footprint } from '../../../game/content/towns/town';
import { emptyTownProps } from '../../../game/content/zones/assembly';
import { fenbridgeCaptureRecords } from './fenbridgeOverlay';
import { addFenbridgeSurfaceUv } from './fenbridgeSurface';
import { buildFenbridgeTown } from './fenbridgeTown';

const block = (name: string) => new Mesh(new BoxGeometry(), new MeshStandardMaterial({ name }));
const model = new Group().add(block('stone'), block('paneGlow'));
const textures = { map: new Texture(), normal: null, roughness: null };
const townOn = (groundAt: (x: number, z: number) => number, world = builtinWorld) =>
  runAtOnce(buildFenbridgeTown(world, groundAt, textures, () => model));

it('draws each piece of palisade on the outline that the overlay gives it, none inside out', () => {
  const { group } = townOn(() => 0);
  const { colliders } = group.getObjectByName('fenbridgeCaptureOverlay')?.userData.captureRecords ?? {};
  const drawn = ['', 'Mirrored'].flatMap((hand) => {
    const batch = group.getObjectByName(`fenbridgeTownPalisade${hand}`) as InstancedMesh;
    return batch.userData.placementIds.map((id: string, index: number) => {
      const place = new Matrix4().fromArray(batch.instanceMatrix.array, 16 * index);
      const { center, halfWidth }: Footprint = colliders.find((outline: Footprint) => outline.id === id);
      const [from, to] = [-0.5, 0.5].map((x) => new Vector3(x, 0, 0).applyMatrix4(place));
      const piece = layout.wall.segments.find((segment) => segment.id === id);
      expect(distXZ(from.clone().lerp(to, 0.5), center)).toBeLessThan(0.01);
      expect(Math.abs(distXZ(from, to) - 2 * halfWidth)).toBeLessThan(0.4);
      expect(piece && distXZ(from, piece.start)).toBeLessThan(0.2);
      expect(place.determinant()).toBeGreaterThan(0);
      return id;
    });
  });
  expect(drawn.sort()).toEqual(layout.wall.segments.map(({ id }) => id));
});

it('stands each house at the height of its own door, on masonry down to the lowest ground', () => {
  const groundAt = (x: number, z: number) => 0.1 * x + 0.05 * z;
  const { group } = townOn(groundAt);
  for (const { id, sockets } of layout.buildings) {
    const house = group.getObjectByName(`fenbridgeBuilding:${id}`) as Group;
    const { x, z } = sockets.entrance.position;
    expect(house.position.y).toBeCloseTo(groundAt(x, z));
    expect(new Box3().setFromObject(house).min.y).toBeLessThanOrEqual(groundAt(house.position.x, house.position.z));
  }
  expect(group.userData.triangleStats.emittedFoundationTriangles).toBeGreaterThan(0);
});

it('hides its overlay until asked, and is empty in a world without it', () => {
  const { group } = townOn(() => 0);
  const overlay = group.getObjectByName('fenbridgeCaptureOverlay');
  expect(overlay?.visible).toBe(false);
  group.userData.setFenbridgeCaptureOverlay(true);
  expect(overlay?.visible).toBe(true);
  expect(fenbridgeCaptureRecords([]).services.map(({ kind }) => kind)).not.toContain('muster-board');

  const none = townOn(() => 0, { ...builtinWorld, props: emptyTownProps() });
  none.setCaptureOverlay(true);
  expect([none.staticRevealRoots(), none.group.userData.drawStats.colorDraws]).toEqual([[], 0]);
  expect(() =>
    runAtOnce(
      buildFenbridgeTown(
        builtinWorld,
        () => 0,
        textures,
        () => undefined,
      ),
    ),
  ).toThrow('Fenbridge town template is missing:');
});

it('keeps a model that is larger than a tile inside its cell of the atlas', () => {
  const { array } = addFenbridgeSurfaceUv(new BoxGeometry(30, 30, 30, 7, 7, 7), 'verticalDarkTimber').attributes.uv;
  const cells = new Set(Array.from(array, (share, k) => `${'uv'[k % 2]}${Math.floor(4 * share)}`));
  expect([...cells].sort()).toEqual(['u1', 'v2']);
});
