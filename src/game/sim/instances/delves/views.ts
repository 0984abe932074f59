// What a client may know of a run: everything about the rooms, and of the rite only how far it has got.
import type { DelveSolid } from '../../../content/instances/delves/solids';
import type { Point } from '../../../content/shared/geometry';

export interface DelveObjective {
  kind: string;
  counts: number[];
  complete: boolean;
}

export interface DelveRiteView {
  phase: 'choose' | 'playback' | 'input' | 'open';
  current: number;
  total: number;
}

export interface DelveRunView {
  delveId: string;
  tierId: string;
  slot: number;
  origin: Point;
  moduleIndex: number;
  moduleCount: number;
  modules: readonly string[];
  objective: DelveObjective;
  affixes: readonly string[];
  completed: boolean;
  /** The way on from the current room. */
  exitPortalOpen: boolean;
  bountiful: boolean;
  rite: DelveRiteView | null;
  /** Doors, chests and graves that stop feet, in the world's own frame. */
  solids: readonly DelveSolid[];
}

export interface DelveShopOffer {
  itemId: string;
  /** Its price. */
  marks: number;
  unlocked: boolean;
  requiresHeroicClear: boolean;
  requiresClears: number;
}

export type LockCellKind = 'open' | 'trap' | 'gate' | 'seat';

/** A cell that the player has been shown. */
export interface LockCell {
  col: number;
  row: number;
  kind: LockCellKind;
}
