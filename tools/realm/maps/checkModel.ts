// Whether an uploaded model may be shown to others. It is loaded in their browsers, so it must be whole, bring all that it
// needs, and cost no more than a model may.

import { isRecord } from '../../../src/game/content/shared/records';
import { parseShallowJson } from '../routes/shallowJson';

const MAGIC = 0x46546c67; // "glTF"
const JSON_CHUNK = 0x4e4f534a;
const BINARY_CHUNK = 0x004e4942;
/** `unpacked` in bytes. */
const MOST = { triangles: 200_000, pictures: 8, side: 4096, nodes: 20_000, unpacked: 64e6 };
/** They unpack to more than they say, or need a decoder. */
const REFUSED_EXTENSIONS = ['KHR_draco_mesh_compression', 'EXT_meshopt_compression', 'EXT_mesh_gpu_instancing'];

const FLOAT = 5126;
const COMPONENT_BYTES: Partial<Record<number, number>> = { 5120: 1, 5121: 1, 5122: 2, 5123: 2, 5125: 4, [FLOAT]: 4 };
const COMPONENTS: Partial<Record<string, number>> = {
  SCALAR: 1,
  VEC2: 2,
  VEC3: 3,
  VEC4: 4,
  MAT2: 4,
  MAT3: 9,
  MAT4: 16,
};

type Json = Record<string, unknown>;

class Unfit extends Error {}

function demand(condition: unknown): asserts condition {
  if (!condition) throw new Unfit();
}

export function isSoundModel(file: Buffer): boolean {
  try {
    const { json, binary } = chunksOf(file);
    checkModel(json, binary);
    return true;
  } catch (error) {
    if (error instanceof Unfit || error instanceof SyntaxError || error instanceof RangeError) return false;
    throw error;
  }
}

function chunksOf(file: Buffer): { json: Json; binary: Buffer } {
  demand(file.length >= 20 && file.readUInt32LE(0) === MAGIC && file.readUInt32LE(4) === 2);
  demand(file.readUInt32LE(8) === file.length);
  const chunks: Buffer[] = [];
  let at = 12;
  for (const type of [JSON_CHUNK, BINARY_CHUNK]) {
    if (at === file.length && type === BINARY_CHUNK) break;
    demand(file.length >= at + 8 && file.readUInt32LE(at + 4) === type);
    const length = file.readUInt32LE(at);
    demand(at + 8 + length <= file.length);
    chunks.push(file.subarray(at + 8, at + 8 + length));
    at += 8 + length;
  }
  demand(at === file.length);
  const json: unknown = parseShallowJson(chunks[0]);
  demand(isRecord(json));
  return { json, binary: chunks[1] ?? Buffer.alloc(0) };
}

function rows(json: Json, field: string): Json[] {
  const value = json[field] ?? [];
  demand(Array.isArray(value) && value.every(isRecord));
  return value;
}

function whole(value: unknown, fallback?: number): number {
  const number = value ?? fallback;
  demand(typeof number === 'number' && Number.isSafeInteger(number) && number >= 0);
  return number;
}

function pick(list: readonly Json[], index: unknown): Json {
  const found = list[whole(index)];
  demand(found);
  return found;
}

function checkModel(json: Json, binary: Buffer): void {
  demand(isRecord(json.asset) && /^2\./.test(String(json.asset.version)));
  const required = json.extensionsRequired ?? [];
  const used = json.extensionsUsed ?? [];
  demand(Array.isArray(required) && required.length === 0 && Array.isArray(used));
  demand(!REFUSED_EXTENSIONS.some((name) => used.includes(name)));

  const buffers = rows(json, 'buffers');
  demand(buffers.length <= 1 && buffers.every(({ uri, byteLength }) => !uri && whole(byteLength) <= binary.length));
  const views = rows(json, 'bufferViews');
  for (const { buffer, byteOffset, byteLength } of views)
    demand(whole(buffer) === 0 && whole(byteOffset, 0) + whole(byteLength) <= binary.length);
  const accessors = rows(json, 'accessors');
  for (const accessor of accessors) checkAccessor(accessor, views);
  checkPictures(rows(json, 'images'), views, binary);
  demand(unpackedBytes(json, views, accessors) <= MOST.unpacked);
  demand(trianglesOf(json, accessors) <= MOST.triangles);
}

