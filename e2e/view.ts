import type { Point } from '../src/game/content/shared/geometry';
import type { ZoneDef } from '../src/game/content/zones/zoneDef';

export interface View {
  at: Point;
  facing: number;
  byNight?: boolean;
}

export const view = (x: number, z: number, facing: number): View => ({ at: { x, z }, facing });

export interface TouredZone {
  zone: ZoneDef;
  /** Inside the hub. */
  square: View;
  /** The open land, for which the zone is known. */
  land: View;
  /** Where one stands, and which way one looks, on coming to each point of interest and to what else is worth a look. */
  sights: Record<string, View>;
}
