export interface DashedRing {
  inner: number;
  outer: number;
  dashes: number;
  /** The share of each dash's stretch that is drawn. */
  duty: number;
  /** A dash. */
  segments: number;
  /** Where the first begins. */
  phase: number;
}

/** Flat, looking up. */
export function buildDashedRing({ inner, outer, dashes, duty, segments, phase }: DashedRing): {
  positions: Float32Array;
  indices: Uint16Array;
} {
  const positions = new Float32Array(dashes * (segments + 1) * 2 * 3);
  const indices = new Uint16Array(dashes * segments * 6);
  const period = (2 * Math.PI) / dashes;
  for (let dash = 0, vertex = 0, index = 0; dash < dashes; dash++) {
    for (let segment = 0; segment <= segments; segment++, vertex += 2) {
      const angle = phase + period * (dash + (duty * segment) / segments);
      for (const [edge, radius] of [inner, outer].entries())
        positions.set([radius * Math.cos(angle), 0, radius * Math.sin(angle)], 3 * (vertex + edge));
      if (segment === segments) continue;
      indices.set([vertex, vertex + 2, vertex + 1, vertex + 1, vertex + 2, vertex + 3], index);
      index += 6;
    }
  }
  return { positions, indices };
}
