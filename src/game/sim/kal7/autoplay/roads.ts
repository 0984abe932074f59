// Ways along the roads of the world, and from any spot to the nearest of them.
import { distXZ, type Point } from '../../../content/shared/geometry';
import { MinHeap } from '../../movement/minHeap';

const JUNCTION_RADIUS = 8; // yards within which two roads meet
const BRIDGE_RADIUS = 45; // between the ends of two roads, across a zone's edge
const EDGE_DEPTH = 30;
const SNAP = { withZones: 90, alone: 30 };
const SAME_POINT = 0.5;
const ENTRY_POINTS = 16;

export interface RoadZone {
  xMin?: number;
  xMax?: number;
  zMin: number;
  zMax: number;
}

type Road = readonly Point[];

interface Graph {
  nodes: Point[];
  /** By node: its neighbours and how far they are. */
  edges: Map<number, number>[];
}

const graphs = new WeakMap<readonly Road[], { alone?: Graph; zoned?: Graph }>();

function graphOf(roads: readonly Road[], zones: readonly RoadZone[] | undefined): Graph {
  const known = graphs.get(roads) ?? {};
  graphs.set(roads, known);
  if (zones) {
    known.zoned ??= buildGraph(roads, zones);
    return known.zoned;
  }
  known.alone ??= buildGraph(roads, undefined);
  return known.alone;
}

function buildGraph(roads: readonly Road[], zones: readonly RoadZone[] | undefined): Graph {
  const graph: Graph = { nodes: [], edges: [] };
  const byPlace = new Map<string, number>();
  const nodeAt = (point: Point): number => {
    const place = `${Math.round(point.x * 10)}:${Math.round(point.z * 10)}`;
    const known = byPlace.get(place);
    if (known !== undefined) return known;
    byPlace.set(place, graph.nodes.length);
    graph.edges.push(new Map());
    return graph.nodes.push({ x: point.x, z: point.z }) - 1;
  };
  const join = (a: number, b: number): void => {
    if (a === b) return;
    const length = distXZ(graph.nodes[a], graph.nodes[b]);
    if (length >= (graph.edges[a].get(b) ?? Infinity)) return;
    graph.edges[a].set(b, length);
    graph.edges[b].set(a, length);
  };
  const ends: { node: number; road: number }[] = [];
  for (const [road, points] of roads.entries()) {
    const nodes = points.map(nodeAt);
    for (let at = 1; at < nodes.length; at++) join(nodes[at - 1], nodes[at]);
    if (nodes.length > 0) ends.push({ node: nodes[0], road }, { node: nodes[nodes.length - 1], road });
  }
  if (!zones) return graph;
  for (const { node } of ends) {
    for (let other = 0; other < graph.nodes.length; other++) {
      if (distXZ(graph.nodes[node], graph.nodes[other]) <= JUNCTION_RADIUS) join(node, other);
    }
  }
  for (const a of ends) {
    for (const b of ends) {
      if (a.road >= b.road || distXZ(graph.nodes[a.node], graph.nodes[b.node]) > BRIDGE_RADIUS) continue;
      if (canBridge(graph.nodes[a.node], graph.nodes[b.node], zones)) join(a.node, b.node);
    }
  }
  return graph;
}

const westOf = (zone: RoadZone): number => zone.xMin ?? -180;
const eastOf = (zone: RoadZone): number => zone.xMax ?? 180;

function zoneOf({ x, z }: Point, zones: readonly RoadZone[]): RoadZone | undefined {
  return zones.find((zone) => x >= westOf(zone) && x <= eastOf(zone) && z >= zone.zMin && z <= zone.zMax);
}

function canBridge(a: Point, b: Point, zones: readonly RoadZone[]): boolean {
  const zoneA = zoneOf(a, zones);
  const zoneB = zoneOf(b, zones);
  return zoneA !== undefined && zoneB !== undefined && (zoneA !== zoneB || nearEdge(a, zoneA) || nearEdge(b, zoneB));
}

function nearEdge({ x, z }: Point, zone: RoadZone): boolean {
  return Math.min(x - westOf(zone), eastOf(zone) - x, z - zone.zMin, zone.zMax - z) <= EDGE_DEPTH;
}

function nearestNode({ nodes }: Graph, point: Point): number {
  let best = 0;
  for (let node = 1; node < nodes.length; node++) {
    if (distXZ(nodes[node], point) < distXZ(nodes[best], point)) best = node;
  }
  return best;
}

/** The corners of a way along roads, ending with `to`; null when no road leads there. */
export function buildRoadGraph(
  from: Point,
  to: Point,
  roads: readonly Road[],
  zones?: readonly RoadZone[],
): Point[] | null {
  const graph = graphOf(roads, zones);
  if (graph.nodes.length === 0) return null;
  const start = nearestNode(graph, from);
  const goal = nearestNode(graph, to);
  const snap = zones ? SNAP.withZones : SNAP.alone;
  if (distXZ(graph.nodes[start], from) > snap || distXZ(graph.nodes[goal], to) > snap) return null;
  const way = shortestWay(graph, start, goal)?.map((node) => graph.nodes[node]);
  if (!way) return null;
  if (way.length > 0 && distXZ(way[0], from) <= JUNCTION_RADIUS) way.shift();
  const last = way.at(-1);
  if (last && distXZ(last, to) <= JUNCTION_RADIUS) way.pop();
  const end = way.at(-1);
  if (!end || distXZ(end, to) > SAME_POINT) way.push({ x: to.x, z: to.z });
  return way;
}

function shortestWay({ nodes, edges }: Graph, start: number, goal: number): number[] | null {
  const costs = new Float64Array(nodes.length).fill(Infinity);
  const parents = new Int32Array(nodes.length).fill(-1);
  const frontier = new MinHeap();
  costs[start] = 0;
  frontier.push(0, start);
  while (frontier.size > 0) {
    const node = frontier.pop();
    if (node === goal) break;
    for (const [next, length] of edges[node]) {
      const cost = costs[node] + length;
      if (cost >= costs[next]) continue;
      costs[next] = cost;
      parents[next] = node;
      frontier.push(cost, next);
    }
  }
  if (costs[goal] === Infinity) return null;
  const way = [goal];
  while (way[0] !== start) way.unshift(parents[way[0]]);
  return way;
}

/** Points of the road near a spot, from which to try to get onto it. */
export function roadEntries(from: Point, roads: readonly Road[]): Point[] {
  return roads
    .flat()
    .filter((point) => distXZ(point, from) <= SNAP.withZones)
    .sort((a, b) => distXZ(a, from) - distXZ(b, from))
    .slice(0, ENTRY_POINTS);
}
