// The words in which a zone's scenery is written down.

import { type DecorKey, decorModels } from '../models/decor';
import { distXZ, type Point } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { FULL_TURN, lerp } from '../shared/numbers';
import { bearingTo, pointAtBearing, rotateOffset } from '../towns/plan';
import type { BuildingKind, BuildingPlot, DecorProp, TownProps } from './assembly';
import type { Circle } from './zoneDef';

/** What a land builds by itself. The common village set has the rest. */
export type OwnVillage = Partial<Record<BuildingKind | 'well' | 'stall' | 'fence' | 'tent' | 'grave', DecorKey>>;

/** A record may name a model that is its alone. Smithies and stone fences are built alike everywhere. */
export function builtWith(own: OwnVillage, props: TownProps): TownProps {
  return {
    ...props,
    buildings: props.buildings.map((plot) => ({ model: own[plot.kind], ...plot })),
    wells: props.wells.map((well) => ({ model: own.well, ...well })),
    stalls: props.stalls.map((stall) => (stall.smithy ? stall : { model: own.stall, ...stall })),
    fences: props.fences.map((fence) => (fence.kind ? fence : { model: own.fence, ...fence })),
    tents: props.tents.map((tent) => ({ model: own.tent, ...tent })),
    graveyards: props.graveyards.map((yard) => ({ model: own.grave, ...yard })),
  };
}

export interface Anchor {
  position: Point;
  rotation: number;
}

export function prop(key: DecorKey, x: number, z: number, rot = 0, scale = 1): DecorProp {
  return { key, x, z, rot, scale };
}

/** The same thing, of the same size and with the same body, in several places. */
export function standing(
  thing: Omit<DecorProp, 'x' | 'z' | 'rot'>,
  ...spots: [x: number, z: number, rot?: number][]
): DecorProp[] {
  return spots.map(([x, z, rot = 0]) => ({ ...thing, x, z, rot }));
}

/** In the frame of something else, so that it moves when that does. */
export function beside(
  anchor: Anchor,
  key: DecorKey,
  lateral: number,
  forward: number,
  turn = 0,
  scale = 1,
): DecorProp {
  return {
    key,
    ...rotateOffset(anchor.position, anchor.rotation, lateral, forward),
    rot: anchor.rotation + turn,
    scale,
  };
}

/**
 * Pieces end to end along a line, each a little larger or smaller so that they fill it. On a line that runs toward +z
 * their fronts look toward -x.
 */
export function row(key: DecorKey, line: readonly Point[]): DecorProp[] {
  const [width] = decorModels[key].size;
  return line.slice(1).flatMap((to, leg) => {
    const from = line[leg];
    const pieces = Math.max(1, Math.round(distXZ(from, to) / width));
    return Array.from({ length: pieces }, (_, piece) => {
      const share = (piece + 0.5) / pieces;
      const rot = bearingTo(from, to) - Math.PI / 2;
      return prop(key, lerp(from.x, to.x, share), lerp(from.z, to.z, share), rot, distXZ(from, to) / pieces / width);
    });
  });
}

/** A row round part of a circle, from one bearing to a greater one. Fronts look inward. */
export function arc(key: DecorKey, circle: Circle, from: number, to: number): DecorProp[] {
  const pieces = Math.max(1, Math.round(((to - from) * circle.radius) / decorModels[key].size[0]));
  const corner = (_: unknown, k: number) => pointAtBearing(circle, lerp(from, to, k / pieces), circle.radius);
  return row(key, Array.from({ length: pieces + 1 }, corner));
}

/** One on each point, no two turned or sized alike. */
export function each(key: DecorKey, spots: readonly Point[], scale = 1): DecorProp[] {
  return spots.map(({ x, z }) =>
    prop(key, x, z, FULL_TURN * hash01(x, z, 4220), scale * lerp(0.85, 1.15, hash01(x, z, 4221))),
  );
}

/** What has drifted against a building: along all its walls but the door's. `out` is from the wall to a piece's middle. */
export function banked(key: DecorKey, { w, d, ...plot }: BuildingPlot, out: number): DecorProp[] {
  const corner = (lateral: number, forward: number) =>
    rotateOffset(plot, plot.rot, lateral * (w / 2 + out), forward * (d / 2 + out));
  return row(key, [corner(1, 0.8), corner(1, -1), corner(-1, -1), corner(-1, 0.8)]);
}

const GOLDEN_ANGLE = 2.39996;

/** Evenly over a circle, yet in no order. It heeds neither roads nor other props: for things without a body. */
export function strewn(key: DecorKey, circle: Circle, count: number, [least, most] = [0.8, 1.25]): DecorProp[] {
  return Array.from({ length: count }, (_, k) => {
    const roll = (salt: number) => hash01(circle.x + k, circle.z + count, 4210 + salt);
    const bearing = k * GOLDEN_ANGLE + count + roll(0);
    const { x, z } = pointAtBearing(circle, bearing, circle.radius * Math.sqrt((k + roll(1)) / count));
    return prop(key, x, z, FULL_TURN * roll(2), lerp(least, most, roll(3)));
  });
}

/** For scenery that should leave hills and woods as they are. */
export function wild(props: readonly DecorProp[]): DecorProp[] {
  return props.map((placed) => ({ ...placed, wild: true }));
}
