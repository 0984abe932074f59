import { distXZ, type Point } from '../shared/geometry';
import { bearingTo, pointOnCircle, rotateOffset, segmentFootprint } from './plan';
import type { RingGate, RingWall, WallSegment } from './town';

const JAMB_THICKNESS = 0.6;

/** Fills the ring between its gates with equal pieces, none longer than the wall's span. */
export function ringWallSegments(ring: RingWall & { idPrefix: string }, gates: readonly RingGate[]): WallSegment[] {
  const { center, radius, assetId, height } = ring;
  const sorted = [...gates].sort((a, b) => a.angle - b.angle);
  const segments: WallSegment[] = [];
  sorted.forEach((gate, index) => {
    const from = gate.endAngle;
    const next = sorted[(index + 1) % sorted.length].startAngle;
    const arc = (next > from ? next : next + 2 * Math.PI) - from;
    const pieces = Math.max(1, Math.ceil((arc * radius) / ring.maximumSegmentSpan));
    for (let piece = 0; piece < pieces; piece++) {
      const id = `${ring.idPrefix}_${String(segments.length).padStart(2, '0')}`;
      const startAngle = from + (arc * piece) / pieces;
      const endAngle = from + (arc * (piece + 1)) / pieces;
      const start = pointOnCircle(center, radius, startAngle);
      const end = pointOnCircle(center, radius, endAngle);
      const footprint = segmentFootprint(id, start, end, ring.thickness);
      const arcLength = (endAngle - startAngle) * radius;
      segments.push({
        id,
        assetId,
        startAngle,
        endAngle,
        start,
        end,
        arcLength,
        chordLength: distXZ(start, end),
        height,
        footprint,
      });
    }
  });
  return segments;
}

export function eastbrookWallSegments(ring: RingWall, gates: readonly RingGate[]): WallSegment[] {
  return ringWallSegments({ ...ring, idPrefix: 'eastbrook_wall' }, gates);
}

/** The first piece after a gate is drawn mirrored, so that its tall end stands at the gate. */
export function followsGate(segment: WallSegment, gates: readonly RingGate[]): boolean {
  return gates.some((gate) => distXZ(gate.end, segment.start) < 1e-8);
}

export function withGateArch(gate: RingGate, townCentre: Point): Required<RingGate> {
  const id = `${gate.id}_arch`;
  const rotation = bearingTo(gate.crossing, townCentre);
  const jamb = (name: string, side: number) => {
    const end = (forward: number) =>
      rotateOffset(gate.crossing, rotation, (side * (gate.width + JAMB_THICKNESS)) / 2, forward);
    return segmentFootprint(`${id}_jamb_${name}`, end(-0.5), end(0.5), JAMB_THICKNESS);
  };
  return {
    ...gate,
    arch: {
      id,
      assetId: '/models/props/fenbridge_gate_arch.glb',
      position: { ...gate.crossing },
      rotation,
      nativeDimensions: { width: 7.2, height: 4.8, depth: 1 },
      openingWidth: gate.width,
      collision: 'jambs_only',
      jambs: [jamb('left', -1), jamb('right', 1)],
    },
  };
}
