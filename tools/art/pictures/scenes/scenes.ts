// The start screen's poster and the loading pictures: each is set up as a small stage, lit, and painted over.

import type { SeededRandom } from '../../../../src/game/content/shared/random';
import type { ArtRow } from '../../pipeline/artRow';
import { paintStage } from '../studio/matte';
import type { Stage } from '../studio/stage';
import { crystalDelve, emptyCrypt, partyInCrypt } from './depths';
import { marketSquare, mineDuel } from './eastbrook';
import { caldera, eclipse, stormPeaks } from './heights';
import { poster } from './poster';
import { fenMarch, paleStag, rainSkiff } from './wetlands';

const MOST_BYTES = 250_000;
/**
 * Tried in this order, so the first result that fits is also the best that fits.
 */
const QUALITIES = [82, 74, 66];

/**
 * Paints the stage once and encodes that one canvas at falling qualities. A picture still too big
 * at the last one ends in an error, so no oversized file is returned.
 */
function painting(path: string, setUp: (random: SeededRandom) => Promise<Stage>): ArtRow {
  return {
    path,
    wave: 1,
    cost: 8,
    async make(random) {
      const { canvas } = paintStage(await setUp(random));
      const format = path.endsWith('.jpg') ? 'jpeg' : 'webp';
      for (const quality of QUALITIES) {
        const bytes = await canvas.encode(format, quality);
        if (bytes.length <= MOST_BYTES) return bytes;
      }
      throw new Error(`${path} has too much detail for ${MOST_BYTES} bytes`);
    },
  };
}

/**
 * Each key becomes a file's name under /textures/loading, so renaming one moves its picture.
 */
const loadingScenes = {
  'eastbrook-square': marketSquare,
  'eastbrook-mine-duel': mineDuel,
  'hollow-crypt-empty': emptyCrypt,
  'hollow-crypt-party': partyInCrypt,
  'veiled-hollow-stag': paleStag,
  'thornpeak-storm': stormPeaks,
  'fenbridge-march': fenMarch,
  'fenbridge-rain-skiff': rainSkiff,
  'duskmoor-eclipse': eclipse,
  'drakemaw-caldera': caldera,
  'crystal-delve': crystalDelve,
};

/**
 * posterFilm.ts spells out the first path again to seed its random numbers. Renaming it here alone
 * would leave the film seeded by the old name.
 */
export const rows: ArtRow[] = [
  painting('/textures/start-backdrop.webp', poster),
  // The guide's title stands in the middle.
  painting('/loading-screen.jpg', (random) => poster(random, false)),
  ...Object.entries(loadingScenes).map(([name, setUp]) => painting(`/textures/loading/${name}.webp`, setUp)),
];
