/*
 * Describes one walk home under guard: where it starts, the points it passes, who attacks on the
 * way and what is said.
 */
import { points } from '../../towns/plan';
import type { EscortDef } from '../escort';
import { keyedById } from '../keyedById';

/**
 * The key and `questId` tie two tables together: the quest's objective names `esc_fs_bram`, and
 * this entry names the quest, so rename both sides at once. The ambushes are set by place in
 * `waypoints`; with 0 as the first, 2 is (276, 42), a bend of the shore road. The walk ends at
 * (298, 74), 7 from where Nell stands.
 */
export const farshoreEscorts = keyedById<EscortDef>({
  esc_fs_bram: {
    npcMobId: 'fisher_bram',
    questId: 'q_fs_bram_come_home',
    start: { x: 252, z: -8 },
    waypoints: points([254, -4], [252, 15], [276, 42], [298, 74]),
    moveSpeed: 4.5,
    ambushes: [
      { atWaypoint: 0, mobId: 'breach_wretch', count: 3 },
      { atWaypoint: 2, mobId: 'void_stalker', count: 3 },
    ],
    creditRadius: 40,
    respawnSeconds: 30,
    startText:
      "Nell sent you? Oh, she'll kill me, bless her. Keep your eyes open, friend: the things on this shore never " +
      'come one at a time.',
    successText: "That's our chimney. That's our washing. I am never going near a boat again, not till Thursday.",
    failText: 'Tell Nell... the good net is... under the...',
  },
});
