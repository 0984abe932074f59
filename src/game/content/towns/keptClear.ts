// Ground in a town on which nothing may grow, though nothing solid stands there: planks, and where people stand to be served.

import type { CollisionShape, Point } from '../shared/geometry';
import type { WorldAssembly } from '../zones/assembly';
import { fenbridgeTownLayout as fenbridge, fenbridgeNpcSpotsById } from './fenbridgeTownLayout';
import { hasFenbridge } from './fixtures';

/** Radii in yards. */
const DOOR_APRON = 1.5;
const SERVICE_APRON = 1.2;
const ORDER_APRON = 0.7;

export function groundKeptClear(world: WorldAssembly): CollisionShape[] {
  if (!hasFenbridge(world)) return [];
  const { buildings, civic, repeated, services } = fenbridge;
  const apron = ({ x, z }: Point, r: number): CollisionShape => ({ type: 'circle', x, z, r, cameraTopY: 0 });
  const served = [
    civic.provisionStall.customerStandingPoint,
    civic.provisionStall.vendorStandingPoint,
    civic.musterBoard.frontStandingPoint,
    services.bank.teller.standingPoint,
    services.stations[0].position,
    services.mailbox.frontStandingPoint,
    fenbridgeNpcSpotsById.chronicler_osric_fenn.position,
  ];
  return [
    ...buildings.map(({ frontStandingPoint }) => apron(frontStandingPoint, DOOR_APRON)),
    ...served.map((place) => apron(place, SERVICE_APRON)),
    ...repeated.musterOrders.map(({ position }) => apron(position, ORDER_APRON)),
    ...repeated.boardwalks.map(
      ({ position, rotation: rot, footprint }): CollisionShape => ({
        type: 'obb',
        ...position,
        hw: footprint.halfWidth,
        hd: footprint.halfDepth,
        rot,
        cameraTopY: 0,
      }),
    ),
  ];
}
