// A body is a list of parts. Each is meshed, thinned, shaded and tied to the bones; together they are one mesh.

import { clamp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Field, gradient, pullOnto } from './field';
import { type GlbClip, type GlbMaterial, type GlbMesh, type GlbNode, writeGlb } from './glb';
import { addVertex, emptyShape, mirroredShape, type Shape } from './grids';
import { across, between, bump, cross, times, unit, type Vec } from './maths';
import { channels, type Palette, paintSheet, paintUv } from './paint';
import { glbJoints, type Rig, type Shares, type WeightRule, weigher } from './rig';
import { type RawSurface, surface, thin } from './surface';

/** What a painter knows of a vertex. */
export interface Spot {
  x: number;
  y: number;
  z: number;
  normal: Vec;
  /** 1 under free sky, 0 in a fold. */
  open: number;
  /** Above 0 on ridges, below in creases. */
  edge: number;
  along: number;
  up: number;
  root: Vec;
}
export type Brush = (spot: Spot) => number;

/** One rigid bone, bones to be weighed by distance, or a rule of its own. */
export type Binding = string | string[] | WeightRule;

export interface Part {
  swatch: string;
  bind: Binding;
  field?: Field;
  /** Metres between samples of the field, and how many triangles are kept of it. */
  cell?: number;
  triangles?: number;
  /** Above 1 where thinning is to spare it. */
  importance?: Field;
  /** For what is no field. */
  shape?: () => Shape;
  /** Described on the left side only; the right is its mirror image. */
  pair?: boolean;
  /** It moves away from its neighbours, so neither may hide the other. */
  loose?: boolean;
  softness?: number;
  /** The place in the swatch, down and across. */
  shade?: Brush;
  tone?: Brush;
}

export const solid = (
  swatch: string,
  bind: Binding,
  triangles: number,
  field: Field,
  more: Partial<Part> = {},
): Part => ({
  swatch,
  bind,
  triangles,
  field,
  ...more,
});
export const shaped = (swatch: string, bind: Binding, shape: () => Shape, more: Partial<Part> = {}): Part => ({
  swatch,
  bind,
  shape,
  ...more,
});

export interface Vertex {
  place: Vec;
  normal: Vec;
  tone: number;
  shade: number;
  shares: Shares;
}
export interface Piece {
  swatch: string;
  vertices: Vertex[];
  idx: number[];
}

const { abs, cos, max, min, sin } = Math;
const DEFAULT_CELL = 0.008;
const SUNK = 0.009; // metres inside another part before a triangle is dropped
const SKY_STEPS = [0.015, 0.045, 0.12];
const EDGE_REACH = 0.013;

/** Painted metal: the sky above, a dark horizon, a little light from the ground. No reflection is computed. */
const metalShade: Brush = ({ normal: [, up], open, edge }) =>
  (0.52 + 0.44 * smoothstep(0.15, 0.8, up) - 0.2 * bump(up, 0.04, 0.14) + 0.12 * smoothstep(-0.2, -0.8, up)) *
    (0.55 + 0.5 * open) +
  0.9 * max(0, edge);
const plainShade: Brush = ({ y, normal, open, edge }) =>
  0.16 + 0.5 * open ** 1.3 + 0.06 * normal[1] + 0.07 * y + 0.5 * edge;
const plainTone: Brush = ({ y, edge }) => 0.3 + 0.19 * y + (edge > 0 ? 1.5 : 0.5) * edge;
/** Dark roots and edges, a light ridge. */
export const lockShade: Brush = ({ normal, open, along, up }) =>
  (0.5 + 0.28 * open + 0.1 * normal[1]) * (0.7 + 0.38 * along) + (up > 0 ? 0.1 : 0);

interface Solid {
  part: Part;
  raw: RawSurface;
  /** The field, cut short where it is far from its own box. */
  distance: (x: number, y: number, z: number, within: number) => number;
}

type Shading = Pick<Solid, 'distance'>;

function solidOf(part: Part, field: Field): Solid {
  const raw = surface(field, part.cell ?? DEFAULT_CELL);
  const { low, high } = raw;
  const distance: Solid['distance'] = (sx, y, z, within) => {
    const x = part.pair ? abs(sx) : sx;
    const away = max(low[0] - x, x - high[0], low[1] - y, y - high[1], low[2] - z, z - high[2]);
    return away >= within ? away : field(x, y, z);
  };
  return { part, raw, distance };
}

