// The inside of every instance, one record each: feet, eyes, picture and plan all read it, so that a wall is drawn
// where it stops and a plan shows what was drawn.
import type { CollisionShape, Point } from '../shared/geometry';
import type { InteriorLayout } from './rooms';
import { isInstanceSpace } from './space';

export type InteriorKind =
  | 'crypt'
  | 'temple'
  | 'sanctum'
  | 'nythraxis'
  | 'wildheart'
  | 'lastkeep'
  | 'dawnhold'
  | 'delve'
  | 'rift'
  | 'arena'
  | 'devuMaze'
  | 'jail';

/** All in the interior's own frame: x across, z along, the entrance toward low z. */
export interface Interior {
  /** The same for rooms that are alike, so that what was built for one copy serves the next. */
  key: string;
  kind: InteriorKind;
  layout: InteriorLayout;
  colliders: readonly CollisionShape[];
  floorAt(x: number, z: number): number;
}

/** An interior and where it stands: a dungeon's hall, one room of a delve, one floor of a rift. */
export interface InteriorSite {
  origin: Point;
  interior: Interior;
  /** How far it reaches from its origin. */
  extent: { minX: number; maxX: number; minZ: number; maxZ: number };
}

const sites: InteriorSite[] = [];
let revision = 0;

/** Counts the changes, for whoever keeps something that was made from the sites. */
export const interiorsRevision = () => revision;

export function furnish(site: InteriorSite): void {
  unfurnish(site.origin);
  sites.push(site);
  revision++;
}

export function unfurnish({ x, z }: Point): void {
  const index = sites.findIndex(({ origin }) => origin.x === x && origin.z === z);
  if (index < 0) return;
  sites.splice(index, 1);
  revision++;
}

export function interiorSiteAt(x: number, z: number): InteriorSite | null {
  if (!isInstanceSpace(x)) return null;
  for (const site of sites) {
    const { origin, extent } = site;
    const [dx, dz] = [x - origin.x, z - origin.z];
    if (dx >= extent.minX && dx <= extent.maxX && dz >= extent.minZ && dz <= extent.maxZ) return site;
  }
  return null;
}
