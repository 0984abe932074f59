import type { PlayerClass, School } from '../shared/constants';
import type { AbilityDef, AbilityRank } from './ability';
import { type AbilityEffect, changedEffect } from './effect';

/** A higher rank says only what changes: each of its `effects` is laid over the row's own at the same place. */
interface RankRow extends Partial<Pick<AbilityRank, 'cost' | 'castTime' | 'threatFlat'>> {
  level: number;
  effects?: Partial<AbilityEffect>[];
}

/**
 * An ability as the tables write it. Left out, cost, cast time, cooldown and range are 0 and the school is the
 * class's; a weapon strike or anything with a range needs a target, unless it is aimed at the ground.
 *
 * A description never repeats a number that the row holds. It asks for it, and gets it with ranks and talents applied:
 * - `$d` the main amount, `$o` the amount over time, `$b` the buff's value, `{weaponDamage}` the weapon's share;
 * - `{radius}` any field of the effects or the channel, `{pct%}` as a percentage, `{mult~}` how far a multiplier is
 *   from 1, `{duration:2}` the second field of that name.
 */
interface AbilityRow extends Partial<Omit<AbilityDef, 'id' | 'class' | 'ranks'>> {
  name: string;
  learnLevel: number;
  ranks?: RankRow[];
}

type Rows = Record<string, AbilityRow>;

export interface AbilityTable {
  defs: AbilityDef[];
  /** The ids that the class gains by levelling. */
  learnt: string[];
}

interface ClassRows {
  school: School;
  /** Gained by levelling, in the order of the spellbook. */
  learnt: Rows;
  /** Reached only through a talent, a specialisation's signature, or another ability's button. */
  granted: Rows;
  /** Never known; kept because saved action bars may name them. */
  retired?: Rows;
}

export function abilityTable(cls: PlayerClass, { school, learnt, granted, retired = {} }: ClassRows): AbilityTable {
  const expand = (rows: Rows, shared: Partial<AbilityRow> = {}) =>
    Object.entries(rows).map(([id, row]) => toDef(id, cls, school, { ...shared, ...row }));
  return {
    defs: [
      // First, so that a living ability wins a name that both have.
      ...expand(retired, { hiddenFromPlayer: true, description: 'No longer taught.' }),
      ...expand(learnt),
      ...expand(granted),
    ],
    learnt: Object.keys(learnt),
  };
}

function toDef(id: string, cls: PlayerClass, school: School, { ranks, ...row }: AbilityRow): AbilityDef {
  const { range = 0, effects = [] } = row;
  const requiresTarget = (range > 0 && !row.targetMode) || effects.some(({ type }) => type === 'weaponStrike');
  const defaults = { description: '', cost: 0, castTime: 0, cooldown: 0, range, school, requiresTarget, effects };
  const def: AbilityDef = { id, class: cls, ...defaults, ...row };
  if (ranks) def.ranks = expandRanks(def, ranks);
  return def;
}

function expandRanks(def: AbilityDef, ranks: RankRow[]): AbilityRank[] {
  let { cost } = def;
  return ranks.map((rank, index) => {
    cost = rank.cost ?? cost;
    const effects = def.effects.map((effect, place) => changedEffect(effect, rank.effects?.[place]));
    return { ...rank, rank: index + 2, cost, effects };
  });
}
