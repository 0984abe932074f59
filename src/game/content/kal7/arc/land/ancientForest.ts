// The old forest is drawn 800 yards west of where it lies: the reeds before it have grown since.
import type { Point } from '../../../shared/geometry';
import type { Kal7AuthoredMap } from '../authoredMaps';
import { authoredMap } from './authoring';
import { biomePaintGrid, ellipse, polygon } from './biomePainting';

const SHIFT = 800; // yards

const asDrawn = authoredMap({
  mapId: 'm03-bosque-do-vale',
  bounds: { xMin: 3536, xMax: 4268, zMin: -180, zMax: 432 },
  hub: [3626, 56],
  graveyard: [3634, 22],
  portalIn: [3566, 48],
  portalOut: [4206, 172],
  gateHeights: [0.9, 7.7],
  noticeboard: [3616, 64],
  sites: [
    ['silent-glades', 3692, 112, 1, 'Silent Glades'],
    ['first-tree', 3640, 214, 1, 'The First Tree'],
    ['mushroom-ring', 3762, 196, 2, 'Mushroom Ring'],
    ['felling-camp', 3852, 76, 2, 'The Felling Camp'],
    ['charcoal-huts', 3962, 184, 3, 'Charcoal Huts'],
    ['old-root', 4104, 152, 4, 'Where Old Root Stood'],
  ],
  roads: [
    [
      [3566, 48],
      [3626, 56],
      [3692, 112],
      [3762, 196],
      [3862, 190],
      [3962, 184],
      [4040, 170],
      [4104, 152],
      [4206, 172],
    ],
    [
      [3692, 112],
      [3660, 164],
      [3640, 214],
    ],
    [
      [3762, 196],
      [3810, 140],
      [3852, 76],
      [3910, 120],
      [3962, 184],
    ],
  ],
  lakes: [
    [3736, 10, 19],
    [3890, 282, 24],
    [4030, 44, 17],
    [3570, 330, 20],
  ],
  camps: [
    ['forest_wolf', 3706, 108, 4, 3, 21, 22],
    ['forest_wolf', 3684, 128, 4, 3, 21, 22],
    ['rabid_boar', 3654, 195, 4, 3, 21, 23],
    ['rabid_boar', 3628, 226, 4, 3, 21, 23],
    ['thorn_imp', 3776, 186, 4, 3, 22, 24],
    ['thorn_imp', 3750, 212, 4, 3, 22, 24],
    ['briar_guard', 3726, 140, 4, 3, 23, 25],
    ['bandit_cutthroat', 3841, 74, 4, 3, 24, 25],
    ['bandit_cutthroat', 3873, 75, 4, 3, 24, 25],
    ['moss_skeleton', 3976, 172, 4, 3, 25, 27],
    ['moss_skeleton', 3952, 200, 4, 3, 25, 27],
    ['owlbear_cub', 3912, 176, 4, 3, 26, 28],
    ['briar_guard', 4050, 182, 4, 3, 27, 28],
    ['dire_wolf', 4084, 136, 4, 3, 28, 29],
    ['dire_wolf', 4120, 176, 4, 3, 28, 29],
  ],
  people: [
    ['cacadora-lume', 3636, 64],
    ['selene-folhavera', 3620, 46],
    ['elara-da-centelha', 3638, 48],
    ['eron-sete-marcas', 3626, 70],
  ],
  buildings: [
    ['house', 3604, 78, 6, 6, 0.9],
    ['house', 3648, 82, 6, 6, -0.6],
    ['inn', 3600, 38, 6, 7, 1.8],
  ],
  ruinRings: [{ x: 3800, z: 250, ringR: 9, columns: 6 }],
  decor: [
    // One could build the village out of it, and has thought better of it.
    ['oakTree', 3660, 72, 0.4, 4],
    ['pixieMushroomHouse', 3650, 40, -1.2, 1.2],
    ['pixieMushroomHouse', 3606, 92, 2.4, 1.1],
    ['gateTree', 3616, 232, 0.6, 1.7],
    ['fallenTrunk', 3660, 232, 0.4, 2],
    ['fallenTrunk', 3630, 240, 1.9, 1.8],
    ['pixieMushroomHouse', 3778, 216, 2.6],
    ['mushroomGiantPurple', 3742, 214, 0, 6],
    ['mushroomGiantPurple', 3784, 178, 2, 7],
    ['hexLumber', 3838, 96, 0.4, 5],
    ['hexLumber', 3872, 92, 1.2, 6],
    ['mossTree', 4120, 176, 0.2, 1.8],
    ['stagShrine', 3708, 134, 2.4],
  ],
  strewn: [
    ['oakTree', 22],
    ['mushroomGlowCluster', 16],
    ['silverFern', 16],
    ['fallenTrunk', 14],
    ['mossTree', 12],
    ['bramble', 12],
    ['leafDrift', 12],
    ['menhir', 5],
    ['burrow', 4],
  ],
  biomePaint: biomePaintGrid(3536, -180, 61, 51, [
    [0, ellipse(3625, 215, 108, 116)],
    [
      13,
      polygon([
        [3990, -110],
        [4260, -110],
        [4260, 300],
        [4150, 285],
        [4060, 245],
        [4015, 165],
      ]),
    ],
  ]),
});

const moved = ({ x, z }: Point): Point => ({ x: x + SHIFT, z });
const movedBy = <T extends { readonly x: number }>(row: T): T => ({ ...row, x: row.x + SHIFT });

export const shiftedCampaignMap: Kal7AuthoredMap = {
  ...asDrawn,
  bounds: { ...asDrawn.bounds, xMin: asDrawn.bounds.xMin + SHIFT, xMax: asDrawn.bounds.xMax + SHIFT },
  hub: moved(asDrawn.hub),
  graveyard: moved(asDrawn.graveyard),
  portalIn: moved(asDrawn.portalIn),
  portalOut: moved(asDrawn.portalOut),
  missionSites: asDrawn.missionSites.map((site) => ({ ...site, pos: moved(site.pos) })),
  pointsOfInterest: asDrawn.pointsOfInterest.map((row) => ({ ...row, pos: moved(row.pos) })),
  ...(asDrawn.biomePaint && {
    biomePaint: {
      ...asDrawn.biomePaint,
      originX: asDrawn.biomePaint.originX + SHIFT,
      ids: Array.from(asDrawn.biomePaint.ids),
    },
  }),
  roads: asDrawn.roads.map((road) => road.map(moved)),
  litRoads: asDrawn.litRoads.map((road) => road.map(moved)),
  camps: asDrawn.camps.map((row) => ({ ...row, center: moved(row.center) })),
  objectiveAnchors: asDrawn.objectiveAnchors.map((row) => ({ ...row, points: row.points.map(moved) })),
  lakes: asDrawn.lakes.map(movedBy),
  terrainEdits: asDrawn.terrainEdits.map(movedBy),
  ruinRings: asDrawn.ruinRings.map(movedBy),
  decorPlacements: asDrawn.decorPlacements.map(movedBy),
  npcPlacements: asDrawn.npcPlacements.map((row) => ({ ...row, pos: moved(row.pos) })),
  noticeboard: moved(asDrawn.noticeboard),
  buildings: asDrawn.buildings.map(movedBy),
};
