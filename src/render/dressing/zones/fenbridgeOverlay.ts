// Lines over the town that show where the rules have its walls, roads and services: to check the picture against.

import { BufferGeometry, Group, LineBasicMaterial, LineSegments, Vector3 } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { fenbridgeBuildingsById, fenbridgeTownLayout as layout } from '../../../game/content/towns/fenbridgeTownLayout';
import { pointAtBearing, rotateOffset } from '../../../game/content/towns/plan';
import type { Footprint } from '../../../game/content/towns/town';
import type { BoardSite } from '../../../game/content/zones/assembly';
import type { GroundAt } from '../town/townTemplates';
import { named } from '../town/townView';

export const CAPTURE_OVERLAY = 'fenbridgeCaptureOverlay';
const CIRCLE_SIDES = 24;
const CROSS_ARM = 0.45; // yards

type ColliderRecord = ({ kind: 'obb' } & Footprint) | ({ kind: 'circle'; id: string; radius: number } & Point);

export function fenbridgeCaptureRecords(boards: readonly BoardSite[]) {
  const { buildings, civic, wall, roads, repeated, services } = layout;
  const obb = (footprint: Footprint): ColliderRecord => ({ kind: 'obb', ...footprint });
  const service = (kind: string, id: string, position: Point) => ({ id, kind, position });
  const colliders: ColliderRecord[] = [
    ...buildings.map(({ footprint }) => obb(footprint)),
    { kind: 'circle', id: civic.cistern.id, ...civic.cistern.position, radius: civic.cistern.radius },
    obb(civic.provisionStall.footprint),
    ...boards.map(({ id, x, z, width, depth, rotation }) =>
      obb({ id, center: { x, z }, halfWidth: width / 2, halfDepth: depth / 2, rotation }),
    ),
    ...wall.segments.map(({ footprint }) => obb(footprint)),
    ...wall.gates.flatMap(({ arch }) => arch.jambs.map(obb)),
  ];
  return {
    colliders,
    routes: roads.map(({ id, gateId, halfWidth, points }) => ({ id, gateId, halfWidth, points })),
    services: [
      ...services.npcs.map(({ id, position, anchorId }) => ({ ...service('npc', id, position), anchorId })),
      ...services.stations.map(({ id, position }) => service('station', id, position)),
      ...repeated.musterOrders.map(({ id, position }) => service('quest-object', id, position)),
      service('bank-teller', services.bank.teller.id, services.bank.teller.standingPoint),
      service('mailbox', services.mailbox.id, services.mailbox.position),
      service('graveyard', services.graveyard.id, services.graveyard.position),
      service('rest', services.rest.id, fenbridgeBuildingsById[services.rest.buildingId].frontStandingPoint),
      ...boards.map(({ id, frontStandingPoint }) => service('muster-board', id, frontStandingPoint)),
    ],
  };
}

/** Closed: it ends where it began. */
function outlineOf(collider: ColliderRecord): Point[] {
  if (collider.kind === 'circle')
    return Array.from({ length: CIRCLE_SIDES + 1 }, (_, k) =>
      pointAtBearing(collider, (FULL_TURN * k) / CIRCLE_SIDES, collider.radius),
    );
  const { center, rotation, halfWidth: w, halfDepth: d } = collider;
  // biome-ignore format: a table
  const corners = [[-w, -d], [w, -d], [w, d], [-w, d], [-w, -d]];
  return corners.map(([lateral, forward]) => rotateOffset(center, rotation, lateral, forward));
}

function crossAt(middle: Point): Point[][] {
  return [0, Math.PI / 2].map((bearing) =>
    [-CROSS_ARM, CROSS_ARM].map((yards) => pointAtBearing(middle, bearing, yards)),
  );
}

/** Hidden until it is asked for. */
export function buildFenbridgeCaptureOverlay(groundAt: GroundAt, boards: readonly BoardSite[]): Group {
  const lines = (name: string, color: number, lift: number, runs: Point[][]) => {
    const ends = runs.flatMap((run) => run.slice(1).flatMap((to, leg) => [run[leg], to]));
    const geometry = new BufferGeometry().setFromPoints(
      ends.map(({ x, z }) => new Vector3(x, groundAt(x, z) + lift, z)),
    );
    return named(
      new LineSegments(geometry, new LineBasicMaterial({ color, depthTest: false, transparent: true })),
      name,
    );
  };
  const captureRecords = fenbridgeCaptureRecords(boards);
  const { colliders, routes, services } = captureRecords;
  const recordCounts = { colliders: colliders.length, routes: routes.length, services: services.length };
  const overlay = named(new Group(), CAPTURE_OVERLAY, { captureRecords, recordCounts, layoutId: layout.id });
  overlay.visible = false;
  return overlay.add(
    lines('fenbridgeCaptureColliderLines', 0xff4b4b, 0.22, colliders.map(outlineOf)),
    lines(
      'fenbridgeCaptureRouteLines',
      0x33f0dc,
      0.3,
      routes.map(({ points }) => points),
    ),
    lines(
      'fenbridgeCaptureServiceLines',
      0xffd34d,
      0.38,
      services.flatMap(({ position }) => crossAt(position)),
    ),
  );
}
