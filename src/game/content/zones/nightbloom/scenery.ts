// What each place of the Nightbloom is known by.

import { pointAtBearing, points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, standing, strewn, wild } from '../placing';
import type { Circle } from '../zoneDef';

/** Each looks to the middle. `bearings` leave the roads free. */
function ring(key: 'vigilStone' | 'moonPillar', circle: Circle, bearings: number[]): DecorProp[] {
  return bearings.map((bearing, k) => {
    const { x, z } = pointAtBearing(circle, bearing, circle.radius);
    return prop(key, x, z, bearing + Math.PI, 1 + 0.15 * (k % 3));
  });
}

// biome-ignore format: a table
export const nightbloomScenery: DecorProp[] = wild([
  // Moonrest
  // Any larger, and who comes by the road would see its foot alone.
  prop('skyFloor', -370, 1422), ...(['sphereStalk', 'starSphere'] as const).map((key) => prop(key, -370, 1422, 0, 0.66)),
  ...standing({ key: 'starPath' }, [-369.5, 1410, -0.05], [-369.1, 1401.9, -0.05], [-368.6, 1393.7, -0.05], [-368.2, 1385.6, -0.05]),
  ...standing({ key: 'flowerCot' }, [-364.4, 1407.6, 1.9], [-363.6, 1405, 1.9], [-362.8, 1402.4, 1.9], [-374.4, 1433, 2.6], [-371.8, 1434.4, 2.6]),
  prop('moonLoom', -365.8, 1415.2, -1.1), ...each('nightPots', points([-374.7, 1406.3], [-372.3, 1428.7], [-358.4, 1420.3])),
  ...each('fallenPetals', points([-372.4, 1412.6], [-365.6, 1413.5], [-379.5, 1416.6], [-373, 1426.6], [-366.4, 1427.4], [-360, 1424], [-366.6, 1406], [-372, 1403], [-369, 1430.5], [-365.4, 1418.4], [-376, 1416.5], [-367, 1398.5]), 1.1),
  ...each('moonPillar', points([-373.5, 1400], [-364.5, 1400], [-372.5, 1438], [-386, 1416])), prop('starGlass', -353, 1422, 1.2),
  ...each('moonBells', points([-382, 1418], [-380, 1430], [-357, 1420], [-359, 1409], [-367, 1435], [-381, 1412])),

  // the Nightgate
  prop('nightgate', -390, 1296), ...each('moonPillar', points([-384, 1310], [-372, 1304], [-360, 1316], [-396, 1306], [-395, 1274], [-383, 1274])),
  ...strewn('moonBells', { x: -402, z: 1294, radius: 5 }, 6, [1.2, 2]), ...strewn('moonBells', { x: -378, z: 1294, radius: 5 }, 6, [1.2, 2]),

  // the Moonwell
  prop('moonwell', -290, 1380, -1.1, 1.5), ...ring('moonPillar', { x: -290, z: 1380, radius: 22 }, [-0.85, -0.1, 0.65, 1.4, 2.15, 2.9, 3.65, 4.3, 4.85]),

  // Gloamfield
  ...strewn('moonBells', { x: -440, z: 1504, radius: 7 }, 9, [1.6, 2.8]), ...strewn('moonBells', { x: -450, z: 1476, radius: 9 }, 9, [1.6, 2.8]),
  ...strewn('moonBells', { x: -418, z: 1498, radius: 8 }, 7, [1.6, 2.6]),

  // the Standing Vigil
  ...ring('vigilStone', { x: -272, z: 1538, radius: 18 }, [0.2, 0.7, 1.45, 1.95, 2.45, 2.95, 3.4, 4.3, 4.8, 5.25]), prop('starGlass', -274, 1553.5, 2.6),

  // the Sleepless Barrow
  prop('kingsBarrow', -370.5, 1679, 2.75), prop('smallBarrow', -343, 1644, -1.3), prop('smallBarrow', -376, 1650, 1.5),
  prop('smallBarrow', -392, 1640, 2.2), prop('smallBarrow', -318, 1652, -1), prop('smallBarrow', -388, 1706, 1.9), prop('smallBarrow', -314, 1726, -2.2),
  prop('smallBarrow', -324, 1735, -0.8), prop('smallBarrow', -347, 1622, -1.5), ...each('bones', points([-364, 1654], [-328, 1662], [-384, 1634])),

  // by the roads
  ...each('vigilStone', points([-373, 1470], [-358, 1535], [-347, 1735], [-357, 1790], [-353, 1360], [-309, 1482]), 0.6),
]);
