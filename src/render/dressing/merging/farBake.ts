// Props that can fade need meshes of their own, but only while one is near. Each cell of the world also holds them
// merged: that copy throws their shadows at all times, and stands in for them from afar.

import { Box3, InstancedMesh, type Material, Matrix4, Mesh, type Object3D } from 'three';
import type { Steps } from '../../../game/content/shared/steps';
import { materialsOf } from '../../assets/materials';
import type { Occluder } from '../occluder';
import { propMaterial } from '../propAssets';
import { groupedBy, instanceMatrices, meshOf, type TemplatePiece } from '../zoneFeature';
import { FarShape } from './farShape';
import { mergeCopies } from './mergeCopies';

const CELL = 56; // yards
const COARSER_FROM = [80, 140, 240]; // yards

export interface FarBakeCell {
  key: string;
  bounds: Box3;
  meshes: InstancedMesh[];
  /** The single meshes that these stand in for. */
  baked: Mesh[];
  hideables: Occluder[];
  /** Nothing of it is drawn yet. */
  held: boolean;
  farMode: boolean;
  shapes: FarShape[];
}

/** The middle of a cell lies on the origin, where the first town would else be cut in four. */
export function cellKeyAt(x: number, z: number): string {
  return `${Math.round(x / CELL)}:${Math.round(z / CELL)}`;
}

function meshesUnder(root: Object3D): Mesh[] {
  const meshes: Mesh[] = [];
  root.traverse((object) => {
    if (object instanceof Mesh && !(object instanceof InstancedMesh)) meshes.push(object);
  });
  return meshes;
}

/** One piece in world space for each material. Meshes that can't be merged are left out. */
function* mergeAlike(
  meshes: Mesh[],
  drawnWith = (material: Material) => material,
): Steps<(TemplatePiece & { sources: Mesh[] })[]> {
  const materialOf = (mesh: Mesh) => drawnWith(materialsOf(mesh)[0]);
  const pieces: (TemplatePiece & { sources: Mesh[] })[] = [];
  for (const sources of groupedBy(meshes, (mesh) => `${materialOf(mesh).uuid}|${mesh.castShadow}`).values()) {
    const material = materialOf(sources[0]);
    const copies = sources.map((mesh) => ({ geometry: mesh.geometry, place: mesh.matrixWorld }));
    const geometry = yield* mergeCopies(copies, material);
    if (geometry) pieces.push({ geometry, material, sources });
  }
  return pieces;
}

/** One for each material and cell, to stand in for the plain meshes under `root`, which must be at the origin. */
export function* mergeStaticMeshes(root: Object3D): Steps<Mesh[]> {
  root.updateMatrixWorld(true);
  const cells = groupedBy(meshesUnder(root), ({ matrixWorld: { elements } }) => cellKeyAt(elements[12], elements[14]));
  const merged: Mesh[] = [];
  for (const meshes of cells.values()) {
    for (const piece of yield* mergeAlike(meshes)) {
      merged.push(Object.assign(meshOf(piece), { castShadow: piece.sources[0].castShadow }));
    }
  }
  return merged;
}

/** It has faded out at that distance anyway, and so a whole cell is one draw call. */
const withoutRelief = (material: Material) => propMaterial(material, true);

export function* farBakeProps(root: Object3D, registrations: readonly Occluder[]): Steps<FarBakeCell[]> {
  root.updateMatrixWorld(true);
  const cells: FarBakeCell[] = [];
  for (const [key, hideables] of groupedBy(registrations, ({ footprint }) => cellKeyAt(footprint.x, footprint.z))) {
    const cell: FarBakeCell = {
      key,
      bounds: new Box3(),
      meshes: [],
      baked: [],
      hideables,
      held: false,
      farMode: false,
      shapes: [],
    };
    const meshes = hideables.flatMap(({ body }) => meshesUnder(body));
    for (const piece of yield* mergeAlike(meshes, withoutRelief)) {
      // An instance count of 0 or 1 switches it between passes without touching the scene.
      const mesh = instanceMatrices(piece, [new Matrix4()]);
      cell.bounds.expandByObject(mesh);
      mesh.name = `far-bake:${key}`;
      mesh.count = 0;
      mesh.onBeforeShadow = () => {
        mesh.count = 1;
      };
      mesh.onAfterShadow = () => {
        mesh.count = cell.farMode ? 1 : 0;
      };
      for (const source of piece.sources) source.castShadow = false;
      cell.baked.push(...piece.sources);
      cell.meshes.push(mesh);
      cell.shapes.push(new FarShape(mesh, COARSER_FROM));
      root.add(mesh);
      yield;
    }
    cells.push(cell);
  }
  return cells;
}

export function holdFarBakeCell(cell: FarBakeCell, held: boolean): void {
  if (held === cell.held) return;
  cell.held = held;
  for (const mesh of cell.meshes) mesh.visible = !held;
  for (const { body } of cell.hideables) body.visible = !held;
}

export function setFarBakeCellMode(cell: FarBakeCell, farMode: boolean, visible: boolean): void {
  for (const mesh of cell.meshes) mesh.visible = visible || !farMode;
  if (farMode === cell.farMode) return;
  cell.farMode = farMode;
  for (const mesh of cell.meshes) mesh.count = farMode ? 1 : 0;
  for (const mesh of cell.baked) mesh.visible = !farMode;
  if (farMode) for (const hideable of cell.hideables) hideable.restore();
}
