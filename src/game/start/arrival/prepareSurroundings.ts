import type { WorldRenderer } from '../../../render/worldRenderer';
import type { Point } from '../../content/shared/geometry';
import { translate } from '../../language/translate';
import { loadingScreen, nextPaint } from './loadingScreen';

/** Yards. Nothing of the land was kept while its player was in a rift, so more of it is built for his return. */
const NEIGHBOUR_RADIUS = { land: 160, rift: 240 };

/** The percentages of the bar at which the zone, its neighbours and the programs begin, and at which all is done. */
export type Milestones = readonly [zone: number, neighbours: number, programs: number, end: number];

/** Builds what is seen from a point, behind the curtain: the same for entering, arriving and new graphics. */
export async function prepareSurroundings(
  renderer: WorldRenderer,
  { x, z }: Point,
  [zone, neighbours, programs, end]: Milestones,
  beforePrewarm?: () => Promise<void>,
  comesFrom: keyof typeof NEIGHBOUR_RADIUS = 'land',
): Promise<void> {
  renderer.markCovered();
  await renderer.prepareZoneAt(x, z, loadingScreen.stage(zone, neighbours, translate('loading.ground')));
  const aroundProgress = loadingScreen.stage(neighbours, programs, translate('loading.neighbours'));
  await renderer.prepareZonesAround(x, z, NEIGHBOUR_RADIUS[comesFrom], aroundProgress);
  await beforePrewarm?.();
  loadingScreen.setPercent(programs, translate('loading.shaders'));
  await nextPaint();
  // Programs that aren't ready now are compiled when they are first drawn: slower, but no reason to stop.
  await renderer.prewarmZoneAt(x, z).catch((error) => console.warn('Zone shader prewarm failed', error));
  loadingScreen.setPercent(end, translate('loading.enteringWorld'));
}
