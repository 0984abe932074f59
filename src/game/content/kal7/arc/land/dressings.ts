// What tells the maps of the grid apart beyond their hubs: a landmark, and what grows and lies about.
import { type DecorKey, decorModels, isDecorKey } from '../../../models/decor';
import type { Point } from '../../../shared/geometry';
import type { DecorProp, TerrainEdit, TownProps } from '../../../zones/assembly';
import { NO_TREES, type Place } from '../../../zones/place';
import type { OwnVillage } from '../../../zones/placing';
import type { Circle } from '../../../zones/zoneDef';
import { kal7Hubs } from './hubs';
import { reedHarbourPlaces, reedHarbourShores } from './reedHarbourShores';
import type { Strewn } from './strewing';

/** From the hub, for a map that isn't mirrored: [key, x, z, turn, scale]. */
export type Placed = readonly [key: DecorKey, dx: number, dz: number, rot?: number, scale?: number];

interface Recipe {
  readonly themeId: string;
  readonly landmark: readonly Placed[];
  readonly strewn: readonly Strewn[];
  readonly lakes?: readonly (readonly [dx: number, dz: number, radius: number])[];
  /** From the hub, too. */
  readonly places?: readonly Place[];
  /** Hills and hollows. */
  readonly land?: readonly (readonly [dx: number, dz: number, radius: number, delta: number])[];
  readonly mines?: readonly (readonly [dx: number, dz: number, rot: number])[];
}

/** In the middle, between the two roads, where the view from the hub ends. */
const MIDST = { dx: -2, dz: 92 };
const at = (key: DecorKey, dx: number, dz: number, rot = 0, scale = 1): Placed => [
  key,
  MIDST.dx + dx,
  MIDST.dz + dz,
  rot,
  scale,
];
const ring = (key: DecorKey, count: number, radius: number, scale = 1, turn = 0): Placed[] =>
  Array.from({ length: count }, (_, n) => {
    const angle = turn + (n / count) * 2 * Math.PI;
    return at(key, Math.sin(angle) * radius, Math.cos(angle) * radius, angle + Math.PI, scale);
  });

