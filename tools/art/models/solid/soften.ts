// Turf, hides and whatever else has no edges of its own.

import { Vector3 } from 'three';
import type { GlbMesh } from '../kit/glb';

/** Cosine of the angle from which on two faces keep the edge between them. */
const EDGE = 0.6;
/** How far two linear colours may lie apart and still run into each other. What differs more was sewn or dyed so. */
const RUN = 0.6;

const triplesOf = (numbers: ArrayLike<number> = []): Vector3[] =>
  Array.from(
    { length: numbers.length / 3 },
    (_, k) => new Vector3(numbers[3 * k], numbers[3 * k + 1], numbers[3 * k + 2]),
  );
const middleOf = (triples: readonly Vector3[]): Vector3 =>
  triples.reduce((sum, triple) => sum.add(triple), new Vector3()).divideScalar(triples.length);
const keyOf = (...triples: Vector3[]): string =>
  triples.flatMap((triple) => triple.toArray().map((part) => Math.round(500 * part))).join();

/** Rounds flat faces off: where they meet they share their light, their colour and so their corners. */
export function soften(mesh: GlbMesh): GlbMesh {
  const [places, normals, colours] = [mesh.pos, mesh.nor, mesh.color].map(triplesOf);
  const meeting = new Map<string, number[]>();
  for (const [corner, place] of places.entries())
    meeting.set(keyOf(place), [...(meeting.get(keyOf(place)) ?? []), corner]);

  const kept = new Map<string, number>();
  const [pos, nor, color]: number[][] = [[], [], []];
  const keptFor = places.map((place, corner) => {
    const alike = (meeting.get(keyOf(place)) ?? []).filter((other) => normals[corner].dot(normals[other]) > EDGE);
    const normal = middleOf(alike.map((other) => normals[other])).normalize();
    const colour = middleOf(
      alike.map((other) => colours[other]).filter((other) => other.distanceTo(colours[corner]) < RUN),
    );
    const key = keyOf(place, normal, colour);
    const known = kept.get(key);
    if (known !== undefined) return known;
    kept.set(key, kept.size);
    pos.push(...place);
    nor.push(...normal);
    color.push(...colour);
    return kept.size - 1;
  });
  return { ...mesh, pos, nor, color, idx: Array.from(mesh.idx, (corner) => keptFor[corner]) };
}
