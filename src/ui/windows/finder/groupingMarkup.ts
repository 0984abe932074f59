// The two tabs on which a group is looked for: the queue and the board.
import { classDefs } from '../../../game/content/classes/classDefs';
import {
  finderActivityOf,
  GROUP_ROLES,
  LISTING_TAGS,
  type ListingTag,
} from '../../../game/content/instances/finderActivities';
import { cssColor } from '../../../game/content/shared/colors';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { localizeSystemText } from '../../../game/language/worldText';
import type { ApplicantView, DungeonFinderInfo, GroupListingView } from '../../../game/sim/finder/dungeonFinder';
import { finderMessages } from '../../../game/sim/finder/messages';
import { uiIconHtml } from '../../kit/uiIcons';
import { classDisplayName } from '../../tooltips/phrases';
import type { DungeonFinderView } from './finderModel';
import {
  activityHtml,
  answerButtonsHtml,
  buttonHtml,
  proposalTitleHtml,
  roleCountHtml,
  roleIconHtml,
  roleName,
} from './words';

type Queue = DungeonFinderView['queue'];
type Board = DungeonFinderView['board'];

const TAG_KEYS: Record<ListingTag, TextKey> = {
  first_run: 'hudChrome.finder.tagFirstRun',
  quest_run: 'hudChrome.finder.tagQuestRun',
  full_clear: 'hudChrome.finder.tagFullClear',
  learning: 'hudChrome.finder.tagLearning',
  fast_run: 'hudChrome.finder.tagFastRun',
};
/** Holds the place of markup in a text that is escaped first. */
const MARKUP_SLOT = '\u{E000}';

const heading = (key: TextKey) => `<h3 class="section">${textHtml(key)}</h3>`;
const note = (key: TextKey) => `<p class="df-note muted">${textHtml(key)}</p>`;
const disabledUnless = (enabled: boolean) => (enabled ? '' : 'disabled');
const clock = (name: string) => `<span data-df-clock="${name}"></span>`;
const action = (act: string, focusKey: string, key: TextKey, className = 'btn', enabled = true) =>
  buttonHtml(className, 'act', act, textHtml(key), disabledUnless(enabled), focusKey);

function choiceHtml(role: 'checkbox' | 'radio', marker: string, id: string, html: string, on: boolean, enabled = true) {
  const state = `role="${role}" aria-checked="${on}" ${disabledUnless(enabled)}`;
  return buttonHtml('df-choice', marker, id, `<span class="df-tick">${uiIconHtml('check')}</span>${html}`, state);
}

export function proposalHtml(proposal: NonNullable<Queue['proposal']>): string {
  const { role, myResponse } = proposal;
  return `<div class="df-proposal" role="alert"><div>
      <div class="df-line">${proposalTitleHtml(proposal)}</div>
      <div class="df-line muted">${roleIconHtml(role)}${textHtml('hudChrome.finder.proposalRole', { role: roleName(role) })}
        · ${clock('accepted')} · ${clock('remaining')}</div>
    </div>${answerButtonsHtml('act', myResponse === 'pending')}</div>`;
}

function queueFooterHtml({ queued, onCooldown, canQueue }: Queue): string {
  const travelNote = note('hudChrome.finder.travelNote');
  if (queued)
    return `<span class="df-status">${clock('waited')}</span>${action('leavequeue', 'queue', 'hudChrome.finder.leaveQueue')}${travelNote}`;
  if (onCooldown) return `<span class="df-status warn">${clock('cooldown')}</span>${travelNote}`;
  return action('join', 'queue', 'hudChrome.finder.joinQueue', 'btn btn-primary', canQueue) + travelNote;
}

export function queueHtml(queue: Queue): string {
  if (queue.needsSpec) return `<div class="df-page">${note('hudChrome.finder.needsSpec')}</div>`;
  const roles = queue.roles.map(({ role, eligible, selected }) => {
    const state = `aria-pressed="${selected}" ${disabledUnless(eligible)}`;
    return buttonHtml('df-role', 'role', role, roleIconHtml(role) + escapeHtml(roleName(role)), state);
  });
  const options = queue.options.map((option) =>
    choiceHtml('checkbox', 'opt', option.id, activityHtml(option), option.checked, option.eligible && !queue.queued),
  );
  return `<div class="df-page df-stack" data-scroll>
      ${heading('hudChrome.finder.yourRoles')}<div class="df-roles">${roles.join('')}</div>
      ${queue.isLeader ? '' : note('hudChrome.finder.leaderNote')}
      ${heading('hudChrome.finder.chooseActivities')}<div class="df-choices">${options.join('')}</div>
    </div>
    <div class="df-foot">${queueFooterHtml(queue)}</div>`;
}

function tagsHtml(tags: readonly ListingTag[]): string {
  return tags.map((tag) => `<span class="df-chip">${textHtml(TAG_KEYS[tag])}</span>`).join('');
}

