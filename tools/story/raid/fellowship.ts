import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import type { Plan } from '../dungeons/expedition';
import type { Build } from '../training/trainingGround';
import { type Neglect, RaidTactics } from './raidTactics';

const build = (cls: Build['cls'], spec: string): Build => ({ cls, spec });

/** Two tanks, two healers, six who strike. */
export const raiders: readonly Build[] = [
  build('warrior', 'prot'),
  build('paladin', 'protection'),
  build('priest', 'holy'),
  build('shaman', 'restoration'),
  build('mage', 'frost'),
  build('hunter', 'marksmanship'),
  build('warlock', 'affliction'),
  build('rogue', 'combat'),
  build('mage', 'fire'),
  build('druid', 'balance'),
];

export interface Choices {
  neglect?: Neglect;
  /** After so many defeats they go home. */
  wipes?: number;
  seed?: number;
}

/** In all that can be had without him; on heroic also in what he drops on normal. */
export function raidPlan(difficulty: Plan['difficulty'], { neglect, wipes, seed }: Choices = {}): Plan {
  return {
    dungeonId: 'nythraxis_boss_arena',
    difficulty,
    level: MAX_LEVEL,
    finery: difficulty === 'heroic' ? 'royal' : 'best',
    builds: raiders,
    questsDone: ['q_nythraxis_bound_guardian'],
    tactics: (party) => new RaidTactics(party, neglect),
    mostWipes: wipes,
    seed,
  };
}
