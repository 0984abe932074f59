/*
 * Describes one guarded walk through the snow, with its route, its two ambushes and the words
 * spoken at the start and at either end.
 */
import { points } from '../../towns/plan';
import type { EscortDef } from '../escort';
import { keyedById } from '../keyedById';

/**
 * The route stops at (30, 1743), about 6 from where Veyla stands, so the two should move together.
 * With 0 as the first waypoint, the sprites come at (-18, 1784) and the wolves at (20, 1750), one
 * point before the end.
 */
export const frostveilEscorts = keyedById<EscortDef>({
  esc_fv_wren: {
    npcMobId: 'apprentice_wren',
    questId: 'q_fv_seeing_wren_home',
    start: { x: -42, z: 1798 },
    waypoints: points([-18, 1784], [2, 1766], [20, 1750], [30, 1743]),
    moveSpeed: 4.5,
    ambushes: [
      { atWaypoint: 0, mobId: 'fen_sprite', count: 3 },
      { atWaypoint: 2, mobId: 'snowdrift_wolf', count: 3 },
    ],
    creditRadius: 40,
    respawnSeconds: 30,
    startText: 'Stay close, please. The wolves have been walking round me since dawn. The circle is getting smaller.',
    successText: "A fire! A real one, with sticks! I can feel my feet. Oh, I wish I couldn't.",
    failText: 'Master Brosk... I did check the knots...',
  },
});
