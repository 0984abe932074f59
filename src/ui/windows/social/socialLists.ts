// The five lists of the social window. Each is a row of blocks, so that a change repaints only its own.
import '../../../game/language/en/groupWindows';
import '../../../game/language/en/socialWindows';
import { GUILD_LIMITS, type GuildRank, RECRUIT_MS } from '../../../game/content/community/guilds';
import { titleName } from '../../../game/language/communityText';
import { escapeHtml, formatDate, formatPercent, textHtml } from '../../../game/language/format';
import { localizeClassId, localizeServerZoneName } from '../../../game/language/serverText';
import { type TextKey, translate, translatePlural } from '../../../game/language/translate';
import type { Acquaintance, Friend, Named, SocialInfo } from '../../../game/sim/social/socialInfo';
import { classStyle } from '../../community/classStyle';
import { type UiIconName, uiIconHtml } from '../../kit/uiIcons';
import { dotOf, type GuildRoster, type RaidGroups, type RosterRow } from './socialModel';

const RANK_KEYS = { leader: 'guild.rankLeader', officer: 'guild.rankOfficer', member: 'guild.rankMember' } as const;
const RANK_ORDER: GuildRank[] = ['leader', 'officer', 'member'];

export const emptyHtml = (key: TextKey) => `<p class="soc-empty">${textHtml(key)}</p>`;

export const levelClassHtml = ({ level, cls }: Acquaintance) =>
  textHtml('hud.social.levelClass', { level, className: localizeClassId(cls) });

export function buttonHtml(act: string, key: TextKey, className = 'btn'): string {
  return `<button type="button" class="${className}" data-act="${act}" data-focus-key="${act}">${textHtml(key)}</button>`;
}

function iconButton(act: string, icon: UiIconName, key: TextKey, name: string): string {
  const [label, who] = [textHtml(key, { name }), escapeHtml(name)];
  const does = act === 'whisper' ? `data-whisper="${who}"` : `data-act="${act}" data-name="${who}"`;
  return `<button type="button" class="x-btn soc-x" ${does} data-focus-key="${act}:${who}" title="${label}"
    aria-label="${label}">${uiIconHtml(icon)}</button>`;
}

const whisperButton = (name: string) => iconButton('whisper', 'whisper', 'hud.social.whisperTitle', name);

interface RowParts {
  className?: string;
  dot?: string;
  /** Markup, all of these. */
  name: string;
  tooltip?: string;
  sub?: string;
  meta?: string;
  actions: (string | false)[];
}

function rowHtml({ className = '', dot, tooltip = '', name, sub = '', meta = '', actions }: RowParts): string {
  return `<div class="soc-row ${className}">
    ${dot === undefined ? '' : `<i class="soc-dot ${dot === 'off' ? '' : dot}" title="${tooltip}"></i>`}
    <div class="soc-who"><div class="soc-name">${name}</div><div class="soc-sub">${sub}</div></div>
    <div class="soc-meta" title="${tooltip}">${meta}</div>
    <div class="soc-actions">${actions.filter(Boolean).join('')}</div>
  </div>`;
}

function nameHtml({ name, cls }: Acquaintance, whispers = false): string {
  const who = escapeHtml(name);
  if (!whispers) return `<b ${classStyle(cls)}>${who}</b>`;
  return `<button type="button" ${classStyle(cls)} data-whisper="${who}" data-focus-key="name:${who}"
    title="${textHtml('hud.social.whisperTitle', { name })}">${who}</button>`;
}

function titleHtml({ activeTitle }: Friend): string {
  const title = titleName(activeTitle);
  return title && `<span class="soc-title">${escapeHtml(title)}</span>`;
}

/** What a friend's row and a guild mate's have in common. */
function presenceParts(person: Friend) {
  const status = translate(`hud.social.status.${person.online ? (person.status ?? 'online') : 'offline'}`);
  const zone = localizeServerZoneName(person.zone);
  return {
    className: person.online ? '' : 'is-offline',
    dot: dotOf(person),
    tooltip: person.online ? textHtml('hud.social.statusWithZone', { status, zone }) : escapeHtml(status),
    sub: levelClassHtml(person),
    meta: person.online ? `${escapeHtml(zone)}<br><small>${escapeHtml(status)}</small>` : escapeHtml(status),
  };
}

