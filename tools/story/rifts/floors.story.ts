/*
 * Surveys five hundred rifts of each rank and expects an empty list of faults.
 */
import { expect, it } from 'vitest';
import { surveyRifts } from './floorSurvey';

it('five hundred rifts of each rank can all be walked, seen through and solved', () => {
  expect(surveyRifts(500).faults).toEqual([]);
});