function checkAccessor({ bufferView, byteOffset, componentType, count, type, sparse }: Json, views: Json[]): void {
  // Without data of its own it would be as many zeros as it likes.
  demand(!sparse);
  const { byteLength, byteStride } = pick(views, bufferView);
  const size = (COMPONENT_BYTES[Number(componentType)] ?? 0) * (COMPONENTS[String(type)] ?? 0);
  const stride = whole(byteStride, size);
  demand(size > 0 && stride >= size && whole(count) > 0);
  demand(whole(byteOffset, 0) + (whole(count) - 1) * stride + size <= whole(byteLength));
}

/**
 * What the loader copies out of the file: each view, though they may all be the same bytes, and normalized values anew for
 * each channel that they animate.
 */
function unpackedBytes(json: Json, views: Json[], accessors: Json[]): number {
  let bytes = views.reduce((sum, { byteLength }) => sum + whole(byteLength), 0);
  for (const animation of rows(json, 'animations')) {
    const samplers = rows(animation, 'samplers');
    for (const channel of rows(animation, 'channels')) {
      const { input, output } = pick(samplers, channel.sampler);
      const { componentType, normalized, count, type } = pick(accessors, output);
      demand(pick(accessors, input).componentType === FLOAT && (componentType === FLOAT || normalized));
      if (normalized) bytes += 4 * whole(count) * (COMPONENTS[String(type)] ?? 0);
    }
  }
  return bytes;
}

function checkPictures(images: Json[], views: Json[], binary: Buffer): void {
  demand(images.length <= MOST.pictures);
  for (const { uri, bufferView } of images) {
    demand(!uri);
    const { byteOffset, byteLength } = pick(views, bufferView);
    const from = whole(byteOffset, 0);
    const size = pictureSize(binary.subarray(from, from + whole(byteLength)));
    demand(size && Math.min(...size) > 0 && Math.max(...size) <= MOST.side);
  }
}

const PNG = Buffer.from('89504e470d0a1a0a0000000d49484452', 'hex');

/** By the header of a PNG or a JPEG. */
function pictureSize(bytes: Buffer): [width: number, height: number] | null {
  if (bytes.length > PNG.length + 8 && bytes.subarray(0, PNG.length).equals(PNG))
    return [bytes.readUInt32BE(PNG.length), bytes.readUInt32BE(PNG.length + 4)];
  if (bytes.length < 4 || bytes.readUInt16BE(0) !== 0xffd8) return null;
  for (let at = 2; at + 9 < bytes.length; ) {
    if (bytes[at] !== 0xff) return null;
    const marker = bytes[at + 1];
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return [bytes.readUInt16BE(at + 7), bytes.readUInt16BE(at + 5)];
    at += 2 + bytes.readUInt16BE(at + 2);
  }
  return null;
}

/** As drawn: a mesh counts for every node that shows it. The nodes must be a tree. */
function trianglesOf(json: Json, accessors: Json[]): number {
  const meshes = rows(json, 'meshes').map((mesh) =>
    rows(mesh, 'primitives').reduce((sum, { attributes, indices, mode }) => {
      demand(isRecord(attributes));
      const corners = whole(pick(accessors, indices ?? attributes.POSITION).count);
      // In a strip or a fan, each corner after the second makes a triangle.
      return sum + (mode === 5 || mode === 6 ? Math.max(0, corners - 2) : corners / 3);
    }, 0),
  );
  const nodes = rows(json, 'nodes');
  demand(nodes.length <= MOST.nodes);
  const parents = new Map<number, number>();
  for (const [index, { children = [] }] of nodes.entries()) {
    demand(Array.isArray(children));
    for (const child of children) {
      demand(whole(child) < nodes.length && !parents.has(child));
      parents.set(child, index);
    }
  }
  // With one parent each, whoever never comes to a root goes round in a ring.
  const rooted = new Set<number>();
  for (const start of nodes.keys()) {
    const path: number[] = [];
    for (let at: number | undefined = start; at !== undefined && !rooted.has(at); at = parents.get(at)) {
      demand(path.length <= nodes.length);
      path.push(at);
    }
    for (const node of path) rooted.add(node);
  }
  return nodes.reduce((sum, { mesh }) => {
    if (mesh === undefined) return sum;
    demand(whole(mesh) < meshes.length);
    return sum + meshes[mesh as number];
  }, 0);
}
