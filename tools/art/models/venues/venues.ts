// What one remembers the places of the contests by.

import type { ArtRow } from '../../pipeline/artRow';
import { node } from '../gravewyrmSanctum/bones';
import { writeGlb } from '../kit/glb';
import { greatHead, greatPaw, greatTail } from './greatCat';
import { leviathan } from './leviathan';

export const rows: ArtRow[] = [
  {
    path: '/models/dungeon/drowned_court.glb',
    wave: 3,
    cost: 4,
    // Wrapped in a function, so the costly sculpting waits until the row is made.
    make: () => writeGlb({ nodes: [node('leviathan', ...leviathan())] }),
  },
  {
    path: '/models/dungeon/devu_maze.glb',
    wave: 3,
    cost: 4,
    // Three nodes with names of their own, each modelled about its own origin, so that head, paw
    // and tail can be set down apart.
    make: () =>
      writeGlb({
        nodes: [
          node('great_head', ...greatHead()),
          node('great_paw', ...greatPaw()),
          node('great_tail', ...greatTail()),
        ],
      }),
  },
];
