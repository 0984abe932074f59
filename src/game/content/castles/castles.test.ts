import { expect, it } from 'vitest';
import { DEFAULT_SEED as seed } from '../shared/constants';
import { groundHeight, slopeAt } from '../terrain/height';
import { terrainHeight } from '../terrain/lattice';
import { castlePlanOf } from './castlePlans';
import { castles } from './castles';
import { dawnholdCastle, dawnholdHeightAt, dawnholdWallWalkLines } from './dawnhold';
import { drakelandsCastleHeightAt } from './drakelandsCastle';
import { lastKeepHeightAt } from './lastKeep';

it.each([
  ['a wall', drakelandsCastleHeightAt, 244, 2330, 7],
  ['the very end of a gate', drakelandsCastleHeightAt, 244, 2340.3, 0],
  ['a postern', drakelandsCastleHeightAt, 216, 2321, 0],
  ['a watch tower', drakelandsCastleHeightAt, 216, 2314, 14],
  ['half a stair', drakelandsCastleHeightAt, 218, 2338, 3.5],
  ['a stair on a wall', drakelandsCastleHeightAt, 225, 2314, 10.33],
  ['a yard', drakelandsCastleHeightAt, 230, 2340, 0],
  ["Dawnhold's watch tower", dawnholdHeightAt, 292, 864, 11],
  ["its garden's wall", dawnholdHeightAt, 264, 930, 3.2],
  ["its garden's gate", dawnholdHeightAt, 274.5, 940, 0],
  ['the gate where the road arrives', lastKeepHeightAt, 342, 2029.9, 0],
  ['the breach', lastKeepHeightAt, 436.8, 2035, 0],
])('lifts %s exactly', (_what, liftAt, x, z, lift) => {
  expect(liftAt(x, z)).toBeCloseTo(lift);
});

it.each(castles)('stands $id on level ground, which no wall makes steep', ({ layout }) => {
  const { wx0, wx1, wz0, wz1, pad, walkAbs, wallTh } = layout;
  for (let x = wx0; x <= wx1; x += 4)
    for (let z = wz0; z <= wz1; z += 4) expect(terrainHeight(x, z, seed)).toBeCloseTo(pad.h);
  const [edge, z] = [wx0 - wallTh / 2, wz1 - 6];
  expect([0.01, -0.01].map((aside) => +groundHeight(edge + aside, z, seed).toFixed(2))).toEqual([walkAbs, pad.h]);
  expect(slopeAt(edge, z, seed)).toBeCloseTo(0);
});

it("leaves Dawnhold's gates and steps out of its parapets, and its gates out of its plan", () => {
  expect(dawnholdWallWalkLines().map(({ line, a0, a1 }) => [line, a0, a1].map((n) => +n.toFixed(1)))).toEqual([
    [238.8, 867, 919],
    [293.2, 867, 885.3],
    [293.2, 888.7, 919],
    [862.8, 243, 251],
    [862.8, 267, 289],
    [923.2, 243, 280.2],
    [923.2, 282.8, 289],
  ]);
  const walls = castlePlanOf(dawnholdCastle).parts.filter(({ part }) => part === 'wall');
  const drawnAt = (x: number, z: number) =>
    walls.some(({ rect }) => Math.abs(x - rect.cx) < rect.hw && Math.abs(z - rect.cz) < rect.hd);
  expect([drawnAt(292, 880), drawnAt(292, 887), drawnAt(274.5, 940)]).toEqual([true, false, false]);
});
