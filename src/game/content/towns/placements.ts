// What the author of a map has placed, and what of it blocks the way: the body that such a thing has in the game, or a
// circle as wide as he wants.

import { decorModels } from '../models/decor';
import type { DecorBody, DecorModel } from '../models/decor/decorModel';
import { placedModelFile } from '../models/placedModels';
import { type CollisionShape, distXZ } from '../shared/geometry';
import { clamp } from '../shared/numbers';
import { terrainHeight } from '../terrain/lattice';
import type { Placement } from '../zones/assembly';
import { eastbrookTownLayout as eastbrook } from './eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge } from './fenbridgeTownLayout';
import { roofed, standingBody } from './solids';
import type { Dimensions, GateArch, RingWall, WellPlacement } from './town';

/** In the model's own frame, at scale 1. Without `bodies` it is a house, which fills its size. */
interface OwnBody {
  size: Dimensions;
  bodies?: readonly DecorBody[];
}

const filling = ({ width, depth }: Dimensions): DecorBody => ({ hw: width / 2, hd: depth / 2 });
const block = (size: Dimensions): OwnBody => ({ size, bodies: [filling(size)] });
const round = ({ radius, nativeDimensions: size }: WellPlacement): OwnBody => ({ size, bodies: [{ r: radius }] });

/** A town stretches its walls and fences to fit; this is how long they are made. */
const MADE_LENGTHS = { eastbrookWall: 6, fenbridgeWall: 11, fence: 4 };
const wing = ({ height, thickness }: RingWall, width: number): OwnBody => block({ width, height, depth: thickness });
/** One can jump onto it, and over. */
const rail = (size: Dimensions): OwnBody => ({ size, bodies: [{ ...filling(size), top: size.height }] });

/** One walks through it, between two posts that run along its depth. */
function arch({ openingWidth, jambs: [jamb], nativeDimensions: size }: GateArch): OwnBody {
  const aside = openingWidth / 2 + jamb.halfDepth;
  return { size, bodies: [-aside, aside].map((x) => ({ x, hw: jamb.halfDepth, hd: jamb.halfWidth })) };
}

/** What has neither body nor footing gets one from the record that names it, or lets people through. */
function ofDecor({ url, bodies, size: [width, height, depth], footing }: DecorModel): [string, OwnBody][] {
  const size = { width, height, depth };
  if (bodies.length > 0) return [[url, { size, bodies }]];
  return footing === undefined ? [] : [[url, { size }]];
}

const houses = [...eastbrook.preservedBuildings, ...eastbrook.buildings, ...fenbridge.buildings];
const { civic: square, market, services, fences } = eastbrook;
const blocks = [...market.stalls, fenbridge.civic.provisionStall, services.noticeboard, fenbridge.civic.musterBoard];
const [{ assetId: fenceId, height: fenceTop, width: fenceDepth }] = fences;
const [{ arch: gateArch }] = fenbridge.wall.gates;

const ownBodies: ReadonlyMap<string, OwnBody> = new Map([
  ...Object.values(decorModels).flatMap(ofDecor),
  ...houses.map(({ assetId, nativeDimensions: size }): [string, OwnBody] => [assetId, { size }]),
  ...blocks.map(({ assetId, nativeDimensions }): [string, OwnBody] => [assetId, block(nativeDimensions)]),
  ...[square.wellBeacon, fenbridge.civic.cistern].map((well): [string, OwnBody] => [well.assetId, round(well)]),
  [eastbrook.wall.assetId, wing(eastbrook.wall, MADE_LENGTHS.eastbrookWall)],
  [fenbridge.wall.assetId, wing(fenbridge.wall, MADE_LENGTHS.fenbridgeWall)],
  [gateArch.assetId, arch(gateArch)],
  [fenceId, rail({ width: MADE_LENGTHS.fence, height: fenceTop, depth: fenceDepth })],
]);

function ownBodyOf(assetId: string): OwnBody | undefined {
  const file = placedModelFile(assetId);
  return file?.kind === 'model' ? ownBodies.get(file.url) : undefined;
}

export const hasOwnBody = (assetId: string): boolean => ownBodyOf(assetId) !== undefined;

/** Yards, for a model of which nobody says how much room it takes. */
export const autoCollideRadius = (scale: number): number => clamp(0.8 * scale, 0.3, 8);

/** A width that was set by hand is that of a round wall, however high the model may be. */
export function placementShapes(placement: Placement, seed: number): CollisionShape[] {
  const { assetId, x, z, rotY: rot, scale, collide, collideRadius } = placement;
  if (!collide) return [];
  const own = collideRadius === undefined ? ownBodyOf(assetId) : undefined;
  if (!own) return [{ type: 'circle', x, z, r: collideRadius ?? autoCollideRadius(scale) }];
  const { size, bodies } = own;
  const stance = { x, y: terrainHeight(x, z, seed), z, rot, scale };
  if (bodies) return bodies.map((body) => standingBody(body, stance, size.height));
  const height = size.height * scale;
  return [roofed({ x, z, rot, w: size.width * scale, d: size.depth * scale }, stance.y + height, height)];
}

/** From its middle to beyond all that blocks the way; 0 where one walks through it. */
export function placementReach(placement: Placement, seed: number): number {
  const reaches = placementShapes(placement, seed).map(
    (shape) => distXZ(shape, placement) + (shape.type === 'circle' ? shape.r : Math.hypot(shape.hw, shape.hd)),
  );
  return Math.max(0, ...reaches);
}
