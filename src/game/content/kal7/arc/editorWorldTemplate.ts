import { DEFAULT_SEED } from '../../shared/constants';
import type { WorldAssembly } from '../../zones/assembly';
import { kal7ArcMaps } from './arcMaps';
import { kal7QelComparisonWorld } from './comparison/comparisonWorld';

/** What a new map begins with, and what a play test stands on: the land that everybody knows, and the campaign in it. */
export function editorWorldTemplate(seed = DEFAULT_SEED): WorldAssembly {
  try {
    return kal7QelComparisonWorld(kal7ArcMaps.length, seed);
  } catch {
    // Another seed may lay water over a place of the campaign. Its places in the usual land then have to do.
    return kal7QelComparisonWorld();
  }
}
