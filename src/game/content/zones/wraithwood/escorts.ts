import { points } from '../../towns/plan';
import type { EscortDef } from '../escort';
import { keyedById } from '../keyedById';

export const wraithwoodEscorts = keyedById<EscortDef>({
  esc_ww_mosley: {
    npcMobId: 'gravedigger_mosley',
    questId: 'q_ww_walking_mosley_home',
    start: { x: 310, z: 1596 },
    waypoints: points([318, 1570], [338, 1500], [350, 1462], [357, 1447]),
    moveSpeed: 4.5,
    ambushes: [
      { atWaypoint: 0, mobId: 'wood_wraith', count: 3 },
      { atWaypoint: 2, mobId: 'widowsilk_spinner', count: 3 },
    ],
    creditRadius: 40,
    respawnSeconds: 30,
    startText: 'Right. Spade, lamp, sandwiches. If anything calls me by name, hit it: nobody out here knows me.',
    successText:
      "There's the lanterns, and holding still, the beauties. I dug one for myself back there, you know. Shame to " +
      'waste it.',
    failText: "Third row... by the wall... it's already dug...",
  },
});
