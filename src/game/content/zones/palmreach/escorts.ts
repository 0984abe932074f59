import { points } from '../../towns/plan';
import type { EscortDef } from '../escort';
import { keyedById } from '../keyedById';

export const palmreachEscorts = keyedById<EscortDef>({
  esc_pr_navigator: {
    npcMobId: 'castaway_navigator',
    questId: 'q_pr_the_lost_navigator',
    start: { x: -456, z: 892 },
    waypoints: points([-420, 880], [-360, 860], [-328, 838], [-300, 822]),
    moveSpeed: 4.5,
    ambushes: [
      { atWaypoint: 0, mobId: 'tide_scuttler', count: 3 },
      { atWaypoint: 2, mobId: 'canopy_weaver', count: 3 },
    ],
    creditRadius: 40,
    respawnSeconds: 30,
    startText:
      'I have the log and I have my boots. Along the wreck line, then, and this time I shall steer round things.',
    successText: 'Drifthaven, dead ahead and exactly where I said it was. Somebody write that down.',
    failText: 'Off course... again...',
  },
});
