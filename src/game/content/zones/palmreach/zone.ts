import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

export const palmreachZone: ZoneDef = {
  id: 'palmreach',
  name: 'The Palmreach',
  zMin: 700,
  zMax: 1260,
  xMin: -540,
  xMax: -180,
  levelRange: [20, 20],
  biome: 'jungle',
  hub: { x: -300, z: 820, radius: 16, name: 'Drifthaven' },
  graveyard: { x: -318, z: 802 },
  lakes: [circle(-270, 950, 15), circle(-380, 1000, 10), circle(-336, 1158, 11)],
  welcome: 'The sand is white, the jungle is loud, and Drifthaven keeps a fire on the beach for strangers.',
  southPassX: -400,
  eastPassZ: 820,
  welcomeQuestId: 'q_pr_down_to_drifthaven',
  riftPortalEligible: true,
  riftTierWeights: { A: 0.4, S: 0.6 },
  pois: [
    { x: -300, z: 820, label: 'Drifthaven', id: 'drifthaven' },
    { x: -420, z: 732, label: 'The Tanglemouth', id: 'the_tanglemouth' },
    { x: -460, z: 890, label: 'The Palmstrand', id: 'the_palmstrand' },
    { x: -360, z: 980, label: 'The Emerald Tangle', id: 'the_emerald_tangle' },
    { x: -400, z: 1080, label: 'The Vinefall', id: 'the_vinefall' },
    { x: -270, z: 950, label: 'The Sapphire Lagoon', id: 'the_sapphire_lagoon' },
    { x: -256, z: 1090, label: 'The Sunken Idol', id: 'the_sunken_idol' },
  ],
};

export const palmreachRoads: Point[][] = [
  points([-402, 706], [-400, 752], [-356, 790], [-300, 820]), // from the Willowfen
  points([-300, 820], [-360, 860], [-420, 880], [-452, 888]), // the wreck line
  points([-300, 820], [-326, 900], [-350, 964]), // to the Emerald Tangle
  points([-350, 964], [-378, 1030], [-396, 1070]), // on to the Vinefall
  points([-300, 820], [-276, 890], [-242, 928], [-238, 1018], [-256, 1072]), // the idol road
  points([-256, 1072], [-274, 1142], [-296, 1196], [-318, 1236], [-330, 1254]), // to the Nightbloom
  points([-242, 928], [-212, 874], [-186, 822]), // to the peaks
];
