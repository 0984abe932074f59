/*
 * Lays out the sixteen cells of the bar, two layers of two clusters of four points, and finds a
 * cell from a trigger's layer and a button. The index made here is also the position in a stored
 * set.
 */
import { BUTTON } from '../../game/input/gamepad/padButtons';

export type Layer = 'left' | 'right';
export type Cluster = 'dpad' | 'face';
export type CellPoint = 'up' | 'right' | 'down' | 'left';

export interface CrossHotbarCell {
  layer: Layer;
  cluster: Cluster;
  point: CellPoint;
  /** Its place in a set. */
  index: number;
  button: number;
}

/**
 * The order fixes each index: left d-pad 0 to 3, left face 4 to 7, and the right half from 8, so A
 * under the right trigger is 14. Reordering would move the actions in saved layouts.
 */
const CLUSTERS: readonly [Cluster, readonly [CellPoint, number][]][] = [
  [
    'dpad',
    [
      ['up', BUTTON.UP],
      ['right', BUTTON.RIGHT],
      ['down', BUTTON.DOWN],
      ['left', BUTTON.LEFT],
    ],
  ],
  [
    'face',
    [
      ['up', BUTTON.Y],
      ['right', BUTTON.B],
      ['down', BUTTON.A],
      ['left', BUTTON.X],
    ],
  ],
];

/** Under each trigger the eight buttons that the thumbs reach without leaving the sticks for long. */
export const crossHotbarCells: readonly CrossHotbarCell[] = (['left', 'right'] as const)
  .flatMap((layer) =>
    CLUSTERS.flatMap(([cluster, points]) => points.map(([point, button]) => ({ layer, cluster, point, button }))),
  )
  .map((cell, index) => ({ ...cell, index }));

export const CELL_COUNT = crossHotbarCells.length;

const ownedButtons = new Set(crossHotbarCells.map(({ button }) => button));
export const isHotbarButton = (button: number) => ownedButtons.has(button);

/**
 * Gives -1 for a button that has no cell.
 */
export function cellUnder(layer: Layer, button: number): number {
  return crossHotbarCells.findIndex((cell) => cell.layer === layer && cell.button === button);
}
