import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';

/** The door to raid markers: without parties no unit carries one. */
export function clearEntityMarker(_ctx: WorldContext, _id: Id): void {}
