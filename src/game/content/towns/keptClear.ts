// Ground on which nothing may grow, though nothing solid stands there: planks, where people stand to be served, and
// the ashes of a fire.

import { activeWorld } from '../activeWorld';
import type { CollisionShape, Point } from '../shared/geometry';
import { CellIndex, length, oncePer } from '../terrain/cellIndex';
import type { WorldAssembly } from '../zones/assembly';
import { eastbrookTownLayout as eastbrook } from './eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge, fenbridgeNpcSpotsById } from './fenbridgeTownLayout';
import { hasEastbrook, hasFenbridge } from './fixtures';

/** Radii in yards. */
const DOOR_APRON = 1.5;
const SERVICE_APRON = 1.2;
const ORDER_APRON = 0.7;
/** To the outside of its stones. */
const FIRE_RING = 0.7;
const WIDEST_MARGIN = 1;

interface Apron extends Point {
  r: number;
}
const aprons = (places: readonly Point[], r: number): Apron[] => places.map(({ x, z }) => ({ x, z, r }));
const doorsteps = (buildings: readonly { frontStandingPoint: Point }[]) =>
  aprons(
    buildings.map((building) => building.frontStandingPoint),
    DOOR_APRON,
  );

function apronsOf(world: WorldAssembly): Apron[] {
  const boards = [...world.services.noticeboards, ...world.services.musterBoards];
  const shapes = aprons(
    boards.map((board) => board.frontStandingPoint),
    SERVICE_APRON,
  );
  const fires = world.props.campfires.map(([x, z]) => ({ x, z }));
  shapes.push(...aprons(fires, FIRE_RING));
  if (hasEastbrook(world)) shapes.push(...doorsteps([...eastbrook.preservedBuildings, ...eastbrook.buildings]));
  if (!hasFenbridge(world)) return shapes;
  const { buildings, civic, repeated, services } = fenbridge;
  const served = [
    civic.provisionStall.customerStandingPoint,
    civic.provisionStall.vendorStandingPoint,
    services.bank.teller.standingPoint,
    services.stations[0].position,
    services.mailbox.frontStandingPoint,
    fenbridgeNpcSpotsById.chronicler_osric_fenn.position,
  ];
  const orders = repeated.musterOrders.map(({ position }) => position);
  return [...shapes, ...doorsteps(buildings), ...aprons(served, SERVICE_APRON), ...aprons(orders, ORDER_APRON)];
}

export function townExclusionShapes(world: WorldAssembly): CollisionShape[] {
  const boardwalks = hasFenbridge(world) ? fenbridge.repeated.boardwalks : [];
  return [
    ...apronsOf(world).map((apron): CollisionShape => ({ type: 'circle', ...apron, cameraTopY: 0 })),
    ...boardwalks.map(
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

const troddenGround = oncePer((world: WorldAssembly) => {
  const cells = new CellIndex<Apron>(16);
  for (const apron of apronsOf(world)) cells.add(apron, apron.x, apron.z, apron.r + WIDEST_MARGIN);
  return cells;
});

/** Whether people stand and wait so near that nothing grows tall. */
export function isTrodden(x: number, z: number, margin: number): boolean {
  return troddenGround(activeWorld())
    .at(x, z)
    .some((apron) => length(x - apron.x, z - apron.z) < apron.r + margin);
}
