import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

export const nightbloomZone: ZoneDef = {
  id: 'nightbloom',
  name: 'The Nightbloom',
  zMin: 1260,
  zMax: 1820,
  xMin: -540,
  xMax: -180,
  levelRange: [20, 20],
  biome: 'night',
  hub: { x: -370, z: 1420, radius: 18, name: 'Moonrest' },
  graveyard: { x: -388, z: 1402 },
  lakes: [circle(-290, 1380, 14), circle(-440, 1520, 10), circle(-462, 1492, 8), circle(-336, 1682, 12)],
  welcome: 'Beyond the Nightgate the sun has never been invited, so follow the open flowers to Moonrest.',
  southPassX: -330,
  welcomeQuestId: 'q_nb_road_of_lanterns',
  riftPortalEligible: true,
  riftTierWeights: { A: 0.4, S: 0.6 },
  pois: [
    { x: -370, z: 1420, label: 'Moonrest', id: 'moonrest' },
    { x: -390, z: 1292, label: 'The Nightgate', id: 'the_nightgate' },
    { x: -290, z: 1380, label: 'The Moonwell', id: 'the_moonwell' },
    { x: -444, z: 1496, label: 'Gloamfield', id: 'gloamfield' },
    { x: -272, z: 1538, label: 'The Standing Vigil', id: 'the_standing_vigil' },
    { x: -360, z: 1650, label: 'The Sleepless Barrow', id: 'the_sleepless_barrow' },
  ],
};

export const nightbloomRoads: Point[][] = [
  points([-176, 1888], [-261, 1900], [-340, 1832], [-350, 1822]), // joins the Frostveil to the Amberfall
  points([-330, 1264], [-352, 1330], [-368, 1382], [-370, 1420]), // from the Nightgate
  points([-370, 1420], [-334, 1402], [-308, 1388]), // to the Moonwell
  points([-370, 1420], [-408, 1452], [-432, 1480]), // to Gloamfield
  points([-370, 1420], [-332, 1462], [-298, 1508], [-276, 1532]), // to the Standing Vigil
  points([-370, 1420], [-366, 1500], [-362, 1570], [-360, 1636]), // to the barrows
  points([-360, 1636], [-356, 1700], [-350, 1760], [-348, 1816]), // on to the Amberfall
  points([-362, 1570], [-380, 1620], [-400, 1630]), // paths among the mounds
  points([-356, 1700], [-380, 1700]),
  points([-356, 1700], [-320, 1720]),
  points([-350, 1760], [-330, 1740]),
  points([-276, 1532], [-280, 1550], [-240, 1546]), // past the astronomer
  points([-420, 1480], [-470, 1514]), // along Gloamfield
];
