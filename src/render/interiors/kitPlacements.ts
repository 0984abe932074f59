// All pieces of an interior are poured into a few meshes, so that a hall costs a dozen draw calls whatever stands in it.

import { BufferAttribute, BufferGeometry, Color, Group, type Material, Mesh } from 'three';
import { clamp } from '../../game/content/shared/numbers';
import { type Breach, DEEPEST } from './givingWay';
import { interiorMaterial, type Setting } from './materials';
import { type Mould, mouldsOf, type Stuff } from './moulds';

/** The shell is floor and walls, and never cut open; what is overhead always is, or goes as a whole. None throws a shadow. */
export type Layer = 'shell' | 'overhead' | 'aloft' | Stuff;
type Triple = readonly [number, number, number];

/** Yards: what is out of sight is left out block by block. */
const BLOCK = 72;

class Sheet {
  private positions = new Float32Array(3 * 4096);
  private normals = new Int8Array(4 * 4096);
  private colours = new Uint16Array(4 * 4096);
  private fronts = new Int8Array(4 * 4096);
  private indices = new Uint32Array(3 * 4096);
  corners = 0;
  private used = 0;

  reserve(corners: number, indices: number): void {
    if ((this.corners + corners) * 3 > this.positions.length) {
      const size = Math.max(2 * (this.positions.length / 3), this.corners + corners);
      this.positions = grown(this.positions, 3 * size);
      this.normals = grown(this.normals, 4 * size);
      this.colours = grown(this.colours, 4 * size);
      this.fronts = grown(this.fronts, 4 * size);
    }
    if (this.used + indices > this.indices.length)
      this.indices = grown(this.indices, Math.max(2 * this.indices.length, this.used + indices));
  }

  /** `lit` is what is left of its colour where the walls run out into the air. */
  corner(
    x: number,
    y: number,
    z: number,
    nx: number,
    ny: number,
    nz: number,
    r: number,
    g: number,
    b: number,
    lit: number,
  ): void {
    const { corners, positions, normals, colours } = this;
    positions[3 * corners] = x;
    positions[3 * corners + 1] = y;
    positions[3 * corners + 2] = z;
    normals[4 * corners] = 127 * nx;
    normals[4 * corners + 1] = 127 * ny;
    normals[4 * corners + 2] = 127 * nz;
    colours[4 * corners] = 65535 * Math.min(1, r);
    colours[4 * corners + 1] = 65535 * Math.min(1, g);
    colours[4 * corners + 2] = 65535 * Math.min(1, b);
    colours[4 * corners + 3] = 65535 * lit;
    this.corners++;
  }

  /** For the corners since `first`: the way to whoever sees them. */
  front(first: number, x: number, y: number, z: number): void {
    for (let k = first; k < this.corners; k++) {
      this.fronts[4 * k] = 127 * x;
      this.fronts[4 * k + 1] = 127 * y;
      this.fronts[4 * k + 2] = 127 * z;
    }
  }

  /** The same for what stands behind a breached wall, or leans over a whole one: it is seen from where one sees the wall. */
  behind(first: number, { x, z, yaw }: Breach): void {
    const [toX, toZ] = [Math.sin(yaw), Math.cos(yaw)];
    this.front(first, toX, 0, toZ);
    for (let k = first; k < this.corners; k++) {
      const depth = (x - this.positions[3 * k]) * toX + (z - this.positions[3 * k + 2]) * toZ;
      this.fronts[4 * k + 3] = 127 * clamp(depth / DEEPEST, -1, 1);
    }
  }

  /** Draws in all corners since `first` that lie beyond. */
  keepWithin(first: number, { halfX, zMin, zMax }: Bounds): void {
    const { positions } = this;
    for (let at = 3 * first; at < 3 * this.corners; at += 3) {
      positions[at] = Math.min(halfX, Math.max(-halfX, positions[at]));
      positions[at + 2] = Math.min(zMax, Math.max(zMin, positions[at + 2]));
    }
  }

  index(corner: number): void {
    this.indices[this.used++] = corner;
  }

