import '../../../game/language/en/contestWindows';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';
import type { DomWriter } from '../../kit/createDomWriter';
import { makeElement } from '../../kit/elements';
import { classDisplayName } from '../../tooltips/phrases';
import { type BattlegroundScoreView, type LiveScoreView, TEAM_CLASSES, teamName } from './fieldModels';
import './battleground.css';

const COUNTERS = ['kills', 'assists', 'deaths', 'captures'] as const;
const FLAG_STATES = ['home', 'carried', 'dropped'] as const;
const TEAMS = [0, 1] as const;
const RESULT_KEYS = {
  win: 'hudChrome.bg.resultVictory',
  loss: 'hudChrome.bg.resultDefeat',
  draw: 'hudChrome.bg.resultDraw',
} as const satisfies Record<string, TextKey>;

interface Parts {
  result: HTMLElement;
  clock: HTMLElement;
  scores: HTMLElement[];
  flags: HTMLElement[];
  flagTexts: HTMLElement[];
  rows: { row: HTMLElement; cells: HTMLElement[] }[];
}

/** The score over the field. A press opens the whole board, and so does the end of the match. */
export class BattlegroundScoreboard {
  private root: HTMLElement | null = null;
  private respawn: HTMLElement | null = null;
  private parts: Parts | null = null;
  private lastSig = '';
  private pinned = false;
  private autoExpanded = false;
  /** He has seen enough of the result; until the next match. */
  private endDismissed = false;

  constructor(
    private readonly layer: () => HTMLElement | null,
    private readonly writers: DomWriter,
  ) {}

  update(view: BattlegroundScoreView): void {
    if (!view.active) {
      this.endDismissed = false;
      this.setAutoExpanded(false);
      this.lastSig = view.sig;
      if (this.root) this.writers.setDisplay(this.root, 'none');
      if (this.respawn) this.writers.setDisplay(this.respawn, 'none');
      return;
    }
    const root = this.ensureRoot();
    if (!root) return;
    this.setAutoExpanded(view.state === 'ended' && !this.endDismissed);
    this.writers.setDisplay(root, 'grid');
    if (view.sig !== this.lastSig || !this.parts) this.parts = this.rebuild(root, view);
    this.lastSig = view.sig;
    this.write(root, view, this.parts);
    this.updateRespawn(view);
  }

  updateRespawn({ respawnIn, state }: LiveScoreView): void {
    const seconds = state === 'active' ? respawnIn : 0;
    const { respawn, writers } = this;
    if (!respawn) return;
    writers.setDisplay(respawn, seconds > 0 ? 'block' : 'none');
    if (seconds > 0) writers.setText(respawn, translate('hudChrome.bg.respawnIn', { seconds }));
  }

  setAutoExpanded(on: boolean): void {
    if (on === this.autoExpanded) return;
    this.autoExpanded = on;
    this.applyExpanded();
  }

  applyExpanded(): void {
    const isOpen = this.pinned || this.autoExpanded;
    this.root?.classList.toggle('expanded', isOpen);
    this.root?.setAttribute('aria-expanded', String(isOpen));
  }

  relocalize(): void {
    this.lastSig = '';
    this.root?.setAttribute('aria-label', translate('hudChrome.bg.boardToggleLabel'));
  }

  dispose(): void {
    document.removeEventListener('pointerdown', this.onPressOutside, true);
    this.root?.remove();
    this.respawn?.remove();
    this.root = this.respawn = this.parts = null;
    this.pinned = this.autoExpanded = this.endDismissed = false;
    this.lastSig = '';
  }