function createHtml(board: Board, stagedActivity: string | undefined, stagedTags: ReadonlySet<ListingTag>): string {
  if (board.createGate === 'leader') return note('hudChrome.finder.boardLeaderGate');
  if (board.createOptions.length === 0) return '';
  const options = board.createOptions.map((option) =>
    choiceHtml('radio', 'create-opt', option.id, activityHtml(option), option.id === stagedActivity),
  );
  const tags = LISTING_TAGS.map((tag) =>
    choiceHtml('checkbox', 'tag', tag, textHtml(TAG_KEYS[tag]), stagedTags.has(tag)),
  );
  return `${heading('hudChrome.finder.publishListing')}
    <div class="df-choices" role="radiogroup" aria-label="${textHtml('hudChrome.finder.activity')}">${options.join('')}</div>
    <div class="df-chips df-tags">${tags.join('')}${action('create', 'listing', 'hudChrome.finder.publish', 'btn btn-primary')}</div>`;
}

function levelClassHtml({ level, cls }: Pick<ApplicantView, 'level' | 'cls'>): string {
  return textHtml('hudChrome.finder.levelClass', { level, className: classDisplayName(cls) });
}

function applicantHtml(applicant: ApplicantView): string {
  const { pid, name } = applicant;
  const roles = applicant.roles.map((role) => roleIconHtml(role) + escapeHtml(roleName(role))).join(' / ');
  const answer = (className: string, marker: string, key: 'accept' | 'decline') => {
    const label = `aria-label="${textHtml(`hudChrome.finder.${key}ApplicantAria`, { name })}"`;
    return buttonHtml(className, marker, pid, textHtml(`hudChrome.finder.${key}`), label);
  };
  return `<div class="df-card"><div class="df-line">
      <span class="df-name">${escapeHtml(name)}</span>
      <span class="df-line muted">${levelClassHtml(applicant)}${roles && ` · ${roles}`}</span>
    </div>${answer('btn btn-primary df-small', 'appacc', 'accept')}${answer('btn df-small', 'appdec', 'decline')}</div>`;
}

function ownListingHtml({ activityId, tags, applicants }: NonNullable<DungeonFinderInfo['myListing']>): string {
  const activity = finderActivityOf(activityId);
  return `${heading('hudChrome.finder.yourListing')}
    <div class="df-card"><div class="df-line">${activity ? activityHtml(activity) : ''}${tagsHtml(tags)}</div>
      ${action('closelisting', 'listing', 'hudChrome.finder.closeListing', 'btn df-small')}</div>
    ${heading('hudChrome.finder.applicants')}
    ${applicants.map(applicantHtml).join('') || note('hudChrome.finder.noApplicants')}`;
}

function memberHtml(member: GroupListingView['members'][number]): string {
  const color = cssColor(classDefs[member.cls].color);
  return `<span class="df-chip df-member" style="--class: ${color}" title="${levelClassHtml(member)}">
    ${member.role ? roleIconHtml(member.role) : ''}${escapeHtml(classDisplayName(member.cls))}</span>`;
}

function listingHtml(listing: Board['listings'][number]): string {
  const { needed, size, capacity } = listing;
  const roles = GROUP_ROLES.map((role) => (needed?.[role] ? roleCountHtml(role, needed[role]) : '')).join('');
  const needs = escapeHtml(translate('hudChrome.finder.needs', { roles: MARKUP_SLOT })).replace(
    MARKUP_SLOT,
    () => roles,
  );
  const apply = buttonHtml(
    'btn btn-primary',
    'apply',
    listing.id,
    textHtml('hudChrome.finder.apply'),
    disabledUnless(listing.canApply),
  );
  return `<div class="df-card"><div class="df-stack">
      <div class="df-line">${activityHtml(listing)}<span>${textHtml('hudChrome.finder.slots', { size, capacity })}</span></div>
      <div class="df-line muted">${textHtml('hudChrome.finder.leader', { name: listing.leaderName })}${roles && ` · ${needs}`}</div>
      <div class="df-chips">${listing.members.map(memberHtml).join('')}${tagsHtml(listing.tags)}</div>
    </div>${listing.applied ? action('withdraw', `apply-${listing.id}`, 'hudChrome.finder.withdraw') : apply}</div>`;
}

export function boardHtml(
  board: Board,
  stagedActivity: string | undefined,
  stagedTags: ReadonlySet<ListingTag>,
): string {
  return `<div class="df-page df-stack" data-scroll>
    ${board.myListing ? ownListingHtml(board.myListing) : createHtml(board, stagedActivity, stagedTags)}
    ${heading('hudChrome.finder.openListings')}
    ${board.lacksRole ? `<p class="df-note muted">${escapeHtml(localizeSystemText(finderMessages.needsRole))}</p>` : ''}
    ${board.listings.map(listingHtml).join('') || note('hudChrome.finder.boardEmpty')}
  </div>`;
}
