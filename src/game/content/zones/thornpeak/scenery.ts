// What each place of the peaks is known by, outside Highwatch. Stakes have wide gaps: creatures run straight at
// whoever they are after.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { arc, beside, each, prop, row, strewn, wild } from '../placing';

/** From fire to fire the garrison passes word down to the marsh. */
// biome-ignore format: a table
const roads = [
  ...each('beacon', points([-7, 522], [6, 597], [-36, 676], [38, 684], [6.5, 702], [-6, 812], [78, 722])),
  ...each('cairn', points([3, 528], [-7.5, 592], [5, 606], [-5, 730], [-52, 700.5], [55, 700], [86, 742], [5, 822])),
  prop('tor', 13, 590, 2.4, 0.8), prop('tor', -14, 598, 0.3, 0.7), prop('tor', 54, 716, 2, 1.1),
  prop('tor', -44, 704, 1.2, 0.8), prop('rockTeeth', 50, 688, 2.4),
];

// biome-ignore format: a table
const stalkerRidge = [
  prop('tor', -64, 596, 1.4, 1.3), prop('tor', -54, 611, 0.4), prop('tor', -59, 574, 2.2, 0.9), prop('tor', 52, 586, 2.8, 1.1),
  prop('rockTeeth', -46, 584, 2.2, 1.2), prop('rockTeeth', -43, 599, 2), prop('rockTeeth', -57, 586, 2.4, 1.4), prop('rockTeeth', -34, 578, 2.1),
  prop('rockTeeth', 39, 607, 0.6, 1.2), prop('rockTeeth', 37, 592, 0.8), prop('rockTeeth', 51, 605, 0.5),
  // Old Cragmaw's
  prop('catDen', -89, 575, 1.5, 1.15), ...strewn('bones', { x: -82, z: 575, radius: 5 }, 4, [1, 1.5]),
  ...each('bones', points([-48, 592], [-40, 589], [-53, 580], [44, 598]), 1.3),
];

const mine = { position: { x: 88, z: 612 }, rotation: -2 };

// biome-ignore format: a table
const deeprockBurrows = [
  beside(mine, 'tor', 0, -4.6, 0, 1.05), beside(mine, 'rockTeeth', 6.4, -1.6, 0.3, 1.1),
  ...row('rails', points([86.5, 611.3], [79, 608], [72, 609], [66, 613])), prop('mineCart', 75, 608.5, 1.7, 1.2), prop('mineCart', 83, 619, 0.5),
  prop('headframe', 72, 617.5, 0.9), prop('headframe', 109, 607, 2),
  prop('burrow', 85, 627, -2.1), prop('burrow', 79, 638, -2.6, 0.9), prop('burrow', 64, 631, 2.4, 0.85), prop('burrow', 113, 596, -1.3),
  prop('burrow', 99, 592, -0.3, 0.9), prop('burrow', 107, 622, -2.2), prop('burrow', 80, 600, -0.6, 0.9),
  prop('spoilHeap', 62, 616), prop('spoilHeap', 70, 601, 2, 1.2), prop('spoilHeap', 106, 590, 1, 0.8), prop('stores', 81.5, 613.5, 1),
  ...each('lanternPost', points([77, 612], [69, 626], [99, 605])), ...strewn('stones', { x: 76, z: 626, radius: 14 }, 7, [0.5, 1]),
];

// biome-ignore format: a table
const ogreFoothills = [
  prop('ogreHut', -98, 706, 1.9), prop('ogreHut', -88, 690, 0.3, 1.15), prop('ogreHut', -55, 726, -1.9), prop('ogreHut', -47, 738, -2.2, 0.9),
  prop('cauldron', -93, 697), prop('giantRibs', -79, 697, 2.3, 1.1), prop('cauldron', -61, 724, 1, 0.85),
  ...each('boneTotem', points([-66, 698], [-83, 706], [-100, 718], [-66, 715]), 1.3), prop('tor', -109, 704, 1.3), prop('fallenTrunk', -98, 688, 2.4, 1.3),
  ...strewn('bones', { x: -89, z: 700, radius: 12 }, 5, [1.1, 1.7]),
];

const warCamp = { x: -128, z: 741, radius: 21 };

