// What a zone may bring beyond its lists of props: a town, a landmark, anything that takes code to build.
// That code is fetched with the zone, so nothing but this table may import from `zones/`.

import type { Group } from 'three';
import type { Steps } from '../../game/content/shared/steps';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import type { Frame, Stage } from '../stage';
import type { GroundAt } from './town/townTemplates';

export type DressingFrame = Pick<Frame, 'eye' | 'subject' | 'cullFar' | 'dt' | 'reducedMotion'> &
  Partial<Pick<Frame, 'frustum'>>;

/** Its group is put into the scene for it, and what hangs there is freed for it. */
export interface DressingView {
  readonly group: Group;
  /** Its first frames share the work of handing it to the card: in one it would be a stall. */
  comeInPieces?(): void;
  update(frame: DressingFrame): void;
  dispose(): void;
}

/** The exports of a module in `zones/`. */
export interface OwnDressing {
  /** What `build` will ask `dressingModel` for. */
  models(world: WorldAssembly): string[];
  /** For textures of its own. It reports what is missing, and does without. */
  loadPictures?(world: WorldAssembly): Promise<void>;
  build(stage: Stage, world: WorldAssembly, groundAt: GroundAt): Steps<DressingView>;
}

/** By the id of a built-in zone. */
export const zoneDressings: Record<string, (() => Promise<OwnDressing>)[]> = {
  eastbrook_vale: [() => import('./zones/eastbrook')],
  mirefen_marsh: [() => import('./zones/fenbridge'), () => import('./zones/mirefenWilds')],
};
