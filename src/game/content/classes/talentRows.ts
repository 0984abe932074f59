import type { PlayerClass } from '../shared/constants';
import { talentIconChoice } from './talentIconChoice';
import type { ClassSpec, ClassTalents, TalentEffect, TalentOption, TalentRow } from './talents';

/** Rules that some talents and specialisations can't do without. */
type Feature = 'pets' | 'ground' | 'survival' | 'affliction' | 'undead';

/** Until its feature stands here, an option is shown as "coming soon" and a specialisation is not offered. */
const builtFeatures: readonly Feature[] = ['ground'];

interface SpecRow extends Omit<ClassSpec, 'class'> {
  /** Comes whole with the specialisation, unlike the mastery, which grows. */
  bonus?: SpecBonus;
  needs?: Feature;
}

/**
 * A description asks its own effect for numbers: `{duration}`, `{healPct%}` as a percentage, `{mult~}` for how far a
 * multiplier is from 1, `{duration:2}` for the second of that name. An `ability` entry with nothing but its id changes
 * no number: the class's rules treat that ability differently while the option is chosen.
 */
interface OptionRow extends TalentOption {
  needs?: Feature;
}

interface TalentRows {
  specs: SpecRow[];
  /** By the level that unlocks the row. */
  rows: Record<number, [OptionRow, OptionRow, OptionRow]>;
}

export type SpecBonus = Pick<TalentEffect, 'stats' | 'global' | 'ability'>;

export interface TalentTable extends ClassTalents {
  bonuses: Map<string, SpecBonus | undefined>;
}

const isBuilt = (needs?: Feature) => !needs || builtFeatures.includes(needs);

export function talentTable(cls: PlayerClass, { specs, rows }: TalentRows): TalentTable {
  return {
    class: cls,
    specs: specs.filter(({ needs }) => isBuilt(needs)).map(({ needs, bonus, ...spec }) => ({ ...spec, class: cls })),
    rows: Object.entries(rows).map(([level, options]) => ({
      level: Number(level),
      options: options.map(toOption) as TalentRow['options'],
    })),
    bonuses: new Map(specs.map(({ id, bonus }) => [id, bonus])),
  };
}

function toOption({ needs, effect, icon = talentIconChoice(effect).id, ...option }: OptionRow): TalentOption {
  return { ...option, icon, effect: isBuilt(needs) ? effect : {} };
}