  private ensureRoot(): HTMLElement | null {
    const layer = this.layer();
    if (this.root || !layer) return this.root;
    const root = makeElement('div', {
      id: 'bg-scoreboard',
      role: 'button',
      tabindex: '0',
      'aria-live': 'off',
      'aria-label': translate('hudChrome.bg.boardToggleLabel'),
    });
    root.addEventListener('click', () => this.togglePin());
    root.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      event.stopPropagation();
      this.togglePin();
    });
    document.addEventListener('pointerdown', this.onPressOutside, true);
    this.respawn = makeElement('div', { id: 'bg-respawn', role: 'status', 'aria-live': 'off' });
    layer.append(root, this.respawn);
    this.root = root;
    this.applyExpanded();
    return root;
  }

  private togglePin(): void {
    this.pinned = !(this.pinned || this.autoExpanded);
    if (!this.pinned) this.dismiss();
    this.applyExpanded();
  }

  private dismiss(): void {
    if (this.autoExpanded) this.endDismissed = true;
    this.pinned = this.autoExpanded = false;
    this.root?.blur();
  }

  private readonly onPressOutside = ({ target }: PointerEvent): void => {
    const { root } = this;
    if (!root || root.contains(target as Node)) return;
    if (!this.pinned && !this.autoExpanded && document.activeElement !== root) return;
    this.dismiss();
    this.applyExpanded();
  };

  private rebuild(root: HTMLElement, { myTeam, capsToWin, board }: LiveScoreView): Parts {
    const side = (team: 0 | 1) => {
      const mine = team === myTeam ? ` mine" title="${textHtml('hudChrome.bg.yourTeamTitle')}` : '';
      return `<span class="bg-team ${TEAM_CLASSES[team]}${mine}">${escapeHtml(teamName(team))}<i class="bg-flag" role="img"></i></span>`;
    };
    const rowsOf = (team: 0 | 1) =>
      board
        .filter((row) => row.team === team)
        .map(({ name, cls, me }) => {
          const cells = COUNTERS.map(() => '<span class="bg-count">0</span>').join('');
          return `<div class="bg-row${me ? ' me' : ''}"><span class="bg-name" title="${escapeHtml(classDisplayName(cls))}">
            <img src="${iconImageUrl('crest', `class_${cls}`)}" alt="" draggable="false">${escapeHtml(name)}</span>${cells}</div>`;
        });
    const heads = COUNTERS.map((counter) => `<span>${textHtml(`hudChrome.bg.board.${counter}`)}</span>`).join('');
    const teams = TEAMS.map(
      (team) =>
        `<div class="bg-roster ${TEAM_CLASSES[team]}"><b>${escapeHtml(teamName(team))}</b>${rowsOf(team).join('')}</div>`,
    );
    root.innerHTML = `<div class="bg-result"></div>
      <div class="bg-line">${side(0)}<b class="bg-score crimson"></b><span>:</span><b class="bg-score azure"></b>${side(1)}</div>
      <div class="bg-under"><span class="bg-flag-text"></span><span class="bg-clock"></span><span class="bg-flag-text"></span></div>
      <div class="bg-board"><div class="muted">${textHtml('hudChrome.bg.firstTo', { caps: capsToWin })}</div>
        <div class="bg-row bg-head"><span></span>${heads}</div>${teams.join('')}</div>`;
    const all = (selector: string) => [...root.querySelectorAll<HTMLElement>(selector)];
    return {
      result: all('.bg-result')[0],
      clock: all('.bg-clock')[0],
      scores: all('.bg-score'),
      flags: all('.bg-flag'),
      flagTexts: all('.bg-flag-text'),
      rows: all('.bg-roster .bg-row').map((row) => ({
        row,
        cells: [...row.querySelectorAll<HTMLElement>('.bg-count')],
      })),
    };
  }

  private write(root: HTMLElement, view: LiveScoreView, parts: Parts): void {
    const { setText, toggleClass, setAttr } = this.writers;
    toggleClass(root, 'ended', view.state === 'ended');
    setText(parts.result, view.result ? translate(RESULT_KEYS[view.result]) : '');
    for (const result of ['win', 'loss'] as const) toggleClass(parts.result, result, view.result === result);
    setText(parts.clock, this.clockText(view));
    for (const team of TEAMS) {
      const state = view.flagStates[team];
      const label = translate(`hudChrome.bg.flagState.${state}`);
      setText(parts.scores[team], String(view.scores[team]));
      for (const each of FLAG_STATES) toggleClass(parts.flags[team], each, each === state);
      setAttr(parts.flags[team], 'title', label);
      setAttr(parts.flags[team], 'aria-label', label);
      setText(parts.flagTexts[team], state === 'home' ? '' : label);
    }
    for (const [index, player] of view.board.entries()) {
      const painted = parts.rows[index];
      if (!painted) break;
      for (const [at, counter] of COUNTERS.entries()) setText(painted.cells[at], String(player[counter]));
      toggleClass(painted.row, 'dead', player.dead);
      toggleClass(painted.row, 'flag', player.carrying);
    }
  }

  private clockText({ state, countdown, minutes, seconds }: LiveScoreView): string {
    if (state === 'countdown') return translate('hudChrome.bg.formUp', { seconds: countdown });
    if (state === 'ended') return translate('hudChrome.bg.leavingIn', { seconds: countdown });
    return translate('hudChrome.bg.clock', { minutes, seconds: String(seconds).padStart(2, '0') });
  }
}
