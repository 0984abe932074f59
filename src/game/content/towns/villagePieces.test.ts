import { expect, it } from 'vitest';
import { builtinWorld } from '../builtinWorld';
import { decorModels, isDecorKey } from '../models/decor';
import { distXZ, type Point } from '../shared/geometry';
import { mergeTownProps } from '../zones/assembly';
import { buildingHeight, lotContainsPoint } from './buildings';
import { eastbrookTownLayout as eastbrook } from './eastbrookTownLayout';
import { fenbridgeTownLayout as fenbridge } from './fenbridgeTownLayout';
import { rotateOffset } from './plan';
import { touchesProp } from './propColliders';
import { villagePieces } from './villagePieces';

const props = mergeTownProps([builtinWorld.props]);
const pieces = villagePieces(props);

it('shows every plot, well, stall and jump that no town draws, and none that one does', () => {
  const records = [...props.buildings, ...props.wells, ...props.stalls, ...(props.raceCourse?.jumps ?? [])];
  const shown = records.map((record) => pieces.some((piece) => distXZ(piece, record) === 0));
  expect(shown).toEqual(records.map((record) => !('assetId' in record)));
});

it('builds as high as the collider is, and nowhere beyond its plot', () => {
  for (const plot of props.buildings.filter(({ assetId }) => !assetId)) {
    const heights = pieces
      .filter((piece) => lotContainsPoint(plot, piece.x, piece.z))
      .map((piece) => {
        const [width, height, depth] = decorModels[piece.key].size.map(
          (side, axis) => side * (piece.stretch?.[axis] ?? 1),
        );
        const corner = rotateOffset(piece, piece.rot, width / 2, depth / 2);
        expect(lotContainsPoint(plot, corner.x, corner.z, 0.01)).toBe(true);
        return height;
      });
    expect(Math.max(...heights)).toBeCloseTo(buildingHeight(plot));
  }
});

it('keeps plants off planks and doorsteps, but not off the mud beside them', () => {
  const [{ position }] = fenbridge.repeated.boardwalks;
  const doorsteps = [...fenbridge.buildings, ...eastbrook.buildings].map((building) => building.frontStandingPoint);
  const floors = props.decorProps.filter(({ key }) => isDecorKey(key) && decorModels[key].floor);
  const keptClear = ({ x, z }: Point) => touchesProp(20061, x, z, 0.1);
  expect([position, ...doorsteps, ...floors].every(keptClear)).toBe(true);
  expect(keptClear({ x: position.x + 1.5, z: position.z })).toBe(false);
});

it('puts nothing as tall as a person before a door', () => {
  const ways = props.buildings.flatMap((plot) =>
    [1, 2, 3, 4].map((steps) => rotateOffset(plot, plot.rot, 0, plot.d / 2 + steps)),
  );
  const hiding = props.decorProps.filter(({ key, scale = 1, ...spot }) => {
    if (!isDecorKey(key)) return false;
    const { size, aloft, draped } = decorModels[key];
    const [width, height] = size.map((side) => side * scale);
    const isLow = height < 1.6 || draped || aloft !== undefined;
    return !isLow && ways.some((way) => distXZ(way, spot) < width / 2 + 0.5);
  });
  expect(hiding).toEqual([]);
});