const recipes: Readonly<Record<string, Recipe>> = {
  'm05-clareira-da-fenda': {
    themeId: 'torn-glade',
    landmark: [at('riftCrack', 0, 0, 0.4, 2.2), ...ring('riftShards', 6, 13, 1.6)],
    strewn: [
      ['headstone', 16],
      ['smallBarrow', 4],
      ['silverFern', 12],
      ['vigilStone', 4],
    ],
    land: [[0, 92, 30, 5]],
  },
  'm06-criptas-de-pedra-vela': {
    themeId: 'candle-crypts',
    landmark: [
      at('hollowChapel', 0, 4, Math.PI, 1.4),
      ...ring('corpseCandles', 10, 15, 1.4),
      ...ring('kkPillar', 6, 21, 1.3),
    ],
    strewn: [
      ['corpseCandles', 14],
      ['coffins', 6],
      ['kkWallCracked', 6],
      ['graveObelisk', 6],
      ['mushroomGlowCluster', 10],
    ],
    mines: [[96, 60, -1.6]],
  },
  'm07-galerias-do-ossario': {
    themeId: 'bone-galleries',
    landmark: [...ring('giantRibs', 4, 12, 1.8), at('boneTotem', 0, 0, 0, 2.4), ...ring('coffins', 5, 20, 1)],
    strewn: [
      ['bones', 16],
      ['gallows', 3],
      ['bramble', 10],
      ['graveBed', 8],
      ['graveBanner', 5],
      ['boneTotem', 4],
    ],
    land: [[0, 92, 34, -3]],
  },
  'm08-fortaleza-de-brumapedra': {
    themeId: 'mist-fortress',
    landmark: [
      at('beaconTower', 0, 0, 0, 1.5),
      ...ring('rampart', 5, 16, 1.1),
      ...ring('garrisonBanner', 5, 22, 1.2, 0.3),
    ],
    strewn: [
      ['tor', 8],
      ['rockTeeth', 8],
      ['ballista', 3],
      ['wreckedCatapult', 4],
      ['fallenStandard', 6],
      ['cairn', 6],
      ['stakes', 8],
    ],
    land: [[-2, 92, 36, 9]],
  },
  'm09-pantano-das-lanternas': {
    themeId: 'lantern-fen',
    landmark: [at('beacon', 0, 0, 0, 1.6), ...ring('mirelightPost', 8, 14, 1.3), at('stiltHut', 17, 12, 2.2)],
    strewn: [
      ['mirelightPost', 14],
      ['mossTree', 8],
      ['reedBed', 10],
      ['fenMushrooms', 8],
    ],
    lakes: [
      [100, 34, 17],
      [-104, 88, 19],
      [108, 122, 15],
    ],
  },
  'm10-charcos-do-rei-bog': {
    themeId: 'bog-kings-court',
    landmark: [at('sunkenBelfry', 0, 0, 0.3, 1.25), at('trollMound', -17, 8, 1), ...ring('fishTotem', 6, 19, 1.4, 0.2)],
    strewn: [
      ['giantLily', 6],
      ['bogshineBulbs', 14],
      ['mossTree', 10],
      ['fishTotem', 5],
      ['pilings', 6],
      ['reedBed', 8],
    ],
    lakes: [
      [-2, 118, 13],
      [104, 76, 20],
      [-106, 40, 18],
    ],
  },
  'm11-mangue-das-sanguessugas': {
    themeId: 'leech-mangrove',
    landmark: [at('gateTree', 0, 0, 0.4, 1.7), ...ring('vineTangle', 7, 14, 1.5), ...ring('cocoons', 4, 20, 1.2)],
    strewn: [
      ['broadLeaves', 16],
      ['palm', 12],
      ['vineTangle', 10],
      ['prowlerNest', 3],
      ['eggSacs', 5],
      ['sunkenIdol', 3],
    ],
    lakes: [
      [106, 30, 19],
      [-108, 116, 17],
    ],
    // Without them the bank is so steep that whoever slides down it is caught between it and the map's edge.
    land: [
      [-122, 24, 26, -5],
      [-122, 65, 26, -6],
    ],
  },
  'm12-porto-dos-juncos': {
    themeId: 'reed-harbour',
    places: reedHarbourPlaces,
    // She lies with her bow to the town, so that it has to look past her.
    landmark: [
      ['boaAurora', -13, 68, Math.PI + 0.16, 0.82],
      ['wharfSquare', 1, 1],
      ['reedBoat', 106, 116, 0.9, 1.7],
      ...reedHarbourShores,
    ],
    strewn: [
      ['wreckRibs', 3],
      ['brokenMast', 5],
      ['dryingNet', 6],
      ['reedSheaves', 10],
      ['tallReeds', 7],
      ['stores', 3],
    ],
    lakes: [
      [-12, 60, 13],
      [-14, 77, 13],
      [-30, 106, 15],
      [108, 118, 20],
    ],
  },
  'm13-dunas-de-vidro': {
    themeId: 'glass-dunes',
    landmark: [
      ...ring('bloodglassShards', 7, 11, 2.4),
      at('mereCrystals', 0, 0, 0, 2.8),
      ...ring('menhir', 3, 21, 1.4),
    ],
    strewn: [
      ['bloodglassShards', 12, 1.3],
      ['mereCrystals', 8],
      ['palm', 8],
      ['bones', 6],
      ['outcrop', 6],
    ],
    land: [
      [92, 30, 34, 9],
      [-100, 80, 38, 11],
      [96, 130, 30, 8],
    ],
    lakes: [[-106, 26, 11]],
  },
  'm14-necropole-de-akhet': {
    themeId: 'tombs-of-akhet',
    landmark: [at('kingsBarrow', 0, 4, Math.PI, 1.7), ...ring('graveObelisk', 8, 22, 2.2)],
    strewn: [
      ['graveObelisk', 10, 1.5],
      ['fallenColumn', 10],
      ['ruinColumn', 8],
      ['ruinColumnBroken', 8],
      ['sunkenIdol', 5],
      ['palm', 6],
    ],
    land: [[100, 60, 36, 8]],
    mines: [[104, 60, -1.7]],
  },
  'm15-caldeira-de-cinerita': {
    themeId: 'cinder-caldera',
    landmark: [at('stormCrag', 0, 0, 0.6, 2), ...ring('basaltColumns', 7, 15, 1.8)],
    strewn: [
      ['basaltColumns', 12],
      ['ashThorn', 14],
      ['drakeSkeleton', 2],
      ['boulders', 8],
      ['spoilHeap', 6],
    ],
    land: [
      [-2, 92, 32, 14],
      [100, 40, 30, 9],
      [-104, 130, 32, 10],
    ],
    mines: [[100, 108, -1.9]],
  },
  'm16-forja-do-sol-partido': {
    themeId: 'broken-sun-forge',
    landmark: [
      at('hexBlacksmith', 0, 0, Math.PI, 6),
      ...ring('brazier', 8, 15, 1.8),
      ...ring('wyrmPillar', 4, 21, 1.2),
    ],
    strewn: [
      ['hexCannonballs', 6],
      ['mineCart', 8],
      ['rails', 8],
      ['hexLumber', 6],
      ['spoilHeap', 8],
      ['ashThorn', 8],
      ['cauldron', 5],
    ],
    mines: [
      [102, 66, -1.6],
      [-104, 50, 1.6],
    ],
  },
  'm17-tundra-dos-uivos': {
    themeId: 'howling-tundra',
    landmark: [...ring('auroraStone', 5, 10, 2), at('auroraStone', 0, 0, 0, 2.8), at('sledge', 15, -9, 0.8)],
    strewn: [
      ['snowDrift', 14],
      ['frozenReeds', 10],
      ['bones', 6],
      ['cairn', 6],
      ['windThorn', 10],
    ],
    lakes: [[104, 64, 18]],
    land: [[-104, 96, 34, 7]],
  },
  'm18-passo-do-jarl': {
    themeId: 'jarls-pass',
    landmark: [
      at('gatehouse', 0, 0, Math.PI, 1.5),
      at('frozenFall', -24, 8, 0.7, 1.6),
      ...ring('warBanner', 6, 22, 1.5),
    ],
    strewn: [
      ['iceCrystals', 12, 1.3],
      ['snowDrift', 12],
      ['rockTeeth', 8],
      ['ogreStakes', 6],
      ['sledge', 4],
    ],
    land: [
      [100, 50, 34, 15],
      [-104, 60, 36, 16],
      [102, 130, 30, 12],
    ],
  },
  'm19-veu-da-noite': {
    themeId: 'veil-of-night',
    landmark: [
      at('nightgate', 0, 0, Math.PI, 1.28),
      ...ring('moonPillar', 7, 17, 1.5),
      ...ring('floatingLantern', 5, 23, 1.4, 0.3),
    ],
    strewn: [
      ['moonBells', 14],
      ['silverFern', 12],
      ['starGlass', 8],
      ['floatingLantern', 10],
      ['moonwell', 2],
    ],
    lakes: [[-104, 76, 14]],
  },
  'm20-bastilha-do-eclipse': {
    themeId: 'eclipse-bastion',
    landmark: [
      at('hexTower', 0, 0, 0, 8),
      ...ring('lanternPost', 10, 15, 1.4),
      ...ring('sanctumFront', 2, 24, 0.8, 0.4),
    ],
    strewn: [
      ['lanternPost', 14],
      ['hollowHouse', 4],
      ['snowDrift', 8],
      ['moonPillar', 6],
      ['brokenArms', 6],
      ['vigilStone', 6],
    ],
    land: [[-2, 92, 34, 8]],
  },
};

