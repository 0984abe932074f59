// A body is put together from many pieces: a belt lies on a coat, a seam on a shirt, closer than coarse triangles are
// long. Only what hangs together may be pulled together, or one piece shows through the other in dark rags.

type Numbers = ArrayLike<number>;

interface BodyShape {
  places: Numbers;
  normals: Numbers;
  corners: Numbers;
}

interface Pieces {
  /** For each vertex the first one at the same place: along a hard edge each face has vertices of its own. */
  twins: Uint32Array;
  /** For each vertex the one that stands for its piece. */
  pieces: Uint32Array;
}

/** Cosine. Cloth has two sides a finger's breadth apart, which would shade each other if they were merged. */
const OTHER_SIDE = -0.5;
/** A piece that keeps less of its surface, such as a seam, is left out: its scraps look like holes in the cloth. */
const LEAST_KEPT = 0.5;

/** How many bits number the slots of a table that is never more than half full. */
export const tableBits = (entries: number): number => Math.ceil(Math.log2(entries * 2 + 1));

export const cubeAt = (x: number, y: number, z: number, cell: number): number =>
  ((Math.floor(x / cell) & 1023) << 20) | ((Math.floor(y / cell) & 1023) << 10) | (Math.floor(z / cell) & 1023);

export const slotOf = (key: number, bits: number): number => Math.imul(key, 0x9e3779b1) >>> (32 - bits);

function twinsOf(places: Numbers): Uint32Array {
  const twins = new Uint32Array(places.length / 3);
  const bits = tableBits(twins.length);
  const firsts = new Int32Array(1 << bits).fill(-1);
  const last = (1 << bits) - 1;
  for (let vertex = 0, at = 0; vertex < twins.length; vertex++, at += 3) {
    const x = places[at];
    const y = places[at + 1];
    const z = places[at + 2];
    // Of tenths of a millimetre.
    const key = Math.imul(x * 1e4, 0x85ebca6b) ^ Math.imul(y * 1e4, 0xc2b2ae35) ^ Math.imul(z * 1e4, 0x27d4eb2f);
    let slot = slotOf(key, bits);
    for (; firsts[slot] >= 0; slot = (slot + 1) & last) {
      const other = firsts[slot] * 3;
      if (places[other] === x && places[other + 1] === y && places[other + 2] === z) break;
    }
    if (firsts[slot] < 0) firsts[slot] = vertex;
    twins[vertex] = firsts[slot];
  }
  return twins;
}

function piecesOf({ places, corners }: BodyShape): Pieces {
  const twins = twinsOf(places);
  const pieces = twins.slice();
  const pieceOf = (vertex: number): number => {
    let piece = vertex;
    while (pieces[piece] !== piece) piece = pieces[piece] = pieces[pieces[piece]];
    return piece;
  };
  for (let corner = 0; corner < corners.length; corner += 3) {
    const piece = pieceOf(corners[corner]);
    pieces[pieceOf(corners[corner + 1])] = piece;
    pieces[pieceOf(corners[corner + 2])] = piece;
  }
  for (let vertex = 0; vertex < pieces.length; vertex++) pieces[vertex] = pieceOf(vertex);
  return { twins, pieces };
}

/** Each vertex as seen from the middle of its piece. */
function placesInPieces(places: Numbers, pieces: Uint32Array): Float32Array {
  const low = new Float32Array(places.length).fill(Infinity);
  const high = new Float32Array(places.length).fill(-Infinity);
  for (let vertex = 0, at = 0; vertex < pieces.length; vertex++) {
    for (let to = pieces[vertex] * 3, end = to + 3; to < end; to++, at++) {
      if (places[at] < low[to]) low[to] = places[at];
      if (places[at] > high[to]) high[to] = places[at];
    }
  }
  const inPieces = new Float32Array(places.length);
  for (let vertex = 0, at = 0; vertex < pieces.length; vertex++)
    for (let from = pieces[vertex] * 3, end = from + 3; from < end; from++, at++)
      inPieces[at] = places[at] - (low[from] + high[from]) / 2;
  return inPieces;
}

const product = (vectors: Numbers, a: number, b: number): number =>
  vectors[a * 3] * vectors[b * 3] + vectors[a * 3 + 1] * vectors[b * 3 + 1] + vectors[a * 3 + 2] * vectors[b * 3 + 2];

/** Twice the area. */
function surfaceOf(places: Numbers, a: number, b: number, c: number): number {
  const ux = places[b * 3] - places[a * 3];
  const uy = places[b * 3 + 1] - places[a * 3 + 1];
  const uz = places[b * 3 + 2] - places[a * 3 + 2];
  const vx = places[c * 3] - places[a * 3];
  const vy = places[c * 3 + 1] - places[a * 3 + 1];
  const vz = places[c * 3 + 2] - places[a * 3 + 2];
  return Math.sqrt((uy * vz - uz * vy) ** 2 + (uz * vx - ux * vz) ** 2 + (ux * vy - uy * vx) ** 2);
}

/** A piece whose vertices are all pulled onto one is gone. */
function dropScraps({ places, corners }: BodyShape, pieces: Uint32Array, leaders: Uint32Array): void {
  const surplus = new Float32Array(pieces.length);
  for (let corner = 0; corner < corners.length; corner += 3) {
    const a = corners[corner];
    const b = corners[corner + 1];
    const c = corners[corner + 2];
    const kept = surfaceOf(places, leaders[a], leaders[b], leaders[c]);
    surplus[pieces[a]] += kept - LEAST_KEPT * surfaceOf(places, a, b, c);
  }
  for (let vertex = 0; vertex < pieces.length; vertex++)
    if (surplus[pieces[vertex]] < 0) leaders[vertex] = pieces[vertex];
}

/**
 * For each vertex the outermost of those that share a cube and a side of a piece with it. The cubes meet in the middle
 * of each piece: so a small one, such as an eye, keeps its corners.
 */
export function bodyLeaders(shape: BodyShape, cell: number, spares?: (vertex: number) => boolean): Uint32Array {
  const { twins, pieces } = piecesOf(shape);
  const places = placesInPieces(shape.places, pieces);
  const bits = tableBits(pieces.length);
  const last = (1 << bits) - 1;
  const cubes = new Int32Array(1 << bits);
  const outermost = new Int32Array(1 << bits).fill(-1);
  const slots = new Int32Array(pieces.length).fill(-1);
  for (let vertex = 0, at = 0; vertex < pieces.length; vertex++, at += 3) {
    if (spares?.(vertex)) continue;
    if (twins[vertex] !== vertex) {
      slots[vertex] = slots[twins[vertex]];
      continue;
    }
    const cube = cubeAt(places[at], places[at + 1], places[at + 2], cell);
    let slot = slotOf(cube, bits);
    for (; outermost[slot] >= 0; slot = (slot + 1) & last) {
      const other = outermost[slot];
      if (cubes[slot] !== cube || pieces[other] !== pieces[vertex]) continue;
      if (product(shape.normals, other, vertex) > OTHER_SIDE) break;
    }
    cubes[slot] = cube;
    const known = outermost[slot];
    if (known < 0 || product(places, vertex, vertex) > product(places, known, known)) outermost[slot] = vertex;
    slots[vertex] = slot;
  }
  const leaders = new Uint32Array(slots.length);
  for (let vertex = 0; vertex < slots.length; vertex++)
    leaders[vertex] = slots[vertex] < 0 ? vertex : outermost[slots[vertex]];
  dropScraps(shape, pieces, leaders);
  return leaders;
}
