// From the prop records of a world to single models on the ground. The picture draws this list and the colliders are
// made from it, so that nothing is seen that one walks through, and nothing bumped into that isn't there.

import { type DecorKey, decorModels, isDecorKey } from '../models/decor';
import { DOCK_DECK } from '../models/sizes';
import type { Point, Pos } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { terrainHeight } from '../terrain/lattice';
import { currentWaterLevel } from '../terrain/water';
import { type FullTownProps, mergeTownProps, type WorldAssembly } from '../zones/assembly';
import { pointAtBearing, rotateOffset } from './plan';

export interface PlacedDecor extends Pos {
  key: DecorKey;
  rot: number;
  scale: number;
}

const GRAVE_COLUMNS = [0, 2.2, 4.4];
const GRAVE_ROWS = [0, 2.6];
/** A record names the grave; its stone stands at the head end, and leaves the point itself free for the revived. */
const HEADSTONE_SETBACK = 1;
const SINK = 0.05;
const STILTS = 0.4; // yards above the water

const quirk = ({ x, z }: Point, salt: number) => hash01(x, z, 4100 + salt);

export function placedDecor(world: WorldAssembly, seed: number): PlacedDecor[] {
  const props = mergeTownProps([world.props]);

  /** Sunk to the lowest ground under it, so that no side hangs in the air. */
  function stand(key: DecorKey, { x, z }: Point, rot: number, scale = 1): PlacedDecor {
    const {
      size: [width, , depth],
      flat,
    } = decorModels[key];
    let y = terrainHeight(x, z, seed);
    for (const lateral of [-0.4, 0.4]) {
      for (const forward of [-0.4, 0.4]) {
        const foot = rotateOffset({ x, z }, rot, lateral * width * scale, forward * depth * scale);
        y = Math.min(y, terrainHeight(foot.x, foot.z, seed));
      }
    }
    return { key, x, y: flat ? y : y - SINK, z, rot, scale };
  }
  const anyWay = (key: DecorKey, [x, z]: [number, number]) => stand(key, { x, z }, quirk({ x, z }, 1) * 2 * Math.PI);
  const aboveWater = (placed: PlacedDecor) => ({ ...placed, y: Math.max(placed.y, currentWaterLevel() + STILTS) });

  /** The deck runs from the record's point along whichever of its four axes leads to the deepest water. */
  function dock(record: FullTownProps['docks'][number]): PlacedDecor[] {
    const deckLength = decorModels.dock.size[2];
    const groundAtEnd = (rot: number) => {
      const end = pointAtBearing(record, rot, deckLength);
      return terrainHeight(end.x, end.z, seed);
    };
    const [rot] = [0, 1, 2, 3]
      .map((quarter) => record.rot + (quarter * Math.PI) / 2)
      .sort((a, b) => groundAtEnd(a) - groundAtEnd(b));
    const deck = Math.max(terrainHeight(record.x, record.z, seed) + 0.2, currentWaterLevel() + STILTS);
    const hut = rotateOffset(record, record.rot, record.hutLocal.x, record.hutLocal.z);
    return [
      { key: 'dock', ...pointAtBearing(record, rot, deckLength / 2), y: deck - DOCK_DECK, rot, scale: 1 },
      aboveWater(stand('dockHut', hut, rot + Math.PI)),
    ];
  }

  function ruin(ring: FullTownProps['ruinRings'][number]): PlacedDecor[] {
    return Array.from({ length: ring.columns }, (_, index) => {
      const bearing = (2 * Math.PI * (index + 0.5)) / ring.columns;
      return stand(index % 2 ? 'ruinColumnBroken' : 'ruinColumn', pointAtBearing(ring, bearing, ring.ringR), bearing);
    });
  }

  function graves({ x, z }: Point): PlacedDecor[] {
    return GRAVE_ROWS.flatMap((row) =>
      GRAVE_COLUMNS.map((column) => {
        const head = { x: x + column, z: z + row - HEADSTONE_SETBACK };
        return stand('headstone', head, (quirk(head, 2) - 0.5) * 0.5, 0.9 + 0.35 * quirk(head, 3));
      }),
    );
  }

  return [
    ...props.mines.map((mine) => stand('mineMouth', mine, mine.rot)),
    ...props.docks.flatMap(dock),
    ...props.tents.map((tent) => stand('tent', tent, tent.rot, tent.scale)),
    ...props.marshReeds.map((place) => anyWay('reeds', place)),
    ...props.crates.map((place, index) => anyWay(index % 3 === 2 ? 'crateBarrel' : 'crate', place)),
    ...props.campfires.map((place) => anyWay('campfire', place)),
    ...props.mudHuts.map((place) => aboveWater(anyWay('mudHut', place))),
    ...props.ruinRings.flatMap(ruin),
    ...props.graveyards.flatMap(graves),
    // The keeper stands on the record's point, the stone at his shoulder.
    ...props.delveMarkers.map(({ x, z }) => stand('delveMarker', { x: x - 1.4, z: z - 1.2 }, 0.2)),
    ...props.decorProps.flatMap((prop) =>
      isDecorKey(prop.key) ? stand(prop.key, prop, prop.rot ?? 0, prop.scale) : [],
    ),
  ];
}
