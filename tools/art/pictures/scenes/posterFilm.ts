// The start page's painting at the moments of its film. `npm run film` paints them; a build never does.

import { fnv1aHash, SeededRandom } from '../../../../src/game/content/shared/random';
import type { ArtRow } from '../../pipeline/artRow';
import { type Forms, paintStage } from '../studio/matte';
import type { Stage } from '../studio/stage';
import { poster } from './poster';

const SECONDS = 16;
/** Drawn films often show each picture for two frames of the cinema's. */
export const FRAMES_A_SECOND = 12;
const FRAMES = SECONDS * FRAMES_A_SECOND;

/** With the painting's own random numbers, so that every tree and every stroke is where it was. */
const sceneAt = (moment: number): Promise<Stage> =>
  poster(new SeededRandom(fnv1aHash('/textures/start-backdrop.webp')), true, moment);

/** Of the painting itself, once for all frames that a worker paints. */
let forms: Promise<Forms> | undefined;

export const rows: ArtRow[] = Array.from({ length: FRAMES }, (_, frame) => ({
  path: `${frame}.png`,
  wave: 1,
  async make() {
    forms ??= sceneAt(0).then((stage) => paintStage(stage).forms);
    // The painting lies between the last frame and the first.
    return paintStage(await sceneAt((frame + 0.5) / FRAMES), await forms).canvas.encode('png');
  },
}));
