// Those who come along with a player who goes down alone.
import { keyedById } from '../../zones/keyedById';

export type CompanionBark =
  'run_start' | 'boss_pull' | 'combat_start' | 'low_hp' | 'trap_spotted' | 'ally_revive' | 'completion';

export interface DelveCompanionDef {
  id: string;
  name: string;
  mobId: string;
  /** Two of each, said in turn. */
  barks: Readonly<Record<CompanionBark, readonly [string, string]>>;
}

export const delveCompanions = keyedById<DelveCompanionDef>({
  companion_tessa: {
    name: 'Acolyte Tessa',
    mobId: 'acolyte_tessa',
    barks: {
      run_start: [
        'Stay where I can see you. I can only mend what I can see.',
        'I have swept this place since I was nine. It was tidier then.',
      ],
      boss_pull: ['That is the Deacon. He taught me my letters.', 'Mind the bell. When he lifts it, be elsewhere.'],
      combat_start: ['Saints, be looking the other way.', 'On your left. No, my left.'],
      low_hp: ['You are leaking. Hold still.', 'Step back! Let me work!'],
      trap_spotted: ['That stone is lower than the others.', 'Careful. Something there wants standing on.'],
      ally_revive: ['Up. I have not finished with you.', 'Not today. I have only just learned your name.'],
      completion: ['It is quiet. It has not been quiet in years.', 'Take what is yours. He owes us that.'],
    },
  },
  companion_edda: {
    name: 'Edda Reedhand',
    mobId: 'edda_reedhand',
    barks: {
      run_start: [
        'Walk where I walk. Where I swim, think again.',
        'Black water keeps what it gets. Keep to the islands.',
      ],
      boss_pull: ['Sister Nhalia. She sang at my naming.', 'When the water marks you, do not stand and admire it.'],
      combat_start: ['They heard us. They hear everything down here.', 'Gut it like an eel!'],
      low_hp: ['You look worse than the drowned. Come here.', 'Breathe out. This will sting of reeds.'],
      trap_spotted: ['Do not touch that. Well. Do not touch it twice.', 'Old work, that, and still set.'],
      ally_revive: ['The water can wait for you.', 'Spit it out and get up.'],
      completion: ['Hear that? No. Nor do I. Good.', 'I will light a candle for her. A dry one.'],
    },
  },
});

export interface CompanionRank {
  /** Of the owner's level. */
  levelShare: number;
  /** Of the maximum health of whom it heals, each time. */
  healShare: number;
}

/** By rank. */
export const companionRanks: Readonly<Record<number, CompanionRank>> = {
  1: { levelShare: 0.8, healShare: 0.08 },
  2: { levelShare: 0.9, healShare: 0.1 },
  3: { levelShare: 1, healShare: 0.12 },
};
export const HIGHEST_COMPANION_RANK = 3;

/** What the next rank costs, by that rank. */
export const companionUpgradeCosts: Readonly<Record<number, { marks: number; copper: number }>> = {
  2: { marks: 15, copper: 500 },
  3: { marks: 40, copper: 2000 },
};
