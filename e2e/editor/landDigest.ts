import type { BufferGeometry, InstancedMesh, Mesh, Object3D } from 'three';
import type { Plant } from '../../src/render/terrain/plants/plant';
import type { MapAuthor } from './mapAuthor';

/** Of each piece of ground, and of all that stands on it, in numbers that are alike where the pictures are. */
export type LandDigest = Record<string, string[]>;

/** Once nothing is being built any more. */
export async function digestLand(author: MapAuthor): Promise<LandDigest> {
  await author.quiet();
  return author.page.evaluate(() => {
    const { renderer, sim } = window.__editor.viewport3d ?? {};
    if (!renderer || !sim) throw new Error('There is no 3D view');
    const { land, scene } = renderer;
    // What is within reach, whether or not the camera sees it.
    const around: { trees: Plant[] | null; dressing: Plant[] | null }[] = Reflect.get(land.foliage, 'around');
    const round = (value: number) => Math.round(value * 50) / 50;
    const sumOf = (values: ArrayLike<number>) => {
      let sum = 0;
      for (let i = 0; i < values.length; i++) sum = (sum * 31 + Math.round(values[i] * 20)) % 1_000_003;
      return sum;
    };
    const corners = ({ attributes }: BufferGeometry) =>
      `${attributes.position.count} ${sumOf(attributes.position.array)}`;
    const placeOf = ({ boundingBox, boundingSphere }: BufferGeometry) =>
      boundingBox
        ? `${round(boundingBox.min.x)},${round(boundingBox.min.z)}`
        : boundingSphere
          ? `${round(boundingSphere.center.x)},${round(boundingSphere.center.z)}`
          : '';
    const meshesIn = (root: Object3D) => {
      const found: string[] = [];
      root.traverse((object) => {
        const mesh = object as InstancedMesh;
        if (!(object as Mesh).isMesh) return;
        if (!mesh.isInstancedMesh) {
          mesh.geometry.computeBoundingBox();
          found.push(`${mesh.name} ${placeOf(mesh.geometry)} ${corners(mesh.geometry)}`);
          return;
        }
        const { array } = mesh.instanceMatrix;
        for (let i = 12; i < 16 * mesh.count; i += 16)
          found.push(`copy ${[array[i], array[i + 1], array[i + 2]].map(round)}`);
      });
      return found.sort();
    };
    const shown = (land.terrain.group.children as Mesh[]).filter(({ visible }) => visible);
    return {
      ground: shown.map(({ geometry }) => `${placeOf(geometry)} ${corners(geometry)}`).sort(),
      water: meshesIn(land.water.group),
      props: scene.children
        // Birds go their own way.
        .filter(({ userData, name }) => userData.renderCategory === 'props' && name !== 'ambient-life')
        .flatMap(meshesIn)
        .sort(),
      placed: renderer.placedAssets ? meshesIn(renderer.placedAssets.group) : [],
      plants: around
        .flatMap(({ trees, dressing }) => [...(trees ?? []), ...(dressing ?? [])])
        .map(({ model, x, y, z }) => `${model} ${[x, y, z].map(round)}`)
        .sort(),
      people: [...sim.entities.values()]
        .filter(({ kind }) => kind !== 'player')
        .map(({ templateId, pos: { x, y, z } }) => `${templateId} ${[x, y, z].map(round)}`)
        .sort(),
    };
  });
}

/** What only one of the two has, a few of each kind. */
export function differences(a: LandDigest, b: LandDigest): string[] {
  return Object.keys(a).flatMap((kind) => {
    const only = (of: string[], other: string[]) => {
      const known = new Set(other);
      return of.filter((line) => !known.has(line));
    };
    const [gone, come] = [only(a[kind], b[kind]), only(b[kind], a[kind])];
    return gone.length + come.length === 0
      ? []
      : [
          `${kind}: ${gone.length} of ${a[kind].length} only edited: ${gone.slice(0, 6).join(' | ')}; ${come.length} of ${b[kind].length} only opened anew: ${come.slice(0, 6).join(' | ')}`,
        ];
  });
}
