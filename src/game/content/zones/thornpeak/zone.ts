import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import type { ZoneDef } from '../zoneDef';

export const thornpeakZone: ZoneDef = {
  id: 'thornpeak_heights',
  name: 'Thornpeak Heights',
  zMin: 540,
  zMax: 900,
  levelRange: [13, 20],
  biome: 'peaks',
  hub: { x: 0, z: 660, radius: 20, name: 'Highwatch' },
  graveyard: { x: 15, z: 645 },
  lakes: [{ x: -70, z: 760, radius: 18 }],
  welcome: 'Captain Thessaly holds the wall at Highwatch - barely.',
  pois: [
    { x: 0, z: 660, label: 'Highwatch', id: 'highwatch' },
    { x: -50, z: 590, label: 'Stalker Ridge', id: 'stalker_ridge' },
    { x: 85, z: 615, label: 'Deeprock Burrows', id: 'deeprock_burrows' },
    { x: -90, z: 700, label: 'Ogre Foothills', id: 'ogre_foothills' },
    { x: -130, z: 740, label: "Drogmar's War-Camp", id: 'drogmars_war_camp' },
    { x: 110, z: 760, label: 'Stormcrag', id: 'stormcrag' },
    { x: -70, z: 770, label: 'The Glimmermere', id: 'the_glimmermere' },
    { x: 55, z: 820, label: 'Wyrmcult Tents', id: 'wyrmcult_tents' },
    { x: -40, z: 830, label: 'Revenant Fields', id: 'revenant_fields' },
    { x: 0, z: 880, label: 'Gravewyrm Sanctum', id: 'gravewyrm_sanctum' },
  ],
};

export const thornpeakRoads: Point[][] = [
  points([0, 334.5], [10, 450], [0, 540], [0, 660]), // up from Fenbridge's north gate
  points([-6, 666], [-60, 700], [-110, 735]), // to the ogres
  points([6, 668], [70, 720], [110, 760]), // to Stormcrag
  points([0, 676], [0, 780], [0, 860]), // to the sanctum
  points([70, 720], [79, 714], [91, 709]),
];
