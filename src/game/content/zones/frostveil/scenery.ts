// What each place of the Frostveil Reach is known by, outside Icemantle.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, strewn, wild } from '../placing';

// biome-ignore format: a table
export const frostveilScenery: DecorProp[] = wild([
  // the Snowline
  prop('sledge', -16, 1497, 0.2), ...each('cairn', points([-7, 1506], [4, 1510], [12, 1482])), prop('signpost', -6, 1503, 1),

  // Glacier Tarn
  prop('frozenFall', 62, 1672, -2.95, 1.3), prop('frozenFall', 49, 1672, 3.05), ...each('iceCrystals', points([46, 1622], [58, 1619], [76, 1626]), 3),

  // the Aurora Steps
  ...each('auroraStone', points([22, 1730], [41, 1736], [38, 1756], [20, 1742], [40, 1720], [29, 1716], [30, 1758])),

  // the Shiverfen
  ...strewn('frozenReeds', { x: -92, z: 1758, radius: 22 }, 46, [1, 1.7]), prop('smokingRack', -75, 1750, 2), prop('sledge', -86, 1742, 1), prop('stiltHut', -104, 1738, 0.8),

  // the Howling Terraces
  prop('catDen', 105, 1822, -2.1, 1.3), prop('giantRibs', 98, 1798, 0.6), ...each('rockTeeth', points([118, 1812], [74, 1822])),
  ...each('bones', points([94, 1814], [110, 1802], [84, 1832])), ...each('iceCrystals', points([100, 1810], [90, 1806]), 2.5),
]);
