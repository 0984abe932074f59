// The Drowned Court: a board for two sides on the bottom of the sea. Something large goes round it.

import { Vector4 } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { lightBeams } from '../flooded/falls';
import { layFloodedFloor } from '../flooded/floodedFloor';
import { letDayIn } from '../flooded/ripples';
import { type Finish, UNDIMMED } from '../kitPlacements';
import type { Works } from '../works';
import { courtFloorShader } from './courtFloor';
import { leviathan, seaAbout } from './deepSea';
import { makeCity } from './drownedCity';
import { banksOf } from './stands';

/** Where the sun reaches down: on the floor, and from how far aside. */
const BEAMS = [
  [0, 2, 5],
  [-13, -14, 3.4],
  [14, 18, 3.4],
  [-18, 20, 2.6],
  [17, -12, 2.6],
] as const;

export function furnishDrownedCourt({ cast, group }: Works, layout: HallLayout): void {
  const { dais } = layout;
  letDayIn([new Vector4(dais.x, dais.z, 12, 0.4)]);
  for (const { from, stations } of banksOf(layout)) {
    if (stations.length < 8) continue;
    const finish: Finish = { shell: true, floor: 0, runOut: UNDIMMED, seenFrom: from };
    for (const part of makeCity(stations[0].turn, dais)) cast.lay(part.mould(), finish);
  }
  group.add(
    layFloodedFloor(layout, 'drownedCourt', courtFloorShader),
    ...seaAbout(),
    leviathan(),
    lightBeams(
      BEAMS.map(([x, z, wide]) => ({
        from: [x + 7, 20, z - 8],
        to: [x, 0.1, z],
        width: [0.7 * wide, 1.5 * wide],
        strength: 0.17,
      })),
    ),
  );
}
