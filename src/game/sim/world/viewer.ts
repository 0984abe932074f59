import type { Id } from '../../content/shared/constants';
import type { Entity } from './entity';
import type { PlayerRecord } from './playerRecord';
import type { WorldContext } from './worldContext';

/** The player for whom a reading is taken or a query answered. */
export interface Viewer {
  readonly ctx: WorldContext;
  readonly pid: Id;
  readonly record: PlayerRecord;
  readonly unit: Entity;
}

/** The empty list: one for all, so that reading it makes nothing. */
export const NONE: readonly never[] = Object.freeze([]);