export function friendsHtml({ friends, friendRequests }: SocialInfo): string[] {
  const requestRow = (asker: Acquaintance) =>
    rowHtml({
      className: 'soc-request',
      dot: 'off',
      name: nameHtml(asker),
      sub: levelClassHtml(asker),
      meta: textHtml('hudChrome.social.friendRequest'),
      actions: [
        iconButton('friend-accept', 'check', 'questUi.dialog.accept', asker.name),
        iconButton('friend-decline', 'close', 'questUi.dialog.decline', asker.name),
      ],
    });
  const friendRow = (friend: Friend) =>
    rowHtml({
      ...presenceParts(friend),
      name: nameHtml(friend, friend.online) + titleHtml(friend),
      actions: [
        friend.online && iconButton('party-invite', 'invite', 'hud.social.invite', friend.name),
        friend.online && whisperButton(friend.name),
        iconButton('unfriend', 'close', 'hud.social.removeFriendTitle', friend.name),
      ],
    });
  const onlineFirst = friends.toSorted((a, b) => Number(b.online) - Number(a.online));
  const rows = [...friendRequests.map(requestRow), ...onlineFirst.map(friendRow)];
  return rows.length > 0 ? rows : [emptyHtml('hud.social.friendsEmpty')];
}

const SHUN_LISTS = {
  ignored: { act: 'unignore', title: 'hud.social.stopIgnoringTitle', empty: 'hudChrome.social.ignoredEmpty' },
  blocked: { act: 'unblock', title: 'hudChrome.social.stopBlockingTitle', empty: 'hudChrome.social.blockedEmpty' },
} as const;

export function listHtml(social: SocialInfo, list: keyof typeof SHUN_LISTS): string[] {
  const { act, title, empty } = SHUN_LISTS[list];
  const row = ({ name }: Named) =>
    rowHtml({ name: `<b>${escapeHtml(name)}</b>`, actions: [iconButton(act, 'close', title, name)] });
  return social[list].length > 0 ? social[list].map(row) : [emptyHtml(empty)];
}

export function guildMemberRowHtml(row: RosterRow, nowMs: number): string {
  const { name, rank, joinedAt, lastLogin } = row;
  const isRecruit = rank === 'member' && joinedAt !== null && nowMs - joinedAt < RECRUIT_MS;
  const label = textHtml(isRecruit ? 'hudChrome.social.rankRecruit' : RANK_KEYS[rank]);
  const parts = presenceParts(row);
  const lastSeen = () =>
    lastLogin === null
      ? textHtml('hudChrome.social.lastSeenNever')
      : textHtml('hudChrome.social.lastSeen', {
          when: formatDate(lastLogin, { dateStyle: 'medium', timeStyle: 'short' }),
        });
  return rowHtml({
    ...parts,
    name: `${nameHtml(row, row.canWhisper)}<span class="rank ${rank}">${label}</span>${titleHtml(row)}`,
    meta: row.online ? parts.meta : `${parts.meta}<br><small>${lastSeen()}</small>`,
    actions: [
      row.canWhisper && whisperButton(name),
      row.canTransfer && iconButton('gtransfer', 'crown', 'hud.social.makeGuildMasterTitle', name),
      row.canPromote && iconButton('promote', 'promote', 'hud.social.promoteTitle', name),
      row.canDemote && iconButton('demote', 'demote', 'hud.social.demoteTitle', name),
      row.canKick && iconButton('gkick', 'close', 'hud.social.removeGuildTitle', name),
    ],
  });
}

