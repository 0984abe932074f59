import type { Color, Group } from 'three';
import type { InteriorOptions, InteriorVariant, TorchStyle } from '../../game/content/instances/variants';
import type { Point } from '../../game/content/shared/geometry';
import type { Obstacle } from '../dressing/occluder';
import type { Dressing } from './dressings';
import type { Fires } from './fires';
import type { HallFace } from './hallFaces';
import type { KitPlacements } from './kitPlacements';

/** What every step of building an interior works with. Places are in the interior's own frame. */
export interface Works {
  cast: KitPlacements;
  fires: Fires;
  variant: InteriorVariant;
  dressing: Dressing;
  dress: InteriorOptions;
  torch: TorchStyle;
  /** What sets this hall apart, if anything does. */
  face?: HallFace;
  floorTint: Color;
  wallTint: Color;
  /** What the dungeon keeps on its floor, to be set off by light. */
  relics: readonly Point[];
  /** That lead further in. */
  doors: readonly Point[];
  lowGfx: boolean;
  /** Where the thing hangs that gives way as a whole. */
  aloft?: Obstacle;
  /** For what isn't cast: water, ice, pools. */
  group: Group;
  /** In each frame, for what moves. */
  update?(): void;
}
