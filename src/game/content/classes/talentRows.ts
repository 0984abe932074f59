import type { PlayerClass } from '../shared/constants';
import { talentIconChoice } from './talentIconChoice';
import type { ClassSpec, ClassTalents, TalentEffect, TalentOption, TalentRow } from './talents';

interface SpecRow extends Omit<ClassSpec, 'class'> {
  /** Comes whole with the specialisation, unlike the mastery, which grows. */
  bonus?: SpecBonus;
}

/**
 * A description asks its own effect for numbers: `{duration}`, `{healPct%}` as a percentage, `{mult~}` for how far a
 * multiplier is from 1, `{duration:2}` for the second of that name. An `ability` entry with nothing but its id changes
 * no number: the class's rules treat that ability differently while the option is chosen.
 */
interface TalentRows {
  specs: SpecRow[];
  /** By the level that unlocks the row. */
  rows: Record<number, [TalentOption, TalentOption, TalentOption]>;
}

export interface SpecBonus extends Pick<TalentEffect, 'stats' | 'global' | 'ability'> {
  /** Abilities that all others of the class learn later. */
  grants?: readonly string[];
}

export interface TalentTable extends ClassTalents {
  bonuses: Map<string, SpecBonus | undefined>;
}

export function talentTable(cls: PlayerClass, { specs, rows }: TalentRows): TalentTable {
  return {
    class: cls,
    specs: specs.map(({ bonus, ...spec }) => ({ ...spec, class: cls })),
    rows: Object.entries(rows).map(([level, options]) => ({
      level: Number(level),
      options: options.map(withIcon) as TalentRow['options'],
    })),
    bonuses: new Map(specs.map(({ id, bonus }) => [id, bonus])),
  };
}

function withIcon({ effect, icon = talentIconChoice(effect).id, ...option }: TalentOption): TalentOption {
  return { ...option, icon, effect };
}