  mesh(material: Material, layer: Layer): Mesh {
    const count = this.corners;
    const geometry = new BufferGeometry()
      .setAttribute('position', new BufferAttribute(this.positions.slice(0, 3 * count), 3))
      .setAttribute('normal', new BufferAttribute(this.normals.slice(0, 4 * count), 4, true))
      .setAttribute('color', new BufferAttribute(this.colours.slice(0, 4 * count), 4, true))
      .setAttribute('aFront', new BufferAttribute(this.fronts.slice(0, 4 * count), 4, true))
      .setIndex(new BufferAttribute(this.indices.slice(0, this.used), 1));
    const mesh = new Mesh(geometry, material);
    mesh.castShadow = layer === 'stone' || layer === 'plain';
    mesh.receiveShadow = layer !== 'glow';
    return mesh;
  }
}

function grown<List extends Float32Array | Int8Array | Uint16Array | Uint32Array>(list: List, length: number): List {
  const longer = new (list.constructor as new (length: number) => List)(length);
  longer.set(list);
  return longer;
}

interface Bounds {
  halfX: number;
  zMin: number;
  zMax: number;
}

export interface Finish {
  /** Multiplied over the piece's colours. */
  tint?: Color;
  /** The floor that it stands on, from which the walls' height is counted. */
  floor?: number;
  /** Part of the shell. */
  shell?: boolean;
  /** It reaches over the player, and gives way before him wherever it would hide him, or all of it at once. */
  overhead?: boolean | 'whole';
  /** Where it is seen higher up than the walls, or less high. */
  runOut?: RunOut;
  /** From anywhere else one looks through it: walls have but a front, and vaults are seen from below. */
  seenFrom?: 'front' | 'below' | Breach;
  /** What reaches beyond is cut off: from outside one would see it. */
  within?: Bounds;
}

/** Yards above the floor between which walls run out into the air's colour. */
export type RunOut = readonly [from: number, to: number];
/** For what is seen whole, however high it reaches. */
export const UNDIMMED: RunOut = [100, 101];

const WHITE = new Color(1, 1, 1);

export class KitPlacements {
  /** Yards by which all that follows is raised: what stands on a platform is built as on the ground. */
  lift = 0;
  private readonly sheets = new Map<string, Sheet>();
  private readonly missing = new Set<string>();

  constructor(
    private readonly flame: Color,
    private readonly runOut: RunOut,
    /** How much light reaches the floor at a point: less beside walls and pillars. */
    readonly openness: (x: number, z: number) => number,
    private readonly setting: Setting = 'roofed',
  ) {}

  /** Turned by `yaw`, after it has been scaled. */
  add(kind: string, x: number, y: number, z: number, yaw = 0, scale: number | Triple = 1, finish: Finish = {}): void {
    const pieces = mouldsOf(kind);
    if (!pieces) {
      if (!this.missing.has(kind)) console.warn(`dungeon: unknown module kind '${kind}'`);
      this.missing.add(kind);
      return;
    }
    const [sx, sy, sz] = typeof scale === 'number' ? [scale, scale, scale] : scale;
    const { lift } = this;
    const raised = lift && finish.floor !== undefined ? { ...finish, floor: finish.floor + lift } : finish;
    for (const piece of pieces) this.pour(piece, x, y + lift, z, yaw, sx, sy, sz, raised);
  }

  /** A piece that no pack holds: made for this one place. */
  lay(piece: Mould, finish: Finish = {}): void {
    this.pour(piece, 0, 0, 0, 0, 1, 1, 1, finish);
  }

  /** A line of light on the floor. */
  glowStrip(corners: readonly Triple[], colour: Color): void {
    this.face(corners, colour, 'glow');
  }