function visibleShape({ part, raw }: Solid, field: Field, solids: Solid[]): Shape {
  const covers = part.loose ? [] : solids.filter((other) => other.part !== part && !other.part.loose);
  const covered = (x: number, y: number, z: number) => {
    for (const { distance } of covers) if (distance(x, y, z, 0) < -SUNK) return true;
    return false;
  };
  const { pos, idx } = raw;
  // Plain loops: these run over some hundred thousand corners of every body.
  const sunk = new Uint8Array(pos.length / 3);
  for (let i = 0; i < pos.length; i += 3)
    if (covered(pos[i], pos[i + 1], pos[i + 2]) && (!part.pair || covered(-pos[i], pos[i + 1], pos[i + 2])))
      sunk[i / 3] = 1;
  const corners = new Uint32Array(idx.length);
  let count = 0;
  for (let i = 0; i < idx.length; i += 3) {
    if (sunk[idx[i]] && sunk[idx[i + 1]] && sunk[idx[i + 2]]) continue;
    for (let j = 0; j < 3; j++) corners[count++] = idx[i + j];
  }
  const shown = corners.subarray(0, count);
  const cell = part.cell ?? DEFAULT_CELL;
  const shape = emptyShape();
  const kept = new Map<number, number>();
  for (const i of thin({ ...raw, idx: shown }, part.triangles ?? 200, part.importance)) {
    if (!kept.has(i)) {
      const place = pullOnto(field, [pos[i * 3], pos[i * 3 + 1], pos[i * 3 + 2]], 2, cell * 0.3, cell / 2);
      kept.set(i, addVertex(shape, place, gradient(field, place, cell)));
    }
    shape.idx.push(kept.get(i) ?? 0);
  }
  return shape;
}

/** The share of open sky, felt by sampling the distance along a few rays in place of tracing them. */
function openness(solids: Shading[], [x, y, z]: Vec, n: Vec, u: Vec, v: Vec): number {
  let sum = 0;
  for (let ray = 0; ray < 6; ray++) {
    const [out, aside] = ray ? [0.62, 0.78] : [1, 0];
    const [dx, dy, dz] = n.map((w, i) => w * out + aside * (u[i] * cos(ray * 1.2566) + v[i] * sin(ray * 1.2566)));
    let free = 1;
    for (const t of SKY_STEPS) {
      const [px, py, pz] = [x + n[0] * 0.004 + dx * t, y + n[1] * 0.004 + dy * t, z + n[2] * 0.004 + dz * t];
      let far = t / 2;
      for (const { distance } of solids) far = min(far, distance(px, py, pz, far));
      free = min(free, (2 * max(0, far)) / t);
    }
    sum += free;
  }
  return sum / 6;
}

/** How much the skin falls away around a point. */
function edgeAt(field: Field, [x, y, z]: Vec, u: Vec, v: Vec): number {
  let sum = 0;
  for (const [a, b, c] of [times(u, EDGE_REACH), times(v, EDGE_REACH)])
    sum += field(x + a, y + b, z + c) + field(x - a, y - b, z - c);
  return clamp(sum / 4 / EDGE_REACH - 0.12, -0.5, 0.5);
}

const otherSide = (name: string) => name.replace(/\.[lr]$/, (side) => (side === '.l' ? '.r' : '.l'));

function paintPiece(part: Part, shape: Shape, rig: Rig | null, solids: Shading[]): Piece[] {
  const {
    bind,
    field,
    swatch,
    tone = plainTone,
    shade = /steel|gold|iron|copper/.test(swatch) ? metalShade : plainShade,
  } = part;
  const weigh: WeightRule =
    typeof bind === 'function'
      ? bind
      : typeof bind === 'string' || !rig
        ? () => ({ [String(bind)]: 1 })
        : weigher(rig, bind, part.softness);
  const vertices = shape.pos.map((place, i): Vertex => {
    const normal = shape.nor[i];
    const u = unit(across(abs(normal[1]) < 0.8 ? [0, 1, 0] : [1, 0, 0], normal));
    const v = cross(normal, u);
    const root = shape.root?.[i] ?? place;
    const [x, y, z] = place;
    const edge = field ? edgeAt(field, place, u, v) : 0;
    const spot = {
      x,
      y,
      z,
      normal,
      root,
      edge,
      open: openness(solids, place, normal, u, v),
      along: shape.along[i],
      up: shape.up[i],
    };
    // A lock swings with the skin it grows from, its tip only a little with what it lies on.
    const [wx, wy, wz] = typeof bind === 'function' ? place : between(root, place, 0.35);
    return { place, normal, tone: tone(spot), shade: shade(spot), shares: weigh(wx, wy, wz) };
  });
  const piece = { swatch, vertices, idx: shape.idx };
  if (!part.pair) return [piece];
  const { pos, nor, idx } = mirroredShape(shape);
  const flipped = vertices.map((vertex, i) => ({
    ...vertex,
    place: pos[i],
    normal: nor[i],
    shares: Object.fromEntries(Object.entries(vertex.shares).map(([name, share]) => [otherSide(name), share])),
  }));
  return [piece, { swatch, vertices: flipped, idx }];
}

