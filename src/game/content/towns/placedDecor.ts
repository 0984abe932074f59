// From the prop records of a world to single models on the ground. The picture draws this list and the colliders are
// made from it, so that nothing is seen that one walks through, and nothing bumped into that isn't there.

import { type DecorKey, decorModels, isDecorKey } from '../models/decor';
import { DOCK_DECK } from '../models/sizes';
import type { Point, Pos } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { runAtOnce, type Steps } from '../shared/steps';
import { floorHeight } from '../terrain/height';
import { terrainHeight } from '../terrain/lattice';
import { currentWaterLevel } from '../terrain/water';
import { type DecorProp, type FullTownProps, mergeTownProps, type WorldAssembly } from '../zones/assembly';
import { pointAtBearing, rotateOffset } from './plan';
import { type VillagePiece, villagePieces } from './villagePieces';

export interface PlacedDecor extends Pos {
  key: DecorKey;
  rot: number;
  scale: number;
  stretch?: VillagePiece['stretch'];
  /** How far its footing must reach down. */
  drop: number;
  /** It follows the ground, as what is made to be draped does. */
  bends?: boolean;
  /** Its record names a body, which stands in place of the model's. */
  bodyGiven?: boolean;
}

/** The first stands aside, so that the spirit who rises on the record's point has a free way north. */
const GRAVE_COLUMNS = [-1.9, 2.2, 4.4];
const GRAVE_STONES: DecorKey[] = ['graveCross', 'headstone', 'graveObelisk', 'headstone', 'graveCross', 'headstone'];
const GRAVE_ROWS = [0, 2.6];
/** Yards. A land may mark its dead with anything, made as small as a gravestone. */
const GRAVE_HEIGHT = 1.5;
/** A record names the grave; its stone stands at the head end. */
const HEADSTONE_SETBACK = 1;
const COLUMN_SCALE = 1.2;
const SINK = 0.05;
const MOST_SUNK = 0.15; // of its height
/** Of its width: what is higher hides its foot in the ground, however that slopes. */
const LOW = 0.8;
/** Yards behind its record's point. */
const MOUTH_BEHIND_GATE = 2.6;
export const STILTS = 0.4; // yards above the water
const HIGHEST_DOCK = 0.9;

const quirk = ({ x, z }: Point, salt: number) => hash01(x, z, 4100 + salt);

/** What floats lies `float` yards deep in the water, or on the ground where that is higher. */
export function decorFoot({ x, z, float }: DecorProp, seed: number): number {
  return Math.max(floorHeight(x, z, seed), float === undefined ? -Infinity : currentWaterLevel() - float);
}

/** A mine with a mound of its own leads into a dungeon, whose gate stands on the record's point. */
function mouthOf(mine: FullTownProps['mines'][number]): Point {
  return mine.moundRadius ? pointAtBearing(mine, mine.rot, -MOUTH_BEHIND_GATE) : mine;
}

export function unknownDecorKeys({ props }: WorldAssembly, within = (_: Point) => true): string[] {
  const keys = (props.decorProps ?? []).filter(within).map(({ key }) => key);
  return [...new Set(keys)].filter((key) => !isDecorKey(key));
}

