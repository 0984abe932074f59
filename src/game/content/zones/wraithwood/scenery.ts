// What each place of the Wraithwood is known by.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, standing, wild } from '../placing';

// biome-ignore format: a table
export const wraithwoodScenery: DecorProp[] = wild([
  // Gallowmere
  prop('gallowsPost', 357.7, 1432), prop('candleWheel', 360, 1432), prop('ledgerRing', 360, 1432),
  ...standing({ key: 'ledgerPath' }, [362.2, 1420.2, -0.15], [363.7, 1412.3, -0.2], [365.3, 1404.4, -0.2]),
  prop('coffins', 372, 1434, 0.4), prop('woodpile', 348, 1422, 1), ...each('witchStake', points([347, 1414], [373, 1414.5], [372, 1448])),

  // the Crowgate
  prop('crowgate', 387.6, 1292, -0.1), prop('gallows', 379, 1305), prop('stores', 393, 1283, 1),

  // Widow's Thicket
  prop('greatWeb', 286, 1468, -0.6), prop('greatWeb', 270, 1478, 1), prop('greatWeb', 274, 1499, 2.4), prop('greatWeb', 472, 1472, 0.4),
  ...each('groundWeb', points([282, 1478], [274, 1484], [290, 1472], [266, 1490], [466, 1462])), ...each('cocoons', points([279, 1472], [284, 1488])),

  // the Hanging Glade
  ...each('cocoonTree', points([426, 1522], [438, 1510], [452, 1520], [453, 1540], [428, 1548], [444, 1550]), 1.5), ...each('bones', points([440, 1528], [432, 1530])),

  // the Mournstone Chapel
  prop('chapelWindow', 297, 1631, 3.3, 1.3), prop('chapelGable', 288, 1623, 1.6, 1.2), prop('ruinWall', 311, 1624, -1.4), ...each('rubble', points([303, 1626], [293, 1618])),

  // the Huntsman's Clearing
  ...each('boneTotem', points([367, 1674], [393, 1676], [372, 1693], [394, 1690])), prop('gallows', 368, 1662, 0.3), ...each('bones', points([376, 1683], [386, 1676])),
]);
