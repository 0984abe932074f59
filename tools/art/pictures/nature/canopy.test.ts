/*
 * Holds the mean of the computed occlusion to the renderer's constant, within 0.005, so neither
 * can change alone.
 */
import { expect, it } from 'vitest';
import { CANOPY_OCCLUSION_MEAN } from '../../../../src/render/terrain/plants/canopyDetail';
import { canopyOcclusion } from './canopy';

it('leaves a crown as bright as it was', () => {
  const occlusion = canopyOcclusion();
  const mean = occlusion.reduce((sum, value) => sum + value, 0) / occlusion.length;
  expect(mean).toBeCloseTo(CANOPY_OCCLUSION_MEAN, 2);
});