/** All of it, or what belongs to the records that stand `within` some part of the world. */
export function* placeDecor(world: WorldAssembly, seed: number, within = (_: Point) => true): Steps<PlacedDecor[]> {
  const props = mergeTownProps([world.props]);
  const placed: PlacedDecor[] = [];

  /** No side may hang in the air, and no door be buried. */
  function stand(
    key: DecorKey,
    { x, z }: Point,
    rot: number,
    scale = 1,
    stretch?: PlacedDecor['stretch'],
  ): PlacedDecor {
    const {
      size: [width, height, depth],
      flat,
      draped,
      draught,
      footing,
      aloft,
      rigid,
      bodies,
    } = decorModels[key];
    const [wider, , deeper] = stretch ?? [1, 1, 1];
    const groundAt = (lateral: number, forward: number) => {
      const foot = rotateOffset({ x, z }, rot, lateral * width * wider * scale, forward * depth * deeper * scale);
      return floorHeight(foot.x, foot.z, seed);
    };
    const middle = groundAt(0, 0);
    const lowest = Math.min(
      middle,
      ...[-0.45, 0.45].flatMap((lateral) => [groundAt(lateral, -0.45), groundAt(lateral, 0.45)]),
    );
    const standing = { key, x, z, rot, scale, stretch, drop: 0 };
    if (flat) return { ...standing, y: middle };
    if (aloft !== undefined) return { ...standing, y: middle + aloft * scale };
    if (draped) return { ...standing, y: middle - SINK, bends: true };
    if (draught !== undefined) return { ...standing, y: Math.max(middle, currentWaterLevel() - draught * scale) };
    if (footing === undefined) {
      // What is low would vanish if it went all the way down, and bends. What one may stand on keeps its shape.
      const deepest = middle - height * scale * MOST_SUNK;
      const bends = lowest < deepest && !rigid && bodies.every(({ top }) => top === undefined);
      const y = bends && height < LOW * width ? middle : Math.max(lowest, deepest);
      return { ...standing, y: y - SINK, bends };
    }
    const y = Math.max(groundAt(0, 0.5), middle, currentWaterLevel() + STILTS) - SINK;
    return { ...standing, y, drop: y - lowest };
  }
  const anyWay = (key: DecorKey, [x, z]: [number, number]) =>
    within({ x, z }) ? stand(key, { x, z }, quirk({ x, z }, 1) * 2 * Math.PI) : [];

  /** The deck runs from the record's point along whichever of its four axes leads to the deepest water. */
  function dock(record: FullTownProps['docks'][number]): PlacedDecor[] {
    const deckLength = decorModels.dock.size[2];
    const groundAlong = (rot: number, yards: number) => {
      const { x, z } = pointAtBearing(record, rot, yards);
      return terrainHeight(x, z, seed);
    };
    const [rot] = [0, 1, 2, 3]
      .map((quarter) => record.rot + (quarter * Math.PI) / 2)
      .sort((a, b) => groundAlong(a, deckLength) - groundAlong(b, deckLength));
    // From high up the bank it would barely reach the water.
    let start = 0;
    while (start < deckLength && groundAlong(rot, start) > currentWaterLevel() + HIGHEST_DOCK) start += 0.5;
    const y = Math.max(groundAlong(rot, start) + 0.2, currentWaterLevel() + STILTS) - DOCK_DECK;
    const drop = y - groundAlong(rot, start + deckLength);
    const { hutLocal } = record;
    const { x: beside, z: along } = rotateOffset({ x: 0, z: 0 }, record.rot - rot, hutLocal.x, hutLocal.z);
    const clearOfDeck = Math.max(Math.abs(beside), (decorModels.dock.size[0] + decorModels.dockHut.size[0]) / 2);
    const hut = rotateOffset(record, rot, beside < 0 ? -clearOfDeck : clearOfDeck, along);
    return [
      { key: 'dock', ...pointAtBearing(record, rot, start + deckLength / 2), y, rot, scale: 1, drop },
      ...(hutLocal.hw > 0 ? [stand('dockHut', hut, rot + Math.PI)] : []),
    ];
  }

  function ruin(ring: FullTownProps['ruinRings'][number]): PlacedDecor[] {
    return Array.from({ length: ring.columns }, (_, index) => {
      const bearing = (2 * Math.PI * (index + 0.5)) / ring.columns + (ring.rot ?? 0);
      return stand(
        index % 2 ? 'ruinColumnBroken' : 'ruinColumn',
        pointAtBearing(ring, bearing, ring.ringR),
        bearing,
        COLUMN_SCALE,
      );
    });
  }

  function graves({ x, z, model }: FullTownProps['graveyards'][number]): PlacedDecor[] {
    const size = model ? GRAVE_HEIGHT / decorModels[model].size[1] : 1;
    const heads = GRAVE_ROWS.flatMap((row) =>
      GRAVE_COLUMNS.map((column) => ({ x: x + column, z: z + row - HEADSTONE_SETBACK })),
    );
    return heads.flatMap((head, index) => {
      const rot = (quirk(head, 2) - 0.5) * 0.4;
      return [
        stand(model ?? GRAVE_STONES[index], head, rot, size * (0.85 + 0.4 * quirk(head, 3))),
        stand('graveBed', pointAtBearing(head, rot, 1.05), rot),
      ];
    });
  }

  /** A key without a model is the content check's to find, and `unknownDecorKeys` the picture's to report. */
  function decor(prop: DecorProp): PlacedDecor[] {
    if (!isDecorKey(prop.key)) return [];
    const placed = { ...stand(prop.key, prop, prop.rot ?? 0, prop.scale), bodyGiven: prop.r !== undefined };
    return [prop.float === undefined ? placed : { ...placed, y: decorFoot(prop, seed), drop: 0, bends: false }];
  }

  function* each<Item>(
    records: readonly Item[],
    place: (record: Item, index: number) => PlacedDecor | PlacedDecor[],
  ): Steps {
    for (const [index, record] of records.entries()) {
      placed.push(...[place(record, index)].flat());
      yield;
    }
  }

  yield* each(villagePieces(props).filter(within), (piece) =>
    stand(piece.key, piece, piece.rot, piece.scale, piece.stretch),
  );
  yield* each(props.mines.filter(within), (mine) => stand('mineMouth', mouthOf(mine), mine.rot));
  yield* each(props.docks.filter(within), dock);
  yield* each(props.tents.filter(within), (tent) => stand(tent.model ?? 'tent', tent, tent.rot, tent.scale));
  yield* each(props.marshReeds, (place) => anyWay('reeds', place));
  yield* each(props.crates, (place, index) => anyWay(index % 3 === 2 ? 'crateBarrel' : 'crate', place));
  yield* each(props.campfires, (place) => anyWay('campfire', place));
  yield* each(props.mudHuts, (place) => anyWay('mudHut', place));
  yield* each(props.ruinRings.filter(within), ruin);
  yield* each(props.graveyards.filter(within), graves);
  // The keeper stands on the record's point, the stone at his shoulder.
  yield* each(props.delveMarkers.filter(within), ({ x, z }) => stand('delveMarker', { x: x - 1.4, z: z - 1.2 }, 0.2));
  yield* each(props.decorProps.filter(within), decor);
  return placed;
}

export const placedDecor = (...where: Parameters<typeof placeDecor>): PlacedDecor[] => runAtOnce(placeDecor(...where));
