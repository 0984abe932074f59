import '../../../game/language/en/cupWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import type { SportRole } from '../../../game/content/abilities/sport';
import type { NationId } from '../../../game/content/contests/crests';
import type { CupBracket } from '../../../game/content/contests/vcup';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { paintRoseEmblem } from '../../../icons/emblems/singleEmblems';
import { nationHtml, valeCupFlagHtml } from '../../cup/cupFlag';
import type { HudServices } from '../../hud/services';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { FollowingWindow } from '../followingWindow';
import { titleBarHtml } from '../goodsWindow';
import { type ValeCupQueueView, valeCupQueueModel } from './valeCupQueueModel';
import './valecup.css';

type LiveView = Extract<ValeCupQueueView, { kind: 'live' }>;

const note = (key: TextKey, values?: Record<string, string | number>, id = '') =>
  `<p class="muted" ${id && `id="${id}"`}>${textHtml(key, values)}</p>`;
const heading = (key: TextKey) => `<h3 class="section">${textHtml(key)}</h3>`;
export const bracketLabel = (bracket: number) => translate('hudChrome.vcup.bracketLabel', { n: bracket });
export const clockText = ({ minutes, seconds }: { minutes: number; seconds: number }) =>
  translate('hudChrome.vcup.clock', { minutes, seconds: String(seconds).padStart(2, '0') });

/** Of a match that others play. While bets are taken nobody has played a second. */
export const liveClockText = (live: Parameters<typeof clockText>[0]) =>
  live.minutes + live.seconds > 0 ? clockText(live) : translate('hudChrome.vcup.beforeKickoff');

const bracketsHtml = ({ brackets }: LiveView) => {
  const buttons = brackets.map(({ bracket, active, locked, waiting }) => {
    const waits = textHtml('hudChrome.vcup.waitingCount', { count: waiting });
    const badge = waiting > 0 ? `<span class="vcup-waiting">${formatNumber(waiting)}</span>` : '';
    return `<button type="button" class="vcup-bracket" data-bracket="${bracket}" data-focus-key="bracket-${bracket}"
      aria-pressed="${active}" ${waiting > 0 ? `title="${waits}"` : ''} ${locked ? 'disabled' : ''}>${escapeHtml(bracketLabel(bracket))}${badge}</button>`;
  });
  return `<div class="vcup-brackets" role="group" aria-label="${textHtml('hudChrome.vcup.bracketsAria')}">${buttons.join('')}</div>`;
};

const nationsHtml = ({ nations }: LiveView) => {
  const buttons = nations.map(({ id, selected, disabled }) => {
    const name = nationHtml(id);
    return `<button type="button" class="vcup-nation" data-nation="${id}" data-focus-key="nation-${id}" title="${name}"
      aria-pressed="${selected}" ${disabled ? 'disabled' : ''}>${valeCupFlagHtml(id, { extra: 'lg' })}<span>${name}</span></button>`;
  });
  const label = textHtml('hudChrome.vcup.nationsHeading');
  return `${heading('hudChrome.vcup.nationsHeading')}<div class="vcup-nations" role="group" aria-label="${label}">${buttons.join('')}</div>
    ${note('hudChrome.vcup.awayNote')}`;
};

const rolesHtml = ({ roles, smallBracketRoles }: LiveView) => {
  const buttons = roles.map(
    ({
      id,
      selected,
      disabled,
    }) => `<button type="button" class="vcup-role" data-role="${id}" data-focus-key="role-${id}"
      aria-pressed="${selected}" ${disabled ? 'disabled' : ''}><b>${textHtml(`hudChrome.vcup.role.${id}.name`)}</b>
      <span>${textHtml(`hudChrome.vcup.role.${id}.desc`)}</span></button>`,
  );
  const described = smallBracketRoles ? 'aria-describedby="vcup-roles-smallnote"' : '';
  const label = textHtml('hudChrome.vcup.rolesHeading');
  return `${heading('hudChrome.vcup.rolesHeading')}
    <div class="vcup-roles ${smallBracketRoles ? 'idle' : ''}" role="group" aria-label="${label}" ${described}>${buttons.join('')}</div>
    ${smallBracketRoles ? note('hudChrome.vcup.rolesSmallBracketNote', undefined, 'vcup-roles-smallnote') : ''}`;
};

