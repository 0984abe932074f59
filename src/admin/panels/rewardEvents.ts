import { lookupAdminText } from '../language/adminText';
import { formatDecimal, formatInteger } from '../session/format';

export interface RewardEvent {
  id: number;
  createdAt: string;
  points: number;
  totalPoints: number;
  kind: string;
  meta: Record<string, unknown>;
}

/** What a player got his points for, in a sentence and the figures behind it. */
export function describeRewardEvent({ kind, meta }: RewardEvent): { action: string; details: string[] } {
  const text = (name: string, fallback = lookupAdminText('common.unknown')): string =>
    typeof meta[name] === 'string' && meta[name] !== '' ? meta[name] : fallback;
  const number = (name: string): number | undefined =>
    typeof meta[name] === 'number' && Number.isFinite(meta[name]) ? meta[name] : undefined;
  const taskType = text('taskType', 'task');

  function action(): string {
    if (kind === 'spin') return lookupAdminText('accountRewards.actionSpin');
    if (taskType === 'quest_completion')
      return lookupAdminText('accountRewards.actionQuest', { quest: text('questId') });
    if (taskType === 'arena_result') {
      const key = meta.won === true ? 'accountRewards.actionArenaWin' : 'accountRewards.actionArenaLoss';
      return lookupAdminText(key, { format: text('format') });
    }
    if (taskType === 'delve_clear') {
      const delve = { delve: text('delveId'), tier: text('tierId') };
      return meta.bonusType === 'delve_chest'
        ? lookupAdminText('accountRewards.actionDelveChest', { ...delve, chest: text('chestTier') })
        : lookupAdminText('accountRewards.actionDelveClear', delve);
    }
    if (taskType === 'vale_cup_result') {
      const bracket = formatInteger(number('bracket') ?? 0);
      return lookupAdminText('accountRewards.actionValeCup', { matchType: text('matchType'), bracket });
    }
    if (kind === 'task') return lookupAdminText('accountRewards.actionTask', { task: text('taskId', taskType) });
    return lookupAdminText('accountRewards.actionOther', { kind });
  }

  const bountiful = number('bountifulMultiplier');
  const base = number('basePoints') ?? number('baseClearPoints') ?? number('chestBasePoints');
  const repeat = number('repeatIndex') ?? 0;
  const details = (
    [
      ['accountRewards.detailMultiplier', number('multiplier'), formatDecimal],
      ['accountRewards.detailTierMultiplier', number('tierMultiplier'), formatDecimal],
      ['accountRewards.detailBountifulMultiplier', bountiful === 1 ? undefined : bountiful, formatDecimal],
      ['accountRewards.detailBasePoints', base, formatInteger],
      ['accountRewards.detailOnlineMinutes', number('onlineMinutes'), formatInteger],
      ['accountRewards.detailRepeat', repeat > 0 ? repeat + 1 : undefined, formatInteger],
    ] as const
  ).flatMap(([key, value, format]) => (value === undefined ? [] : lookupAdminText(key, { value: format(value) })));
  return { action: action(), details };
}
