import { builtinWorld } from '../../builtinWorld';
import type { WorldAssembly } from '../../zones/assembly';

/** What a new map begins with, and what a play test stands on. */
export function editorWorldTemplate(_seed?: number): WorldAssembly {
  return builtinWorld;
}
