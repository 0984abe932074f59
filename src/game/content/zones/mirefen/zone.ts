import type { Point } from '../../shared/geometry';
import { fenbridgeTownLayout as town } from '../../towns/fenbridgeTownLayout';
import { points } from '../../towns/plan';
import type { Circle, ZoneDef } from '../zoneDef';

export const deepfenLake: Circle = { x: -110, z: 310, radius: 35 };

export const mirefenZone: ZoneDef = {
  id: 'mirefen_marsh',
  name: 'Mirefen Marsh',
  zMin: 180,
  zMax: 540,
  levelRange: [6, 13],
  biome: 'marsh',
  hub: { ...town.hub.center, radius: town.hub.radius, name: 'Fenbridge' },
  graveyard: { ...town.services.graveyard.position },
  lakes: [deepfenLake, { x: 60, z: 380, radius: 25 }, { x: -40, z: 450, radius: 20 }],
  welcome: 'Report to Warden Fenwick at the Fenbridge gate.',
  pois: [
    { x: 0, z: 300, label: 'Fenbridge', id: 'fenbridge' },
    { x: -40, z: 230, label: 'Prowler Reeds', id: 'prowler_reeds' },
    { x: -105, z: 300, label: 'Deepfen Shallows', id: 'deepfen_shallows' },
    { x: 80, z: 315, label: 'Widow Thicket', id: 'widow_thicket' },
    { x: 100, z: 435, label: 'Drowned Chapel', id: 'drowned_chapel' },
    { x: -95, z: 440, label: 'Troll Mounds', id: 'troll_mounds' },
    { x: 0, z: 485, label: 'Gravecaller Encampment', id: 'gravecaller_encampment' },
    { x: 45, z: 515, label: 'The Sunken Bastion', id: 'the_sunken_bastion' },
  ],
};

export const mirefenRoads: Point[][] = [
  ...town.roads.map((road) => road.points.map((point) => ({ ...point }))),
  points([102, 392], [122, 411], [150, 430], [186, 440]), // to the pass, and on to the stables
];