/** The radius of a round body, as a share of the width. */
const HOUSE = 0.42;
const bodyShares: Partial<Record<DecorKey, number>> = {
  anchorWell: 0.27,
  bellTower: HOUSE,
  eggSacs: HOUSE,
  hexrTent: HOUSE,
  iceCrystals: HOUSE,
  iceWall: HOUSE,
  kkPillar: HOUSE,
  kkWallCracked: HOUSE,
  oakTree: 0.1,
  pixieMushroomHouse: HOUSE,
  stagShrine: HOUSE,
  starHeartCrystal: HOUSE,
  winterWell: HOUSE,
};

/** Elsewhere such a thing has its body from the plot that it fills, or is too small to need one. */
export function withBody(prop: DecorProp): DecorProp {
  if (!isDecorKey(prop.key)) return prop;
  const { size, footing, bodies } = decorModels[prop.key];
  const share = footing === undefined ? bodyShares[prop.key] : HOUSE;
  if (share === undefined || bodies.length > 0) return prop;
  const [width, height, depth] = size;
  const { scale = 1 } = prop;
  return { ...prop, r: share * Math.min(width, depth) * scale, h: height * scale };
}

export interface Kal7MapDressing {
  readonly themeId: string;
  readonly lampsOf: string;
  readonly village: OwnVillage;
  readonly decorProps: readonly DecorProp[];
  readonly strewn: readonly Strewn[];
  readonly lakes: readonly Circle[];
  readonly places: readonly Place[];
  readonly terrainEdits: readonly TerrainEdit[];
  readonly mines: TownProps['mines'];
}

