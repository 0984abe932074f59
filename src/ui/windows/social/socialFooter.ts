// What stands under each tab's list: a field for a name, and the way out of a guild.
import '../../../game/language/en/socialWindows';
import { GUILD_LIMITS, leadsOrOfficiates } from '../../../game/content/community/guilds';
import { textHtml } from '../../../game/language/format';
import type { TextKey } from '../../../game/language/translate';
import type { SocialInfo } from '../../../game/sim/social/socialInfo';
import { buttonHtml } from './socialLists';

export type SocialTab = 'friends' | 'guild' | 'ignore' | 'block' | 'raid';

const LONGEST_NAME = 16; // characters

interface Field {
  act: string;
  placeholder: TextKey;
  button: TextKey;
}

/** The fields that take a character's name: the command that it goes to, and what is then said. */
// biome-ignore format: a field in two lines
export const NAME_FIELDS = {
  friend: { act: 'friend-add', placeholder: 'hud.social.friendSearchPlaceholder', button: 'hud.social.add',
    command: 'friendAdd', notice: 'hud.social.friendAdded' },
  ignore: { act: 'ignore-add', placeholder: 'hud.social.ignoreSearchPlaceholder', button: 'hud.social.ignoreAction',
    command: 'ignoreAdd', notice: 'hud.social.nowIgnoring' },
  block: { act: 'block-add', placeholder: 'hudChrome.social.blockSearchPlaceholder', button: 'hudChrome.social.blockAction',
    command: 'blockAdd', notice: 'hudChrome.social.nowBlocking' },
  ginvite: { act: 'guild-invite', placeholder: 'hud.social.guildInvitePlaceholder', button: 'hud.social.invite',
    command: 'guildInvite', notice: 'hud.social.guildInvited' },
} as const;
export type NameField = keyof typeof NAME_FIELDS;

const GUILD_NAME: Field = {
  act: 'guild-create',
  placeholder: 'hud.social.guildNamePlaceholder',
  button: 'hud.social.found',
};

function addRow(field: NameField | 'gname'): string {
  const suggests = field !== 'gname';
  const { act, placeholder, button } = suggests ? NAME_FIELDS[field] : GUILD_NAME;
  const label = textHtml(placeholder);
  const combo = `data-suggest role="combobox" aria-autocomplete="list" aria-expanded="false" aria-controls="soc-suggest-${field}"`;
  return `<div class="soc-add">
    <input class="field" data-field="${field}" data-focus-key="${field}" maxlength="${suggests ? LONGEST_NAME : GUILD_LIMITS.name}"
      autocomplete="off" spellcheck="false" placeholder="${label}" aria-label="${label}" ${suggests ? combo : ''}>
    ${buttonHtml(act, button)}
    ${suggests ? `<div id="soc-suggest-${field}" class="soc-suggest panel" role="listbox" aria-label="${label}" data-for="${field}" hidden></div>` : ''}
  </div>`;
}

export function footerHtml(tab: SocialTab, social: SocialInfo | null): string {
  if (!social || tab === 'raid') return '';
  if (tab !== 'guild') return addRow(tab === 'friends' ? 'friend' : tab);
  if (!social.guild) return addRow('gname');
  const { rank, members } = social.guild;
  const wayOut =
    rank === 'leader' && members.length > 1
      ? buttonHtml('guild-disband', 'hud.social.disbandGuild')
      : buttonHtml('guild-leave', 'hud.social.leaveGuild');
  return `${leadsOrOfficiates(rank) ? addRow('ginvite') : ''}<div class="soc-add soc-leave">${wayOut}</div>`;
}
