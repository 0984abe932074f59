// A character's name as the boards show it, in the game and on the start page.
import '../../../game/language/en/socialWindows';
import { classDefs } from '../../../game/content/classes/classDefs';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { classStyle } from '../../community/classStyle';

export const whole = (value: number): string => formatNumber(value, { maximumFractionDigits: 0 });

interface RankedCharacter {
  name: string;
  cls: string;
  prestigeRank?: number;
  guild?: string;
}

/** `prefix` begins its classes. `sign` is markup that stands before a prestige rank. */
export function rankedNameHtml(
  { name, cls, prestigeRank = 0, guild }: RankedCharacter,
  prefix: 'lb' | 'hs',
  sign = '★',
): string {
  const className = Object.hasOwn(classDefs, cls) ? contentText({ kind: 'class', id: cls, field: 'name' }) : '';
  const rank = whole(prestigeRank);
  const prestige = `<span class="${prefix}-prestige" title="${textHtml('game.prestige.rank')} ${rank}">${sign}${rank}</span>`;
  const tag = ` <span class="${prefix}-guild" title="${textHtml('hudChrome.leaderboard.guildName')}">&lt;${escapeHtml(guild ?? '')}&gt;</span>`;
  return `${prestigeRank > 0 ? prestige + (prefix === 'lb' ? ' ' : '') : ''}<b ${classStyle(cls)} title="${escapeHtml(className)}">${escapeHtml(name)}</b>${guild ? tag : ''}`;
}
