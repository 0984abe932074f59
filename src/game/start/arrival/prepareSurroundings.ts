import type { WorldRenderer } from '../../../render/worldRenderer';
import type { Point } from '../../content/shared/geometry';
import { translate } from '../../language/translate';
import { nextPaint } from '../../settings/pageHidden';
import { loadingScreen } from './loadingScreen';

/** Yards. Nothing of the land was kept while its player was in a rift, so more of it is built for his return. */
const NEIGHBOUR_RADIUS = { land: 160, rift: 240 };

export interface SurroundingsOptions {
  /** The percentages of the bar at which the zone, its neighbours and the programs begin, and at which all is done. */
  milestones: readonly [zone: number, neighbours: number, programs: number, end: number];
  /** Said all the while, in place of each step's own words. */
  status?: string;
  beforePrewarm?(): void;
  comesFrom?: keyof typeof NEIGHBOUR_RADIUS;
}

/** Builds what is seen from a point, behind the curtain: the same for entering, arriving and new graphics. */
export async function prepareSurroundings(
  renderer: WorldRenderer,
  { x, z }: Point,
  { milestones: [zone, neighbours, programs, end], status, beforePrewarm, comesFrom = 'land' }: SurroundingsOptions,
): Promise<void> {
  renderer.markCovered();
  await renderer.prepareZoneAt(x, z, loadingScreen.stage(zone, neighbours, status ?? translate('loading.ground')));
  const aroundProgress = loadingScreen.stage(neighbours, programs, status ?? translate('loading.neighbours'));
  await renderer.prepareZonesAround(x, z, NEIGHBOUR_RADIUS[comesFrom], aroundProgress);
  beforePrewarm?.();
  const progress = loadingScreen.stage(programs, end, status ?? translate('loading.shaders'));
  await nextPaint();
  // Programs that aren't ready now are compiled when they are first drawn: slower, but no reason to stop.
  await renderer.prewarmZoneAt(x, z, { progress }).catch((error) => console.warn('Zone shader prewarm failed', error));
  loadingScreen.setPercent(end, status ?? translate('loading.enteringWorld'));
}