const guildHtml = ({ guildEntry, guildStanding }: LiveView) => {
  if (!guildEntry) return '';
  const { guildName: guild, on } = guildEntry;
  const { wins, losses } = guildStanding;
  return `<button type="button" class="vcup-guild" role="switch" data-guild data-focus-key="guild" aria-checked="${on}">
    ${uiIconHtml(on ? 'check' : 'close')}${textHtml('hudChrome.vcup.enterAsGuild', { guild })}</button>
    ${note('hudChrome.vcup.guildRecordLine', { wins, losses })}`;
};

const BLOCKS = {
  nation: 'hudChrome.vcup.blockNation',
  'party-size': 'hudChrome.vcup.blockPartySize',
  'not-leader': 'hudChrome.vcup.blockNotLeader',
} as const;

const actionHtml = ({ action }: LiveView) => {
  const button = (act: string, key: TextKey, more = '') =>
    `<button type="button" class="btn btn-primary" data-act="${act}" data-focus-key="act" ${more}>${textHtml(key)}</button>`;
  switch (action.kind) {
    case 'in-match':
      return `<p class="vcup-status">${textHtml('hudChrome.vcup.inMatchNote')}</p>`;
    case 'deserter':
      return `<p class="vcup-status warn">${textHtml('hudChrome.vcup.deserterNote', { seconds: action.seconds })}</p>`;
    case 'queued': {
      const { position, queueSize: count } = action;
      const bracket = bracketLabel(action.bracket);
      return `${button('leave', 'hudChrome.vcup.leaveQueue')}<p class="vcup-status" role="status">${textHtml('hudChrome.vcup.queuedStatus', { bracket, position, count })}</p>`;
    }
    case 'idle':
      return (
        button('queue', 'hudChrome.vcup.queue', action.queueDisabled ? 'disabled' : '') +
        note(action.block ? BLOCKS[action.block] : 'hudChrome.vcup.queueNote')
      );
  }
};

const practiceHtml = ({ practice, practicing }: LiveView) => {
  const names = practicing.map(escapeHtml).join(', ');
  const now = names
    ? `<p class="muted">${textHtml('hudChrome.vcup.practicingNow', { count: practicing.length })} ${names}</p>`
    : '';
  if (!practice) return now;
  return `<div class="vcup-practice"><button type="button" class="btn" data-act="practice" data-focus-key="practice"
      aria-describedby="vcup-practice-note vcup-practice-unrated-note">${textHtml('hudChrome.vcup.practice')}</button>
    ${note('hudChrome.vcup.practiceNote', undefined, 'vcup-practice-note')}
    ${note('hudChrome.vcup.practiceUnratedNote', undefined, 'vcup-practice-unrated-note')}</div>${now}`;
};

const liveHtml = ({ live }: LiveView) => {
  if (!live) return heading('hudChrome.vcup.liveHeading') + note('hudChrome.vcup.noLive');
  const { nationA, nationB, scoreA, scoreB, awayPalette: away } = live;
  const names = {
    nationA: translate(`hudChrome.vcup.nation.${nationA}`),
    nationB: translate(`hudChrome.vcup.nation.${nationB}`),
  };
  return `${heading('hudChrome.vcup.liveHeading')}
    <div class="vcup-live" role="group" aria-label="${textHtml('hudChrome.vcup.liveAria', { ...names, scoreA, scoreB })}">
      <span>${valeCupFlagHtml(nationA)} ${nationHtml(nationA)}</span><b>${formatNumber(scoreA)} : ${formatNumber(scoreB)}</b>
      <span>${nationHtml(nationB)} ${valeCupFlagHtml(nationB, { away })}</span><time>${escapeHtml(liveClockText(live))}</time></div>
    ${note('hudChrome.vcup.walkUp')}`;
};

/** The first of a board wears the rose. */
const ROSE = `<img class="vcup-rose" src="${paintRoseEmblem(24)}" alt="1" draggable="false">`;

