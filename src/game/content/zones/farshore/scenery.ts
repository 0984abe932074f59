// What each place of the Farshore is known by.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { arc, beside, each, prop, strewn, wild } from '../placing';

/**
 * The ring of the palisade, 10 wider than the hub's radius of 15 and about the same centre. Its
 * three arcs leave openings from 0.3 to 0.65, from 2.1 to 2.6, and from 3.65 round to -0.45. An
 * opening is its angle times the radius, so the first is about 0.35 * 25 = 8.75 wide, and a
 * smaller ring would narrow them all. `manned` counts along the three arcs joined end to end and
 * changes the second piece, the fifth, the eighth and so on; a longer first arc therefore shifts
 * which pieces are manned in the other two.
 */
const REDOUBT = { x: 305, z: 70, radius: 25 };
/** The bell hangs over the well. */
const MAST = { position: { x: 303, z: 71.7 }, rotation: 0.35 };

/** Straw stands on every third length of it. */
const manned = (wall: DecorProp[]): DecorProp[] =>
  wall.map((piece, k) => (k % 3 === 1 ? { ...piece, key: 'mannedWall' } : piece));

// biome-ignore format: a table
export const farshoreScenery: DecorProp[] = wild([
  // Gullhaven: its palisade faces the broken land, and is open where the roads come in.
  ...manned([...arc('hookWall', REDOUBT, -0.45, 0.3), ...arc('hookWall', REDOUBT, 0.65, 2.1), ...arc('hookWall', REDOUBT, 2.6, 3.65)]),
  prop('boatTower', 324.5, 57.5, 2.3), prop('boatTower', 313.5, 48.5, 2.6), prop('boatTower', 326, 80, 1.2),
  beside(MAST, 'bellMast', 0, 0.1), beside(MAST, 'bellYard', 0, 0.43), prop('shipDeck', 306, 68.2, Math.PI),
  prop('netSpread', 289.5, 73, 1.2), prop('netSpread', 307, 83, 0.2), prop('netSpread', 315.5, 52.5, 0.9), prop('crabPots', 293.2, 83.8, 0.1), prop('crabPots', 321.3, 66, 1.9),
  prop('strandline', 295.5, 57, 0.6), prop('strandline', 314.5, 66.5, 0.7), prop('strandline', 309, 82, 1.1), prop('strandline', 293.5, 72.5, 2), prop('strandline', 301.5, 80.5, 1.5),
  prop('ballista', 326, 68, 1.6), prop('weaponRack', 322, 73, -1.4), prop('stakes', 331, 51, 2), prop('stakes', 322, 41.5, 2.7),
  prop('dryingNet', 282, 72, 1.4), prop('eelTraps', 282, 76.5), prop('smokingRack', 304, 84.5, 3.1), prop('hexBoatrack', 283, 60, 0.6, 6),

  // the Landing
  prop('shoreMark', 249, 20.5), prop('dryingNet', 257, 26, 0.7), prop('hexBoatrack', 246, 23, 1, 6), prop('stores', 259, 13.5, -0.6),
  prop('rowboat', 239, -5, 0.6), prop('rowboat', 251, 5, 2.2), prop('hexAnchor', 241.5, 18.5, 0.4, 6), prop('dockHut', 263, 8, -1.2),
  ...each('shoreMark', points([222, 9], [200, -5], [184, -16])),

  // the Watch Meadow
  prop('watchtower', 380, -7, -0.8, 1.9), prop('beacon', 366, -8), prop('tent', 378, 10, 3.4), prop('archeryButt', 364, 0, 1.2),
  prop('garrisonBanner', 368, 11.5),

  // the Sundered Cliffs
  prop('splitNeedle', 389, -74, 0.9, 1.15), beside({ position: { x: 415, z: -72 }, rotation: -0.8 }, 'leaningCliff', -2, 0), prop('splitCliff', 412, -54, -1.3), prop('splitStump', 383, -58, 1.6, 0.8),
  prop('riftCrack', 402, -74, 1.4), prop('riftCrack', 388, -46, 0.5), prop('riftCrack', 418, -30, 2.2),
  ...each('riftShards', points([395, -68], [409, -64], [383, -42], [423, -34])),

  // the Riftfields
  ...strewn('riftCrack', { x: 440, z: 56, radius: 26 }, 11, [0.8, 1.4]), prop('riftCrack', 400, 96, 0.7), prop('riftCrack', 462, 20, 2),
  ...each('riftShards', points([436, 42], [448, 54], [456, 72], [434, 68], [421, 56], [458, 44], [405, 100], [466, 24]), 1.4),
  prop('brokenArms', 426, 38, 1), prop('fallenStandard', 446, 72, 2),
]);