function billboardHtml({ motd, motdSetBy, canEditMotd }: GuildRoster): string[] {
  if (!motd && !canEditMotd) return [];
  const author = motd && motdSetBy && textHtml('hudChrome.social.billboard.setBy', { name: motdSetBy });
  const editor = `<div class="soc-add"><input class="field" data-field="gmotd" data-focus-key="gmotd" value="${escapeHtml(motd)}"
    maxlength="${GUILD_LIMITS.billboard}" autocomplete="off" aria-label="${textHtml('hudChrome.social.billboard.inputLabel')}"
    placeholder="${textHtml('hudChrome.social.billboard.placeholder')}">${buttonHtml('gmotd-save', 'hudChrome.social.billboard.save')}</div>`;
  return [
    `<div class="soc-billboard">
      <div class="parchment"><h3 class="section">${textHtml('hudChrome.social.billboard.label')}</h3><small class="muted">${author}</small>
        <p class="soc-billboard-msg${motd ? '' : ' empty'}">${motd ? escapeHtml(motd) : textHtml('hudChrome.social.billboard.empty')}</p></div>
      ${canEditMotd ? editor : ''}
    </div>`,
  ];
}

export function guildHtml(roster: GuildRoster | null, hideOffline: boolean, nowMs: number): string[] {
  if (!roster) return [emptyHtml('hud.social.noGuild')];
  const { name, rank, memberCount: count } = roster;
  const standing = translatePlural('guildMembers', count, { count, rank: translate(RANK_KEYS[rank]) });
  const rows = roster.rows.toSorted(
    (a, b) => RANK_ORDER.indexOf(a.rank) - RANK_ORDER.indexOf(b.rank) || a.name.localeCompare(b.name),
  );
  const group = (online: boolean) => {
    const members = rows.filter((row) => row.online === online);
    const head = textHtml(`hudChrome.social.${online ? 'online' : 'offline'}Header`, { n: members.length });
    if (members.length === 0 || (hideOffline && !online)) return [];
    return [`<h3 class="section soc-group-head">${head}</h3>`, ...members.map((row) => guildMemberRowHtml(row, nowMs))];
  };
  return [
    `<div class="soc-guild-head"><b>${escapeHtml(name)}</b><span class="muted">${escapeHtml(standing)}</span></div>`,
    ...billboardHtml(roster),
    `<button type="button" class="chip soc-hide-offline${hideOffline ? ' on' : ''}" data-act="toggle-hide-offline"
      data-focus-key="hide-offline" aria-pressed="${hideOffline}" title="${textHtml('hudChrome.social.hideOfflineTitle')}"
      >${textHtml('hudChrome.social.hideOffline')}</button>`,
    ...group(true),
    ...group(false),
  ];
}

export function raidHtml({ raid, canConvert, canUnconvert, groups }: RaidGroups): string[] {
  const convert = (act: string, key: TextKey) => `<div class="soc-convert">${buttonHtml(act, key)}</div>`;
  if (!raid)
    return [
      emptyHtml('hud.social.raidEmpty'),
      ...(canConvert ? [convert('convert-raid', 'hud.chat.context.convertToRaid')] : []),
    ];

  const memberRow = (member: RaidGroups['groups'][number]['members'][number]) => {
    const { pid, isLead, hpPct, moveTo } = member;
    const move = `<button type="button" class="btn soc-move" data-act="raid-move" data-pid="${pid}" data-group="${moveTo}"
      data-focus-key="move:${pid}" title="${textHtml('hud.social.raidMoveToGroup', { group: moveTo ?? '' })}">${moveTo}</button>`;
    return rowHtml({
      className: 'raid-row',
      name: nameHtml(member) + (isLead ? `<span class="rank leader">${textHtml('hud.social.raidLeader')}</span>` : ''),
      sub: levelClassHtml(member),
      meta: formatPercent(hpPct),
      actions: [moveTo !== null && move],
    });
  };
  const blocks = groups.map(
    ({ group, count, members }) => `<div class="raid-group">
      <h3 class="section soc-group-head">${textHtml('hud.social.raidGroupTitle', { position: group, count })}</h3>
      ${members.map(memberRow).join('') || emptyHtml('hud.social.raidGroupEmpty')}</div>`,
  );
  return [
    `<div class="raid-groups">${blocks.join('')}</div>`,
    ...(canUnconvert ? [convert('convert-party', 'hud.chat.context.convertToParty')] : []),
  ];
}