const boardHtml = (title: TextKey, empty: TextKey, rows: readonly { name: string; score: string }[]) => {
  const lines = rows.map(
    ({ name, score }, at) =>
      `<li><span>${at === 0 ? ROSE : formatNumber(at + 1)}</span><b>${escapeHtml(name)}</b><span>${score}</span></li>`,
  );
  return heading(title) + (lines.length > 0 ? `<ol class="vcup-board">${lines.join('')}</ol>` : note(empty));
};

const boardsHtml = ({ board, guildBoard }: LiveView) =>
  `<div class="vcup-boards"><div>${boardHtml(
    'hudChrome.vcup.boardHeading',
    'hudChrome.vcup.boardEmpty',
    board.map(({ name, wins }) => ({ name, score: textHtml('hudChrome.vcup.boardWins', { count: wins }) })),
  )}</div><div>${boardHtml(
    'hudChrome.vcup.guildBoardHeading',
    'hudChrome.vcup.guildBoardEmpty',
    guildBoard.map(({ name, wins, losses }) => ({
      name,
      score: textHtml('hudChrome.vcup.guildBoardWl', { wins, losses }),
    })),
  )}</div></div>`;

/** The book of fixtures: where one queues for a match, or practises. */
export class ValeCupQueueWindow extends FollowingWindow {
  protected readonly titleId = 'valecup-title';
  private bracket: CupBracket = 1;
  private nation: NationId | null = null;
  private role: SportRole = 'allrounder';
  private enterAsGuild = true;
  private practiceAvailable = true;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const choose = (selector: string, take: (data: DOMStringMap) => void) =>
      delegate(root, 'click', `${selector}:not(:disabled)`, ({ dataset }) => {
        take(dataset);
        this.relocalize();
        soundEffects.click();
      });
    choose('[data-bracket]', ({ bracket }) => (this.bracket = Number(bracket) as CupBracket));
    choose('[data-nation]', ({ nation }) => (this.nation = nation as NationId));
    choose('[data-role]', ({ role }) => {
      this.role = role as SportRole;
      if (hud.world().cupInfo?.queued) hud.world().vcupSetRole(this.role);
    });
    choose('[data-guild]', () => (this.enterAsGuild = !this.enterAsGuild));
    choose('[data-act]', ({ act }) => this.act(act));
  }

  setPracticeAvailable(available: boolean): void {
    this.practiceAvailable = available;
  }

  refreshIfChanged(): void {
    this.render();
  }

  render(): void {
    const view = this.view();
    const sig = view.kind === 'live' ? view.sig : view.kind;
    if (view.kind === 'live' && view.commitSelections) {
      this.bracket = view.bracket;
      this.nation = view.nation ?? this.nation;
      this.role = view.role;
    }
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    const title = `<span id="valecup-title">${textHtml('hudChrome.vcup.title')}</span>`;
    const body = view.kind === 'live' ? this.bodyHtml(view) : note('hudChrome.vcup.offlineNote');
    repaint(
      this.root,
      `${titleBarHtml(title, translate('hudChrome.vcup.close'))}<div class="vcup-body" data-scroll>${body}</div>`,
    );
  }

  private view(): ValeCupQueueView {
    const { cupInfo, playerId, partyInfo } = this.hud.world();
    return valeCupQueueModel({
      info: cupInfo,
      playerId,
      party: partyInfo,
      selectedBracket: this.bracket,
      selectedNation: this.nation,
      selectedRole: this.role,
      practiceAvailable: this.practiceAvailable,
      enterAsGuild: this.enterAsGuild,
    });
  }

  private bodyHtml(view: LiveView): string {
    return `<p class="vcup-record">${textHtml('hudChrome.vcup.recordLine', view.standing)}</p>
      ${bracketsHtml(view)}${nationsHtml(view)}${rolesHtml(view)}${guildHtml(view)}
      <div class="vcup-act">${actionHtml(view)}</div>${practiceHtml(view)}${liveHtml(view)}${boardsHtml(view)}`;
  }

  private act(act: string | undefined): void {
    const world = this.hud.world();
    if (act === 'leave') world.vcupQueueLeave();
    else if (act === 'practice') world.vcupPracticeStart(this.bracket);
    else if (this.nation) {
      const guild = this.enterAsGuild && Boolean(world.cupInfo?.myGuild);
      world.vcupQueueJoin(this.bracket, this.nation, this.role, guild);
    }
  }
}
