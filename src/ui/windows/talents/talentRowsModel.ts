import { validateTalentAllocation } from '../../../game/content/classes/allocation';
import { talentDefs } from '../../../game/content/classes/talentDefs';
import type { ClassSpec, TalentAllocation, TalentOption } from '../../../game/content/classes/talents';
import type { PlayerClass } from '../../../game/content/shared/constants';

export interface SpecView {
  spec: ClassSpec;
  selected: boolean;
}

export interface OptionView {
  option: TalentOption;
  picked: boolean;
  disabled: boolean;
}

export interface RowView {
  level: number;
  unlocked: boolean;
  options: OptionView[];
}

export interface TalentRowsModel {
  specs: SpecView[];
  rows: RowView[];
  pickedCount: number;
  valid: boolean;
}

export function talentRowsModel(allocation: TalentAllocation, cls: PlayerClass, playerLevel: number): TalentRowsModel {
  const table = talentDefs[cls];
  const rows = (table?.rows ?? []).map(({ level, options }) => {
    const unlocked = playerLevel >= level;
    return {
      level,
      unlocked,
      options: options.map((option) => ({
        option,
        picked: unlocked && allocation.rows[level] === option.id,
        disabled: !unlocked,
      })),
    };
  });
  return {
    specs: (table?.specs ?? []).map((spec) => ({ spec, selected: spec.id === allocation.spec })),
    rows,
    pickedCount: rows.filter(({ options }) => options.some(({ picked }) => picked)).length,
    valid: validateTalentAllocation(cls, allocation, playerLevel).ok,
  };
}

/** The allocation after a click on an option: chosen, or given back if it was. */
export function withOptionToggled({ spec, rows }: TalentAllocation, level: number, optionId: string): TalentAllocation {
  const { [level]: before, ...others } = rows;
  return { spec, rows: before === optionId ? others : { ...others, [level]: optionId } };
}
