// Ground on which nothing may grow, though nothing solid stands there: planks, where people stand to be served, and
// the ashes of a fire.

import { activeWorld } from '../activeWorld';
import { decorModels, isDecorKey } from '../models/decor';
import type { CollisionShape, Point } from '../shared/geometry';
import { CellIndex, oncePer } from '../terrain/cellIndex';
import type { WorldAssembly } from '../zones/assembly';
import { eastbrookTownLayout as eastbrook } from './eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge, fenbridgeNpcSpotsById } from './fenbridgeTownLayout';
import { hasEastbrook, hasFenbridge } from './fixtures';
import { box, reachOf, touches } from './solids';

/** Radii in yards. */
const DOOR_APRON = 1.5;
const SERVICE_APRON = 1.2;
const ORDER_APRON = 0.7;
/** To the outside of its stones. */
const FIRE_RING = 0.7;
/**
 * Added to a shape's reach when it is filed. A margin above 1 passed to `isTrodden` could miss a
 * shape filed only under neighbouring cells.
 */
const WIDEST_MARGIN = 1;

const aprons = (places: readonly Point[], r: number): CollisionShape[] =>
  places.map(({ x, z }) => ({ type: 'circle', x, z, r, cameraTopY: 0 }));
const doorsteps = (buildings: readonly { frontStandingPoint: Point }[]) =>
  aprons(
    buildings.map((building) => building.frontStandingPoint),
    DOOR_APRON,
  );

/**
 * Boards and fires are read from the world, whichever map it is. The towns' points come from their
 * fixed plans and count only where the town exists.
 */
function apronsOf(world: WorldAssembly): CollisionShape[] {
  const boards = [...world.services.noticeboards, ...world.services.musterBoards];
  const shapes = aprons(
    boards.map((board) => board.frontStandingPoint),
    SERVICE_APRON,
  );
  const fires = world.props.campfires.map(([x, z]) => ({ x, z }));
  shapes.push(...aprons(fires, FIRE_RING));
  if (hasEastbrook(world)) shapes.push(...doorsteps([...eastbrook.preservedBuildings, ...eastbrook.buildings]));
  // Leaves early without Fenbridge, so anything meant for other worlds has to be added above.
  if (!hasFenbridge(world)) return shapes;
  const { buildings, civic, repeated, services } = fenbridge;
  // These places need their own circles, as a doorstep reaches just 1.5 yards: the chronicler
  // stands 2.4 to the side of the chapel's door, the tannery's vat 2.5 from the middle of its
  // front.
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

function floorsOf({ props }: WorldAssembly): CollisionShape[] {
  return (props.decorProps ?? []).flatMap(({ key, scale = 1, rot = 0, ...at }) => {
    // An unknown key gives no model and so no shape, instead of an error. Width and depth both
    // grow with the prop's scale.
    const model = isDecorKey(key) ? decorModels[key] : undefined;
    return model?.floor ? box(at, model.size[0] * scale, model.size[2] * scale, rot, 0) : [];
  });
}

/**
 * Half sides are doubled because `box` takes whole ones.
 */
export function townExclusionShapes(world: WorldAssembly): CollisionShape[] {
  const boardwalks = hasFenbridge(world) ? fenbridge.repeated.boardwalks : [];
  return [
    ...apronsOf(world),
    ...floorsOf(world),
    ...boardwalks.map(({ position, rotation, footprint: { halfWidth, halfDepth } }) =>
      box(position, 2 * halfWidth, 2 * halfDepth, rotation, 0),
    ),
  ];
}

/**
 * Built once for a world and then reused, so later changes to that world's props do not show here.
 * Boardwalks are left out: `townExclusionShapes` covers them, but `isTrodden` does not report
 * them.
 */
const troddenGround = oncePer((world: WorldAssembly) => {
  const cells = new CellIndex<CollisionShape>(16);
  for (const shape of [...apronsOf(world), ...floorsOf(world)])
    cells.add(shape, shape.x, shape.z, reachOf(shape) + WIDEST_MARGIN);
  return cells;
});

/** Whether people stand and wait so near that nothing grows tall. */
export function isTrodden(x: number, z: number, margin: number): boolean {
  // The cell just narrows the choice; `touches` decides with the caller's margin.
  return troddenGround(activeWorld())
    .at(x, z)
    .some((shape) => touches(shape, x, z, margin));
}
