// What friends, guilds and streams add to a player's menu.
import '../../game/language/en/communityWindows';
import '../../game/language/en/groupWindows';
import '../../game/language/en/socialWindows';
import '../../game/language/en/counterWindows';
import { leadsOrOfficiates } from '../../game/content/community/guilds';
import { LOG_COLORS } from '../../game/content/shared/colors';
import { translate } from '../../game/language/translate';
import type { Named } from '../../game/sim/social/socialInfo';
import type { MenuRow, MenuSubject } from '../groups/playerMenu';
import { heardStreamers, streamsOf } from './flair';
import { isIgnoredLocally, toggleLocalIgnore } from './localIgnores';

const lists = (list: readonly Named[], name: string) =>
  list.some((other) => other.name.toLowerCase() === name.toLowerCase());

export const streamRow: MenuRow = ({ name, unit }) =>
  streamsOf(unit ? unit.streamerLinks : heardStreamers.get(name)).map(({ platform, url }) => ({
    label: translate('hudChrome.playerMenu.watchOn', { platform }),
    run: () => void open(url, '_blank', 'noopener,noreferrer'),
  }));

function togglePlayerIgnore({ hud, world, name }: MenuSubject, ignored: boolean): void {
  if (world.socialInfo) world[ignored ? 'ignoreRemove' : 'ignoreAdd'](name);
  else {
    toggleLocalIgnore(name);
    hud.log(translate(ignored ? 'hud.system.noLongerIgnoring' : 'hud.system.ignoringChat', { name }), LOG_COLORS.info);
  }
}

export const socialMenuRows: MenuRow[] = [
  ({ world, name }) => {
    if (!world.socialInfo) return false;
    return lists(world.socialInfo.friends, name)
      ? { id: 'unfriend', label: translate('hud.chat.context.removeFriend'), run: () => world.friendRemove(name) }
      : { id: 'friend', label: translate('hud.chat.context.addFriend'), run: () => world.friendAdd(name) };
  },
  ({ world, name, unit }) => {
    const guild = world.socialInfo?.guild;
    if (!guild || !leadsOrOfficiates(guild.rank) || unit?.guild || lists(guild.members, name)) return false;
    return { id: 'ginvite', label: translate('hud.chat.context.inviteGuild'), run: () => world.guildInvite(name) };
  },
  (subject) => {
    const { world, name } = subject;
    const ignored = world.socialInfo ? lists(world.socialInfo.ignored, name) : isIgnoredLocally(name);
    const label = translate(`hud.chat.context.${ignored ? 'unignore' : 'ignore'}`);
    return { id: 'ignore', label, run: () => togglePlayerIgnore(subject, ignored) };
  },
  ({ world, name }) => {
    if (!world.socialInfo) return false;
    const blocked = lists(world.socialInfo.blocked, name);
    const label = translate(`hudChrome.playerMenu.${blocked ? 'unblock' : 'block'}`);
    return { id: 'block', label, run: () => world[blocked ? 'blockRemove' : 'blockAdd'](name) };
  },
];
