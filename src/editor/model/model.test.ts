import { expect, it } from 'vitest';
import {
  type AnchorPlan,
  anchorDocumentOf,
  checkAnchorPlan,
  mergeAnchorsIntoProjections,
  parseAnchorDocument,
  parseAnchorPlan,
} from './anchorPlans';
import { generateHills, scatterPlacements } from './generators';
import { smoothStamp } from './stamps';
import { UndoStack } from './undoStack';

const bounds = { minX: 10, maxX: 10, minZ: 0, maxZ: 50 };
const sowing = { bounds, seed: 7, count: 5, assetIds: ['a/b', 'a/c'], minScale: 0.7, maxScale: 1.6 };

it('sows the same from the same seed, and nothing where it may not', () => {
  const sown = scatterPlacements(sowing);
  expect(sown).toHaveLength(5);
  expect(sown.every(({ x, scale }) => x === 10 && scale >= 0.7 && scale < 1.6)).toBe(true);
  expect(scatterPlacements(sowing)).toEqual(sown);
  expect(scatterPlacements({ ...sowing, seed: 8 })).not.toEqual(sown);
  let tries = 0;
  expect(scatterPlacements({ ...sowing, avoid: () => ++tries > 0 })).toEqual([]);
  expect(tries).toBe(40);
  const hills = { bounds, seed: 7, count: 3, minRadius: 14, maxRadius: 40, minHeight: 4, maxHeight: 16 };
  expect(generateHills(hills)).toHaveLength(3);
});

it('smooths a peak the more the stronger the brush, and leaves an even slope as it is', () => {
  const by = (strength: number, heightAt: (x: number, z: number) => number) =>
    smoothStamp(0, 0, 14, strength, heightAt).delta;
  const peak = (x: number, z: number) => 30 - Math.hypot(x, z);
  expect(by(30, peak)).toBeLessThan(by(4, peak));
  expect(by(4, peak)).toBeLessThan(0);
  expect(by(30, (x, z) => 8 + 0.5 * x - z)).toBeCloseTo(0);
});

it('keeps the newest 200 edits, and forgets what was undone at the next one', () => {
  const undo = new UndoStack();
  let value = 0;
  for (let i = 1; i <= 201; i++) {
    value = i;
    const set = (to: number) => () => {
      value = to;
    };
    undo.push({ label: 'set', undo: set(i - 1), redo: set(i) });
  }
  undo.undo();
  undo.undo();
  expect([value, undo.depth, undo.redoDepth]).toEqual([199, 198, 2]);
  undo.redo();
  expect(value).toBe(200);
  undo.push({ label: 'set', undo() {}, redo() {} });
  expect([undo.depth, undo.redoDepth]).toEqual([200, 0]);
});

const plan = (stageIndex: number, ...points: [number, number][]): AnchorPlan => ({
  mapId: 'm01',
  questId: 'M01-Q01',
  stageIndex,
  points: points.map(([x, z]) => ({ x, z })),
});

it('reads a plan whole or not at all, and tells what is wrong with one', () => {
  expect(parseAnchorPlan({ ...plan(2, [1, 2]), extra: 1 })).toEqual(plan(2, [1, 2]));
  const bad = [{ stageIndex: 1.5 }, { stageIndex: -1 }, { points: undefined }, { points: [{ x: '1', z: 2 }] }];
  for (const change of [...bad, { questId: '<b>' }]) {
    expect(parseAnchorPlan({ ...plan(2, [1, 2]), ...change })).toBeNull();
    expect(parseAnchorDocument({ plans: [plan(1), { ...plan(2, [1, 2]), ...change }] })).toBeNull();
  }
  expect(checkAnchorPlan(plan(0, [0, 0], [9, 9], [0, 3]), 4)).toEqual([
    { code: 'point_count', expected: 4, actual: 3 },
    { code: 'point_overlap', pointIndex: 2, otherPointIndex: 0 },
  ]);
});

it('puts the author’s points in place of the game’s, stage by stage', () => {
  const own = [plan(2, [1, 1]), plan(3, [2, 2])].map(({ questId, stageIndex, points }) => ({
    questId,
    stageIndex,
    points,
  }));
  const projections = [{ mapId: 'm01', objectiveAnchors: own }, { mapId: 'm02' }];
  const [merged, other] = mergeAnchorsIntoProjections(anchorDocumentOf([plan(2, [9, 9])]), projections);
  expect(merged.objectiveAnchors).toEqual([{ ...own[0], points: [{ x: 9, z: 9 }] }, own[1]]);
  expect(other).toEqual({ mapId: 'm02' });
});