// biome-ignore format: a table
const drogmarsWarCamp = [
  prop('ogreGate', -107.5, 733, 2.2),
  // open at the gate, to the mere, to the graves, and at a breach in the south
  ...arc('ogreStakes', warCamp, 0.75, 1.65), ...arc('ogreStakes', warCamp, 2.25, 2.95), ...arc('ogreStakes', warCamp, 3.3, 5.75), ...arc('ogreStakes', warCamp, -0.2, 0.45),
  prop('ogreHut', -141.5, 754, 2.3, 1.25), prop('ogreHut', -117, 750, -2.5), prop('ogreHut', -141, 732.5, 1), prop('cauldron', -129, 736.5),
  prop('wreckedCatapult', -122, 757, 1.2), ...each('warBanner', points([-113, 741], [-113.5, 729.5], [-128.5, 751.5], [-136.5, 746.5]), 1.6),
  prop('weaponRack', -133, 724, 0.2, 1.5), ...strewn('bones', warCamp, 6, [1.1, 1.6]),
];

/** Thunzharr needs the middle for himself. */
// biome-ignore format: a table
const stormcrag = [
  prop('stormCrag', 108, 772, 3.6, 1.1), prop('stormCrag', 122, 755, -1.9, 1.3), prop('stormCrag', 96, 762, 2.9, 0.8), prop('stormCrag', 111, 744, -1, 0.7),
  prop('stormCrag', 142, 778, -1.6, 1.6), prop('stormCrag', 120, 800, 3, 1.4), prop('stormCrag', 151, 803, -1.9), prop('stormCrag', 143, 825, 3.2, 1.1),
  ...strewn('stormShards', { x: 112, z: 762, radius: 19 }, 15, [0.7, 1.4]), ...strewn('stormShards', { x: 136, z: 798, radius: 18 }, 12, [0.7, 1.4]),
];

// biome-ignore format: a table
const glimmermere = [
  ...each('mereCrystals', points([-55, 771], [-60, 777.5], [-86, 769], [-89, 757], [-80, 743.5], [-53, 752], [-72, 779])),
  prop('mereCrystals', -71, 761, 1, 2.6), prop('mereCrystals', -66, 757, 3, 1.9), prop('rockTeeth', -80, 776, 0.5), prop('rockTeeth', -88, 748, 2),
];

// biome-ignore format: a table
const wyrmcultTents = [
  prop('wyrmPavilion', 66, 824, -1.9, 1.1), prop('wyrmPavilion', 43, 824, 2.2), prop('wyrmPavilion', 52, 805, -0.3, 0.9), prop('wyrmPavilion', 35, 838, -2.4, 0.9),
  prop('wyrmPavilion', 50, 856, -2.2, 1.2), prop('wyrmPavilion', 33, 861, 3), prop('wyrmAltar', 58.5, 831, -2.7, 1.1), prop('wyrmAltar', 87, 850, -2.1, 1.3),
  ...each('wyrmBanner', points([44, 812], [47, 831], [63, 816], [24, 841], [42, 843], [74, 841], [78, 853])),
  ...each('brazier', points([55, 826.5], [62, 828], [40, 850.5], [46, 817.5])),
];

const battlefield = { x: -40, z: 832, radius: 25 };

// biome-ignore format: a table
const revenantFields = [
  ...strewn('brokenArms', battlefield, 46, [0.85, 1.1]), ...strewn('bones', battlefield, 10),
  ...each('fallenStandard', points([-27, 822], [-49, 818], [-53, 840], [-38, 848], [-24, 836])),
  prop('wreckedCatapult', -31, 815, 0.8, 1.15), prop('wreckedCatapult', -56, 829, 2.2, 1.15), prop('stakes', -22, 828, 1.7), prop('stakes', -42, 812, 0.1),
  ...each('cairn', points([-47, 848], [-58, 820], [-29, 849])),
];

// biome-ignore format: a table
const gravewyrmSanctum = [
  prop('sanctumFront', 0, 885, Math.PI), prop('brazier', -4.6, 880.6, 0, 1.3), prop('brazier', 3.6, 881, 0, 1.3),
  ...[832, 844, 870].flatMap((z) => [prop('wyrmPillar', z > 860 ? -9.5 : -5, z, 2.4), prop('wyrmPillar', z > 860 ? 10.5 : 7, z, -2.4)]),
];

/** At every fork between the marsh's pass and the paddock. */
// biome-ignore format: a table
const wayToTheStables = [
  prop('stablesSign', 188, 433, 0.45), prop('stablesSign', 298, 372, 0.4), prop('stablesSign', 410, 366, -1.2), prop('stablesSign', 436.5, 440, -1.4),
  prop('stablesSign', 444, 540, -1.65), prop('stablesSign', 426, 610, -2.7), prop('stablesSign', 374, 628, 1.9),
];

export const thornpeakScenery: DecorProp[] = wild(
  [
    roads,
    stalkerRidge,
    deeprockBurrows,
    ogreFoothills,
    drogmarsWarCamp,
    stormcrag,
    glimmermere,
    wyrmcultTents,
    revenantFields,
    gravewyrmSanctum,
    wayToTheStables,
  ].flat(),
);
