// The lake of Thornpeak Heights and the gate of cold light on its northern shore. It has no zone of its own.

import { dungeonDefs } from '../../instances/dungeonDefs';
import { points } from '../../towns/plan';
import type { ContentModule } from '../contentModule';
import { keyedById } from '../keyedById';
import { camp } from '../mob';
import type { NpcDef } from '../npcDef';

const moongate = dungeonDefs.drowned_temple.doorPos;

export const glimmermereModule: ContentModule = {
  npcs: keyedById<NpcDef>({
    tidewatcher_ondrel: {
      name: 'Ondrel Vane',
      title: 'Tidewatcher',
      pos: { x: -66, z: 786 },
      facing: -2.4,
      color: 0x7fa6c9,
      greeting:
        'Mind the edge, $C; it was further off this morning. I write these things down, and in nineteen years nobody has ' +
        'asked to see them.',
      questIds: [
        'q_glimmermere_light',
        'q_tarn_waders',
        'q_drowned_choir',
        'q_palecoil',
        'q_silence_the_choir',
        'q_drowned_moon',
      ],
    },
  }),
  camps: [
    camp('glimmermere_wader', -78, 778, 16, 7),
    camp('glimmermere_wader', -56, 800, 14, 5),
    camp('drowned_votary', -90, 802, 16, 7),
    camp('drowned_votary', -64, 814, 12, 5),
    camp('sethrael_palecoil', -96, 814, 3, 1),
  ],
  groundObjects: [
    {
      itemId: 'moongate_rubbing',
      name: 'Warded Shore-Rock',
      positions: points([-74, 786], [-68, 783], [-76, 796], [-64, 794]),
    },
  ],
  props: {
    buildings: [],
    wells: [],
    stalls: [],
    mines: [],
    docks: [],
    tents: [{ x: -62, z: 783, rot: 1.4, scale: 1.1 }],
    marshReeds: [],
    crates: [
      [-60, 786],
      [-58, 789],
    ],
    campfires: [[-63, 788]],
    mudHuts: [],
    ruinRings: [{ ...moongate, ringR: 7, columns: 6, rot: 0.26 }], // so that nobody stands in a column
    fences: [],
    graveyards: [],
  },
};
