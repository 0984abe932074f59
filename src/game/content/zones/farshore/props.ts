/*
 * Lays out the town of Gullhaven: buildings, market, fences, tents and dock, along with the loose
 * scenery of the whole island. The list of buildings is read twice, once as the buildings
 * themselves and once to lay sand and planks against them, so a plot that moves takes its footing
 * with it. `emptyTownProps()` is spread first, so that the fields written after it replace its
 * own.
 */
import { points } from '../../towns/plan';
import { type BuildingPlot, emptyTownProps, type TownProps } from '../assembly';
import { banked, beside, builtWith, type OwnVillage, wild } from '../placing';
import { farshoreScenery } from './scenery';

/**
 * Names the model that stands for each kind of town piece when `builtWith` puts the town together.
 * `tent` may be left out, as Icemantle's village does.
 */
const beachedVillage: OwnVillage = {
  house: 'hullHouse',
  inn: 'sternInn',
  chapel: 'prowChapel',
  well: 'capstanWell',
  stall: 'dinghyStall',
  fence: 'oarFence',
  tent: 'boatShelter',
};

/**
 * `d` also sets how far out the plank lies: `d / 2 + 2.1` from the middle, which is 4.6 for a
 * house 5 deep and 5.6 for the inn and the chapel, 7 deep. Houses have theirs 0.62 to one side.
 */
const buildings: BuildingPlot[] = [
  { kind: 'inn', x: 298, z: 64, w: 6, d: 7, rot: 0.5 },
  { kind: 'house', x: 312, z: 78, w: 5, d: 5, rot: -1.1 },
  { kind: 'house', x: 296, z: 78, w: 5, d: 5, rot: 2.1 },
  { kind: 'chapel', x: 316, z: 62, w: 5, d: 7, rot: -2.4 },
];

/** Sand against the walls, and planks from the doors. */
const footing = wild(
  buildings.flatMap((plot) => [
    ...banked('sandBank', plot, 0.2),
    beside({ position: plot, rotation: plot.rot }, 'gangplank', plot.kind === 'house' ? -0.62 : 0, plot.d / 2 + 2.1),
  ]),
);

// biome-ignore format: a table
export const farshoreTownProps: TownProps = builtWith(beachedVillage, {
  ...emptyTownProps(),
  buildings,
  wells: [{ x: 305, z: 71, r: 1.5 }],
  stalls: [
    { x: 310, z: 68, rot: 0.6, r: 1.6 },
    { x: 300, z: 74, rot: -1.3, r: 1.6 },
  ],
  crates: [[294, 68], [312, 72], [308, 60], [290, 72]],
  campfires: [[304, 66], [252, 18], [372, 4]],
  fences: [
    { x1: 294.5, z1: 55.35, x2: 308, z2: 54 },
    { x1: 317.7, z1: 59.7, x2: 322, z2: 64 },
    { x1: 292, z1: 86, x2: 312, z2: 88 },
    { x1: 284, z1: 66, x2: 286, z2: 78 },
  ],
  tents: [
    { x: 300, z: 60, rot: 0.4, scale: 1 },
    { x: 314, z: 70, rot: -1.8, scale: 1 },
    { x: 292, z: 62, rot: 2.3, scale: 1 },
  ],
  docks: [{ x: 246, z: 12, rot: -1.7, hutLocal: { x: 40, z: 40, hw: 0, hd: 0 } }],
  graveyards: points([290, 86]),
  decorProps: [...farshoreScenery, ...footing],
});
