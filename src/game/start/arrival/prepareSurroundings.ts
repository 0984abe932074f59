import type { WorldRenderer } from '../../../render/worldRenderer';
import type { Point } from '../../content/shared/geometry';
import { translate } from '../../language/translate';
import { loadingScreen, nextPaint } from './loadingScreen';

const NEIGHBOUR_RADIUS = 160; // yards

/** The percentages of the bar at which the zone, its neighbours and the programs begin, and at which all is done. */
export type Milestones = readonly [zone: number, neighbours: number, programs: number, end: number];

/** Builds what is seen from a point, behind the curtain: the same for entering, arriving and new graphics. */
export async function prepareSurroundings(
  renderer: WorldRenderer,
  { x, z }: Point,
  [zone, neighbours, programs, end]: Milestones,
  beforePrewarm?: () => Promise<void>,
): Promise<void> {
  renderer.markCovered();
  await renderer.prepareZoneAt(x, z, loadingScreen.stage(zone, neighbours, translate('loading.ground')));
  const aroundProgress = loadingScreen.stage(neighbours, programs, translate('loading.neighbours'));
  await renderer.prepareZonesAround(x, z, NEIGHBOUR_RADIUS, aroundProgress);
  await beforePrewarm?.();
  loadingScreen.setPercent(programs, translate('loading.shaders'));
  await nextPaint();
  // Programs that aren't ready now are compiled when they are first drawn: slower, but no reason to stop.
  await renderer.prewarmZoneAt(x, z).catch((error) => console.warn('Zone shader prewarm failed', error));
  loadingScreen.setPercent(end, translate('loading.enteringWorld'));
}
