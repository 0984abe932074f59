// The bones that the sanctum was built around, and the ground under them.

import type { ArtRow } from '../../pipeline/artRow';
import { writeGlb } from '../kit/glb';
import { boneMesh, fleshless, node, skinOf } from './bones';
import { floorBeforeHead, floorBehindHead } from './floor';
import { cage, heart } from './heart';
import { arm, finger, foot, rib, throat, vertebra, web } from './ribs';
import { fingerVein, ribVein, seam } from './seam';
import { crown, head } from './skull';

export const rows: ArtRow[] = [
  {
    path: '/models/dungeon/gravewyrm_sanctum.glb',
    wave: 3,
    cost: 8,
    make: () =>
      writeGlb({
        nodes: [
          node('wyrm_skull', boneMesh([fleshless(head, 0.24, 7200), ...crown.map(skinOf)])),
          node('wyrm_arm', arm()),
          node('wyrm_finger', finger()),
          node('wyrm_web_a', web(1)),
          node('wyrm_web_b', web(2)),
          node('wyrm_rib', rib()),
          node('wyrm_foot', foot()),
          node('wyrm_vertebra', vertebra()),
          node('wyrm_throat', throat()),
          node('wyrm_cage', cage()),
          node('wyrm_heart', heart()),
          node('wyrm_seam', seam()),
          node('wyrm_finger_vein', fingerVein()),
          node('wyrm_rib_vein', ribVein()),
          node('wyrm_floor_front', floorBeforeHead()),
          node('wyrm_floor_back', floorBehindHead()),
        ],
      }),
  },
];
