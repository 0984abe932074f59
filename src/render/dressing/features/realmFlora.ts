// The Veiled Hollow between its places: what glows on its ground, and the rocks of its shores.

import { veiledHollowZone } from '../../../game/content/zones/veiledHollow/zone';
import { strewing } from './strewing';

export const realmFlora = strewing(veiledHollowZone, [
  { keys: ['flowerGlow'], step: 4, share: 0.45, scale: [1.6, 2.8], fromRoad: [2.8, 11] },
  {
    keys: ['mushroomGlowCluster', 'mushroomGlowCluster', 'amethystSprout'],
    step: 10,
    share: 0.3,
    scale: [1.4, 2.8],
    fromRoad: [4, 50],
  },
  { keys: ['blossomTree'], step: 17, share: 0.35, scale: [0.8, 1.2], fromRoad: [6, 40] },
  { keys: ['stones'], step: 10, share: 0.06, scale: [0.9, 2.2], fromRoad: [4, Infinity] },
  { keys: ['seaStack'], step: 7, share: 0.3, scale: [0.8, 3], heights: [-2, 0.4], where: (_, z) => z > 1240 },
]);