/** `around` is what will surround the parts without being one of them: it only shades. */
export function sculpt(parts: Part[], rig: Rig | null, around?: Field): Piece[] {
  const solids = parts.flatMap((part) => (part.field ? [solidOf(part, part.field)] : []));
  const shading: Shading[] = around ? [...solids, { distance: around }] : solids;
  return parts.flatMap((part) => {
    const own = solids.find((candidate) => candidate.part === part);
    const shape = own && part.field ? visibleShape(own, part.field, solids) : (part.shape?.() ?? emptyShape());
    return paintPiece(part, shape, rig, shading);
  });
}

/** The swatches that some parts use, in the order they get on the sheet. */
export const swatchesOf = (users: { swatch: string }[]) => [...new Set(users.map(({ swatch }) => swatch))];

export function sheetOf(names: string[], palette: Palette, format?: 'png' | 'webp'): Uint8Array {
  const unknown = names.find((name) => !palette[name]);
  if (unknown) throw new Error(`no colour for "${unknown}"`);
  return paintSheet(
    names.map((name) => palette[name]),
    format,
  );
}

/** The four largest shares, summing to 1. */
export function topShares(shares: Shares): [string, number][] {
  const top = Object.entries(shares)
    .filter(([, share]) => share > 0)
    .sort((a, b) => b[1] - a[1])
    .slice(0, 4);
  const sum = top.reduce((total, [, share]) => total + share, 0);
  return top.map(([name, share]) => [name, share / sum]);
}

export function meshOf(pieces: Piece[], swatches: string[], rig: Rig | null, material: GlbMaterial): GlbMesh {
  const mesh = { pos: [] as number[], nor: [] as number[], uv: [] as number[], idx: [] as number[] };
  const skin = { joints: [] as number[], weights: [] as number[] };
  for (const { swatch, vertices, idx } of pieces) {
    const first = mesh.pos.length / 3;
    for (const i of idx) mesh.idx.push(first + i);
    for (const { place, normal, tone, shade, shares } of vertices) {
      mesh.pos.push(...place);
      mesh.nor.push(...normal);
      mesh.uv.push(...paintUv(swatches.indexOf(swatch), tone, shade));
      const top = topShares(shares);
      for (let i = 0; rig && i < 4; i++) {
        skin.joints.push(top[i] ? rig.names.indexOf(top[i][0]) : 0);
        skin.weights.push(top[i]?.[1] ?? 0);
      }
    }
    if (skin.joints.includes(-1)) throw new Error(`a part in "${swatch}" hangs on an unknown joint`);
    if (![mesh.pos, mesh.nor, mesh.uv].every((list) => list.slice(first * 2).every(Number.isFinite)))
      throw new Error(`a part in "${swatch}" has no place`);
  }
  return { material, ...mesh, ...(rig && skin) };
}

export interface Figure {
  pieces: Piece[];
  palette: Palette;
  rig: Rig | null;
  clips?: Record<string, GlbClip>;
  /** What nearly all of it is made of, when that has a grain: the game lays its relief over it from near. */
  stuff?: 'bark' | 'wood' | 'stone' | 'canvas';
  /** A node to put it all under. */
  under?: GlbNode;
}

/** One mesh on one sheet, and one more for each colour that glows. */
export function writeFigure(name: string, { pieces, palette, rig, clips, stuff, under }: Figure): Promise<Uint8Array> {
  const swatches = swatchesOf(pieces);
  const image = sheetOf(swatches, palette);
  const node = (material: GlbMaterial, wanted: (swatch: string) => boolean, called = material.name): GlbNode => ({
    name: called,
    mesh: meshOf(
      pieces.filter(({ swatch }) => wanted(swatch)),
      swatches,
      rig,
      material,
    ),
  });
  const glowing = swatches
    .filter((swatch) => palette[swatch].glows)
    .map((glower) => {
      const [r, g, b] = channels(palette[glower].colors[0]).map((v) => v ** 2.2 * 0.8);
      return node({ name: `${glower}Glow`, image, emissive: [r, g, b] }, (swatch) => swatch === glower);
    });
  const nodes = [node({ name: stuff ?? name, image }, (swatch) => !palette[swatch].glows, name), ...glowing];
  return writeGlb({
    nodes: under ? [{ ...under, children: nodes }] : nodes,
    joints: rig ? glbJoints(rig) : undefined,
    clips,
  });
}
