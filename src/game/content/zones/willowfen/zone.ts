import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

export const willowfenZone: ZoneDef = {
  id: 'willowfen',
  name: 'The Willowfen',
  zMin: 180,
  zMax: 700,
  xMin: -540,
  xMax: -180,
  levelRange: [19, 20],
  biome: 'fen',
  hub: { x: -360, z: 362, radius: 20, name: 'Bridgemere' },
  graveyard: { x: -344, z: 306 },
  // biome-ignore format: a table
  lakes: [
    circle(-384, 336, 11), circle(-396, 361, 11), circle(-386, 387, 11), circle(-360, 398, 11), // the moat, open to the south
    circle(-334, 387, 11), circle(-324, 361, 11), circle(-336, 336, 11),
    circle(-436, 286, 13), circle(-468, 304, 11), circle(-442, 330, 11), circle(-416, 310, 9), // the Lilymoors
    circle(-290, 280, 12), circle(-268, 298, 9), circle(-302, 304, 8), // Bogshine Pools
    circle(-336, 474, 13), circle(-302, 500, 12), circle(-332, 516, 11), // the Drowsy Flats
    circle(-426, 460, 14), circle(-444, 478, 10), // Willowweep
  ],
  welcome: 'Keep to the boards and cross the bridge: Bridgemere is the only dry bed in the fen.',
  eastPassZ: 440,
  welcomeQuestId: 'q_wf_across_the_fenway',
  riftPortalEligible: true,
  riftTierWeights: { B: 0.1, A: 0.55, S: 0.35 },
  pois: [
    { x: -360, z: 362, label: 'Bridgemere', id: 'bridgemere' },
    { x: -380, z: 208, label: 'The Amberfen Steps', id: 'the_amberfen_steps' },
    { x: -444, z: 308, label: 'The Lilymoors', id: 'the_lilymoors' },
    { x: -286, z: 292, label: 'Bogshine Pools', id: 'bogshine_pools' },
    { x: -430, z: 466, label: 'Willowweep', id: 'willowweep' },
    { x: -320, z: 496, label: 'The Drowsy Flats', id: 'the_drowsy_flats' },
  ],
};

export const willowfenRoads: Point[][] = [
  points([-372, 260], [-360, 322], [-360, 362]), // the Fenway
  points([-360, 324], [-390, 300], [-416, 296]), // to the Lilymoors
  points([-360, 324], [-326, 308], [-312, 286]), // to Bogshine Pools
  points([-360, 322], [-404, 314], [-418, 362], [-416, 406], [-412, 442]), // to Willowweep
  points([-360, 322], [-332, 312], [-306, 336], [-308, 404], [-330, 456]), // to the Drowsy Flats
  points([-412, 442], [-404, 520], [-396, 590], [-394, 660], [-398, 706]), // to the Palmreach
  points([-310, 396], [-278, 418], [-230, 434], [-184, 440]), // to Mirefen Marsh
];