  /** Flat, its corners counter-clockwise as seen from outside. */
  face(corners: readonly Triple[], colour: Color, layer: Layer = 'shell'): void {
    const [a, b, c] = corners;
    const u = [b[0] - a[0], b[1] - a[1], b[2] - a[2]];
    const v = [c[0] - a[0], c[1] - a[1], c[2] - a[2]];
    const normal = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]];
    const length = Math.hypot(...normal) || 1;
    const [nx, ny, nz] = normal.map((part) => part / length);
    const sheet = this.sheetAt(layer, a[0], a[2]);
    sheet.reserve(corners.length, 3 * (corners.length - 2));
    const first = sheet.corners;
    for (const [x, y, z] of corners) sheet.corner(x, y + this.lift, z, nx, ny, nz, colour.r, colour.g, colour.b, 1);
    for (let k = 2; k < corners.length; k++) for (const corner of [0, k - 1, k]) sheet.index(first + corner);
  }

  build(): Group {
    const group = new Group();
    for (const mesh of this.meshes()) group.add(mesh);
    return group;
  }

  /** One at a time, for who can't wait for all of them at once. */
  *meshes(): Generator<Mesh> {
    for (const [key, sheet] of this.sheets) {
      const layer = key.slice(0, key.indexOf(' ')) as Layer;
      yield sheet.mesh(interiorMaterial(layer, this.setting), layer);
    }
  }

  private sheetAt(layer: Layer, x: number, z: number): Sheet {
    const key = `${layer} ${Math.floor(x / BLOCK)} ${Math.floor(z / BLOCK)}`;
    let sheet = this.sheets.get(key);
    if (!sheet) {
      sheet = new Sheet();
      this.sheets.set(key, sheet);
    }
    return sheet;
  }

  private pour(
    { stuff, burns, positions, normals, colours, indices }: Mould,
    x: number,
    y: number,
    z: number,
    yaw: number,
    sx: number,
    sy: number,
    sz: number,
    {
      tint = WHITE,
      shell = false,
      overhead = false,
      floor = overhead ? this.lift : y,
      runOut = this.runOut,
      seenFrom,
      within,
    }: Finish,
  ): void {
    const layer = overhead === 'whole' ? 'aloft' : overhead ? 'overhead' : shell ? 'shell' : stuff;
    const sheet = this.sheetAt(stuff === 'glow' ? stuff : layer, x, z);
    const count = positions.length / 3;
    sheet.reserve(count, indices.length);
    const first = sheet.corners;
    const sin = Math.sin(yaw);
    const cos = Math.cos(yaw);
    const [fromY, toY] = runOut;
    const glows = stuff === 'glow';
    // Plain statements: this runs over every corner of a keep while its player waits at the door.
    for (let k = 0; k < 3 * count; k += 3) {
      const px = positions[k] * sx;
      const py = positions[k + 1] * sy;
      const pz = positions[k + 2] * sz;
      const wx = x + px * cos + pz * sin;
      const wz = z - px * sin + pz * cos;
      let nx = normals[k] / sx;
      let ny = normals[k + 1] / sy;
      let nz = normals[k + 2] / sz;
      const length = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
      nx /= length;
      ny /= length;
      nz /= length;
      const height = y + py - floor;
      const lit = 1 - Math.min(1, Math.max(0, (height - fromY) / (toY - fromY)));
      // Corners are dark: where the floor meets a wall, and at the wall's own foot.
      const open = !glows && !overhead && height < 0.4 && ny > 0.3 ? this.openness(wx, wz) : 1;
      sheet.corner(
        wx,
        y + py,
        wz,
        nx * cos + nz * sin,
        ny,
        -nx * sin + nz * cos,
        burns ? this.flame.r : glows ? colours[k] : colours[k] * tint.r * open,
        burns ? this.flame.g : glows ? colours[k + 1] : colours[k + 1] * tint.g * open,
        burns ? this.flame.b : glows ? colours[k + 2] : colours[k + 2] * tint.b * open,
        glows ? 1 : lit * lit * (3 - 2 * lit),
      );
    }
    if (seenFrom === 'front') sheet.front(first, sin, 0, cos);
    else if (seenFrom === 'below') sheet.front(first, 0, -1, 0);
    else if (seenFrom) sheet.behind(first, seenFrom);
    if (within) sheet.keepWithin(first, within);
    for (let k = 0; k < indices.length; k++) sheet.index(first + indices[k]);
  }
}
