// From a builder to a file: fits the model to its box, bakes its shade and sorts its faces into meshes.

import { Box3, Color, Vector3 } from 'three';
import { LEG } from '../../../../src/game/content/models/decor/decorModel';
import type { ArtRow } from '../../pipeline/artRow';
import { type GlbMesh, type GlbNode, writeGlb } from '../kit/glb';
import { bakeShade } from './bakeShade';
import type { Faces, Triple } from './faces';
import { type Paint, SOFT, type Stuff } from './paints';
import { soften } from './soften';
import { SolidModel } from './solidModel';

/** Beyond this a fitted model no longer looks as it was drawn: mend the builder. */
const MOST_STRETCH = 1.18;

interface ModelOptions {
  /** Rules and loaders count on this box; the model is centred and stretched to fill it exactly. */
  size?: Readonly<Triple>;
  /** It is drawn and shaded as large as it will stand, and then shrunk to `size`. */
  miniature?: boolean;
  /** For the town's atlas: one mesh a paint, its colour in the material. Else the corners carry the colours. */
  town?: boolean;
  /** How deep it is meant to stand in the ground. */
  groundY?: number;
  /** One mesh of this name for all that doesn't shine. */
  bodyName?: string;
  /** Square yards. A stuff that covers less isn't worth a draw call, and joins the hard one that covers most. */
  leastMesh?: number;
}

export function modelRow(path: string, build: (model: SolidModel) => void, options: ModelOptions = {}): ArtRow {
  return {
    path,
    wave: 1,
    make: (random) => writeGlb({ nodes: nodesOf(path, build, options, () => random.next()) }),
  };
}

export interface PackedModel extends ModelOptions {
  build(model: SolidModel): void;
  /** How deep its foot stands below the floor. */
  sunk?: number;
}

/** Many small models that are always wanted together, in one file: each is a node of its name. */
export function packRow(path: string, wave: number, models: Record<string, PackedModel>): ArtRow {
  return {
    path,
    wave,
    cost: 4,
    make: (random) =>
      writeGlb({
        nodes: Object.entries(models).map(([name, { build, sunk = 0, ...options }]) => ({
          name,
          translation: [0, -sunk, 0] as const,
          children: nodesOf(`${path}#${name}`, build, options, () => random.next()),
        })),
      }),
  };
}

export function nodesOf(
  path: string,
  build: (model: SolidModel) => void,
  options: ModelOptions,
  random: () => number,
): GlbNode[] {
  const model = new SolidModel(random);
  build(model);
  model.dropBuriedFaces();
  const { size, miniature } = options;
  const drawnAt = size && miniature ? boxOf(model).getSize(new Vector3()).y / size[1] : 1;
  if (size) fit(path, model, size.map((side) => side * drawnAt) as Triple);
  const largest = Math.max(...boxOf(model).getSize(new Vector3()).toArray());
  const lit = [...model.parts].filter(([paint]) => paint.stuff).map(([, faces]) => faces);
  bakeShade(lit, Math.min(1.7, 0.45 * largest), options.groundY ?? 0);
  for (const { positions } of model.parts.values()) for (let i = 0; i < positions.length; i++) positions[i] /= drawnAt;
  const sockets = [...model.sockets].map(([name, translation]): GlbNode => ({ name, translation }));
  const legs = model.legs.map(
    ({ foot, radius }, k): GlbNode => ({ name: `${LEG}${k}`, translation: foot, scale: [radius, 1, radius] }),
  );
  return [...meshesOf(model, options).map((mesh) => ({ name: mesh.material.name, mesh })), ...sockets, ...legs];
}

function boxOf(model: SolidModel): Box3 {
  const box = new Box3();
  for (const { positions } of model.parts.values()) box.union(new Box3().setFromArray(positions));
  return box;
}

function fit(path: string, model: SolidModel, size: Readonly<Triple>): void {
  const box = boxOf(model);
  const drawn = box.getSize(new Vector3());
  const stretch = new Vector3(...size).divide(drawn);
  if (stretch.toArray().some((factor) => factor > MOST_STRETCH || factor < 1 / MOST_STRETCH)) {
    throw new Error(
      `${path} is drawn ${drawn
        .toArray()
        .map((side) => side.toFixed(2))
        .join(' x ')}, too far from ${size.join(' x ')}`,
    );
  }
  const foot = box.getCenter(new Vector3()).setY(box.min.y);
  const point = new Vector3();
  for (const place of [...model.sockets.values(), ...model.legs.map((leg) => leg.foot)])
    point.fromArray(place).sub(foot).multiply(stretch).toArray(place);
  for (const { positions, normals } of model.parts.values()) {
    for (let i = 0; i < positions.length; i += 3) {
      point.fromArray(positions, i).sub(foot).multiply(stretch).toArray(positions, i);
      point.fromArray(normals, i).divide(stretch).normalize().toArray(normals, i);
    }
  }
}

/** Whatever grows keeps apart. */
const GROWN: ReadonlySet<Stuff | null> = new Set<Stuff>(['Hedge', 'Rose', 'Twig', 'Leaves']);

function dropSmallMeshes(byName: Map<string, [Paint, Faces][]>, least: number): void {
  const built = [...byName]
    .filter(([, [[{ stuff }]]]) => stuff && !GROWN.has(stuff))
    .map(([name, parts]) => ({ name, parts, area: parts.reduce((sum, [, faces]) => sum + faces.area(), 0) }))
    .sort((a, b) => b.area - a.area);
  const host = built.find(({ name }) => !SOFT.has(name));
  for (const { name, parts, area } of built) {
    if (!host || name === host.name || area >= least) continue;
    host.parts.push(...parts);
    byName.delete(name);
  }
}

function meshesOf(model: SolidModel, { town, bodyName, leastMesh }: ModelOptions): GlbMesh[] {
  const byName = new Map<string, [Paint, Faces][]>();
  for (const [paint, faces] of model.parts) {
    const name = town || !paint.stuff ? paint.name : (bodyName ?? paint.stuff);
    byName.set(name, [...(byName.get(name) ?? []), [paint, faces]]);
  }
  if (leastMesh) dropSmallMeshes(byName, leastMesh);
  return [...byName].map(([name, parts]) => {
    const linear = (paint: Paint) => new Color(paint.hex).toArray() as Triple;
    const [[first]] = parts;
    let corners = 0;
    const mesh: GlbMesh = {
      material: { name, color: town ? linear(first) : undefined, emissive: first.stuff ? undefined : linear(first) },
      pos: parts.flatMap(([, faces]) => faces.positions),
      nor: parts.flatMap(([, faces]) => faces.normals),
      color: parts.flatMap(([paint, faces]) => {
        const colour = town ? [1, 1, 1] : linear(paint);
        return faces.tones.flatMap((tone) => colour.map((part) => part * Math.min(1, tone)));
      }),
      idx: parts.flatMap(([, faces]) => {
        const offset = corners;
        corners += faces.tones.length;
        return faces.indices.map((index) => index + offset);
      }),
    };
    return SOFT.has(name) ? soften(mesh) : mesh;
  });
}