/** The sites of every second map lie mirrored, and so does what stands between them. */
export function kal7DressingRecipe(mapId: string, hub: Point, mirrored: boolean): Kal7MapDressing {
  const recipe = recipes[mapId];
  const atHub = kal7Hubs[mapId];
  if (!recipe || !atHub) throw new Error(`Missing KAL7 native dressing recipe for ${mapId}`);
  const side = mirrored ? -1 : 1;
  const x = (dx: number): number => hub.x + dx * side;
  const shifted = (from: Point): Point => ({ x: x(from.x), z: hub.z + from.z });
  const { themeId, landmark, strewn, lakes = [], places = [], land = [], mines = [] } = recipe;
  const { lampsOf, village, ground, things } = atHub;
  const facingHub = things.map(([key, dx, dz, scale]): Placed => [key, dx, dz, Math.atan2(-dx, -dz), scale]);
  const hubPlaces: Place[] = [
    // Neither lamp nor tree comes between the great thing and who arrives.
    { x: 0, z: 2, radius: 9, unlit: true },
    { x: 0, z: 36, radius: 32, trees: NO_TREES },
    ...(ground ? [{ x: 0, z: 0, radius: 21, edge: 6, ground, strength: 0.85 }] : []),
  ];
  return {
    themeId,
    lampsOf,
    village,
    decorProps: [...facingHub, ...landmark].map(([key, dx, dz, rot = 0, scale = 1]) => ({
      key,
      x: x(dx),
      z: hub.z + dz,
      rot: rot * side,
      scale,
    })),
    strewn,
    lakes: lakes.map(([dx, dz, radius]) => ({ x: x(dx), z: hub.z + dz, radius })),
    places: [...hubPlaces, ...places].map((place) => ({
      ...place,
      ...shifted(place),
      ...(place.to && { to: shifted(place.to) }),
    })),
    terrainEdits: land.map(([dx, dz, radius, delta]) => ({
      x: x(dx),
      z: hub.z + dz,
      radius,
      delta,
      falloff: 'smooth',
    })),
    mines: mines.map(([dx, dz, rot]) => ({ x: x(dx), z: hub.z + dz, rot: rot * side })),
  };
}
